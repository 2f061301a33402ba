namespace Engine;

/// <summary>Where the program reads and writes. All of them exist.</summary>
public static class Folders
{
    /// <summary>What comes with the program; only read.</summary>
    public static string Content => EngineHost.Current.ContentFolder;

    /// <summary>The player's own, kept over runs.</summary>
    public static string Data => EngineHost.Current.StorageSystem.DataFolder;

    /// <summary>Goes when the program ends.</summary>
    public static string Temporary => EngineHost.Current.StorageSystem.TemporaryFolder;
}
