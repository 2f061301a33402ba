namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

public enum GAIMarkColorType { Default, Red, Green, Yellow }

public enum GAIMarkUnitType { SelectUnit, QuestUnit, FingerTap, FingerLongTap, FingerDoubleTap }

public enum GAIMarkBuildingType { SelectBuilding = 0, FingerTap = 2, FingerLongTap, FingerDoubleTap }

public enum GAIMarkGroundType { DestinationArea, EvacuationEdge, ArrivalsEdge, RoutePoint, BuildingPlacement, MiningArea, Tournament, FingerTap = 20, FingerLongTap, FingerDoubleTap, FingerTapAndMove = 24, FingerTapAndRect }

public static class MarkHelpers
{
    public static Color GetColor(int id, GAIMarkColorType color, Type caller) => throw Unbuilt.Yet;
    public static Transform? CreateMarkUnitRecolored<TKind>(SceneObject prefab, int id, Vector3 position, TKind kind, ClientUnit unit, bool isBillboard, GAIMarkColorType color, Vector3 scale, Type caller) => throw Unbuilt.Yet;
    public static Transform CreateMarkGroundFinger(SceneObject prefab, Vector3 position) => throw Unbuilt.Yet;
    public static void RemoveEntityMark(int id) => throw Unbuilt.Yet;
    public static void RemoveGroundMark(int id) => throw Unbuilt.Yet;
    public static void DestroyMark(SceneObject mark) => throw Unbuilt.Yet;
}
