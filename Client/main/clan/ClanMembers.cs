/*
 * Lists the members of the player's own clan in the centre and lets him choose the sort order in
 * the right column. The chooser keeps the category and passes it through ClanPage.Central to the
 * list, which sorts its entries and redraws the rows; the rows read the order back from the list
 * to know which value to print. The list loads its members from the server when it is enabled.
 * Choosing a row opens that member's card in the right column, and the chooser returns when no row
 * is chosen after a reload or when a member is removed.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>What the members are sorted by.</summary>
public enum ClanPlayersRatingsSort { ClanStars, ClanInfluence, WeekStars, TotalStars }

/// <summary>The members of the own clan, the best first.</summary>
public sealed class GUIMainClanRating : ChoiceList<GUIMainPlayersListItem, ClanParticipant>, IClanHidable
{
    [FromTemplate] private UILabel m_headerPlayerName = null!, m_valueName = null!;
    [FromTemplate] private SceneObject m_valueIcon = null!;

    public ClanPlayersRatingsSort Sorting { get; private set; }

    public void Show(ClanPlayersRatingsSort sortType)
    {
        SceneObject.SetActive(true);
        // Must be set before Resort, which sorts by it and whose rows read it while they are
        // filled.
        Sorting = sortType;
        m_valueIcon.SetActive(sortType != ClanPlayersRatingsSort.ClanInfluence);
        m_valueName.SetActive(sortType == ClanPlayersRatingsSort.ClanInfluence);
        // Before the first answer there is nothing to sort; Follow then sorts by the category
        // stored above.
        if (HasVisibleItems)
            Resort(Entries);
    }

    /// <summary>Somebody may have come or gone. The card that is being read stays, but not that of who has gone.</summary>
    public void Follow()
    {
        if (SceneObject.ActiveInHierarchy)
            MainUI.AskWhenFree<ClanParticipantsAnswer>(this, new ClanParticipantsRequest { Clan = ClanRoles.Clan }, answer =>
            {
                Resort(answer.Participants ?? [], member => member.Profile.Id);
                // Without a chosen row no card is being read, so the chooser takes the column. If
                // it stands there already, this only lays the column out again.
                if (ActiveItem == null)
                    ClanPage.Right.ShowClanSort();
            });
    }

    /// <summary>
    /// The row is found by profile id, because a reload may have replaced the entry objects since
    /// the card was opened. A hidden list is left alone, as it asks the server again when it is
    /// next enabled.
    /// </summary>
    public void RemoveItem(ClanParticipant member)
    {
        if (!SceneObject.ActiveInHierarchy)
            return;
        Remove(one => one.Profile.Id == member.Profile.Id);
        ClanPage.Right.ShowClanSort();
    }

    public override void OnLocalizationChange()
    {
        base.OnLocalizationChange();
        MainUI.Caption((m_headerPlayerName, 791), (m_valueName, 980));
    }

    /// <summary>The server is asked whenever the list comes into sight.</summary>
    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            Follow();
    }

    protected override void OnChosen(GUIMainPlayersListItem? row)
    {
        // Null marks a member of the own clan, so the card's back button leads to the sort
        // chooser.
        if (row != null)
            ClanPage.Right.ShowClanPlayerInfo(row.Entry, null);
    }

    /// <summary>
    /// ClanStars falls to the default and uses the participant's own TotalStars, while the category
    /// TotalStars uses the stars of his profile. Members with equal values keep their former order,
    /// as OrderByDescending is stable. Follow gives idOf because a new answer brings new objects
    /// for the same people. UpdateParameter must print the same value that is sorted by here, so
    /// change both together.
    /// </summary>
    private void Resort(IReadOnlyList<ClanParticipant> members, Func<ClanParticipant, int>? idOf = null) => ShowEntries([.. members.OrderByDescending(member => Sorting switch
    {
        ClanPlayersRatingsSort.ClanInfluence => member.Authority,
        ClanPlayersRatingsSort.WeekStars => member.WeekStars,
        ClanPlayersRatingsSort.TotalStars => member.Profile.Stars,
        _ => member.TotalStars,
    })], idOf);
}

public sealed class GUIMainPlayersListItem : ChoiceRow<ClanParticipant>
{
    private const int FirstTitleText = 2580;

    [FromTemplate] private GUIMainClanRating m_list = null!;
    [FromTemplate] private UILabel m_labelName = null!, m_status = null!, m_xp = null!, m_rankNumber = null!, m_position = null!, m_labelBonus = null!, m_wr = null!;
    [FromTemplate] private GUIMainAvatar m_spriteIcon = null!;
    [FromTemplate] private UISprite m_flag = null!, m_iconPremium = null!;

    protected override void Fill(int place)
    {
        // The clan title is picked by offset from FirstTitleText: a Rank of 2 gives text 2582.
        var player = Entry.Profile;
        (m_position.Text, m_labelName.Text, m_rankNumber.Text) = ($"{place}", MainUI.NameOf(player), $"{player.Rank.Id}");
        (m_status.Text, m_wr.Text) = (Texts.Get(FirstTitleText + Entry.Rank), $"{player.WinratioTotal}%");
        m_flag.SpriteName = ClientContext.GetCountryFlag(player.Fraction);
        m_spriteIcon.Initiate(player);
        m_iconPremium.SetActive(player.ShowPremium);
        UpdateParameter(m_list.Sorting);
    }

    /// <summary>
    /// Authority is held in hundredths of a percent: 1234 is divided to 12.34 and printed with two
    /// decimals. AuthorityBonus is in whole percents, so 5 becomes "+5%", and it shows only under
    /// influence and above zero.
    /// </summary>
    private void UpdateParameter(ClanPlayersRatingsSort sorting)
    {
        m_xp.Text = sorting switch
        {
            ClanPlayersRatingsSort.ClanInfluence => (Entry.Authority / 100f).ToString("n2") + "%",
            ClanPlayersRatingsSort.WeekStars => $"{Entry.WeekStars}",
            ClanPlayersRatingsSort.TotalStars => $"{Entry.Profile.Stars}",
            _ => $"{Entry.TotalStars}",
        };
        m_labelBonus.SetActive(sorting == ClanPlayersRatingsSort.ClanInfluence && Entry.AuthorityBonus > 0);
        m_labelBonus.Text = $"+{Entry.AuthorityBonus}%";
    }
}

/// <summary>Chooses what the members are sorted by.</summary>
public sealed class GUIMainClanSortRating : ClanPanel, ILocalizable
{
    private const int HeaderText = 1571, FirstSortText = 1730;

    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private GUIMainClanSortRatingItem[] m_items = [];

    /// <summary>
    /// Starts as ClanStars, the enum's zero value, and outlives hiding, so the panel comes back
    /// with the last choice.
    /// </summary>
    private ClanPlayersRatingsSort m_category;

    public void Show()
    {
        SceneObject.SetActive(true);
        ClanPage.Central.ShowClanRating(m_category);
    }

    public void OnLocalizationChange()
    {
        m_labelHeader.Text = Texts.Get(HeaderText);
        // The item's position is both the text offset and the enum value: the third item has index
        // 2, text 1732 and WeekStars. The order of the enum, the texts and the template's items
        // must therefore agree. Each pass has its own index, so each click handler keeps its own
        // category.
        foreach (var (index, item) in m_items.Index())
            item.Initiate(Texts.Get(FirstSortText + index), () => Choose((ClanPlayersRatingsSort)index));
    }

    protected override void OnCreated()
    {
        OnLocalizationChange();
        // Matches the starting value of m_category, and needs at least one item in the template.
        m_items[0].IsChosen = true;
    }

    private void Choose(ClanPlayersRatingsSort category)
    {
        if (category == m_category)
            return;
        m_category = category;
        foreach (var (index, item) in m_items.Index())
            item.IsChosen = index == (int)category;
        ClanPage.Central.ShowClanRating(category);
    }
}

public sealed class GUIMainClanSortRatingItem : SceneComponent
{
    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private SceneObject m_chosen = null!;

    private Action? m_onClick;

    public bool IsChosen { set => m_chosen.SetActive(value); }

    public void Initiate(string text, Action onClick) => (m_labelName.Text, m_onClick) = (text, onClick);

    private void OnClick() => m_onClick?.Invoke();
}
