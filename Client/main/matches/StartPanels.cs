/*
 * Holds three separate helpers around starting a battle: a panel that fills in price, award and
 * waiting time from the world war settings, an action that starts the benchmark mission of the
 * player's side, and a lookup of league names. They share no state.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>What a battle of the world war costs, how long its search takes and what it pays.</summary>
public sealed class GUIMainBattleStartPVPPanel : SceneComponent, ILocalizable
{
    /// <summary>
    /// Base of a run of texts, to which MatchingWaitStr is added as an offset: 2 gives text 889.
    /// </summary>
    private const int FirstWaitText = 887;

    [FromTemplate] private UILabel m_labelHeader = null!, m_labelDescription = null!, m_labelButton = null!;
    [FromTemplate] private UILabel m_labelPrice = null!, m_labelTime = null!, m_labelAward = null!;
    [FromTemplate] private UILabel m_labelPriceValue = null!, m_labelTimeValue = null!, m_labelAwardValue = null!;

    public void SetActive(bool isActive) => SceneObject.SetActive(isActive);

    public void OnLocalizationChange()
    {
        (m_labelHeader.Text, m_labelButton.Text) = (Texts.Get(855).ToUpperIgnoreTurkish(), Texts.Get(660).ToUpperIgnoreTurkish());
        MainUI.Caption((m_labelDescription, 856), (m_labelPrice, 865), (m_labelTime, 885), (m_labelAward, 608));
    }

    protected override void OnCreated()
    {
        // Without the settings nothing is filled in here, neither values nor captions.
        if (ClientMainContext.WorldWarConfiguration is not { } war)
            return;
        (m_labelPriceValue.Text, m_labelAwardValue.Text) = (MapContext.CostOf(war.BattlePayment), war.BattleAward.ToString());
        m_labelTimeValue.Text = Texts.Get(FirstWaitText + war.MatchingWaitStr);
        OnLocalizationChange();
    }
}

/// <summary>Starts the mission by which the frame rate is measured.</summary>
public sealed class GUIMainBattleStartBenchmarkAction : SceneComponent
{
    private const string NotFound = "Can't find benchmark mission";

    [FromTemplate] private int m_ConfMissionId, m_ResMissionId;
    [FromTemplate] private bool m_showInProduction;

    public void OnClick()
    {
        // A player of any fraction but the confederation gets the second id.
        int id = MainUI.Player.Fraction.Id == Fraction.CONFEDERATION_ID ? m_ConfMissionId : m_ResMissionId;
        if (BattleTabUtil.OwnPVEMissions.Find(mission => mission.Description.Id == id) is { } benchmark)
            PVEBattleStarter.StartBattle(benchmark, ClientBattleDifficulty.Normal, needEnsureCacheStuffing: true);
        else
            SCDebug.Error($"{NotFound} {id}", NotFound);
    }

    protected override void OnCreated()
    {
        // Outside production the object keeps the state it has.
        if (ApplicationUtils.IsProduction)
            SceneObject.SetActive(m_showInProduction);
    }
}

public static class BattleMenuHelper
{
    private const int Leagues = 5, BeforeFirstText = 2349;

    public static string GetLeagueName(int league)
    {
        // 0 passes the check but has no text, so it gets a fixed string; 1 to 5 read texts 2350 to
        // 2354.
        SCDebug.Assert(league is >= 0 and <= Leagues);
        return league == 0 ? "#INVALID LEAGUE" : Texts.Get(BeforeFirstText + league);
    }
}
