/*
 * Checks the stack of connector states: which hooks run and in what order, how network and
 * application events reach the active state, and what is stored or sent about the status of the
 * program. The private states write their hooks into the list calls, and the tests compare the
 * joined text. Adding a state runs its hooks at once, while updates and network events need a
 * frame, which the rig steps. Dispose ends the rig together with its host, client and log.
 */
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.ember.network;
using com.stonecrow.ember.utils;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.gui;
using com.stonecrow.vyr.scenes;
using Engine;

namespace Client.Tests.Networking;

[Collection("engine")]
public sealed class ConnectorStackTests : IDisposable
{
    private readonly ConnectorRig rig = new();
    private readonly List<string> calls = [];

    /// <summary>
    /// Reading empties the list, so the text holds what was called since the last read, and a
    /// second read in a row gives an empty string.
    /// </summary>
    private string Calls
    {
        get
        {
            var text = string.Join(' ', calls);
            calls.Clear();
            return text;
        }
    }

    public void Dispose() => rig.Dispose();

    [Fact]
    public void Hooks_run_in_order()
    {
        State a = new("A", calls), b = new("B", calls), c = new("C", calls);
        var background = new Background(calls);
        rig.Add(a);
        Assert.Equal("A:start A:activate", Calls);
        rig.Add(b);
        Assert.Equal("A:deactivate B:start B:activate", Calls);
        // Being in the background, it starts without taking the active place from B.
        rig.Add(background);
        // Swaps B for C in one operation, so A below them is not activated in between.
        rig.Connector.ConnectorStateNext(b, c);
        Assert.Equal("bg:start B:deactivate B:end C:start C:activate", Calls);
        Assert.Equal("Bckgr Background.Wait\nState.A\nState.C\n", rig.Connector.ConnectorsToString);
        rig.Connector.ConnectorStateClose(a);
        // A was already inactive, so closing it gives A:end alone, and closing it again does
        // nothing.
        rig.Connector.ConnectorStateClose(a);
        Assert.Equal("A:end", Calls);
        rig.Run(1);
        Assert.Equal("C:update", Calls);

        // Left alone, what only works in the background ends.
        rig.Connector.ConnectorStateClose(c);
        Assert.Contains("cannot be activated because it is background", rig.Log.Last.Short);
        rig.Run(1);
        Assert.Equal("C:deactivate C:end bg:end", Calls);
        Assert.Equal("", rig.Connector.ConnectorsToString);
    }

    [Fact]
    public void Only_the_outermost_operation_activates()
    {
        State a = new("A", calls), b = new("B", calls);
        rig.Add(a);
        // b closes itself while it is still being started. It ends without having been activated,
        // and A is activated once, after that.
        b.OnStarting = () => rig.Connector.ConnectorStateClose(b);
        calls.Clear();
        rig.Add(b);
        Assert.Equal("A:deactivate B:start B:end A:activate", Calls);
        // a is still on the stack, and a state that is there cannot be added again.
        Assert.Throws<AssertException>(() => rig.Add(a));
        // An exception from OnStart is logged and does not keep the state from being activated.
        b.OnStarting = () => throw new InvalidOperationException("bad start");
        rig.Add(b);
        Assert.Equal(InternalConnectorState.Activated, b.InternalState);
        Assert.Contains("bad start", rig.Log.Last.Message);
    }

