/*
 * Checks that results, ranks, prizes and wars are booked and paid once, even if the server ends,
 * the disk fails or a client lies in between. Each test has one data folder, on which Start, Stop
 * and Restart run one server after another; what a new server knows of the old one comes from
 * there. Restart also replaces ada, so her Greetings and Configuration are those of the latest
 * logon. Keep writes records of past events while no server runs, and the next start has to settle
 * them. Tell and WaitUntil make a test wait for what the server does without an answer.
 */
using System.Collections.Concurrent;
using System.IO;
using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Accounts;
using LocalServer.Battles;
using com.stonecrow.common.network;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.clan;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.levels;
using com.stonecrow.vyr.messages.missions;

namespace Client.Tests.Networking;

/// <summary>What is paid, and that it is paid once whatever ends in between.</summary>
public sealed class RewardServerTests : IDisposable
{
    /// <summary>
    /// Outlives the single servers and is deleted only after the last one has stopped.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private GameServer server = null!;
    private LogonClient ada = null!;

    public RewardServerTests() => Start();

    /// <summary>
    /// Read anew at each use: it shows what has reached the disk, not what the server has in
    /// memory.
    /// </summary>
    private string AccountFile => File.ReadAllText(Path.Combine(folder, "accounts", "1.json"));

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void AResultWaitsOverRestartsUntilItsWindowIsClosed()
    {
        int before = ada.Configuration.CurrentProfile.Credits;
        WinFirstMission();

        // Nobody closes the window in the first round, so the second start has to show it again,
        // with the credits unchanged.
        for (int restart = 0; restart < 2; restart++)
        {
            Restart();
            var figures = Assert.Single(ada.Greetings.OfType<PvEBattlePointsMessage>()).PveClientStatistics;
            Assert.True(figures is { Win: true, Credits: > 0 });
            // Achievements won with the mission pay too and are counted in, so a result paid twice
            // would show.
            ServerTest.Turn(server, world =>
                Assert.Equal(before + figures.Credits + GameServerTests.PaidForAchievements(world), ada.Configuration.CurrentProfile.Credits));
        }
        // This closes the window; the next start has nothing left to show.
        Tell(new NotificationAnswer());
        Restart();
        Assert.Empty(ada.Greetings.OfType<PvEBattlePointsMessage>());
    }

    [Fact]
    public void WhoGoesFromAResultStraightIntoABattleHasSeenIt()
    {
        WinFirstMission();
        Restart();
        Assert.Single(ada.Greetings.OfType<PvEBattlePointsMessage>());

        // Ada leaves without having answered the window. Entering the battle alone has to count as
        // having seen it.
        using (BattleServerTests.EnterFirstMission(ada))
            ada.Dispose();

        // The server saves in its own time, so the test waits until the list on disk is empty.
        Assert.True(TestClient.WaitUntil(() => AccountFile.Contains("\"UnseenResults\": []")));
    }

    [Fact]
    public void AResultIsBookedOnceTheDiskHasRoomAgain()
    {
        // Files are written under these names first, so a folder of the same name stops the
        // writing.
        string[] obstacles = ["journal.next", "accounts/1.json.next"];
        using (var battle = BattleServerTests.EnterFirstMission(ada))
        {
            Array.ForEach(obstacles, name => Directory.CreateDirectory(Path.Combine(folder, name)));
            battle.Send(new AICommSurrender());
            battle.Receive<BattleFinishNotification>();
        }
        // The player has been told the end, but the outcome can't be saved, and the battle still
        // waits to be booked.
        ServerTest.Turn(server, _ => Assert.True(server.Battles.AwaitsSomebody));
        Array.ForEach(obstacles, name => Directory.Delete(Path.Combine(folder, name)));
        // A line break after the bracket means a list with something in it: the result was booked
        // without a new request.
        Assert.True(TestClient.WaitUntil(() => AccountFile.Contains("\"UnseenResults\": [\n")));
    }

