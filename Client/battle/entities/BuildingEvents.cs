/*
 * Defines the events that a building or construction ground can pass to the components of its
 * model, as small interfaces grouped by topic. A component implements just the ones it reacts to;
 * BuildingGroundFader, for example, takes IBuildingGroundWorkable to act on the fade.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

// What a building or a construction ground tells the components on the root of its model.
public interface IBuildingComponent : IEntityComponent;

public interface IBuildingGroundComponent : IEntityComponent;

public interface IBuildingVisable : IBuildingComponent
{
    void VisibleChanged(ClientBuildingVisibleState visibleState);
}

public interface IBuildingWorkable : IBuildingComponent
{
    void ToWorkStart();

    void ToWorkEnd();

    void ToWorkCancel();
}

/// <summary>
/// Kept apart from IBuildingWorkable, so a component that reacts to work need not handle pauses.
/// </summary>
public interface IBuildingWorkPausable : IBuildingComponent
{
    void ToWorkPause();

    void ToWorkResume();
}

public interface IBuildingEnergized : IBuildingComponent
{
    void ToPowerOn();

    void ToPowerOff();
}

public interface IBuildingShootable : IBuildingComponent
{
    void ToShoot(int weaponIndex);
}

public interface IBuildingSuperWeaponReadable : IBuildingComponent
{
    void ToSuperWeaponReady(bool isReady);
}

public interface IBuildingSuperWeaponLaunchable : IBuildingComponent
{
    void ToSuperWeaponLaunch();
}

/// <summary>
/// In spite of its name it derives from IBuildingComponent, so it is for buildings only.
/// </summary>
public interface IEntityCellsOccupyable : IBuildingComponent
{
    void ToOccupyCells();

    void ToReleaseCells();
}

public interface IBuildingDying : IBuildingComponent
{
    void ToDeath(ClientBuildingDestroyType destroyType);
}

public interface IBuildingErasable : IBuildingComponent
{
    void DoErase();
}

public interface IBuildingBirth : IBuildingComponent
{
    void ToBirth();
}

/// <summary>
/// Does not derive from IBuildingComponent, so a search for building components does not find it by
/// that type. It also hands back a list of scene objects.
/// </summary>
public interface IBuildingUpgradeLevelTransformer
{
    List<SceneObject> ToSetLevel(int upgradeLevel, bool active);
}

/// <summary>
/// An implementer has to supply all five methods, with empty bodies for the stages it ignores.
/// </summary>
public interface IBuildingGroundWorkable : IBuildingGroundComponent
{
    void ToBuildStart();

    void ToBuildWait();

    void ToBuildLoop();

    void ToBuildEnd();

    void ToBuildFade();
}

public interface IBuildingGroundWorkPausable : IBuildingGroundComponent
{
    void ToBuildWorkState(ClientBuildingGroundWorkState state);
}

public interface IBuildingGroundDying : IBuildingGroundComponent
{
    void ToDeath();
}
