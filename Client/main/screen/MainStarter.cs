namespace com.stonecrow.vyr.scenes.main;

/// <summary>Makes the screen known before anything of it is created.</summary>
public sealed class MainStarter : SceneComponent
{
    [FromTemplate] private MainScreen m_screen = null!;

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        SCDebug.Debug("Main scene is loaded");
        ClientContext.ActiveScene = VyrScene.Main;
        Clock.Scale = 1;
        ClientMainContext.IsSceneAtLeastOnceLoaded = true;
        ClientMainContext.Screen = m_screen;
    }
}

public sealed class MainQualitySetter : SceneComponent
{
    public static void SetQuality() => QualitySettingsHelper.SetQualityLevel(ClientContext.Quality.MenuGraphicsLevelIndex);

    protected override void OnCreated()
    {
        if (ClientContext.ActiveScene != VyrScene.Main || !ClientMainContext.IsWarm)
            SetQuality();
    }
}

/// <summary>The back key closes what is open. Twice in a row, with nothing open, it asks whether to quit.</summary>
public sealed class MainInputKeyManager : SceneComponent
{
    private const int QuitQuestionText = 808;
    private const int DoublePressTime = 2000;

    private long? lastTime;
    private bool isShow, isPressed;

    protected override void OnUpdate()
    {
        if (ClientMainContext.IsWarm)
            return;
        var pages = ClientMainContext.Screen.GUIDispatcher;
        isPressed |= Input.KeyDown(KeyCode.Escape);
        // What is just sliding in takes no clicks yet: the key waits for it.
        if (!isPressed || pages.IsTurning)
            return;
        isPressed = false;
        if (GUIEscapeButton.TryClick() || ClientMainContext.Screen.WindowManager.IsHasActiveWindow || pages.ActiveWindow != pages.HomeWindow)
        {
            lastTime = null;
            return;
        }
        var now = Utils.GetMilliTicks();
        if (now - lastTime <= DoublePressTime && !isShow)
        {
            isShow = true;
            ClientMainContext.Screen.DialogWindow.Show(Texts.Get(QuitQuestionText), GUIDialogWindowButtons.OkCancel,
                GUIManagedWindowDepth.SystemClose, null, FeedbackNotificatorHelper.VibroWarning, OnAnswered);
        }
        lastTime = now;
    }

    private void OnAnswered(GUIDialogWindowActionArgs answer)
    {
        isShow = false;
        lastTime = null;
        if (answer.Result == GUIDialogWindowResult.Ok)
            ClientMainContext.NetworkConnector.LogoutAndQuit(LogoutReason.UserQuit);
    }
}

/// <summary>Whenever the screen is unlocked, lets the first service that wants it have the player's attention.</summary>
public sealed class MainRequestServiceManager : SceneComponent
{
    [FromTemplate] private List<MainRequestService> RequestServices = [];

    protected override void OnFirstUpdate()
    {
        // The connector drops its listeners with the scene.
        if (!ClientMainContext.IsWarm)
            ClientMainContext.NetworkConnector.OnCSRunChangeState += OnCSRunChangeState;
    }

    private void OnCSRunChangeState(bool isActive)
    {
        if (isActive)
            RequestServices.Exists(service => service != null && service.Request());
    }
}

public abstract class MainRequestService : SceneComponent
{
    /// <summary>True when no later service is to be asked.</summary>
    public abstract bool Request();
}

/// <summary>A desktop grants all permissions without a question.</summary>
public sealed class PermissionsService : MainRequestService
{
    public override bool Request() => false;
}

/// <summary>The player has signed in at the logon.</summary>
public sealed class SocialAuthService : MainRequestService
{
    public override bool Request() => true;
}
