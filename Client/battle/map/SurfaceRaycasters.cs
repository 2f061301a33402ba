namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>Answers where the ground is, for the cells that hold it. Without ground the answer is the level at height 0.</summary>
public abstract class ClientBattleSurfaceRaycaster
{
    private const float RayHeight = 1000;

    public abstract bool Raycast(float x, float z, out SurfaceRaycastHit hit);

    public virtual float GetHeight(float x, float z)
    {
        Raycast(x, z, out var hit);
        return hit.Point.Y;
    }

    public Vector3 GetPoint(float x, float z) => new(x, GetHeight(x, z), z);

    internal static void ReportMiss(string caller, float x, float z) =>
        SCDebug.Error($"{caller}::Intersection point not found (point={RayDown(x, z).Origin})", $"{caller}::Intersection point not found");

    protected static Ray RayDown(float x, float z) => new(new(x, RayHeight, z), -Axis.Up);
}

/// <summary>Level ground needs no ray.</summary>
public sealed class ClientBattleSurfaceRaycasterConst(Collider collider, float y) : ClientBattleSurfaceRaycaster
{
    public override float GetHeight(float x, float z) => y;

    public override bool Raycast(float x, float z, out SurfaceRaycastHit hit)
    {
        hit = new(new(x, y, z), Axis.Up, collider);
        return true;
    }
}

/// <summary>A slope that lies on one collider.</summary>
public sealed class ClientBattleSurfaceRaycasterCollider(Collider collider) : ClientBattleSurfaceRaycaster
{
    public override bool Raycast(float x, float z, out SurfaceRaycastHit hit)
    {
        var isHit = collider.Raycast(RayDown(x, z), out var found);
        hit = isHit ? new(found.Point, found.Normal, collider) : new(new(x, 0, z), Axis.Up, null);
        if (!isHit)
            ReportMiss("ClientBattleSurfaceRaycasterCollider.Raycast", x, z);
        return isHit;
    }
}

/// <summary>Asks all of the ground and the water.</summary>
public sealed class ClientBattleSurfaceRaycasterDefault : ClientBattleSurfaceRaycaster
{
    public static ClientBattleSurfaceRaycasterDefault Instance { get; } = new();

    public override bool Raycast(float x, float z, out SurfaceRaycastHit hit) => BattleMap3DUtils.RaycastDownOnSurface(x, z, out hit);
}
