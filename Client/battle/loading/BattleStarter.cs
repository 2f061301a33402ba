/*
 * Takes the empty battle scene to a running battle, and runs a replay again from its start.
 * BattlePreStarter publishes the scene's services and starts Initiate, which leads through
 * Loading: model, map, context, a snapshot if there is one, screen, activation. ReplayRestart
 * leads through ReplayRestarting, which stops the logic, clears away the old run and builds a new
 * model. Both paths end in StartingLogic, which begins the battle itself or tells the server that
 * the client is ready. Both run under Guard, so an exception in a stage stops the rest and goes to
 * StartingBattleFailed.
 */
using static com.stonecrow.common.analytics.ClientBattleLoadingStatus;

namespace com.stonecrow.vyr.scenes.battle.map.ember;

/// <summary>Comes last in the battle scene: makes its services known and begins the loading.</summary>
public sealed class BattlePreStarter : SceneComponent
{
    [FromTemplate] private BattleScreen m_screen = null!;
    [FromTemplate] private LogicManager m_logicManager = null!;
    [FromTemplate] private GUIBattleTutorialController m_tutorialController = null!;

    protected override void OnCreated()
    {
        SCDebug.Debug("Battle scene is loaded");
        // The services are set before the routine starts, because its stages reach the logic
        // manager through ClientBattleContext.
        ClientBattleContext.LogicManager = m_logicManager;
        ClientBattleContext.TutorialController = m_tutorialController;
        StartRoutine(m_screen.Starter.Initiate());
    }
}

/// <summary>Leads from the empty scene to the running battle, a stage a frame. Whatever fails on the way ends in one dialog.</summary>
public sealed partial class BattleStarter : SceneComponent
{
    public const int ClientSideIdDefault = 1;
    public const int StartFailedText = 1877, RecordFailedText = 1918;

    /// <summary>
    /// In milliseconds: how long a restart waits for the logic thread to end by itself.
    /// </summary>
    private const int LogicStopTimeout = 3000;

    /// <summary>They need the battle, so they are off until it is loaded.</summary>
    [FromTemplate] private SceneObject[] m_activationGameObjects = [];

    private static BattleScreen Screen => ClientBattleContext.Screen;

    /// <summary>
    /// Runs nothing yet: the stages begin only when the caller starts the result as a routine.
    /// </summary>
    public IEnumerator Initiate() => Guard(Loading());

    public void ReplayRestart()
    {
        SCDebug.Info("Replay restart...");
        // The routine is registered under this name, so another call during a restart does
        // nothing.
        if (!IsRoutineRunning(nameof(ReplayRestarting)))
            StartRoutine(Guard(ReplayRestarting()), nameof(ReplayRestarting));
    }

    /// <summary>Runs stages, also nested ones, until one fails.</summary>
    private static IEnumerator Guard(IEnumerable stages)
    {
        var steps = stages.GetEnumerator();
        Exception? failure = null;
        while (Step())
            yield return steps.Current;
        if (failure == null)
            yield break;
        yield return null;
        StartingBattleFailed(failure);

        // C# allows no yield return inside a try block with a catch, so only MoveNext is guarded
        // here. The exception is kept in failure, and false ends the loop above.
        bool Step()
        {
            try
            {
                return steps.MoveNext();
            }
            catch (Exception error)
            {
                failure = error;
                return false;
            }
        }
    }

    /// <summary>
    /// Looks only at the outermost exception: an AICommandLoggerException gives the text about the
    /// record, but wrapped in another type it gives the general one. The editor shows no dialog and
    /// quits.
    /// </summary>
    private static void StartingBattleFailed(Exception error)
    {
        SCDebug.Exception("The battle may not be played because of an exception", error);
        if (BattleStartModeHelper.IsMapEditor)
            ApplicationUtils.Quit();
        else
            ClientBattleContext.NetworkConnector.BattleStartingFailed(
                Texts.Get(error is AICommandLoggerException ? RecordFailedText : StartFailedText),
                ExplanatoryDebugInfo.Exception(EDIPInputStyle.ErrorOnly, error), LogoutReason.Exception);
    }

    private static void SetStatus(ClientBattleLoadingStatus status) => ClientContext.LoadingStatus.SetState(status);

    private static IEnumerable StartingLogic()
    {
        // A snapshot's logic starts at the server's appointment.
        SetStatus(ClientBattleContext.IsResumptionFromSnapshot ? LoadBattleFromSnapshot : ExecutionFirstLogicTick);
        yield return null;
        var camera = Screen.BattlefieldCamera;
        // Remembered before the first ticks, to be compared after them: if the script has moved
        // the camera meanwhile, the positions differ and the view is left alone. With a snapshot
        // there is no wait in between, so IsCameraMoved decides.
        var firstView = camera.Position;
        if (!ClientBattleContext.IsResumptionFromSnapshot)
        {
            ClientBattleContext.LogicManager.InitiateExecutionFirstLogicTick();
            // A PlaySpeed of 2 halves the timeout, so the logic is processed twice as often.
            if (ClientBattleContext.IsEditorReplay)
                LogicThread.ProcessLogicTimeout = LogicThread.ProcessLogicTimeoutDefault / BattleReplayUtils.PlaySpeed;
            yield return new WaitForBattleTick(LogicThread.FirstLiveLogicTick);
        }
        // Unless the script has chosen another view.
        if (camera.Position == firstView && !camera.IsCameraMoved)
            ClientBattleContext.MoveCameraToOwnSide();
        // Without a server nobody appoints the start, so the battle begins here. With one, this
        // client only reports itself ready and the status stays at waiting.
        if (!BattleStartModeHelper.IsWithServer)
        {
            ClientBattleContext.LogicManager.BattleStarted();
            yield break;
        }
        SetStatus(ClientBattleContext.IsPvE ? WaitForServerReadiness : WaitForOtherPlayersReadiness);
        ClientBattleContext.NetworkConnector.ClientReadyToPlay();
    }

