/*
 * Adds main-window members to existing types through extension blocks, so callers can use them as
 * if the types declared them. The Lua view calls do nothing, whereas opening menus, reading
 * MainScreen's windows and playing home-window animations throw the NotImplementedException from
 * Unbuilt.
 */
namespace Pending;



public static class WindowsPending
{
    /// <summary>
    /// The handler isn't kept, so no command reaches it from here.
    /// </summary>
    extension(CommonAnswer) { public static void RegisterCommand(string command, Action<object> handler) { } }
    extension(PendingLua l)
    {
        public void OpenLuaView(int key, int depth, Action? done) { }
        public void CloseLuaView(int key) { }
        public void OpenCustomerService(string entry) { }
    }
    extension(GUIMainWindowHelper)
    {
        public static void SelectMainMenu(string[] args) => throw Unbuilt.Yet;
        public static void SelectMainMenu(GUIWindowType type, string[] args) => throw Unbuilt.Yet;
    }
    /// <summary>
    /// Answers the empty string for every type and mission.
    /// </summary>
    extension(ClientMainContext) { public static string GetBattleSprite(int type, MissionDescription mission) => ""; }
    extension(GUIMainTutorialAnchorDynamic a) { public void Initiate(string name) { } }
    extension(GUIMainSettingsWindow w) { public void ShowRankInfo(ProfileRank rank) => throw Unbuilt.Yet; }
    extension(GUIMainHomeWindow w)
    {
        public void SetAnimationType(AnimationControl.PanelAniType type) => throw Unbuilt.Yet;
        public void PlayOpenAni(Action? done) => throw Unbuilt.Yet;
        public void PlayCloseAni(Action? done) => throw Unbuilt.Yet;
    }
    extension(GUIMainDispatcher d)
    {
        // Throws on reading, so a caller never gets as far as testing for null.
        public SceneComponent? ActiveWindow => throw Unbuilt.Yet;
        public GUIMainHomeWindow HomeWindow => throw Unbuilt.Yet;
        public GUIMainSettingsWindow SettingsWindow => throw Unbuilt.Yet;
    }
    extension(MainScreen s)
    {
        public GUIMainDispatcher GUIDispatcher => throw Unbuilt.Yet;
        public GUIHint GUIHint => throw Unbuilt.Yet;
        public GUIWindowManager WindowManager => throw Unbuilt.Yet;
        public GUICommonMessage CommonMessageWindow => throw Unbuilt.Yet;
    }
}

