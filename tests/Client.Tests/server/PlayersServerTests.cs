/*
 * Checks how the game finds a server on its own machine: it uses one that already runs on the same
 * data folder, and otherwise starts its own. PlayersServer works in the background, so the tests
 * call WaitForAddress to learn that an address is set and read Own to get the server it started,
 * or null. Servers and players share one temporary folder, whose "address" file shows where a
 * server is reached or that one is starting.
 */
using System.IO;
using Game;
using LocalServer;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.scenes.logon;

namespace Client.Tests.Networking;

/// <summary>
/// The tests change static settings of the client, so they mustn't run beside others of the same
/// collection.
/// </summary>
[Collection("engine")]
public sealed class PlayersServerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Taken before the test body runs, as xUnit builds a new instance for each test, and put back
    /// in Dispose.
    /// </summary>
    private readonly (string, string[]) addresses = (ClientConfiguration.CDNUrl, ClientConfiguration.GameServerRemoteUrls);

    public void Dispose()
    {
        (ClientConfiguration.CDNUrl, ClientConfiguration.GameServerRemoteUrls) = addresses;
        ClientConfiguration.StartsServer = true;
        Directory.Delete(folder, true);
    }

    [Fact]
    public void The_game_uses_the_running_server_and_brings_its_own_when_that_ends()
    {
        PlayersServer player;
        Uri address;
        // Set to true first, so that the false below can only come from PlayersServer.
        ClientLogonContext.m_skipSelectServerPanel = true;
        using (var running = new GameServer(Settings(24200)))
        {
            player = new PlayersServer(Settings(24100));
            player.WaitForAddress();
            address = running.Address;
            Assert.Equal(address.AbsoluteUri, ClientConfiguration.CDNUrl);
            Assert.False(ClientLogonContext.m_skipSelectServerPanel);
        }

        var own = player.Own;
        // Its settings ask for HTTP port 24100, yet it takes over the address of the server that
        // ended, which the game has already been told.
        Assert.Equal(address, own!.Address);
        Assert.StartsWith(address.AbsoluteUri, ClientConfiguration.GameServerRemoteUrls[0]);
        Assert.Equal(own.Port, LogonClient.FindPort(own.Address, "ada"));

        // As long as a server is only starting, it has no address.
        File.Delete(Path.Combine(folder, "address"));
        var second = new PlayersServer(Settings(24100));
        // The second player was created while this server held the folder, so it can bring its own
        // only after this.
        own.Dispose();
        using var next = second.Own;
        Assert.NotNull(next);
    }

    [Fact]
    public void A_server_outlives_its_window_while_another_one_is_open()
    {
        using var running = new GameServer(Settings(24200));
        var other = new PlayersServer(Settings(24100));
        other.WaitForAddress();
        bool hasStayed = false;

        // The callback runs while the other player still needs the server. Disposing of him there
        // is what lets the wait end.
        running.WaitWhileNeeded(() =>
        {
            hasStayed = true;
            other.Dispose();
        });

        Assert.True(hasStayed);
    }

    [Fact]
    public void A_server_starts_as_soon_as_its_files_are_free()
    {
        string address = Path.Combine(folder, "address"), record = Path.Combine(folder, "war", "1.json");
        // Run once only to create the files that are then locked.
        new GameServer(Settings(24100)).Dispose();
        PlayersServer player;
        using (File.Open(record, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            player = new PlayersServer(Settings(24100));
            player.WaitForAddress();
            var firstAttempt = File.GetLastWriteTimeUtc(address);
            // A newer time on the address file shows that the start was tried again while the
            // record was still locked.
            Assert.True(TestClient.WaitUntil(() => File.GetLastWriteTimeUtc(address) > firstAttempt));
        }
        using var own = player.Own;
        Assert.NotNull(own);
    }

    [Fact]
    public void Without_a_server_the_player_knows_why()
    {
        ClientConfiguration.StartsServer = false;
        Assert.Null(new PlayersServer(Settings(24100)).Own);
        ClientConfiguration.StartsServer = true;
        ClientConfiguration.CDNUrl = "http://192.0.2.1/";
        Assert.Null(new PlayersServer(Settings(24100)).Own);
        // Put back, so that the next null comes from the damaged journal and not from the foreign
        // address.
        ClientConfiguration.CDNUrl = addresses.Item1;

        File.WriteAllText(Path.Combine(folder, "journal"), "damaged");
        var console = Console.Error;
        using var told = new StringWriter();
        Console.SetError(told);
        Assert.Null(new PlayersServer(Settings(24100)).Own);
        Console.SetError(console);
        Assert.Contains("The server for this machine can't start", told.ToString());
    }

    /// <summary>
    /// Port and folder are the same for all; the HTTP port alone tells whose settings an address
    /// came from.
    /// </summary>
    private ServerSettings Settings(int httpPort) => new() { Port = 23100, HttpPort = httpPort, DataFolder = folder };
}
