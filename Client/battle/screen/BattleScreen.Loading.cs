/*
 * Builds and tears down the parts of the battle screen that are made at run time. OnCreated
 * publishes the screen and sets up audio, OnBattleInitiate adds the hint and the hidden windows,
 * OnBattleLoaded makes the battle window and the object pools over several frames, and
 * OnBattleActivated sets the camera. A replay restart goes through the ReplayRestart methods: the
 * interface is destroyed, leftover bullets and effects are cleared, the nodes are checked and the
 * interface is made anew. Pools and the hidden windows survive a restart.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Carries a failure out of the screen's loading routine.</summary>
public sealed class BattleScreenInitializationData
{
    /// <summary>
    /// An iterator can't return a result, so the caller looks here once the routine has ended; null
    /// means that no step failed.
    /// </summary>
    public Exception? E;
}

// What the scene doesn't hold from its start.
public sealed partial class BattleScreen
{
    [FromTemplate] private SceneObject m_battleWindowPrefab = null!;
    [FromTemplate] private SceneObject m_hintPrefab = null!;
    [FromTemplate] private SceneObject m_hintWindowPrefab = null!;
    [FromTemplate] private SceneObject m_waitingWindowPrefab = null!;
    [FromTemplate] private SceneObject m_dialogWindowPrefab = null!;
    [FromTemplate] private SceneObject m_commonDialogPrefab = null!;
    [FromTemplate] private SceneObject m_unitTipsWindowPrefab = null!;
    [FromTemplate] private SceneObject m_commonAudioControllerPrefab = null!;
    [FromTemplate] private SceneObject m_objectPoolSettingsPrefab = null!;
    /// <summary>
    /// Kept so that a replay restart can destroy the window and put a new one in its place.
    /// </summary>
    private SceneObject? m_battleWindow;

    public void OnBattleInitiate()
    {
        GUIHint = LoomTools.AddChild(Root, m_hintPrefab)!.GetComponent<GUIHint>()!;
        HintWindow = AddHidden<GUIHintWindow>(m_hintWindowPrefab);
        WaitingWindow = AddHidden<GUIWaitingWindow>(m_waitingWindowPrefab);
        WaitingWindow.Initiate(WindowManager, darker: false);
        DialogWindow = AddHidden<GUIDialogWindow>(m_dialogWindowPrefab);
        DialogWindow.Initiate(WindowManager);
        GUICommonDialog = AddHidden<GUICommonDialog>(m_commonDialogPrefab);
        UnitTipsWindow = AddHidden<GUIUnitTipsWindow>(m_unitTipsWindowPrefab);
    }

    /// <summary>A step a frame, so that the loading bar moves.</summary>
    public IEnumerator OnBattleLoaded(BattleScreenInitializationData data)
    {
        (ClientBattleLoadingStatus Status, Action Step)[] steps =
            [(ClientBattleLoadingStatus.LoadingMenu, CreateWindow), (ClientBattleLoadingStatus.ObjectPoolInitialize, CreatePools)];
        // The window comes before the pools; a failed step ends the routine, so later steps may
        // rely on earlier ones.
        foreach (var (status, step) in steps)
        {
            ClientContext.LoadingStatus.SetState(status);
            // The new status gets a frame to be drawn before the step blocks the thread. It stands
            // outside the try because C# allows no yield return in a try with a catch.
            yield return null;
            try
            {
                step();
            }
            catch (Exception error)
            {
                data.E = error;
                // The loading status stays at the step that failed.
                yield break;
            }
        }
        ClientContext.LoadingStatus.SetState(ClientBattleLoadingStatus.OtherInitialization);
    }

    public void OnBattleActivated()
    {
        BattlefieldCamera.DistanceMax = ClientContext.Quality.ZoomMax;
        BattlefieldCamera.DistanceMin = ClientContext.Quality.ZoomMin;
        // A new limit draws the camera to it, and from so near no base fits on the screen.
        BattlefieldCamera.Distance = BattlefieldCamera.DistanceDefault;
    }

    public void ReplayRestartDestroyGUI()
    {
        // The renderer belongs to the window destroyed below, so the reference is dropped with it.
        MinimapRenderer = null!;
        // Handlers of the old interface would otherwise be called at the next change of the
        // switcher.
        OnUISwitcherChanged = null;
        SceneObject.Destroy(m_battleWindow);
        ClientBattleContext.ParticleManager.Clear();
        foreach (var node in (Transform[])[NeutralBuildingsNode, ActionsNode, ActionsTopNode, ActionsGUINode, EffectsNode])
            Empty(node);
    }

    /// <summary>
    /// Runs after the battle's objects are reset, which is why EffectsNode is emptied a second
    /// time.
    /// </summary>
    public void ReplayRestartDestroyBullets()
    {
        // What was reset has left effects of its own.
        Empty(BulletsNode);
        Empty(EffectsNode);
    }

    /// <summary>
    /// Reports leftovers but removes nothing; each node with children gives an error with its name
    /// and count.
    /// </summary>
    public void ReplayRestartCheckNodes()
    {
        Transform[] nodes =
        [
            UnitsNode, BuildingsNode, NeutralBuildingsNode, NewBuildingNode, BulletsNode, MinesNode, OthersNode, TrashesNode,
            ActionsNode, ActionsTopNode, ActionsGUINode, EffectsNode,
        ];
        foreach (var node in nodes.Where(node => node.ChildCount > 0))
            SCDebug.ErrorContext("Node is not empty",
                new ClientEventPairList { { CEParamNameS.GameObjectName, node.Name }, { CEParamNameI.Count, node.ChildCount } }, node);
    }

    public void ReplayRestartCreateGUI()
    {
        // Set through the field, so no change is announced; it precedes the window, which thus
        // starts with a fresh switcher.
        m_uiSwitcher = new();
        m_battleWindow = LoomTools.AddChild(Root, m_battleWindowPrefab);
    }

    protected override void OnCreated()
    {
        ClientContext.ActiveScene = VyrScene.Battle;
        // Published early because other code reaches the scene through it, such as the side
        // appearances when they look for the forest shader.
        ClientBattleContext.Screen = this;
        // The waiter's limit is the network's own timeout plus an extra, so with a positive extra
        // it gives up later than the network.
        MessageWaiter.ReceiveMessageTimeout =
            ClientBattleContext.NetworkConfiguration.ReceiveMessageTimeout + ClientConfiguration.MessageWaiterAdditionalTimeToTimeout;
        // Only the map editor starts the audio system here; this has to precede the scene's own
        // audio setup.
        if (BattleStartModeHelper.IsMapEditor)
            AudioHelper.Initialize(m_commonAudioControllerPrefab);
        AudioHelper.InitializeScene(SoundsNode);
        AudioUtils.InitializeAdditionalAudioController();
        ContextMenuScaleUpdater = new(BattlefieldCamera);
    }

    protected override void OnDestroyed()
    {
        OnUISwitcherChanged = null;
        AudioHelper.DeinitializeScene();
    }

    private static void Empty(Transform node)
    {
        // The children are listed first, because destroying them while walking the node would
        // change what is being walked.
        List<SceneObject> children = [];
        EmberUtils.GetChildrenGameObjects(node, children);
        // An inactive child with flash settings is passed over and stays under the node; an
        // inactive child without them is still destroyed.
        foreach (var child in children.Where(child => child.ActiveSelf || child.GetComponent<AbstractFlashPrefabSettings>() == null))
        {
            // A flash ends through its own method, anything else goes to the pool controller,
            // which must exist by then.
            if (child.GetComponent<AbstractFlashPrefabSettings>().IsAlive(out var flash))
                flash.FlashDestroy();
            else
                ClientBattleContext.PoolController.DestroyUnknown(child);
        }
    }

    private T AddHidden<T>(SceneObject prefab) where T : SceneComponent
    {
        var window = LoomTools.AddChild(Root, prefab)!;
        // Hidden at once, so that it stays unseen until something shows it.
        window.SetActive(false);
        return window.GetComponent<T>()!;
    }

    private void CreateWindow()
    {
        // Needs the own side, and is set before the window is added so that the window can find
        // its atlas.
        AtlasActive = GetAtlasFraction(ClientBattleContext.OwnSide.Fraction.Id);
        m_battleWindow = LoomTools.AddChild(Root, m_battleWindowPrefab);
        // With the voices of the side, which is known by now.
        AudioUtils.InitializeAdditionalAudioController();
    }

    private void CreatePools()
    {
        // One object carries both the pool controller and the particle manager; Initiate comes
        // last, when the context already holds them.
        var holder = new SceneObject("ObjectPool");
        ClientBattleContext.PoolController = holder.AddComponent<GameObjectPoolController>();
        ClientBattleContext.ParticleManager = holder.AddComponent<ParticleManager>();
        ClientBattleContext.Pools = new();
        ClientBattleContext.PoolController.Initiate(m_objectPoolSettingsPrefab, ClientContext.Quality.PoolSize);
    }
}
