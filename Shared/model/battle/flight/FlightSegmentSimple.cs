namespace com.stonecrow.vyr.entities.battle.flight;

public sealed partial class FlightSegmentSimple : FlightSegment
{
    public override int EntityType => 45;
}
