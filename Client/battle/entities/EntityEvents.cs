/*
 * Declares the callbacks through which components of entities, bullets and flashes hear of
 * visibility and targets.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

public interface IEntityComponent;

public interface IBulletComponent : IEntityComponent;

public interface IBulletVisable : IBulletComponent
{
    void BecameVisible();

    void BecameInvisible();
}

public interface IFlashVisable
{
    void BecameVisible();

    void BecameInvisible();
}

public interface IClientEntityHunterableComponent : IEntityComponent, IClientInformable
{
    /// <summary>
    /// The target may be null, so implementers must handle having none.
    /// </summary>
    void HunterTargeting(IClientVictimable? target);
}
