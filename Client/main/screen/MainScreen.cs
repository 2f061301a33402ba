/*
 * Holds the parts that the pages of the main scene share and sets them up when the scene is
 * created. OnCreated gives the message waiter its connector and time limit, starts the scene's
 * audio and then has BuildWindows make the common windows; OnDestroyed takes the audio down again.
 * Build is the one way to a window from a template, used here for those made at once and by the
 * popup properties for those made on first use. On a warm start OnCreated does nothing, so the
 * window properties stay null.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>The root of the main scene: what all its pages share. Its windows live exactly as long as the scene.</summary>
public sealed partial class MainScreen : SceneComponent
{
    /// <summary>
    /// RequestQueue looks at its IsWaiting before it sends the next request, and MainUI hands it
    /// the requests themselves.
    /// </summary>
    [field: FromTemplate] public MessageWaiter MessageWaiter { get; internal set; } = null!;
    [field: FromTemplate] public GUIWindowManager WindowManager { get; private set; } = null!;
    [field: FromTemplate] public GUIMainDispatcher GUIDispatcher { get; private set; } = null!;
    [field: FromTemplate] public AssetBundlesCacheManager AssetBundlesCacheManager { get; private set; } = null!;
    [field: FromTemplate] public Transform SoundsNode { get; private set; } = null!;
    [field: FromTemplate] public Camera GUI2DCamera { get; private set; } = null!;

    /// <summary>
    /// Looked up through the map window at each read, so it follows whatever camera that window
    /// currently has.
    /// </summary>
    public Strategic3DCamera GUI3DCamera => GUIDispatcher.StrategicMapWindow.MapCamera;

    /// <summary>
    /// This property and the window properties after it are filled by BuildWindows, not by the
    /// template, and are null until it has run.
    /// </summary>
    public GUIHint GUIHint { get; private set; } = null!;
    public GUIHint GUIHintBox { get; private set; } = null!;
    public GUIHint GUIHintButton { get; private set; } = null!;
    public GUIBigHint BigHint { get; private set; } = null!;
    public GUIWaitingWindow WaitingWindow { get; internal set; } = null!;
    public GUIDialogWindow DialogWindow { get; internal set; } = null!;
    public GUICommonDialog GUICommonDialog { get; private set; } = null!;
    public GUIInputWindow InputWindow { get; private set; } = null!;
    public GUIDialogCodeConfirmWindow DialogCodeConfirmWindow { get; private set; } = null!;
    public GUIResourceLoadingWindow ResourceLoadingWindow { get; private set; } = null!;
    public GUICommonMessage CommonMessageWindow { get; private set; } = null!;
    public GUICommonRuleWindow CommonRuleWindow { get; private set; } = null!;
    public CommonInfoFeedWindow CommonInfoWindow { get; private set; } = null!;
    public GUIEmptyWindow EmptyWindow { get; private set; } = null!;
    public CommonGiftWindow CommonGiftWindow { get; private set; } = null!;
    public GUIMainNewRankWindow LevelUpWindow { get; private set; } = null!;
    public GUIMainTutorialWindow GUIMainTutorialWindow { get; private set; } = null!;

    /// <summary>A copy of the template below the interface's root. Its creation hooks have run, whether it is shown or not.</summary>
    public T Build<T>(string template, bool isShown = false)
        where T : SceneComponent
    {
        // The copy hangs below GUIRoot, so GUIDispatcher must be set before the first call.
        var copy = LoomTools.AddChild(GUIDispatcher.GUIRoot, Templates.Find(template));
        // The message names the template, which a plain null reference further down would not.
        SCDebug.AssertIsNotNull(copy, "There is no template " + template);
        // Visibility is set only after the copy has been made, which is why a hidden window has
        // been through its creation hooks too.
        copy!.SetActive(isShown);
        // A template that exists can still lack the component asked for; the second assertion
        // tells that case from a missing template.
        var window = copy.GetComponent<T>();
        SCDebug.AssertIsNotNull(window, $"The template {template} has no {typeof(T).Name}");
        return window!;
    }

    protected override void OnCreated()
    {
        // Leaves out the whole set-up, windows included, when the context is warm.
        if (ClientMainContext.IsWarm)
            return;
        if (DebugConsole.IsWantedOn(ClientMainContext.ServerAddress.Ip))
            DebugConsole.Instance.Listen();
        // The connector and the time limit come before BuildWindows, so a window's creation hook
        // already finds the waiter set up.
        MessageWaiter.NetworkConnector = ClientMainContext.NetworkConnector;
        // The limit is the sum of two settings, so raising either one lengthens the wait for an
        // answer.
        MessageWaiter.ReceiveMessageTimeout = ClientConfiguration.MainReceiveMessageTimeout + ClientConfiguration.MessageWaiterAdditionalTimeToTimeout;
        AudioHelper.InitializeScene(SoundsNode);
        AudioUtils.InitializeAdditionalAudioController();
        // Comes last because windows run their creation hooks while being built, and those may
        // want the waiter or the audio.
        BuildWindows();
    }

    /// <summary>
    /// The counterpart of InitializeScene in OnCreated.
    /// </summary>
    protected override void OnDestroyed() => AudioHelper.DeinitializeScene();

    /// <summary>
    /// Windows followed by Initiate are introduced to WindowManager, the rest are only copied. Each
    /// property is assigned before its window's Initiate runs. Only the common message is built
    /// shown.
    /// </summary>
    private void BuildWindows()
    {
        GUIHint = Build<GUIHint>("window_hint");
        // A second copy of the template used for GUIHint, so the two can show different texts
        // independently.
        GUIHintBox = Build<GUIHint>("window_hint");
        GUIHintButton = Build<GUIHint>("window_hint_button");
        GUICommonDialog = Build<GUICommonDialog>("window_common_dialog");
        CommonInfoWindow = Build<CommonInfoFeedWindow>("window_common_feed");
        (WaitingWindow = Build<GUIWaitingWindow>("window_waiting")).Initiate(WindowManager, true);
        (DialogWindow = Build<GUIDialogWindow>("window_dialog")).Initiate(WindowManager);
        (BigHint = Build<GUIBigHint>("window_big_hint")).Initiate(WindowManager);
        (InputWindow = Build<GUIInputWindow>("window_input")).Initiate(WindowManager);
        (DialogCodeConfirmWindow = Build<GUIDialogCodeConfirmWindow>("window_code_confirm")).Initiate(WindowManager);
        (ResourceLoadingWindow = Build<GUIResourceLoadingWindow>("window_resource_loading")).Initiate(WindowManager);
        (CommonMessageWindow = Build<GUICommonMessage>("main_message", isShown: true)).Initiate(WindowManager);
        (CommonRuleWindow = Build<GUICommonRuleWindow>("window_rule")).Initiate(WindowManager);
        (EmptyWindow = Build<GUIEmptyWindow>("EmptyWindow")).Initiate(WindowManager);
        (CommonGiftWindow = Build<CommonGiftWindow>("window_gift")).Initiate(WindowManager);
        (LevelUpWindow = Build<GUIMainNewRankWindow>("window_new_rank")).Initiate(WindowManager);
        // Like the hints, it is built without being introduced to WindowManager.
        GUIMainTutorialWindow = Build<GUIMainTutorialWindow>("window_guide");
    }
}
