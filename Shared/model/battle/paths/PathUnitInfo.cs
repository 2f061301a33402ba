/*
 * Holds the state of a walker while a way is planned, as three parallel sets of the same nine
 * values: the current set, the one at the start of the segment and the one at the start of the
 * detour. initSegment and initGoAround rewind the current set, whereas initNextSegment and
 * initNextGoAround move a start up to it. preinitSegment fills the segment set and so has to run
 * before the first initSegment. The step and speed values lie outside the sets and survive a
 * rewind.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class PathUnitInfo : StoneCrowSerializable
{
    /// <summary>
    /// A value added to the walker's state needs a Segment and a Goaround twin and a line in each
    /// copying method here and in PathWalker, or a rewind would keep what an abandoned try left in
    /// it.
    /// </summary>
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
    /// <summary>
    /// PathTraveller takes these two speeds only when they differ; when they are equal it uses the
    /// unit's SpeedCurr on all terrain.
    /// </summary>
    public sbyte Speed { get; set; }
    public sbyte SpeedForest { get; set; }
    public int StepDelay { get; set; }
    public int StepDuration { get; set; }
    public sbyte StepObstacled { get; set; }
    public int StepOrient { get; set; }
    public int StepTick { get; set; }
    public int StepTickIdeal { get; set; }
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

    /// <summary>
    /// Takes tick, orientation and walk flag from the Init values, which have to be set before, and
    /// the rest from the caller. The current set stays as it is until initSegment copies the
    /// segment into it.
    /// </summary>
    public void preinitSegment(int x, int y, int dx, int dy, sbyte fastResponseStage, bool cross)
    {
        TickSegment = TickInit;
        OrientSegment = OrientInit;
        WalkSegment = WalkInit;
        XSegment = x;
        YSegment = y;
        DxSegment = dx;
        DySegment = dy;
        FastResponseStageSegment = fastResponseStage;
        CrossSegment = cross;
    }

    /// <summary>Puts the walker at the start of the segment.</summary>
    public void initSegment()
    {
        Tick = TickSegment;
        Orient = OrientSegment;
        Walk = WalkSegment;
        X = XSegment;
        Y = YSegment;
        Dx = DxSegment;
        Dy = DySegment;
        FastResponseStage = FastResponseStageSegment;
        Cross = CrossSegment;
    }

    /// <summary>Starts the next segment where the walker stands.</summary>
    public void initNextSegment()
    {
        TickSegment = Tick;
        OrientSegment = Orient;
        WalkSegment = Walk;
        XSegment = X;
        YSegment = Y;
        DxSegment = Dx;
        DySegment = Dy;
        FastResponseStageSegment = FastResponseStage;
        CrossSegment = Cross;
    }

    /// <summary>Puts the walker where the detour starts.</summary>
    public void initGoAround()
    {
        Tick = TickGoaround;
        Orient = OrientGoaround;
        Walk = WalkGoaround;
        X = XGoaround;
        Y = YGoaround;
        Dx = DxGoaround;
        Dy = DyGoaround;
        FastResponseStage = FastResponseStageGoaround;
        Cross = CrossGoaround;
    }

    /// <summary>Starts the next detour where the walker stands.</summary>
    public void initNextGoAround()
    {
        TickGoaround = Tick;
        OrientGoaround = Orient;
        WalkGoaround = Walk;
        XGoaround = X;
        YGoaround = Y;
        DxGoaround = Dx;
        DyGoaround = Dy;
        FastResponseStageGoaround = FastResponseStage;
        CrossGoaround = Cross;
    }
}