    [Fact]
    public void The_worst_event_of_a_frame_counts()
    {
        var sessions = new List<SessionEventType>();
        rig.Run(1);
        rig.Connector.Preset(SessionEventType.SessionRestored);
        rig.Connector.OnSessionEvent += sessions.Add;
        // There is no state yet to take the event, so a warning is logged instead.
        rig.Network.DoNetworkEvent(NetworkEventType.ConnectionError, 5);
        rig.Run(1);
        Assert.Equal("ProcessNetworkEvents::ActiveConnectorState is null", rig.Log.Last.Message);
        rig.Add(new State("A", calls));
        calls.Clear();
        // Of three errors in one frame the middle one wins, with its code 6, so neither the first
        // nor the last to arrive decides.
        rig.Network.DoNetworkEvent(NetworkEventType.ConnectionError, 5);
        rig.Network.DoNetworkEvent(NetworkEventType.SerializationError, 6);
        rig.Network.DoNetworkEvent(NetworkEventType.SocketError, 7);
        rig.Run(1);
        Assert.Equal("A:SerializationError A:update", Calls);
        Assert.Equal(6, rig.Connector.LastSocketErrorCode);
        // The list covers both rounds and holds a single event for four errors.
        Assert.Equal([SessionEventType.NetworkError], sessions);
    }

    [Fact]
    public void An_event_of_the_last_connection_is_forgotten_with_it()
    {
        rig.Run(1);
        rig.Add(new State("A", calls));
        calls.Clear();
        rig.Network.DoNetworkEvent(NetworkEventType.ConnectionError, 5);
        rig.Connector.NetworkDisconnect(NetworkDisconnectMode.Immediately);
        rig.Run(1);
        Assert.Equal("A:update", Calls);
        // Unlike the connection error above, a serialization error outlives the disconnect and
        // still reaches the state.
        rig.Network.DoNetworkEvent(NetworkEventType.SerializationError, 5);
        rig.Connector.NetworkDisconnect(NetworkDisconnectMode.Immediately);
        rig.Run(1);
        Assert.Equal("A:SerializationError A:update", Calls);
    }

    [Fact]
    public void The_last_status_tells_how_the_program_ended()
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        ClientContext.ActiveScene = VyrScene.Main;
        AbstractClientNetworkConnector.SaveApplicationLastStatus(ApplicationLastStatusType.Paused);
        // Paused is stored as 2, and neither a later Deactivated nor a lost focus overwrites it.
        // Regaining the focus stores 0, and from there a lost focus stores 1.
        AbstractClientNetworkConnector.SaveApplicationLastStatus(ApplicationLastStatusType.Deactivated);
        Assert.Equal((2, "Main"), (Preferences.GetInt(keys.AppLastStatus), Preferences.GetString(keys.AppLastScene)));
        rig.Connector.SavesStatus = true;
        rig.Run(1);
        rig.SetFocused(false);
        rig.Run(1);
        Assert.Equal(2, Preferences.GetInt(keys.AppLastStatus));
        rig.SetFocused(true);
        rig.Run(1);
        Assert.Equal(0, Preferences.GetInt(keys.AppLastStatus));
        rig.SetFocused(false);
        rig.Run(1);
        Assert.Equal(1, Preferences.GetInt(keys.AppLastStatus));
        rig.Connector.SavesStatus = false;

