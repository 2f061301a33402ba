/*
 * Drives a MessageWaiter by hand through Step, with a nested Connector in place of the real one.
 * The Connector counts open waiting windows and appends each call to a string, so a test can
 * compare the order of restoring, error and reloading. Its Network is never connected: answers are
 * put straight into the dispatcher, and session changes are reported through ReportSession.
 */
using com.stonecrow.common.network;
using com.stonecrow.vyr.entities.bt.action;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.configuration;
using com.stonecrow.vyr.messages.session;

namespace Client.Tests.Networking;

public class MessageWaiterTests
{
    private readonly Connector connector = new();
    private readonly MessageWaiter waiter;
    private Message? answer;
    private int failures;

    /// <summary>
    /// The short timeout lets a missing answer run out quickly.
    /// </summary>
    public MessageWaiterTests() => waiter = new MessageWaiter { NetworkConnector = connector, ReceiveMessageTimeout = 30 };

    [Fact]
    public void AnswerEndsTheWait()
    {
        int id = Wait(MessageWaiterOptions.Default);
        // Only one wait can be active: a second one returns 0 instead of an id and opens no
        // further window.
        Assert.Equal(0, Wait(MessageWaiterOptions.Default));
        Assert.Equal(1, connector.OpenWindows);

        connector.Network.MessageDispatcher.Dispatch(new ChangeNameAnswer { Name = "a" });
        Assert.Equal("a", Assert.IsType<ChangeNameAnswer>(answer).Name);
        Assert.Equal((false, 0, 0), (waiter.IsWaiting, failures, connector.OpenWindows));
        // Ids go up by one, and the refused wait above did not use one up.
        Assert.Equal(id + 1, Wait(MessageWaiterOptions.None));
    }

    /// <summary>
    /// A missing answer first costs a restoration. If none comes after that either, an optional
    /// message just fails, while a mandatory one also shows error 1926 and reloads.
    /// </summary>
    [Theory]
    [InlineData(MessageWaiterOptions.NotMandatoryMessage, "restore,")]
    [InlineData(MessageWaiterOptions.None, "restore,1926,reload,")]
    public void MissingAnswerFirstRestoresTheSessionAndThenFails(MessageWaiterOptions options, string calls)
    {
        Wait(options);
        Assert.True(TestClient.WaitUntil(() => Step(connector.IsBroken)));
        // The waiter begins its second period of waiting only after this report, so the test has
        // to send it between the two loops.
        connector.ReportSession(SessionEventType.SessionRestored);
        Assert.True(TestClient.WaitUntil(() => Step(!waiter.IsWaiting)));
        Assert.Equal((1, calls), (failures, connector.Calls));
    }

    [Fact]
    public void RequestThatCanNotLeaveEndsInAnError()
    {
        waiter.AddWaiter(new OnlineProfileRequest(), MessageTypes.CHANGE_NAME_ANSWER, MessageWaiterOptions.None, null, () => failures++);
        waiter.Step();
        // One step is enough, and no restoration is tried: error 1902 is shown and reloading
        // follows.
        Assert.Equal((1, "1902,reload,"), (failures, connector.Calls));
    }

    private int Wait(MessageWaiterOptions options) =>
        waiter.AddWaiter(MessageTypes.CHANGE_NAME_ANSWER, options, message => answer = message, () => failures++);

    /// <summary>
    /// The argument is evaluated before the step, so WaitUntil sees a change one round later, after
    /// one more step.
    /// </summary>
    private bool Step(bool isDone)
    {
        waiter.Step();
        return isDone;
    }

    /// <summary>
    /// Serves as its own window handle: ShowWaitingWindow returns this object and Dispose lowers
    /// the count, so a count of 0 means that each window was closed.
    /// </summary>
    private sealed class Connector : INetworkConnector, IDisposable
    {
        public event Action<ApplicationEvent>? OnApplicationEvent;

        public event Action<SessionEventType>? OnSessionEvent;

        public string Calls { get; private set; } = "";

        public int OpenWindows { get; private set; }

        public bool IsBroken => SessionStatus != SessionEventType.SessionRestored;

        public Network Network { get; } = new("Test", new NetworkSettings(), ThreadSafeSerializationManager.CreateOrdinal());

        public ApplicationEvent ApplicationStatus => ApplicationEvent.Resume;

        public SessionEventType SessionStatus { get; private set; } = SessionEventType.SessionRestored;

        public int ReceiveMessageTimeout => 0;

        public int ReceiveMessageTimeoutInactivity => 0;

        public int LongReceiveMessageTimeout => 0;

        public long LastActivityTime => 0;

        public void ReportSession(SessionEventType sessionEvent)
        {
            // Set before the events are raised, so that handlers which read SessionStatus see the
            // new value.
            SessionStatus = sessionEvent;
            OnSessionEvent?.Invoke(sessionEvent);
            OnApplicationEvent?.Invoke(ApplicationStatus);
        }

        public IDisposable ShowWaitingWindow()
        {
            OpenWindows++;
            return this;
        }

        public void Dispose() => OpenWindows--;

        public void ShowError(int textId, ConnectorStateErrors error, string messageClass, Action onClosed)
        {
            Calls += textId + ",";
            // Acts as if the user closed the error at once. The text id is noted first, so it
            // stands before "reload," in Calls.
            onClosed();
        }

        public void ToSessionRestore(SessionRestoreReason reason, Action? onCompleted)
        {
            Calls += "restore,";
            // Only starts the restoration and does not call onCompleted; the test decides when it
            // ends.
            ReportSession(SessionEventType.SessionStartRestoration);
        }

        public void ToReloading(LogoutReason reason) => Calls += "reload,";
    }
}
