/*
 * Builds the state that a battle needs before its first tick. init is the entry and its order
 * matters: the cosine row and the map come first, then initSides finds Version, by which later
 * steps choose their rules. After that it creates the digest table, the layers of each alliance,
 * the ring of shots and the position in the random numbers. putBattleId has to run before init,
 * because TimeStart feeds that position.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities.battle.descriptions;
using com.stonecrow.vyr.entities.gai;

namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Battle
{
    private const int RouteSize = 200;
    private const int ObjectsOfSide = 300;
    private const int OpponentSide = 2;
    private const int CosineOffset = 32;

    // The reflected polynomial of the digest.
    private const int CrcPolynomial = unchecked((int)0xEDB88320);

    /// <summary>Prepares a battle that starts now.</summary>
    public void init()
    {
        alignCosines();
        Map.init(this);
        initPoints();
        initSides();
        Gai.init();
        Info = new GAIInfo();
        Info.init();
        // Needs initSides first: side 2 is taken only when Gai has buildings and that side exists,
        // otherwise 0.
        Info.Side = Gai.Buildings is { Count: > 0 } && Sides.ContainsKey(OpponentSide) ? OpponentSide : 0;
        foreach (UnitType type in AllUnitType.Values)
        {
            type.init();
        }

        foreach (BattleSide side in SidesOrdered)
        {
            side.Behavior?.init(BehaviorAct.createBlackBoard(this, side));
        }

        // Version is the lowest among the sides, so a single older side leaves this step out for
        // the whole battle.
        if (Version >= RulesSince.ClosedEdges)
        {
            Map.closeEdgeCrosscells();
        }

        initFeatures();
        foreach (BattleSide side in SidesOrdered)
        {
            side.tuning(this);
        }

        Flags = [];
        Chests = new List<BonusChest>(2);
        CheckPoints = new List<CheckPoint>(2);
        AlwaysDefend = true;
        initCRC();
        AttackCoeffCalculating = true;
        BoostPveMultiplier = 20;
        GlobalTick = 0;
        Path = new Path(RouteSize, RouteSize);
        AllianceCount = (sbyte)Alliances.Length;
        initLayers();
        FogAct.initFogLines(this);
        QdList = new QuestDynamics[QD_LIST_SIZE];
        PassCoordState = PASS_COORD_INACTIVE;
        PassCoordCurr = -1;
        PassCoordSaved = new OrderedDictionary<int, Coordinate>(2);
        BulletStack = new BulletStack();
        BulletStack.init(0);
        // A third more places than the stack's size, rounded down: a size of 30 gives 40. This is
        // only the starting room, as ShotRing can double it.
        Shots = new Bullet[4 * BulletStack.Size / 3];
        LaunchesDetectTick = new List<NuclearLaunchDetection>(2);
        BomberRouteCalculator = new BomberRouteCalculator(this);
        NextDynId = 1;
        GroundMark = new Coordinate();
        // The remainder keeps the position within the table: a TimeStart of 1003 with 100 numbers
        // starts at 3. Equal TimeStart values start at the same place.
        RandomPos = BotCrc != 0 ? 0 : TimeStart % MintData[random].Length;
        Verify = new BattleVerify { Timestart = TimeStart, Randompos = RandomPos };
        GAIAct.verifyCommands(this);
        Caravans = [];
        ProgressBars = [];
        TutorialId = -1;
        if (Rush != null && Logger.DebugOn)
        {
            Logger.debug(Rush.ToString());
        }

        Shop ??= [];
        ErrorsBySide ??= [];
        // False only for exactly one step of -1; null, an empty list or a longer one gives true.
        ChangeStep = BoostStepTime is not [-1];
    }

    /// <summary>The next id for an object that the rules create. Ids drive behaviour, so the order of the calls counts.</summary>
    public int grantNextDynId() => NextDynId++;

    /// <summary>
    /// Starts from false and asks every alliance again, so it has to be called after FogGenerators
    /// gain their first or lose their last entry.
    /// </summary>
    public void calcFogGenerating()
    {
        FogGenerating = false;
        foreach (BattleAlliance alliance in Alliances)
        {
            FogGenerating |= alliance.FogGenerators.Count > 0;
        }
    }

    public void battleSideJoined(int id)
    {
        foreach (BattleAlliance alliance in Alliances)
        {
            foreach (BattleSide side in alliance.Sides)
            {
                if (side.Id == id)
                {
                    side.Joined = true;
                    return;
                }
            }
        }
    }

    /// <summary>
    /// The id doubles as TimeStart, from which init takes RandomPos, so a call after init no longer
    /// moves that position.
    /// </summary>
    public void putBattleId(int id)
    {
        Id = id;
        TimeStart = id;
    }

    private void initPoints()
    {
        Points = Pve ? new PvEBattleResults() : new PvPBattleResults();
        Points.Reason = BattleFinishReason.Normal;
    }

    private void initSides()
    {
        Sides = [];
        SidesOrdered = new List<BattleSide>(2);
        Version = 0;
        foreach (BattleAlliance alliance in Alliances)
        {
            foreach (BattleSide side in alliance.Sides)
            {
                Sides.Add(side.Id, side);
                SidesOrdered.Add(side);
                side.init(true);
                // Versions below 1 count as 184, which leaves 0 in Version free to mean that no
                // side was seen yet. Sides of 0 and 180 give 184 first, then 180.
                int version = side.Version < 1 ? VERSION_CURR : side.Version;
                if (Version == 0 || version < Version)
                {
                    Version = version;
                }

                side.TickCrcValidated = CrcCalcInterval + 1;
                if (!Pve)
                {
                    side.initStats();
                }
            }
        }
    }

    private void initFeatures()
    {
        // Both the version and the bit are needed, so initSides must have run: a flag of 2 can
        // turn on only the second feature.
        FeaturesForPathfinding = Version >= RulesSince.CornersOfCells && (FeaturesFlag & FEATURES_PATHFINDING_CROSS_AND_FAST_RESPONSE) != 0;
        FeaturesForWallsAndLongPaths = Version >= RulesSince.WallsAndLongPaths && (FeaturesFlag & FEATURES_PATHFINDING_WALLED_AND_LONG_PATHS) != 0;
    }

    /// <summary>
    /// The shifts keep the sign, so the table isn't the usual one; the digests of all clients are
    /// made with exactly this one.
    /// </summary>
    private void initCRC()
    {
        CrcTable = new int[256];
        for (int i = 0; i < CrcTable.Length; i++)
        {
            int value = i;
            for (int bit = 0; bit < 8; bit++)
            {
                // For 1 the first step yields the polynomial, negative as an int, so the following
                // shift brings in a one from the left.
                value = (value & 1) != 0 ? (value >> 1) ^ CrcPolynomial : value >> 1;
            }

            CrcTable[i] = value;
        }

        Crcs = new CRCInfo[CRC_COUNT];
        for (int i = 0; i < Crcs.Length; i++)
        {
            Crcs[i] = new CRCInfo(this);
        }
    }

    private void initLayers()
    {
        for (sbyte i = 0; i < Alliances.Length; i++)
        {
            BattleAlliance alliance = Alliances[i];
            alliance.Dark = Map.createBitMap();
            alliance.Fog = Map.createBitMap();
            alliance.HashBuOwn = Map.createHash<Building>();
            alliance.HashBuEnemy = Map.createHash<Building>();
            alliance.HashUnOwn = Map.createHash<Unit>();
            alliance.HashUnEnemy = Map.createHash<Unit>();
            alliance.HashAir = Map.createHash<sbyte>();
            foreach (BattleSide side in alliance.Sides)
            {
                side.Alliance = i;
            }
        }

        MineHash = Map.createHash<Mine>();
        Fog = Map.createBitMap();
        Dynamics = new OrderedDictionary<int, Dynamic>(ObjectsOfSide * SidesOrdered.Count);
        FogOpeners = new List<FogOpener>(1);
        EvacList = new List<Evacuation>(2);
    }

    /// <summary>Some servers put other values before the cosines; the rules read them from the start of the row.</summary>
    private void alignCosines()
    {
        sbyte[] row = MiscData[cos];
        // A row already in place is kept, so a second call changes nothing.
        if (row.Length > 0 && row[0] == 100)
        {
            return;
        }

        // Indexes 0 to 90 must exist after the cut, which takes 32 + 91 = 123 values. The length
        // is tested first, so a short row ends in this exception and not in an index error.
        if (row.Length <= CosineOffset + 90 || row[CosineOffset] != 100)
        {
            throw new StoneCrowRunTimeException("The battle has no table of cosines");
        }

        MiscData[cos] = row[CosineOffset..];
    }
}
