namespace com.stonecrow.vyr.entities.battle;

public partial class BattleCrosscell : StoneCrowSerializable
{
    public int SchedCount { get; set; }
    public int SchedFrom { get; set; }
    public int[] SchedTickFrom { get; set; }
    public int[] SchedTickTo { get; set; }
    public int SchedTo { get; set; }
    public Dynamic[] SchedUnit { get; set; }
}
