using System.Diagnostics;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.scenes.logon;
using LocalServer;

namespace Game;

/// <summary>
/// The server on the player's own machine: the one that is running or, if there is none, a new one. That ends with this, but not while others
/// play on it, nor before the battle that its player has left: he may start the game again and return. When another window's server ends,
/// this game starts one.
/// </summary>
internal sealed class PlayersServer : IDisposable
{
    public const string GoesOn = "The server stays for your battle or for other players. Start the game again to return, or press Ctrl+C to end it.";

    private static readonly TimeSpan TimeBetweenLooks = TimeSpan.FromSeconds(1);

    private readonly CancellationTokenSource ending = new();
    private readonly TaskCompletionSource isFound = new();
    private readonly Task<GameServer?> starting;
    private IDisposable? visit;

    /// <summary>Starts on another thread.</summary>
    public PlayersServer(ServerSettings settings) => starting = Task.Run(() => Start(settings));

    /// <summary>Waits until it is ready, also for the end of another one. Null when the game needs none; of a failure the player has been told.</summary>
    public GameServer? Own => starting.Result;

    public static void Use(Uri address)
    {
        // The zone that was chosen is at the other address: the next logon asks for the list of zones again.
        if (ClientConfiguration.CDNUrl != address.AbsoluteUri)
            ClientLogonContext.m_skipSelectServerPanel = false;
        ClientConfiguration.CDNUrl = address.AbsoluteUri;
        ClientConfiguration.GameServerRemoteUrls = [ClientConfiguration.GSVersionFileRemoteUrls];
    }

    /// <summary>Afterwards the client knows where to ask, though the first answers may take a moment.</summary>
    public void WaitForAddress() => Task.WaitAny(isFound.Task, starting);

    public void Dispose()
    {
        ending.Cancel();
        Own?.WaitWhileNeeded(() => Console.Error.WriteLine(GoesOn));
        Own?.Dispose();
    }

    private async Task<GameServer?> Start(ServerSettings settings)
    {
        try
        {
            if (!ClientConfiguration.StartsServer || !new Uri(ClientConfiguration.CDNUrl).IsLoopback)
                return null;
            return await StartOnceAlone(settings);
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            ServerAddressHelper.OwnServerFault = error.Message;
            Console.Error.WriteLine("The server for this machine can't start, so nobody can log on: " + error.Message);
        }
        finally
        {
            visit?.Dispose();
        }
        return null;
    }

    /// <summary>Until then the game uses the other server, which has no address yet while it starts.</summary>
    private async Task<GameServer> StartOnceAlone(ServerSettings settings)
    {
        for (var silence = Stopwatch.StartNew(); ; await Task.Delay(TimeBetweenLooks, ending.Token))
        {
            if (GameServer.FindRunning(settings) is { } running)
            {
                visit ??= GameServer.TryVisit(settings);
                Found(running);
                // Its successor is found there, too: a list of servers that the player has open names no other place.
                settings = settings with { HttpPort = running.Port };
                silence.Restart();
                continue;
            }
            try
            {
                return new GameServer(settings, Found);
            }
            catch (Exception error) when (silence.Elapsed < PatienceWith(error))
            {
                // The other server is just starting or ending, or a program reads the files.
            }
        }
    }

    /// <summary>Whoever holds a file lets go of it. What the disk refuses is told soon, and damage at once.</summary>
    private static TimeSpan PatienceWith(Exception error) => error switch
    {
        _ when ExceptionUtils.IsFileInUseException(error) => TimeSpan.FromSeconds(20),
        IOException or UnauthorizedAccessException when !ExceptionUtils.IsDiskFullException(error) => TimeSpan.FromSeconds(5),
        _ => TimeSpan.Zero,
    };

    private void Found(Uri address)
    {
        Use(address);
        isFound.TrySetResult();
    }
}
