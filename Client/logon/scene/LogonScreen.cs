/*
 * Requests the windows of the logon as prefabs when the scene is created, and counts the requests
 * that are still open. Each finished window comes back through a callback that lowers the count
 * and stores the window in its property, so code that uses the windows has to wait for IsLoaded.
 * OnCreated starts the loads before it sets up the audio, and the destruction of the screen takes
 * the scene's audio down again. In between, each frame passes a press of Escape on to
 * GUIEscapeButton.
 */
namespace com.stonecrow.vyr.scenes.logon;

/// <summary>Holds the windows of the logon. They come over the first frames; the logon begins when <see cref="IsLoaded"/>.</summary>
public class LogonScreen : SceneComponent
{
    [FromTemplate] private Transform m_soundsNode = null!;
    [FromTemplate] private SceneObject m_commonAudioController = null!;

    private int m_loadsLeft;

    /// <summary>
    /// Means something only once OnCreated has run, since the count is zero before the first
    /// request too.
    /// </summary>
    public bool IsLoaded => m_loadsLeft == 0;

    [field: FromTemplate] public Camera GUI2DCamera { get; private set; } = null!;
    [field: FromTemplate] public GUILogonDispatcher GUIDispatcher { get; private set; } = null!;
    [field: FromTemplate] public GUIWindowManager WindowManager { get; private set; } = null!;

    /// <summary>
    /// This and the windows below are null until their load has finished, whatever their types say.
    /// GUILogonHintable checks for that before it shows a hint.
    /// </summary>
    public GUIHint GUIHint { get; private set; } = null!;
    public GUIWaitingWindow WaitingWindow { get; private set; } = null!;
    public GUIDialogWindow DialogWindow { get; private set; } = null!;
    public GUIInputWindow InputWindow { get; private set; } = null!;
    public GUICommonMessage CommonMessage { get; private set; } = null!;
    public LoginWindowBase MagicalWindow { get; private set; } = null!;
    public SelectServerWindow SelectServerWindow { get; private set; } = null!;
    public ServerListWindow ServerListWindow { get; private set; } = null!;
    public YKNotice YKNoticeWindow { get; private set; } = null!;
    public GUILogonSelectFractionPanel SelectFractionPanel { get; private set; } = null!;
    public GUILogonBetaInfoWindow BetaInfoWindow { get; private set; } = null!;
    public GUICommonDialog CommonDialog { get; private set; } = null!;
    public GUIChooseWindow ChooseWindow { get; private set; } = null!;

    /// <summary>Null for a player who has signed in before.</summary>
    public GUICGPlayPanel? CGPlayPanel { get; private set; }

    /// <summary>Follows the switches for sounds and music.</summary>
    public void InitializeAdditionalAudioController()
    {
        // The switches are read anew at each call, so another call after a change brings the audio
        // in line with them. Sounds and music are handled apart: either may be on while the other
        // is off.
        if (ClientContext.Quality.Sounds)
        {
            AudioHelper.AddAdditionalController(AdditionalAudioControllerType.CommonSounds);
        }
        else
        {
            AudioHelper.StopSounds();
            AudioHelper.RemoveAdditionalController(AdditionalAudioControllerType.CommonSounds);
        }
        if (ClientContext.Quality.Music)
        {
            AudioHelper.AddAdditionalController(AdditionalAudioControllerType.MainMusics);
            AudioHelper.PlayMusic(AudioFile.MainMusic.ItemMusicWaiting);
        }
        else
        {
            AudioHelper.StopMusic();
            AudioHelper.RemoveAdditionalController(AdditionalAudioControllerType.MainMusics);
        }
    }

    protected override void OnCreated()
    {
        LoadSharedWindows();
        LoadOwnWindows();
        AudioHelper.Initialize(m_commonAudioController);
        AudioHelper.InitializeScene(m_soundsNode);
        // Comes last because it may start the music at once, for which the helper needs the
        // controller and the node from the two calls before.
        InitializeAdditionalAudioController();
    }

    protected override void OnUpdate()
    {
        if (Input.KeyDown(KeyCode.Escape))
            GUIEscapeButton.TryClick();
    }

    protected override void OnDestroyed() => AudioHelper.DeinitializeScene();

    private void LoadSharedWindows()
    {
        Load<GUIHint>("window_hint", window => GUIHint = window, active: true);
        // The assignment yields the window itself, so the property is already set when Initiate
        // runs.
        Load<GUIWaitingWindow>("window_waiting", window => (WaitingWindow = window).Initiate(WindowManager, true));
        Load<GUIDialogWindow>("window_dialog", window => (DialogWindow = window).Initiate(WindowManager));
        Load<GUIInputWindow>("window_input", window => (InputWindow = window).Initiate(WindowManager));
        Load<GUICommonMessage>("logon_message", window => (CommonMessage = window).Initiate(WindowManager), active: true);
        Load<GUICommonDialog>("window_common_dialog", window => CommonDialog = window);
    }

    private void LoadOwnWindows()
    {
        // Both templates are kept as LoginWindowBase, so the rest of the logon needn't know which
        // one was loaded.
        Load<LoginWindowBase>(ClientConfiguration.UsesDeveloperLogin ? "logon_developer" : "logon_login", window => MagicalWindow = window);
        Load<SelectServerWindow>("logon_server", window => SelectServerWindow = window);
        Load<ServerListWindow>("logon_server_list", window => ServerListWindow = window);
        Load<YKNotice>("logon_guest_notice", window => YKNoticeWindow = window);
        Load<GUILogonSelectFractionPanel>("logon_factions", window => SelectFractionPanel = window);
        Load<GUILogonBetaInfoWindow>("logon_agreement", window => BetaInfoWindow = window);
        Load<GUIChooseWindow>("window_choice", window => ChooseWindow = window);
        // For other players the panel is never requested or counted, so IsLoaded doesn't wait for
        // it.
        if (LoginCtrl.RecordedLogin is LoginCtrl.NoLogin or LoginCtrl.NoPlatform)
            Load<GUICGPlayPanel>("logon_intro", window => CGPlayPanel = window);
    }

    private void Load<T>(string template, Action<T> keep, bool active = false)
        where T : SceneComponent
    {
        // Counted before the request: a callback that came at once would otherwise take the count
        // below zero. A callback that never comes keeps IsLoaded false.
        m_loadsLeft++;
        ResourceMgr.Instance.LoadAndInstantiatePrefab<T>(template, GUIDispatcher.GUIRoot, window =>
        {
            // Lowered before the window is kept, so for the last window IsLoaded is already true
            // while its callback still runs.
            m_loadsLeft--;
            keep(window);
        }, active);
    }
}
