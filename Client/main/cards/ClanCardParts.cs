/*
 * Draws the parts of a clan's card: its identity, its war and tournament figures, and its list of
 * members. The first two work in two steps: a call with what is known at once clears the traces of
 * the clan shown before, and a second call fills in the server's answer. The members' list is
 * filled in one go from the participants handed to it, and its rows take their name colours from
 * it and pass clicks to the caller's handler. Fixed captions are set at creation and again when
 * the language changes.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Who the clan is: name, leader, emblem and its figures.</summary>
public sealed class GUIMainClanInfoSubBasic : SceneComponent, ILocalizable
{
    private const int NoDescriptionText = 1587;

    [FromTemplate] private UILabel m_clanName = null!, m_creatorName = null!, m_countryName = null!, m_labelDescription = null!;
    [FromTemplate] private UILabel m_nameCount = null!, m_nameStars = null!, m_nameWr = null!, m_playerCount = null!, m_stars = null!, m_wr = null!;
    [FromTemplate] private UISprite m_flag = null!;
    [FromTemplate] private GUIHintable m_flagHint = null!;
    [FromTemplate] private GUIMainClanEmblem m_emblem = null!;

    /// <summary>
    /// The caller's own object, not a copy; UpdateInfo writes into it.
    /// </summary>
    private PublicClan m_clan = null!;

    public void Show(PublicClan clan)
    {
        m_clan = clan;
        (m_clanName.Text, m_creatorName.Text) = (MainUI.NameOf(clan), MainUI.NameOf(clan.Leader));
        ShowFigures(clan.Amount, clan.TotalStars, clan.Winratio);
        // Blank until the answer brings the description, so that the text of the clan shown before
        // doesn't linger.
        m_labelDescription.Text = "";
        m_countryName.Text = Texts.Expand(clan.Fraction.Name);
        m_flag.SpriteName = ClientContext.GetCountryFlag(clan.Fraction);
        m_flagHint.SetReplacer(clan.Fraction.Name);
        m_emblem.Initiate(clan);
    }

    /// <summary>
    /// Needs a preceding Show, which sets the clan. The new stars and win ratio are also stored in
    /// that clan, so whoever else holds the object sees them.
    /// </summary>
    public void UpdateInfo(ClanInfoAnswer answer)
    {
        // The description is escaped so that markup typed into it appears as plain characters; the
        // text for an empty one is our own and isn't escaped.
        m_labelDescription.Text = string.IsNullOrEmpty(answer.Description) ? Texts.Get(NoDescriptionText) : TextMarkup.Escape(answer.Description);
        (m_clan.TotalStars, m_clan.Winratio) = (answer.TotalStars, answer.Winratio);
        ShowFigures(answer.ParticipantsAmount, answer.TotalStars, answer.Winratio);
    }

    public void OnLocalizationChange() => MainUI.Caption((m_nameCount, 797), (m_nameStars, 905), (m_nameWr, 904));

    protected override void OnCreated() => OnLocalizationChange();

    private void ShowFigures(int members, int stars, int winRatio) => (m_playerCount.Text, m_stars.Text, m_wr.Text) = ($"{members}", $"{stars}", $"{winRatio}%");
}

/// <summary>What the clan has done in the war and in tournaments. A click on either explains its figures.</summary>
public sealed class GUIMainClanInfoSubDetails : SceneComponent, ILocalizable
{
    private const int WorldWarHintText = 957, TournamentHintText = 958;

    [FromTemplate] private GUIMainNewChatActionButton m_hintPvp = null!, m_hintChamp = null!;
    [FromTemplate] private UILabel m_worldWarName = null!, m_starsWorldName = null!, m_winWorldName = null!;
    [FromTemplate] private UILabel m_starsWorld = null!, m_winWorld = null!, m_battleWorld = null!;
    [FromTemplate] private UILabel m_tournamentName = null!, m_starsTournamentName = null!, m_winTournamentName = null!;
    [FromTemplate] private UILabel m_starsTournament = null!, m_winTournament = null!, m_battleTournament = null!;

    /// <summary>
    /// Null until an answer has come. The hints check this, so a click before then shows nothing
    /// rather than a row of zeros.
    /// </summary>
    private IClanFigures? m_statistics;

    public void Initiate()
    {
        m_statistics = null;
        // The labels are reset from an empty answer that isn't kept in m_statistics, so the hints
        // still know that nothing has arrived.
        Fill(new ClanInfoAnswer());
        m_hintPvp.Show(PvpHint);
        m_hintChamp.Show(ChampHint);
    }

    public void FillInfo(IClanFigures answer) => Fill(m_statistics = answer);

    public void OnLocalizationChange() => MainUI.Caption((m_worldWarName, 907), (m_starsWorldName, 905), (m_winWorldName, 925),
        (m_tournamentName, 908), (m_starsTournamentName, 905), (m_winTournamentName, 925));

    protected override void OnCreated() => OnLocalizationChange();

    /// <summary>
    /// Rounds down: 7 wins of 9 battles give 700 / 9 = 77. No battles give 0 instead of a division
    /// by zero, and 100L keeps the product from overflowing an int.
    /// </summary>
    private static int PercentOf(int wins, int battles) => battles == 0 ? 0 : (int)(wins * 100L / battles);

    private void Fill(IClanFigures answer)
    {
        (m_starsWorld.Text, m_winWorld.Text, m_battleWorld.Text) = ($"{answer.WorldWarStars}", $"{answer.WorldWarWins}", $"/{answer.WorldWarBattles}");
        (m_starsTournament.Text, m_winTournament.Text, m_battleTournament.Text) = ($"{answer.TournamentStars}", $"{answer.TournamentWins}", $"/{answer.TournamentBattles}");
    }

    private void PvpHint()
    {
        if (m_statistics is { } clan)
            MainUI.Hint(Texts.Format(WorldWarHintText, clan.WorldWarStars, clan.WorldWarBattles, clan.WorldWarWins, PercentOf(clan.WorldWarWins, clan.WorldWarBattles)));
    }

    private void ChampHint()
    {
        if (m_statistics is { } clan)
            MainUI.Hint(Texts.Format(TournamentHintText, clan.TournamentStars, clan.TournamentBattles, clan.TournamentWins,
                PercentOf(clan.TournamentWins, clan.TournamentBattles), clan.TournamentBestPlace));
    }
}

/// <summary>The clan's members: its leader, then the others by their stars.</summary>
public sealed class GUIMainClanInfoSubPlayersList : SceneComponent
{
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UIGrid m_table = null!;
    /// <summary>
    /// Rows read the entries 0 and 1, so the template has to supply at least two; the empty default
    /// would throw there.
    /// </summary>
    [FromTemplate] private Color[] m_colors = [];

    /// <summary>Of the Confederation's names, then of all others.</summary>
    public Color[] Colors => m_colors;

    /// <summary>
    /// Built on first use, because it takes the prefab and the grid, which are null until the
    /// template has filled them.
    /// </summary>
    private CellList<GUIMainClanInfoSubPlayersListItem> m_items => field ??= new(m_itemPrefab, m_table);

    public void Show(List<ClanParticipant> participants, Action<ClanParticipant>? onSelect)
    {
        SceneObject.SetActive(true);
        // False sorts before true, hence the descending order on the leader test: a leader with 10
        // stars stands above a member with 900. Members with equal stars keep the order in which
        // they came.
        var inOrder = participants.OrderByDescending(member => IsLeader(member.Profile)).ThenByDescending(member => member.Profile.Stars);
        m_items.Fill(inOrder, (row, member) => row.Initiate(member, onSelect));
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// A profile without a clan or a leader yields null, which equals no id, so it is sorted by
    /// stars alone.
    /// </summary>
    private static bool IsLeader(PublicProfile profile) => profile.Clan?.Leader?.Id == profile.Id;
}

/// <summary>
/// Keeps the member and the handler it was last given, so that a click reports the right one after
/// the row is filled again.
/// </summary>
public sealed class GUIMainClanInfoSubPlayersListItem : SceneComponent
{
    private const string RoomForPremium = "      ";

    [FromTemplate] private GUIMainClanInfoSubPlayersList m_list = null!;
    [FromTemplate] private UILabel m_labelName = null!, m_labelLvl = null!;
    [FromTemplate] private UISprite m_spriteFlag = null!, m_iconPremium = null!;

    private ClanParticipant m_profile = null!;
    private Action<ClanParticipant>? m_onSelect;

    public void Initiate(ClanParticipant member, Action<ClanParticipant>? onSelect)
    {
        (m_profile, m_onSelect) = (member, onSelect);
        var player = member.Profile;
        // The blanks and the premium icon below hang on the same flag; if one changes without the
        // other, the icon covers the name or a gap is left.
        m_labelName.Text = (player.ShowPremium ? RoomForPremium : "") + MainUI.NameOf(player);
        m_labelName.Color = m_list.Colors[player.Fraction.Id == Fraction.CONFEDERATION_ID ? 0 : 1];
        m_spriteFlag.SpriteName = ClientContext.GetCountryFlag(player.Fraction);
        m_labelLvl.Text = player.Rank.Id.ToString();
        m_iconPremium.SetActive(player.ShowPremium);
    }

    /// <summary>
    /// Without a handler the list is for reading only and a click does nothing.
    /// </summary>
    public void OnClick() => m_onSelect?.Invoke(m_profile);
}
