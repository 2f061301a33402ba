/*
 * Shows what founding a clan costs and opens the name dialog when the player may begin. Show
 * settles the rank, while gold and a running search are checked only at the click, since both can
 * change while the panel is open.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>What a clan costs, and the way to found one: its name, then its emblem.</summary>
public sealed class GUIMainClanCreate : ClanPanel, ILocalizable
{
    private const int CreateText = 1503, RankNeededText = 1536, SearchingText = 1954, NoGoldText = 100012;

    [FromTemplate] private UILabel m_goldValue = null!, m_levelWarning = null!, m_header = null!;
    [FromTemplate] private GUIMainActionButton m_createButton = null!;

    private static ClanConfiguration Clans => ClientMainContext.ClanConfiguration;

    public void Show()
    {
        SceneObject.SetActive(true);
        m_goldValue.Text = Clans.ClanCreateCost.ToString();
        // Ranks compare by id, and reaching the needed one is enough: if 5 is needed, 5 passes,
        // while 4 sees the warning and gets no action on the button.
        bool isHighEnough = MainUI.Player.Rank.Id >= Clans.ClanCreateRank.Id;
        m_levelWarning.SetActive(!isHighEnough);
        m_createButton.Offer(isHighEnough ? OnCreateClick : null);
    }

    public void OnLocalizationChange()
    {
        m_levelWarning.Text = Texts.Format(RankNeededText, Texts.Expand(Clans.ClanCreateRank.Str));
        m_header.Text = Texts.Get(CreateText);
        m_createButton.SetText(0, Texts.Get(CreateText));
    }

    protected override void OnCreated()
    {
        if (!ClientMainContext.IsWarm)
            OnLocalizationChange();
    }

    private static void OnCreateClick()
    {
        // The search is tested first, so a searching player gets this hint even when he lacks the
        // gold. Holding exactly the cost is enough.
        if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchingText));
        else if (ClientContext.Gold >= Clans.ClanCreateCost)
            MainUI.Screen.SelectClanNameDialog.Show();
        else
            MainUI.Fail(Texts.Get(NoGoldText));
    }
}

public sealed class GUIMainClanCreateInfoHelp() : ClanTextPanel(1500, 1501);
