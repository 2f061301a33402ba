/*
 * Waits for a moment fixed at construction, which Update polls, and reports Success once it is
 * reached. A network event, a resume or a quit ends the wait sooner and passes its own error to
 * the same callback.
 */
namespace com.stonecrow.ember.network;

/// <summary>Lets time pass, counted from its making in milliseconds, and tells what has ended the wait.</summary>
public class CSDelayer(long delay, RequestFailedDelegate onCompleted) : AbstractConnectorState
{
    /// <summary>
    /// Counted from construction, not from the start of the state; a delay of zero or less
    /// completes at the first Update.
    /// </summary>
    private readonly long m_endTime = Utils.GetMilliTicks() + delay;

    public override string StateToString() => "Wait";

    public override void Update()
    {
        if (Utils.GetMilliTicks() >= m_endTime)
            ToCompleted(ConnectorStateErrors.Success);
    }

    public override void OnNetworkEvent(NetworkEventType eventType) =>
        ToCompleted(ConnectorStateErrorsConverter.ConvertToSessionRestoreReason(eventType));

    public override void OnApplicationEvent(ApplicationEvent appEvent)
    {
        switch (appEvent)
        {
            // A pause alone doesn't end the wait; the resume after it does, however much time is
            // left.
            case ApplicationEvent.Pause:
                break;
            case ApplicationEvent.Resume:
                ToCompleted(ConnectorStateErrors.ApplicationEventResume);
                break;
            case ApplicationEvent.Quit:
                ToCompleted(ConnectorStateErrors.ApplicationEventQuit);
                break;
            default:
                LogIllegal(appEvent);
                break;
        }
    }

    private void ToCompleted(ConnectorStateErrors error)
    {
        Close();
        onCompleted(error);
    }
}
