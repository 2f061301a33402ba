namespace com.stonecrow.vyr.entities.battle.flight;

public sealed partial class FlightSegmentRotate : FlightSegment
{
    public override int EntityType => 44;

    public FlightSegmentRotate()
    {
        Category = 2;
    }

    public int Ang1 { get; set; }
    public int Ang2 { get; set; }
    public Coordinate Center { get; set; }
    public bool Inc { get; set; }
    public int Radius { get; set; }
}
