/*
 * Builds the ground and the picture of every map in the content and compares them with the map's
 * plan. All maps share one host, so a logged error from any of them fails the test at the end.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.scenes.battle.map;
using Engine;

namespace Client.Tests.battle;

[Collection("engine")]
public class MapGroundTests
{
    private const int GroundLayer = 12, WaterLayer = 4;

    /// <summary>Bases stand on level land; ships have water below them on every shipped map.</summary>
    [Fact]
    public void Every_map_has_its_ground_and_its_picture()
    {
        using var host = EngineHost.Headless();
        foreach (var plan in BattleContent.Load(Folders.Content).Maps.Values)
        {
            var ground = MapGround.Build(plan, GroundLayer, WaterLayer).GetComponent<GroundCollider>()!;
            Assert.All(plan.Starts, start => Assert.Equal(0, ground.HeightAt(start.X + 2, start.Y + 2), 0.01f));
            // Adding 0.5 samples the middle of a cell. A map without water ways passes with
            // nothing to check.
            foreach (var point in plan.Ways.Where(way => way.Water).SelectMany(way => way.Points))
                Assert.True(ground.HeightAt(point.X + 0.5f, point.Y + 0.5f) < -0.4f, $"{plan.Name} is dry at {point.X},{point.Y}.");

            var picture = MapGround.Picture(plan, 4);
            Assert.Equal((plan.Width * 4, plan.Height * 4), (picture.Width, picture.Height));
            // With SHOTS set to an existing folder, the pictures are also saved there for viewing.
            if (Environment.GetEnvironmentVariable("SHOTS") is { } folder)
                File.WriteAllBytes(Path.Combine(folder, plan.Name + ".png"), picture.EncodePng());
            // Removed at once, so that the next map does not stand in the same scene as this one.
            SceneObject.DestroyNow(ground.SceneObject);
        }

        Assert.Empty(host.ErrorLines);
    }
}
