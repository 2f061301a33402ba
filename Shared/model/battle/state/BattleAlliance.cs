/*
 * Holds what allied sides have in common: fog, known units and buildings, mines, flags and losses.
 * A side finds its alliance by using BattleSide.Alliance as an index into battle.Alliances. When a
 * saved battle is read, initSnapshot sends the mines to the view again.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>The sides that fight together, what they see and where they know units and buildings.</summary>
public sealed partial class BattleAlliance : Entity
{
    /// <summary>
    /// Sides use these codes too: BattleSide.initLife sets Alive, AliveBu and Surrender to
    /// ALIVE_OK.
    /// </summary>
    public const sbyte ALIVE_LOST_AFTER_REMOVAL = -5;
    public const sbyte ALIVE_FLEE = -4;
    public const sbyte ALIVE_CHEAT = -3;
    public const sbyte ALIVE_SURRENDER = -2;
    public const sbyte ALIVE_LOST = -1;
    public const sbyte ALIVE_UNKNOWN = 0;
    public const sbyte ALIVE_OK = 1;
    public const sbyte ALIVE_WIN = 2;
    public const sbyte ALIVE_NO_HQ = 3;
    public const sbyte HASH_WH = 16;

    public override int EntityType => 78;

    public sbyte Alive { get; set; } = ALIVE_OK;
    public List<Building> BuEraseFogged { get; set; } = [];
    public int ChatMarkerIndex { get; set; }
    public int[][] Dark { get; set; }
    public int DeathTick { get; set; }
    public List<BonusChest> EmptyChests { get; set; } = [];
    public EnemyArmyConditional EnemyArmy { get; set; }
    /// <summary>
    /// BattleAct.flagProgress takes the length of this list as the velocity of the alliance.
    /// </summary>
    public List<Flag> Flags { get; set; } = [];
    public int[][] Fog { get; set; }
    public sbyte FogClear { get; set; }
    public List<Unit> FogGenerators { get; set; } = [];
    public List<Building> FoggedBuilding { get; set; } = [];
    public List<Unit> FoggedUnits { get; set; } = [];
    public sbyte[][] HashAir { get; set; }
    public Building[][] HashBuEnemy { get; set; }
    public Building[][] HashBuOwn { get; set; }
    public Unit[][] HashUnEnemy { get; set; }
    public Unit[][] HashUnOwn { get; set; }
    public List<Loss> Losses { get; set; } = [];
    public List<Loss> LossesToOb { get; set; } = [];
    public List<Mine> Mines { get; set; } = [];
    public List<Quest> Quests { get; set; } = [];
    /// <summary>
    /// Null until it is assigned, unlike the lists here that start empty.
    /// </summary>
    public List<BattleSide> Sides { get; set; }
    public List<Wall> WallEraseFogged { get; set; } = [];
    public short WinDelay { get; set; }

    /// <summary>Shows the view the mines of the own alliance in a battle that was read from its saved state.</summary>
    public void initSnapshot(Battle battle)
    {
        // Nothing here checks whose alliance this is, so the caller must pick the one whose mines
        // the view may see. Shown records that the view has the mine.
        foreach (Mine mine in Mines)
        {
            battle.CommandAdd.addCommandMineCreate(mine, true);
            mine.Shown = true;
        }

        EmptyChests = [];
    }
}
