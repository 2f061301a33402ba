using LocalServer.Transport;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;
using com.stonecrow.vyr.messages.chat;
using Engine;

namespace Client.Tests.Networking;

[Collection("engine")]
public sealed class BotTests : IDisposable
{
    private readonly ConnectorRig rig = new();
    private readonly List<string> factions = [];
    private int chats;

    public void Dispose()
    {
        ClientContext.Clear();
        rig.Dispose();
    }

    [Fact]
    public void Bots_log_on_one_after_another_and_start_anew()
    {
        using var server = new TestServer(AddHandlers);
        ClientConfiguration.BotServerPort = server.Port;
        var parts = new SceneObject("bots");
        parts.SetActive(false);
        var manager = parts.AddComponent<BotManager>();
        manager.m_BotTotalNum = 3;
        parts.SetActive(true);
        rig.Run(1);
        Assert.Single(manager.Bots);
        rig.Run(() => manager.Bots.Count == 3 && manager.Bots.All(bot => bot.GetState() == nameof(IdleState)));
        Assert.Equal((3, 3), (chats, server.ConnectionCount));
        Assert.Equal(["1:2", "2:1", "3:2"], factions.Order());

        foreach (var bot in manager.Bots.Take(2).ToList())
            bot.ChangeState(new IdleState(bot, -2));
        rig.Run(() => manager.Bots[^1].GetID() == 2);
        Assert.Equal([3, 1, 2], manager.Bots.Select(bot => bot.GetID()));
        SceneObject.Destroy(parts);
        rig.Run(1);
        Assert.True(TestClient.WaitUntil(() => server.ConnectionCount == 0));
    }

    private void AddHandlers(MessageHandlers handlers)
    {
        handlers.Register<RegistrationRequest>((connection, request) =>
        {
            lock (factions)
                factions.Add(request.SocialProfile.UserId + ":" + request.FractionId);
            connection.Send(new RegistrationAnswer { Token = "token of " + request.SocialProfile.UserId });
        });
        handlers.Register<LoginRequest>((connection, request) => connection.Send(request.Token == "token of " + request.SocialProfile.UserId
            ? new LoginAnswer { SessionId = connection.OpenSession(), Zipped = [102] }
            : new LoginAnswer { Status = LoginAnswer.STATUS_NOT_VALID_LOGIN }));
        handlers.Register<ClientInfo>((connection, _) =>
        {
            connection.Send(new DeviceQualityConfiguration());
            connection.Send(new GeneralConfiguration { Locales = [], BattleResource = new ResourceInfo("b", false, "1") });
        });
        handlers.Register<ResourceRequest>((connection, request) => connection.Send(new ResourceAnswer { Resource = request.Resource }));
        handlers.Register<OnlineProfileRequest>((connection, _) => connection.Send(new OnlineProfileAnswer()));
        handlers.Register<LoginToChatRequest>((connection, _) =>
        {
            System.Threading.Interlocked.Increment(ref chats);
            connection.Send(new LoginToChatAnswer());
        });
    }
}
