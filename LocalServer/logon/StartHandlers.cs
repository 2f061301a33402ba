using System.Security.Cryptography;
using System.Text.Json.Nodes;
using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;
using com.stonecrow.vyr.messages.chat;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.special;
using LocalServer.Accounts;
using LocalServer.Content;
using LocalServer.Transport;

namespace LocalServer.Logon;

/// <summary>
/// Gives a client that has logged in all that it needs before it shows the main screen. Clients read
/// one message at a time and drop what they don't expect yet, so nothing may be sent early.
/// </summary>
internal sealed class StartHandlers(ServerContent content, Uri httpAddress)
{
    private readonly UserConfigurations userConfigurations = new(content);

    public void Register(MessageHandlers handlers, Commands commands)
    {
        Register<ClientInfo>(handlers, (player, _) => Configure(player));
        Register<ResourceRequest>(handlers, SendFile);
        Register<OnlineProfileRequest>(handlers, (player, _) => GoOnline(player));
        Register<TimeSyncRequest>(handlers, SendTime);
        Register<LoginToChatRequest>(handlers, (player, _) => OpenChat(player));
        Register<ReadyToActRequest>(handlers, (player, _) => Unlock(player));
        commands.Register("C2S_TREVIK_PARAMS", (_, _) => null);
    }

    private static void Register<TMessage>(MessageHandlers handlers, Action<Player, TMessage> handler)
        where TMessage : Message, new() =>
        handlers.Register<TMessage>((connection, message) =>
        {
            if (connection.Session.Client is Player player)
                handler(player, message);
        });

    private void Configure(Player player)
    {
        player.Send(new DeviceQualityConfiguration { SoundLevel = 1, PoolSize = 500, ZoomMin = 10, ZoomMax = 40 });
        player.Send(new GeneralConfiguration
        {
            Fraction = player.Account.Fraction,
            Locales = content.Localization.Locales,
            LocaleLanguages = content.Profile.Languages,
            BattleResource = content.Dictionaries.Battle.Info,
            SharedBattleResource = content.Dictionaries.Shared.Info,
            ConfederationResource = content.Dictionaries.OfFaction(ChooseProfileRequest.CONFEDERATION).Info,
            ResistanceResource = content.Dictionaries.OfFaction(ChooseProfileRequest.RESISTANCE).Info,
            ResourceRepositories = [],
            AssetBundlesRepositories = [],
            PingHosts = [],
        });
    }

    private void SendFile(Player player, ResourceRequest request) => player.Send(new ResourceAnswer
    {
        Resource = request.Resource,
        // Without data the client knows that there is no such file.
        Data = content.FindFile(request.Resource?.Filename)?.Data,
    });

    private void GoOnline(Player player)
    {
        // Asked again after a broken connection: the answers are on their way.
        if (player.IsOnline)
            return;
        player.IsOnline = true;
        if (!player.IsHeadless)
            content.Dictionaries.Teach(player.Session.SerializationManager, player.Account.Fraction);
        player.Send(new OnlineProfileAnswer());
        player.Send(new ChangeEntityComplex { Messages = [] });
        player.Send(userConfigurations.Create(player.Account));
        player.Send(new IdsCommonAnswer("LOGIN", DescribeLogin(player.Account).ToJsonString()));
    }

    /// <summary>Clients stop reading at the first member that is missing.</summary>
    private JsonObject DescribeLogin(PlayerAccount account) => new()
    {
        ["passedMissionId"] = new JsonArray([.. account.MissionStars.Keys.Select(id => (JsonNode)id)]),
        ["mailUrl"] = new Uri(httpAddress, "mail/").AbsoluteUri,
        ["mailGameId"] = 1,
        ["mailKey"] = RandomNumberGenerator.GetHexString(16),
        ["mailSecret"] = RandomNumberGenerator.GetHexString(16),
        ["buildingTalentPoint"] = 0,
        ["unitTalentPoint"] = 0,
        ["finishNewbie"] = 0,
        ["battlepass"] = "",
        ["totalExpInToday"] = 0,
        ["totalExpInWeek"] = 0,
        ["bindPhoneTime"] = 0,
        ["headFrame"] = 0,
        ["sKirmishOpen"] = false,
        ["rankid"] = 0,
        ["pvp"] = 0,
        ["pv2"] = 0,
        ["friendGift"] = 0,
    };

    private static void SendTime(Player player, TimeSyncRequest request)
    {
        var now = DateTimeOffset.UtcNow;
        player.Send(new TimeSyncAnswer
        {
            RequestId = request.RequestId,
            ReceiveTimestamp = now.ToUnixTimeMilliseconds(),
            SendTimestamp = now.ToUnixTimeMilliseconds(),
            ServerTime = now.UtcDateTime,
        });
    }

    private void OpenChat(Player player) => player.Send(new LoginToChatAnswer
    {
        PrivateParticipants = [],
        Ignored = [],
        Limitations = new ChatLimitations
        {
            Id = 1,
            MessageLength = 200,
            SupportMessageLength = 1000,
            HistoryPartLength = 50,
            ParticipantsAmount = 100,
            PrivateParticipants = 20,
            Rank = content.Profile.ProfileRanks[0],
        },
    });

    private static void Unlock(Player player)
    {
        player.Send(new ReadyToActAnswer());
        player.Send(new ClientUnlockNotification());
    }
}
