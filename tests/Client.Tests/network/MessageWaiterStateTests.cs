/*
 * Runs waiter states inside a ConnectorRig and checks how each wait ends: by an answer, a network
 * event, silence or a request that can't be sent. Wait adds a Waiter whose two callbacks both
 * write to the outcomes list, completion as Success and failure as its error. Comparing the whole
 * list therefore also proves that a wait ends only once. Where the end takes time, rig.Run repeats
 * until an outcome is there.
 */
using com.stonecrow.common.network;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.entities.bt.action;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.configuration;

namespace Client.Tests.Networking;

/// <summary>
/// Tests of one collection don't run in parallel. That matters here because the connectivity
/// address is a static setting.
/// </summary>
[Collection("engine")]
public sealed class MessageWaiterStateTests : IDisposable
{
    private readonly ConnectorRig rig = new();
    private readonly List<ConnectorStateErrors> outcomes = [];

    public void Dispose() => rig.Dispose();

    [Theory]
    [InlineData("a", ConnectorStateErrors.Success)]
    [InlineData("taken", ConnectorStateErrors.Denied)]
    [InlineData(null, ConnectorStateErrors.Failed)]
    public void An_answer_is_accepted_or_refused(string? name, ConnectorStateErrors outcome)
    {
        Wait(null);
        rig.Network.MessageDispatcher.Dispatch(new ChangeNameAnswer { Name = name });
        // The second answer comes after the wait has ended and must not add another outcome.
        rig.Network.MessageDispatcher.Dispatch(new ChangeNameAnswer { Name = name });
        Assert.Equal([outcome], outcomes);
        // A finished state must also have left the connector.
        Assert.Equal("", rig.Connector.ConnectorsToString);
    }

    /// <summary>
    /// After a ConnectionError the connectivity page decides: 204 leads to ConnectionBroken, 500 to
    /// InternetRestored.
    /// </summary>
    [Theory]
    [InlineData(NetworkEventType.ConnectionError, "204", ConnectorStateErrors.ConnectionBroken)]
    [InlineData(NetworkEventType.ConnectionError, "500", ConnectorStateErrors.InternetRestored)]
    [InlineData(NetworkEventType.SocketError, "204", ConnectorStateErrors.Failed)]
    [InlineData(NetworkEventType.SerializationError, "204", ConnectorStateErrors.SerializationError)]
    public void A_broken_connection_ends_the_wait(NetworkEventType eventType, string connectivityPage, ConnectorStateErrors outcome)
    {
        rig.Run(1);
        rig.Pages["gs.xml"] = "<gs/>";
        // Set before the event, since the check that it triggers reads this address.
        com.stonecrow.vyr.config.ClientConfiguration.ConnectivityCheckUrl = ConnectorRig.Url(connectivityPage);
        Wait(null);
        rig.Network.DoNetworkEvent(eventType, 0);
        rig.Run(() => outcomes.Count > 0);
        Assert.Equal([outcome], outcomes);
    }

    [Fact]
    public void A_silent_server_ends_the_wait()
    {
        using var server = new TestServer();
        Assert.True(rig.Client.LogIn(server.Port));
        rig.Connector.Timeout = 300;
        // No request goes out, so the logged-in server has no reason to send a ChangeNameAnswer
        // and the time runs out.
        Wait(null);
        rig.Run(() => outcomes.Count > 0);
        Assert.Equal([ConnectorStateErrors.ExpectedServerMessageWasNotReceived], outcomes);
        Assert.Contains(rig.Log.Entries, entry => entry.Message.Contains("::Server did not send ChangeNameAnswer (reason=MessageWasNotReceivedTooLong"));
    }

    [Theory]
    [InlineData(false, ConnectorStateErrors.RequestHasNotBeenSent)]
    [InlineData(true, ConnectorStateErrors.ConnectionBroken)]
    public void A_request_that_can_not_leave_ends_the_wait(bool isNumbered, ConnectorStateErrors outcome)
    {
        // Without a session numbered messages wait, and the others fail at once.
        Wait(isNumbered ? new ChangeNameRequest { Name = "a" } : new OnlineProfileRequest());
        rig.Run(() => outcomes.Count > 0);
        Assert.Equal([outcome], outcomes);
    }

    [Fact]
    public void A_reliable_wait_restores_the_session_once()
    {
        rig.Run(1);
        rig.Add(new ReliableWaiter(() => outcomes.Add(ConnectorStateErrors.Success), outcomes.Add));
        rig.Run(() => outcomes.Count > 0);
        // The rig has no session, so the waiter asks for one restoration. When that doesn't help,
        // it gives up with ConnectionBroken instead of asking again.
        Assert.Equal(["restore ConnectionBroken"], rig.Connector.Calls);
        Assert.Equal([ConnectorStateErrors.ConnectionBroken], outcomes);
    }

    private void Wait(Message? request) => rig.Add(new Waiter(request, () => outcomes.Add(ConnectorStateErrors.Success), outcomes.Add));

    private sealed class Waiter(Message? request, Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractMessageWaiterEventer<ChangeNameAnswer>(onCompleted, onFailed)
    {
        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
        }

        protected override int GetResponseTimeout() => 100;

        /// <summary>
        /// With a null request the state only listens, and the tests supply the answer or the
        /// failure themselves.
        /// </summary>
        protected override void SendRequest()
        {
            if (request != null)
                SendRequestMessageAsync(request, 0);
        }

        /// <summary>
        /// "taken" is denied and "a" accepted. A null name throws here, and the base class turns
        /// that into Failed.
        /// </summary>
        protected override ConnectorStateErrors DoMessageReceived(ChangeNameAnswer answer) =>
            answer.Name.StartsWith('t') ? ConnectorStateErrors.Denied : ConnectorStateErrors.Success;
    }

    /// <summary>
    /// Unlike Waiter it sends nothing and keeps the base class's timeout, so only its handling of
    /// the session is tested.
    /// </summary>
    private sealed class ReliableWaiter(Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractReliableMessageWaiter<ChangeNameAnswer>(onCompleted, onFailed)
    {
        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
        }

        protected override ConnectorStateErrors DoMessageReceived(ChangeNameAnswer answer) => ConnectorStateErrors.Success;
    }
}