    [Fact]
    public void AMatchThatEndsWithItsServerIsLost()
    {
        // Started directly, without a search for an opponent: ada on side 0 against a computer,
        // which has no account id, on side 1.
        ServerTest.Turn(server, world => server.Battles.Start(new BattlePlan(
            world.Content.Battle.Missions.Values.First(mission => mission.Type == MissionDescription.TYPE_PVP), BattleTypes.RANDOM,
            [new(1, world.Describe(world.Accounts[1].Profile), 0), new(null, world.Describe(world.Commanders.All[0]), 1)], _ => { })));
        // Waits for the battle to begin, so that the server ends in the middle of it.
        using (var battle = new BattleClient(ada.Receive<GoToBattleNotification>()))
            battle.Receive<AppointStartMessage>();

        Restart();
        Assert.Single(ada.Greetings.OfType<TextMessageNotification>());
        // Counted as a match, but not as a win.
        ServerTest.Turn(server, world => Assert.Equal((1, 0), (world.Accounts[1].Profile.Matches, world.Accounts[1].Profile.MatchWins)));
        Restart();
        // Still 1 after another start, so the lost match isn't booked again.
        Assert.Equal(1, (int)ada.LoginNews["pvp"]!);
    }

    /// <summary>
    /// The first one's friend wins, the second's cheats, and the third's still fights when the server ends. Ada gives up beside the first
    /// two, and has lost; but her list names who has won, as soon as somebody has.
    /// </summary>
    [Fact]
    public void WhoeverIsBeatenIsBookedOnceWithHisTeam()
    {
        ConcurrentBag<(int Account, bool IsWon)> booked = [];
        // Ada has account 1, so these six get 2 to 7 in the order of their logons, and each name
        // carries its account id.
        List<LogonClient> players = [.. Enumerable.Range(2, 6).Select(number => new LogonClient(server.Port, $"player {number}"))];
        players.ForEach(player => player.LogOn());
        // The first of each team is the one to be beaten. Ada is the third in the first team.
        foreach (int[] team in new int[][] { [2, 3, 1], [4, 5], [6, 7] })
            StartCooperative(team, outcome => booked.Add((outcome.AccountId, outcome.IsWon)));
        using var adas = new BattleClient(ada.Receive<GoToBattleNotification>());
        var seats = players.ConvertAll(player => new BattleClient(player.Receive<GoToBattleNotification>()));
        // Seats stand in the order of accounts 2 to 7: the beaten are 2, 4 and 6, their friends 3,
        // 5 and 7.
        var (beaten, friends) = (seats.Where((_, index) => index % 2 == 0).ToList(), seats.Where((_, index) => index % 2 > 0).ToList());
        foreach (var seat in beaten)
        {
            // The headquarters has to be in the client's model before its id can be sent.
            seat.FollowUntil(() => seat.Model.Sides[1].Hqs.Count > 0);
            seat.Send(new AICommBuildingRemove { Bu = seat.Model.Sides[1].Hqs[0].Id });
        }
        adas.Send(new AICommSurrender());
        foreach (var seat in beaten.Append(adas))
            seat.Receive<BattleFinishNotification>();
        // The three beaten have their finish message but aren't booked while a friend fights on.
        // Ada, who surrendered, is booked at once.
        ServerTest.Turn(server, _ => Assert.Equal([(1, false)], booked));
        Assert.Equal(0, ada.Ask<BattleListAnswer>(new BattleListRequest()).Battles[0].Player1.Stars);

        // Account 3 is in the first battle. Giving up the computer's seat there, side 2 of
        // alliance 1, makes accounts 2 and 3 win; it is posted so that the battle does it itself.
        var battle = server.Battles.BattleOf(3)!;
        battle.Post(() => battle.GiveUp(new Seat(battle, 0, 0, sideId: 2, alliance: 1)));
        // From account 5, with a checksum that doesn't match the battle: he and account 4 lose.
        friends[1].Send(new AICommCRC { Tick = 50, CrcEconomic = 1 });
        // Ada, 2 and 3 from the first battle, 4 and 5 from the second.
        Assert.True(TestClient.WaitUntil(() => booked.Count == 5));
        // Her list names the winner now, though she was booked as beaten before.
        Assert.Equal(1, ada.Ask<BattleListAnswer>(new BattleListRequest()).Battles[0].Player1.Stars);
        Restart();
        // The end of the server books 6, who was already beaten, but not 7, who still fought.
        // Sorting makes the order of booking irrelevant, and a double booking would show as an
        // extra entry.
        Assert.Equal([(1, false), (2, true), (3, true), (4, false), (5, false), (6, false)], booked.Order());
        seats.ForEach(seat => seat.Dispose());
        players.ForEach(player => player.Dispose());
    }

