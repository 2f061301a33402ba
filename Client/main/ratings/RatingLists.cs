/*
 * Lists rated players and clans page by page and ties each row to the card beside it. Show of a
 * concrete list hides the other list, calls Begin to store the category, and asks either for page
 * 1 or, through Find, for the page with somebody. Both ways read the server's answer as a page, a
 * place and entries. Choose decides what stands beside the list: a row's card, or the info panel
 * with the own place kept in m_myPlace. Begin must come before any request, since requests carry
 * Category.
 */
namespace com.stonecrow.vyr.scenes.main.gui.rating;

/// <param name="Partner">Where pairs are rated.</param>
public sealed record RatedPlayer(PublicProfile Profile, string Value, PublicProfile? Partner = null);

public sealed record RatedClan(PublicClan Clan, string Value);

/// <summary>One category, a page at a time. While no row is chosen, the player's own place stands beside it.</summary>
public abstract class RatingList<TRow, TEntry>(RatingTabPartition partition) : GUIMainScrollableList<TRow, TEntry>, ILocalizable
    where TRow : ChoiceRow<TEntry>
{
    private const int WarCategory = 6, NobodyInWarText = 782, NothingText = 830, NotFoundText = 789;

    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private UISprite m_iconPoints = null!;
    [FromTemplate] private SceneObject m_panel = null!, m_header = null!;
    private List<int> m_categories = [];
    /// <summary>
    /// The own place counts from 1; the info panel takes anything lower as unrated. Begin sets 0
    /// until an answer brings the place.
    /// </summary>
    private int m_categoryGroup, m_myPlace = -1;
    private TRow? m_activeItem;

    protected int Category { get; private set; }

    /// <summary>
    /// The lists count on the dispatcher already holding the window; the mark only silences the
    /// compiler.
    /// </summary>
    protected static GUIMainRatingWindow Window => MainUI.Screen.GUIDispatcher.RatingWindow!;

    /// <summary>None brings the player's own place back.</summary>
    public void Choose(TRow? row)
    {
        // A second click on the chosen row changes nothing. Null goes on even when no row is
        // chosen, because the info panel must be drawn again with a new place or category.
        if (row != null && m_activeItem == row)
            return;
        if (m_activeItem != null)
            m_activeItem.IsChosen = false;
        m_activeItem = row;
        if (row == null)
        {
            Window.RatingsInfoPanel.Show(partition, m_myPlace, m_categoryGroup, Category, m_categories);
            return;
        }
        row.IsChosen = true;
        ShowCard(row.Entry);
    }

    public void Hide() => m_panel.SetActive(false);

    /// <summary>
    /// Begin calls this after Category is set, because category 6 has its own text for an empty
    /// list. The concrete lists add the heading of their name column.
    /// </summary>
    public virtual void OnLocalizationChange() => NothingFound.Text = Texts.Get(Category == WarCategory ? NobodyInWarText : NothingText);

    /// <summary>
    /// Drops the place held so far and hides the header, which OnFilled brings back once there are
    /// rows.
    /// </summary>
    protected void Begin(int group, int category, List<int> categories)
    {
        (m_categoryGroup, Category, m_categories, m_myPlace) = (group, category, categories, 0);
        m_panel.SetActive(true);
        m_header.SetActive(false);
        m_iconPoints.SpriteName = IconOf(category);
        OnLocalizationChange();
        Initiate();
    }

    protected void AskForPage<TAnswer>(Message request, Func<TAnswer, (int Page, int Place, IReadOnlyList<TEntry> Entries)> read)
        where TAnswer : ConfirmationMessage, new() => Ask<TAnswer>(request, answer =>
        {
            var (page, place, entries) = read(answer);
            // Stored before the entries go back to be shown, because OnFilled ends in
            // Choose(null), which passes the place on.
            m_myPlace = place;
            if (answer.Confirm)
                Window.RatingsInfoPanel.FindByNamePanel.ClearInput();
            return (page, entries);
        }, _ => Choose(null));

    /// <summary>Shows the page with somebody, and him chosen; or says that he isn't there, and shows the first.</summary>
    /// <param name="isOwn">The player himself or his clan.</param>
    protected void Find<TAnswer>(Message request, bool isOwn, Func<TAnswer, (int Page, int Place, IReadOnlyList<TEntry> Entries)> read, Func<TEntry, bool> isSought)
        where TAnswer : ConfirmationMessage, new() => MainUI.AskWhenFree<TAnswer>(this, request, answer =>
        {
            if (!answer.Confirm)
            {
                RequestPage(1);
                MainUI.Warn(Texts.Get(NotFoundText));
                return;
            }
            var (page, place, entries) = read(answer);
            // The answer's place is that of whoever was sought. If the player stands at 40 and
            // looks up somebody at 7, his own 40 must remain.
            if (isOwn)
                m_myPlace = place;
            OnReceivedPage(true, page);
            ShowPage(entries, ListCenteringPosition.Self, row => isSought(row.Entry));
            // Comes after ShowPage, since OnFilled clears the choice. If no row matches, null goes
            // in and the info panel is shown.
            Choose(Rows.FirstOrDefault(row => isSought(row.Entry)));
        });

    protected abstract string IconOf(int category);

    protected abstract void ShowCard(TEntry entry);

    protected override void Fill(TRow row, TEntry entry, int place) => row.Initiate(entry, place, () => Choose(row));

    protected override void OnFilled()
    {
        m_header.SetActive(true);
        Choose(null);
    }

    /// <summary>
    /// Without rows the header has nothing to name. The choice is cleared all the same, which
    /// brings up the info panel.
    /// </summary>
    protected override void ShowNoBattles()
    {
        base.ShowNoBattles();
        m_header.SetActive(false);
        Choose(null);
    }

    protected void NameColumn(int textId) => m_labelName.Text = Texts.Get(textId);
}

