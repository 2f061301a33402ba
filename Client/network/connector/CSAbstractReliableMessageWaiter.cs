/*
 * Stands between a message waiter's failures and its owner: ToFailed sorts the error and either
 * passes it to the base class or asks NetworkConnector for a session restore. The restore gets
 * ToRestartWaiting as its completion callback, so a failure handled this way isn't reported to the
 * owner. m_isWasSessionRestore carries the memory of a restore from one failure to the next.
 */
namespace com.stonecrow.ember.network;

/// <summary>Restores the session once when the answer doesn't come, and goes on waiting, before it gives up.</summary>
public abstract class CSAbstractReliableMessageWaiter<T>(Action onCompleted, RequestFailedDelegate onFailed)
    : CSAbstractMessageWaiterEventer<T>(onCompleted, onFailed)
    where T : Message, new()
{
    private bool m_isWasSessionRestore;

    protected override void ToFailed(ConnectorStateErrors error, T? answer)
    {
        LogFailure(error);
        switch (error)
        {
            case ConnectorStateErrors.ConnectionBroken:
                ToTrySessionRestore(error, SessionRestoreReason.ConnectionBroken);
                break;
            // Skips the check of m_isWasSessionRestore, so this error leads to a restore even
            // after an earlier one.
            case ConnectorStateErrors.InternetRestored:
                ToSessionRestore(SessionRestoreReason.ConnectionBroken);
                break;
            case ConnectorStateErrors.RequestHasNotBeenSent:
                ToTrySessionRestore(error, SessionRestoreReason.MessageHasNotBeenSentTooLong);
                break;
            case ConnectorStateErrors.ExpectedServerMessageWasNotReceived:
                ToTrySessionRestore(error, SessionRestoreReason.MessageWasNotReceivedTooLong);
                break;
            default:
                base.ToFailed(error, null);
                break;
        }
    }

    private void ToTrySessionRestore(ConnectorStateErrors error, SessionRestoreReason reason)
    {
        if (m_isWasSessionRestore)
            base.ToFailed(error, null);
        else
            ToSessionRestore(reason);
    }

    private void ToSessionRestore(SessionRestoreReason reason)
    {
        // Not reset in this class, so the next broken connection or timeout goes to the owner.
        m_isWasSessionRestore = true;
        NetworkConnector.ToSessionRestore(reason, ToRestartWaiting);
    }
}
