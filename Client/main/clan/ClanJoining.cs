/*
 * Lets a player look for a clan to join. The right column holds a country filter or the card of a
 * chosen clan, and the centre holds a paged list from the server. Showing the filter panel, or
 * ticking its box, hands the filter through ClanPage.Central to the list, which then asks for page
 * 1. A click on a row sets ActiveItem, and that puts the clan's card in the right column. The
 * card's back button shows the filter panel again, whose Show, with the filter unchanged, clears
 * the choice in the list.
 */
using com.stonecrow.vyr.scenes.main.gui.rating;

namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>Explains how one joins, and narrows the list.</summary>
public sealed class GUIMainClanJoinProperties() : ClanTextPanel(1560, 1553)
{
    private const int CountryText = 1565;

    [FromTemplate] private GUIMainCheckboxText m_checkbox = null!;

    public override void Show()
    {
        base.Show();
        ClanPage.Central.ShowClanJoinList(m_checkbox.value);
    }

    public override void OnLocalizationChange()
    {
        base.OnLocalizationChange();
        m_checkbox.Localize(Texts.Get(CountryText));
    }

    protected override void OnCreated()
    {
        // The base calls the override of OnLocalizationChange, so the checkbox has its text before
        // it gets its handler here.
        base.OnCreated();
        m_checkbox.Initiate(filterCountry => ClanPage.Central.ShowClanJoinList(filterCountry));
    }
}

/// <summary>The clans that take applications.</summary>
public sealed class GUIMainClanJoinClansList : GUIMainScrollableList<GUIMainClanJoinClansListItem, PublicClan>, IClanHidable, ILocalizable
{
    /// <summary>Holds the list with all around it.</summary>
    [FromTemplate] private SceneObject m_panel = null!;

    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private SceneObject m_header = null!;

    public bool FilterCountry { get; private set; }

    /// <summary>
    /// The old row loses its mark before the new one gets it, so one row at most is marked. Setting
    /// the row that is set already does nothing. Null takes the mark away but leaves the right
    /// column as it is; whoever sets null decides what stands there.
    /// </summary>
    public GUIMainClanJoinClansListItem? ActiveItem
    {
        get;
        set
        {
            if (field == value)
                return;
            if (field != null)
                field.IsChosen = false;
            field = value;
            if (value == null)
                return;
            value.IsChosen = true;
            ClanPage.Right.ShowClanInfo(value.Entry);
        }
    }

    /// <summary>
    /// FilterCountry must be set before RequestPage, which reads it. It is kept so that later pages
    /// ask with the same filter, and so that the central manager can tell whether a new call
    /// changes it.
    /// </summary>
    public void Show(bool filterCountry)
    {
        m_panel.SetActive(true);
        FilterCountry = filterCountry;
        Initiate();
        RequestPage(1);
    }

    public void Hide() => m_panel.SetActive(false);

    public void OnLocalizationChange() => MainUI.Caption((m_labelName, 796), (NothingFound, 830));

    protected override void OnCreated()
    {
        base.OnCreated();
        // The header stays hidden until OnFilled shows it, so it does not stand over an empty
        // list.
        m_header.SetActive(false);
        OnLocalizationChange();
    }

    /// <summary>
    /// An answer without clans counts as an empty page.
    /// </summary>
    protected override void RequestPage(int page) =>
        Ask<ClanListAnswer>(new ClanListRequest { Page = page, CountryClan = FilterCountry }, answer => (answer.Page, answer.Clans ?? []));

    protected override void Fill(GUIMainClanJoinClansListItem row, PublicClan entry, int place) => row.Initiate(entry, place, () => ActiveItem = row);

    protected override void OnFilled()
    {
        m_header.SetActive(true);
        ActiveItem = null;
    }

    protected override void ShowNoBattles()
    {
        base.ShowNoBattles();
        m_header.SetActive(false);
    }
}

public sealed class GUIMainClanJoinClansListItem : ChoiceRow<PublicClan>
{
    [FromTemplate] private UILabel m_labelName = null!, m_labelClan = null!, m_level = null!, m_xp = null!, m_labelPlace = null!;
    [FromTemplate] private GUIMainClanEmblem m_emblem = null!;
    [FromTemplate] private UISprite m_flag = null!;
    [FromTemplate] private GUIHintable m_flagHint = null!;

    /// <summary>
    /// The label names mislead: m_level shows Amount, the member count that ClanRoles.Count
    /// adjusts, and m_xp shows TotalStars.
    /// </summary>
    protected override void Fill(int place)
    {
        (m_labelPlace.Text, m_labelName.Text, m_labelClan.Text) = ($"{place}", MainUI.NameOf(Entry), MainUI.NameOf(Entry.Leader));
        (m_level.Text, m_xp.Text) = ($"{Entry.Amount}", $"{Entry.TotalStars}");
        m_emblem.Initiate(Entry);
        m_flag.SpriteName = ClientContext.GetCountryFlag(Entry.Fraction);
        m_flagHint.SetReplacer(Texts.Expand(Entry.Fraction.Name));
    }
}

/// <summary>The clan that was chosen from the list.</summary>
public sealed class GUIMainClanJoinInfo : ClanPanel
{
    [FromTemplate] private GUIMainClanInfoSub m_clanInfoSub = null!;
    [FromTemplate] private GUIMainMedalsSubPanel m_medalsSubPanel = null!;

    public PublicClan? Clan { get; private set; }

    public void Show(PublicClan clan)
    {
        // The right column's manager compares this clan's id with that of the next one to decide
        // whether the card must be drawn anew.
        Clan = clan;
        SceneObject.SetActive(true);
        m_clanInfoSub.Show(clan);
        m_medalsSubPanel.Hide();
    }

    /// <summary>
    /// The actions are handed over once, before a clan is known. They read Clan when they run, so
    /// they act on the clan shown at that moment.
    /// </summary>
    protected override void OnCreated() => m_clanInfoSub.PreInitialize(GetComponentInParent<UIScrollView>(true)!, new ClanInfoSubActions
    {
        BackAction = () => ClanPage.Right.ShowClanJoin(),
        // Only the card's content: once the clan has let the player in, the column shows something else.
        ApplyAction = () => ClanCalls.Apply(Clan!, () => m_clanInfoSub.Show(Clan!)),
        CancelAction = () => ClanCalls.Withdraw(Clan!, () => m_clanInfoSub.Show(Clan!)),
        ParticipantSelect = member => ClanPage.Right.ShowClanPlayerInfo(member, member.Profile.Clan),
        ShowMedalsAction = ShowMedals,
    });

    private void ShowMedals()
    {
        m_clanInfoSub.SetActive(false);
        m_medalsSubPanel.Show(Clan!.Medals, () =>
        {
            m_clanInfoSub.SetActive(true);
            m_medalsSubPanel.Hide();
            ClanPage.Right.Reposition();
        });
        ClanPage.Right.Reposition();
    }
}
