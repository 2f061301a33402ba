namespace com.stonecrow.vyr.entities.battle.flight;

public abstract partial class FlightSegment : StoneCrowSynthetic, StoneCrowSerializable
{
    public abstract int EntityType { get; }

    public sbyte Category { get; set; }
    public sbyte Type { get; set; }
    public Coordinate Finish { get; set; }
    public Coordinate Start { get; set; }
    public int Length { get; set; }
}
