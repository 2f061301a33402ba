/*
 * Keeps a copy of the nine current values of a PathUnitInfo, so that planning can walk on and
 * still come back. save has to come first, since a fresh struct would write zeros. After that
 * restore puts the copy into the current set, and startDetour puts it into the Goaround set.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>Where a route stood before its first blocked step: there the detours start.</summary>
internal struct PathWalker
{
    private int tick;
    private int orient;
    private bool walk;
    private int x;
    private int y;
    private int dx;
    private int dy;
    private sbyte fastResponseStage;
    private bool cross;

    /// <summary>
    /// Neither restore nor startDetour hands this on; the caller has to read it.
    /// </summary>
    public int Step { get; private set; }

    public void save(PathUnitInfo pui, int step)
    {
        Step = step;
        tick = pui.Tick;
        orient = pui.Orient;
        walk = pui.Walk;
        x = pui.X;
        y = pui.Y;
        dx = pui.Dx;
        dy = pui.Dy;
        fastResponseStage = pui.FastResponseStage;
        cross = pui.Cross;
    }

    /// <summary>Puts the walker back to where it was.</summary>
    public readonly void restore(PathUnitInfo pui)
    {
        pui.Tick = tick;
        pui.Orient = orient;
        pui.Walk = walk;
        pui.X = x;
        pui.Y = y;
        pui.Dx = dx;
        pui.Dy = dy;
        pui.FastResponseStage = fastResponseStage;
        pui.Cross = cross;
    }

    /// <summary>
    /// Leaves the current values alone: the walker moves there when initGoAround loads the Goaround
    /// set.
    /// </summary>
    public readonly void startDetour(PathUnitInfo pui)
    {
        pui.TickGoaround = tick;
        pui.OrientGoaround = orient;
        pui.WalkGoaround = walk;
        pui.XGoaround = x;
        pui.YGoaround = y;
        pui.DxGoaround = dx;
        pui.DyGoaround = dy;
        pui.FastResponseStageGoaround = fastResponseStage;
        pui.CrossGoaround = cross;
    }
}
