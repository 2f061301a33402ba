/*
 * Takes a campaign battle from the player's choice to the battle page in two waits on the server.
 * Start notes the request's kind and time, fills the asset cache if asked to, and sends the join
 * request. A confirmed answer only opens the second wait, in which a waiter for the battle and a
 * listener for a missing service stand side by side. Whichever message comes first ends the wait.
 * The fields are static and describe the latest request.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>Asks the server for a campaign battle and hands its answer to the battle page.</summary>
public static class PVEBattleStarter
{
    private const int SearchRunsText = 1954, NoServiceText = 1937, RefusedText = 1877, NoWaiter = -1;

    private static readonly MessageListeners whileWaiting = new();

    private static long m_sendRequestTime;
    private static int m_waiterId;
    private static bool m_isFromResult;

    private static MainScreen Screen => MainUI.Screen;

    /// <summary>
    /// A running PvP search blocks the start with a hint, while a missing mission or description is
    /// only logged. RestartBattle passes through neither check.
    /// </summary>
    public static void StartBattle(MissionResult? mission, ClientBattleDifficulty difficulty, bool needEnsureCacheStuffing)
    {
        if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchRunsText));
        else if (mission?.Description == null)
            SCDebug.Error(mission == null ? "Mission is null." : "MissionDescription is null.");
        else
            Start(new JoinToPvEMissionRequest { Mission = mission.Description, Players = 1, Difficulty = (sbyte)difficulty }, needEnsureCacheStuffing);
    }

    /// <summary>From a result, to which the new battle is the answer.</summary>
    public static void RestartBattle() => Start(new ReplayPvEMissionRequest(), true);

    private static void Start(Message request, bool fillsCache)
    {
        // Remembered for Refuse, which may run much later, from a server callback.
        m_isFromResult = request is ReplayPvEMissionRequest;
        // Taken before the cache is filled, so the time handed to GoToBattle includes that work.
        m_sendRequestTime = Utils.GetMilliTicks();
        if (!fillsCache)
        {
            Join(request);
            return;
        }
        Screen.AssetBundlesCacheManager.EnsureCacheStuffingWithMsgWindow(EnsureCacheStuffingOptions.Default, result =>
        {
            // Relies on the order of the enum's values: whatever ranks above LoadSuccess sends no
            // request.
            if (result <= AssetBundlesCachingResult.LoadSuccess)
                Join(request);
        });
    }

    private static void Join(Message request) => MainUI.Ask<JoinToPvEMissionAnswer>(
        request, MessageWaiterOptions.ShowWaitingWindow, OnJoinAnswer, () => Refuse(RefusedText));

    private static void OnJoinAnswer(JoinToPvEMissionAnswer answer)
    {
        // Drops the listener of an earlier attempt, so that one notification is not handled twice.
        whileWaiting.Clear();
        if (answer.Confirm)
        {
            m_waiterId = Screen.MessageWaiter.AddWaiter(MessageTypes.GO_TO_BATTLE_NOTIFICATION, MessageWaiterOptions.ShowWaitingWindow, OnGoToBattle, null);
            whileWaiting.Add<NoBattleServiceAvailableNotification>(OnNoService);
        }
        else if (answer.Status == JoinToPvEMissionAnswer.STATUS_NO_BATTLE_SERVICE_AVAILABLE)
        {
            Refuse(NoServiceText);
        }
        else
        {
            Refuse(RefusedText);
            SCDebug.Error($"The server has not confirmed join to PvE mission (status={DebugMessageHelper.ConfirmationStatusToString(answer)})");
        }
    }

    private static void OnGoToBattle(Message message)
    {
        whileWaiting.Clear();
        MainUI.Map.GoToBattle((GoToBattleNotification)message, m_sendRequestTime);
    }

    private static void OnNoService(NoBattleServiceAvailableNotification notification)
    {
        Refuse(NoServiceText);
        // The waiter has not fired, so it must be removed by its id, or it would go on waiting for
        // a battle that will not come.
        Screen.MessageWaiter.RemoveWaiter(m_waiterId);
        m_waiterId = NoWaiter;
        whileWaiting.Clear();
    }

    private static void Refuse(int textId)
    {
        // A replay request stands as the answer to a result. Once it is refused, that result still
        // needs its answer, which is given here.
        if (m_isFromResult)
            MainNetworkHelper.AnswerNotification();
        MainUI.Fail(Texts.Get(textId));
    }
}
