/*
 * Holds the state of one unit in battle, which the static act classes read and change, along with
 * the few rules that keep dependent values in step. Positions are whole cells in X and Y plus
 * offsets in hundredths of a cell, which the logic properties add up. UnitAct.createUnit fills the
 * object in a set order, and eraseUnit takes it off the map before erase drops its references.
 * Changes of type, target and acceleration stage go through members that also adjust
 * RemainCapacity, ObjClose and AccelPos. SightCurr is a stored result and has to be calculated
 * again when the state or the forest flag changes.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.flight;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities;

/// <summary>A unit in battle. Its slot on its side is free once <see cref="Life"/> is exactly 0.</summary>
public sealed partial class Unit : UnitBody, IShooter
{
    /// <summary>
    /// The occupations serve as bit positions in the masks below, so a new number here means new
    /// masks too.
    /// </summary>
    public const sbyte OCCUPATION_GROUND = 0;
    public const sbyte OCCUPATION_AIR_HELICOPTER = 1;
    public const sbyte OCCUPATION_WATER = 2;
    public const sbyte OCCUPATION_AIR_FIGHTER = 3;
    public const sbyte OCCUPATION_AIR_BOMBER = 4;
    public const sbyte OCCUPATION_SUBWATER = 5;
    /// <summary>
    /// One more than the highest occupation; it has to rise when one is added.
    /// </summary>
    public const sbyte OCCUPATION_COUNT = 6;
    public const sbyte SIEGE_STAGE_SEIZE_FIRE = 0;
    public const sbyte SIEGE_STAGE_ROTATE_WEAPONS = 1;
    public const sbyte SIEGE_STAGE_TRANSFORM = 2;
    public const sbyte JUMP_VELOCITY = 2;
    public const sbyte TASK_WAIT = 0;
    public const sbyte TASK_PATROL = 1;
    public const sbyte TASK_MINE_LAYING = 2;
    public const sbyte TASK_IMPLOSION = 3;
    public const sbyte TASK_MINE_DETECTING = 4;
    public const sbyte TASK_LOADING = 5;
    public const sbyte TASK_TRANSPORT_LOAD = 6;
    public const sbyte TASK_TRANSPORT_UNLOAD = 7;
    public const sbyte VISIBLE_FALSE = 0;
    public const sbyte VISIBLE_HIDDEN = 1;
    public const sbyte VISIBLE_TRUE = 2;
    public const sbyte VISIBLE_DETECTED = 3;
    public const sbyte WALK_CROSS_FROM = 1;
    public const sbyte WALK_CROSS_TO = 2;

    // Bits of occupations.
    public const sbyte OCCUPATION_FOR_MINES = 37;
    /// <summary>
    /// 26 is bits 1, 3 and 4: helicopter, fighter and bomber. The 37 above is bits 0, 2 and 5:
    /// ground, water and subwater.
    /// </summary>
    public const sbyte OCCUPATION_FOR_AIR = 26;

    // Places in the type's list of states. The special one is the deployed gun, the parked plane, the dived boat.
    public const sbyte STATE_USUAL = 0;
    public const sbyte STATE_SPECIAL = 1;

    // Bits of Flag.
    public const sbyte FLAG_MODE_BACK = 8;
    public const sbyte FLAG_NEXT_CELL = 16;
    public const sbyte FLAG_MODE_CHANGE = 32;
    /// <summary>
    /// The highest bit that a signed byte holds as a positive number; a further flag needs a wider
    /// type.
    /// </summary>
    public const sbyte FLAG_JUMP = 64;

    private UnitType unType;

    public override int EntityType => 34;

    public Unit()
    {
        DynCategory = DynamicCategory.DYNAMIC_CATEGORY_UNIT;
    }

    public sbyte AccelPos { get; set; }
    public int ActionUntilTick { get; set; }
    public Building Airport { get; set; }
    public AirportSlot AirportSlot { get; set; }
    public GAIAttackInfo Attack { get; set; }
    public sbyte Base { get; set; }
    public int BlindUntilTick { get; set; }
    public int BombDx { get; set; }
    public int BombDy { get; set; }
    public int BuffUntilTick { get; set; }
    public bool Caravan { get; set; }
    public Unit Carrier { get; set; }
    public Unit CaughtByPsionic { get; set; }
    public sbyte CaughtFromBase { get; set; }
    public BattleSide CaughtFromSide { get; set; }
    public bool[] Cross { get; set; }
    public GAICommandDamageReduce DamageReduce { get; set; }
    /// <summary>
    /// Starts at -1, while DestY is left at 0, so only this one shows that nothing has been set
    /// yet.
    /// </summary>
    public short DestX { get; set; }
    public short DestY { get; set; }
    public int DieTick { get; set; }
    public Dynamic Dispersal { get; set; }
    public int DispersalBuId { get; set; }
    public Unit DispersalPrev { get; set; }
    public Dummy Dummy { get; set; }
    public short Energy { get; set; }
    /// <summary>
    /// Stays set until the unit's report phase sends Energy and clears it, so several changes in
    /// between go out as one.
    /// </summary>
    public bool EnergyChanged { get; set; }
    public int EnergyRegenNextMillitick { get; set; }
    public int EnergyRegenNextTick { get; set; }
    public int EnergySpendNextMillitick { get; set; }
    public int EnergySpendNextTick { get; set; }
    public bool Evacuated { get; set; }
    public int FastResponseDx { get; set; }
    public int FastResponseDy { get; set; }
    public short FlagAttackBonus { get; set; }
    public FlightMap FlightMap { get; set; }
    public int FoggedOnTick { get; set; }
    public int HelplessWarnTick { get; set; }
    public Building ImplosionCurr { get; set; }
    public ImplosionSet ImplosionSetCurr { get; set; }
    public List<ImplosionSet> ImplosionSets { get; set; }
    public bool InForest { get; set; }
    public short JumpDx { get; set; }
    public short JumpDy { get; set; }
    public sbyte JumpLength { get; set; }
    public int LastActionTick { get; set; }
    public Mine MineDetected { get; set; }
    public int MineDistance { get; set; }
    public MineLaying MineLayingCurr { get; set; }
    public MineLayingSet MineLayingSetCurr { get; set; }
    /// <summary>
    /// Created only for a mine layer whose side has mine types, otherwise null. UnitsCaught and
    /// MinesDetected depend on the unit's type in the same way.
    /// </summary>
    public List<MineLayingSet> MineLayingSets { get; set; }
    public List<Mine> MinesDetected { get; set; }
    public int NearfogOnTick { get; set; }
    public short NextX { get; set; }
    public short NextY { get; set; }
    /// <summary>
    /// Belongs to the current Obj; calcObjWithClose drops it when the target becomes another one.
    /// </summary>
    public bool ObjClose { get; set; }
    public int ObjId { get; set; }
    public Dynamic ObjPreferred { get; set; }
    public int ObjXPix { get; set; }
    public int ObjYPix { get; set; }
    /// <summary>
    /// Row 0 holds the x and row 1 the y of the cells. The rows are allocated once at full length,
    /// so PathLen and not the array length tells how much counts; the path is done when PathPos
    /// reaches PathLen.
    /// </summary>
    public short[][] Path { get; set; }
    public sbyte PathCut { get; set; }
    public int[] PathTick { get; set; }
    public PatrolRoute Patrol { get; set; }
    /// <summary>
    /// Starts as a route with a single point, the place of creation in hundredths of a cell.
    /// </summary>
    public PatrolRoute PatrolDefend { get; set; }
    public sbyte PatrolPos { get; set; }
    public int RegenerateNextMillitick { get; set; }
    public int RegenerateNextTick { get; set; }
    public int RemainCapacity { get; set; }
    public bool RouteGatherReached { get; set; }
    public int RoutePos { get; set; }
    public sbyte RushDecrPerc { get; set; }
    public int RushTick { get; set; }
    public SameSpeed SameSpeed { get; set; }
    public sbyte SchedCount { get; set; }
    public int ShieldUntilTick { get; set; }
    public bool SiegeBlocked { get; set; }
    public sbyte SiegeStage { get; set; }
    public int SightCurr { get; set; }
    public Dummy Skirt { get; set; }
    public bool SniperInForest { get; set; }
    /// <summary>
    /// Ticks for one cell, so a higher number is slower: a step of 100 at 12 gets a StepCount of
    /// 12.
    /// </summary>
    public sbyte SpeedCurr { get; set; }
    public short StepCount { get; set; }
    public bool StepCountUnusual { get; set; }
    public Coordinate TakePosition { get; set; }
    public sbyte Task { get; set; }
    public int TaskUntilTick { get; set; }
    public sbyte TaskVisual { get; set; }
    public sbyte ThinkAdd { get; set; }
    public List<TransferInfo> TransferList { get; set; } = [];
    public List<Unit> UnitsCaught { get; set; }
    public List<Unit> UnitsToFollow { get; set; }
    public bool VisibleFogger { get; set; }
    public short VisualDo { get; set; }
    public short VisualOrientFrom { get; set; }
    public sbyte WaitForMoving { get; set; }
    public sbyte WalkCrossFlag { get; set; }
    public int WalkDelay { get; set; }
    public int WalkDx { get; set; }
    public int WalkDy { get; set; }
    public bool WalkInForest { get; set; }
    public sbyte WalkState { get; set; }
    public int WalkStateTick { get; set; }

    /// <summary>
    /// Set with the create command and cleared with the erase command, so the view is told of an
    /// erase only for a unit that it knows.
    /// </summary>
    [SerializationIgnore]
    public bool CreatedOnClient { get; set; }

    [SerializationIgnore]
    public bool InForestClient { get; set; }

    [SerializationIgnore]
    public sbyte VisibleClient { get; set; }

    /// <summary>Setting it makes the whole capacity of the type free.</summary>
    [SerializationIgnore]
    public UnitType UnType
    {
        get => unType;
        set
        {
            unType = value;
            // A null type leaves no capacity. Setting the same type again also resets the value,
            // so a loaded unit would count as empty.
            RemainCapacity = value == null ? 0 : value.Capacity;
        }
    }

    /// <summary>
    /// Goes past the setter above so that RemainCapacity survives: a unit with 4 of 10 places free
    /// keeps 4, where UnType would make it 10.
    /// </summary>
    [Wire("UnType")]
    internal UnitType StoredUnType { get => unType; set => unType = value; }

    /// <summary>
    /// Slip is null for units that cannot slip and then adds nothing.
    /// </summary>
    public int TotalDx => VisualDx + Dx + (Slip == null ? 0 : Slip.TotalDx);
    public int TotalDy => VisualDy + Dy + (Slip == null ? 0 : Slip.TotalDy);
    /// <summary>
    /// Hundredths of a cell: X 12 with a TotalDx of -30 gives 1170.
    /// </summary>
    public int XLogic => X * 100 + TotalDx;
    public int YLogic => Y * 100 + TotalDy;
    public int XVisual => XLogic;
    public int YVisual => YLogic;
    /// <summary>
    /// The remainder of a negative number is negative in C#, hence the added 360: Orient 10 with
    /// VisualDo -30 gives 340. The sum before it must not fall below -360.
    /// </summary>
    public int OrientVisual => (Orient + VisualDo + (Slip == null ? 0 : Slip.SlipDo) + 360) % 360;

    /// <summary>Stands idle where it is meant to be, able to go elsewhere.</summary>
    public bool Resting =>
        Life >= 1 && Forced <= 0 && Obj == null && ObjX == X && ObjY == Y && PathPos >= PathLen && StepCur == 0
        && TaskVisual != UnitTaskType.HOLD_POSITION
        && (unType.States[State].Moving || unType.Spec is UnitType.SPEC_SNIPER or UnitType.SPEC_AIR);

    /// <summary>Every change of the target goes through here.</summary>
    public void calcObjWithClose(Dynamic obj)
    {
        // Setting the same target again keeps ObjClose, so a repeated order does not lose what was
        // found out about it.
        if (obj != Obj)
        {
            ObjClose = false;
        }

        Obj = obj;
    }

    /// <summary>Every change of the stage goes through here; braking out of a start begins at the speed reached.</summary>
    public static bool isInAir(int occupation) => (OCCUPATION_FOR_AIR >> occupation & 1) != 0;

    /// <summary>The values of the state that the unit is in.</summary>
    public UnitStateType stateType() => UnType.States[State];

    public void putAccelStage(sbyte stage, sbyte accPosMax)
    {
        // Braking out of a start enters the braking at the matching place: with accPosMax 8 and
        // AccelPos 3 it begins at 5 and has 3 left. Any other change, or an accPosMax of 0, begins
        // at 0. AccelStage must still hold the old stage here, so it is set afterwards.
        AccelPos = accPosMax > 0 && stage == AccelerateStage.BREAK && AccelStage == AccelerateStage.ACCELERATE ? (sbyte)(accPosMax - AccelPos) : (sbyte)0;
        AccelStage = stage;
    }

    public void calcSightCurr()
    {
        // Starts again from the value of the state, so repeated calls do not subtract the forest
        // twice. In a forest Side must be set already.
        SightCurr = unType.States[State].Sight;
        if (InForest)
        {
            SightCurr -= Side.ForestSightDrop;
        }
    }

    /// <summary>Lets go of other objects. Shots, picks and groups may still refer to the unit.</summary>
    public void erase()
    {
        // Side, UnType and Life are left alone, so those who still hold the unit can read them.
        // Whatever needs Skirt, Dummy or Path, such as clearing the map, has to run before this.
        Next = null;
        DamageReduce = null;
        Dummy = null;
        Skirt = null;
        Weapons = null;
        Obj = null;
        ObjPreferred = null;
        Cross = null;
        PathTick = null;
        Path = null;
        Dispersal = null;
        DispersalPrev = null;
        Patrol = null;
        PatrolDefend = null;
        UnitsCaught = null;
        CaughtFromSide = null;
        CaughtByPsionic = null;
        Airport = null;
        AirportSlot = null;
        FlightMap = null;
        MineLayingCurr = null;
        MineLayingSetCurr = null;
        MineLayingSets = null;
        MineDetected = null;
        MinesDetected = null;
        ImplosionCurr = null;
        ImplosionSetCurr = null;
        ImplosionSets = null;
        Attack = null;
        UnitsToFollow = null;
        TakePosition = null;
        SameSpeed = null;
    }
}
