/*
 * Fills the static battle context for a server battle, a local battle or a replay, so that the
 * next scene can read everything from there. Each of the three entry methods sets who is watching,
 * turns the source data into a ClientBattleDescription, initializes the context with it, and then
 * adds times, ids and map data. A server battle is also saved for resumption, together with a few
 * premium and sale values. Those values are read back when a battle is resumed without the main
 * server.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>How the other scenes hand over a battle before they open the loading scene. Nothing of the battle before stays.</summary>
public static class BattleInitializeHelper
{
    /// <summary>
    /// Both are -1 but answer different questions: NoSide means that no side is being followed,
    /// NoAlliance that the identifier belongs to an observer.
    /// </summary>
    private const int NoSide = -1, NoAlliance = -1;

    public static void Initialize(NetworkAddress address, int battleId, string battleSessionId, BattleMissionDescription battleDescription,
        PlayerIdentifier identifier, long startTime, bool isLogoutToLogonScene, long sendRequestTime, bool isBypassingMainServer,
        bool isFastResumptionEnabled, int attemptsCount)
    {
        // Players without a profile are left out here because their Profile.Id is read below;
        // Describe still puts them into the battle description.
        var players = battleDescription.AllianceDescriptions.SelectMany(alliance => alliance.Players).Where(player => player.Profile != null).ToList();
        // A side number above the observer range marks someone who watches a friend. The friend is
        // found by profile id, and if he is not among the players the side falls back to NoSide.
        var isFriendOB = identifier.BattleSideNumber > ClientBattleContext.ObserverSideIdMax;
        var friend = isFriendOB ? players.Find(player => player.Profile.Id == ClientContext.ReplayProfileId) : null;
        SetWatching(identifier.BattleAllianceNumber == NoAlliance, isFriendOB, friend?.SideId ?? NoSide);
        ClientBattleContext.ProfileIds = [.. players.Select(player => player.Profile.Id)];
        ClientBattleContext.InitializePvP(Describe(battleDescription, battleDescription.ExactMission), isBypassingMainServer, isFastResumptionEnabled);
        ClientBattleContext.Statistics.TimeInitiationBattle = sendRequestTime;
        ClientBattleContext.ServerAddress = address;
        ClientBattleContext.BattleId = battleId;
        // The id goes into both contexts, which have to agree.
        ClientBattleContext.BattleSessionId = ClientContext.BattleSessionId = battleSessionId;
        ClientBattleContext.Identifier = identifier;
        ClientBattleContext.ResumptionStartTime = startTime;
        ClientBattleContext.IsLogoutToLogonScene = isLogoutToLogonScene;
        ClientBattleContext.AttemptsCount = attemptsCount;
        ClientBattleContext.IsBattleTask = LuaManager.Instance.CheckIsBattleTask(battleDescription.MissionDescription.Id);
        ClientBattleContext.UnitHealthChanged = false;
        ClientContext.SessionId = identifier.SessionId;
        SetBattleMapInfo(battleDescription.MissionDescription);
        // A battle that bypasses the main server skips the saving, so data stored earlier is not
        // overwritten. In that case the connector of the loading scene calls
        // RestoreResumptionBattleDynamicData.
        if (isBypassingMainServer)
            return;
        // Must come after InitializePvP, as the message types are taken from the context's
        // Network, which is expected to exist here.
        ResumptionBattleInfoUtils.Save(new([.. ClientBattleContext.Network!.Settings.ZippetMessageTypes.Types], address.Ip, address.Port, battleId,
            battleDescription, battleSessionId, identifier, startTime, isFastResumptionEnabled, attemptsCount, AssetBundleUtils.RemoteManifest));
        SaveResumptionBattleDynamicData();
    }

    public static void InitializeWithoutServerPvE(BattleMissionDescription battleDescription, bool isFirstMission, bool isLogoutToLogonScene)
    {
        SetWatching(false, false, NoSide);
        ClientBattleContext.InitializeWithoutServerPvE(Describe(battleDescription, exactMission: false), isFirstMission, isLogoutToLogonScene);
        // No server request started this battle, so the local clock gives the starting moment.
        ClientBattleContext.Statistics.TimeInitiationBattle = Utils.GetMilliTicks();
        ClientBattleContext.IsBattleTask = false;
        SetBattleMapInfo(battleDescription.MissionDescription);
    }

    public static void InitializeReplay(PublicBattleResults battleResults, ClientByteBuffer replayBuffer, long sendRequestTime)
    {
        // Clears both observer flags but writes back the side already in the context, so the
        // caller has to choose the side before calling.
        SetWatching(false, false, ClientBattleContext.ReplaySideId);
        var alliances = battleResults.Alliances.ConvertAll(
            alliance => new ClientBattleAllianceDescription(alliance.AllianceId, alliance.Sides.ConvertAll(Describe)));
        ClientBattleContext.ProfileIds = [.. alliances.SelectMany(alliance => alliance.Players).Select(player => player.Profile!.Id)];
        // Turns seconds into logic ticks: 60 seconds become 60 times LogicTicksPerSecond.
        var duration = battleResults.Duration * LogicThread.LogicTicksPerSecond;
        ClientBattleContext.InitializeReplay(
            new(battleResults.BattleType, isReplay: true, battleResults.Description, exactMission: true, alliances, duration), replayBuffer);
        ClientBattleContext.Statistics.TimeInitiationBattle = sendRequestTime;
        ClientBattleContext.BattleId = battleResults.Id;
        ClientBattleContext.IsBattleTask = false;
        ClientBattleContext.ResumptionStartTime = Utils.GetMilliTicks();
        SetBattleMapInfo(battleResults.Description);
    }

    /// <summary>
    /// The object is replaced, not updated, so a Difficulty set for the map editor does not carry
    /// over.
    /// </summary>
    public static void SetBattleMapInfo(MissionDescription mission) => ClientBattleContext.BattleMapInfo = new()
    {
        MapPrefabFilename = MissionUtils.GetMapPrefabFilename(mission.Map.File),
        MinimapTextureFilename = MissionUtils.GetMinimapFilename(mission.Map.File),
        MapRotation = Util3d.NormalizeAngle360(mission.MapRotation),
        WalkableMapFilename = "",
        GaiFilename = "",
    };

    public static void SaveResumptionBattleDynamicData()
    {
        // Both configurations must be present; if either is null, nothing is written.
        if ((ClientMainContext.PremiumConfiguration, ClientMainContext.SaleConfiguration) is ({ } premium, { } sale))
            ResumptionBattleDynamicDataUtils.Save(new()
            {
                Dt = premium.Dt, ShowEnemy = premium.ShowEnemy, ShowPremium = premium.ShowPremium, FirstPackPurchased = sale.FirstPackPurchased,
            });
    }

    public static void RestoreResumptionBattleDynamicData()
    {
        if (ResumptionBattleDynamicDataUtils.Load() is not { } data)
            return;
        // An existing configuration keeps its other fields; only if there is none is a new one
        // made.
        var premium = ClientMainContext.PremiumConfiguration ??= new();
        (premium.Dt, premium.ShowEnemy, premium.ShowPremium) = (data.Dt, data.ShowEnemy, data.ShowPremium);
        (ClientMainContext.SaleConfiguration ??= new()).FirstPackPurchased = data.FirstPackPurchased;
    }

    /// <summary>
    /// The right side is evaluated before anything is assigned, and the three values change
    /// together, so none is left from the battle before.
    /// </summary>
    private static void SetWatching(bool isOB, bool isFriendOB, int sideId) =>
        (ClientBattleContext.IsOB, ClientBattleContext.IsFriendOB, ClientBattleContext.ReplaySideId) = (isOB, isFriendOB, sideId);

    /// <summary>
    /// ConvertAll picks the Describe overload by element type: Player here, PublicBattleSideResults
    /// for a replay.
    /// </summary>
    private static ClientBattleDescription Describe(BattleMissionDescription battle, bool exactMission) => new(
        battle.BattleType, isReplay: false, battle.MissionDescription, exactMission,
        battle.AllianceDescriptions.ConvertAll(alliance => new ClientBattleAllianceDescription(alliance.Id, alliance.Players.ConvertAll(Describe))),
        duration: 0);

    private static ClientBattlePlayer Describe(Player player)
    {
        // Writes into the profile of the player passed in, so the caller's description changes as
        // well. Without a fraction the profile keeps its own.
        if (player is { Fraction: not null, Profile: not null })
            player.Profile.Fraction = player.Fraction;
        return new(player.SideId, player.Profile, player.User, fractonId: 0);
    }

    /// <summary>With level, rank and clan as they were at the time of the battle.</summary>
    private static ClientBattlePlayer Describe(PublicBattleSideResults side)
    {
        var profile = new PublicProfile(side.Profile) { Level = side.Level, Rank = side.Rank, Clan = side.Clan };
        // With a side chosen, that side is the watched one: ReplaySideId 2 marks side 2. Below 1,
        // as with NoSide, the side of the active profile is marked instead.
        var isWatched = ClientBattleContext.ReplaySideId >= 1 ? side.SideId == ClientBattleContext.ReplaySideId : EntityUtils.IsActiveProfile(profile);
        return new(side.SideId, profile, isWatched, side.FractionId);
    }
}
