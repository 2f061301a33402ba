using System.IO;
using System.Reflection;

namespace Engine;

/// <summary>Second part of step 1 of the frame: finished loads call back. Disposing saves the preferences.</summary>
internal sealed class StorageSystem : IDisposable
{
    readonly string? ownFolder;
    SettingsFile? settings;

    /// <summary>Without a folder a program keeps its data with the player's, and a headless host gets an empty one that goes with it.</summary>
    public StorageSystem(EngineHost host, string? dataFolder)
    {
        if (dataFolder == null && host.Platform is HeadlessPlatform)
            dataFolder = ownFolder = Path.Combine(Path.GetTempPath(), $"engine-{Guid.NewGuid():N}");
        DataFolder = dataFolder ?? FindPlayersFolder();
    }

    public string DataFolder => Create(field);

    public string TemporaryFolder => Create(Path.Combine(DataFolder, "temporary"));

    public SettingsFile Settings => settings ??= new(Path.Combine(DataFolder, "settings.json"));

    /// <summary>Drawn by lot at the first start.</summary>
    public string DeviceId => field ??= ReadDeviceId();

    public void FinishLoads()
    {
    }

    public void Dispose()
    {
        if (ownFolder == null)
            settings?.Save();
        else if (Directory.Exists(ownFolder))
            Directory.Delete(ownFolder, true);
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

    static string FindPlayersFolder()
    {
        string program = Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyProductAttribute>()?.Product ?? "engine";
        string players = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(players == "" ? AppContext.BaseDirectory : players, program);
    }
}
