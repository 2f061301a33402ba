using System.Security.Cryptography;
using com.stonecrow.vyr.messages.authorization;
using com.stonecrow.vyr.messages.special;

namespace LocalServer.Logon;

/// <summary>
/// Gives a client that has logged in all that it needs before it shows the main screen. Clients read
/// one message at a time and drop what they don't expect yet, so nothing may be sent early.
/// </summary>
internal sealed class StartHandlers(World world)
{
    private readonly ServerContent content = world.Content;
    private readonly UserConfigurations userConfigurations = new(world);

    public void Register(Requests requests)
    {
        requests.Take<ClientInfo>((player, _) => Configure(player));
        requests.Take<ResourceRequest>(SendFile);
        requests.Take<OnlineProfileRequest>((player, _) => GoOnline(player));
        requests.Handle<TimeSyncRequest, TimeSyncAnswer>((_, request) => TellTime(request, GameClock.UtcNow));
        requests.Command("C2S_TREVIK_PARAMS", (_, _) => null);
    }

    public static TimeSyncAnswer TellTime(TimeSyncRequest request, DateTimeOffset now) => new()
    {
        RequestId = request.RequestId,
        ReceiveTimestamp = now.ToUnixTimeMilliseconds(),
        SendTimestamp = now.ToUnixTimeMilliseconds(),
        ServerTime = now.UtcDateTime,
    };

    private void Configure(Player player)
    {
        player.Send(new DeviceQualityConfiguration { SoundLevel = 1, PoolSize = 500, ZoomMin = 10, ZoomMax = 40 });
        player.Send(new GeneralConfiguration
        {
            Fraction = player.Profile.Fraction,
            Locales = content.Localization.Locales,
            LocaleLanguages = content.Profile.Languages,
            BattleResource = content.Dictionaries.Battle.Info,
            SharedBattleResource = content.Dictionaries.Shared.Info,
            ConfederationResource = content.Dictionaries.OfFaction(ChooseProfileRequest.CONFEDERATION).Info,
            ResistanceResource = content.Dictionaries.OfFaction(ChooseProfileRequest.RESISTANCE).Info,
            ResourceRepositories = [],
            AssetBundlesRepositories = [world.Address + Platform.OperatorPages.BundlesFolder],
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
        world.WhenSaved(() => player.IsOnline = true);
        if (!player.IsHeadless)
            content.Dictionaries.Teach(player.Session.SerializationManager, player.Profile.Fraction);
        player.Send(new OnlineProfileAnswer());
        player.Send(content.Research.Figures.Describe(player.Profile.FinishResearch(), player.Profile.Upgrades));
        player.Send(world.Configure(player.Account, userConfigurations.Create(player.Account)));
        player.Push("LOGIN", world.DescribeLogin(player.Account, DescribeLogin(player.Account)));
    }

    /// <summary>Clients stop reading at the first member that is missing.</summary>
    private JsonObject DescribeLogin(PlayerAccount account) => new()
    {
        ["passedMissionId"] = new JsonArray([.. account.Profile.Missions.Keys.Select(id => (JsonNode)id)]),
        ["mailUrl"] = new Uri(world.Address, "mail/").AbsoluteUri,
        ["mailGameId"] = 1,
        ["mailKey"] = RandomNumberGenerator.GetHexString(16),
        ["mailSecret"] = RandomNumberGenerator.GetHexString(16),
        ["finishNewbie"] = account.GuideStep,
        ["battlepass"] = "",
        ["totalExpInToday"] = 0,
        ["totalExpInWeek"] = 0,
        ["bindPhoneTime"] = account.PhoneBound,
        ["phone"] = account.Phone,
        ["headFrame"] = 0,
        ["sKirmishOpen"] = true,
        ["rankid"] = 0,
        // Clients show their hints for beginners by these two.
        ["pvp"] = account.Profile.Matches + account.Profile.Trainings,
        ["pv2"] = account.Profile.SkirmishBattles + account.Profile.Trainings,
        ["friendGift"] = 0,
        ["obOpen"] = account.MayBeWatched,
    };
}
