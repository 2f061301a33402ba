/*
 * Shows the outcome of a team battle, either as a skirmish or as two against two.
 * GUIMainTeamBattleResults stores the message and the kind, hides both sub-results and shows the
 * fitting one, which passes the statistics to its rewards and the whole message to its basic info.
 * After a victory the rewards count the credits up in a routine; a tap reaches them through
 * ShowAll and SkipAnimation, which writes the final figures. Both routes write to the same labels,
 * so the routine is stopped before the end values are set.
 */
using Sound = com.stonecrow.vyr.sounds.AudioFile.MainGUI;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The result of a battle of teams: two players against the computer, or against two others.</summary>
public sealed class GUIMainTeamBattleResults : GUIMainResultView
{
    [FromTemplate] private GUIMainSkirmishResults m_skirmishSubResults = null!;
    [FromTemplate] private GUIMain2X2Results m_2X2SubResults = null!;
    [FromTemplate] private UIGrid m_buttonsGrid = null!;
    [FromTemplate] private GUIMainActionButton m_nextButton = null!;

    private bool m_isSkirmish;
    private PvPBattlePointsMessage m_points = null!;

    /// <summary>
    /// Follows m_isSkirmish, so Initiate must set that field before it uses Shown; a tap's ShowAll
    /// then reaches the same sub-result.
    /// </summary>
    private GUIMainTeamResults Shown => m_isSkirmish ? m_skirmishSubResults : m_2X2SubResults;

    public void InitiateAsSkirmish(PvPBattlePointsMessage points) => Initiate(points, isSkirmish: true);

    public void InitiateAs2X2(PvPBattlePointsMessage points) => Initiate(points, isSkirmish: false);

    public void NextClick() => Window.CloseMatch(m_points);

    protected override void ShowAll() => Shown.SkipAnimation();

    private void Initiate(PvPBattlePointsMessage points, bool isSkirmish)
    {
        (m_points, m_isSkirmish) = (points, isSkirmish);
        Begin(points.PvpClientStatistics.Win);
        m_nextButton.SetText(0, Texts.Get(GUIMainBattleResult.NextText));
        m_nextButton.Show(NextClick);
        m_buttonsGrid.Reposition();
        // Both are hidden first, because the other kind may still be visible from an earlier
        // battle.
        m_skirmishSubResults.Hide();
        m_2X2SubResults.Hide();
        Shown.Show(points);
    }
}

public abstract class GUIMainTeamResults : SceneComponent
{
    [FromTemplate] private GUIMainTeamRewards m_rewards = null!;
    [FromTemplate] private GUIMainTeamBasicInfo m_basicInfo = null!;

    public void Show(PvPBattlePointsMessage points)
    {
        SceneObject.SetActive(true);
        m_rewards.SetActive(points.BattleType != BattleTypes.ROOM);
        m_rewards.Show(points.PvpClientStatistics);
        m_basicInfo.Show(points);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void SkipAnimation() => m_rewards.SkipAnimation();
}

public sealed class GUIMainSkirmishResults : GUIMainTeamResults;

public sealed class GUIMain2X2Results : GUIMainTeamResults;

/// <summary>The player's team beside the other one, with what each has destroyed and lost.</summary>
public abstract class GUIMainTeamBasicInfo : SceneComponent
{
    [FromTemplate] private GUIMainPlayerInfoSubShort m_player1 = null!, m_player2 = null!;
    [FromTemplate] private UILabel m_unitsName = null!, m_unitsValue1 = null!, m_unitsValue2 = null!;
    [FromTemplate] private UILabel m_buildingsName = null!, m_buildingsValue1 = null!, m_buildingsValue2 = null!;

    public abstract void Show(PvPBattlePointsMessage points);

    protected static bool IsOwn(BattleSideStatistics side) => side.Profile.Id == MainUI.Player.Id;

    /// <summary>
    /// The player himself goes to m_player1 and his mate to m_player2, whatever their order in the
    /// list. The other team gets only its totals here; its names are left to the subclasses.
    /// </summary>
    protected void ShowTeams(List<BattleSideStatistics> own, List<BattleSideStatistics> others)
    {
        MainUI.Caption((m_unitsName, GUIMainBattleResult.UnitsText), (m_buildingsName, GUIMainBattleResult.BuildingsText));
        foreach (var side in own)
            (IsOwn(side) ? m_player1 : m_player2).Initiate(side.Profile);
        (m_unitsValue1.Text, m_buildingsValue1.Text) = Scores(own);
        (m_unitsValue2.Text, m_buildingsValue2.Text) = Scores(others);
    }

