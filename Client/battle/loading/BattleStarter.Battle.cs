/*
 * Gets the battle model from one of three sources: a replay log, the content behind DirectBattle,
 * or the info a logon left in ClientBattleContext. BattleInitialize picks the source, sets own
 * side, logger and script on the model and initialises it, except when it resumes from a snapshot.
 * That case is left to BattleInitializeSnapshot, which the loading calls later, once the context
 * has been given the info. Script errors from either initialisation come out of Validate as a
 * BattleStarterException.
 */
namespace com.stonecrow.vyr.scenes.battle.map.ember;

// Where the model comes from, and what it needs before its first tick.
public sealed partial class BattleStarter
{
    private const int GoldOfEditor = 100, CreditsOfEditor = 10_000;

    /// <summary>No bullet of a snapshot flies longer.</summary>
    private const int FlightTicksMax = 600;

    private static InitializationBattleMapInfo MapInfo => ClientBattleContext.BattleMapInfo;

    /// <summary>
    /// Gives null when no alliance holds the id; callers that can't go on without the side use
    /// GetSideById, which throws.
    /// </summary>
    public static BattleSide? FindSide(Battle battle, int id) => battle.Alliances.SelectMany(alliance => alliance.Sides).FirstOrDefault(side => side.Id == id);

    public static BattleSide GetSideById(Battle battle, int id) => FindSide(battle, id) ?? throw new KeyNotFoundException($"Side with id={id} not found");

    private static InitializationBattleInfo BattleInitialize()
    {
        if (MapInfo == null)
            throw new BattleStarterException("Battle map info is null, map can not be loaded!");
        ClientBattleContext.IsBattleReproduction = BattleStartModeHelper.IsReplay || (BattleStartModeHelper.IsMapEditor && ClientBattleContext.IsEditorReplay);
        // Reproduction is tested first, so the editor with IsEditorReplay set reads its log
        // instead of calling LoadBattle.
        var info = ClientBattleContext.IsBattleReproduction ? ReadReplay() : BattleStartModeHelper.IsMapEditor ? LoadBattle() : TakeBattleInfo();
        SCDebug.Debug($"map='{MapInfo.MapPrefabFilename}', minimap='{MapInfo.MinimapTextureFilename}', mapRotation={MapInfo.MapRotation}, "
            + $"difficulty={MapInfo.Difficulty}, walkablemap='{MapInfo.WalkableMapFilename}', gai='{MapInfo.GaiFilename}'");
        var battle = info.Battle;
        battle.OwnSide = GetSideById(battle, info.SideId);
        battle.Logger = new ClientLogicLogger();
        battle.FeaturesForSnapshot = ClientBattleContext.IsFastResumptionEnabled;
        // A script the battle already carries wins over GaiContent; empty content leaves Gai null.
        if (battle.Gai == null && !string.IsNullOrEmpty(info.GaiContent))
            battle.Gai = ScenarioXml.ParseScript(info.GaiContent);
        // A snapshot gets initSnapshot later, in BattleInitializeSnapshot, so init is skipped for
        // it.
        if (!ClientBattleContext.IsResumptionFromSnapshot)
            Validate(battle.init, () => DescribeSides(battle));
        ClientBattleContext.LogicExecutor.GetAICommandLogWriter.SetLogicVersion(battle.Version);
        // Only the editor's reproduction takes its tick from the log: a last tick of 250 gives
        // 250, 0 gives -1. A real replay leaves ResumptionTick as it was.
        if (ClientBattleContext.IsBattleReproduction && !BattleStartModeHelper.IsReplay)
            ClientBattleContext.ResumptionTick = info.ReproductionLastTick > 0 ? info.ReproductionLastTick : -1;
        SCDebug.Debug($"missionId={ClientBattleContext.Description?.Mission.Id ?? -1}, logicVersion={battle.Version}, currentTick={battle.GlobalTick}, "
            + $"resumptionTick={ClientBattleContext.ResumptionTick}, isResumptionFromSnapshot={ClientBattleContext.IsResumptionFromSnapshot}, ownSideId={info.SideId}");
        return info;
    }

    private static InitializationBattleInfo ReadReplay()
    {
        if (!BattleStartModeHelper.IsReplay)
            DirectBattle.LoadConfiguration();
        var info = new InitializationBattleInfo();
        var file = BattleStartModeHelper.IsReplay ? ClientBattleContext.ReplayBuffer! : AICommandLogReader.Open(BattleReplayUtils.CurLogFile);
        // A restart comes here again with the same replay buffer, left wherever the last reading
        // ended; without the rewind the reader would begin there.
        file.Position = 0;
        var reader = new AICommandLogReader(file, info, MapInfo);
        ClientBattleContext.LogicExecutor.SetAICommandLogReader(reader);
        // A ReplaySideId below 1 means no choice, so the first side of the first alliance is
        // watched.
        WatchFrom(info, ClientBattleContext.ReplaySideId >= 1 ? ClientBattleContext.ReplaySideId : info.Battle.Alliances[0].Sides[0].Id);
        List<AIComm> orders = [];
        reader.GetAllCommands(orders);
        // Takes the highest request id the watched side used, so it needs the SideId set by
        // WatchFrom: ids 3, 7 and 5 give 7. Without such orders DefaultIfEmpty supplies the
        // default, where Max alone would throw on an empty sequence of numbers.
        info.RequestId = orders.OfType<AICommBuSet>().Where(order => order.SideId == info.SideId).Select(order => order.RequestId).DefaultIfEmpty().Max();
        // The bench comes without the loading scene.
        ClientBattleContext.BattleResourcesLoader ??= MapBundles.Find(MapInfo.MapPrefabFilename ?? "").IsAlive(out var map)
            ? new BattleResourcesLoaderFromAssetBundle(map)
            : throw new BattleStarterException("Asset bundle load failed");
        return info;
    }

