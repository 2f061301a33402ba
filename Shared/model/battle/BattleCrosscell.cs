namespace com.stonecrow.vyr.entities.battle;

public partial class BattleCrosscell : StoneCrowSerializable
{
    private const int FIRST_SIZE = 9;

    public int SchedCount { get; set; }
    public int SchedFrom { get; set; }
    public int[] SchedTickFrom { get; set; }
    public int[] SchedTickTo { get; set; }
    public int SchedTo { get; set; }
    public Dynamic[] SchedUnit { get; set; }

    public void init()
    {
        SchedTickFrom = new int[FIRST_SIZE];
        SchedTickTo = new int[FIRST_SIZE];
        SchedUnit = new Dynamic[FIRST_SIZE];
        SchedCount = FIRST_SIZE;
    }

    public void reset()
    {
        SchedFrom = 0;
        SchedTo = 0;
    }
}
