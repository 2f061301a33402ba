/*
 * Runs the scene that connects to a battle and the one that leaves it. On the way in, the screen
 * registers itself in a static context, the dispatcher shows the loading window, and the connector
 * leaves the earlier scenes' contexts and starts the logon state. The connector takes its windows
 * from the registered screen, so the screen must exist before a window is asked for. On the way
 * out, BattleLogoutStarter detaches the network listeners, clears the battle context and loads the
 * next scene.
 */
namespace com.stonecrow.vyr.scenes.battleloading;

public static class ClientBattleLoadingContext
{
    /// <summary>
    /// Set by the screen's OnCreated and null again after Clear, so it is usable only within this
    /// scene.
    /// </summary>
    public static BattleLoadingScreen Screen { get; set; } = null!;

    public static ClientBattleLoadingNetworkConnector? NetworkConnector { get; set; }

    /// <summary>
    /// Drops the references only; the network is dealt with in LeaveScene.
    /// </summary>
    public static void Clear() => (Screen, NetworkConnector) = (null!, null);

    /// <summary>The connection lives on, without this scene's listeners.</summary>
    public static void LeaveScene()
    {
        Clear();
        // The pattern fails for null as well as for a disposed network, and then there are no
        // listeners to remove.
        if (ClientBattleContext.Network is { IsDisposed: false } network)
            network.MessageDispatcher.Clear();
    }
}

public sealed class BattleLoadingWindowProgressCalculator()
    : LoadingWindowProgressCalculator(smoothPercentA: 75, smoothPercentB: 90, durationA: 30_000, durationB: 50_000);

/// <summary>The root of the scene between the main screen and the battle. Its windows are made when something goes wrong.</summary>
public sealed class BattleLoadingScreen : SceneComponent
{
    [FromTemplate] private Transform m_soundsNode = null!;
    [FromTemplate] private SceneObject m_root = null!;
    [FromTemplate] private SceneObject m_waitingWindowPrefab = null!;
    [FromTemplate] private SceneObject m_dialogWindowPrefab = null!;

    [field: FromTemplate] public GUIWindowManager WindowManager { get; private set; } = null!;

    /// <summary>
    /// The first read builds the window and later reads return the same one, so merely reading this
    /// property has a cost and a side effect.
    /// </summary>
    public GUIWaitingWindow WaitingWindow =>
        field != null ? field : field = Add<GUIWaitingWindow>(m_waitingWindowPrefab, window => window.Initiate(WindowManager, darker: true));

    public GUIDialogWindow DialogWindow =>
        field != null ? field : field = Add<GUIDialogWindow>(m_dialogWindowPrefab, window => window.Initiate(WindowManager));

    protected override void OnCreated()
    {
        SCDebug.Debug("Battle Loading scene is loaded");
        // Returns to normal speed whatever scale was in force before.
        Clock.Scale = 1;
        ClientContext.ActiveScene = VyrScene.BattleLoading;
        ClientBattleLoadingContext.Screen = this;
        AudioHelper.InitializeScene(m_soundsNode);
    }

    protected override void OnDestroyed() => AudioHelper.DeinitializeScene();

    /// <summary>
    /// Initiate runs while the window has not yet been switched off; the window is then returned
    /// hidden, and whoever needs it must show it.
    /// </summary>
    private T Add<T>(SceneObject prefab, Action<T> initiate) where T : SceneComponent
    {
        var window = LoomTools.AddChild(m_root, prefab)!.GetComponent<T>()!;
        initiate(window);
        window.SceneObject.SetActive(false);
        return window;
    }
}

/// <summary>Takes the loading window over from the scene before.</summary>
public sealed class GUIBattleLoadingDispatcher : SceneComponent
{
    /// <summary>
    /// Progress and description are read from ClientBattleContext when the callback runs, so they
    /// have to be set by then.
    /// </summary>
    protected override void OnCreated() => GUILoadingWindowHelper.CreateLoadingWindow(SceneObject, window =>
        window.ShowBattleStart(smoothly: false, ShowTipStyle.ShowPrev, ClientBattleContext.ProgressCalculator, ClientBattleContext.Description));
}

