/*
 * Sets up a unit whose weapons run without the rest of its behaviour, a target to aim at, and rays
 * that show where the muzzles point. The unit collects its weapons when it is created, gives each
 * a slot by its index and starts it. The line renderer works apart from it: whoever fills Muzzles
 * decides what is drawn, and the renderer reads the arrays again at each camera pass.
 */
namespace com.stonecrow.vyr.tools.unittest;

/// <summary>The unit of the test scene: its weapons work, its other components rest.</summary>
public class TestRotableUnit : AbstractUnitStandIn
{
    private const int WeaponCount = 2;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Animation == null)
            return;
        // Slots are reached by weapon.Index, so one without a weapon stays null.
        Weapons = new AbstractClientWeapon?[WeaponCount];
        foreach (var weapon in GetComponents<AbstractClientWeapon>().Where(weapon => weapon.Enabled))
            AddWeapon(weapon);
        EmberUtils.SetEnabledBehaviours(GetComponents<AbstractUnitComponent>(), false);
        Animation.PlayBirth();
    }

    private void AddWeapon(AbstractClientWeapon weapon)
    {
        // The range is tested first so that the slot is read only for an index below 2. A weapon
        // with index 2 is refused, and so is a second one with index 0: the first met keeps the
        // slot and the later one is switched off.
        if (weapon.Index >= WeaponCount || Weapons[weapon.Index] != null)
        {
            SCDebug.Error(weapon.Index < WeaponCount
                ? $"Prefab with double of weapon.Index = {weapon.Index}"
                : $"Prefab with weapon.Index = {weapon.Index} (weapon count = {WeaponCount})");
            weapon.Enabled = false;
            return;
        }
        Weapons[weapon.Index] = weapon;
        weapon.Initiate(this, null!, Angle);
        weapon.OwnerBirth();
        if (weapon is ClientUnitWeapon unitWeapon)
            unitWeapon.BecameVisible();
    }
}

/// <summary>Something to aim at.</summary>
public class TestTarget : ClientEntity, IClientVictimable
{
    public BulletMagnet BulletMagnet { get; private set; } = null!;
    public AbstractEntityHunterList Hunters => EntityHunterEmptyList.Instance;
    public IEntityInfo? EntityInfo => null;
    public bool IsDead => true;
    public bool IsTargetValid => !IsDead;
    public Vector3 TargetPosition => BulletMagnet.MagnetTransform.Position;

    protected override void OnCreated() => BulletMagnet = SceneObject.AddComponent<BulletMagnet>();
}

/// <summary>Draws where the muzzles of two weapons point. It sits on the camera.</summary>
public class UnitTestLineRenderer : SceneComponent
{
    private const float RayLength = 100;

    [FromTemplate] private Material m_muzzleRayMaterial1 = null!, m_muzzleRayMaterial2 = null!;

    /// <summary>By the weapon's index.</summary>
    public bool[] MuzzleVisible { get; } = [true, true];

    /// <summary>
    /// The outer index is the weapon's, 0 or 1, and both are read at each pass, so both need an
    /// array; an empty one draws nothing.
    /// </summary>
    public ClientWeaponMuzzle[][] Muzzles { get; } = [[], []];

    protected override void OnCreated()
    {
        SCDebug.AssertIsNotNull(m_muzzleRayMaterial1);
        SCDebug.AssertIsNotNull(m_muzzleRayMaterial2);
    }

    protected override void OnCameraRendered()
    {
        Draw(0, m_muzzleRayMaterial1);
        Draw(1, m_muzzleRayMaterial2);
    }

    private void Draw(int weapon, Material material)
    {
        foreach (var muzzle in Muzzles[weapon])
            if (MuzzleVisible[weapon] && muzzle.IsTargetValid)
                Drawing.Lines([muzzle.Position, muzzle.Position + muzzle.Orientation * RayLength], material.Color);
    }
}