    /// <summary>
    /// Destroyed before the slash, lost after it, summed over the team: sides with 5/3 and 2/1 give
    /// "7/4". An empty team gives "0/0".
    /// </summary>
    private static (string Units, string Buildings) Scores(List<BattleSideStatistics> team) => (
        $"{team.Sum(side => side.EnemyUnitsAmount)}/{team.Sum(side => side.UnitsAmount)}",
        $"{team.Sum(side => side.EnemyBuildingsAmount)}/{team.Sum(side => side.BuildingsAmount)}");
}

public sealed class GUIMainSkirmishBasicInfo : GUIMainTeamBasicInfo
{
    [FromTemplate] private UILabel m_aiName = null!, m_aiClan = null!;

    public override void Show(PvPBattlePointsMessage points)
    {
        MainUI.Caption((m_aiName, 2120), (m_aiClan, 2121));
        var sides = points.PvpClientStatistics.ResultList;
        var players = sides.FindAll(side => side.Alliance == 0);
        // Alliance 0 must hold the player and at least one other. A list with the player alone
        // trips TrueForAll, one without him trips Exists; the error is logged and the figures are
        // shown all the same.
        if (!players.Exists(IsOwn) || players.TrueForAll(IsOwn))
            SCDebug.Error("Problem in skirmish battle results. One or more players not found.");
        ShowTeams(players, sides.FindAll(side => side.Alliance != 0));
    }
}

public sealed class GUIMain2X2BasicInfo : GUIMainTeamBasicInfo
{
    [FromTemplate] private GUIMainPlayerInfoSubShort m_player3 = null!, m_player4 = null!;
    [FromTemplate] private UILabel m_effeciencyName = null!, m_effeciencyValue1 = null!, m_effeciencyValue2 = null!, m_timeValue = null!;

    public override void Show(PvPBattlePointsMessage points)
    {
        var sides = points.PvpClientStatistics.ResultList;
        // Four sides are needed to fill the four player rows. With another count nothing is
        // written, and the labels keep their former contents.
        if (sides.Count != 4)
        {
            SCDebug.Error("Not correct results count in 2x2 battle");
            return;
        }
        // The player's own alliance decides which team stands first, so his opponents see the same
        // battle mirrored. If he isn't in the list, alliance 0 takes that place.
        int alliance = sides.Find(IsOwn)?.Alliance ?? 0;
        var (own, others) = (sides.FindAll(side => side.Alliance == alliance), sides.FindAll(side => side.Alliance != alliance));
        ShowTeams(own, others);
        foreach (var (index, side) in others.Index())
            (index == 0 ? m_player3 : m_player4).Initiate(side.Profile);
        m_effeciencyName.Text = Texts.Get(GUIMainBattleResult.ActivityText);
        (m_effeciencyValue1.Text, m_effeciencyValue2.Text, m_timeValue.Text) = (Activity(own), Activity(others), points.PvpClientStatistics.TimeCoefficient);
    }

    /// <summary>
    /// DefaultIfEmpty yields 0 for an empty team, where Average would throw. Math.Round takes
    /// halves to the even number: 60 and 65 average 62.5 and show as "62%".
    /// </summary>
    private static string Activity(List<BattleSideStatistics> team) => Math.Round(team.Select(side => side.Activity).DefaultIfEmpty().Average()) + "%";
}

/// <summary>Credits and experience of a battle of teams: counted up after a victory, there at once after a defeat.</summary>
public abstract class GUIMainTeamRewards : SceneComponent
{
    private const float Pause = 1;

    [FromTemplate] private UILabel m_moneyName = null!, m_starsName = null!, m_stars = null!;
    [FromTemplate] private GUIIncreasingValueLabel m_money = null!;
    [FromTemplate] private GUIHintable m_moneyHint = null!;
    [FromTemplate] private SceneObject m_moneyPremBonus = null!, m_moneyFirstBattleBonus = null!, m_starsPremBonus = null!;

    private PvPClientStatistics? m_statistics;

    public abstract void Show(PvPClientStatistics statistics);

