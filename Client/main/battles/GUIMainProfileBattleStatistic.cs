/*
 * Shows the figures of one battle: both sides with their players, the totals of each side, and the
 * duration. Show takes the sides from FoughtSide.Of, which also does the sums, and hands each to
 * its side view. That view colours itself by faction and makes each player clickable. The captions
 * don't depend on the battle; they are set on creation and again when the language changes.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The figures of the battle that is chosen in a history.</summary>
public sealed class GUIMainProfileBattleStatistic : SceneComponent, ILocalizable
{
    private const int HoursBegin = 3600;

    [FromTemplate] private UILabel m_header = null!, m_unitsName = null!, m_buildingsName = null!, m_effectName = null!, m_timeName = null!, m_timeValue = null!;
    [FromTemplate] private UILabel m_units1 = null!, m_buildings1 = null!, m_activity1 = null!, m_units2 = null!, m_buildings2 = null!, m_activity2 = null!;
    [FromTemplate] private GUIMainProfileBattleStatisticMultiPartSide[] m_sides = [];
    [FromTemplate] private SceneObject m_effectGo = null!;
    [FromTemplate] private UITable m_table = null!;

    public void Show(PublicBattleResults battle)
    {
        SceneObject.SetActive(true);
        var sides = FoughtSide.Of(battle);
        foreach (var (view, side) in m_sides.Zip(sides))
            view.Show(side);
        // A broken record gives no sides, and then the labels aren't written. Otherwise the
        // figures count all that fought on a side, so the computer's side can have some although
        // it has no players.
        if (sides is [var one, var two])
        {
            (m_units1.Text, m_buildings1.Text, m_activity1.Text) = (one.Units, one.Buildings, one.Activity);
            (m_units2.Text, m_buildings2.Text, m_activity2.Text) = (two.Units, two.Buildings, two.Activity);
        }
        m_effectGo.SetActive(battle.BattleType != BattleTypes.SKIRMISH);
        // Hours appear from 3600 seconds on: 3599 reads 59:59, 3600 reads 01:00:00.
        m_timeValue.Text = TimeSpan.FromSeconds(battle.Duration).ToString(battle.Duration >= HoursBegin ? @"hh\:mm\:ss" : @"mm\:ss");
        m_table.RepositionNext = true;
    }

    public void OnLocalizationChange() =>
        MainUI.Caption((m_header, 682), (m_unitsName, 600), (m_buildingsName, 601), (m_effectName, 614), (m_timeName, 604));

    protected override void OnCreated() => OnLocalizationChange();
}

/// <summary>The players of one side, or the computer. A click on a player finds him in the ratings.</summary>
public sealed class GUIMainProfileBattleStatisticMultiPartSide : SceneComponent
{
    private const int PersonalCategory = 7;

    [FromTemplate] private GUIMainPlayerInfoSubShort[] m_players = [];
    [FromTemplate] private GUIMainActionButton[] m_buttons = [];
    [FromTemplate] private UISprite[] m_backgrounds = [];
    [FromTemplate] private SceneObject m_winner = null!, m_aiSide = null!;
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private Color[] m_colors = [];

    public void Show(FoughtSide side)
    {
        m_winner.SetActive(side.IsWinner);
        m_aiSide.SetActive(side.Players.Count == 0);
        foreach (var background in m_backgrounds)
            background.Color = m_colors[side.FractionId == Fraction.CONFEDERATION_ID ? 0 : 1];
        // Button and card at one index belong to the same player, so both arrays need the same
        // order. Going over the buttons also hides those that have no player this time.
        foreach (var (index, button) in m_buttons.Index())
        {
            button.Hide();
            if (index >= side.Players.Count)
                continue;
            var player = side.Players[index].Profile;
            button.Show(() => FindInRatings(player));
            m_players[index].Initiate(player);
        }
        // Comes after the loop, when it is settled which buttons are visible.
        m_table.Reposition();
    }

    private static void FindInRatings(PublicProfile player)
    {
        // Players below the lowest rated rank aren't looked up, so the click has no effect.
        if (player.Rank.Id >= ClientMainContext.RatingConfiguration.RatingRankMin)
            GUIMainRatingWindow.Open(PersonalCategory, player);
    }
}
