/*
 * Holds the state of one alliance in a battle: its sides, fog, losses, quests and lookup grids.
 * The lists made here start empty and can be added to at once, while Sides, EnemyArmy and the
 * grids stay null until battle code assigns them.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BattleAlliance : Entity
{
    public override int EntityType => 78;

    /// <summary>
    /// A number rather than a bool, starting at 1, so a new alliance needs no extra step to count
    /// as alive.
    /// </summary>
    public sbyte Alive { get; set; } = 1;
    public List<Building> BuEraseFogged { get; set; } = [];
    public int ChatMarkerIndex { get; set; }
    public int[][] Dark { get; set; }
    public int DeathTick { get; set; }
    public List<BonusChest> EmptyChests { get; set; } = [];
    public EnemyArmyConditional EnemyArmy { get; set; }
    public List<Flag> Flags { get; set; } = [];
    public int[][] Fog { get; set; }
    public sbyte FogClear { get; set; }
    public List<Unit> FogGenerators { get; set; } = [];
    public List<Building> FoggedBuilding { get; set; } = [];
    public List<Unit> FoggedUnits { get; set; } = [];
    /// <summary>
    /// Holds numbers, unlike the four grids below, whose entries are object references and may be
    /// null.
    /// </summary>
    public sbyte[][] HashAir { get; set; }
    public Building[][] HashBuEnemy { get; set; }
    public Building[][] HashBuOwn { get; set; }
    public Unit[][] HashUnEnemy { get; set; }
    public Unit[][] HashUnOwn { get; set; }
    public List<Loss> Losses { get; set; } = [];
    public List<Loss> LossesToOb { get; set; } = [];
    public List<Mine> Mines { get; set; } = [];
    public List<Quest> Quests { get; set; } = [];
    public List<BattleSide> Sides { get; set; }
    public List<Wall> WallEraseFogged { get; set; } = [];
    public short WinDelay { get; set; }
}
