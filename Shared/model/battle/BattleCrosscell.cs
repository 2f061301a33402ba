namespace com.stonecrow.vyr.entities.battle;

/// <summary>The reservations of one cell: a ring from the first live entry up to the one after the last.</summary>
public sealed partial class BattleCrosscell : StoneCrowSerializable
{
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
    }
}
