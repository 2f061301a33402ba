/*
 * Opens the result window for a battle's message and keeps the counters that limit how much
 * experience still counts. Show pushes the message and keeps its handle in m_showing; Fill then
 * picks the view for a mission, a match or two teams, and sets the banner. CloseWithNotification
 * and InputNameClose answer the notification and end in Close, which clears m_showing. The static
 * part stands apart from the window: GetExp books experience against the limits from Allowance,
 * and IsFullExp tells whether one is used up.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>How much experience a day and a week may bring, up to a rank.</summary>
public sealed class BPLevelExMeta
{
    public int id, min_level, max_level, daily_ul, weekly_ul;
}

/// <summary>The outcome of a battle: a banner of victory or defeat over the view that fits its kind.</summary>
public sealed class GUIMainBattleResult : GUIMainPopup<Message>
{
    public const int WinText = 609, DefeatText = 610, NextText = 611, UnitsText = 600, BuildingsText = 601, RewardText = 608, ActivityText = 614;
    private const int SidesOfPairs = 4;
    private const string resultRequest = "GET_RANKING_BATTLE_RESULT";

    public static int totalExpInToday, totalExpInWeek;

    [FromTemplate] private GUIMainPVPBattleResults m_pvpResults = null!;
    [FromTemplate] private GUIMainPVEBattleResults m_pveResults = null!;
    [FromTemplate] private GUIMainTeamBattleResults m_teamResults = null!;
    [FromTemplate] private UISprite m_winHeader = null!;
    [FromTemplate] private SceneObject m_confWinGo = null!, m_resWinGo = null!, m_defeatGo = null!;
    [FromTemplate] private SceneObject m_watchReplay = null!;
    [FromTemplate] private MissionPicture m_scenery = null!;
    [FromTemplate] private Color m_wonScenery, m_lostScenery;

    private IGUIManagedWindowHandle? m_showing;

    [field: FromTemplate] public GUIMainBattleResultsReport ReportButton { get; private set; } = null!;
    [field: FromTemplate] public GUIMainBattleResultsShareVideo VideoButton { get; private set; } = null!;

    public static Dictionary<string, BPLevelExMeta> BpLevelExMetas
    {
        get
        {
            ConfigManager.GetConfig<BPLevelExMeta>("level_ext", out var rows);
            return rows;
        }
    }

    /// <summary>
    /// Row "1" holds up to and including its max_level, row "2" above it: with a max_level of 30,
    /// rank 30 takes the first and 31 the second. If the table or either row is missing the result
    /// is null; GetExp then lets 0 of a positive amount through and IsFullExp says false.
    /// </summary>
    private static BPLevelExMeta? Allowance =>
        BpLevelExMetas is { } rows && rows.TryGetValue("1", out var low) && rows.TryGetValue("2", out var high)
            ? MainUI.Player.Rank.Id > low.max_level ? high : low
            : null;

    /// <summary>For scripts: takes experience out of the day's and the week's allowance, and gives the part that counts.</summary>
    public static int GetExp(int exp)
    {
        if (exp < 0)
            return exp;
        // The smaller remainder counts: with 50 left today, 200 left this week and exp 80, 50 is
        // taken. An overdrawn limit gives a negative remainder, which becomes 0. Math.Clamp throws
        // when its upper bound is under the lower, so negative exp has to be returned before this
        // point.
        int taken = Allowance is { } limit ? Math.Clamp(Math.Min(limit.daily_ul - totalExpInToday, limit.weekly_ul - totalExpInWeek), 0, exp) : 0;
        totalExpInToday += taken;
        totalExpInWeek += taken;
        return taken;
    }

    /// <summary>By what the server has told last, which it does after each battle.</summary>
    public static bool IsFullExp() => Allowance is { } limit && (totalExpInToday >= limit.daily_ul || totalExpInWeek >= limit.weekly_ul);

    public void Show(Message message)
    {
        if (m_showing != null)
            SCDebug.Error(nameof(GUIMainBattleResult) + "::Duplicating of show window.");
        ReportButton.Hide();
        VideoButton.SetActive(false);
        m_showing = Push(message);
    }

    public void CloseWithNotification()
    {
        // Close clears m_showing, so a second click finds null here and the notification isn't
        // answered twice.
        if (m_showing != null)
            InputNameClose();
    }

    public void InputNameClose()
    {
        MainNetworkHelper.AnswerNotification();
        Close();
    }

    public void Close()
    {
        AudioHelper.StopSounds();
        if (m_showing is not { } showing)
            return;
        // A message that doesn't fit is only logged; the window closes all the same.
        if (showing.Data is not (PvEBattlePointsMessage { Description: not null } or PvPBattlePointsMessage { Description: not null }))
            SCDebug.Error("Invalid result of battle", new ClientEventPairList { { CEParamNameS.Class, showing.Data?.GetType().Name } });
        // Cleared before the window is closed, so a call that comes back into this class meanwhile
        // finds nothing left to close.
        m_showing = null;
        Close(showing);
    }

    /// <summary>After a ranking battle the scripts want its standings.</summary>
    public void CloseMatch(PvPBattlePointsMessage points)
    {
        CloseWithNotification();
        if (points.BattleType == BattleTypes.RANKING)
            Utils.SendCommonRequest(resultRequest, new JsonObject());
    }

    /// <summary>
    /// The cast and the results rely on the button being active only when Fill found a match with a
    /// replay available. They are read before the close because ActiveData goes with the window
    /// that is shown.
    /// </summary>
    public void OnWatchReplayClick()
    {
        var results = ((PvPBattlePointsMessage)ActiveData).BattleResults;
        CloseWithNotification();
        var replay = MainUI.Screen.BattleReplay;
        replay.Initiate(results, MainUI.Player.Id, null);
        replay.StartReplay(results);
    }

    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle)
    {
        // Covers a window closed by another route than Close. The comparison keeps the handle of a
        // newer window when an older one goes.
        if (m_showing == windowHandle)
            m_showing = null;
    }

    public override void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        AudioHelper.StopSounds();
        base.OnWindowDeactivate(windowHandle);
    }

    protected override void Fill(Message data)
    {
        var (mission, match) = (data as PvEBattlePointsMessage, data as PvPBattlePointsMessage);
        // Four sides of alliances 1, 1, 2, 2 make two pairs, while 1, 2, 2, 2 has only one side in
        // the first alliance and stays with the plain match view. A missing match or list counts
        // as no team, and a skirmish as one whatever its sides.
        bool isSkirmish = match?.BattleType == BattleTypes.SKIRMISH, isTeam = isSkirmish || AreTwoPairs(match?.PvpClientStatistics.ResultList);
        m_pveResults.SetActive(mission != null);
        m_pvpResults.SetActive(match != null && !isTeam);
        m_teamResults.SetActive(isTeam);
        m_watchReplay.SetActive(match?.BattleResults?.ReplayAvailable == true);
        if (mission != null)
            m_pveResults.Initialize(mission, mission.Description);
        else if (isSkirmish)
            m_teamResults.InitiateAsSkirmish(match!);
        else if (isTeam)
            m_teamResults.InitiateAs2X2(match!);
        else if (match != null)
            m_pvpResults.Initialize(match);
        ShowBanner(mission?.Description ?? match?.Description, mission?.PveClientStatistics.Win ?? match?.PvpClientStatistics.Win ?? false);
    }

    /// <summary>Four may also be one against three.</summary>
    private static bool AreTwoPairs(List<BattleSideStatistics>? sides) =>
        sides?.Count == SidesOfPairs && sides.FindAll(side => side.Alliance == sides[0].Alliance).Count == SidesOfPairs / 2;

    private void ShowBanner(MissionDescription? mission, bool isWon)
    {
        m_scenery.Show(mission);
        m_scenery.GetComponent<UITexture>()!.Color = isWon ? m_wonScenery : m_lostScenery;
        bool isConfederate = MainUI.Player.Fraction.Id == Fraction.CONFEDERATION_ID;
        // Defeat is tested first, so its back doesn't depend on the fraction. Exactly one of the
        // three objects below ends up active.
        m_winHeader.SpriteName = !isWon ? "back_result_defeat" : isConfederate ? "back_result_conf_win" : "back_result_res_win";
        m_confWinGo.SetActive(isWon && isConfederate);
        m_resWinGo.SetActive(isWon && !isConfederate);
        m_defeatGo.SetActive(!isWon);
    }
}
