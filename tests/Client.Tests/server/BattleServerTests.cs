/*
 * These tests cover battles on the local server, from the ticket to what is booked afterwards. The
 * logged-on client ada and the server come from ServerTest; the client asks for a battle and
 * receives a ticket, and a BattleClient takes the seat and sends orders. Turn is the way to read
 * or change the server's world, and it is used to prepare accounts and to check what a battle left
 * behind.
 */
using System.IO;
using System.Net.Http;
using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Accounts;
using LocalServer.Battles;
using com.stonecrow.common.network;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.missions;
using com.stonecrow.vyr.scenes.battle.logicservice;

namespace Client.Tests.Networking;

public sealed class BattleServerTests : ServerTest
{
    /// <summary>
    /// The order AICommWinPVE wins at once, but only for an account marked as tester; the same
    /// order without that mark is a refused case in the next test. The mark is therefore set before
    /// the battle begins.
    /// </summary>
    [Fact]
    public void AMissionThatIsWonIsBookedAndItsRewardPaidOnce()
    {
        Turn(server, world => world.Accounts[1].IsTester = true);
        using var battle = EnterFirstMission(ada);
        battle.RunTo(5);
        battle.Send(new AICommWinPVE());

        Assert.NotNull(battle.Receive<BattleFinishNotification>().Alliance);
        Assert.True(ada.ReturnFromBattle().Confirm);
        var figures = ada.Receive<PvEBattlePointsMessage>().PveClientStatistics;
        Assert.True(figures is { Win: true, Stars: 3, Credits: > 0 });
        // The result says that the mission has been won once, which the deeds below repeat. A
        // mission counts as no match, so "matches" stays 0.
        Assert.Equal(1, ada.Receive<MissionResultNotification>().Result.Times);
        Turn(server, world =>
        {
            var deeds = world.Accounts[1].Profile.Deeds;
            Assert.Equal((1, 1, 3, 0), (deeds["missions_won"], deeds["days"], deeds["stars"], deeds["matches"]));
        });

        // The same claim is made twice: the first has to pass, the second has to bring an error
        // code and, by the sum below, no money.
        var claim = new JsonObject { ["missionId"] = 0, ["difficult"] = 0 };
        Assert.Null(Ask("GET_MISSION_REWARD", claim).ErrorCode);
        Assert.NotNull(Ask("GET_MISSION_REWARD", claim).ErrorCode);
        // Credits in the client's configuration serve as the balance before the battle. The
        // account must then hold that amount plus the battle's credits, one mission reward and
        // whatever achievements have paid.
        int start = ada.Configuration.CurrentProfile.Credits, reward = ada.Configuration.MissionResults[0].Description.Credits1;
        Turn(server, world => Assert.Equal(start + figures.Credits + reward + GameServerTests.PaidForAchievements(world), world.Accounts[1].Profile.Credits));
    }

    /// <summary>
    /// Each trick is one order, and each must end the battle with the same status and leave no
    /// mission in the profile.
    /// </summary>
    [Theory]
    [InlineData("the testers' button")]
    [InlineData("another side's order")]
    [InlineData("a wrong digest")]
    [InlineData("a tick from the future")]
    public void AMissionThatCantBeBelievedEndsWithoutAReward(string trick)
    {
        using var battle = EnterFirstMission(ada);
        // Send stamps an order with the model's tick. At 51 the model is just past tick 50, for
        // which the wrong digest is given; at 3000 it has run far ahead of a battle that has only
        // just started.
        battle.RunTo(trick == "a tick from the future" ? 3000 : 51);
        // Side 2 is named outright, so Send leaves it alone. In the last case the order itself is
        // plain and only its tick is out of place.
        battle.Send(trick switch
        {
            "the testers' button" => new AICommWinPVE(),
            "another side's order" => new AICommSurrender { SideId = 2 },
            "a wrong digest" => new AICommCRC { Tick = 50, CrcEconomic = 1 },
            _ => new AICommSyncTest(),
        });

        Assert.Equal(BattleFinishNotification.STATUS_MISSION_EXCEPTION, battle.Receive<BattleFinishNotification>().Status);
        Turn(server, world => Assert.Empty(world.Accounts[1].Profile.Missions));
    }

    /// <summary>
    /// Every mission in the dictionary except the one with Id 0 is asked for, and each has to be
    /// refused.
    /// </summary>
    [Fact]
    public void OnlyTheOwnCampaignsOpenMissionsStart()
    {
        foreach (var mission in ada.SharedDictionary.Missions.Where(mission => mission.Id != 0))
            Assert.False(ada.Ask<JoinToPvEMissionAnswer>(new JoinToPvEMissionRequest { Mission = mission }).Confirm);
    }

