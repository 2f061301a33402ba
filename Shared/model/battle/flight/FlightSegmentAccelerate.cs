namespace com.stonecrow.vyr.entities.battle.flight;

public sealed partial class FlightSegmentAccelerate : FlightSegment
{
    public override int EntityType => 43;

    public FlightSegmentAccelerate()
    {
        Category = 1;
    }

    public bool Accelerating { get; set; }
}
