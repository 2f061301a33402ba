/*
 * Checks the figures that describe weapons and units: a damage bar from 0 to 1, speed in cells a
 * minute, and accuracy.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.scenes.main;

public class FiguresTests
{
    /// <summary>
    /// The scale flattens: the first 1000 points fill 0.708 of the bar, the 16000 from 4000 to
    /// 20000 just its last tenth.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(100, 0.2266f)]
    [InlineData(1000, 0.7080f)]
    [InlineData(4000, 0.9f)]
    [InlineData(20000, 1)]
    public void Bars_of_damage_tell_small_arms_apart_as_well_as_big_guns(int damage, float bar) =>
        Assert.Equal(bar, GUIMainUpgradeHelperFunctions.WeaponDamage(damage), 4);

    [Theory]
    [InlineData(5, 0, 120)]
    [InlineData(0, 0, 0)]
    [InlineData(5, 30, 180)]
    public void Speed_is_told_in_cells_a_minute(int speed, int flight, int cells) =>
        Assert.Equal(cells, GUIMainUpgradeHelperFunctions.UnitSpeedToCellsPerMin(new UnitStateType { Speed = (sbyte)speed, Flight = (short)flight }));

    [Fact]
    public void What_has_no_blast_cannot_miss()
    {
        var shell = new WeaponType { Type = WeaponType.SHELL_TYPE_BALL, Distance = 600, AccuracyStatic = 100, ExplosionRadius = 100, ExplosionDecr = 50 };
        Assert.Equal(0.85f, GUIMainUpgradeHelperFunctions.WeaponStaticAccuracy(shell), 3);
        // The same shell is used again, so the radius alone lifts the result from 0.85 to 1.
        shell.ExplosionRadius = 0;
        Assert.Equal(1, GUIMainUpgradeHelperFunctions.WeaponStaticAccuracy(shell));
    }
}
