namespace com.stonecrow.vyr.entities.battle;

/// <summary>The reservations of one cell: a ring from the first live entry up to the one after the last.</summary>
public sealed partial class BattleCrosscell : StoneCrowSerializable
{
    private const int Unknown = int.MaxValue;
    private const int Never = int.MaxValue - 1;

    private int settledFrom = Unknown;

    // The place in which the map keeps from when the point is free; none while somebody stands there.
    private int[] freeFrom;
    private int point;

    public int SchedCount { get; set; }
    public int SchedFrom { get; set; }
    public int[] SchedTickFrom { get; set; }
    public int[] SchedTickTo { get; set; }
    public int SchedTo { get; set; }
    public Dynamic[] SchedUnit { get; set; }

    public void init()
    {
        SchedTickFrom = new int[Battle.CELL_SCHEDULE_COUNT1];
        SchedTickTo = new int[Battle.CELL_SCHEDULE_COUNT1];
        SchedUnit = new Dynamic[Battle.CELL_SCHEDULE_COUNT1];
        SchedCount = Battle.CELL_SCHEDULE_COUNT1;
    }

    public void reset()
    {
        SchedFrom = 0;
        SchedTo = 0;
        freeFrom = null;
        unsettle();
    }

    /// <summary>Who holds the cell without an end, if anybody.</summary>
    internal Dynamic LastHolder { get; private set; }

    /// <summary>
    /// Whether a tick comes after all changes: the claims that end are over, and the one without an end has begun.
    /// </summary>
    internal bool isSettled(int tick) => tick >= settledFrom || (settledFrom == Unknown && tick >= settle());

    /// <summary>To be called after every change of the claims.</summary>
    internal void unsettle()
    {
        settledFrom = Unknown;
        freeFrom?[point] = int.MaxValue;
    }

    internal void reportTo(int[] ticks, int index)
    {
        (freeFrom, point) = (ticks, index);
        unsettle();
    }

    private int settle()
    {
        int tick = 0;
        LastHolder = null;
        for (int i = SchedFrom; i != SchedTo; i = i + 1 == SchedCount ? 0 : i + 1)
        {
            if (SchedTickTo[i] >= 0)
            {
                tick = Math.Max(tick, SchedTickTo[i] + 1);
                continue;
            }

            // Two that stay never settle: the first in the ring counts only from its own tick on.
            tick = LastHolder == null ? Math.Max(tick, SchedTickFrom[i]) : Never;
            LastHolder = SchedUnit[i];
        }

        settledFrom = tick;
        freeFrom?[point] = LastHolder == null ? tick : int.MaxValue;
        return tick;
    }
}
