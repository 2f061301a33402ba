/*
 * Gathers the layouts that sit on one scene object into typed properties, so that code can
 * activate a mode by name and hand it a typed argument. All the lookups run once, while the object
 * is constructed, and the properties have no setter: the owner must bear its components before
 * that, and one added later is not seen here. Layouts also use these references to tell which mode
 * comes next, by comparing Dispatcher.NewActiveLayout with a property such as SelectionBuilding.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The one layout of every mode, taken from the object that bears them all.</summary>
public class GUIBattleLayouts(SceneObject owner)
{
    /// <summary>
    /// The exclamation mark only quiets the compiler. If a lookup yields null, the null is kept and
    /// shows itself at the first use of the property.
    /// </summary>
    public GUIBattleLayoutDefault Default { get; } = owner.GetComponent<GUIBattleLayoutDefault>()!;
    /// <summary>
    /// Reports the same LayoutType as Default, so only the reference tells the two apart.
    /// </summary>
    public GUIBattleLayoutReplayDefault ReplayDefault { get; } = owner.GetComponent<GUIBattleLayoutReplayDefault>()!;
    public GUIBattleLayoutSelectionUnits SelectionUnits { get; } = owner.GetComponent<GUIBattleLayoutSelectionUnits>()!;
    public GUIBattleLayoutSelectionBuilding SelectionBuilding { get; } = owner.GetComponent<GUIBattleLayoutSelectionBuilding>()!;
    /// <summary>
    /// The general dialog activates this one again, with saved arguments, when it had interrupted a
    /// placement.
    /// </summary>
    public GUIBattleLayoutBuildingSet BuildingSet { get; } = owner.GetComponent<GUIBattleLayoutBuildingSet>()!;
    /// <summary>
    /// Shares its LayoutType with QuickSpawnRallyPointSet. The layout of a selected building
    /// compares with this reference when it decides how much to hide.
    /// </summary>
    public GUIBattleLayoutBuildingRallyPointSet BuildingRallyPointSet { get; } = owner.GetComponent<GUIBattleLayoutBuildingRallyPointSet>()!;
    public GUIBattleLayoutQuickSpawnRallyPointSet QuickSpawnRallyPointSet { get; } = owner.GetComponent<GUIBattleLayoutQuickSpawnRallyPointSet>()!;
    public GUIBattleLayoutBuildingRemove BuildingRemove { get; } = owner.GetComponent<GUIBattleLayoutBuildingRemove>()!;
    public GUIBattleLayoutUnitPatrolTargeting UnitPatrolTargeting { get; } = owner.GetComponent<GUIBattleLayoutUnitPatrolTargeting>()!;
    public GUIBattleLayoutUnitBomberTargeting UnitBomberTargeting { get; } = owner.GetComponent<GUIBattleLayoutUnitBomberTargeting>()!;
    public GUIBattleLayoutUnitBombardTargeting UnitBombardTargeting { get; } = owner.GetComponent<GUIBattleLayoutUnitBombardTargeting>()!;
    public GUIBattleLayoutUnitAircraftsRebase UnitAircraftsRebase { get; } = owner.GetComponent<GUIBattleLayoutUnitAircraftsRebase>()!;
    public GUIBattleLayoutUnitPsionicTargeting UnitPsionicTargeting { get; } = owner.GetComponent<GUIBattleLayoutUnitPsionicTargeting>()!;
    public GUIBattleLayoutUnitMining UnitMining { get; } = owner.GetComponent<GUIBattleLayoutUnitMining>()!;
    public GUIBattleLayoutUnitDemining UnitDemining { get; } = owner.GetComponent<GUIBattleLayoutUnitDemining>()!;
    public GUIBattleLayoutUnitLoading UnitLoading { get; } = owner.GetComponent<GUIBattleLayoutUnitLoading>()!;
    public GUIBattleLayoutUnitTakePositions UnitTakePositions { get; } = owner.GetComponent<GUIBattleLayoutUnitTakePositions>()!;
    public GUIBattleLayoutUnitSameSpeed UnitSameSpeed { get; } = owner.GetComponent<GUIBattleLayoutUnitSameSpeed>()!;
    public GUIBattleLayoutBuildingList BuildingList { get; } = owner.GetComponent<GUIBattleLayoutBuildingList>()!;
    public GUIBattleLayoutSpawningList SpawningList { get; } = owner.GetComponent<GUIBattleLayoutSpawningList>()!;
    public GUIBattleLayoutBoostList BoostList { get; } = owner.GetComponent<GUIBattleLayoutBoostList>()!;
    public GUIBattleLayoutSelectRectangle SelectRectangle { get; } = owner.GetComponent<GUIBattleLayoutSelectRectangle>()!;
    public GUIBattleLayoutSelectPolygon SelectPolygon { get; } = owner.GetComponent<GUIBattleLayoutSelectPolygon>()!;
    public GUIBattleLayoutSuperWeaponTargeting SuperWeaponTargeting { get; } = owner.GetComponent<GUIBattleLayoutSuperWeaponTargeting>()!;
    public GUIBattleLayoutCameraPositioning CameraPositioning { get; } = owner.GetComponent<GUIBattleLayoutCameraPositioning>()!;
    public GUIBattleLayoutGeneralDialog GeneralDialog { get; } = owner.GetComponent<GUIBattleLayoutGeneralDialog>()!;
    public GUIBattleLayoutChatMarkerSet ChatMarkerSet { get; } = owner.GetComponent<GUIBattleLayoutChatMarkerSet>()!;
}
