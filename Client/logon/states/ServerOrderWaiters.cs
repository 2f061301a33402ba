/*
 * Reacts to orders that the server may send at any time during the logon. CSAbstractOrderWaiter
 * registers with the message dispatcher while the state lives and passes each message to OnOrder,
 * where the subclasses start a relogin, note an available update or demand one. Inform shows a
 * text and carries on when the player closes the window.
 */
namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Listens in the background for one kind of order from the server.</summary>
public abstract class CSAbstractOrderWaiter<T> : CSAbstractBackground
    where T : Message, new()
{
    public override void OnStart() => Network.MessageDispatcher.Register(MessageHelper.GetMessageType<T>(), OnMessage);

    /// <summary>
    /// Has to mirror OnStart with the same handler, or the dispatcher would keep calling a state
    /// that has ended.
    /// </summary>
    public override void OnEnd() => SafeUnregister(OnMessage);

    protected abstract void OnOrder(T order);

    protected void Inform(int textId, GUIDialogWindowType type, Action onClosed) =>
        Push(new CSShowInformationWindow(Texts.Get(textId), null, type, onClosed));

    /// <summary>
    /// The cast holds because the handler is registered for the message type of T alone.
    /// </summary>
    private void OnMessage(Message message) => OnOrder((T)message);
}

public class CSMainGoToReloginWaiter(bool isNeedShowMsg) : CSAbstractOrderWaiter<GoToRelogin>
{
    private const int ReloginText = 1942;

    /// <summary>
    /// With a message, the relogin waits until the player has closed the window; otherwise it
    /// starts at once.
    /// </summary>
    protected override void OnOrder(GoToRelogin order)
    {
        if (isNeedShowMsg)
            Inform(ReloginText, GUIDialogWindowType.Warning, Relogin);
        else
            Relogin();
    }

    private void Relogin() => NetworkConnector.ToReloading(LogoutReason.RedirectToMainServer);
}

/// <summary>Notes an update, which the logon offers later.</summary>
public class CSMainGoToUpdateClient : CSAbstractOrderWaiter<GoToUpdateClient>
{
    /// <summary>
    /// Doesn't interrupt the logon. A second order replaces the first.
    /// </summary>
    protected override void OnOrder(GoToUpdateClient order) =>
        ClientContext.UpdateClientInfo = new UpdateClientInfo(order.Url, order.AvailableVersion, order.Status);
}

/// <summary>An update before the login is one without which there is none.</summary>
public class CSMainNecessarilyGoToUpdateClient : CSAbstractOrderWaiter<GoToUpdateClient>
{
    private const int ClientTooOldText = 1906;

    /// <summary>
    /// The page opens after the player has closed the notice, and then the game quits. A missing
    /// Url becomes an empty string, and the quit follows all the same.
    /// </summary>
    protected override void OnOrder(GoToUpdateClient order) => Inform(ClientTooOldText, GUIDialogWindowType.Information, () =>
    {
        DeviceInfo.OpenUrl(order.Url ?? "");
        Push(new CSMainQuit(LogoutReason.None));
    });
}
