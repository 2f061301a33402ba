using System.IO;
using Game;
using LocalServer;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.scenes.logon;

namespace Client.Tests.Networking;

[Collection("engine")]
public sealed class PlayersServerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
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
        using (var running = new GameServer(Settings(24200)))
        {
            player = new PlayersServer(Settings(24100));
            player.WaitForAddress();
            Assert.Equal(running.Address.AbsoluteUri, ClientConfiguration.CDNUrl);
            ClientLogonContext.m_skipSelectServerPanel = true;
        }

        var own = player.Own;
        Assert.Equal(own!.Address.AbsoluteUri, ClientConfiguration.CDNUrl);
        Assert.StartsWith(ClientConfiguration.CDNUrl, ClientConfiguration.GameServerRemoteUrls[0]);
        Assert.False(ClientLogonContext.m_skipSelectServerPanel);
        Assert.Equal(own.Port, LogonClient.FindPort(own.Address, "ada"));

        // As long as a server is only starting, it has no address.
        File.Delete(Path.Combine(folder, "address"));
        var second = new PlayersServer(Settings(24100));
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

        running.WaitWhileNeeded(() =>
        {
            hasStayed = true;
            other.Dispose();
        });

        Assert.True(hasStayed);
    }

    [Fact]
    public void Without_a_server_the_player_knows_why()
    {
        ClientConfiguration.StartsServer = false;
        Assert.Null(new PlayersServer(Settings(24100)).Own);
        ClientConfiguration.StartsServer = true;
        ClientConfiguration.CDNUrl = "http://192.0.2.1/";
        Assert.Null(new PlayersServer(Settings(24100)).Own);
        ClientConfiguration.CDNUrl = addresses.Item1;

        File.WriteAllText(Path.Combine(folder, "accounts"), "in the way");
        var console = Console.Error;
        using var told = new StringWriter();
        Console.SetError(told);
        Assert.Null(new PlayersServer(Settings(24100)).Own);
        Console.SetError(console);
        Assert.Contains("The server for this machine can't start", told.ToString());
    }

    private ServerSettings Settings(int httpPort) => new() { Port = 23100, HttpPort = httpPort, DataFolder = folder };
}
