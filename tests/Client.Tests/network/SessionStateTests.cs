/*
 * Runs the connection states against a local TestServer, or against a port where nobody listens,
 * and checks their outcome. Connect, Restore and the time synchroniser add a state to the rig, and
 * rig.Run drives it until a condition holds. The states report through callbacks into the shared
 * list of outcomes, which the tests compare or empty. SessionRestore fills in what the abstract
 * restoring state leaves open and notes its failure where a window would be shown.
 */
using System.Diagnostics;
using com.stonecrow.common.network;
using com.stonecrow.common.utils;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.entities.bt.action;
using com.stonecrow.vyr.gui;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.configuration;
using com.stonecrow.vyr.messages.session;

namespace Client.Tests.Networking;

/// <summary>Connecting, taking up a session again, and the server's clock.</summary>
[Collection("engine")]
public sealed class SessionStateTests : IDisposable
{
    private readonly ConnectorRig rig = new();
    private readonly List<string> outcomes = [];

    public void Dispose() => rig.Dispose();

    [Fact]
    public void Connections_are_opened_with_their_keys()
    {
        using var server = new TestServer();
        Connect(server.Port, true, 1);
        rig.Run(() => outcomes.Count > 0);
        Assert.Equal(["connected"], outcomes);
        // The log-in travels over the connection that the state has opened, so its answer shows
        // that the exchanged keys serve in both directions.
        rig.Network.SendMessageAsync(new LoginRequest());
        Assert.True(rig.Client.TryReceive<LoginAnswer>(out _));
    }

    [Fact]
    public void A_server_that_is_not_there_is_tried_again_and_given_up()
    {
        Connect(1, false, 2);
        rig.Run(() => outcomes.Count > 0);
        // 10061 is the socket error for a refused connection. It is reported once, after the last
        // attempt, while the log below has an entry for each of the two.
        Assert.Equal(["ConnectionNotEstablished 10061"], outcomes);
        Assert.Equal(2, rig.Log.Entries.Count(entry => entry.Message.Contains("Server connection could not be established")));
    }

    [Fact]
    public void A_session_is_taken_up_again_but_not_for_ever()
    {
        using var server = new TestServer();
        Assert.True(rig.Client.LogIn(server.Port));
        // The log-in went through the client and not through a connector state, so the connector's
        // status is set by hand.
        rig.Connector.Preset(SessionEventType.SessionRestored);
        var sessionId = rig.Client.SessionId!;

        // Any other message proves that the connection is of use.
        rig.Network.MessageDispatcher.Register(MessageTypes.CHANGE_NAME_ANSWER, message => outcomes.Add(((ChangeNameAnswer)message).Name));
        Restore(server.Port, sessionId);
        // Sent while the session is still being restored: the request has to wait in the queue and
        // reach the server afterwards.
        rig.Network.SendMessageAsync(new ChangeNameRequest { Name = "meanwhile" });
        // Remove is both the condition and the clean-up: it is true once the entry is there and
        // takes it out, so the next wait needs a new one.
        rig.Run(() => outcomes.Remove("restored"));
        rig.Run(() => rig.Network.ProcessingOneReceivedMessage() && outcomes.Remove("meanwhile"));

        // No other message is handled between these rounds, so they count as empty. Three are
        // allowed, and the fourth below is refused.
        for (var i = 0; i < 3; i++)
        {
            Restore(server.Port, sessionId);
            rig.Run(() => outcomes.Remove("restored"));
        }
        Restore(server.Port, sessionId);
        // Nothing is run after the last Restore, so the refusal has to come while the state is
        // being added.
        Assert.Equal(["EmptySessionRestoreAttemptCountExceeded 30 points"], outcomes);
        Assert.Equal(SessionEventType.SessionRestorationFailed, rig.Connector.SessionStatus);
    }

    [Fact]
    public void A_session_that_is_gone_stays_so()
    {
        using var server = new TestServer();
        Restore(server.Port, "gone");
        rig.Run(() => outcomes.Count > 0);
        // The text ends with a space because the specifying error after it is empty.
        Assert.Equal(["DeniedBySessionWasNotFound "], outcomes);
        Assert.EndsWith("Failed", rig.Connector.ConnectorsToString);
    }

    /// <summary>
    /// The way is half of the round trip without the server's own time: (100 - 20) / 2 = 40, and
    /// (19 - 20) / 2 gives 0 in whole numbers. The difference is client minus server, taken at the
    /// return: 1100 - 40 - 90,020 = -88,960, and 1019 - 0 - 90,020 = -89,001. It is negative when
    /// the server's clock is ahead.
    /// </summary>
    [Theory]
    [InlineData(1000, 1100, 90_000, 90_020, 40, -88_960)]
    [InlineData(1000, 1019, 90_000, 90_020, 0, -89_001)]
    public void A_sample_tells_the_way_and_the_difference(long sent, long received, long serverReceived, long serverSent, long way, long difference)
    {
        var info = new TimeSyncInfo(1) { SendRequestTimestamp = sent };
        info.Take(new TimeSyncAnswer
        {
            ReceiveTimestamp = serverReceived,
            SendTimestamp = serverSent,
            Meta = new MessageMeta { StartReceivingTimestamp = received },
        });
        Assert.Equal((way, difference), (info.T, info.DiffTime));
    }

