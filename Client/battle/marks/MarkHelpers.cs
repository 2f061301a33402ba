/*
 * Creates, colours and removes the objects that mark units, buildings and ground cells. The
 * creators of coloured marks differ in the component they need and the values they hand it; they
 * go through Create, which instantiates the prefab, finds that component and lets a callback
 * initiate it. Finger and mining marks need no component and skip that step. Removal goes by id
 * through the lists in ClientBattleContext, which the creators here do not fill.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>
/// The values index Prefabs.MarkColors, so the order here must match the order of that array.
/// </summary>
public enum GAIMarkColorType { Default, Red, Green, Yellow }

public enum GAIMarkBuildingType { SelectBuilding = 0, FingerTap = 2, FingerLongTap, FingerDoubleTap }

/// <summary>
/// The explicit numbers leave gaps: 7 to 19 and 23 name no kind, and FingerTapAndRect is 25.
/// </summary>
public enum GAIMarkGroundType
{
    DestinationArea, EvacuationEdge, ArrivalsEdge, RoutePoint, BuildingPlacement, MiningArea, Tournament,
    FingerTap = 20, FingerLongTap, FingerDoubleTap, FingerTapAndMove = 24, FingerTapAndRect,
}

/// <summary>Makes the marks with which missions point at things. They come from no pool; the caller keeps them. Kind and caller serve the log only.</summary>
public static class MarkHelpers
{
    public static Color GetColor(int id, GAIMarkColorType color, Type caller)
    {
        var colors = GroundActions.Prefabs.MarkColors;
        // A value outside the array is logged and drawn white, so the mark still appears.
        if (colors.IsValidIndex((int)color))
            return colors[(int)color];
        SCDebug.Error($"{caller.Name}::An invalid value of color (id={id}, color={color} ({(int)color}), markColors.Length{colors.Length})");
        return Color.White;
    }

    public static Transform? CreateMarkUnitRecolored<TKind>(SceneObject prefab, int id, Vector3 position, TKind kind, ClientUnit unit, bool isBillboard,
        GAIMarkColorType color, Vector3 scale, Type caller) =>
        Create<MarkUnitRecolored>(prefab, id, position, kind, caller, mark =>
        {
            // Initiate also runs the first update, which moves the mark to the unit's own
            // position.
            mark.Initiate(unit, isBillboard, GetColor(id, color, caller));
            mark.Transform.LocalScale = scale;
        });

    public static Transform? CreateMarkBuildingRecolored<TKind>(SceneObject prefab, int id, Vector3 position, TKind kind, ClientBuilding building,
        GAIMarkColorType color, Type caller) =>
        Create<MarkBuildingRecolored>(prefab, id, position, kind, caller, mark => mark.Initiate(building, GetColor(id, color, caller)));

    public static Transform? CreateMarkGroundRecolored<TKind>(SceneObject prefab, int id, Vector3 position, TKind kind, int angle,
        GAIMarkColorType color, Vector3 scale, Type caller) =>
        Create<MarkGroundRecolored>(prefab, id, BattleMap3DUtils.GetPointOnSurfaceFast(position), kind, caller, mark =>
        {
            mark.Initiate(angle, GetColor(id, color, caller));
            mark.Transform.LocalScale = scale;
        });

    public static Transform? CreateMarkGroundAreaWithArrow<TKind>(SceneObject prefab, int id, Vector3 position, TKind kind, Point2i cell,
        Point2i size, int angle, GAIMarkColorType color, bool isReversed, Type caller) =>
        Create<MarkGroundAreaWithArrow>(prefab, id, position, kind, caller, mark => mark.Initiate(cell, size, angle, GetColor(id, color, caller), isReversed));

    public static Transform? CreateMarkGroundAreaWithCornerArrows<TKind>(SceneObject prefab, int id, Vector3 position, TKind kind,
        ClientBuilding? building, Point2i cell, Point2i size, Vector2 inflateSize, GAIMarkColorType color, Type caller) =>
        Create<MarkGroundAreaWithCornerArrows>(prefab, id, position, kind, caller, mark =>
            mark.Initiate(building, cell, size, inflateSize, GetColor(id, color, caller)));

    /// <summary>One mark a cell, row by row.</summary>
    public static List<Transform> CreateMarkGroundMiningArea(SceneObject prefab, Point2i cell, Point2i size)
    {
        var marks = new List<Transform>();
        // Cell (4, 6) with size 2 by 2 gives (4, 6), (5, 6), (4, 7), (5, 7); a size of zero gives
        // an empty list, not null.
        for (var y = cell.y; y < cell.y + size.y; y++)
            for (var x = cell.x; x < cell.x + size.x; x++)
                marks.Add(CreateMarkGroundFinger(prefab, BattleMap3DUtils.CellToCenterCellWorldPoint(x, y)));
        return marks;
    }

    public static Transform CreateMarkGroundFinger(SceneObject prefab, Vector3 position) =>
        AnimationHelper.CreateAction(prefab, BattleMap3DUtils.GetPointOnSurfaceFast(position), false)!;

    /// <summary>
    /// An id without marks is passed over silently, unlike in RemoveGroundMark, which logs it.
    /// </summary>
    public static void RemoveEntityMark(int id) => ClientBattleContext.EntityMarks.Remove(id)?.ForEach(DestroyMark);

    public static void RemoveGroundMark(int id)
    {
        if (ClientBattleContext.GroundMarks.Remove(id) is { } marks)
            marks.ForEach(DestroyMark);
        else
            SCDebug.Error($"GroundMark is not found (id={id}).", "GroundMark is not found");
    }

    public static void DestroyMark(SceneObject mark) => SceneObject.Destroy(mark);

    /// <summary>
    /// Returns null when the prefab has no live TMark. The instance exists by then, so it is
    /// destroyed, but only after the log call, because the message carries the object.
    /// </summary>
    private static Transform? Create<TMark>(SceneObject prefab, int id, Vector3 position, object? kind, Type caller, Action<TMark> initiate)
        where TMark : SceneComponent
    {
        var action = AnimationHelper.CreateAction(prefab, position, false)!;
        if (action.GetComponent<TMark>().IsAlive(out var mark))
        {
            initiate(mark);
            return action;
        }
        SCDebug.ErrorContext($"{caller.Name}::Component {typeof(TMark).Name} is not found (id={id}, type={kind})", action.SceneObject);
        DestroyMark(action.SceneObject);
        return null;
    }
}
