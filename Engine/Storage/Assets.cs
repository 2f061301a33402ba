namespace Engine;

/// <summary>
/// Everything that is loaded by name: templates, sprites, atlases, textures, clips, materials, texts and fonts.
/// Each is found by its whole path, then by the last name of it, with or without its extension.
/// </summary>
public static class Assets
{
    static StorageSystem System => EngineHost.Current.StorageSystem;

    /// <summary>The program's rule for stand-ins, asked before <c>null</c> is given.</summary>
    public static Func<string, Type, EngineObject?>? Missing { get; set; }

    /// <summary>Null when there is nothing of that type under the name.</summary>
    public static T? Load<T>(string path) where T : EngineObject => System.Load(path, typeof(T)) as T;

    /// <summary><paramref name="done"/> runs once in a later frame, also after a failure.</summary>
    public static AssetRequest LoadAsync(string path, Action<AssetRequest>? done = null) => System.LoadAsync(path, done);

    /// <summary>Begins to draw a picture on another thread; a later load takes it from there.</summary>
    public static void DrawAhead(string path) => System.Files.DrawAhead(path);

    /// <summary>Frees a picture or text that was read from a file, whoever still uses it. Templates stay.</summary>
    public static void Unload(string path) => System.Files.Unload(path);

    /// <summary>Frees what was read from files or made at run time and is used nowhere; takes as long as a whole collection.</summary>
    public static void UnloadUnused()
    {
        RenderSystem rendering = EngineHost.Current.RenderSystem;
        rendering.LetGo();
        System.Files.UnloadUnused();
        rendering.Copies.FreeForgotten();
    }
}
