namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// Follows links into the main screen, such as "battle;pvp;2": the first selector names the page, and the page itself reads the
/// others, as an <see cref="ILinkTarget"/>.
/// </summary>
public static class GUIMainWindowHelper
{
    private const float ScrollStrength = 16;

    private static readonly Dictionary<string, GUIWindowType> pages = new()
    {
        ["home"] = GUIWindowType.Home,
        ["battle"] = GUIWindowType.Battle,
        ["settings"] = GUIWindowType.Settings,
        ["social"] = GUIWindowType.Social,
        ["quest"] = GUIWindowType.Quests,
        ["crate"] = GUIWindowType.Casino,
        ["battlepass"] = GUIWindowType.Battlepass,
        ["clan"] = GUIWindowType.Clan,
        ["profile"] = GUIWindowType.Profile,
        ["chat"] = GUIWindowType.Chat,
        ["shop"] = GUIWindowType.Store,
        ["upgrade"] = GUIWindowType.Talent,
        ["readybattle"] = GUIWindowType.ReadyForFight,
        ["rating"] = GUIWindowType.Rating,
        ["research"] = GUIWindowType.Upgrades,
    };

    public static void SelectMainMenu(string link) => SelectMainMenu(link.Split(';'));

    public static void SelectMainMenu(IReadOnlyList<string> selectors)
    {
        if (selectors.Count == 0)
            SCDebug.Error("Empty selector list");
        // A link that names a type means its research, not the talents.
        else if (selectors is ["upgrade", _, _, ..])
            Open(GUIWindowType.Upgrades, [.. selectors.Skip(1)]);
        else if (pages.TryGetValue(selectors[0], out var type))
            Open(type, [.. selectors.Skip(1)]);
        else if (selectors[0] != "skip")
            ReportWrongSelector(selectors[0]);
    }

    public static void SelectMainMenu(int type, IReadOnlyList<string> selectors) => SelectMainMenu((GUIWindowType)type, selectors);

    public static void SelectMainMenu(GUIWindowType type, IReadOnlyList<string> selectors)
    {
        if (pages.ContainsValue(type))
            Open(type, [.. selectors]);
        else
            ReportWrongSelector(selectors.FirstOrDefault());
    }

    /// <summary>Whether the player may enter the page to which the link leads.</summary>
    public static bool IsOpen(string link) => pages.TryGetValue(link.Split(';')[0], out var type)
        && ClientMainContext.Screen.GUIDispatcher.GetMainWindowTab(type).IsAlive(out var tab) && tab.ClosedBecause == null;

    /// <summary>Also pages that no link leads to.</summary>
    public static void OpenPage(GUIWindowType type)
    {
        if (ClientMainContext.Screen.GUIDispatcher.GetMainWindowTab(type).IsAlive(out var tab))
            tab.Toggle.Value = true;
        else
            SayNotOpen();
    }

    public static void SayNotOpen() => MainUI.Say(FixedTexts.Get("暂未开放"));

    /// <summary>Makes the page where it is missing and shows it, or says that it isn't open.</summary>
    /// <param name="onShown">The page is on its way in: it becomes the active one a little later.</param>
    public static void OpenPage<T>(GUIWindowType type, Action<T> onShown)
        where T : GUIMainAbstractWindow
    {
        if (SDKCtrl.Instance != null)
            SDKCtrl.Instance.IsDirectMainClick = false;
        if (!ClientMainContext.Screen.GUIDispatcher.GetMainWindowTab(type).IsAlive(out var tab))
        {
            SayNotOpen();
            return;
        }
        if (tab.SayWhyClosed())
            return;
        tab.CreatePanel(() =>
        {
            tab.Toggle.Value = true;
            onShown((T)tab.Window!);
        }, true);
    }

    /// <summary>Moves a vertical list just so far that the whole of its item is seen.</summary>
    public static void ScrollToItemSmooth(SceneObject scrollPanel, SceneObject item)
    {
        if (scrollPanel.GetComponent<UIScrollView>() == null || !scrollPanel.GetComponent<UIPanel>().IsAlive(out var panel))
            return;
        var bounds = UIWidget.RelativeBounds(scrollPanel.Transform, item.Transform);
        var region = panel.FinalClipRegion;
        var reach = region.W / 2 - panel.ClipSoftness.Y;
        var shift = MathF.Max(region.Y - reach - bounds.Min.Y, MathF.Min(region.Y + reach - bounds.Max.Y, 0));
        if (shift != 0)
            UIScrollSpring.Begin(scrollPanel, scrollPanel.Transform.LocalPosition + new Vector3(0, shift, 0), ScrollStrength);
    }

    private static void Open(GUIWindowType type, string[] inner) => OpenPage<GUIMainAbstractWindow>(type, page =>
    {
        if (inner.Length > 0)
            (page as ILinkTarget)?.FollowLink(inner);
    });

    private static void ReportWrongSelector(string? selector) => SCDebug.Error("Wrong menu selector: " + selector, "Wrong menu selector");
}

/// <summary>A page with places that links can name.</summary>
public interface ILinkTarget
{
    /// <summary>The page is on its way in; there is at least one selector. One that names nothing is logged.</summary>
    void FollowLink(string[] selectors);
}
