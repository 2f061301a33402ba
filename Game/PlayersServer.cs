using com.stonecrow.vyr.config;
using Engine;
using LocalServer;

namespace Game;

/// <summary>The server on the player's own machine.</summary>
internal static class PlayersServer
{
    /// <summary>
    /// Lets the client find the running server or, if there is none, a new one, which is returned. Null also when
    /// it can't start; the player has been told then.
    /// </summary>
    public static GameServer? Start(ServerSettings settings)
    {
        try
        {
            if (!ClientConfiguration.StartsServer || !new Uri(ClientConfiguration.CDNUrl).IsLoopback)
                return null;
            var running = GameServer.FindRunning(settings);
            var server = running == null ? new GameServer(settings) : null;
            Use(running ?? server!.Address);
            return server;
        }
        catch (Exception error)
        {
            Console.Error.WriteLine("The server for this machine can't start, so nobody can log on: " + error.Message);
            return null;
        }
    }

    public static void Use(Uri address)
    {
        ClientConfiguration.CDNUrl = address.AbsoluteUri;
        ClientConfiguration.GameServerRemoteUrls = [ClientConfiguration.GSVersionFileRemoteUrls];
    }
}