        // None removes the key instead of storing a number under it.
        AbstractClientNetworkConnector.SaveApplicationLastStatus(ApplicationLastStatusType.None);
        Assert.False(Preferences.Has(keys.AppLastStatus));
    }

    [Fact]
    public void The_server_hears_who_is_online_for_as_long_as_the_scene_lasts()
    {
        using var receiver = new HeartbeatReceiver { ProfileId = null };
        var scene = new SceneObject("scene");
        scene.AddComponent<ClientHeartbeat>().Source = receiver;
        rig.Run(2);
        Assert.True(receiver.IsEmpty);
        // Nothing was sent without a profile. From here messages come five seconds apart: after
        // the first, four seconds bring none and the fifth brings the next, with the scene as it
        // is by then.
        receiver.ProfileId = 7;
        rig.Wait(5);
        Assert.Equal("{\"profileId\":7,\"Source\":\"Main\"}", receiver.Receive());
        receiver.Scene = "Battle";
        rig.Wait(4);
        Assert.True(receiver.IsEmpty);
        rig.Wait(1);
        Assert.Equal("{\"profileId\":7,\"Source\":\"Battle\"}", receiver.Receive());
        SceneObject.Destroy(scene);
        // Ten seconds would be time for two more messages if the component outlived its scene
        // object.
        rig.Wait(10);
        Assert.True(receiver.IsEmpty);
    }

    [Fact]
    public void Ready_made_states_wait_and_ask()
    {
        var outcome = ConnectorStateErrors.None;
        rig.Add(new CSDelayer(0, error => outcome = error));
        rig.Run(1);
        Assert.Equal(ConnectorStateErrors.Success, outcome);
        // This delay does not run out within one frame, so the callback can come only from the
        // connection error.
        rig.Add(new CSDelayer(100_000, error => outcome = error));
        rig.Network.DoNetworkEvent(NetworkEventType.ConnectionError, 0);
        rig.Run(1);
        Assert.Equal(ConnectorStateErrors.ConnectionBroken, outcome);

        rig.Add(new CSShowDialogWindow("sure?", GUIDialogWindowType.Confirmation, () => calls.Add("ok"), () => calls.Add("cancel")));
        Assert.Equal("sure?", rig.Connector.WaitingText);
        // Cancel has to run its own callback, close the state and clear the waiting text that the
        // dialog had set.
        rig.Connector.DialogWindow.ButtonClick(GUIDialogWindowResult.Cancel);
        Assert.Equal(("cancel", "", ""), (Calls, rig.Connector.WaitingText, rig.Connector.ConnectorsToString));

        var executor = new Executor(calls);
        // This state gets a list of its own, so that calls holds nothing but the runs of the
        // executor.
        rig.Add(new State("A", []));
        rig.Add(executor);
        // Waiting for a third run shows that it repeats; after the close, three more frames must
        // add none.
        rig.Run(() => calls.Count > 2);
        rig.Connector.ConnectorStateClose(executor);
        calls.Clear();
        rig.Run(3);
        Assert.Empty(calls);
    }

    [Fact]
    public void Pauses_are_told_once()
    {
        rig.Run(1);
        rig.Add(new State("A", calls));
        calls.Clear();
        // The count is static and may have been raised before, so the test compares the
        // difference.
        var pauses = ApplicationUtils.PauseCount;
        rig.SetMinimized(true);
        // Two frames pass while minimized, yet Pause is told once and no update runs. Updates
        // return in the same frame as Resume.
        rig.Run(2);
        Assert.Equal(("A:Pause", ApplicationEvent.Pause), (Calls, rig.Connector.ApplicationStatus));
        rig.SetMinimized(false);
        rig.Run(1);
        Assert.Equal("A:Resume A:update", Calls);
        Assert.Equal(pauses + 1, ApplicationUtils.PauseCount);
    }

    private sealed class State(string name, List<string> calls) : AbstractConnectorState
    {
        public Action? OnStarting { get; set; }

        public override string StateToString() => name;

        public override void OnStart()
        {
            calls.Add(name + ":start");
            // Invoked after the start is recorded, so a state that closes itself here still lists
            // its start before its end.
            OnStarting?.Invoke();
        }

        public override void OnEnd() => calls.Add(name + ":end");

        public override void OnActivate() => calls.Add(name + ":activate");

        public override void OnDeactivate() => calls.Add(name + ":deactivate");

        public override void Update() => calls.Add(name + ":update");

        public override void OnNetworkEvent(NetworkEventType eventType) => calls.Add(name + ":" + eventType);

        public override void OnApplicationEvent(ApplicationEvent appEvent) => calls.Add(name + ":" + appEvent);
    }

    private sealed class Background(List<string> calls) : CSAbstractBackground
    {
        public override void OnStart() => calls.Add("bg:start");

        public override void OnEnd() => calls.Add("bg:end");
    }

    private sealed class Executor(List<string> calls) : CSAbstractPeriodicExecutor
    {
        protected override int GetInterval() => 5;

        protected override void Execute() => calls.Add("run");
    }
}
