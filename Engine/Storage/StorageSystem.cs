using System.IO;
using System.Threading.Tasks;

namespace Engine;

/// <summary>Finished loads call back at the beginning of a frame. Disposing saves the preferences.</summary>
internal sealed class StorageSystem : IDisposable
{
    const int MillisecondsPerFrame = 8;

    readonly EngineHost host;
    readonly string? dataFolder;
    readonly Queue<(AssetRequest Request, Task? Drawing)> waiting = [];
    string? temporaryFolder;
    SettingsFile? settings;

    /// <summary>Without a folder a program keeps its data with the player's, and a headless host keeps none.</summary>
    public StorageSystem(EngineHost host, string? dataFolder)
    {
        this.host = host;
        Assets.Missing = null;
        this.dataFolder = dataFolder == null && host.Platform is not HeadlessPlatform ? Folders.FindPlayersFolder() : dataFolder;
        Files = AssetFiles.OfFolder(host.ContentFolder, file => Path.GetExtension(file) is not (".view" or ".md"));
        foreach ((string first, string second) in Files.DoublePictures)
            EngineLog.Write(LogKind.Error, $"{first} and {second} have the same name: one of them has to change.");
    }

    /// <summary>The content folder without its templates, which have a list of their own.</summary>
    public AssetFiles Files { get; }

    public string DataFolder => dataFolder == null ? TemporaryFolder : Create(dataFolder);
    string TemporaryFolder => temporaryFolder ??= Directory.CreateTempSubdirectory("engine-").FullName;

    public SettingsFile Settings => settings ??= new(Path.Combine(DataFolder, "settings.json"));

    /// <summary>Drawn by lot at the first start.</summary>
    public string DeviceId => field ??= ReadDeviceId();

    public EngineObject? Load(string path, Type type)
    {
        (string last, string withoutExtension) = AssetFiles.NamesOf(path);
        EngineObject? found = Files.Has(path) ? Files.Load(path, type) : null;
        if (found == null)
            found = FindNamed(path, type);
        if (found == null && last != path)
            found = FindNamed(last, type);
        if (found == null && withoutExtension != last)
            found = FindNamed(withoutExtension, type);
        if (found == null)
            found = Files.Load(path, type);
        return found == null && Assets.Missing != null ? Assets.Missing(path, type) : found;
    }

    public AssetRequest LoadAsync(string path, Action<AssetRequest>? done)
    {
        var request = new AssetRequest(path, done);
        waiting.Enqueue((request, Files.DrawAhead(path)));
        return request;
    }

    /// <summary>As many as fit into the frame, and at least one. Only tests and still pictures wait for a picture that is being drawn.</summary>
    public void FinishLoads()
    {
        long end = Clock.Milliseconds + MillisecondsPerFrame;
        for (int count = waiting.Count; count > 0; count--)
        {
            (AssetRequest request, Task? drawing) = waiting.Dequeue();
            if (drawing is { IsCompleted: false } && host.Platform is not HeadlessPlatform && !host.RenderSystem.IsStill)
                waiting.Enqueue((request, drawing));
            else
                Finish(request);
            if (Clock.Milliseconds >= end)
                return;
        }
    }

    public void Dispose()
    {
        if (dataFolder != null)
            settings?.Save();
        try
        {
            if (temporaryFolder != null)
                Directory.Delete(temporaryFolder, true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Exception(error);
        }
    }

    void Finish(AssetRequest request)
    {
        try
        {
            request.Finish(Load(request.Path, typeof(EngineObject)));
        }
        catch (Exception error)
        {
            EngineLog.Exception(error);
            request.Finish(null, error);
        }
    }

    /// <summary>What isn't a file of its own.</summary>
    EngineObject? FindNamed(string name, Type type)
    {
        if (type.IsAssignableFrom(typeof(SceneObject)) && FindTemplate(name) is var template && template != null)
            return template;
        if (type.IsAssignableFrom(typeof(Material)) && host.RenderSystem.Shaders.FindMaterial(name) is var material && material != null)
            return material;
        if (type == typeof(Shader))
            return Shader.Find(name);
        if (type == typeof(Clip) && FindTemplate(name) is var moving && moving != null && moving.GetComponent<ClipPlayer>() is var player && player != null)
            return player.DefaultClip;
        // Sprites of all names lie in one atlas.
        if (type == typeof(SpriteAtlas))
            return SpriteAtlas.Default;
        return type == typeof(FontFace) && name == FontFace.Default.Name ? FontFace.Default : null;
    }

    /// <summary>A template with a mistake counts as missing; the log has file and line.</summary>
    SceneObject? FindTemplate(string name)
    {
        try
        {
            return host.TemplateSystem.Find(name);
        }
        catch (TemplateException error)
        {
            EngineLog.Exception(error);
            return null;
        }
    }

    /// <summary>Where it can't be made, reading finds nothing and writing says why.</summary>
    static string Create(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Write(LogKind.Error, $"The folder {folder} can't be made: {error.Message}");
        }
        return folder;
    }

    string ReadDeviceId()
    {
        string file = Path.Combine(DataFolder, "device");
        string id = Guid.NewGuid().ToString("N");
        try
        {
            if (File.Exists(file) && File.ReadAllText(file).Trim() is { Length: > 0 } old)
                return old;
            File.WriteAllText(file, id);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Exception(error);
        }
        return id;
    }
}
