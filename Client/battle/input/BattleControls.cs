namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Short names for what every mode of input works with.</summary>
internal static class BattleControls
{
    public const int SurfaceLayers = 1 << 4 | 1 << 12, BuildingLayers = 1 << 18, PickLayers = SurfaceLayers | 1 << 17 | BuildingLayers;

    public static BattleScreen Screen => ClientBattleContext.Screen;
    public static ClientBattleMap Map => ClientBattleContext.Map;
    public static ClientBattleSideOwn OwnSide => ClientBattleContext.OwnSide;
    public static UnitSelection Selection => ClientBattleContext.Selection;
    public static GestureHandlers Handlers => ClientBattleContext.GestureHandlers;
    public static BattleGestureManager GestureManager => ClientBattleContext.ActiveGestureManager;
    public static UIBattleStatistics Counters => ClientBattleContext.Statistics.UIBattleStatistics;
    public static BattlefieldCamera FieldCamera => Screen.BattlefieldCamera;
    public static GUIBattleDispatcher Dispatcher => Screen.GUIBattleDispatcher;
    public static GUIBattleLayouts Layouts => Screen.Layouts;
    public static GUIBattle2D GUI2D => Dispatcher.GUI2D;
    public static BattleActionEffectManager Effects => Screen.ActionEffectManager;
    public static ActionPrefabCollection Prefabs => Screen.ActionPrefabCollection;
    public static AudioBattleVoicesPlayer Voices => Screen.BattleVoicesPlayer;

    /// <summary>Ends the mode: the layout that fits the selection takes over, and with it another handler.</summary>
    public static void LeaveMode() => Dispatcher.ActivateLayoutBySelection();

    public static void Play(AudioFile.BattleGUI sound) => Hud.Play(sound);

    public static void Deny(AudioFile.BattleGUI sound = AudioFile.BattleGUI.ItemActionDenied) => Hud.Deny(sound);

    public static Vector3 SurfaceAt(Vector2 screenPoint) => BattleMap3DUtils.PointOnSurfaceByScreenPoint(screenPoint);

    public static Point2i CellOf(Vector3 point) => BattleMap3DUtils.CellUnderPoint(point);

    public static Point2i NearestMapCell(Vector3 point) => Map.EnsureCellWithinMap(CellOf(point));

    public static Vector3 CenterOf(Point2i mapCell) => Map.CenterCellWorldPoints[mapCell.y, mapCell.x];
}
