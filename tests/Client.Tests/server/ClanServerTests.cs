/*
 * These tests cover clans on the local server: who may change them, how players apply and join,
 * and what is left after a restart or a lost account file. Four clients log on and are named for
 * the parts they play, though a role such as deputy exists only once a test sets it up. Found
 * creates the clan for the leader, ServerTest.Turn sets up or reads the world, and the requests
 * under test go through Ask. A restart replaces only the server, and the clients log on to it
 * again.
 */
using System.IO;
using System.Text.Json;
using LocalServer;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.clan;
using com.stonecrow.vyr.messages.common;

namespace Client.Tests.Networking;

public sealed class ClanServerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Only the server is replaced on a restart. The clients stay the same objects, which works
    /// because StartServer uses the same port again.
    /// </summary>
    private GameServer server;
    private readonly LogonClient leader, deputy, member, stranger;

    public ClanServerTests()
    {
        server = StartServer();
        var clients = new[] { "ada", "bob", "cyd", "dan" }.Select(name => new LogonClient(server.Port, name)).ToArray();
        (leader, deputy, member, stranger) = (clients[0], clients[1], clients[2], clients[3]);
        // They log on in this order in a fresh folder, so ada, bob, cyd and dan get accounts 1 to
        // 4. The tests use these numbers for Accounts and for file names.
        foreach (var client in clients)
            client.LogOn();
        // New accounts are given the rank and gold that founding and applying ask for. RankIndex
        // counts from one below the rank, hence the - 1.
        ServerTest.Turn(server, world =>
        {
            foreach (int id in new[] { 1, 2, 3, 4 })
                (world.Accounts[id].Profile.RankIndex, world.Accounts[id].Gold) = (Clans.LowestRank - 1, 1000);
        });
    }

    public void Dispose()
    {
        Array.ForEach([leader, deputy, member, stranger], client => client.Dispose());
        server.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Every request that is the leader's alone is made by the deputy, a member and a stranger, and
    /// each must be refused. The clan's record is then compared with its text from before, as a
    /// refusal that still changed something would otherwise go unnoticed.
    /// </summary>
    [Fact]
    public void NobodyDoesToAClanWhatOnlyItsLeaderMay()
    {
        var clan = Found();
        ServerTest.Turn(server, world =>
        {
            var record = world.Clans.Find(clan.Id)!;
            world.Clans.Enter(record, world.Accounts[2].Profile);
            world.Clans.Enter(record, world.Accounts[3].Profile);
            record.Deputy = world.Accounts[2].Profile.Id;
        });
        // The stranger applies so that there is a real call to decide on. The record is read after
        // this, as the application may be part of it.
        Assert.True(stranger.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = clan }).Confirm);
        string before = Read(clan);

        // Each entry makes a fresh request for the client it is given. ConfirmationMessage is the
        // common base of the answers, so one loop can check Confirm on all of them.
        Func<LogonClient, ConfirmationMessage>[] forLeaders =
        [
            client => client.Ask<ClanCallConfirmationAnswer>(new ClanCallConfirmationRequest { Profile = ProfileOf(stranger), DecisionStatus = 1 }),
            client => client.Ask<ClanCallListAnswer>(new ClanCallListRequest()),
            client => client.Ask<ClanRejectAllCallsAnswer>(new ClanRejectAllCallsRequest()),
            client => client.Ask<ClanExcludeAnswer>(new ClanExcludeRequest { Participant = new() { Profile = ProfileOf(member) } }),
            client => client.Ask<ClanAddDeputyAnswer>(new ClanAddDeputyRequest { Profile = ProfileOf(member) }),
            client => client.Ask<ClanRemoveDeputyAnswer>(new ClanRemoveDeputyRequest()),
            client => client.Ask<ClanRightsUpdateAnswer>(new ClanRightsUpdateRequest { Rights = new() { JoinAvailable = true } }),
            client => client.Ask<ClanChangeLeaderAnswer>(new ClanChangeLeaderRequest()),
            client => client.Ask<ClanDismissAnswer>(new ClanDismissRequest()),
            client => client.Ask<ClanSettingsAnswer>(new ClanSettingsRequest()),
            client => client.Ask<ClanCallAvailabilityAnswer>(new ClanCallAvailabilityRequest()),
            client => client.Ask<ClanCallerRankAnswer>(new ClanCallerRankRequest { Rank = 7 }),
            client => client.Ask<ClanDescriptionAnswer>(new ClanDescriptionRequest { Description = "Ours now" }),
            client => client.Ask<ClanChangeEmblemAnswer>(new ClanChangeEmblemRequest { Emblem = clan.Emblem }),
            client => client.Ask<ClanChangeNameAnswer>(new ClanChangeNameRequest { Name = "Day Owls" }),
        ];
        // 15 requests by three clients make 45 refusals.
        foreach (var ask in forLeaders)
            Assert.All([deputy, member, stranger], client => Assert.False(ask(client).Confirm));
        // The deputy is left out here, as the announcement isn't among the things denied to him.
        // The leader in turn can't simply walk out of his clan.
        Assert.All([member, stranger], client => Assert.False(client.Ask<ClanAnnouncementAnswer>(new ClanAnnouncementRequest { Announcement = "Ours now" }).Confirm));
        Assert.False(leader.Ask<ClanLeaveAnswer>(new ClanLeaveRequest()).Confirm);
        Assert.Equal(before, Read(clan));
    }

    /// <summary>
    /// A player may apply to several clans but only once to each. When one accepts him, his other
    /// applications lapse.
    /// </summary>
    [Fact]
    public void AnApplicantFindsOneClanAndIsForgottenByTheOthers()
    {
        var clan = Found();
        Assert.Equal(ClanCreateAnswer.STATUS_PARTICIPATE_IN_OTHER_CLAN, Create(leader, "Day Owls").Status);
        // A room that he holds doesn't hinder him.
        deputy.Ask<IdsCommonAnswer>(new IdsCommonRequest { Command = "ROOM_PVP_OPT", Params = """{"module":1,"missionType":0,"missionId":-1,"random":true}""" });
        var other = Create(deputy, "Day Owls").Clan;
        Assert.True(member.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = clan }).Confirm);
        Assert.Equal(ClanCallAnswer.STATUS_CALLED_ALREADY, member.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = clan }).Status);
        Assert.True(member.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = other }).Confirm);

        // Both leaders send this same request. The first makes him a member, so the second finds
        // that the call has expired.
        var accept = new ClanCallConfirmationRequest { Profile = ProfileOf(member), DecisionStatus = ClanCallConfirmationRequest.STATUS_ACCEPT };
        Assert.True(leader.Ask<ClanCallConfirmationAnswer>(accept).Confirm);
        Assert.Equal(ClanCallConfirmationAnswer.STATUS_CALL_EXPIRED, deputy.Ask<ClanCallConfirmationAnswer>(accept).Status);
        Assert.Equal(clan.Id, member.Receive<ClanCallConfirmationNotification>().Clan.Id);
        // The leader and the new member make two.
        Assert.Equal(2, leader.Ask<ClanParticipantsAnswer>(new ClanParticipantsRequest { Clan = clan }).Participants.Count);

        Assert.True(member.Ask<ClanLeaveAnswer>(new ClanLeaveRequest()).Confirm);
        Assert.Equal(ClanCallAnswer.STATUS_LEFT_CLAN_RECENTLY, member.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = other }).Status);
        // The same request was refused a moment ago for leaving too recently. Changing LeftClan on
        // the server is all that lets it pass now.
        ServerTest.Turn(server, world => world.Accounts[3].Profile.LeftClan = World.Now.AddYears(3));
        Assert.True(member.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = other }).Confirm);

        // The rank is raised after he has applied, so it must be checked again on acceptance. The
        // refused application doesn't stay in the list either.
        Assert.True(deputy.Ask<ClanCallerRankAnswer>(new ClanCallerRankRequest { Rank = 7 }).Confirm);
        Assert.Equal(ClanCallConfirmationAnswer.STATUS_LEVEL_TOO_LOW, deputy.Ask<ClanCallConfirmationAnswer>(accept).Status);
        Assert.Empty(deputy.Ask<ClanCallListAnswer>(new ClanCallListRequest()).Calls);
    }

    [Fact]
    public void AClanAndItsApplicantsOutliveTheServer()
    {
        var clan = Found();
        Assert.True(leader.Ask<ClanAnnouncementAnswer>(new ClanAnnouncementRequest { Announcement = "Tonight" }).Confirm);
        Assert.True(member.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = clan }).Confirm);
        // The clients aren't told of the restart and must log on again before they can ask for
        // anything. What they read then can only come from the saved files.
        server.Dispose();
        server = StartServer();

        leader.LogOn();
        Assert.Equal(clan.Name, leader.Configuration.CurrentProfile.Clan.Name);
        Assert.Equal(("Tonight", 1), (leader.Configuration.ClanConfiguration.Announcement, leader.Configuration.ClanConfiguration.ClanCallCount));
        member.LogOn();
        Assert.Equal(clan.Id, Assert.Single(member.Configuration.ClanConfiguration.ClanCalls).Clan.Id);
    }

    /// <summary>
    /// Accounts 1 and 4, the leader and the applicant, vanish while the server is down. On the next
    /// start the one member left must lead the clan, and the application must be gone with its
    /// sender.
    /// </summary>
    [Fact]
    public void AClanWhoseLeadersFileIsGonePassesToItsHeir()
    {
        var clan = Found();
        ServerTest.Turn(server, world => world.Clans.Enter(world.Clans.Find(clan.Id)!, world.Accounts[3].Profile));
        Assert.True(stranger.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = clan }).Confirm);
        // The files are deleted only once the server is down, or it could save them again.
        server.Dispose();
        foreach (int account in new[] { 1, 4 })
            File.Delete(Path.Combine(folder, "accounts", $"{account}.json"));
        server = StartServer();

        member.LogOn();
        Assert.Equal(ProfileOf(member).Id, member.Configuration.CurrentProfile.Clan.Leader.Id);
        Assert.Empty(member.Ask<ClanCallListAnswer>(new ClanCallListRequest()).Calls);
    }

    /// <summary>
    /// The saved pairing names a player whose file is deleted. The partner must still be able to
    /// log on and keep the league from the pairing.
    /// </summary>
    [Fact]
    public void APlayerWhoseFileIsGoneKeepsNobodyOut()
    {
        server.Dispose();
        // The file is named by the number of whole weeks since Monday, 29 December 1969. For 5
        // January 1970 that is 7 days / 7 = 1.
        int week = (GameDay.Week - new DateTime(1969, 12, 29)).Days / 7, partner = ProfileOf(member).Id;
        // With two dollar signs only double braces insert a value, so the single ones stay as
        // JSON. The server is down while this is written and reads it on the next start.
        File.WriteAllText(Path.Combine(folder, "skirmishes", $"{week}.json"),
            $$"""{ "Format": 2, "Id": {{week}}, "Pairs": [{ "First": 1, "Second": {{partner}}, "League": 1, "Duration": 500 }] }""");
        File.Delete(Path.Combine(folder, "accounts", "1.json"));
        server = StartServer();

        member.LogOn();
        Assert.Equal(1, member.Configuration.CurrentProfile.Rank.League);
    }

    /// <summary>
    /// The name changes while the member is away, and the news has to reach him after his return.
    /// </summary>
    [Fact]
    public void WhoeverWasInABattleLearnsHisClansNewNameWhenHeReturns()
    {
        var clan = Found();
        ServerTest.Turn(server, world =>
        {
            world.Clans.Enter(world.Clans.Find(clan.Id)!, world.Accounts[3].Profile);
            world.Products.Give(world.Accounts[1], 101202, 1);
        });
        // Reporting ready is enough to count as being in a battle here; no seat is taken.
        member.Ask<ReadyToBattleAnswer>(new ReadyToBattleRequest());
        Assert.True(leader.Ask<ClanChangeNameAnswer>(new ClanChangeNameRequest { Name = "Day Owls" }).Confirm);
        Assert.True(member.ReturnFromBattle().Confirm);
        Assert.Equal("Day Owls", member.Receive<ClanHistoryNotification>().History.StrParam1);
    }

    /// <summary>
    /// Only the Id is set, and it comes from the client's configuration, so the client must have
    /// logged on.
    /// </summary>
    private static PublicProfile ProfileOf(LogonClient client) => new() { Id = client.Configuration.CurrentProfile.Id };

    /// <summary>
    /// The answer is returned unchecked, so that a test can also look at a refusal. The emblem
    /// takes the first element of types 0, 1 and 2 from the client's own configuration, and Find
    /// would give null for a type that isn't there.
    /// </summary>
    private static ClanCreateAnswer Create(LogonClient client, string name)
    {
        var elements = client.Configuration.ClanConfiguration.ClanEmblemElements;
        var emblem = new ClanEmblem(elements.Find(one => one.Type == 0), elements.Find(one => one.Type == 1), elements.Find(one => one.Type == 2), 3);
        return client.Ask<ClanCreateAnswer>(new ClanCreateRequest { Name = name, Emblem = emblem });
    }

    private GameServer StartServer() => new(new ServerSettings { Port = 25700, HttpPort = 26700, DataFolder = folder });

    /// <summary>
    /// The founding is checked here, so a test that goes on can rely on having a clan with ada as
    /// its leader.
    /// </summary>
    private PublicClan Found()
    {
        var answer = Create(leader, "Night Owls");
        Assert.True(answer.Confirm);
        return answer.Clan;
    }

    /// <summary>
    /// The record is turned into text within the server's turn, so that it isn't read while it
    /// changes. Text can be kept and compared later, while the record itself would change along
    /// with the clan.
    /// </summary>
    private string Read(PublicClan clan)
    {
        string text = "";
        ServerTest.Turn(server, world => text = JsonSerializer.Serialize(world.Clans.Find(clan.Id)));
        return text;
    }
}
