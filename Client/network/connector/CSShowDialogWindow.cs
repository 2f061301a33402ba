/*
 * Shows a message box as a connector state and turns the player's answer into callbacks. The
 * abstract base opens the window in OnStart and passes the result to OnResult, which the two
 * derived classes map to their actions. When the state ends, OnEnd closes the window through the
 * handle that Show returned.
 */
namespace com.stonecrow.ember.network;

/// <summary>Asks the player something, and closes the question when it is closed itself.</summary>
public class CSShowDialogWindow(string text, GUIDialogWindowType dialogType, Action? onClickOk, Action? onClickCancel)
    : CSAbstractDialogWindow(text, dialogType, GUIDialogWindowButtons.OkCancel)
{
    protected override void OnResult(GUIDialogWindowResult result)
    {
        switch (result)
        {
            case GUIDialogWindowResult.Ok:
                onClickOk?.Invoke();
                break;
            case GUIDialogWindowResult.Cancel:
                onClickCancel?.Invoke();
                break;
            // Thrown after the base has called Close, so an unforeseen result doesn't keep the
            // state open.
            default:
                throw new ArgumentException("result=" + result);
        }
    }
}

/// <summary>Tells the player something.</summary>
public class CSShowInformationWindow(string text, ExplanatoryDebugInfo? debugInfo, GUIDialogWindowType dialogType, Action? onWindowClose)
    : CSAbstractDialogWindow(DebugUtils.FormatDebugInfo(text, debugInfo), dialogType, GUIDialogWindowButtons.Ok)
{
    /// <summary>
    /// The result isn't looked at: however the window was answered, the same action runs.
    /// </summary>
    protected override void OnResult(GUIDialogWindowResult result) => onWindowClose?.Invoke();
}

/// <summary>Holds everything below it while a message box is open.</summary>
public abstract class CSAbstractDialogWindow(string text, GUIDialogWindowType dialogType, GUIDialogWindowButtons buttons) : AbstractConnectorState
{
    /// <summary>
    /// Null until Show has returned; OnEnd then has no window to close.
    /// </summary>
    private IGUIManagedWindowHandle? m_windowHandle;

    public override string StateToString() => "Wait";

    public override void OnStart()
    {
        var notificator = dialogType == GUIDialogWindowType.Error ? FeedbackNotificatorHelper.VibroError : FeedbackNotificatorHelper.VibroWarning;
        m_windowHandle = NetworkConnector.DialogWindow.Show(text, buttons, GUIManagedWindowDepth.Network, null, notificator, args =>
        {
            // Close comes before OnResult, so an exception from the player's action can't prevent
            // it.
            Close();
            OnResult(args.Result);
        });
    }

    public override void OnEnd()
    {
        if (m_windowHandle != null)
            NetworkConnector.DialogWindow.Close(m_windowHandle);
    }

    /// <summary>
    /// Nothing to poll, as the answer comes through the callback given to Show.
    /// </summary>
    public override void Update()
    {
    }

    public override void OnNetworkEvent(NetworkEventType eventType)
    {
    }

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
    }

    protected abstract void OnResult(GUIDialogWindowResult result);
}
