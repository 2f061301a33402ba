/*
 * Gives the components on entity models a switch for their per-frame work and a reference to the
 * entity they serve. There is one base for each kind of owner: unit, building, construction ground
 * and bullet. Initiate sets the owner, while Create and Destroy clear it, so a reused component
 * does not keep the owner of its last life. None of these three touches Enabled; starting and
 * stopping are separate calls.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>A component of an entity's model. Its per-frame work runs only while it is started.</summary>
public abstract class AbstractEntityComponent : StagehandUsageCheckable
{
    public bool IsStarted => Enabled;

    public void Start1() => Enabled = true;

    public void Stop() => Enabled = false;
}

/// <summary>
/// Overrides of Create, Destroy and Initiate have to call the base, or Unit is left stale or unset.
/// </summary>
public abstract class AbstractUnitComponent : AbstractEntityComponent, IUnitComponent, IReusable
{
    /// <summary>Null outside of a life.</summary>
    public ClientUnit Unit { get; private set; } = null!;

    public virtual void Create() => Unit = null!;

    public virtual void Destroy() => Unit = null!;

    public virtual void Initiate(ClientUnit unit) => Unit = unit;
}

/// <summary>
/// The property is declared non-null, so the compiler gives no warning when Building is read before
/// Initiate.
/// </summary>
public abstract class AbstractBuildingComponent : AbstractEntityComponent, IBuildingComponent, IReusable
{
    /// <summary>Null outside of a life.</summary>
    public ClientBuilding Building { get; private set; } = null!;

    public virtual void Create() => Building = null!;

    public virtual void Destroy() => Building = null!;

    public virtual void Initiate(ClientBuilding building) => Building = building;
}

public abstract class AbstractBuildingGroundComponent : AbstractEntityComponent, IBuildingGroundComponent, IReusable
{
    /// <summary>Null outside of a life.</summary>
    public ClientBuildingGround BuildingGround { get; private set; } = null!;

    public virtual void Create() => BuildingGround = null!;

    public virtual void Destroy() => BuildingGround = null!;

    public virtual void Initiate(ClientBuildingGround buildingGround) => BuildingGround = buildingGround;
}

public abstract class AbstractBulletComponent : AbstractEntityComponent, IBulletComponent, IReusable
{
    /// <summary>Null outside of a life.</summary>
    public ClientBullet Bullet { get; private set; } = null!;

    public virtual void Create() => Bullet = null!;

    public virtual void Destroy() => Bullet = null!;

    public virtual void Initiate(ClientBullet bullet) => Bullet = bullet;
}
