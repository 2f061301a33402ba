using LocalServer;
using com.stonecrow;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.common.resources;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;
using com.stonecrow.vyr.messages.special;
using Engine;

namespace Client.Tests.Networking;

/// <summary>The game's own parts meet the server.</summary>
[Collection("engine")]
public sealed class GameServerSceneTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private readonly ConnectorRig rig = new();
    private readonly GameServer server;
    private readonly List<ConnectorStateErrors> outcomes = [];

    public GameServerSceneTests() =>
        server = new GameServer(new ServerSettings { Port = 23000, HttpPort = 24000, DataFolder = folder });

    public void Dispose()
    {
        server.Dispose();
        ClientContext.ResourceManager = null;
        ClientContext.Clear();
        rig.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void BotsReachTheChat()
    {
        ClientConfiguration.BotServerPort = server.Port;
        var bots = Enumerable.Range(1, 5).Select(id => new Bot(id)).ToList();

        rig.Run(() =>
        {
            bots.ForEach(bot => bot.Update());
            return bots.All(bot => bot.GetState() == nameof(IdleState));
        });

        Assert.All(bots, bot => Assert.True(bot.GetNetWork().IsTrueConnected));
        Assert.DoesNotContain(rig.Log.Entries, entry => entry.Level >= DebugLevel.Error && !entry.Message.Contains("was not handled"));
        bots.ForEach(bot => bot.Dispose());
    }

    [Fact]
    public void ConnectionStatesGetWhatTheyAskFor()
    {
        ClientContext.ResourceManager = new SceneObject("resources").AddComponent<ResourceManager>();
        ClientContext.ResourceManager.Initialize(rig.Connector);
        rig.Run(1);

        ClientConfiguration.ConnectivityCheckUrl = new Uri(server.Address, "generate_204").AbsoluteUri;
        Complete(done => new CSCheckInternetAvailable(_ => done()));
        Complete(done => new CSEstablishConnection(
            new NetworkAddress("127.0.0.1", server.Port), true, true, 1, done, (error, _) => outcomes.Add(error)));
        var identity = new SocialProfileExt { Type = 5, UserId = "ada" };
        var registration = Ask<RegistrationAnswer>(
            new RegistrationRequest { ProtocolVersion = ReleaseProtocol.PROTOCOL_VERSION, FractionId = 1, SocialProfile = identity });
        Assert.True(rig.Client.LogIn(new LoginRequest
        {
            ProtocolVersion = ReleaseProtocol.PROTOCOL_VERSION,
            SerializationVersion = rig.Network.SerializationManager.Context.Version,
            Token = registration.Token,
        }, out _));

        Ask<DeviceQualityConfiguration>(new ClientInfo());
        Assert.True(rig.Client.TryReceive<GeneralConfiguration>(out var configuration));
        var battle = Load<BattleBaseDictionary>(configuration.BattleResource);
        Load<SharedBaseDictionary>(configuration.SharedBattleResource);
        Load<BaseDictionary>(configuration.ConfederationResource);
        Ask<OnlineProfileAnswer>(new OnlineProfileRequest());
        Assert.True(rig.Client.TryReceive<UserConfiguration>(out var user));
        Assert.Same(battle.Fractions[0], user.CurrentProfile.Fraction);
        Complete(done => new CSOnceOnlyTimeSynchronizer(true, done, outcomes.Add));
    }

    private TAnswer Ask<TAnswer>(Message request) where TAnswer : Message
    {
        rig.Network.SendMessageAsync(request);
        Assert.True(rig.Client.TryReceive<TAnswer>(out var answer));
        return answer;
    }

    private T Load<T>(ResourceInfo resource) where T : class, StoneCrowSerializable
    {
        T? loaded = null;
        Complete(done => new Loader<T>(resource, result => loaded = result, done, outcomes.Add));
        return loaded!;
    }

    private void Complete(Func<Action, AbstractConnectorState> create)
    {
        outcomes.Clear();
        rig.Add(create(() => outcomes.Add(ConnectorStateErrors.Success)));
        rig.Run(() => outcomes.Count > 0);
        Assert.Equal([ConnectorStateErrors.Success], outcomes);
    }

    private sealed class Loader<T>(ResourceInfo resource, Action<T> take, Action onCompleted, RequestFailedDelegate onFailed)
        : CSAbstractSerializableResourceLoader<T>(resource, ResourceCategory.BaseDictionary, onCompleted, onFailed)
        where T : class, StoneCrowSerializable
    {
        protected override void OnApplicationPauseEvent()
        {
        }

        protected override ConnectorStateErrors DoResourceLoaded(LoadResourceResult result, T resource)
        {
            take(resource);
            return ConnectorStateErrors.Success;
        }
    }
}
