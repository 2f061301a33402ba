/*
 * Holds the state of one building as settable properties, together with the constants for its
 * state, visibility, implosion and destruction. The battle code changes these properties directly,
 * so it has to keep related ones in step itself, such as the airport slots and their count.
 * Placement reads position, life and state from here to work out where a side may build.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities;

public sealed partial class Building : Dynamic, IBuilding, IShooter
{
    public const sbyte VISIBLE_FALSE = 0;
    public const sbyte VISIBLE_FOGGED = 1;
    public const sbyte VISIBLE_TRUE = 2;
    public const sbyte VISIBLE_BY_SHOT = 10;
    public const sbyte STATE_BUILDING = 0;
    /// <summary>
    /// Placement and the airport search both ask for exactly this value, so a building in
    /// STATE_UPGRADE is passed over by them even with full life.
    /// </summary>
    public const sbyte STATE_ACTIVE = 1;
    public const sbyte STATE_BROKEN = 2;
    public const sbyte STATE_UPGRADE = 3;
    public const sbyte IMPLOSION_NONE = 0;
    public const sbyte IMPLOSION_MARKED = 1;
    public const sbyte IMPLOSION_PROGRESS = 2;
    public const sbyte IMPLOSION_READY = 3;
    public const sbyte DESTROY_NORMAL = 0;
    public const sbyte DESTROY_REMOVE = 1;
    public const sbyte DESTROY_SILENT = 2;

    public override int EntityType => 58;

    public AirportSlot[] AirportSlots { get; set; }
    /// <summary>
    /// Has to follow each slot taken or released: the airport search skips a building by this count
    /// before it looks at the slots themselves.
    /// </summary>
    public sbyte AirportSlotsOccupied { get; set; }
    /// <summary>
    /// 0 means no preference, either because no slot is held or because the holders differ in type.
    /// </summary>
    public sbyte AirportTypePreferred { get; set; }
    public short Angle { get; set; }
    public Dynamic Attacked { get; set; }
    public sbyte Base { get; set; }
    public BuildingType BuType { get; set; }
    public Coordinate[] Collider { get; set; } = new Coordinate[4];
    public sbyte Connected { get; set; }
    public sbyte ConstrAcc { get; set; }
    public bool ConstrPaused { get; set; }
    public UnitType CurrMoveOut { get; set; }
    public int CurrMoveOutCount { get; set; }
    public UnitType CurrTrain { get; set; }
    public GAICommandDamageReduce DamageReduce { get; set; }
    public bool Deploy { get; set; }
    public bool Destroyed { get; set; }
    public sbyte Energy { get; set; }
    public Coordinate Exit1 { get; set; }
    public Coordinate Exit2 { get; set; }
    public Coordinate Exit3 { get; set; }
    public sbyte Flag { get; set; }
    public sbyte FlagShoot { get; set; }
    public int FoggedOnTick { get; set; }
    public sbyte ImplosionAlliance { get; set; }
    public sbyte ImplosionStage { get; set; }
    public Unit ImplosionUn { get; set; }
    public int Life { get; set; }
    public bool LifeChanged { get; set; }
    public bool MinesChecked { get; set; }
    public Building[] Next { get; set; }
    public UnitType NuclearMissile { get; set; }
    public List<QueueElement> Queue { get; set; }
    public short RallyX { get; set; }
    public short RallyY { get; set; }
    public int RegenerateNextMillitick { get; set; }
    public int RegenerateNextTick { get; set; }
    public BuildingRepair Repair { get; set; }
    public int RepairDelayTick { get; set; }
    public int RepairNextTick { get; set; }
    public bool SiloOccupied { get; set; }
    public AirportSlot SlotForMoveOut { get; set; }
    /// <summary>
    /// The other end of AirportSlot.Barracks, as SlotForMoveOut is of BarracksMoveOut. Both ends
    /// have to change together.
    /// </summary>
    public AirportSlot SlotForTrain { get; set; }
    public sbyte State { get; set; }
    public int StunnedUntilTick { get; set; }
    public sbyte Think { get; set; }
    public int TickConstr { get; set; }
    public int TickMoveOut { get; set; }
    public int TickTrain { get; set; }
    public sbyte Upg { get; set; }
    public sbyte[] UpgFogged { get; set; }
    public sbyte[] Visible { get; set; }
    public int[] VisibleUntilTick { get; set; }
    public List<Weapon> Weapons { get; set; }
    /// <summary>
    /// X and Y name the top left cell of the footprint, from which BuType.W and BuType.H extend.
    /// </summary>
    public short X { get; set; }
    public short Y { get; set; }

    [SerializationIgnore]
    public bool CreatedOnClient { get; set; }

    /// <summary>Only a powered and connected building works, heals and is repaired.</summary>
    public bool Active => Energy >= 1 && Connected > 0;

    /// <summary>Lets go of everything but type, side and visibility, which are read until the slot is used again.</summary>
    public void erase()
    {
        // Only references held by this object are cut; an airport slot that names it as Barracks
        // isn't touched. Plain values such as Life, State and AirportSlotsOccupied keep what they
        // last held.
        Weapons = null;
        Repair = null;
        Next = null;
        VisibleUntilTick = null;
        UpgFogged = null;
        Attacked = null;
        Queue = null;
        CurrTrain = null;
        CurrMoveOut = null;
        SlotForTrain = null;
        SlotForMoveOut = null;
        ImplosionUn = null;
        // The initializer fills this only when the object is created, so it stays null until it is
        // assigned again.
        Collider = null;
        Exit1 = null;
        Exit2 = null;
        Exit3 = null;
        AirportSlots = null;
        NuclearMissile = null;
        DamageReduce = null;
    }
}
