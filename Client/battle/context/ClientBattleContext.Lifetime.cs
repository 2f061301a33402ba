/*
 * Sets up the static state for the next battle and tears down that of the last one. The PvP,
 * serverless and replay entries call Clear first and InitializeCommon second, then fill in what
 * belongs to their mode; the map editor's entry skips Clear. Clear disposes the owned parts, then
 * resets the fields in groups: the run, and unless a replay is meant, the identity and the scene's
 * services too. ReplayRestart removes the views before it clears, for it finds them in the
 * registries that Clear drops.
 */
namespace com.stonecrow.vyr.scenes.battle;

// Preparing a battle, and forgetting it. The logic thread doesn't run meanwhile.
public static partial class ClientBattleContext
{
    /// <summary>
    /// Clear wipes the identity, so values such as Identifier and SessionId last only if they are
    /// set after this call.
    /// </summary>
    public static void InitializePvP(ClientBattleDescription description, bool isBypassingMainServer, bool isFastResumptionEnabled)
    {
        Clear();
        InitializeCommon(BattleStartMode.PvP, description, isFastResumptionEnabled);
        IsBypassingMainServer = isBypassingMainServer;
        // The description must be in place by now: IsPvE reads its mission to choose the heartbeat
        // timeout.
        var settings = new NetworkSettings(ClientContext.ZippetMessageTypes)
        {
            ReadTimeout = ClientConfiguration.SocketReceiveTimeout,
            HeartbeatTimeout = IsPvE ? ClientConfiguration.BattlePvESocketHeartbeatTimeout : ClientConfiguration.BattlePvPSocketHeartbeatTimeout,
            CommonAnswerProcessor = CommonAnswer.ProcessCommonAnswer,
            HeartBeatSource = new OnlinePlayer(),
        };
        Network = new("Battle", settings, ReplayFile.CreateManager(isFastResumptionEnabled)) { NetworkMessageListener = ClientContext.NetworkMessageListener };
        // Must follow the creation of Network, for it silently does nothing while that is null.
        ListenToLoadingProgress();
    }

    /// <summary>
    /// Makes no connection, so Network stays null. The two flags are set last because Clear resets
    /// both.
    /// </summary>
    public static void InitializeWithoutServerPvE(ClientBattleDescription description, bool isFirstMission, bool isLogoutToLogonScene)
    {
        Clear();
        InitializeCommon(BattleStartMode.WithoutServerPvE, description);
        (IsFirstMission, IsLogoutToLogonScene) = (isFirstMission, isLogoutToLogonScene);
    }

    public static void InitializeReplay(ClientBattleDescription description, ClientByteBuffer replayBuffer)
    {
        // Keeps the identity and the scene's services, which a full Clear would drop.
        // InitializeCommon still replaces the description, the statistics and the prefab loader
        // context.
        Clear(isReplay: true);
        InitializeCommon(BattleStartMode.Replay, description);
        ReplayBuffer = replayBuffer;
    }

    /// <summary>For a battle scene that was opened directly.</summary>
    public static void InitializeMapEditor()
    {
        // Hands the present description back in, so one that was set earlier survives; null is
        // accepted.
        InitializeCommon(BattleStartMode.MapEditor, Description);
        IsBypassingMainServer = IsResumptionFromSnapshot = false;
    }

    /// <summary>The other players tell how far their loading is.</summary>
    public static void ListenToLoadingProgress() =>
        Network?.MessageDispatcher.SafeRegister(MessageHelper.GetMessageType<BattleLoadingNotification>(), OnBattleLoadingReceived);