    private IEnumerable Loading()
    {
        Clock.Scale = 1;
        SetStatus(BattleSceneAwake);
        SetActivated(false);
        Screen.OnBattleInitiate();
        yield return null;

        ClientBattleContext.Statistics.TimeStartBattleInitialize = Utils.GetMilliTicks();
        SetStatus(ClientBattleLoadingStatus.BattleInitialize);
        BattleOptimizator.Initialize();
        // Must come before the map is instantiated: for a replay without the loading scene,
        // ReadReplay also supplies the BattleResourcesLoader used there.
        var battleInfo = BattleInitialize();
        yield return null;

        SetStatus(BattleMapInstantiate);
        BattleQualitySetter.SetQualityMap(ClientBattleContext.BattleResourcesLoader.InstantiateMap());
        yield return null;

        SetStatus(BattleMapInitialize);
        ClientBattleContext.BattleInitialize(battleInfo);
        yield return null;

        if (ClientBattleContext.IsResumptionFromSnapshot)
        {
            SetStatus(BattleSnapshotInitialize);
            // initSnapshot reports what exists to the view, so the map and the context have to be
            // in place by now.
            BattleInitializeSnapshot(battleInfo);
        }
        var data = new BattleScreenInitializationData();
        yield return StartRoutine(Screen.OnBattleLoaded(data));
        // The screen loads in a routine of its own, whose exceptions don't pass through Guard. It
        // leaves them in data, and throwing here brings them onto the common path.
        if (data.E != null)
            throw new BattleStarterException("The battle's screen can not be loaded", data.E);
        SetStatus(ActivationBattleObjects);
        yield return null;

        SetActivated(true);
        Screen.OnBattleActivated();
        // The last moment at which a pause of the collector disturbs nobody.
        GC.Collect();
        // Stepped through here instead of started as a routine, so that exceptions of these stages
        // reach Guard too.
        foreach (var step in StartingLogic())
            yield return step;
    }

    private IEnumerable ReplayRestarting()
    {
        var started = Utils.GetMilliTicks();
        ClientBattleContext.LogicManager.LogicStop(isWin: false);
        SetActivated(false);
        // Looks once a frame and gives up after the timeout: a stop asked for at 10000 is awaited
        // until 13000. Abort follows in either case.
        while (ClientBattleContext.LogicExecutor.IsThreadWork && Utils.GetMilliTicks() < started + LogicStopTimeout)
            yield return null;
        if (ClientBattleContext.LogicExecutor.IsThreadWork)
            SCDebug.Error("ReplayRestarting::Logic thread has not been stopped. Aborting...");
        ClientBattleContext.LogicExecutor.Abort();

        // All in one frame: nothing of the old run is left to look at a context that is gone.
        ClientBattleContext.LogicManager.ReplayRestart();
        BattleOptimizator.Initialize();
        AudioHelper.StopSounds(fadeOut: 0);
        Screen.ActionEffectManager.Clear();
        Screen.ChatMarkerManager.Clear();
        Screen.GUIBattleDispatcher.ReplayRestart();
        Screen.ReplayRestartDestroyGUI();
        ClientBattleContext.ReplayRestart();
        yield return null;
        Screen.ReplayRestartDestroyBullets();
        yield return null;

        Screen.ReplayRestartCheckNodes();
        RebuildReplay();
        foreach (var step in StartingLogic())
            yield return step;
        SCDebug.Info($"Replay restarted (duration={Utils.GetMilliTicks() - started})");
    }

    private void RebuildReplay()
    {
        // The inner call builds a new model from the source and the outer one hands it to the
        // context, before the survivors are reset and may look at it.
        ClientBattleContext.BattleInitialize(BattleInitialize());
        ClientBattleContext.FullScreenCamera = false;
        // Inactive ones are included because SetActivated(false) has switched parts of the scene
        // off. The same array serves both calls, one before the activation and one after it; the
        // GUI created in between isn't in it.
        var survivors = SceneObject.FindAll<IBattleReplayRestartable>(includeInactive: true);
        Array.ForEach(survivors, component => component.OnSceneReset());
        Screen.ReplayRestartCreateGUI();
        ClientBattleContext.Pools.SceneReset();
        SetActivated(true);
        Array.ForEach(survivors, component => component.OnGameObjectsActivated());
        // It has forgotten its view, and whatever looks elsewhere keeps turn and distance.
        Screen.BattlefieldCamera.TranslateTo(Vector3.Zero, 0, 0, false);
        Screen.OnBattleActivated();
        Screen.GUIBattleDispatcher.GUI2D.ReplayControler.ShowAndExpand();
        Clock.Scale = 1;
    }

    private void SetActivated(bool isActive) => Array.ForEach(m_activationGameObjects, part => part.SetActive(isActive));
}
