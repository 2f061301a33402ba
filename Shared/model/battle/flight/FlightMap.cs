/*
 * Holds a plane's flight plan and the place reached in it: SegCurr picks the segment and StepCurr
 * the step within it. The properties that look at the current segment check SegCurr first, so an
 * empty or finished plan answers false.
 */
namespace com.stonecrow.vyr.entities.battle.flight;

public sealed partial class FlightMap : StoneCrowSerializable
{
    public const sbyte FLIGHT_MODE_FROM_FACTORY = 0;
    public const sbyte FLIGHT_MODE_MISSION = 1;
    public const sbyte FLIGHT_MODE_AIRPORT_CHANGE = 2;
    public const sbyte FLIGHT_MODE_PATROL = 3;
    public const sbyte FLIGHT_MODE_HOME = 4;
    public const sbyte FLIGHT_MODE_AWAY = 5;

    /// <summary>
    /// A new map starts at 0, the mode for planes from the factory.
    /// </summary>
    public sbyte FlightMode { get; set; }
    public int SegCurr { get; set; }
    public List<FlightSegment> Segments { get; set; } = [];
    public int StepCurr { get; set; }
    public bool TargetApproaching { get; set; }
    /// <summary>
    /// Distance at the last planning; negative means none was measured for this target.
    /// </summary>
    public int TargetDistance { get; set; }

    /// <summary>Nothing is left to fly.</summary>
    public bool Free => SegCurr >= Segments.Count
        || (SegCurr == Segments.Count - 1 && StepCurr >= Segments[SegCurr].Length);

    public bool TakingOffOrLanding => SegCurr < Segments.Count
        && Segments[SegCurr].Type is FlightSegment.FLSEG_TYPE_TAKE_OFF or FlightSegment.FLSEG_TYPE_LANDING;

    public bool Landing => SegCurr < Segments.Count && Segments[SegCurr].Type == FlightSegment.FLSEG_TYPE_LANDING;

    public bool Rotating => SegCurr < Segments.Count && Segments[SegCurr].Category == FlightSegment.FLSEG_CAT_ROTATE;
}
