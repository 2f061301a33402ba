/*
 * Pins the battle's integer geometry, damage and random helpers to exact results. The tests pass
 * literal numbers to static functions of CheckAndCalc and IntMath and compare whole numbers, so a
 * change in rounding shows at once. Functions that need a battle or its MiscData share one static
 * Battle holding just two tables; the random test builds its own, because it sets the read
 * position.
 */
using com.stonecrow.vyr.entities.battle;
using static com.stonecrow.vyr.entities.battle.CheckAndCalc;

namespace Shared.Tests.model.battle;

public class GeometryTests
{
    private static readonly Battle Battle = new()
    {
        MiscData = BattleTables.createMiscData(),
        MintData = BattleTables.createMintData(),
    };

    /// <summary>
    /// Division by zero yields quotient 0 and the dividend as remainder; int.MinValue by -1, which
    /// overflows in plain C#, yields int.MinValue and 0.
    /// </summary>
    [Theory]
    [InlineData(7, 2, 3, 1)]
    [InlineData(-7, 2, -3, -1)]
    [InlineData(7, 0, 0, 7)]
    [InlineData(int.MinValue, -1, int.MinValue, 0)]
    public void DivisionNeverFails(int a, int b, int quotient, int remainder) =>
        Assert.Equal((quotient, remainder), (IntMath.Div(a, b), IntMath.Mod(a, b)));

    /// <summary>
    /// Lengths may be slightly off: (-100, 100) has to give 140, though the exact value is 141.4.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(300, 400, 500)]
    [InlineData(-100, 100, 140)]
    [InlineData(1000, 10, 1000)]
    public void MeasuresLengths(int dx, int dy, int length) => Assert.Equal(length, calcDistance(Battle, dx, dy));

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0, 0)]
    [InlineData(1, 1, 45)]
    [InlineData(0, 1, 90)]
    [InlineData(-1, 1, 135)]
    [InlineData(-1, 0, 180)]
    [InlineData(-1, -1, 225)]
    [InlineData(0, -1, 270)]
    [InlineData(1, -1, 315)]
    [InlineData(1000, -1, 0)]
    [InlineData(-100, 50, 153)]
    public void TellsTheAngleOfAVector(int dx, int dy, int angle) =>
        Assert.Equal(angle, calcOrient(Battle.MiscData, dx, dy));

    [Theory]
    [InlineData(0, 100, 0)]
    [InlineData(90, 0, 100)]
    [InlineData(135, -71, 71)]
    [InlineData(180, -100, 0)]
    [InlineData(270, 0, -100)]
    [InlineData(359, 100, -2)]
    public void MakesAVectorOfAnAngle(int angle, int x, int y) =>
        Assert.Equal(new Offset(x, y), calcVector(Battle.MiscData, 100, angle));

    /// <summary>
    /// Opposite angles are a tie that follows the numbers: 0 to 180 turns by +180, 180 to 0 by
    /// -180. Equal angles still return the sign -1.
    /// </summary>
    [Theory]
    [InlineData(350, 10, 20, 1)]
    [InlineData(10, 350, -20, -1)]
    [InlineData(5, 5, 0, -1)]
    [InlineData(0, 180, 180, 1)]
    [InlineData(180, 0, -180, -1)]
    public void TurnsTheShorterWay(int from, int to, int turn, int sign) =>
        Assert.Equal((turn, sign), (calcDOrient(from, to), calcOrientInc(from, to)));

    [Fact]
    public void KnowsWhatLiesBetweenAngles()
    {
        // The first helper wraps past 0, so 350 to 10 spans 20 degrees; the second takes an
        // unwrapped upper bound, where 5 counts as 365.
        Assert.True(isOrientBetween(355, 350, 10));
        Assert.False(isOrientBetween(180, 350, 10));
        Assert.True(isAngleBetween(5, 350, 370));
        Assert.False(isAngleBetween(345, 350, 370));
    }

    [Fact]
    public void FindsTangentsAndArcs()
    {
        var center = new Offset(0, 0);
        // At distance 200 from a circle of radius 100, acos(100/200) gives 60 degrees, mirrored to
        // 300, and asin gives 30.
        Assert.Equal(60, calcTangent(Battle, center, 100, new Offset(200, 0), 0, 1));
        Assert.Equal(300, calcTangent(Battle, center, 100, new Offset(200, 0), 0, -1));
        Assert.Equal(30, calcDTangent(Battle, 200, 0, 0, 0, 100));
        Assert.Equal(90, calcDTangent(Battle, 50, 0, 0, 0, 100));
        // From 270 up to 0 is a quarter of the circumference of 628, so 157; the other way round
        // is three quarters.
        Assert.Equal(157, calcArcLength(100, 270, 0, 1));
        Assert.Equal(471, calcArcLength(100, 270, 0, -1));
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(3, -4, 5)]
    [InlineData(15, 15, 21)]
    [InlineData(16, 0, 127)]
    [InlineData(0, -16, 127)]
    public void SeesFifteenCellsFar(int dx, int dy, int distance) =>
        Assert.Equal(distance, calcDistanceSight(Battle.MiscData, 20 + dx, 20 + dy, 20, 20));

    /// <summary>
    /// Halfway to a rim of 50 percent the value is 75. Radius 0 still gives 100, even at distance
    /// 70.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 50, 100)]
    [InlineData(50, 100, 50, 75)]
    [InlineData(100, 100, 50, 50)]
    [InlineData(70, 0, 50, 100)]
    public void ExplosionsFadeTowardsTheirRim(int distance, int radius, sbyte rim, int percentage) =>
        Assert.Equal(percentage, calcPercentage(distance, radius, rim));

    [Theory]
    [InlineData(100, 0, 100, 100)]
    [InlineData(100, 50, 100, 50)]
    [InlineData(100, 50, 50, 25)]
    [InlineData(1, 200, 100, 1)]
    public void ArmorNeverStopsAllDamage(int damage, int armor, int percentage, int left) =>
        Assert.Equal(left, calcDamageThroughArmorAndPercentage(damage, armor, percentage));

    [Fact]
    public void ChanceStartsAgainAfterTheLastValue()
    {
        // Reading starts at the last index and then wraps to index 0.
        var battle = new Battle { MintData = [[7, 8, 9]], RandomPos = 2 };

        Assert.Equal([9, 7, 8], [getRandomInt(battle), getRandomInt(battle), getRandomInt(battle)]);
    }
}
