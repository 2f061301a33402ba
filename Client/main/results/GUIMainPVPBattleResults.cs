/*
 * Presents the end of a match: columns for the sides, then the time, the stars and the credits.
 * Initialize stores the message, fills texts, plates and columns, and hides the bonuses; a win
 * then plays CountCredits, while a loss goes straight to FillValues. ShowAll uses the same
 * FillValues, so a skipped count and a loss share one set of final figures. Leaving goes through
 * the result window, by CloseMatch from the button or by CloseWithNotification from a player's
 * avatar.
 */
using Sound = com.stonecrow.vyr.sounds.AudioFile.MainGUI;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The result of a match: a column for each player, and below them what it has brought.</summary>
public sealed class GUIMainPVPBattleResults : GUIMainResultView
{
    private const int AllowanceUsedText = 30282, AllowanceText = 30281;
    private const string ExperienceText = "经验";

    [FromTemplate] private GUIIncreasingValueLabel m_award = null!, m_battleType = null!;
    [FromTemplate] private UILabel m_gameTime = null!, m_enemy = null!, m_skillPointsValue = null!, m_skillPointsName = null!, m_battleTypeLabel = null!;
    [FromTemplate] private GUIMainPVPBattlePlayerColumn[] m_players = [];

    /// <summary>For three or more sides: half of them for the player's team, half for the other one.</summary>
    [FromTemplate] private GUIMainPVPBattlePlayerColumn[] m_crowd = [];
    [FromTemplate] private float m_time;
    [FromTemplate] private UILabel m_labelUnits = null!, m_labelBuildings = null!, m_labelActivity = null!, m_labelBattleTime = null!;
    [FromTemplate] private UILabel m_labelBattleType = null!, m_labelAward = null!, m_labelNext = null!, m_labelEnemy = null!;
    [FromTemplate] private GUIHintable m_creditsHint = null!, m_dominationPointsHint = null!, m_hinTable = null!;
    [FromTemplate] private SceneObject m_creditsPrem = null!, m_starsPrem = null!, m_flagBonus = null!, m_tournamentReward = null!, m_worldWarReward = null!;
    [FromTemplate] private GUIMainUpgradesButtonAction m_buttonOk = null!;
    [FromTemplate] private UIGrid m_grid = null!;

    /// <summary>The plates of the rewards; the first is there after tournaments that bring influence.</summary>
    [FromTemplate] private SceneObject[] m_objectsFromBottom = [];

    private PvPBattlePointsMessage m_points = null!;

    private PvPClientStatistics Result => m_points.PvpClientStatistics;

    public void Initialize(PvPBattlePointsMessage points)
    {
        // Set first, since Result reads through it.
        m_points = points;
        Begin(Result.Win);
        m_buttonOk.SetAction(NextClick);
        // Chosen from the experience counters as they stand now; the text doesn't follow them
        // later.
        m_hinTable.SetReplacer(Texts.Get(GUIMainBattleResult.IsFullExp() ? AllowanceUsedText : AllowanceText));
        ShowKind(points.BattleType == BattleTypes.TOURNAMENT);
        (m_gameTime.Text, m_enemy.Text) = (Result.TimeCoefficient, $"{Result.Stars - Result.WinExperience}");
        m_award.SetValue(Result.TotalCredits);
        // Bonuses begin hidden, and m_enemy has started without its share of them: 120 stars with
        // a WinExperience of 20 show as 100 until the full number is written.
        ShowBonuses(false);
        var prices = ClientMainContext.WorldWarConfiguration.Prices;
        // RANDOM alone goes by PricesWW; every other type goes by PricesTour.
        m_creditsHint.SetReplacer(BuildCreditsHint(Result, points.BattleType == BattleTypes.RANDOM ? prices.PricesWW : prices.PricesTour));
        FillTable();
        if (Result.Win)
            StartRoutine(CountCredits());
        else
            FillValues();
    }

    /// <summary>
    /// Goes by CloseMatch and not by a plain close, so that a ranking battle also asks for its
    /// standings.
    /// </summary>
    public void NextClick() => Window.CloseMatch(m_points);