    private static InitializationBattleInfo LoadBattle()
    {
        var source = DirectBattle.Current ?? throw new BattleStarterException("Could not load battle because the loading is not supported");
        DirectBattle.LoadConfiguration();
        return new() { Battle = source.LoadRawBattle(), SideId = ClientSideIdDefault, ProfileGold = GoldOfEditor, ProfileCredits = CreditsOfEditor };
    }

    private static InitializationBattleInfo TakeBattleInfo()
    {
        var info = ClientBattleContext.BattleInfo ?? throw new BattleStarterException("battleInfo == null");
        // The info is good for one start; another call without a new BattleInfo throws above.
        ClientBattleContext.BattleInfo = null;
        // An id above PlayerSideIdMax is no player's seat, so the view, gold and credits are taken
        // from a side that exists in the battle.
        if (info.SideId > ClientBattleContext.PlayerSideIdMax)
            WatchFrom(info, ClientBattleContext.IsFriendOB ? ClientBattleContext.ReplaySideId : ClientSideIdDefault);
        MapInfo.Difficulty = (ClientBattleDifficulty)info.Battle.Difficulty;
        return info;
    }

    private static void WatchFrom(InitializationBattleInfo info, int sideId)
    {
        // Looked up before anything is written, so an unknown id throws and leaves info unchanged.
        var side = GetSideById(info.Battle, sideId);
        (info.SideId, info.ProfileGold, info.ProfileCredits) = (sideId, side.ProfileGold, side.ProfileCredits);
    }

    /// <summary>
    /// Wraps only script errors; other exceptions pass through as they are. The description is a
    /// delegate, so its text is built only on failure.
    /// </summary>
    private static void Validate(Action initialize, Func<string> describe)
    {
        try
        {
            initialize();
        }
        catch (StoneCrowGAIException error)
        {
            throw new BattleStarterException($"Validation gai error: {ExceptionUtils.GetShortMessageException(error)}\n{describe()}", error);
        }
    }

    private static string DescribeSides(Battle battle)
    {
        return string.Concat(battle.Alliances.SelectMany(alliance => alliance.Sides).Select(side => $"{{sideId={side.Id}, fractId={side.Fract.Id}, profileId={side.ProfileId}, "
            + $"BuTypes={Ids(side.BuTypes.Keys)}, UnTypes={Ids(side.UnTypes.Keys)}, MineTypes={Ids(side.MineTypes.Keys)}}}, ")) + "\n";

        static string Ids(IEnumerable<int> ids) => $"[{string.Join(", ", ids.Order())}]";
    }

    /// <summary>
    /// For a snapshot of tick 1200 the headquarters is set at tick 1201 and the ignored ids are
    /// dropped at 1800, when the last bullet of the snapshot must have landed.
    /// </summary>
    private static IEnumerator SettleSnapshot(int tick, Point2i headquarters)
    {
        yield return new WaitForBattleTick(tick + 1);
        ClientBattleContext.GestureHandlers.BuildingSet.SetFirstHeadquarterPosition(headquarters);
        yield return new WaitForBattleTick(tick + FlightTicksMax);
        ClientBattleContext.IgnoreEntityIds.Clear();
    }

    /// <summary>The model tells the view all that is there; for that moment this thread stands in for the logic's.</summary>
    private void BattleInitializeSnapshot(InitializationBattleInfo info)
    {
        var battle = info.Battle;
        VYRDebug.LogicThread = System.Threading.Thread.CurrentThread;
        try
        {
            Validate(battle.initSnapshot, () => "");
        }
        finally
        {
            // Also reset when initSnapshot throws, or this thread would go on passing for the
            // logic's.
            VYRDebug.LogicThread = null;
        }
        ClientBattleContext.IgnoreEntityIds.UnionWith(battle.Shots.OfType<Bullet>().Select(bullet => bullet.Id));
        // Started but not waited for: the ticks it needs come only after the loading has gone on.
        // A side without HqCoord hands over Point2i.Zero.
        StartRoutine(SettleSnapshot(battle.GlobalTick, battle.OwnSide.HqCoord is { } cell ? new(cell.X, cell.Y) : Point2i.Zero));
    }
}
