using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.scenes.battle.map;

/// <summary>What a battlefield looks like: the game's maps know only where somebody can walk, swim and build.</summary>
public sealed class MapGround
{
    private const int Shore = BattleCell.PASS_SHORE, Water = BattleCell.PASS_WATER, Closed = BattleCell.PASS_CLOSED, Forest = BattleCell.PASS_FOREST;
    private const int FordWay = 2;

    /// <summary>Of the land around the map, in cells: all that the camera can see, and no more than the fog covers.</summary>
    private const int Margin = 48;

    /// <summary>Up to so far from the map the land around it has rocks.</summary>
    private const float RockReach = 22;
    private const float RockHeight = 2;

    private readonly MapPlan plan;
    private readonly BattleMap map;
    private readonly GroundGrid grid;

    private MapGround(MapPlan plan, int margin)
    {
        (this.plan, map) = (plan, plan.CreateMap());
        grid = new GroundGrid(plan.Width, plan.Height, plan.Id, margin);
        for (var y = -margin; y < plan.Height + margin; y++)
            for (var x = -margin; x < plan.Width + margin; x++)
            {
                var (surface, height) = IsInside(x, y) ? (SurfaceOf(x, y), map.Cells[y][x].Height / 100f) : Surroundings(x, y);
                grid.SetCell(x, y, surface, height);
            }
    }

    /// <summary>The map as an object of the scene, one cell of it one unit wide, with its first cell at the object's place.</summary>
    public static SceneObject Build(MapPlan plan, int groundLayer, int waterLayer) =>
        GroundBuilder.Build(new MapGround(plan, Margin).grid, groundLayer, waterLayer);

    /// <summary>The map from above.</summary>
    public static Texture2D Picture(MapPlan plan, int pixelsPerCell) => GroundBuilder.Picture(new MapGround(plan, 0).grid, pixelsPerCell);

    /// <summary>The closed rim of a map looks like the land around it, so that no wall stands in the sea.</summary>
    private bool IsInside(int x, int y) =>
        (uint)x < plan.Width && (uint)y < plan.Height && !(map.Cells[y][x].Pass == Closed && (x == 0 || y == 0 || x == plan.Width - 1 || y == plan.Height - 1));

    private string SurfaceOf(int x, int y) => map.Cells[y][x].Pass switch
    {
        Shore => $"{plan.Ground}-shore",
        Water => "water",
        Closed => $"{plan.Ground}-rock",
        Forest => plan.IsRuin(x, y) ? "ruins" : $"{plan.Ground}-forest",
        // Beside water a road is a ford.
        _ when !map.Cells[y][x].Build && IsNear(x, y, FordWay, pass => pass is Water or Shore) => $"{plan.Ground}-shore",
        _ => plan.IsTrack(x, y) ? $"{plan.Ground}-road" : plan.Ground,
    };

    /// <summary>Water that reaches the rim winds on. Where land does, a ridge closes it, with woods and crags behind.</summary>
    private (string Surface, float Height) Surroundings(int x, int y)
    {
        var way = grid.WayFromField(x + 0.5f, y + 0.5f);
        var winding = (int)((Chance(x, y, 0.09f, 1) - 0.5f) * MathF.Min(way, 10) * 1.6f);
        var (column, row) = (Math.Clamp(x + winding, 1, plan.Width - 2), Math.Clamp(y + winding, 1, plan.Height - 2));
        if (map.Cells[row][column].Pass is Water or Shore)
            return (SurfaceOf(column, row), 0);
        if (way < 1 + Chance(x, y, 0.22f, 2) * 3.5f || Chance(x, y, 0.13f, 3) > 0.68f + 0.3f * way / RockReach)
            return ($"{plan.Ground}-rock", RockHeight * MathF.Min(0.5f + way / 4, 1));
        return (Chance(x, y, 0.12f, 4) * 0.8f + Chance(x, y, 0.5f, 5) * 0.2f > 0.56f ? $"{plan.Ground}-forest" : plan.Ground, 0);
    }

    private float Chance(int x, int y, float perCell, int kind) => Noise.Smooth(x * perCell, y * perCell, plan.Id * 10 + kind);

    private bool IsNear(int x, int y, int way, Predicate<sbyte> fits)
    {
        for (var row = Math.Max(y - way, 0); row <= Math.Min(y + way, map.MapH - 1); row++)
            for (var column = Math.Max(x - way, 0); column <= Math.Min(x + way, map.MapW - 1); column++)
                if (fits(map.Cells[row][column].Pass))
                    return true;
        return false;
    }
}
