/*
 * Places a plane on a straight line by adding to Start the share of the way flown so far; calcMove
 * ignores step because equal lengths of a straight line give equal moves.
 */
namespace com.stonecrow.vyr.entities.battle.flight;

/// <summary>A straight way at cruising speed.</summary>
public sealed partial class FlightSegmentSimple : FlightSegment
{
    public override int EntityType => 45;

    public override void nextStep(Battle battle, Unit un, int step)
    {
        Offset way = part(step, Length);
        place(battle, un, Start.X + way.X, Start.Y + way.Y);
    }

    public override int getVelocity(Battle battle, Unit un, int step) => un.UnType.States[0].Flight;

    public override Offset calcMove(Battle battle, Unit un, int step, int len) => part(len, Length);
}
