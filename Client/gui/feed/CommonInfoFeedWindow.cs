/*
 * Turns plain texts and records of given goods into lines of the main screen's feed. OnCreated
 * builds the feed from its prefab under the anchor, and ShowText and, through it, ShowGoods reach
 * it by way of InfoFeed, which wakes this object first. OnUpdate switches the anchor off, and the
 * feed with it, while the floating message is showing.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>The main screen's feed, below all pages. It sleeps until somebody asks for it.</summary>
public class CommonInfoFeedWindow : SceneComponent
{
    /// <summary>
    /// The order here is the order of adding, so a later entry ends up higher in the feed. Label is
    /// used only when the localization has no text for TextId.
    /// </summary>
    private static readonly (string Key, int TextId, string Label)[] amounts =
    [
        ("giveGold", 100003, "gold"), ("giveCredits", 2001, "Credits"), ("giveTokens", 100004, "Tokens"),
        ("giveSkillPoints", 100005, "SkillPoints"), ("givePremium", 2005, "Premium"),
    ];

    private static readonly (string Key, int TextId, string Label)[] itemLists = [("giveBoosts", 100006, "Boosts"), ("giveAvatars", 2008, "Avatars")];

    [FromTemplate] private SceneObject m_anchorInfoMessages = null!;
    [FromTemplate] private SceneObject m_panelInfoMessagesPrefab = null!;
    private GUIInfoFeedReconstructor m_infoFeed = null!;

    public GUIInfoFeedReconstructor InfoFeed
    {
        get
        {
            // Waking comes before the read because OnCreated fills m_infoFeed; on an object not
            // yet created the field would still be null.
            SceneObject.SetActive(true);
            return m_infoFeed;
        }
    }

    public void ShowText(string? text)
    {
        var feed = InfoFeed;
        if (!string.IsNullOrEmpty(text))
            feed.AddMessage(text, InfoFeedIconNames.Store, InfoFeedIconColors.Yellow, FeedbackNotificatorHelper.IFMain, GUIInfoFeedReconstructor.Uncounted);
    }

    /// <summary>One line for each amount and for each kind of item that the record under "goods" gives.</summary>
    public void ShowGoods(Dictionary<string, object?> dicParams)
    {
        if (!dicParams.TryGetValue("goods", out object? record))
            return;
        var goods = (Dictionary<string, object?>)record!;
        // Amounts must be boxed ints, since the cast unboxes. A missing key or an amount of 0 or
        // less gives no line.
        foreach (var (key, textId, label) in amounts)
            if (goods.TryGetValue(key, out object? amount) && (int)amount! > 0)
                ShowText($"{LabelOf(textId, label)}:{amount}");
        // Items are counted by "id": ids 7, 7 and 9 give two lines, ending in "*2" and "*1", named
        // after the first item of their group.
        foreach (var (key, textId, label) in itemLists)
            if (goods.GetValueOrDefault(key) is IList items)
                foreach (var kind in items.Cast<Dictionary<string, object?>>().GroupBy(item => (int)item["id"]!))
                    ShowText($"{LabelOf(textId, label)}:{NameOf(kind.First())}*{kind.Count()}");
    }

    protected override void OnCreated() =>
        m_infoFeed = LoomTools.AddChild(m_anchorInfoMessages, m_panelInfoMessagesPrefab)!.GetComponent<GUIInfoFeedReconstructor>()!;

    /// <summary>The floating message has the same place.</summary>
    protected override void OnUpdate() => m_anchorInfoMessages.SetActive(!MainUI.Screen.CommonMessageWindow.IsShowing);

    private static string NameOf(Dictionary<string, object?> item) => new LocalizationStringsLoader().ParseLocalizationString(item["name"] as string);

    private static string LabelOf(int textId, string fallback) => ClientContext.Localization.TryGetString(textId, out string text) ? text : fallback;
}