    [Fact]
    public void AMatchHandsOnWhatIsAllowedAndLeavesAReplay()
    {
        using var bob = new LogonClient(server.Port, "bob", 2);
        bob.LogOn();
        List<BattleOutcome> outcomes = [];
        // All accounts become participants, with their index as the last argument. The callback
        // collects one outcome per account when the battle ends.
        Turn(server, world => server.Battles.Start(new BattlePlan(
            world.Content.Battle.Missions.Values.First(mission => mission.Type == MissionDescription.TYPE_PVP), BattleTypes.TRAINING,
            [.. world.Accounts.All.Select((account, index) => new Participant(account.Id, world.Describe(account.Profile), index))], outcomes.Add)));
        GoToBattleNotification adasTicket = ada.Receive<GoToBattleNotification>(), bobsTicket = bob.Receive<GoToBattleNotification>();
        // The port, battle and session are the real ones and only the identifier is made up, so
        // the refusal must rest on the identifier.
        using var stranger = new BattleClient(new GoToBattleNotification
        {
            Port = adasTicket.Port, BattleId = adasTicket.BattleId, BattleSessionId = adasTicket.BattleSessionId,
            Identifier = new PlayerIdentifier(1, 0, "guessed"),
        });
        Assert.False(stranger.Login.Confirm);
        using BattleClient first = new(adasTicket), second = new(bobsTicket);
        second.Receive<AppointStartMessage>();

        AIComm[] forbidden =
        [
            new AICommSurrender { SideId = 1 }, new AICommSquad(), new AICommWinPVE(), new AICommChatMessageSend { ChatStyle = 2 },
            new AICommChatVoiceReportResult { StrInfo = "The system speaks" },
        ];
        // The permitted line goes out last on the same connection. When it comes back, the
        // forbidden orders before it have had their chance, so a single order in the list shows
        // that they were dropped.
        foreach (var order in forbidden.Append(new AICommChatMessageSend { Text = "Good luck", CellX = -1, CellY = -1 }))
            second.Send(order);
        first.FollowUntil(() => first.Orders.Count > 0);
        Assert.Equal("Good luck", Assert.IsType<AICommChatMessageSend>(Assert.Single(first.Orders)).Text);

        // The same ticket is used again while the earlier connection is still open, as after a
        // restart of the client. The new seat begins with a fresh model and must still receive the
        // chat line from before it joined.
        using var restarted = new BattleClient(bobsTicket);
        restarted.FollowUntil(() => restarted.Orders.Count > 0);
        restarted.Send(new AICommSurrender());
        var end = first.Receive<BattleFinishNotification>();
        // Assert.Same compares references, so the message has to lead to the model's own alliance
        // object and not to an equal copy.
        Assert.Same(first.Model.Alliances[0], end.Alliance);

        string address = ada.Ask<BattleReplayAnswer>(new BattleReplayRequest { BattleId = adasTicket.BattleId }).Url;
        var replay = ReplayFile.Read(new ClientByteBuffer(Download(address))).Replay;
        // Two ticks carry commands, that of the chat line and that of the surrender; the dropped
        // orders left no trace in the replay.
        Assert.Equal((end.LastTick, 2), (replay.LastTick, replay.CommandsAtTicks.Count));
        // The outcomes arrive through the server's callback, possibly after the clients have heard
        // of the end, so they are waited for.
        Assert.True(TestClient.WaitUntil(() => outcomes.Count == 2));
        Assert.Equal([(1, true), (2, false)], outcomes.Select(outcome => (outcome.AccountId, outcome.IsWon)));

        // Whoever has fought is less of a beginner, also when it counts for nothing else.
        bob.LogOn();
        Assert.Equal(1, (int)bob.LoginNews["pvp"]!);
    }

    /// <summary>
    /// One real player and 20 participants without an account make 21, too many for the battle to
    /// begin. The player still gets a ticket, but the login must say that the battle is finished,
    /// and he must be able to log on again.
    /// </summary>
    [Fact]
    public void ABattleThatCantBeginLetsItsPlayersGo()
    {
        Turn(server, world =>
        {
            var person = new Participant(1, world.Describe(world.Accounts[1].Profile), 0);
            var tooMany = Enumerable.Repeat(person with { AccountId = null }, 20);
            server.Battles.Start(new BattlePlan(world.Content.Battle.Missions.Values.First(mission => mission.Gai == null),
                BattleTypes.TRAINING, [person, .. tooMany], _ => { }));
        });
        using var battle = new BattleClient(ada.Receive<GoToBattleNotification>());
        Assert.Equal(LoginToBattleAnswer.STATUS_BATTLE_IS_FINISHED, battle.Login.Status);

        using var restarted = new LogonClient(server.Port, "ada");
        restarted.LogOn();
    }

    /// <summary>Without leaving the thread, to which the connections belong.</summary>
    private static byte[] Download(string address)
    {
        using var http = new HttpClient();
        return http.GetByteArrayAsync(address).Result;
    }

    /// <summary>
    /// The steps follow the server's order: join, receive the ticket, report ready, take the seat,
    /// then wait for the start to be appointed. The mission is the first in ada's configuration, so
    /// she must have logged on. The caller disposes the client that is returned.
    /// </summary>
    internal static BattleClient EnterFirstMission(LogonClient ada)
    {
        Assert.True(ada.Ask<JoinToPvEMissionAnswer>(new JoinToPvEMissionRequest { Mission = ada.Configuration.MissionResults[0].Description }).Confirm);
        var ticket = ada.Receive<GoToBattleNotification>();
        ada.Ask<ReadyToBattleAnswer>(new ReadyToBattleRequest());
        var battle = new BattleClient(ticket);
        battle.Receive<AppointStartMessage>();
        return battle;
    }
}
