/*
 * Checks that the ground built from a grid of cells agrees with that grid in height, in what a ray
 * hits, and in colour. CreateGrid gives two of the tests the same field in vertical strips. The
 * height test asks the collider and the physics, while the other two draw a frame through
 * DrawnScene and look at single pixels.
 */
using Engine;

namespace Engine.Tests;

public class GroundTests
{
    const int Size = 24, GroundLayer = 12, WaterLayer = 4;

    /// <summary>From the left: hill, meadow, rock, shore, lake, and a forest at the top of the meadow.</summary>
    static GroundGrid CreateGrid()
    {
        var grid = new GroundGrid(Size, Size, 5);
        // Columns 0 to 3 are 0.8 high and the rock in columns 9 to 12 is 1.6; the rest is given as
        // 0, even the water, whose bed is lowered by the builder.
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
                grid.SetCell(x, y, x < 9 && y > 16 ? "forest" : x < 9 ? "grass" : x < 13 ? "rock" : x < 15 ? "shore" : "water",
                    x < 4 ? 0.8f : x is >= 9 and < 13 ? 1.6f : 0);
        return grid;
    }

    [Fact]
    public void Heights_follow_the_cells_and_water_lies_over_what_is_deep()
    {
        using EngineHost host = EngineHost.Headless();
        SceneObject ground = GroundBuilder.Build(CreateGrid(), GroundLayer, WaterLayer);
        GroundCollider land = ground.GetComponent<GroundCollider>()!;
        Assert.Equal(0.8f, land.HeightAt(2, 8), 0.01f);
        Assert.Equal(0, land.HeightAt(7.5f, 8), 0.01f);
        // Rock is uneven, so its height is held to a range around 1.6 and not to a value.
        Assert.InRange(land.HeightAt(11, 8), 0.4f, 2.4f);

        Assert.True(Physics.RaycastDown(2, 8, 1 << GroundLayer | 1 << WaterLayer, out RayHit hill));
        Assert.True(Physics.RaycastDown(20, 8, 1 << GroundLayer | 1 << WaterLayer, out RayHit lake));
        Assert.Equal((GroundLayer, WaterLayer), (hill.Collider!.SceneObject.Layer, lake.Collider!.SceneObject.Layer));
        // The bed lies below the water's surface, and the surface lies below the meadow at 0.
        Assert.True(land.HeightAt(20, 8) < lake.Point.Y && lake.Point.Y < 0);
        // The forest covers rows 17 to 23 of columns 0 to 8, which makes 7 * 9 cells with one part
        // each.
        Assert.Equal(7 * 9, ground.GetComponentsInChildren<Transform>().Count(part => part.Name.StartsWith("woods")));
        Assert.Throws<ArgumentException>(() => new GroundGrid(2, 2, 1).SetCell(0, 0, "lava", 0));
    }

    /// <summary>The margin is seen, but nobody stands or points there.</summary>
    [Fact]
    public void The_land_goes_on_beyond_the_field()
    {
        // Ten units left of the field, inside the margin of 40. The 0.001 keeps the line of sight
        // from being exactly vertical.
        using var scene = new DrawnScene(new(-10, 8, 2), new(-10, 0, 2.001f));
        GroundBuilder.Build(new GroundGrid(4, 4, 1, margin: 40), GroundLayer, WaterLayer);
        Color32 seen = scene.Take("margin").At(DrawnScene.Width / 2, DrawnScene.Height / 2);
        Assert.True(seen.G > 60 && seen.G > seen.B, $"The land is {seen}.");
        Assert.False(Physics.RaycastDown(-10, 2, 1 << GroundLayer, out _));
    }

    /// <summary>Looked at from right above, the ground has the colours of its map.</summary>
    [Fact]
    public void The_map_shows_what_the_ground_shows()
    {
        // Half the picture's height shows 12 cells, so the field's 24 fill it from bottom to top.
        using var scene = new DrawnScene(new(Size / 2, 40, Size / 2), new(Size / 2, 0, Size / 2 + 0.001f));
        (scene.Camera.Orthographic, scene.Camera.OrthographicSize) = (true, Size / 2);
        GroundBuilder.Build(CreateGrid(), GroundLayer, WaterLayer);
        Texture2D map = GroundBuilder.Picture(CreateGrid(), 4), picture = scene.Take("ground");
        // The field is square and centred in a wider picture, hence the empty strip at the left
        // that pixel positions must skip.
        float cell = DrawnScene.Height / (float)Size, left = (DrawnScene.Width - DrawnScene.Height) / 2f;
        foreach ((float x, float y) in new[] { (6.5f, 8f), (13.6f, 12f), (20f, 12f) })
        {
            // The map has 4 pixels to a cell: cell position (6.5, 8) is pixel (26, 32) there.
            Color32 seen = picture.At(left + x * cell, y * cell), drawn = map.At(x * 4, y * 4);
            Assert.True(IsAlike(seen, drawn), $"At {x},{y} the ground is {seen}, the map {drawn}.");
        }
        Assert.Empty(scene.Host.ErrorLines);
    }

    /// <summary>Light changes the brightness, but not which colour is strongest and which weakest.</summary>
    static bool IsAlike(Color32 a, Color32 b) => Order(a) == Order(b);

    /// <summary>
    /// Gives the index of the strongest and of the weakest channel: (60, 200, 30) becomes (1, 2).
    /// Of equal channels the first one counts.
    /// </summary>
    static (int, int) Order(Color32 color)
    {
        byte[] parts = [color.R, color.G, color.B];
        return (Array.IndexOf(parts, parts.Max()), Array.IndexOf(parts, parts.Min()));
    }
}
