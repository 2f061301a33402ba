namespace com.stonecrow.vyr.scenes.battle.map;

/// <summary>Where the battlefield and its picture come from.</summary>
public interface IBattleResourcesLoader
{
    SceneObject InstantiateMap();

    Texture? LoadMinimapTexture(string? filename);

    /// <summary>Lets go of the source and keeps what was loaded from it.</summary>
    void Unload();

    /// <summary>Lets go of everything; the loader is of no use afterwards.</summary>
    void Clear();
}