    /// <summary>Takes all of a replay's run off the field; the scene and its services stay.</summary>
    public static void ReplayRestart()
    {
        // Stays true through the Clear below, which leaves the scene's fields alone in a replay,
        // until BattleInitialize sets it back.
        IsFlashFastDestroy = true;
        // Copied before the buildings are reset, so that later changes to the dictionary can't
        // shorten the list.
        var grounds = BuildingGroundsByBuilding.Values.ToList();
        List<Action> removals = [];
        Reset(Units.Values, unit => unit.ForcedReset(), BattlePrefabHelper.DestroyUnit);
        Reset(Buildings.Values, building => building.ForcedReset(), BattlePrefabHelper.DestroyBuilding);
        Reset(Bullets.Values, bullet => bullet.ForcedReset(), BattlePrefabHelper.DestroyBullet);
        Reset(Mines.Values, mine => mine.ForcedReset(), BattlePrefabHelper.DestroyMine);
        Reset(BonusBoxes.Values.Concat(BonusBoxesCapturing.Values), box => box.ForcedReset(), BattlePrefabHelper.DestroyBonusBox);
        Reset(Flags.Values, flag => flag.ForcedReset(), BattlePrefabHelper.DestroyFlag);
        Reset(CheckPoints.Values.Concat(CheckPointsCapturing.Values), point => point.ForcedReset(), BattlePrefabHelper.DestroyCheckPoint);
        Reset(grounds, ground => ground.ForcedReset(), BattlePrefabHelper.DestroyBuildingGround);
        // Destruction waits until all the views above were reset, so none of their resets runs
        // after one of these removals.
        removals.ForEach(remove => remove());
        foreach (var mark in EntityMarks.Values.Concat(GroundMarks.Values).SelectMany(marks => marks).Where(mark => mark != null))
            MarkHelpers.DestroyMark(mark);
        // The copy allows the list to change while the markers destroy themselves.
        foreach (var marker in SuperWeaponDeferredActions.ToList())
            marker.SelfDestroy();
        Clear(isReplay: true);
        // A replay's Clear keeps Version, so the stamps go on rising over a restart: after 500
        // this gives 501, and the next stamp is 502.
        Version++;
        ReplayIndex++;
        // Clear has just set the old one to null, and the next run needs an executor.
        LogicExecutor = new();

        // Resets the views at once but only queues their destruction in removals. The copy lets a
        // reset take its view out of the registry during the loop.
        void Reset<T>(IEnumerable<T> views, Action<T> reset, Action<T> destroy)
        {
            foreach (var view in views.ToList())
            {
                reset(view);
                removals.Add(() => destroy(view));
            }
        }
    }

    /// <summary>Forgets everything, even if a part fails to end: the next battle must not find anything of this one.</summary>
    /// <param name="isReplay">Keeps which battle it is, and the services of the scene.</param>
    public static void Clear(bool isReplay = false)
    {
        SCDebug.Info("ClientBattleContext.Clear");
        List<Exception> errors = [];
        // OfType drops the nulls, so this also works before the first battle, when the parts don't
        // exist yet.
        foreach (var part in OwnedParts(isReplay).OfType<IDisposable>().ToList())
        {
            try
            {
                part.Dispose();
            }
            catch (Exception error)
            {
                // Kept for later, so that the remaining parts are still disposed and the fields
                // still reset.
                errors.Add(error);
            }
        }
        // Has to follow the disposal, since OwnedParts reads the fields that become null here.
        ForgetRun();
        if (!isReplay)
        {
            ForgetIdentity();
            ForgetScene();
        }
        AICommandHelper.Dispose();
        // Thrown only after the reset. A caller such as InitializePvP then stops before
        // InitializeCommon, with the old run already forgotten.
        if (errors.Count > 0)
            throw new AggregateException(errors);
    }

    /// <summary>
    /// Progress that arrives while there is no description is dropped.
    /// </summary>
    private static void OnBattleLoadingReceived(Message message)
    {
        var notification = (BattleLoadingNotification)message;
        Description?.SetProgress(notification.ProfileId, notification.Progress);
    }

    /// <summary>
    /// Creates anew what ForgetRun sets to null and loading already needs, so it has to come after
    /// Clear, not before.
    /// </summary>
    private static void InitializeCommon(BattleStartMode mode, ClientBattleDescription? description, bool isFastResumptionEnabled = true)
    {
        (StartMode, Description, IsFastResumptionEnabled, BattleState) = (mode, description, isFastResumptionEnabled, BattleState.None);
        Statistics = new();
        ProgressCalculator = new BattleLoadingWindowProgressCalculator();
        LogicExecutor = new();
        PrefabLoaderContext = new();
        // The map editor's scene is already open, so its status starts at the awakening of the
        // scene and not at the way there.
        ClientContext.LoadingStatus.Start(mode == BattleStartMode.MapEditor
            ? ClientBattleLoadingStatus.BattleSceneAwake
            : ClientBattleLoadingStatus.GoToBattle);
        var keys = ClientConfiguration.Instance.PrefKeys;
        // The fallback is 1, so aircraft are excluded until a 0 has been stored.
        ExcludeAircraftsFromDoubleTapSelection = Preferences.GetInt(keys.AircraftSelectExclude, 1) != 0;
        BuildingAutoPlacementOn = Preferences.GetInt(keys.BuildingsAutoPlacement) != 0;
        UnitInfoToggle = Preferences.GetInt(keys.UnitInfoToggle) != 0;
    }

