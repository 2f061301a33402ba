namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Lines about a side that everybody reads. Names of players never carry markup into them.</summary>
internal static class BattleNews
{
    private const string ComputerName = "电脑AI";

    private static readonly Point2i NoCell = new(-1, -1);

    /// <summary>The window with the players and their chat, while it is open.</summary>
    public static GUIBattleDetailWindow? OpenDetails => Hud.GUI2D.BattleDetailWindow.IsAlive(out var window) && window.SceneObject.ActiveSelf ? window : null;

    public static string NameOf(ClientBattleSide side) => string.IsNullOrEmpty(side.Name) ? FixedTexts.Get(ComputerName) : TextMarkup.Escape(side.Name);

    /// <summary>Into the chat.</summary>
    public static void Post(ClientBattleSide side, string text) =>
        ClientBattleContext.Screen.ChatMarkerManager.Add(side, 0, 0, 0, NoCell, text, ChatStyle.System, 0);

    public static void Post(ClientBattleSide side, int textId, params object[] arguments) => Post(side, Texts.Format(textId, arguments));

    /// <summary>Into the chat and the feed.</summary>
    public static void Announce(ClientBattleSide side, int textId, params object[] arguments)
    {
        var text = Texts.Format(textId, arguments);
        Post(side, text);
        Hud.GUI2D.InfoFeed.AddMessage(text, InfoFeedIconNames.Info, InfoFeedIconColors.White, GUIInfoFeedOptions.TripleTime);
    }
}
