namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Where bullets aim at a unit or a building, what they strike, and where they land when they miss.</summary>
public class BulletMagnet : StagehandUsageCheckable
{
    [field: FromTemplate(Optional = true)] public Transform MagnetTransform { get; private set; } = null!;

    /// <summary>Straight bullets scatter this far around the aim.</summary>
    [field: FromTemplate] public float MagnetRadius { get; private set; }

    [field: FromTemplate(Optional = true)] public Collider? MagnetCollider { get; private set; }

    /// <summary>The width of the band around the collider in which misses land.</summary>
    [field: FromTemplate] public float MissZoneSize { get; private set; }

    public Vector3 GetRandomMagnetPoint() => Util3d.Vector2To3(MathEx.RandomInDisc() * MagnetRadius);

    public Vector3 GetRandomMagnetWorldPoint() => MagnetTransform.Position + GetRandomMagnetPoint();

    public Vector3 GetRandomMissWorldPoint() => BattleMap3DUtils.GetPointOutsideRectangleCollider(MagnetCollider!, MissZoneSize);

    /// <summary>Where the line from one point through another enters the collider.</summary>
    public bool Raycast(Vector3 from, Vector3 through, out RayHit hit)
    {
        hit = default;
        return MagnetCollider != null && from != through && MagnetCollider.Raycast(new Ray(from, through - from), out hit);
    }

    protected override void OnCreated()
    {
        if (MagnetTransform == null)
            MagnetTransform = Transform;
        if (MagnetCollider == null)
            MagnetCollider = GetComponent<Collider>();
    }
}
