/*
 * Holds the current walkable map and replaces it as a whole, either from the asset through LoadMap
 * or by a change of size.
 */
namespace com.stonecrow.vyr.scenes.battle.map;

/// <summary>Holds the walkable map of the scene's ground while it is being authored.</summary>
public class WalkableMap : SceneComponent
{
    private const int DefaultSize = 60;

    [field: FromTemplate(Optional = true)] public TextAsset? Asset { get; set; }

    public WalkableMapInfo Info { get; private set; } = new(DefaultSize, DefaultSize, null);
    public int MapWidth => Info.Width;
    public int MapHeight => Info.Height;
    public bool IsLoaded => Info.LandTypes != null;

    public void LoadMap()
    {
        // A missing asset counts as an empty stream, which yields a 0 by 0 map without land types.
        using var stream = new System.IO.MemoryStream(Asset != null ? Asset.Bytes : []);
        WalkableMapUtils.LoadMap(stream, out var info, out _);
        Info = info;
    }

    public void SetSizeWalkableMap(int width, int height)
    {
        // An equal size changes nothing, so a new 60 by 60 map set to 60 by 60 still has no land
        // types.
        if (width != MapWidth || height != MapHeight)
            Info = WalkableMapUtils.ResizeWalkableMap(Info, width, height);
    }
}