    [Fact]
    public void ARankIsReachedOnceWhenItsWindowIsClosed()
    {
        int before = ada.Configuration.CurrentProfile.Credits;
        ProfileRank second = null!;
        ServerTest.Turn(server, world =>
        {
            second = world.Content.Profile.ProfileRanks[1];
            // Exactly the stars that the second rank asks for.
            world.Balances.Add(world.Accounts[1], Balance.Stars, second.Stars);
        });

        Restart();
        Assert.Single(ada.Greetings.OfType<NextProfileRankNotification>());
        // The window is shown, but its credits aren't paid before it is closed.
        Assert.Equal(before, ada.Configuration.CurrentProfile.Credits);
        Tell(new NotificationAnswer());
        // A second answer finds no window and must not pay again.
        Tell(new NotificationAnswer());
        Restart();
        Assert.Empty(ada.Greetings.OfType<NextProfileRankNotification>());
        Assert.Equal((second.Id, before + second.GiveC), (ada.Configuration.CurrentProfile.Rank.Id, ada.Configuration.CurrentProfile.Credits));
    }

    [Fact]
    public void WindowsComeOneByOneAndAgainUntilTheyAreClosed()
    {
        int before = ada.Configuration.Gold;
        ServerTest.Turn(server, world =>
        {
            // No description is registered for this kind, so it can't be shown. It must not hold
            // up the prizes behind it and stays in the file.
            world.Popups.Add(world.Accounts[1].Profile, "of another build", "?");
            for (int gold = 1; gold <= 3; gold++)
            {
                // The window and the gold are separate: the window only tells, and the balance is
                // booked at once.
                world.Popups.Add(world.Accounts[1].Profile, "prize", gold);
                world.Balances.Add(world.Accounts[1], Balance.Gold, gold);
            }
        });
        Assert.Equal("1", ada.Receive<RewardNotificationMessage>().String1);
        Tell(new NotificationAnswer());
        Assert.Equal("2", ada.Receive<RewardNotificationMessage>().String1);

        Restart();
        // The second prize was shown but not closed, so it comes again, alone and before the
        // third.
        Assert.Equal("2", Assert.Single(ada.Greetings.OfType<RewardNotificationMessage>()).String1);
        // Either kind of answer closes the window that is open.
        Tell(new TextMessageAnswer());
        Assert.Equal("3", ada.Receive<RewardNotificationMessage>().String1);
        Tell(new NotificationAnswer());
        Restart();
        Assert.Empty(ada.Greetings.OfType<RewardNotificationMessage>());
        // 1 + 2 + 3, whatever was shown twice.
        Assert.Equal(before + 6, ada.Configuration.Gold);
        Assert.Contains("of another build", AccountFile);
    }

    /// <summary>The request names its player, but only his own session has the keys.</summary>
    [Fact]
    public void LettersAreOnlyForWhoHasSigned()
    {
        File.WriteAllText(Path.Combine(folder, "letters.json"), $$"""[{ "Id": 7, "Title": "Hello", "Text": "", "From": "{{World.Now:O}}" }]""");
        var (key, secret) = ("", "");
        // The keys belong to the session of the logged-on player, so they are taken from the
        // running server.
        ServerTest.Turn(server, world => (key, secret) = (world.PlayerOf(1)!.MailKey, world.PlayerOf(1)!.MailSecret));
        Assert.Equal("Hello", (string?)AskForLetters(key, secret)["data"]![0]!["title"]);
        // A wrong key spoils the signature, and a wrong secret the encryption. Each alone is
        // enough to be refused.
        Assert.ThrowsAny<Exception>(() => AskForLetters("another", secret));
        Assert.ThrowsAny<Exception>(() => AskForLetters(key, "another"));
    }

    [Fact]
    public void WhatAClientClaimsForItselfChangesNothing()
    {
        string before = AccountFile;
        var mission = ada.Configuration.MissionResults[0].Description;

        Tell(new DebugPvPWinRequest());
        Assert.NotNull(ada.Ask<IdsCommonAnswer>(new IdsCommonRequest { Command = "GET_MISSION_REWARD", Params = """{"missionId":0,"difficult":0}""" }).ErrorCode);
        // A result such as the server itself would send, here sent by the client.
        ada.Connection.Network.SendMessageAsync(new PvEBattlePointsMessage { Description = mission, PveClientStatistics = new() { Win = true, Stars = 3, Credits = 999 } });

        Assert.False(ada.Connection.TryReceive(out MissionResultNotification _));
        // The whole file is compared, so a change in any saved value would show.
        ServerTest.Turn(server, _ => Assert.Equal(before, AccountFile));
    }

