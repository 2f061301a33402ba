/*
 * Checks the table that picks a fog edge from the covered neighbours of a cell, and the rules by
 * which minimap alerts are shown and announced.
 */
using System.Numerics;
using com.stonecrow.vyr.scenes.battle.gui;
using com.stonecrow.vyr.scenes.battle.gui.minimap;

namespace Client.Tests.battle;

public class FogAndMinimapTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(255, 2)]
    [InlineData(24, 8)]
    [InlineData(2, 17)]
    [InlineData(3, 17)]
    public void Covered_neighbours_choose_the_edge_of_the_fog(int mask, int entry) => Assert.Equal(entry, FogTiles.TexCoordIndexes[mask]);

    /// <summary>
    /// Mask 0 is skipped, as it has entry 0 for itself. The others stay at 2 or above and inside
    /// `TexCoords`, so no mask leads to entry 1.
    /// </summary>
    [Fact]
    public void Every_set_of_neighbours_has_an_edge() =>
        Assert.All(FogTiles.TexCoordIndexes.Skip(1), entry => Assert.InRange(entry, 2, FogTiles.TexCoords.Count - 1));

    /// <summary>
    /// The first report is at time 0. At distance 5 a second one makes no new marker; at 30 it
    /// does, but at time 1000 it is still not announced.
    /// </summary>
    [Theory]
    [InlineData(5, 1000, 1, false)]
    [InlineData(30, 1000, 2, false)]
    [InlineData(30, 15000, 2, true)]
    public void A_second_alert_is_shown_when_far_and_announced_when_late(float distance, long time, int shown, bool isAnnounced)
    {
        var made = 0;
        // The factory counts its calls and returns null, so `Report` must get along without a
        // marker.
        var alerts = new MinimapAlerts(12000, 15000, 8, _ =>
        {
            made++;
            return null!;
        });

        Assert.True(alerts.Report(Vector3.Zero, 0, true));
        Assert.Equal(isAnnounced, alerts.Report(new(distance, 0, 0), time, true));
        Assert.Equal(shown, made);
    }
}
