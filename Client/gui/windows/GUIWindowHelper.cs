/*
 * Numbers the pages and panels of the main screen, maps each to its prefab path, and opens or
 * creates them. OpenWindow passes a page on to the main menu, while CreatePanel looks its path up
 * in WindowPath and has the resource manager load it under a parent. InfoFeed and Main lie above
 * the tab range, so they have a path for CreatePanel but OpenWindow ignores them.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>The windows of the main screen; those up to 1000 are its pages.</summary>
public enum GUIWindowType
{
    /// <summary>
    /// The values follow from the order, from Quests as 2 to Upgrades as 22, and OpenWindow also
    /// takes them as plain ints. A member added in the middle would renumber those after it.
    /// </summary>
    Chat = 1, Quests, Profile, Talent, Battle, Clan, Social, Rating, Store, Settings, Casino, Mail, ReadyForFight, Home, PVP, Custom,
    Backpack, Activity, Battlepass, ActiveSystem, Data, Upgrades,
    InfoFeed = 1001,
    Main = 1002,
}

/// <summary>What opens to a player as they advance.</summary>
public enum GUISystemUnlockType
{
    /// <summary>
    /// Numbered by position up to TripleMatching as 11, so inserting a member shifts the later
    /// ones.
    /// </summary>
    DoubleMatching = 1, BattleTask, BotModel, Ranking, CustomRoom, Clan, AmuseModel, WorldWar, Tournament, Skirmish, TripleMatching,
}

public static class WindowPath
{
    public static readonly Dictionary<GUIWindowType, string> windowPath = new()
    {
        [GUIWindowType.Chat] = PathOf("panel_new_chat"),
        [GUIWindowType.Quests] = PathOf("panel_quest"),
        [GUIWindowType.Profile] = PathOf("panel_profile"),
        [GUIWindowType.Talent] = PathOf("GUI/Telent/panel_talent"),
        [GUIWindowType.Battle] = PathOf("map_strategic"),
        [GUIWindowType.Clan] = PathOf("panel_clan"),
        [GUIWindowType.Social] = PathOf("panel_social"),
        [GUIWindowType.Rating] = PathOf("panel_rating"),
        [GUIWindowType.Store] = PathOf("panel_store"),
        [GUIWindowType.Settings] = PathOf("panel_setting"),
        [GUIWindowType.Casino] = PathOf("window_lottery"),
        [GUIWindowType.Mail] = PathOf("panel_new_mail"),
        [GUIWindowType.ReadyForFight] = PathOf("panel_ready_battle"),
        [GUIWindowType.Home] = PathOf("GUI/MainUI/main_ui_panel"),
        [GUIWindowType.PVP] = PathOf("GUI/MainUI/panel_pvp"),
        [GUIWindowType.Custom] = PathOf("CustomWindow"),
        [GUIWindowType.Backpack] = PathOf("panel_backpack"),
        [GUIWindowType.Activity] = PathOf("Panel_activity_enter"),
        [GUIWindowType.Battlepass] = PathOf("GUI/BattlePass/panel_battle_pass"),
        [GUIWindowType.ActiveSystem] = PathOf("panel_active_system"),
        [GUIWindowType.Data] = PathOf("GUI/Data/panel_data"),
        [GUIWindowType.Upgrades] = PathOf("panel_upgrades"),
        [GUIWindowType.InfoFeed] = PathOf("panel_info_feed"),
        [GUIWindowType.Main] = PathOf("GUI/MainUI/main_ui_panel"),
    };

    /// <summary>
    /// An unmapped type is logged and gives null, on which CreatePanel loads nothing and doesn't
    /// call back.
    /// </summary>
    public static string? GetPath(GUIWindowType type)
    {
        if (!windowPath.TryGetValue(type, out string? path))
            SCDebug.Error("can not find path " + type);
        return path;
    }

    /// <summary>
    /// For instance, "panel_quest" becomes Design/Interface/Prefab/panel_quest.prefab; a template
    /// may bring its own subfolders.
    /// </summary>
    private static string PathOf(string template) => $"Design/Interface/Prefab/{template}.prefab";
}

/// <summary>Opens the pages of the main screen and makes their panels.</summary>
public class GUIWindowHelper : SoloSingleton<GUIWindowHelper>
{
    private const int LastTab = 1000;

    /// <summary>
    /// Tests the range and not the enum's members, so 500 counts as a tab while 1001 doesn't.
    /// </summary>
    public bool IsTab(GUIWindowType type) => (int)type is >= 0 and <= LastTab;

    public void OpenWindow(int type, string[]? args) => OpenWindow((GUIWindowType)type, args);

    public void OpenWindow(GUIWindowType guiWindowType, string[]? args)
    {
        // A type that is no tab is dropped without a log entry or an exception.
        if (IsTab(guiWindowType))
            GUIMainWindowHelper.SelectMainMenu(guiWindowType, args ?? []);
    }

    public void CreatePanel<T>(GUIWindowType type, SceneObject parent, Action<T>? callback, bool show)
        where T : SceneComponent
    {
        if (WindowPath.GetPath(type) is { } path)
            CreatePanel(path, parent, callback, show);
    }

    /// <summary>Calls back in a later frame, and not at all when the parent is gone by then.</summary>
    public void CreatePanel<T>(string path, SceneObject parent, Action<T>? callback, bool show)
        where T : SceneComponent =>
        ResourceMgr.Instance.LoadAndInstantiateAsset<T>(path, parent, panel => callback?.Invoke(panel), show);
}
