namespace com.stonecrow.common;

/// <summary>The planned motion of the prize wheel. Times are milliseconds.</summary>
public class CrateRoute
{
    public int Time { get; set; }

    /// <summary>The distance from the start to the position of rest.</summary>
    public int Length { get; set; }

    public List<CrateRouteSegment> Segments { get; set; }
}

/// <summary>A part of the motion in which the speed, in length units a second, changes evenly.</summary>
public class CrateRouteSegment
{
    public int TimeStart { get; set; }
    public int TimeFinish { get; set; }
    public int PosStart { get; set; }
    public int PosFinish { get; set; }
    public int VelocityStart { get; set; }
    public int VelocityFinish { get; set; }

    /// <summary>A correction of the position, spread evenly over the segment.</summary>
    public int DeltaPos { get; set; }

    /// <summary>Moves the end and spreads the difference over the segment.</summary>
    public void updatePosFinish(int posFinish)
    {
        if (posFinish != PosFinish)
            DeltaPos = posFinish - PosFinish;
        PosFinish = posFinish;
    }
}
