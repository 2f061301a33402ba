/*
 * Checks the numbers behind a weapon's attack sector: the angle that is drawn and the text for its
 * range.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.scenes.battle.entities.components;

namespace Client.Tests.battle;

public class WeaponSectorTests
{
    /// <summary>
    /// The half angle is doubled and cut down to a multiple of 15: 50 gives 100 and then 90. The 8
    /// from a half angle of 4 is raised to 15. Zero, or a weapon not on a unit, means the full
    /// circle.
    /// </summary>
    [Theory]
    [InlineData(4, true, 15)]
    [InlineData(50, true, 90)]
    [InlineData(0, true, 360)]
    [InlineData(50, false, 360)]
    public void A_sector_is_made_of_whole_pieces(short halfAngle, bool isForUnit, int expected) =>
        Assert.Equal(expected, WeaponAttackSectorComponent.GetWeaponSectorAngle(new WeaponType { RotateDiap = halfAngle }, isForUnit));

    /// <summary>
    /// The range is divided by 1.05 and shown in hundreds: 600 gives 571.4, so 5.71. From ten on,
    /// one decimal is left.
    /// </summary>
    [Theory]
    [InlineData(600, "5.71")]
    [InlineData(1050, "10.0")]
    [InlineData(1100, "10.5")]
    public void A_range_is_shown_without_its_slack(int range, string expected) => Assert.Equal(expected, WeaponAttackSectorComponent.FormatDistance(range));
}
