/*
 * Turns stored mission settings into marks on the map when Execute is called, so a recipe can be
 * built early and run later. Both recipes choose prefabs by type and leave the making to
 * MarkHelpers, passing a command type whose name goes into its log messages. An unknown type is
 * logged and yields null instead of a mark, and a caller must also expect null where a prefab
 * lacks its component.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>The recipe of a frame around a building and an arrow above it; the tutorial keeps it for later.</summary>
public sealed class BuildingMarkCreator(GAIMarkBuildingType type, GAIMarkColorType color)
{
    public void Execute(ClientBuilding building, out Transform? markTransform0, out Transform? markTransform1)
    {
        // Set first, so that a refused type leaves both null. Past the check each can still be
        // null by itself if its prefab lacks the component.
        markTransform0 = markTransform1 = null;
        if (type != GAIMarkBuildingType.SelectBuilding)
        {
            SCDebug.Error($"An invalid value of BuildingMark type (id={building.Id}, type={type})");
            return;
        }
        var (prefabs, caller) = (GroundActions.Prefabs, typeof(LCBuildingMarkSet));
        // Half of this is added to the frame's sides: a side of 3 cells is drawn as 3.5 for a
        // resistance building and as 3.25 for others.
        var inflation = new Vector2(BattleEntityUtils.IsResistance(building.Side) ? 1 : 0.5f);
        var anchor = building.PrefabSettings.MarkAnchor != null ? building.PrefabSettings.MarkAnchor : building.Transform;
        markTransform0 = MarkHelpers.CreateMarkGroundAreaWithCornerArrows(prefabs.BuildingMarkPlacement, building.Id, building.Transform.Position,
            type, building, building.Cell, building.Size, inflation, color, caller);
        markTransform1 = MarkHelpers.CreateMarkBuildingRecolored(prefabs.BuildingMarkArrow, building.Id, anchor.Position, type, building, color, caller);
    }
}

/// <summary>The recipe of a mark on the ground; the tutorial keeps it for later.</summary>
public sealed class GroundMarkCreator(int id, GAIMarkGroundType type, int x, int y, int w, int h, int angle, GAIMarkColorType color)
{
    private static Type Caller => typeof(LCCommonGroundMarkAdd);

    /// <summary>
    /// Read at each use, so a recipe that was kept takes the prefabs of the moment it runs.
    /// </summary>
    private static ActionPrefabCollection Prefabs => GroundActions.Prefabs;

    private Vector3 Position => BattleMap3DUtils.CellToCenterCellWorldPoint(x, y);

    /// <summary>
    /// A missing mark is left out of the list, and two missing ones give null rather than an empty
    /// list.
    /// </summary>
    public static List<Transform>? CreateList(Transform? mark0, Transform? mark1 = null) =>
        mark0 == null && mark1 == null ? null : [.. new[] { mark0, mark1 }.OfType<Transform>()];

    /// <summary>
    /// DestinationArea and Tournament take w alone as their scale, and RoutePoint has scale 1.
    /// Marks with arrows use w and h, and Cover moves them from Position to the middle of their
    /// cells.
    /// </summary>
    public List<Transform>? Execute() => type switch
    {
        GAIMarkGroundType.DestinationArea => WithMinimapMark(Recolored(Prefabs.GroundMarkDestinationArea, w)),
        GAIMarkGroundType.EvacuationEdge or GAIMarkGroundType.ArrivalsEdge => WithMinimapMark(MarkHelpers.CreateMarkGroundAreaWithArrow(
            Prefabs.GroundMarkEvacuationEdge, id, Position, type, new(x, y), new(w, h), angle, color, type == GAIMarkGroundType.ArrivalsEdge, Caller)),
        GAIMarkGroundType.RoutePoint => CreateList(Recolored(Prefabs.GroundMarkRoutePoint, 1)),
        GAIMarkGroundType.BuildingPlacement => CreateList(MarkHelpers.CreateMarkGroundAreaWithCornerArrows(
            Prefabs.BuildingMarkPlacement, id, Position, type, null, new(x, y), new(w, h), Vector2.Zero, color, Caller)),
        GAIMarkGroundType.MiningArea => MarkHelpers.CreateMarkGroundMiningArea(Prefabs.MiningArea, new(x, y), new(w, h)),
        GAIMarkGroundType.Tournament => CreateList(Recolored(Prefabs.GroundMarkTournament, w)),
        GAIMarkGroundType.FingerTap => Finger(Prefabs.FingerTap),
        GAIMarkGroundType.FingerLongTap => Finger(Prefabs.FingerLongTap),
        GAIMarkGroundType.FingerDoubleTap => Finger(Prefabs.FingerDoubleTap),
        GAIMarkGroundType.FingerTapAndMove => Finger(Prefabs.FingerTapAndMove),
        GAIMarkGroundType.FingerTapAndRect => Finger(Prefabs.FingerSelectRect),
        _ => Refuse(),
    };

    private Transform? Recolored(SceneObject prefab, float scale) =>
        MarkHelpers.CreateMarkGroundRecolored(prefab, id, Position, type, angle, color, new(scale, 1, scale), Caller);

    private List<Transform>? Finger(SceneObject prefab) => CreateList(MarkHelpers.CreateMarkGroundFinger(prefab, Position));

    /// <summary>
    /// The minimap mark is made from the ground mark, so without that one neither exists.
    /// </summary>
    private List<Transform>? WithMinimapMark(Transform? mark) =>
        mark == null ? null : CreateList(mark, ClientBattleContext.Screen.MinimapRenderer.CreateMarkGround(mark, type, angle, id, color, Caller));

    private List<Transform>? Refuse()
    {
        SCDebug.Error($"An invalid value of GroundMark type (id={id}, type={type})");
        return null;
    }
}
