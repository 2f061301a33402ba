/*
 * Signs in a new player, skips the guide and hands each entry of the home page, then two tiles of
 * the modes page, to Visit. Visit clicks, decides by the active window whether the entry opened or
 * was refused, and comes back by BtnBack, so that the next visit finds a page to start from.
 */
namespace Walks;

/// <summary>A new player clicks every entry of the home and the modes page: each opens its page, or says why not.</summary>
internal sealed class MenuWalk : Walk
{
    private static readonly string[] entries =
    [
        "tabMail", "tabRatings", "tabQuests", "tabActivities", "tabCentre", "tabPass", "tabResearch", "tabBackpack", "tabStore", "tabCrates",
        "tabClan", "tabChat", "tabPlan", "head",
    ];

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Pass(1);
        PictureAtAllSizes("home", "main_window", "home_page");
        foreach (var entry in entries)
            Visit(entry);
        Click("tabModes");
        WaitForText("One against one");
        Pass(1);
        PictureAtAllSizes("modes", "panel_pvp");
        Visit("panel_pvp/custom", leadsHome: true);
        // The way back from a mode ends at home, so the modes page has to be opened again first.
        Click("tabModes");
        Visit("panel_pvp/bots", leadsHome: true);
    }

    private static GUIMainAbstractWindow? Page => MainUI.Screen.GUIDispatcher.ActiveWindow;

    private void Visit(string entry, bool leadsHome = false)
    {
        var origin = Page;
        Click(entry);
        WaitUntil($"{entry} opens or says why not", () => Page != origin || IsShown("messages1"));
        if (Page == origin)
        {
            Expect(Read("messages1") is "Not open yet" || Shows("Opens at rank"), $"{entry} says why it is closed");
            // A message left standing would pass for the refusal of the next entry.
            WaitUntilGone("messages1");
            return;
        }
        Pass(1);
        // The picture's name gets no slash: "panel_pvp/custom" becomes "custom".
        Picture(entry.Replace("panel_pvp/", ""));
        // The chat tells its rules to whoever comes for the first time.
        if (IsShown("window_dialog"))
            ClickText("OK");
        Click("BtnBack");
        WaitUntil("the way back leads here", () => Page == (leadsHome ? MainUI.Screen.GUIDispatcher.HomeWindow : origin));
    }
}
