/*
 * Looks up the input handlers once, on a single scene object, and keeps them as typed read-only
 * properties. Code that switches modes or passes a gesture on can then reach a handler without
 * searching for it again. Since the properties have no setter, the set stays as it was found at
 * construction.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>The one handler of every mode of input, taken from the object that bears them all.</summary>
public class GestureHandlers(SceneObject owner)
{
    /// <summary>
    /// The initializers run while the object is constructed, so the components must be on the owner
    /// before that. The ! changes nothing at run time; it only tells the compiler that the
    /// component is expected. A new mode needs both a property here and its component on the owner.
    /// </summary>
    public GHEmpty Empty { get; } = owner.GetComponent<GHEmpty>()!;
    public GHBuildingSelected BuildingSelected { get; } = owner.GetComponent<GHBuildingSelected>()!;
    public GHIdle Idle { get; } = owner.GetComponent<GHIdle>()!;
    public GHReplayIdle ReplayIdle { get; } = owner.GetComponent<GHReplayIdle>()!;
    /// <summary>
    /// GHIdle calls this one directly when a long tap or a double-tap drag opens the frame.
    /// </summary>
    public GHSelectionRectangle SelectionRectangle { get; } = owner.GetComponent<GHSelectionRectangle>()!;
    public GHSelectionPolygon SelectionPolygon { get; } = owner.GetComponent<GHSelectionPolygon>()!;
    public GHUnitForcedMoveTargeting UnitForcedMoveTargeting { get; } = owner.GetComponent<GHUnitForcedMoveTargeting>()!;
    public GHUnitPatrolTargeting UnitPatrolTargeting { get; } = owner.GetComponent<GHUnitPatrolTargeting>()!;
    public GHUnitBombardTargeting UnitBombardTargeting { get; } = owner.GetComponent<GHUnitBombardTargeting>()!;
    public GHUnitPsionicTargeting UnitPsionicTargeting { get; } = owner.GetComponent<GHUnitPsionicTargeting>()!;
    public GHUnitBomberTargeting UnitBomberTargeting { get; } = owner.GetComponent<GHUnitBomberTargeting>()!;
    public GHUnitAircraftsRebase UnitAircraftsRebase { get; } = owner.GetComponent<GHUnitAircraftsRebase>()!;
    public GHUnitMining UnitMining { get; } = owner.GetComponent<GHUnitMining>()!;
    public GHUnitDemining UnitDemining { get; } = owner.GetComponent<GHUnitDemining>()!;
    public GHUnitLoading UnitLoading { get; } = owner.GetComponent<GHUnitLoading>()!;
    public GHUnitTakePositions UnitTakePositions { get; } = owner.GetComponent<GHUnitTakePositions>()!;
    public GHBuildingSet BuildingSet { get; } = owner.GetComponent<GHBuildingSet>()!;
    public GHBuildingRallyPointSet BuildingRallyPointSet { get; } = owner.GetComponent<GHBuildingRallyPointSet>()!;
    public GHSuperWeaponTargeting SuperWeaponTargeting { get; } = owner.GetComponent<GHSuperWeaponTargeting>()!;
    public GHChatMarkerSet ChatMarkerSet { get; } = owner.GetComponent<GHChatMarkerSet>()!;
    public GHBuildingList BuildingList { get; } = owner.GetComponent<GHBuildingList>()!;
}
