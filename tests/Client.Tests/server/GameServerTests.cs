using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net;
using System.Net.Http;
using System.Text.Json;
using System.Threading;
using System.Threading.Tasks;
using LocalServer;
using LocalServer.Accounts;
using com.stonecrow.common.network;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.configuration;
using com.stonecrow.vyr.messages.special;

namespace Client.Tests.Networking;

public sealed class GameServerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void APlayerReachesTheMainScreenAndReturnsAfterARestart()
    {
        int accountId;
        LoginRequest oldLogin;
        using (var server = StartServer())
        using (var client = new LogonClient(LogonClient.FindPort(server.Address, "ada"), "ada", 2))
        {
            client.LogOn();

            var profile = client.Configuration.CurrentProfile;
            accountId = client.Configuration.AccountId;
            Assert.Equal(ConfirmationMessage.STATUS_CONFIRMED, client.Registration.Status);
            Assert.Equal(2, profile.Fraction.Id);
            // What the dictionaries have brought comes no second time.
            Assert.Same(client.SharedDictionary.Levels[0], profile.Level);
            Assert.Same(client.SharedDictionary.ProfileRanks[0], profile.Rank);
            Assert.Equal(200, client.Configuration.MissionResults.First().Description.Id);
            Assert.Equal("Resistance", client.Texts.Text[101]);
            Assert.StartsWith(server.Address.AbsoluteUri, client.LoginNews["mailUrl"]!.GetValue<string>());
            // Commands tell of many features, and each visit has its own.
            Assert.Equal([14, 15, 111, 111, 111, 17, 201, 18, 111, 1302, 51, 70, 1251, 1001, 6052, 1002, 1009, 1003, 1005], client.NumberedTypes.Where(type => type != MessageTypes.COMMON_ANSWER));
            // The other way, too, both ends agree on what needs no repetition.
            var mission = client.Configuration.MissionResults[0].Description;
            Assert.True(client.Ask<JoinToPvEMissionAnswer>(new JoinToPvEMissionRequest { Mission = mission }).Confirm);
            oldLogin = client.CreateLoginRequest();
        }

        using var restarted = StartServer();
        using var returning = new LogonClient(restarted.Port, "ada");
        returning.Connect();
        Assert.Equal(LoginAnswer.STATUS_NOT_VALID_LOGIN, returning.Ask<LoginAnswer>(oldLogin).Status);
        returning.LogOn();
        Assert.Equal(RegistrationAnswer.STATUS_CONFIRMED_RESTORED_ACCOUNT, returning.Registration.Status);
        Assert.Equal(accountId, returning.Configuration.AccountId);
        Assert.Equal(2, returning.Configuration.CurrentProfile.Fraction.Id);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    [InlineData(true, 3)]
    public void ACutAtAnyStepLosesAndRepeatsNothing(bool restoresSession, int delay)
    {
        using var server = StartServer();
        using var proxy = new CuttingProxy(server.Port, []);
        using var whole = new LogonClient(proxy.Port, "ada");
        int steps = 0;
        // The first visit of a day brings news that later ones don't.
        whole.LogOn();
        whole.StepReached = step => steps = step + 1;
        whole.LogOn();

        for (int cut = 0; cut < steps; cut++)
        {
            bool isCut = false;
            using var client = new LogonClient(proxy.Port, "ada") { RestoresSession = restoresSession };
            client.StepReached = step =>
            {
                if (isCut || step != cut)
                    return;
                isCut = true;
                Thread.Sleep(delay);
                proxy.Cut();
            };
            client.LogOn();

            Assert.True(isCut);
            Assert.Equal(whole.NumberedTypes, client.NumberedTypes);
            Assert.Equal(whole.Configuration.CurrentProfile.ToString(), client.Configuration.CurrentProfile.ToString());
            Assert.InRange(client.Attempts, 1, 2);
        }
        Assert.Single(Directory.GetFiles(Path.Combine(folder, "accounts"), "*.json"));
    }

    [Fact]
    public void RefusalsNameTheirReason()
    {
        using var server = StartServer();
        using var client = new LogonClient(server.Port, "ada");
        client.Connect();

        Assert.Equal(RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD, Register(request => request.ProtocolVersion--));
        Assert.Equal(RegistrationAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_NEW, Register(request => request.ProtocolVersion++));
        Assert.Equal(RegistrationAnswer.STATUS_NOT_UNIQUE_ID, Register(request => request.SocialProfile = null));
        Assert.Equal(RegistrationAnswer.STATUS_EXCEPTION, Register(request => request.FractionId = 3));
        Assert.Equal(LoginAnswer.STATUS_NOT_VALID_LOGIN, LogIn(_ => { }));

        client.LogOn();
        Assert.Equal(RegistrationAnswer.STATUS_NOT_UNIQUE_ID, Register(request => request.SocialProfile.AuthCode = "guessed"));
        Assert.Equal(LoginAnswer.STATUS_CLIENT_PROTOCOL_VERSION_TOO_OLD, LogIn(request => request.ProtocolVersion--));
        Assert.Equal(LoginAnswer.STATUS_CLIENT_SERIALIZATION_VERSION_TOO_NEW, LogIn(request => request.SerializationVersion++));
        Assert.Equal(LoginAnswer.STATUS_INAPPROPRIATE_SOCIAL_PROFILE, LogIn(request => request.SocialProfile.UserId = "eve"));

        Assert.Null(client.Ask<ResourceAnswer>(new ResourceRequest { Resource = new ResourceInfo("../accounts/1.json", false, "1") }).Data);
        Assert.False(client.Ask<ChangeNameAnswer>(new ChangeNameRequest { Name = "Eve" }).Confirm);
        var answer = client.Ask<IdsCommonAnswer>(new IdsCommonRequest { Command = "NO_SUCH_COMMAND", Params = "{}" });
        Assert.Equal("NO_SUCH_COMMAND", answer.Command);
        Assert.NotEmpty(answer.ErrorCode);
        foreach (string parameters in new[] { "5", "{}", """{"mailId":5}""", """{"mailId":["x"]}""" })
            Assert.DoesNotContain("could not", client.Ask<IdsCommonAnswer>(new IdsCommonRequest { Command = "DELETE_ONE_MAIL", Params = parameters }).ErrorCode);

        sbyte Register(Action<RegistrationRequest> change)
        {
            var request = client.CreateRegistrationRequest();
            change(request);
            return client.Ask<RegistrationAnswer>(request).Status;
        }

        sbyte LogIn(Action<LoginRequest> change)
        {
            var request = client.CreateLoginRequest();
            change(request);
            return client.Ask<LoginAnswer>(request).Status;
        }
    }

    [Fact]
    public void WhoeverLogsInLastPlays()
    {
        using var server = StartServer();
        using var first = new LogonClient(server.Port, "ada") { RestoresSession = true };
        first.LogOn();
        using var second = new LogonClient(server.Port, "ada");
        second.LogOn();

        var refusal = Assert.Throws<InvalidOperationException>(() => first.Ask<ChangeNameAnswer>(new ChangeNameRequest { Name = "Ada" }));

        Assert.Contains("status " + SessionRestoreAnswer.STATUS_CLIENT_RELOGINED, refusal.Message);
        Assert.False(second.Ask<ChangeNameAnswer>(new ChangeNameRequest { Name = "Ada" }).Confirm);
    }

    [Theory]
    [InlineData("generate_204", 0, HttpStatusCode.NoContent, "")]
    [InlineData("versionCfgAudit/And/audit.xml", 0, HttpStatusCode.OK, "")]
    [InlineData("querySwitch?game_id=1", 0, HttpStatusCode.OK, "[]")]
    [InlineData("checkname", 100, HttpStatusCode.OK, """{"name":""}""")]
    [InlineData("checkname", 70_000, HttpStatusCode.RequestEntityTooLarge, "")]
    [InlineData("..%2f..%2fetc/passwd", 0, HttpStatusCode.NotFound, "")]
    public async Task PagesAreAFixedSet(string page, int bodyLength, HttpStatusCode status, string text)
    {
        using var server = StartServer();
        using var http = new HttpClient { BaseAddress = server.Address };
        var cancellation = TestContext.Current.CancellationToken;

        var answer = bodyLength == 0
            ? await http.GetAsync(page, cancellation)
            : await http.PostAsync(page, new ByteArrayContent(new byte[bodyLength]), cancellation);

        Assert.Equal(status, answer.StatusCode);
        Assert.Equal(text, await answer.Content.ReadAsStringAsync(cancellation));
    }

    [Fact]
    public void ServersSideBySideTakeTheNextPorts()
    {
        string otherFolder = Path.Combine(folder, "other");
        using var server = StartServer();
        using var other = new GameServer(new ServerSettings { Port = server.Port, HttpPort = server.Address.Port, DataFolder = otherFolder });

        Assert.Equal(server.Port, LogonClient.FindPort(server.Address, "ada"));
        Assert.InRange(LogonClient.FindPort(other.Address, "ada"), server.Port + 1, server.Port + 100);
    }

    [Theory]
    [InlineData("\"Profiles\"", "")]
    [InlineData("\"SecretHash\"", "\"SecretHush\"")]
    [InlineData("\"Boosts\": {", "\"Boosts\": null, \"Old\": {")]
    [InlineData("\"Experience\": 0", "\"Experience\": -1")]
    [InlineData("\"Fraction\": 1", "\"Fraction\": 7")]
    public void ADamagedAccountGivesWayToItsCopyOrStopsTheServer(string sound, string damaged)
    {
        string path = Path.Combine(folder, "accounts", "1.json");
        LogOnAnd(world => world.Accounts[1].Gold = 7);
        string text = File.ReadAllText(path).Replace(sound, damaged);

        File.WriteAllText(path, text);
        Assert.Equal(50, LogOnAnd(_ => { }).Gold);
        Assert.Equal(text, File.ReadAllText(path + ".damaged"));

        string war = Path.Combine(folder, "war", "1.json");
        File.WriteAllText(war, "{");
        File.Delete(war + ".previous");
        LogOnAnd(_ => Assert.True(File.Exists(war + ".damaged")));

        File.WriteAllText(path, text);
        File.Delete(path + ".previous");
        Assert.Contains(path, Assert.Throws<InvalidDataException>(StartServer).Message);
        Assert.Equal(text, File.ReadAllText(path));
    }

    [Fact]
    public void AnAccountThatAnotherProgramHoldsIsNotDamaged()
    {
        string path = Path.Combine(folder, "accounts", "1.json");
        LogOnAnd(world => world.Accounts[1].Gold = 7);

        using (File.Open(path, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Contains(path, Assert.Throws<IOException>(StartServer).Message);
        Assert.Equal(7, LogOnAnd(_ => { }).Gold);
    }

    [Fact]
    public void WhatANewerServerHasWrittenIsKept()
    {
        string path = Path.Combine(folder, "accounts", "1.json");
        LogOnAnd(_ => { });
        File.WriteAllText(path, File.ReadAllText(path).Replace("\"Credits\"", "\"Steed\": 5, \"Credits\""));
        LogOnAnd(world => world.Accounts[1].Gold = 7);
        Assert.Contains("\"Steed\": 5", File.ReadAllText(path));

        File.WriteAllText(path, File.ReadAllText(path).Replace("\"Format\": 2", "\"Format\": 3"));
        Assert.Contains("newer server", Assert.Throws<InvalidDataException>(StartServer).Message);
    }

    /// <summary>A folder in the place of a file stops the writing at that point, as a kill would.</summary>
    [Theory]
    [InlineData("journal.next", 50, 50)]
    [InlineData("accounts/1.json.next", 40, 60)]
    [InlineData("accounts/2.json.next", 40, 60)]
    public void TwoPlayersChangeTogetherOrNotAtAll(string obstacle, int giverGold, int receiverGold)
    {
        using (var server = StartServer())
        using (LogonClient giver = new(server.Port, "ada"), receiver = new(server.Port, "bob"))
        {
            giver.LogOn();
            receiver.LogOn();
            Directory.CreateDirectory(Path.Combine(folder, obstacle));
            Record.Exception(() => ServerTest.Turn(server, world =>
            {
                world.Balances.Add(world.Accounts[1], Balance.Gold, -10);
                world.Balances.Add(world.Accounts[2], Balance.Gold, 10);
            }));
            ServerTest.Turn(server, AssertGold);
            ServerTest.Turn(server, world => world.PlayerOf(2)!.Send(new SetAccountGold(-1)));
            Assert.Equal(receiverGold == 50 ? -1 : receiverGold, receiver.Receive<SetAccountGold>().Value);
        }
        Directory.Delete(Path.Combine(folder, obstacle));
        using var restarted = StartServer();
        ServerTest.Turn(restarted, AssertGold);

        void AssertGold(World world) => Assert.Equal((giverGold, receiverGold), (world.Accounts[1].Gold, world.Accounts[2].Gold));
    }

    /// <summary>Network drives report a replacement that has worked as failed.</summary>
    [Fact]
    public void ARefusedTurnDoesNotComeBackOverLaterOnes()
    {
        LogOnAnd(_ => { });
        string obstacle = Path.Combine(folder, "journal.next"), account = Path.Combine("accounts", "1.json");
        byte[] old = File.ReadAllBytes(Path.Combine(folder, account));
        using (var server = StartServer())
        {
            Directory.CreateDirectory(obstacle);
            Assert.ThrowsAny<Exception>(() => ServerTest.Turn(server, world =>
            {
                world.Accounts[1].Gold = 6;
                world.Store.NextId("anything");
            }));
            Directory.Delete(obstacle);
            File.WriteAllText(Path.Combine(folder, "journal"), JsonSerializer.Serialize(new Dictionary<string, byte[]> { [account] = old }));
            ServerTest.Turn(server, world => world.Accounts[1].Gold = 7);
        }
        Assert.Equal(7, LogOnAnd(_ => { }).Gold);
    }

    [Fact]
    public void AHandlerThatThrowsChangesNothingAndRefuses()
    {
        using var server = StartServer();
        using var client = new LogonClient(server.Port, "ada");
        client.Connect();
        client.Token = client.Ask<RegistrationAnswer>(client.CreateRegistrationRequest()).Token;
        Assert.True(client.Connection.LogIn(client.CreateLoginRequest(), out _));
        ServerTest.Turn(server, world => world.Content.Localization.Locales.Clear());

        Assert.False(client.Ask<OnlineProfileAnswer>(new OnlineProfileRequest()).Confirm);
        ServerTest.Turn(server, world => Assert.False(world.PlayerOf(1)!.IsOnline));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatClientsDontSendEndsTheConnection(bool logsOn)
    {
        using var server = StartServer();
        using var client = new LogonClient(server.Port, "ada");
        (logsOn ? (Action)client.LogOn : client.Connect)();

        client.Connection.Network.SessionRestored();
        client.Connection.Network.SendMessageAsync(logsOn
            ? new ChangeEntityComplex { Messages = [] }
            : new BuyGoodsRequest { Goods = new Goods { Id = 9999 } });

        Assert.True(TestClient.WaitUntil(() => server.ConnectionCount == 0));
    }

    [Fact]
    public void ALogoutEndsTheSessionAndEachLogOnHasItsOwnToken()
    {
        using var server = StartServer();
        using var client = new LogonClient(server.Port, "ada");
        client.LogOn();
        var oldLogin = client.CreateLoginRequest();
        client.Connection.Network.SendMessageAsync(new LogoutRequest());
        Assert.True(TestClient.WaitUntil(() => server.ConnectionCount == 0));
        Assert.Contains("status 1", Assert.Throws<InvalidOperationException>(() => client.Connection.Restore(server.Port)).Message);

        client.LogOn();
        Assert.Equal(LoginAnswer.STATUS_NOT_VALID_LOGIN, client.Ask<LoginAnswer>(oldLogin).Status);
    }

    [Fact]
    public void AnAddressCountsOnlyWhileItsServerHoldsTheData()
    {
        var settings = new ServerSettings { Port = 23300, HttpPort = 24300, DataFolder = folder };
        new GameServer(settings).Dispose();
        using var other = new GameServer(new ServerSettings { Port = 23300, HttpPort = 24300, DataFolder = Path.Combine(folder, "other") });

        Assert.Null(GameServer.FindRunning(settings));
    }

    internal static int PaidForAchievements(World world) => world.Content.Profile.Achievements.SelectMany(achievement => achievement.Levels)
        .Where(level => world.Accounts[1].Profile.PaidAchievements.Contains(level.Id)).Sum(level => level.GiveCredits);

    /// <summary>Starts a server, logs on, changes something and ends the server. Returns what the log-on has brought.</summary>
    private UserConfiguration LogOnAnd(Action<World> change)
    {
        using var server = StartServer();
        using var client = new LogonClient(server.Port, "ada");
        client.LogOn();
        ServerTest.Turn(server, change);
        return client.Configuration;
    }

    private GameServer StartServer() => new(new ServerSettings { Port = 23000, HttpPort = 24000, DataFolder = folder });
}
