/*
 * Turns battle results into two sides and draws them, as rows of a history and as the figures of
 * the chosen battle. FoughtSide.Of decides who stood on which side and who won; BattleListItem and
 * BattleStatistic both call it and pair its sides with their views by position.
 * GUIMainProfileBattleList asks the server for the battles, fills the rows, and passes the chosen
 * row's entry to BattleStatistic. The side of Player1 comes first throughout, so the views in the
 * template must be in that order.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>One side of a finished battle. The computer's has no players.</summary>
public sealed record FoughtSide(IReadOnlyList<PublicBattleSideResults> Players, int FractionId, bool IsWinner)
{
    private const int TwoAgainstTwo = 8;

    /// <summary>Empty when the record is broken. Whoever has stars has won.</summary>
    public static FoughtSide[] Of(PublicBattleResults battle)
    {
        var (first, second) = (battle.Player1, battle.Player2);
        // In a skirmish both players fight together against the computer. Its side gets the other
        // faction and wins exactly when Player1 has no stars.
        if (battle.BattleType == BattleTypes.SKIRMISH)
            return [new([first, second], first.Profile.Fraction.Id, first.Stars > 0), new([], Other(first.Profile.Fraction.Id), first.Stars < 1)];
        // A battle without a description also lands here, because null is unequal to the constant,
        // and is taken as one against one.
        if (battle.Description?.Players != TwoAgainstTwo)
            return [Of([first], first), Of([second], second)];
        // Alliance 0 is matched with Player1 and alliance 1 with Player2, whose stars decide for
        // the whole pair.
        var (allies, enemies) = (SidesOf(battle, 0), SidesOf(battle, 1));
        if (allies is { Count: 2 } && enemies is { Count: 2 })
            return [Of(allies, first), Of(enemies, second)];
        SCDebug.Error($"Broken battle results. PublicBattleResults={battle.Id}", "Broken battle results");
        return [];
    }

    /// <summary>
    /// The faction is that of the first player, so the list must not be empty. The winner is judged
    /// by the given results, which need not be in the list.
    /// </summary>
    private static FoughtSide Of(IReadOnlyList<PublicBattleSideResults> players, PublicBattleSideResults judged) =>
        new(players, players[0].Profile.Fraction.Id, judged.Stars > 0);

    /// <summary>
    /// Null when the battle has no such alliance; the count patterns in Of then fail and the record
    /// counts as broken.
    /// </summary>
    private static List<PublicBattleSideResults>? SidesOf(PublicBattleResults battle, int alliance) =>
        battle.Alliances.Find(one => one.AllianceId == alliance)?.Sides;

    /// <summary>
    /// Taking one of the two ids from their sum leaves the other. This holds for these two factions
    /// only.
    /// </summary>
    private static int Other(int faction) => Fraction.CONFEDERATION_ID + Fraction.RESISTANCE_ID - faction;
}

/// <summary>A battle of a history: its kind, its two sides and when it was.</summary>
public sealed class BattleListItem : ChoiceRow<PublicBattleResults>
{
    [FromTemplate] private UISprite m_iconType = null!;
    [FromTemplate] private GUIHintable m_iconHint = null!;
    [FromTemplate] private BattleListSide[] m_sides = [];
    [FromTemplate] private UILabel m_date = null!, m_duration = null!, m_dominationPointsValue = null!;
    [FromTemplate] private SceneObject m_dominationPoints = null!;
    [FromTemplate] private UISprite m_dominationPointsIcon = null!;

    protected override void Fill(int place)
    {
        var (icon, textId) = Entry.BattleType switch
        {
            BattleTypes.TRAINING => ("ico_battle_pvp_rating", 19),
            BattleTypes.TOURNAMENT => ("ico_rating_tournament", 18),
            BattleTypes.SKIRMISH => ("ico_battle_coop", 20),
            _ => ("ico_battle_pvp_rating", 17),
        };
        m_iconType.SpriteName = icon;
        m_iconHint.SetReplacer(Texts.Get(textId));
        // Zip stops at the shorter list, so a broken record, which has no sides, touches no view.
        foreach (var (view, side) in m_sides.Zip(FoughtSide.Of(Entry)))
            view.Show(side);
        // Shown only when Player1 has won and has gained something; a lost battle hides it even
        // with Xp above 0.
        m_dominationPoints.SetActive(Entry.Player1 is { Stars: > 0, Xp: > 0 });
        m_dominationPointsIcon.SpriteName = Entry.BattleType == BattleTypes.TOURNAMENT ? "ico_point_tournament" : "ico_dp";
        m_dominationPointsValue.Text = $"{Entry.Player1.Xp}";
        // Mind the labels: m_date gets the time of day and m_duration the calendar day. Neither
        // shows how long the battle took.
        var date = Utils.SCToLocalTime(Entry.Date);
        (m_date.Text, m_duration.Text) = (date.ToString("HH:mm"), date.ToString("yyyy.MM.dd"));
    }
}

/// <summary>
/// Draws one side in a row of the history. A single player is shown with his clan below, a pair as
/// two names without clans, and an empty side with the computer's two texts.
/// </summary>
public sealed class BattleListSide : SceneComponent
{
    private const int ComputerText = 2120, ComputerDetailText = 2121;

    [FromTemplate] private UISprite m_back = null!, m_rankIcon = null!, m_rankIconAdd = null!;
    [FromTemplate] private SceneObject m_winner = null!, m_rank = null!;
    [FromTemplate] private UILabel m_name = null!, m_detail = null!;
    [FromTemplate] private Color[] m_colors = [];

    public void Show(FoughtSide side)
    {
        // The first colour is the Confederation's; any other faction takes the second, so the
        // template must supply two.
        m_back.Color = m_colors[side.FractionId == Fraction.CONFEDERATION_ID ? 0 : 1];
        m_winner.SetActive(side.IsWinner);
        m_rank.SetActive(side.Players.Count > 0);
        // Only the first player's rank is drawn, also for a pair. An empty side has its rank
        // hidden above.
        if (side.Players is [var leader, ..])
            GUIUtils.SetSpriteProfileRank(leader.Profile, m_rankIcon, m_rankIconAdd, 1);
        (m_name.Text, m_detail.Text) = side.Players switch
        {
            [] => (Texts.Get(ComputerText), Texts.Get(ComputerDetailText)),
            [var player] => (MainUI.NameOf(player.Profile), MainUI.NameOf(player.Clan)),
            [var first, var second, ..] => (MainUI.NameOf(first.Profile), MainUI.NameOf(second.Profile)),
        };
    }
}

/// <summary>The figures of the chosen battle.</summary>
public sealed class BattleStatistic : SceneComponent, ILocalizable
{
    /// <summary>
    /// In seconds. From here on the time has hours: 3599 reads 59:59 and 3600 reads 01:00:00.
    /// </summary>
    private const int HoursBegin = 3600;

    [FromTemplate] private UILabel m_header = null!, m_unitsName = null!, m_buildingsName = null!, m_effectName = null!, m_timeName = null!, m_timeValue = null!;
    [FromTemplate] private UILabel m_units1 = null!, m_buildings1 = null!, m_activity1 = null!, m_units2 = null!, m_buildings2 = null!, m_activity2 = null!;
    [FromTemplate] private BattleStatisticSide[] m_sides = [];
    [FromTemplate] private SceneObject m_effectGo = null!;
    [FromTemplate] private UITable m_table = null!;

    public void Show(PublicBattleResults battle)
    {
        SceneObject.SetActive(true);
        foreach (var (view, side) in m_sides.Zip(FoughtSide.Of(battle)))
            view.Show(side);
        m_effectGo.SetActive(battle.BattleType != BattleTypes.SKIRMISH);
        // These figures are those of Player1 and Player2 alone. In a battle of pairs their
        // partners' figures aren't added.
        var (one, two) = (battle.Player1, battle.Player2);
        (m_units1.Text, m_units2.Text) = ($"{one.EnemyUnitsAmount}/{one.UnitsAmount}", $"{two.EnemyUnitsAmount}/{two.UnitsAmount}");
        (m_buildings1.Text, m_buildings2.Text) = ($"{one.EnemyBuildingsAmount}/{one.BuildingsAmount}", $"{two.EnemyBuildingsAmount}/{two.BuildingsAmount}");
        (m_activity1.Text, m_activity2.Text) = ($"{one.Activity}", $"{two.Activity}");
        m_timeValue.Text = TimeSpan.FromSeconds(battle.Duration).ToString(battle.Duration >= HoursBegin ? @"hh\:mm\:ss" : @"mm\:ss");
        // Asked for last, since the effect row may just have been shown or hidden.
        m_table.RepositionNext = true;
    }

    public void OnLocalizationChange() =>
        MainUI.Caption((m_header, 682), (m_unitsName, 600), (m_buildingsName, 601), (m_effectName, 614), (m_timeName, 604));

    protected override void OnCreated() => OnLocalizationChange();
}

/// <summary>The players of one side. A click on one finds him in the ratings.</summary>
public sealed class BattleStatisticSide : SceneComponent
{
    private const int PersonalCategory = 7;

    [FromTemplate] private GUIMainPlayerInfoSubShort[] m_players = [];
    [FromTemplate] private GUIMainActionButton[] m_buttons = [];
    [FromTemplate] private SceneObject m_winner = null!, m_aiSide = null!;

    public void Show(FoughtSide side)
    {
        m_winner.SetActive(side.IsWinner);
        m_aiSide.SetActive(side.Players.Count == 0);
        // m_buttons and m_players run in parallel: the button and the card at one index belong to
        // the same player. The loop goes over the buttons, not the players, so that the ones left
        // over from a larger side get hidden.
        foreach (var (index, button) in m_buttons.Index())
        {
            button.Hide();
            if (index >= side.Players.Count)
                continue;
            // Declared inside the loop, so each click handler keeps its own player.
            var player = side.Players[index].Profile;
            button.Show(() => FindInRatings(player));
            m_players[index].Initiate(player);
        }
    }

    private static void FindInRatings(PublicProfile player)
    {
        // A click on a player below the lowest rated rank does nothing.
        if (player.Rank.Id >= ClientMainContext.RatingConfiguration.RatingRankMin)
            GUIMainRatingWindow.Open(PersonalCategory, player);
    }
}

/// <summary>The player's own battles, on his profile's page.</summary>
public sealed class GUIMainProfileBattleList : ChoiceList<BattleListItem, PublicBattleResults>
{
    [FromTemplate] private SceneObject m_battleListDescription = null!;
    [FromTemplate] private BattleStatistic m_battleStatistic = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        // Drops the earlier choice before the new list is asked for.
        ActiveItem = null;
        MainUI.AskWhenFree<BattleListAnswer>(this, new BattleListRequest(), answer =>
        {
            // A refusal is only logged. The list is still filled, and a missing one counts as
            // empty.
            if (!answer.Confirm)
                SCDebug.Error("Error while receving profile battles.", "Battle list fail.");
            ShowEntries(answer.Battles ?? []);
        });
    }

    /// <summary>
    /// OnChosen leaves one of these two panels on, so both are turned off with the list.
    /// </summary>
    public override void Hide()
    {
        base.Hide();
        m_battleStatistic.SetActive(false);
        m_battleListDescription.SetActive(false);
    }

    /// <summary>
    /// Null means that nothing is chosen; the description then stands in place of the figures.
    /// </summary>
    protected override void OnChosen(BattleListItem? row)
    {
        m_battleListDescription.SetActive(row == null);
        m_battleStatistic.SetActive(row != null);
        if (row != null)
            m_battleStatistic.Show(row.Entry);
    }
}
