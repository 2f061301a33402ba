/*
 * Checks how `GUIUtils` turns seconds, ticks, energy and model names into text. The constructor
 * sets the patterns that the localized times look up by number, so the results do not depend on a
 * language file.
 */
using com.stonecrow.vyr.client.utils;
using com.stonecrow.vyr.config;

[Collection("engine")]
public class GUIUtilsTests
{
    public GUIUtilsTests() => ClientContext.Localization.CurrentStrings = new()
    {
        [93] = "{0}d", [94] = "{0}h", [95] = "{0}m", [96] = "{0}s", [97] = "{0}m{1}s", [98] = "{0}h{1}m", [99] = "{0}d{1}h",
    };

    /// <summary>
    /// Rounding looks at the next smaller unit only, and exactly half goes down: 1h30m30s gives 1h,
    /// 1h31m gives 2h. Clocks count hours on past a day, as in 25:01:01.
    /// </summary>
    [Theory]
    [InlineData(90_061, "1d1h", "1d", "1d", "1d1h", "25:01:01", "25:01:01")]
    [InlineData(133_200, "1d13h", "1d", "2d", "1d13h", "37:00:00", "37:00:00")]
    [InlineData(5_430, "1h30m", "1h", "1h", "1h", "1:30:30", "01:30:30")]
    [InlineData(5_460, "1h31m", "1h", "2h", "1h", "1:31:00", "01:31:00")]
    [InlineData(307, "5m7s", "5m", "5m", "0h", "5:07", "05:07")]
    [InlineData(59, "59s", "59s", "59s", "0h", "0:59", "00:59")]
    public void Times(int seconds, string two, string one, string rounded, string hours, string clock, string wideClock) => Assert.Equal(
        [two, one, rounded, hours, clock, wideClock],
        [
            GUIUtils.FormatLocalizedTime(seconds), GUIUtils.FormatLocalizedTime1Component(seconds), GUIUtils.FormatLocalizedTime1ComponentRounded(seconds),
            GUIUtils.FormatTimeHours(seconds), GUIUtils.FormatTime(seconds), GUIUtils.FormatTimeTimeTicks(seconds),
        ]);

    [Fact]
    public void Numbers_and_names()
    {
        // Ticks are tenths of a second, rounded up: 11 give 2.
        Assert.Equal([0, 1, 1, 2], new[] { 0, 1, 10, 11 }.Select(GUIUtils.ConvertTicksToSeconds));
        // The argument is a cost, so a negative one is shown as a gain.
        Assert.Equal(("+5", "5"), (GUIUtils.FormatEnergy(-5), GUIUtils.FormatEnergy(5)));
        Assert.Equal("tank_heavy", GUIUtils.ModelNameToSpriteName("units/tank_heavy"));
    }
}