public sealed class GUIMainRatingsItemsReconstructor() : RatingList<GUIMainRatingsItem, RatedPlayer>(RatingTabPartition.Personal)
{
    private const int NameText = 791, CountsText = 927;
    /// <summary>
    /// A Duration of 1250 is handed to the formatter as 125.
    /// </summary>
    private const int TicksOfSecond = 10;

    /// <summary>
    /// The info panel's switch passes no profile and so lands on page 1. Both lists share one
    /// window, therefore the clans are hidden first.
    /// </summary>
    public void Show(int group, int category, List<int> categories, PublicProfile? profile)
    {
        Window.ClanItemsReconstructor.Hide();
        Begin(group, category, categories);
        if (profile != null)
            FindProfile(profile);
        else
            RequestPage(1);
    }

    /// <summary>
    /// In a rating of pairs the sought player may be either of the two, so both ids are compared;
    /// without a partner the second comparison is false.
    /// </summary>
    public void FindProfile(PublicProfile profile) => Find<RatingFindProfileAnswer>(
        new RatingFindProfileRequest { RatingId = Category, Profile = profile }, profile.Id == MainUI.Player.Id,
        answer => (answer.Page, answer.Place, Read(answer.RatingType, answer.Profiles, answer.ProfilesAchieve, answer.ProfilesSkirmish)),
        entry => entry.Profile.Id == profile.Id || entry.Partner?.Id == profile.Id);

    public override void OnLocalizationChange()
    {
        base.OnLocalizationChange();
        NameColumn(NameText);
    }

    /// <summary>
    /// The player's id goes along with the request, as the answer's Place is taken for his own.
    /// </summary>
    protected override void RequestPage(int page) => AskForPage<RatingPageAnswer>(
        new RatingPageRequest { RatingId = Category, Page = page, Profile = new PublicProfile(MainUI.Player.Id) },
        answer => (answer.Page, answer.Place, Read(answer.RatingType, answer.Profiles, answer.ProfilesAchieve, answer.ProfilesSkirmish)));

    protected override string IconOf(int category) => category switch
    {
        6 => "ico_dp",
        10 => "ico_profile_blue",
        11 or 12 or 13 => "ico_point_tournament",
        15 or 16 or 17 => "ico_result_time",
        _ => "ico_profile_star",
    };

    protected override void ShowCard(RatedPlayer entry) => Window.PlayerInfoPanel.Show(entry.Profile, null);

    /// <summary>
    /// The type tells which of the three lists counts; the other two aren't read. Any type but the
    /// two named falls to the common list, and the order of the rows is kept.
    /// </summary>
    private static IReadOnlyList<RatedPlayer> Read(
        sbyte type, List<RatingPublicProfile> common, List<RatingAchievePublicProfile> achievements, List<SkirmishProfile> pairs) => type switch
        {
            RatingPageAnswer.RATING_TYPE_ACHIEVE =>
                achievements.ConvertAll(row => new RatedPlayer(row.Profile, Texts.Format(CountsText, row.GoldAchieve, row.RedAchieve, row.BlueAchieve))),
            RatingPageAnswer.RATING_TYPE_SKIRMISH =>
                pairs.ConvertAll(row => new RatedPlayer(row.ProfileFirst, GUIUtils.FormatTimeTimeTicks(row.Duration / TicksOfSecond), row.ProfileSecond)),
            _ => common.ConvertAll(row => new RatedPlayer(row.Profile, row.Value.ToString())),
        };
}

public sealed class GUIMainRatingsClanItemsReconstructor() : RatingList<GUIMainRatingsClanItem, RatedClan>(RatingTabPartition.Clan)
{
    private const int NameText = 796;

