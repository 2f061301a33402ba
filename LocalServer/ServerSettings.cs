using System.IO;

namespace LocalServer;

/// <summary>Where the server listens and keeps its data. Of ports, the first to try: when it is taken, the next ones are.</summary>
public sealed record ServerSettings
{
    /// <summary>The port to which clients connect.</summary>
    public int Port { get; init; } = new TransportSettings().Port;

    /// <summary>The port at which clients ask their way.</summary>
    public int HttpPort { get; init; } = 18080;

    /// <summary>A folder of the user's own.</summary>
    public string DataFolder { get; init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "LocalServer");

    /// <summary>The folder "content"; without one, that of this program.</summary>
    public string? ContentFolder { get; init; }

    /// <summary>Decides on prizes, tasks, maps and battles.</summary>
    public Random Chance { get; init; } = Random.Shared;
}