    [Fact]
    public void The_clocks_are_synchronised()
    {
        ServerClock.Current = new ServerClock();
        using var server = new TestServer(handlers =>
        {
            handlers.Register<LoginRequest>(TestServer.LetIn);
            handlers.Register<TimeSyncRequest>((connection, request) =>
            {
                // The server's clock runs a day ahead, and one reading serves for both stamps, so
                // the server seems to spend no time on the request.
                var time = DateTimeOffset.UtcNow.AddDays(1).ToUnixTimeMilliseconds();
                // Two answers of every batch are lost, so that one batch isn't enough.
                connection.Send(new TimeSyncAnswer
                {
                    RequestId = request.RequestId % 3 == 0 ? request.RequestId : -1,
                    ReceiveTimestamp = time,
                    SendTimestamp = time,
                });
            });
        });
        Assert.True(rig.Client.LogIn(server.Port));
        rig.Run(1);
        // Started before the first request, so that its time is an upper limit for each round trip
        // and for the error of the clock.
        var watch = Stopwatch.StartNew();
        rig.Add(new CSOnceOnlyTimeSynchronizer(true, () => outcomes.Add("synchronised"), error => outcomes.Add(error.ToString())));
        rig.Run(() => outcomes.Count > 0);

        Assert.Equal(["synchronised"], outcomes);
        var error = Utils.ServerDateTimeNow - DateTime.UtcNow - TimeSpan.FromDays(1);
        Assert.InRange(Math.Abs(error.TotalMilliseconds), 0, watch.ElapsedMilliseconds + 1);
        Assert.InRange(Utils.Ping, 1, watch.ElapsedMilliseconds + 1);
        Assert.Equal("", rig.Connector.ConnectorsToString);
        ServerClock.Current = null!;
    }

    private void Connect(int port, bool needCryptography, int attempts) => rig.Add(new CSEstablishConnection(
        new NetworkAddress("localhost", port), needCryptography, true, attempts, () => outcomes.Add("connected"), (error, code) => outcomes.Add(error + " " + code)));

    private void Restore(int port, string sessionId) => rig.Add(new SessionRestore(port, sessionId, outcomes));

    private sealed class SessionRestore(int port, string sessionId, List<string> outcomes)
        : CSAbstractSessionRestore<SessionRestoreRequest, SessionRestoreAnswer>(SessionRestoreReason.SocketError, () => outcomes.Add("restored"))
    {
        protected override NetworkAddress ServerAddress => new("localhost", port);

        protected override bool IsNeedCryptographyInitialization => true;

        protected override int GetSessionRestoreAttemptCount() => 2;

        protected override string GetFailedErrorDescription() => "Failed to restore a session";

        protected override CSAbstractSessionRestoreAnswerReceiver CreateSessionRestoreAnswerReceiver(Action onReceived, RequestFailedDelegate onFailed) =>
            new Receiver(Reason, sessionId, onReceived, onFailed);

        protected override IGUIManagedWindowHandle? WaitingWindowShowImpl() => null;

        /// <summary>
        /// The base class comes here when the restoration has failed; the error becomes an outcome,
        /// and null means that no window was opened.
        /// </summary>
        protected override IGUIManagedWindowHandle? ReloginWindowShowImpl(ConnectorStateErrors error, string specifyingError)
        {
            outcomes.Add(error + " " + specifyingError);
            return null;
        }

        private sealed class Receiver(SessionRestoreReason reason, string sessionId, Action onReceived, RequestFailedDelegate onFailed)
            : CSAbstractSessionRestoreAnswerReceiver(reason, onReceived, onFailed)
        {
            protected override void SendRequest() => SendRequestMessageAsync(new SessionRestoreRequest { Reason = (int)Reason, SessionId = sessionId }, 0);

            /// <summary>
            /// A session that the server doesn't know gets an error of its own; any other refusal
            /// becomes Denied.
            /// </summary>
            protected override ConnectorStateErrors SessionRestoreAnswerDenied(SessionRestoreAnswer answer) =>
                answer.Status == SessionRestoreAnswer.STATUS_SESSION_WAS_NOT_FOUND
                    ? ConnectorStateErrors.DeniedBySessionWasNotFound
                    : ConnectorStateErrors.Denied;
        }
    }
}
