namespace com.stonecrow.vyr.scenes.battle.map;

/// <summary>The maps of the content, in the form in which downloaded ones come: a bundle with the field and its picture.</summary>
public static class MapBundles
{
    public const string FieldName = "map", PictureName = "minimap";

    private const string Folder = "maps/";
    private const int PixelsOfMinimapCell = 4;

    public static BattleContent Content => field ??= BattleContent.Load(Folders.Content);

    /// <summary>The name may come from a server, so it is looked up and never becomes a path.</summary>
    public static AssetBundle? Find(string name) => Content.Maps.TryGetValue(MissionUtils.CorrectMapFilename(name, Folder), out var plan)
        ? AssetBundle.Computed(name,
            asset => asset switch { FieldName => CreateField(plan), PictureName => MapGround.Picture(plan, PixelsOfMinimapCell), _ => null })
        : null;

    public static Texture? PictureOf(MapDescription map) =>
        Content.Maps.TryGetValue(MissionUtils.CorrectMapFilename(map.File, Folder), out var plan) ? MapGround.Picture(plan, PixelsOfMinimapCell) : null;

    /// <summary>The land under its sun.</summary>
    internal static SceneObject CreateField(MapPlan plan)
    {
        var field = MapGround.Build(plan, LayerManager.LayerTerrain, LayerManager.LayerWater);
        SceneObject.Clone(Templates.Find("battle_sun")!, field.Transform, keepWorld: false);
        return field;
    }
}

/// <summary>Holds the bundle of a battle's map.</summary>
public sealed class BattleResourcesLoaderFromAssetBundle(AssetBundle bundle) : IBattleResourcesLoader
{
    private SceneObject? mapInstance;
    private Texture? m_minimapTexture;
    private bool m_isDisposed;

    public SceneObject InstantiateMap()
    {
        if (mapInstance != null)
            return mapInstance;
        if (!Load<SceneObject>(MapBundles.FieldName).IsAlive(out var map))
            throw new BattleStarterException("Battle map prefab is null, map can not be loaded!");
        // A computed field is made in the scene.
        return mapInstance = map.IsTemplate ? SceneObject.Clone(map) : map;
    }

    public Texture? LoadMinimapTexture(string? filename) =>
        m_minimapTexture != null ? m_minimapTexture : m_minimapTexture = Load<Texture>(MapBundles.PictureName);

    public void Unload() => bundle.Unload(withLoadedAssets: false);

    public void Clear()
    {
        if (m_isDisposed)
            return;
        (m_isDisposed, m_minimapTexture, mapInstance) = (true, null, null);
        SCDebug.Info("---------ClearMapAssetBundle");
        bundle.Unload(withLoadedAssets: true);
    }

    private T? Load<T>(string name) where T : EngineObject => m_isDisposed ? throw new ObjectDisposedException(null, "Already cleared") : bundle.Load<T>(name);
}
