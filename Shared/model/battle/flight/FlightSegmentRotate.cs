/*
 * Moves a plane along a circle around Center. angleAt turns a step into an angle, from which
 * nextStep sets heading and position, while calcMove subtracts two points of the arc.
 */
namespace com.stonecrow.vyr.entities.battle.flight;

/// <summary>An arc at cruising speed. Angles are those of the plane seen from the centre.</summary>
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

    public override void nextStep(Battle battle, Unit un, int step)
    {
        int angle = angleAt(step);
        // The heading is the tangent, 90 degrees ahead of the angle with Inc and 90 behind without
        // it.
        un.OrientDest = (short)((angle + (Inc ? 450 : 270)) % 360);
        Offset point = CheckAndCalc.calcVector(battle.MiscData, Radius, angle);
        place(battle, un, Center.X + point.X, Center.Y + point.Y);
    }

    public override int getVelocity(Battle battle, Unit un, int step) => un.UnType.States[0].Flight;

    public override Offset calcMove(Battle battle, Unit un, int step, int len)
    {
        Offset from = CheckAndCalc.calcVector(battle.MiscData, Radius, angleAt(step));
        Offset to = CheckAndCalc.calcVector(battle.MiscData, Radius, angleAt(step + len));
        return new Offset(to.X - from.X, to.Y - from.Y);
    }

    /// <summary>
    /// Adds 360 where the arc crosses zero. With Inc, 350 to 20 sweeps 30; without it, 20 to 350
    /// starts at 380 and sweeps -30, so half way is 365, returned as 5.
    /// </summary>
    private int angleAt(int step)
    {
        int first = !Inc && Ang1 < Ang2 ? Ang1 + 360 : Ang1;
        int sweep = Ang2 - first + (Inc && Ang2 < Ang1 ? 360 : 0);
        return (first + IntMath.Div(sweep * step, Length) + 360) % 360;
    }
}