    /// <summary>
    /// The pool controller is left out for a replay, because the scene goes on using it. Alliances
    /// and sides are null before a battle is initialized, hence the empty lists.
    /// </summary>
    private static IEnumerable<IDisposable?> OwnedParts(bool isReplay) =>
    [
        Network, isReplay || PoolController == null ? null : PoolController,
        .. Alliances?.Values.AsEnumerable() ?? [], .. Sides?.Values.AsEnumerable() ?? [], .. ObSides?.Values.AsEnumerable() ?? [],
        Selection, CommandAdd, LogicCommandContext, AICommandContext,
    ];

    /// <summary>
    /// Sets the registries to null and doesn't empty them; BattleInitialize creates new ones for
    /// the next run.
    /// </summary>
    private static void ForgetRun()
    {
        (IsInitialized, BattleState) = (false, BattleState.None);
        (ServerAddress, Network, ProgressCalculator, LogicExecutor, BattleInfo, Battle, Map) = (null, null, null!, null!, null, null!, null!);
        (m_ownSide, Alliances, Sides, ObSide, ObSides) = (null!, null!, null!, null, null!);
        (Dynamics, Units, Buildings, Bullets, Mines, Flags) = (null!, null!, null!, null!, null!, null!);
        (BonusBoxes, BonusBoxesCapturing, CheckPoints, CheckPointsCapturing) = (null!, null!, null!, null!);
        (EntityMarks, GroundMarks, IgnoreEntityIds, NotApprovedBuildings, BuildingGroundsByBuilding, SuperWeaponDeferredActions) =
            (null!, null!, null!, null!, null!, null!);
        (Selection, CommandAdd, LogicCommandContext, AICommandContext) = (null!, null!, null!, null!);
        (m_nextRequestId, ReproductionRequestId, LastActivityTime) = (0, 0, 0);
        IsNeedResumeLogic = IsLogicPausedForGraphic = IsGraphicPaused = IsNeedSendBattleResume = false;
        IsBattleForciblyFinished = IsBattleFinished = IsBattleWon = false;
        BattleFinishTick = BattleSideFinishTick = ActualBattleFinishTick = -1;
    }

    private static void ForgetIdentity()
    {
        // Must run before Identifier is set to null. The fallback keeps the value when Clear runs
        // twice: the first call stores A, the second finds null and leaves A.
        TempIdentifier = Identifier ?? TempIdentifier;
        (Description, SessionId, BattleSessionId, Identifier, Statistics, BattleMapInfo, ReplayBuffer) = (null, null, null, null, null!, null!, null);
        (Version, BattleId, ResumptionStartTime, ResumptionTick, AttemptsCount, ReplayIndex) = (0, -1, 0, -1, 0, 0);
        IsFirstMission = IsBypassingMainServer = IsFastResumptionEnabled = IsResumptionFromSnapshot = IsLogoutToLogonScene = IsPassedPointOfNoReturn = false;
        DicFacadeMetas.Clear();
        DicSkinMetas.Clear();
    }

    private static void ForgetScene()
    {
        // Both loaders are emptied while they can still be reached; their references are dropped
        // further down.
        BattleResourcesLoader?.Clear();
        PrefabLoaderContext?.Clear();
        // Only the replacing materials are destroyed, not the keys they stand in for. The
        // dictionary is emptied afterwards, so that no destroyed material is found in it.
        foreach (var material in ReplaceMaterialsNeutralBuilding.Values)
            SceneObject.DestroyNow(material);
        ReplaceMaterialsNeutralBuilding.Clear();
        (Screen, LogicManager, NetworkConnector, ParticleManager, PoolController, Pools, PerformanceProfiler) =
            (null!, null!, null!, null!, null!, null!, null);
        (TutorialController, ActiveGestureManager, GestureHandlers, BattleResourcesLoader, PrefabLoaderContext) = (null!, null!, null!, null!, null!);
        IsFlashFastDestroy = FullScreenCamera = false;
    }
}