    protected override void ShowAll() => FillValues();

    private void ShowKind(bool isTournament)
    {
        MainUI.Caption(
            (m_labelUnits, 600), (m_labelBuildings, 601), (m_labelActivity, 614), (m_labelBattleTime, 604), (m_labelBattleType, isTournament ? 1832 : 1662),
            (m_labelNext, 611), (m_skillPointsName, 1662), (m_labelAward, 608), (m_battleTypeLabel, 613));
        m_labelEnemy.Text = FixedTexts.Get(ExperienceText);
        m_dominationPointsHint.SetReplacer(Texts.Get(isTournament ? 1833 : 1663));
        m_skillPointsValue.Text = Result.Influence.ToString();
        m_battleType.SetValue(isTournament ? Result.Points : Result.Influence);
        m_objectsFromBottom[0].SetActive(isTournament && Result.Influence > 0);
        m_tournamentReward.SetActive(isTournament);
        m_worldWarReward.SetActive(!isTournament);
        // A plate with nothing on it is no reward.
        m_hinTable.SetActive(Result.Stars > 0);
        m_creditsHint.SetActive(Result.TotalCredits > 0);
        // Tested against 0 rather than for being above it, so a negative value is shown too.
        m_dominationPointsHint.SetActive((isTournament ? Result.Points : Result.Influence) != 0);
        // Laid out after the plates have been switched. For a ROOM battle the whole grid is then
        // hidden, whatever the plates say.
        m_grid.Reposition();
        m_grid.SetActive(m_points.BattleType != BattleTypes.ROOM);
    }

    private void FillTable()
    {
        var sides = Result.ResultList;
        // With two entries in m_players, two sides are a duel and three go to m_crowd. The set not
        // in use gets an empty list, which switches its columns off.
        bool isDuel = sides.Count <= m_players.Length;
        Fill(m_players, isDuel ? sides : []);
        // The halves are split by the alliance of the first side: alliances 1, 2, 1, 2, 2 put two
        // sides in the first half and three in the second. sides[0] exists here, because an empty
        // list counts as a duel. With an odd length the extra column falls to the second half.
        Fill(m_crowd.AsSpan(0, m_crowd.Length / 2), isDuel ? [] : sides.FindAll(side => side.Alliance == sides[0].Alliance));
        Fill(m_crowd.AsSpan(m_crowd.Length / 2), isDuel ? [] : sides.FindAll(side => side.Alliance != sides[0].Alliance));

        static void Fill(ReadOnlySpan<GUIMainPVPBattlePlayerColumn> columns, List<BattleSideStatistics> sides)
        {
            // Runs over the columns, not the sides: three sides for two columns lose the third
            // without an error, and one side leaves the second column switched off.
            for (int index = 0; index < columns.Length; index++)
            {
                columns[index].SetActive(index < sides.Count);
                if (index < sides.Count)
                    columns[index].Initialize(sides[index]);
            }
        }
    }

    private void FillValues()
    {
        m_enemy.Text = Result.Stars.ToString();
        m_award.SetValue(Result.TotalCredits);
        ShowBonuses(true);
    }

    private void ShowBonuses(bool areShown)
    {
        // areShown only permits a bonus; it still needs a value above 0.
        m_creditsPrem.SetActive(areShown && Result.PremiumCredits > 0);
        m_starsPrem.SetActive(areShown && Result.WinExperience > 0);
        m_flagBonus.SetActive(areShown && Result.TimeExperience > 0);
    }

