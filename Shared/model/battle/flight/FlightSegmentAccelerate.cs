/*
 * Moves a plane along a line in steps that grow or shrink evenly. Total is the sum of all step
 * shares and flown the sum already covered; their ratio gives the position.
 */
namespace com.stonecrow.vyr.entities.battle.flight;

/// <summary>A straight way on which the speed changes evenly between rest and cruise.</summary>
public sealed partial class FlightSegmentAccelerate : FlightSegment
{
    public override int EntityType => 43;

    public FlightSegmentAccelerate()
    {
        Category = 1;
    }

    public bool Accelerating { get; set; }

    /// <summary>
    /// With Length 4 this is 10: accelerating, 1, 3, 6 and 10 shares are covered after each step;
    /// braking, 4, 7, 9 and 10.
    /// </summary>
    private int Total => Length * (Length + 1) / 2;

    public override void nextStep(Battle battle, Unit un, int step)
    {
        Offset way = part(flown(step), Total);
        place(battle, un, Start.X + way.X, Start.Y + way.Y);
    }

    public override int getVelocity(Battle battle, Unit un, int step) =>
        IntMath.Div(un.UnType.States[0].Flight * (Accelerating ? step : Length - step), Length);

    public override Offset calcMove(Battle battle, Unit un, int step, int len)
    {
        int rest = Math.Min(len, Length - step);
        Offset way = part(flown(step + rest) - flown(step), Total);
        // Past the end, a braking plane stands still, while an accelerated one flies on at full
        // speed in its heading.
        if (!Accelerating || rest >= len)
        {
            return way;
        }

        Offset beyond = CheckAndCalc.calcVector(battle.MiscData, un.UnType.States[0].Flight * (len - rest), un.Orient);
        return new Offset(way.X + beyond.X, way.Y + beyond.Y);
    }

    /// <summary>How much of <see cref="Total"/> lies behind the plane after a step.</summary>
    private int flown(int step) => step * (Accelerating ? step + 1 : 2 * Length - step + 1) / 2;
}