    public void SkipAnimation()
    {
        // Before the first Show there are no figures to jump to.
        if (m_statistics == null)
            return;
        // Count was started on this component, so it is stopped here; otherwise it would go on and
        // overwrite the final values.
        StopAllRoutines();
        m_stars.Text = m_statistics.Stars.ToString();
        m_money.SetValue(m_statistics.TotalCredits);
        m_moneyPremBonus.SetActive(m_statistics.PremiumCredits > 0);
        m_starsPremBonus.SetActive(m_statistics.WinExperience > 0);
        m_moneyFirstBattleBonus.SetActive(m_statistics.TimeExperience > 0);
    }

    protected void Show(PvPClientStatistics statistics, BattlePvPPrices mode, string starsName)
    {
        // Stored before anything else, since the defeat path below ends in SkipAnimation, which
        // reads it.
        m_statistics = statistics;
        (m_moneyName.Text, m_starsName.Text) = (Texts.Get(GUIMainBattleResult.RewardText), starsName);
        // Starts without the bonus: Stars of 12 with a WinExperience of 2 show as 10 at first,
        // while SkipAnimation writes 12.
        m_stars.Text = $"{statistics.Stars - statistics.WinExperience}";
        m_moneyHint.SetReplacer(GUIMainResultView.BuildCreditsHint(statistics, mode));
        m_moneyHint.SetActive(statistics.TotalCredits > 0);
        GetComponent<UIGrid>()!.Reposition();
        m_money.SetValue(0);
        foreach (var mark in new[] { m_moneyPremBonus, m_starsPremBonus, m_moneyFirstBattleBonus })
            mark.SetActive(false);
        if (statistics.Win)
            StartRoutine(Count(statistics));
        else
            SkipAnimation();
    }

    /// <summary>
    /// The credits climb in up to three stages: base and pack, then premium, then the day's bonus.
    /// With TotalCredits 200 and TimeExperience 30, the premium stage stops at 170 and the last one
    /// at 200. A stage without a bonus is left out together with its mark and sound.
    /// </summary>
    private IEnumerator Count(PvPClientStatistics statistics)
    {
        yield return Yielders.ForSeconds1;
        yield return CountTo(statistics.Credits + statistics.PackCredits);
        if (statistics.PremiumCredits > 0)
        {
            m_moneyPremBonus.SetActive(true);
            m_starsPremBonus.SetActive(statistics.WinExperience > 0);
            if (statistics.WinExperience > 0)
                m_stars.Text = statistics.Stars.ToString();
            AudioHelper.PlaySound(Sound.ItemIntPremiumBonus);
            yield return CountTo(statistics.TotalCredits - statistics.TimeExperience);
        }
        if (statistics.TimeExperience < 1)
            yield break;
        m_moneyFirstBattleBonus.SetActive(true);
        AudioHelper.PlaySound(Sound.ItemIntDailyWinBonus);
        yield return CountTo(statistics.TotalCredits);
    }

    /// <summary>
    /// Not an iterator itself: Initialize runs at the call, while Counting reads the label's Time
    /// only once the routine steps into it.
    /// </summary>
    private IEnumerator CountTo(int credits)
    {
        m_money.Initialize(credits);
        return GUIMainResultView.Counting(m_money, Sound.ItemIntScore1, Pause);
    }
}

public sealed class GUIMainSkirmishRewards : GUIMainTeamRewards
{
    private const int StarsText = 905;

    public override void Show(PvPClientStatistics statistics) =>
        Show(statistics, ClientMainContext.WorldWarConfiguration.Prices.PricesSkirmish, Texts.Get(StarsText));
}

public sealed class GUIMain2X2Rewards : GUIMainTeamRewards
{
    private const int InfluenceText = 1662;
    private const string ExperienceText = "经验";

    [FromTemplate] private UILabel m_dpName = null!, m_dpValue = null!;

    /// <summary>
    /// The influence is written at once and takes no part in the counting.
    /// </summary>
    public override void Show(PvPClientStatistics statistics)
    {
        (m_dpName.Text, m_dpValue.Text) = (Texts.Get(InfluenceText), statistics.Influence.ToString());
        Show(statistics, ClientMainContext.WorldWarConfiguration.Prices.PricesWW, FixedTexts.Get(ExperienceText));
    }
}
