/*
 * Brings a side to its state at the start of a battle. The type tables must be filled before init
 * runs, because initEconomy sizes BuContrib from the building levels. init resets life, economy
 * and collections, and prepares the types only on request. tuning then fits the types to a given
 * battle and builds the redeploy boost amounts, while initStats opens the counters of a player.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public sealed partial class BattleSide
{
    private const int EmptyDummyId = 25000000;
    private const int ZoneCount = 3;
    private const int LastStatCategory = 8;

    /// <summary>Prepares a side at the start of a battle. Its radii turn from cells into hundredths, so this runs once.</summary>
    /// <param name="fullInit">Prepares its types as well.</param>
    public void init(bool fullInit)
    {
        if (fullInit)
        {
            initTypes();
        }

        initLife();
        initEconomy();
        initLists();
        // The offset gives the dummy an id of its own: side 3 gets 25000003.
        EmptyDummy = new Dummy(null, DynamicCategory.DYNAMIC_CATEGORY_DUMMY) { Id = Id + EmptyDummyId };
        ContainerCaptureTimeInit = ContainerCaptureTime;
        // A radius of 5 cells becomes 550, half a cell beyond the full five. A second run would
        // turn it into 55050.
        HQRadius = HQRadius * 100 + 50;
        // The margin here is a whole cell: 5 becomes 600.
        ConstrRadius = ConstrRadius * 100 + 100;
        SyncTestCRC = -1;
        VoiceMemberId = 0;
        VoiceMicClose = true;
        VoiceLabaClose = false;
        // A hidden timer makes initSnapshot skip the timer command, and it spares that method a
        // null check.
        GaiCommandTimerForSnapShot = new GAICommandTimer(GAICommandTimer.HIDDEN);
    }

    /// <summary>Fits the types of the side to the battle.</summary>
    public void tuning(Battle battle)
    {
        foreach (UnitType type in UnTypes.Values)
        {
            type.tuning(battle);
        }

        foreach (BuildingType type in BuTypes.Values)
        {
            type.tuning(battle, this);
        }

        initRedeployBoostAmounts(battle);
    }

    public void initRedeployBoostAmounts(Battle battle)
    {
        // Both tuning and initSnapshot come here, so the list starts anew and does not build on
        // the amounts of an earlier call.
        RedeployBoostAmounts = [];
        foreach (BoostType type in battle.BoostTypes.Values)
        {
            SideAct.redeployBoostAmountAdd(battle, this, type);
        }
    }

    /// <summary>Starts the counts that are kept of a player only.</summary>
    public void initStats()
    {
        // For bots the Stat collections set below are not created here, so code that counts must
        // expect null.
        if (PlayerType != PLAYER_TYPE_ALIVE)
        {
            return;
        }

        StatBonusChestsPicked = new sbyte[2];
        StatChestResourcesPicked = new short[2];
        StatUnitsProduced = [];
        foreach (UnitType type in UnTypes.Values)
        {
            if (type.Price > 0)
            {
                // The key is the last two digits of the id, 0 to 99, which fits an sbyte. Type
                // 1234 counts under 34, together with any other type that ends in 34.
                StatUnitsProduced[(sbyte)(type.Id % 100)] = 0;
            }
        }

        StatBuildingsConstructed = [];
        StatBuildingsCurr = [];
        foreach (BuildingType type in BuTypes.Values)
        {
            // Walls and the categories above 8 get no entry, so a lookup for them finds no key.
            if (type.Category <= LastStatCategory && type.Type != BuildingType.BU_TYPE_WALL)
            {
                StatBuildingsConstructed[(sbyte)(type.Id % 100)] = 0;
                StatBuildingsCurr[(sbyte)(type.Id % 100)] = 0;
            }
        }
    }

    private void initTypes()
    {
        foreach (UnitType type in UnTypes.Values)
        {
            type.init();
        }

        foreach (BuildingType type in BuTypes.Values)
        {
            type.init();
        }
    }

    private void initLife()
    {
        Fail = false;
        Alive = BattleAlliance.ALIVE_OK;
        AliveBu = BattleAlliance.ALIVE_OK;
        Surrender = BattleAlliance.ALIVE_OK;
        Active = true;
        BattleFinishTick = 0;
        Points = -1;
        Achievements = new BattleAchievements();
    }

    private void initEconomy()
    {
        Income = 0;
        IncomeUpkeeped = 0;
        IncomeNextTick = 0;
        IncomeNextMillitick = 0;
        IncomeRate = 0;
        SupplyLimitTotal = 0;
        HQUnitsTotal = 0;
        UnCount = 0;
        BuCount = 0;
        EnergyDemand = 0;
        EnergySupply = 0;
        EnergySupplyBonus = 0;
        Upkeep = 0;
        BoostBonusPerc = 0;
        BlinkBoostTick = -1;
        KillBonus = KillBonusType.NONE;

        // BuContrib has one entry for each Kind from 0 to the highest: a highest Kind of 6 gives 7
        // entries. Without any level it still gets one.
        int highest = 0;
        foreach (BuildingType type in BuTypes.Values)
        {
            foreach (BuildingLevelType level in type.Levels)
            {
                highest = Math.Max(highest, level.Kind);
            }
        }

        BuContrib = new short[highest + 1];
    }

    private void initLists()
    {
        // Units and Buildings are fixed slots that begin as null, so loops over them must test
        // each slot. Walls is a plain list that grows.
        Units = new Unit[UNIT_MAX];
        Buildings = new Building[BU_MAX];
        Walls = [];
        HqCoord = new Coordinate();
        HqCoords = [];
        MineLayingSets = [];
        ImplosionSets = [];
        ImplosionReady = [];
        TroopsCute = [];
        Quests = [];
        Hqs = [];
        Constryards = [];
        Barracks = [];
        Missiles = [];
        Launches = [];
        BonusChestPicked = [];
        CheckPointsPicked = [];
        Objectives = [];
        BoostsFree = [];
        BoostsSpent = [];
        BoostsPurchased = [];
        Counters = [];
        SupplyDestroyed = [];
        Counter = new Counter();
        RedeployInfo = new RedeployInfo();
        Zones = new SquadZone[ZoneCount];
        XyIdMap = [];
        ChatMessageCloseIds = [];
        GaiCommandMarkGroundsForSnapshot = [];
    }
}
