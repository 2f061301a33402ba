using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.scenes.battle.map;

/// <summary>What a battlefield looks like: the game's maps know only where somebody can walk, swim and build.</summary>
public static class MapGround
{
    private const int Shore = 1, Water = 2, Closed = 3, Forest = 4;
    private const int DeepWay = 3;

    /// <summary>The map as an object of the scene, one cell of it one unit wide, with its first cell at the object's place.</summary>
    public static SceneObject Build(MapPlan plan, int groundLayer, int waterLayer) => GroundBuilder.Build(CreateGrid(plan), groundLayer, waterLayer);

    /// <summary>The map from above.</summary>
    public static Texture2D Picture(MapPlan plan, int pixelsPerCell) => GroundBuilder.Picture(CreateGrid(plan), pixelsPerCell);

    private static GroundGrid CreateGrid(MapPlan plan)
    {
        var map = plan.CreateMap();
        var grid = new GroundGrid(plan.Width, plan.Height, plan.Id);
        for (var y = 0; y < plan.Height; y++)
        {
            for (var x = 0; x < plan.Width; x++)
                grid.SetCell(x, y, SurfaceOf(plan, map, x, y), map.Cells[y][x].Height / 100f);
        }

        return grid;
    }

    private static string SurfaceOf(MapPlan plan, BattleMap map, int x, int y)
    {
        var cell = map.Cells[y][x];
        return cell.Pass switch
        {
            Shore => $"{plan.Ground}-shore",
            Water => IsNear(map, x, y, DeepWay, pass => pass != Water) ? "water" : "deep-water",
            Closed => "rock",
            Forest => plan.IsRuin(x, y) ? "ruins" : $"{plan.Ground}-forest",
            // Beside water a road is a ford.
            _ when !cell.Build && IsNear(map, x, y, 2, pass => pass is Water or Shore) => $"{plan.Ground}-shore",
            _ => plan.IsTrack(x, y) ? $"{plan.Ground}-road" : plan.Ground,
        };
    }

    private static bool IsNear(BattleMap map, int x, int y, int way, Predicate<sbyte> fits)
    {
        for (var row = Math.Max(y - way, 0); row <= Math.Min(y + way, map.MapH - 1); row++)
        {
            for (var column = Math.Max(x - way, 0); column <= Math.Min(x + way, map.MapW - 1); column++)
            {
                if (fits(map.Cells[row][column].Pass))
                    return true;
            }
        }

        return false;
    }
}