/// <summary>Every battle is left through this scene: the battle's own is gone by now, so its context can go too.</summary>
public sealed class BattleLogoutStarter : SceneComponent
{
    protected override void OnCreated()
    {
        SCDebug.Debug("Battle Logout scene is loaded");
        Clock.Scale = 1;
        // Read before Clear, which empties the context that holds this flag.
        var next = ClientBattleContext.IsLogoutToLogonScene ? VyrScene.Logon : VyrScene.Main;
        try
        {
            // Has to precede Clear, because LeaveScene finds the connection through
            // ClientBattleContext.Network.
            ClientBattleLoadingContext.LeaveScene();
            ClientBattleContext.Clear();
        }
        catch (Exception error)
        {
            // An error in the cleanup is logged and goes no further, so the player still reaches
            // the next scene.
            SCDebug.Exception(error);
        }
        ApplicationUtils.LoadScene(next);
    }
}

/// <summary>
/// Connects to the battle from the loading scene, borrowing the windows of the registered screen.
/// </summary>
public sealed class ClientBattleLoadingNetworkConnector : AbstractClientBattleNetworkConnector
{
    public override GUIWindowManager WindowManager => ClientBattleLoadingContext.Screen.WindowManager;

    public override GUIWaitingWindow WaitingWindow => ClientBattleLoadingContext.Screen.WaitingWindow;

    public override GUIDialogWindow DialogWindow => ClientBattleLoadingContext.Screen.DialogWindow;

    /// <summary>For a scene that was opened without a prepared battle.</summary>
    public static void InitializeMapEditor()
    {
        var settings = ClientConfiguration.Instance;
        // The old context is cleared first, and the map data follows the initialization; here it
        // comes from the client's configuration instead of a mission.
        ClientBattleContext.Clear();
        ClientBattleContext.InitializeMapEditor();
        ClientBattleContext.BattleMapInfo = new()
        {
            MapPrefabFilename = MissionUtils.GetMapPrefabFilename(settings.MapPath),
            MinimapTextureFilename = MissionUtils.GetMinimapFilename(settings.MapPath),
            MapRotation = Util3d.NormalizeAngle360(settings.MapRotation),
            Difficulty = settings.Difficulty,
        };
    }

    public override void ToSessionRestore(SessionRestoreReason reason, Action? onCompleted) =>
        SCDebug.Error($"{GetType().Name}::Session restore is not supported (reason={reason})");

    /// <summary>The scene shows one all the time.</summary>
    public override void CreateLoadingWindow(Action<GUILoadingWindow> onCreated) => onCreated(GUILoadingWindow.Instance!);

    protected override void OnCreated()
    {
        base.OnCreated();
        ClientBattleLoadingContext.NetworkConnector = this;
        // With no battle handed over, or in the map editor, a context is built on the spot and the
        // steps for leaving earlier scenes are skipped.
        if (BattleStartModeHelper.IsUndefined || BattleStartModeHelper.IsMapEditor)
        {
            InitializeMapEditor();
            return;
        }
        ClientLogonContext.LeaveScene();
        ClientMainContext.LeaveScene();
        // Comes after ClientMainContext.LeaveScene, since the restored premium and sale values are
        // written into that same context.
        if (ClientBattleContext.IsBypassingMainServer)
            BattleInitializeHelper.RestoreResumptionBattleDynamicData();
    }

    protected override void OnFirstUpdate()
    {
        base.OnFirstUpdate();
        // Only the map editor goes without this binding; the logon state is added in either case
        // and drives the connection from here.
        if (!BattleStartModeHelper.IsMapEditor)
            BindResources();
        ConnectorStateAdd(new CSBattleLogon());
    }

    protected override void OnDestroyed()
    {
        ClientBattleLoadingContext.NetworkConnector = null;
        base.OnDestroyed();
    }
}
