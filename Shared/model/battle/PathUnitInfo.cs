/*
 * Holds the state of a walker during path planning as plain properties without checks. Direction,
 * orientation, tick, walk flag and position each have a working value and further values with the
 * suffixes Goaround and Segment. PathAct.askForCellTime reads the working values and writes its
 * answer into the Step properties, so an answer must be used or copied before the next cell is
 * asked.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class PathUnitInfo : StoneCrowSerializable
{
    public bool Cross { get; set; }
    public bool CrossGoaround { get; set; }
    public bool CrossSegment { get; set; }
    public bool CrossedAlready { get; set; }
    public int Dx { get; set; }
    public int DxGoaround { get; set; }
    public int DxSegment { get; set; }
    public int Dy { get; set; }
    public int DyGoaround { get; set; }
    public int DySegment { get; set; }
    public sbyte FastResponseStage { get; set; }
    public sbyte FastResponseStageGoaround { get; set; }
    public sbyte FastResponseStageSegment { get; set; }
    public int Orient { get; set; }
    public int OrientGoaround { get; set; }
    public int OrientInit { get; set; }
    public int OrientSegment { get; set; }
    public sbyte Speed { get; set; }
    public sbyte SpeedForest { get; set; }
    public int StepDelay { get; set; }
    public int StepDuration { get; set; }
    public sbyte StepObstacled { get; set; }
    public int StepOrient { get; set; }
    /// <summary>
    /// Equals StepTickIdeal when nothing delays the step, and is -1 when the cell cannot be passed.
    /// </summary>
    public int StepTick { get; set; }
    public int StepTickIdeal { get; set; }
    /// <summary>
    /// Counted in multiples of the unit's SpeedCurr; 0 accepts no delay and a negative value any
    /// finite one.
    /// </summary>
    public sbyte StepWaitPeriod { get; set; }
    public Wall StepWall { get; set; }
    public int Tick { get; set; }
    public int TickGoaround { get; set; }
    public int TickInit { get; set; }
    public int TickSegment { get; set; }
    public bool Walk { get; set; }
    public bool WalkGoaround { get; set; }
    public bool WalkInit { get; set; }
    public bool WalkSegment { get; set; }
    public int X { get; set; }
    public int XGoaround { get; set; }
    public int XSegment { get; set; }
    public int Y { get; set; }
    public int YGoaround { get; set; }
    public int YSegment { get; set; }
}
