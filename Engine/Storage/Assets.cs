namespace Engine;

/// <summary>Everything that is loaded by name: templates, sprites, atlases, textures, clips, materials, texts and fonts.</summary>
public static class Assets
{
    /// <summary>The program's rule for stand-ins, asked before <c>null</c> is given.</summary>
    public static Func<string, Type, EngineObject?>? Missing { get; set; }

    /// <summary>Looks for the whole path, then for its last name without extension.</summary>
    public static T? Load<T>(string path) where T : EngineObject => throw new NotImplementedException();

    /// <summary><paramref name="done"/> runs once in a later frame, also after a failure.</summary>
    public static AssetRequest LoadAsync(string path, Action<AssetRequest>? done = null) => throw new NotImplementedException();

    public static void Unload(string path) => throw new NotImplementedException();

    public static void UnloadUnused() => throw new NotImplementedException();
}

public sealed class AssetRequest : AsyncRequest
{
    internal AssetRequest(string path) => Path = path;

    public string Path { get; }
    public EngineObject? Result { get; internal set; }
}
