/*
 * Unlocks an account with a six-digit PIN during logon. CSMainPinCodeActivation pushes a chain of
 * states: CSMainPinRequestWaiter takes the user name from the server's PinRequest,
 * CSShowPinCodeWindow asks the player for the digits, and CSMainPinActivation sends them and
 * judges the answer. A rejected PIN leaves the parent state open, so that its next Update waits
 * for a new PinRequest. Other failures end in the parent's ToFailed, which closes it before it
 * reports to the caller.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Unlocks an account with its PIN. After a wrong one the server has to ask again.</summary>
/// <param name="onRequestFailed">Also gets the name of the message that was awaited, if any.</param>
public class CSMainPinCodeActivation(Action onRequestCompleted, Action<ConnectorStateErrors, string?> onRequestFailed) : AbstractConnectorState
{
    public override string StateToString() => "Wait";

    /// <summary>Each round is a chain of states on top of this one.</summary>
    public override void Update()
    {
        // Assigned null first because the lambda below captures the variable itself. UserName is
        // read when the lambda runs, after the answer has filled it.
        CSMainPinRequestWaiter request = null!;
        Push(request = new CSMainPinRequestWaiter(() => EnterPinCode(request.UserName), error => ToFailed(error, nameof(PinRequest))));
    }

    public override void OnNetworkEvent(NetworkEventType eventType) => HandleNetworkEvent(eventType, error => ToFailed(error));

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent != ApplicationEvent.Quit)
            HandleApplicationEvent(appEvent, error => ToFailed(error));
    }

    private void EnterPinCode(string userName)
    {
        ClientContext.LoadingStatus.SetState(ClientMainLoadingStatus.EnterPinCode);
        Push(new CSShowPinCodeWindow(Activate, error => ToFailed(error), userName));
    }

    private void Activate(int pinCode)
    {
        ClientContext.LoadingStatus.SetState(ClientMainLoadingStatus.PinCodeActivation);
        // The combined delegate runs in order: this state closes first, then the caller's callback
        // goes on.
        Push(new CSMainPinActivation(pinCode, (Action)Close + onRequestCompleted, error =>
        {
            // A rejected PIN isn't passed on, so this state stays open and asks again. A plain
            // Denied is reported as Failed; ConnectionBroken, for instance, goes through
            // unchanged.
            if (error != ConnectorStateErrors.DeniedByPinRejected)
                ToFailed(error == ConnectorStateErrors.Denied ? ConnectorStateErrors.Failed : error, nameof(ActivatePinAnswer));
        }));
    }

    private void ToFailed(ConnectorStateErrors error, string? messageName = null)
    {
        LogFailure(error, ", specifyingError=" + (messageName ?? "null"));
        Close();
        onRequestFailed(error, messageName);
    }
}

public class CSMainPinRequestWaiter(Action onCompleted, RequestFailedDelegate onFailed) : CSAbstractAuthorizationWaiter<PinRequest>(onCompleted, onFailed)
{
    public string UserName { get; private set; } = "";

    protected override ConnectorStateErrors DoMessageReceived(PinRequest answer)
    {
        // Stored before Success is returned, because the completion callback reads it.
        UserName = answer.Name;
        return ConnectorStateErrors.Success;
    }
}

public class CSMainPinActivation(int pinCode, Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractAuthorizationWaiter<ActivatePinAnswer>(onCompleted, onFailed)
{
    protected override void SendRequest() => SendRequestMessageAsync(new ActivatePinRequest { Pin = pinCode.ToString(CultureInfo.InvariantCulture) }, 0);

    /// <summary>
    /// Separates a wrong PIN, which may be retried, from other refusals, which end the activation.
    /// Log hands the error back as the result.
    /// </summary>
    protected override ConnectorStateErrors DoMessageReceived(ActivatePinAnswer answer) => answer.Confirm
        ? ConnectorStateErrors.Success
        : (answer.Status == ActivatePinAnswer.STATUS_NOT_VALID_PIN ? ConnectorStateErrors.DeniedByPinRejected : ConnectorStateErrors.Denied)
            .Log("pin activation", answer);
}

/// <summary>Asks until the player has typed six digits. What befalls the connection meanwhile counts only then.</summary>
public class CSShowPinCodeWindow(Action<int> onWindowClose, RequestFailedDelegate onFailed, string userName) : CSAbstractCallbackState
{
    private const int CaptionText = 1920;
    private const int WrongFormText = 1921;
    private const int Digits = 6;

    private readonly GUIInputWindow m_window = ClientLogonContext.Screen.InputWindow;
    private IGUIManagedWindowHandle? m_windowHandle;
    /// <summary>
    /// None means that no network fault has come up since the window opened.
    /// </summary>
    private ConnectorStateErrors m_error = ConnectorStateErrors.None;

    public override void OnStart() => ShowDialog("");

    public override void OnEnd()
    {
        if (m_window != null)
            m_window.Close(m_windowHandle);
    }

    /// <summary>
    /// Keeps the fault for OnEntered and leaves the window open. A ConnectionError doesn't replace
    /// an earlier fault: after a SerializationError it stays SerializationError. The other types
    /// overwrite what was there.
    /// </summary>
    public override void OnNetworkEvent(NetworkEventType eventType) => m_error = eventType switch
    {
        NetworkEventType.SerializationError => ConnectorStateErrors.SerializationError,
        NetworkEventType.ConnectionError => m_error == ConnectorStateErrors.None ? ConnectorStateErrors.ConnectionBroken : m_error,
        _ => ConnectorStateErrors.Failed,
    };

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent != ApplicationEvent.Quit)
            HandleApplicationEvent(appEvent, ToFailed);
    }

    private void ShowDialog(string warning) => m_windowHandle = m_window.Show(
        new GUIInputWindowConfig(Texts.Format(CaptionText, userName), warning, false, Digits, KeyboardKind.NumberPad, TextValidation.Integer),
        OnEntered);

    /// <summary>
    /// A stored fault wins even over a well-formed PIN. Text that is null, no number or outside
    /// 100000 to 999999 opens the dialog again with a warning; 012345, for example, parses as 12345
    /// and is asked for again.
    /// </summary>
    private void OnEntered(string? text)
    {
        if (m_error != ConnectorStateErrors.None)
        {
            ToFailed(m_error);
        }
        else if (int.TryParse(text, out var pinCode) && pinCode is >= 100000 and <= 999999)
        {
            // Closes before calling back, because the callback pushes the activation onto the
            // parent state.
            Close();
            onWindowClose(pinCode);
        }
        else
        {
            ShowDialog(Texts.Get(WrongFormText));
        }
    }

    private void ToFailed(ConnectorStateErrors error)
    {
        LogFailure(error);
        Close();
        onFailed(error);
    }
}
