/*
 * Gives the tests a connector whose network, timeouts and windows they control. Create builds the
 * windows from templates, adds the connector beside them and hands it the network. Requests to
 * restore, reload or log out end up as text in Calls, which tests compare, for example with
 * "reload SocialSignOut".
 */
using com.stonecrow.common.network;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.gui;
using com.stonecrow.vyr.messages.session;
using com.stonecrow.vyr.gui.loadingwindow;
using Engine;

namespace Client.Tests.Networking;

/// <summary>A scene's connection without a scene. What it is asked to do beyond the stack it only notes.</summary>
public sealed class TestConnector : AbstractClientNetworkConnector
{
    /// <summary>
    /// Set by Create after AddComponent, since a component is made by the engine and can't be given
    /// arguments.
    /// </summary>
    private Network? network;

    public List<string> Calls { get; } = [];

    public override GUIWindowManager WindowManager => SceneObject.GetComponent<GUIWindowManager>()!;

    public override GUIWaitingWindow WaitingWindow => GetComponentInChildren<GUIWaitingWindow>(true)!;

    public override GUIDialogWindow DialogWindow => GetComponentInChildren<GUIDialogWindow>(true)!;

    /// <summary>The status is one for the whole process, and once it says that the program has ended, it stays.</summary>
    public override bool IsSaveApplicationLastStatusAllowed => SavesStatus;

    public bool SavesStatus { get; set; }

    public override ServerType ServerType => ServerType.Main;

    public override Network? Network => network;

    public override int SendMessageTimeout => 1000;

    public override int ReceiveMessageTimeout => 1000;

    public override int ReceiveMessageTimeoutInactivity => 20_000;

    public override int LongReceiveMessageTimeout => Timeout;

    public int Timeout { get; set; } = 60_000;

    /// <summary>
    /// A dialog gives its text and any other window "waiting", so an empty string means that no
    /// window is open.
    /// </summary>
    public string WaitingText => string.Join(", ", WindowManager.Windows.Select(window => (window.Data as GUIDialogWindow.WindowData)?.Text ?? "waiting"));

    /// <summary>Needs a running engine.</summary>
    public static TestConnector Create(Network? network)
    {
        var parts = new SceneObject("connector");
        // Stays switched off until the windows are initiated and the network is set, so that it
        // becomes active only when complete.
        parts.SetActive(false);
        var manager = parts.AddComponent<GUIWindowManager>();
        LoomTools.AddChild(parts, Templates.Find("window_waiting"))!.GetComponent<GUIWaitingWindow>()!.Initiate(manager, false);
        LoomTools.AddChild(parts, Templates.Find("window_dialog"))!.GetComponent<GUIDialogWindow>()!.Initiate(manager);
        var connector = parts.AddComponent<TestConnector>();
        connector.network = network;
        parts.SetActive(true);
        return connector;
    }

    /// <summary>
    /// Lets a test choose the status from which a state starts, without going through the events
    /// that lead there.
    /// </summary>
    public void Preset(SessionEventType status) => SessionStatus = status;

    public override void ToSessionRestore(SessionRestoreReason reason, Action? onCompleted)
    {
        Calls.Add("restore " + reason);
        // Completes at once, so the caller goes on as if the restoration were over, though no
        // session was touched.
        onCompleted?.Invoke();
    }

    public override void ToReloading(LogoutReason reason) => Calls.Add("reload " + reason);

    public override void CreateLoadingWindow(Action<GUILoadingWindow> onCreated) => onCreated(SceneObject.AddComponent<GUILoadingWindow>());

    public override void SendMessageLogoutRequest(LogoutReason reason) => Calls.Add("logout " + reason);
}