    public void Show(int group, int category, List<int> categories, PublicClan? clan)
    {
        Window.ItemsReconstructor.Hide();
        Begin(group, category, categories);
        if (clan != null)
            FindClan(clan);
        else
            RequestPage(1);
    }

    /// <summary>
    /// For a player without a clan the right side is null, which equals no clan's id, so the place
    /// found isn't taken for his own.
    /// </summary>
    public void FindClan(PublicClan clan) => Find<RatingFindClanAnswer>(
        new RatingFindClanRequest { RatingId = Category, Clan = clan }, clan.Id == MainUI.Player.Clan?.Id,
        answer => (answer.Page, answer.Place, Read(answer.Clans)), entry => entry.Clan.Id == clan.Id);

    public override void OnLocalizationChange()
    {
        base.OnLocalizationChange();
        NameColumn(NameText);
    }

    protected override void RequestPage(int page) => AskForPage<RatingClanPageAnswer>(
        new RatingClanPageRequest { RatingId = Category, Page = page, Profile = new PublicProfile(MainUI.Player.Id) },
        answer => (answer.Page, answer.Place, Read(answer.Clans)));

    /// <summary>
    /// The icons are chosen apart from the players' ones: category 8 shares the icon of 6 here,
    /// while there it gets the star.
    /// </summary>
    protected override string IconOf(int category) => category switch { 6 or 8 => "ico_dp", 14 => "ico_point_tournament", _ => "ico_profile_star" };

    protected override void ShowCard(RatedClan entry) => Window.ClanInfoPanel.Show(entry.Clan);

    private static IReadOnlyList<RatedClan> Read(List<RatingPublicClan> clans) => clans.ConvertAll(row => new RatedClan(row.Clan, row.Value.ToString()));
}

/// <summary>A player, or two who have fought as a pair.</summary>
public sealed class GUIMainRatingsItem : ChoiceRow<RatedPlayer>
{
    [FromTemplate] private UILabel m_level = null!, m_xp = null!, m_labelPlace = null!;
    [FromTemplate] private UISprite m_flag = null!, m_spriteRank = null!, m_spriteRankAdd = null!;
    [FromTemplate] private GUIMainAvatar m_spriteIcon = null!;
    [FromTemplate] private SceneObject m_own = null!, m_iconPremium = null!;
    [FromTemplate] private GUIMainPlayerNames m_names = null!;

    protected override void Fill(int place)
    {
        var player = Entry.Profile;
        // Of a pair both names are shown, but clan, flag, rank, avatar and percentage are the
        // first player's.
        m_names.Show(Entry.Partner == null ? MainUI.NameOf(player) : $"{MainUI.NameOf(player)} · {MainUI.NameOf(Entry.Partner)}", player.Clan);
        (m_level.Text, m_xp.Text, m_labelPlace.Text) = (player.WinratioTotal + "%", Entry.Value, place.ToString());
        m_flag.SpriteName = ClientContext.GetCountryFlag(player.Fraction);
        GUIUtils.SetSpriteProfileRank(player, m_spriteRank, m_spriteRankAdd, 0.5f);
        m_spriteIcon.Initiate(player);
        m_iconPremium.SetActive(player.ShowPremium);
        // Either half of a pair marks the row as the player's own.
        m_own.SetActive(player.Id == MainUI.Player.Id || Entry.Partner?.Id == MainUI.Player.Id);
    }

    /// <summary>
    /// The click on the rank is passed on to the row, so it opens the hint and chooses the player
    /// as well.
    /// </summary>
    private void OnRankHintClick()
    {
        var rank = Entry.Profile.Rank;
        MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Expand(rank.Str), rank);
        OnClick();
    }
}

public sealed class GUIMainRatingsClanItem : ChoiceRow<RatedClan>
{
    [FromTemplate] private UILabel m_labelName = null!, m_labelCreator = null!, m_count = null!, m_xp = null!, m_labelPlace = null!;
    [FromTemplate] private GUIMainClanEmblem m_spriteIcon = null!;
    [FromTemplate] private UISprite m_flagIcon = null!;
    [FromTemplate] private SceneObject m_own = null!;

    protected override void Fill(int place)
    {
        var clan = Entry.Clan;
        (m_labelName.Text, m_labelCreator.Text, m_count.Text) = (MainUI.NameOf(clan), MainUI.NameOf(clan.Leader), clan.Amount.ToString());
        (m_xp.Text, m_labelPlace.Text) = (Entry.Value, place.ToString());
        m_spriteIcon.Initiate(clan);
        m_flagIcon.SpriteName = ClientContext.GetCountryFlag(clan.Fraction);
        // For a player without a clan the right side is null and no row is marked.
        m_own.SetActive(clan.Id == MainUI.Player.Clan?.Id);
    }
}