    [Theory]
    [InlineData(1, JoinToPvEMissionAnswer.STATUS_EPISODE_IS_LOCKED)]
    [InlineData(WonMission.AllStars, JoinToPvEMissionAnswer.STATUS_CONFIRMED)]
    public void TheSecondRegionOpensForStars(int starsOfEach, sbyte status)
    {
        MissionDescription next = null!;
        ServerTest.Turn(server, world =>
        {
            var episodes = world.Content.Profile.Episodes.FindAll(episode => episode.Fraction.Id == Fraction.CONFEDERATION_ID);
            // Fills in each mission of the first region with the same stars, without fighting. One
            // star each leaves the second region locked.
            episodes[0].Missions.ForEach(mission => world.Accounts[1].Profile.Missions[mission.Id] = new() { Stars = starsOfEach, Times = 1 });
            next = episodes[1].Missions[0];
        });

        var known = ada.SharedDictionary.Missions.First(mission => mission.Id == next.Id);
        Assert.Equal(status, ada.Ask<JoinToPvEMissionAnswer>(new JoinToPvEMissionRequest { Mission = known }).Status);
    }

    [Theory]
    [InlineData(10, false)]
    [InlineData(40, true)]
    public void ATurnsRegionGoesToTheAttackerWhoLeadsAtItsEnd(int points, bool isTaken)
    {
        const int Clan = 1;
        ServerTest.Turn(server, world => world.Clans.Enter(world.Clans.Find(Clan)!, world.Accounts[1].Profile));
        var first = ada.Configuration.WorldWarConfiguration.Turn;
        // The turn ended a minute ago, so the new server has to settle it at its start. Ada's clan
        // leads the other by 10 to 5.
        Restart(() => Keep("war", 1, new()
        {
            ["Finished"] = World.Now.AddMinutes(-1),
            ["Points"] = new JsonObject { ["1"] = points },
            ["ClanPoints"] = new JsonObject { ["2"] = 5, [$"{Clan}"] = 10 },
        }));

        var war = ada.Configuration.WorldWarConfiguration;
        // With 10 points the region stays with its owner; with 40 it goes to the attacker.
        Assert.Equal(isTaken, first.Attacker.Id == war.Regions[first.Region.Id].Owner.Id);
        // The second turn has begun over region 2, with the scores back at zero.
        Assert.Equal((2, 2, 0, 0), (war.Turn.Id, war.Turn.Region.Id, war.Turn.ScoreConfederation + war.Turn.ScoreResistance, war.ScoreProfile));
        Assert.True(war.Turn.Finished > World.Now);
        // The clan's lead counts for its bonus whether or not the region was taken.
        Assert.Equal(1, Assert.Single(ada.Greetings.OfType<WorldWarBonusNotification>()).ClanRegions);
    }

    /// <summary>The top league has two commanders of the computer's, so that everybody is among its first three.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(10, true)]
    public void ATournamentPaysNobodyWithoutPoints(int points, bool isPaid)
    {
        int gold = ada.Configuration.Gold;
        ServerTest.Turn(server, world => world.Accounts[1].Profile.RankIndex = world.Content.Profile.ProfileRanks.Count - 1);
        // Filed under yesterday, so that the day is over when the server starts.
        Restart(() => Keep("tournaments", LocalServer.Matches.TournamentDay.IdOfToday - 1, new()
        {
            ["Entrants"] = new JsonArray(new JsonObject { ["Profile"] = 1, ["Battles"] = 1, ["Points"] = points }),
        }));
        // One more start, so that the payment has to be read back from the disk.
        Restart();

        Assert.Equal((isPaid, isPaid), (ada.Configuration.Gold > gold, ada.Configuration.CurrentProfile.Medals.Count > 0));
    }

    [Fact]
    public void LastWeeksContestPaysEachPlaceOnce()
    {
        var (contest, before) = (ada.Configuration.SkirmishUserConfiguration.Info, ada.Configuration.Gold);
        Restart(() =>
        {
            // A shorter time is better: 800 puts 3 and 4 first, and 900 puts ada and 2 second. Her
            // slower 1000 with 3 must not pay her another place.
            Keep("skirmishes", contest.Id - 1, new() { ["Pairs"] = new JsonArray(Pair(1, 2, 900), Pair(3, 4, 800), Pair(1, 3, 1000)) });
            // An older contest without ada, which must add nothing to her gold.
            Keep("skirmishes", contest.Id - 2, new() { ["Pairs"] = new JsonArray(Pair(3, 4, 800)) });
            // A start that fails half way pays nothing, or the medal would be missing for good.
            using (File.Open(Directory.GetFiles(Path.Combine(folder, "tournaments"), "*.json")[0], FileMode.Open, FileAccess.Read, FileShare.None))
                Assert.Throws<IOException>(Start);
        });
        // The start within the first Restart has paid; this one must not pay again.
        Restart();

        Assert.Equal(before + contest.Leagues[1].Prizes[1].Gold, ada.Configuration.Gold);
        Assert.Single(ada.Configuration.CurrentProfile.Medals);

        static JsonObject Pair(int first, int second, int ticks) => new() { ["First"] = first, ["Second"] = second, ["League"] = 1, ["Duration"] = ticks };
    }

