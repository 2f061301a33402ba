namespace com.stonecrow.common.network;

/// <summary>What the heartbeat datagrams of a client say, and where they go. Any thread may ask.</summary>
public interface IHeartBeatSource
{
    /// <summary>Null while nobody is logged in.</summary>
    int? ProfileId { get; }

    /// <summary>The name of the current scene.</summary>
    string Scene { get; }

    /// <summary>The main game server, or null before it is known.</summary>
    NetworkAddress ServerAddress { get; }
}
