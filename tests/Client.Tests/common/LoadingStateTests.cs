/*
 * Drives LoadingStateAnalyzer through battle loading stages and checks the name, the players'
 * progress and the messages that come of them. The constructor puts a battle with two sides into
 * the static ClientContext and ClientBattleContext, then starts the analyzer at GoToBattle. The
 * tests move it on with SetState and read either the Progress of the two players or what a local
 * server has received. Dispose empties the static contexts, because they would otherwise carry
 * over into other tests of the "engine" collection.
 */
using System.Collections.Concurrent;
using System.Text.Json.Nodes;
using Client.Tests.Networking;
using Engine;
using LocalServer.Transport;
using com.stonecrow.common.analytics;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.client.entities;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.scenes.battle;

[Collection("engine")]
public sealed class LoadingStateTests : IDisposable
{
    private readonly LoadingStateAnalyzer analyzer = new();
    private readonly ClientBattlePlayer own;
    private readonly ClientBattlePlayer other = new(2, null, false, 0);

    public LoadingStateTests()
    {
        ClientContext.ActiveProfile = new ClientProfile(new Profile { Id = 7 });
        own = new(1, new PublicProfile { Id = 7 }, true, 0);
        ClientBattleAllianceDescription[] alliances = [new(1, [own]), new(2, [other])];
        ClientBattleContext.Description = new ClientBattleDescription(BattleTypes.PVE, false, new MissionDescription(), false, alliances, 0);
        analyzer.Start(ClientBattleLoadingStatus.GoToBattle);
    }

    public void Dispose()
    {
        ClientContext.ActiveProfile = null;
        ClientContext.ActiveNetworkConnector = null;
        ClientBattleContext.Network = null;
        ClientBattleContext.Description = null;
        ClientBattleContext.ReplaySideId = 0;
        ClientBattleContext.StartMode = BattleStartMode.Undefined;
    }

    [Fact]
    public void Names_the_stage()
    {
        // An analyzer that was not started has state 0 and no enum behind it, so its names are
        // empty.
        Assert.Equal(" (0)", new LoadingStateAnalyzer().ToString());
        Assert.Equal("", new LoadingStateAnalyzer().CurrentStateFullName);
        analyzer.SetState(ClientBattleLoadingStatus.BattleInitialize);
        Assert.Equal("BattleInitialize (35)", analyzer.ToString());
        Assert.Equal("ClientBattleLoadingStatus.BattleInitialize", analyzer.CurrentStateFullName);
        Assert.Null(analyzer.CurrentStateLocalization);
        analyzer.SetState(ClientBattleLoadingStatus.WaitForOtherPlayersReadiness);
        Assert.Equal(1947, analyzer.CurrentStateLocalization!.StringId);

        // Start was given a ClientBattleLoadingStatus, so a stage of another enum is refused. The
        // state stays at 85, which the stage set just before has.
        var error = Assert.Throws<SCException>(() => analyzer.SetState(ClientMainLoadingStatus.Login));
        Assert.Equal("Inappropriate state enum type", error.ShortMessage);
        Assert.Equal(85, analyzer.CurrentState);
    }

    /// <summary>
    /// Without a server the start mode decides whose progress moves: in WithoutServerPvE it is the
    /// own player's, in a replay that of the side being watched (side 2 is the other player here),
    /// and in the map editor nobody's.
    /// </summary>
    [Theory]
    [InlineData(BattleStartMode.WithoutServerPvE, 0, 70, 0)]
    [InlineData(BattleStartMode.Replay, 2, 0, 55)]
    [InlineData(BattleStartMode.MapEditor, 0, 0, 0)]
    public void Shows_the_progress_without_a_server(BattleStartMode mode, int replaySideId, int ownProgress, int otherProgress)
    {
        ClientBattleContext.StartMode = mode;
        ClientBattleContext.ReplaySideId = replaySideId;
        analyzer.SetState(ClientBattleLoadingStatus.LoadingMenu);
        Assert.Equal((ownProgress, otherProgress), (own.Progress, other.Progress));
    }

    [Fact]
    public async Task Tells_the_server_every_new_stage_and_sends_commands()
    {
        // Keeps the order of arrival, which the last assertion compares, and can be read while
        // handlers still add to it.
        var received = new ConcurrentQueue<string>();
        var handlers = new MessageHandlers();
        handlers.Register<LoginRequest>((connection, _) => connection.Send(new LoginAnswer { SessionId = connection.OpenSession() }));
        handlers.Register<BattleLoadingRequest>((_, request) => received.Enqueue(request.ProfileId + ":" + request.Progress));
        handlers.Register<IdsCommonRequest>((_, request) => received.Enqueue(request.Command + request.Params));
        await using var server = new TransportServer(new TransportSettings { Port = 21500 }, handlers);
        using var client = new TestClient();
        Assert.True(client.LogIn(server.Port));
        ClientBattleContext.Network = client.Network;
        analyzer.SetState(ClientBattleLoadingStatus.BattleInitialize);
        // The same stage again sends nothing, so the two stages give two requests. The progress
        // sent is not the bare state: BattleInitialize is 35 but goes out as 50.
        analyzer.SetState(ClientBattleLoadingStatus.BattleInitialize);
        analyzer.SetState(ClientBattleLoadingStatus.Completed);

        // With no connector yet, this command neither throws nor reaches the server. The one sent
        // after TestConnector.Create does arrive.
        Utils.SendCommonRequest("nobody", "{}");
        using var host = EngineHost.Headless();
        TestConnector.Create(client.Network);
        Utils.SendCommonRequest("room", new JsonObject { ["id"] = 5 });
        Assert.True(TestClient.WaitUntil(() => received.Count == 3));
        Assert.Equal(["7:50", "7:115", "room{\"id\":5}"], received);
    }
}
