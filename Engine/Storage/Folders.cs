using System.IO;
using System.Reflection;

namespace Engine;

/// <summary>Where the program reads and writes. All of them exist.</summary>
public static class Folders
{
    /// <summary>What comes with the program; only read.</summary>
    public static string Content => EngineHost.Current.ContentFolder;

    /// <summary>The player's own, kept over runs.</summary>
    public static string Data => EngineHost.Current.StorageSystem.DataFolder;

    /// <summary>What <see cref="Data"/> will be unless the host is given another folder. Needs no host.</summary>
    public static string FindPlayersFolder()
    {
        string program = Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyProductAttribute>()?.Product ?? "engine";
        string players = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(players == "" ? AppContext.BaseDirectory : players, program);
    }
}
