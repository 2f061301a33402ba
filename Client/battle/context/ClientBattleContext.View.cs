/*
 * Turns a loaded model into the view's registries, alliances and sides. BattleInitialize runs the
 * steps in a fixed order: the model and its command sink come first, then the registries, then the
 * sides, and last what depends on the own side, such as the balance, the request ids and the voice
 * list. The lookups search the battle's description for players and profiles, and CreateSides uses
 * them to give each side its profile.
 */
namespace com.stonecrow.vyr.scenes.battle;

// The view's side of a battle, built from its model.
public static partial class ClientBattleContext
{
    /// <summary>Each side numbers its orders to build in a block of its own.</summary>
    private const int RequestIdsOfSide = 1_000_000;

    /// <summary>
    /// Multiplied by the number of sides to size the registries: 4 sides give 400 units, 200
    /// buildings, 200 bullets and 600 dynamics.
    /// </summary>
    private const int UnitsOfSide = 100, BuildingsOfSide = 50, BulletsOfSide = 50;

    /// <summary>Runs once between two calls of <see cref="Clear"/>.</summary>
    public static void BattleInitialize(InitializationBattleInfo battleInfo)
    {
        IsInitialized = true;
        Battle = battleInfo.Battle;
        // Model and view share this one object, through which the model's commands reach the view;
        // without a view an empty one takes its place.
        Battle.CommandAdd = CommandAdd = IsShieldViewer ? new EmptyCommandAdd() : new ClientCommandAdd();
        Map = new(Battle);
        (m_globalVisible, m_allianceColor) = (IsFreeObserver, false);
        // BattleMapInfo must have been set before, since a full Clear drops it.
        CheckMapRotation();
        CreateRegistries(Battle.Alliances.Sum(alliance => alliance.Sides.Count));
        LogicCommandContext = new(Battle.GlobalTick);
        AICommandContext = new(Battle.GlobalTick);
        CreateSides();
        OwnSide.SetProfileBalance(battleInfo.ProfileGold, battleInfo.ProfileCredits);
        ObSides = [];
        // GetObSide stores into ObSides, so that has to exist first. An observer also needs an
        // identifier and an active profile by now.
        ObSide = IsOB ? GetObSide(Identifier!.BattleSideNumber, ClientContext.ActiveProfile!.Name) : null;
        // Needs the own side's index, so it can't run before CreateSides.
        SeedRequestIds(battleInfo.RequestId);
        Selection = new();
        // Ends the quick removal of effects that ReplayRestart switched on.
        IsFlashFastDestroy = false;
        DicVoiceMemberInit = OwnSide.Alliance.Sides.Where(side => side.BattleSide.PlayerType == BattleSide.PLAYER_TYPE_ALIVE)
            .ToDictionary(side => side.Id, _ => false);
    }

    public static ClientBattlePlayer? FindPlayerBySideId(ClientBattleDescription? description, int sideId) =>
        PlayersOf(description).FirstOrDefault(player => player.SideId == sideId);

    public static PublicProfile? FindProfile(ClientBattleDescription? description, int profileId) =>
        PlayersOf(description).FirstOrDefault(player => player.Profile?.Id == profileId)?.Profile;

    /// <summary>
    /// Passes over entries without a profile, so a later entry of the same side can still be found.
    /// </summary>
    public static PublicProfile? FindProfileBySideId(ClientBattleDescription? description, int sideId) =>
        PlayersOf(description).FirstOrDefault(player => player.Profile != null && player.SideId == sideId)?.Profile;

    /// <summary>
    /// A null description counts as one without players, so the lookups return null.
    /// </summary>
    private static IEnumerable<ClientBattlePlayer> PlayersOf(ClientBattleDescription? description) =>
        description?.Alliances.SelectMany(alliance => alliance.Players) ?? [];

    /// <summary>
    /// Lets 0, 270 or -90 pass; a value such as 45 is logged and replaced by 0, and the battle goes
    /// on.
    /// </summary>
    private static void CheckMapRotation()
    {
        if (BattleMapInfo.MapRotation % 90 == 0)
            return;
        SCDebug.Error($"MapRotation is not a multiple 90 degrees (missionDescription.Id={Description?.Mission.Id.ToString() ?? "null"}, mapRotation={BattleMapInfo.MapRotation})");
        BattleMapInfo.MapRotation = 0;
    }

    private static void CreateRegistries(int sides)
    {
        Dynamics = new(sides * (UnitsOfSide + BuildingsOfSide));
        (Units, Buildings, Bullets) = (new(sides * UnitsOfSide), new(sides * BuildingsOfSide), new(sides * BulletsOfSide));
        (Mines, BonusBoxes, BonusBoxesCapturing, Flags, CheckPoints, CheckPointsCapturing) = (new(), new(), new(), new(), new(), new());
        (EntityMarks, GroundMarks) = (new(), new());
        (IgnoreEntityIds, NotApprovedBuildings, BuildingGroundsByBuilding, SuperWeaponDeferredActions) = ([], [], [], []);
    }

    /// <summary>Every side can become the own one, for an observer may choose it.</summary>
    private static void CreateSides()
    {
        (Alliances, Sides) = ([], []);
        // Without a description, the mission of a directly opened battle is used, if there is one.
        var colors = ColorsOf(
            Description?.Mission ?? DirectBattle.Current?.Mission, Battle.Alliances.SelectMany(alliance => alliance.Sides).Select(side => (side.Id, side.Fract.Id)));
        foreach (var model in Battle.Alliances)
        {
            var alliance = Alliances[model.Id] = new() { Id = model.Id };
            alliance.Initiate(model);
            foreach (var battleSide in model.Sides)
            {
                var side = new ClientBattleSideOwn { Id = battleSide.Id };
                // Sets the field and not OwnSide, whose setter would refresh all sides and move
                // the camera while the sides are still being built.
                if (ReferenceEquals(battleSide, Battle.OwnSide))
                    m_ownSide = side;
                // Sides.Count is read before the side is added, so it numbers the sides 0, 1, 2
                // across all alliances. A side without a named colour falls back to its id less 1.
                side.Initiate(alliance, battleSide, FindPlayerBySideId(Description, side.Id)?.Profile, Sides.Count, colors.GetValueOrDefault(side.Id, side.Id - 1));
                alliance.Sides.Add(side);
                Sides.Add(side.Id, side);
            }
        }
        // Happens when the model's own side is null or in none of its alliances.
        if (m_ownSide == null)
            throw new BattleStarterException("Own side is not initiated");
    }

    private static void SeedRequestIds(int lastUsed)
    {
        // With side index 1 and tick 300 the first number is 2,000,301.
        m_nextRequestId = (OwnSide.SideIndex + 1) * RequestIdsOfSide + Battle.GlobalTick + 1;
        ReproductionRequestId = IsResumptionFromSnapshot ? m_nextRequestId : lastUsed;
        if (IsResumptionFromSnapshot || lastUsed == 0)
            return;
        // The division yields the block. A last number of 2,000,450 lies in block 2 too, so
        // counting goes on at 2,000,451; 3,000,007 belongs to another side, so it is logged and
        // 2,000,301 stays.
        if (lastUsed / RequestIdsOfSide == m_nextRequestId / RequestIdsOfSide)
            m_nextRequestId = lastUsed + 1;
        else
            SCDebug.Error("Invalid m_reproductionRequestId",
                new ClientEventPairList { { CEParamNameI.ReproductionRequestId, lastUsed }, { CEParamNameI.NextRequestId, m_nextRequestId } });
    }
}