    private IEnumerator CountCredits()
    {
        yield return Yielders.ForSeconds1;
        yield return Counting(m_award, Sound.ItemIntScore1, m_time);
        if (Result.PremiumCredits > 0)
        {
            // Holds back TimeExperience, which has its own step below: with 500 in total and 60 of
            // it from there, the goal is 440 here and 500 at the end.
            m_award.Initialize(Result.TotalCredits - Result.TimeExperience);
            m_creditsPrem.SetActive(true);
            m_starsPrem.SetActive(Result.WinExperience > 0);
            if (Result.WinExperience > 0)
                m_enemy.Text = Result.Stars.ToString();
            AudioHelper.PlaySound(Sound.ItemIntPremiumBonus);
            yield return Counting(m_award, Sound.ItemIntScore1, m_time);
        }
        if (Result.TimeExperience < 1)
            yield break;
        m_award.Initialize(Result.TotalCredits);
        m_flagBonus.SetActive(true);
        AudioHelper.PlaySound(Sound.ItemIntDailyWinBonus);
        yield return Counting(m_award, Sound.ItemIntScore1, m_time);
    }
}

public sealed class GUIMainPVPBattlePlayerColumn : SceneComponent
{
    /// <summary>
    /// Put before a premium player's name; the same ShowPremium switches on m_iconPremium, for
    /// which the spaces leave room.
    /// </summary>
    private const string PremiumRoom = "     ";
    private const int PersonalRating = 7;

    [FromTemplate] private UILabel m_name = null!, m_clan = null!, m_rankText = null!, m_unitsDestroyed = null!, m_buildingsDestroyed = null!, m_points = null!;
    [FromTemplate] private GUIMainAvatar m_icon = null!;
    [FromTemplate] private UISprite m_flag = null!, m_rank = null!, m_rankAdd = null!, m_backgroundName = null!, m_iconPremium = null!;
    [FromTemplate] private GUIHintable m_flagHint = null!;
    /// <summary>
    /// Two entries are needed: 0 for the Confederation, 1 for any other fraction.
    /// </summary>
    [FromTemplate] private Color[] m_colors = [];
    [FromTemplate] private GUIMainActionButton m_avatarClickable = null!, m_rankClickable = null!;

    /// <summary>
    /// Kept because both click handlers read it long after Initialize has returned; it is null
    /// until then.
    /// </summary>
    private PublicProfile m_profile = null!;

    public void SetActive(bool isActive) => SceneObject.SetActive(isActive);

    public void Initialize(BattleSideStatistics localPoints)
    {
        SetActive(true);
        m_profile = localPoints.Profile;
        m_avatarClickable.Show(OnAvatarClick);
        m_rankClickable.Show(OnRankClick);
        m_name.Text = (m_profile.ShowPremium ? PremiumRoom : "") + MainUI.NameOf(m_profile);
        m_clan.Text = MainUI.NameOf(m_profile.Clan, "");
        m_flagHint.SetReplacer(Texts.Expand(m_profile.Fraction.Name));
        m_flag.SpriteName = ClientContext.GetCountryFlag(m_profile.Fraction);
        m_unitsDestroyed.Text = $"{localPoints.EnemyUnitsAmount}/{localPoints.UnitsAmount}";
        m_buildingsDestroyed.Text = $"{localPoints.EnemyBuildingsAmount}/{localPoints.BuildingsAmount}";
        m_points.Text = localPoints.Activity + "%";
        m_icon.Initiate(m_profile);
        m_backgroundName.Color = m_colors[m_profile.Fraction.Id == Fraction.CONFEDERATION_ID ? 0 : 1];
        GUIUtils.SetSpriteProfileRank(m_profile, m_rank, m_rankAdd, 1);
        m_rankText.Text = m_profile.Rank.Id.ToString();
        m_iconPremium.SetActive(m_profile.ShowPremium);
    }

    public void OnRankClick() => MainUI.Hint(Texts.Expand(m_profile.Rank.Str));

    public void OnAvatarClick()
    {
        // Below RatingRankMin the click does nothing, and the result stays open.
        if (m_profile.Rank.Id < ClientMainContext.RatingConfiguration.RatingRankMin)
            return;
        // The result is closed and its notification answered before the rating opens. This way
        // doesn't pass through CloseMatch, so it requests no standings.
        MainUI.Screen.BattleResult.CloseWithNotification();
        GUIMainRatingWindow.Open(PersonalRating, m_profile);
    }
}