    /// <summary>Against one computer, whose side is the second.</summary>
    private void StartCooperative(int[] team, Action<BattleOutcome> book) => ServerTest.Turn(server, world =>
    {
        var persons = team.Select(id => new Participant(id, world.Describe(world.Accounts[id].Profile), 0)).ToList();
        // Put in second place, so for the team 2, 3, 1 the sides are 2, the computer, 3 and 1.
        persons.Insert(1, new Participant(null, world.Describe(world.Commanders.All[0]), 1));
        server.Battles.Start(new BattlePlan(
            world.Content.Battle.Missions.Values.First(mission => mission.Type == MissionDescription.TYPE_PVP_SKIRMISH), BattleTypes.SKIRMISH, persons, book));
    });

    private JsonNode AskForLetters(string key, string secret)
    {
        var parameters = new JsonObject { ["gameId"] = "1", ["roleId"] = "1" };
        // The signed text has to repeat the values of the parameters exactly, with the session's
        // key at its end.
        parameters["wssign"] = Utils.GetStringMd5("gameId=1&roleId=1&key=" + key);
        // Encrypted after the signature is added, so the signature travels inside. Only roleId is
        // also sent in the clear.
        string text = Convert.ToHexStringLower(Utils.XXteaEncrypt(parameters.ToJsonString(), secret)!);
        return LogonClient.Post(new Uri(server.Address, "mail/get").AbsoluteUri, new JsonObject { ["roleId"] = "1", ["params"] = text });
    }

    private void Start()
    {
        // The ports are fixed, so the server before has to be gone; Restart stops it first.
        server = new GameServer(new ServerSettings { Port = 23900, HttpPort = 24900, DataFolder = folder });
        // Registered anew with each server, and before ada logs on, because her greeting may
        // already contain a prize.
        ServerTest.Turn(server, world => world.Popups.Describe<int>("prize", (_, gold) => new RewardNotificationMessage { String1 = $"{gold}" }));
        ada = new LogonClient(server.Port, "ada");
        ada.LogOn();
    }

    private void Stop()
    {
        ada.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Whatever meanwhile does to the files happens while no server has them open, and the next
    /// start reads it.
    /// </summary>
    private void Restart(Action? meanwhile = null)
    {
        Stop();
        meanwhile?.Invoke();
        Start();
    }

    /// <summary>
    /// Format and Id are filled in here, and the file is named after the id. The table's folder has
    /// to exist already.
    /// </summary>
    private void Keep(string table, int id, JsonObject record)
    {
        (record["Format"], record["Id"]) = (LocalServer.Storage.StoredRecord.CurrentFormat, id);
        File.WriteAllText(Path.Combine(folder, table, $"{id}.json"), record.ToJsonString());
    }

    /// <summary>Returns when the server has taken a message that it doesn't answer.</summary>
    private void Tell(Message message)
    {
        // The command after it is sent on the same connection and does get an answer; once that is
        // here, the message before it has been taken.
        ada.Connection.Network.SendMessageAsync(message);
        ada.Ask<IdsCommonAnswer>(new IdsCommonRequest { Command = "GET_PASS_MISSION" });
    }

    private void WinFirstMission()
    {
        // Has to come before the battle, in which ada sends AICommWinPVE to win outright.
        ServerTest.Turn(server, world => world.Accounts[1].IsTester = true);
        using var battle = BattleServerTests.EnterFirstMission(ada);
        battle.RunTo(5);
        battle.Send(new AICommWinPVE());
        battle.Receive<BattleFinishNotification>();
        // The finish message can come before the account is saved. Waiting here lets callers
        // restart or read the file with the win in it.
        Assert.True(TestClient.WaitUntil(() => AccountFile.Contains("\"Times\": 1")));
    }
}
