/*
 * Checks small calculations behind the battle panels and settings: the cost of a boost's step, the
 * scale of bars over units, and the side margins of wide screens.
 */
using com.stonecrow.vyr.scenes.battle.gui;
using com.stonecrow.vyr.scenes.main.gui.setting;

namespace Client.Tests.battle;

public sealed class PanelTests
{
    /// <summary>
    /// Steps count from zero, so step 1 costs 20. Without a list the cost is 0.
    /// </summary>
    [Theory]
    [InlineData("10;20;30", 1, 20)]
    [InlineData("10;20;30", 7, 30)]
    [InlineData(null, 0, 0)]
    public void A_boost_beyond_its_last_step_costs_what_the_last_does(string? costs, int step, int expected) =>
        Assert.Equal(expected, GUIBattleBoostTrioButton.CostAtStep(costs, step));

    [Fact]
    public void Bars_over_units_shrink_with_the_distance_and_have_a_size_at_any()
    {
        float[] scales = [.. new float[] { 0, 8, 12, 20, 30, 60 }.Select(GUIBattleContextMenuScaleUpdater.ScaleAt)];
        Assert.All(scales, scale => Assert.InRange(scale, 0.5f, 4));
        // Equal neighbours pass too, so the scale may stay level at its bounds.
        Assert.Equal(scales.OrderDescending(), scales);
    }

    /// <summary>
    /// At a height of 1080, 16:9 is 1920 wide. The 80 pixels beyond that make 40 for each side.
    /// </summary>
    [Theory]
    [InlineData(1024, 768, 0)]
    [InlineData(1920, 1080, 0)]
    [InlineData(2000, 1080, 40)]
    public void Only_screens_wider_than_usual_can_have_margins(int width, int height, int expected) =>
        Assert.Equal(expected, GUIMainSettingsSounds.GetMaxAdaptiveWidth(width, height));
}
