namespace com.stonecrow.vyr.entities.battle.flight;

public partial class FlightMap : StoneCrowSerializable
{
    public sbyte FlightMode { get; set; }
    public int SegCurr { get; set; }
    public List<FlightSegment> Segments { get; set; } = [];
    public int StepCurr { get; set; }
    public bool TargetApproaching { get; set; }
    public int TargetDistance { get; set; }
}
