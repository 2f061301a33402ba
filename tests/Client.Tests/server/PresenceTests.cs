/*
 * Checks that the server announces when a player arrives, is cut off, returns and leaves, and that
 * its weeks begin on Monday. The constructor starts the server but doesn't log ada on, so the test
 * can subscribe to Changed before her first state. The changes are gathered in a list, whose last
 * entry Await polls.
 */
using System.IO;
using LocalServer;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;

namespace Client.Tests.Networking;

public sealed class PresenceTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private readonly GameServer server;
    private readonly LogonClient ada;

    public PresenceTests()
    {
        server = new GameServer(new ServerSettings { Port = 23800, HttpPort = 24800, DataFolder = folder });
        ada = new LogonClient(server.Port, "ada");
    }

    public void Dispose()
    {
        ada.Dispose();
        server.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void OthersHearWhenAPlayerIsCutOffAndWhenHeComesBack()
    {
        List<PlayerState> states = [];
        ServerTest.Turn(server, world => world.Presence.Changed += player => states.Add(world.Presence.Of(player.AccountId)));
        ada.LogOn();
        Await(PlayerState.Free);
        ServerTest.Turn(server, world => Assert.True(world.PlayerAs(1) != null && world.PlayerAs(2) == null));
        // Breaking off without a LogoutRequest leaves the session open, hence Cut and not Offline,
        // and Restore can bring her back.
        ada.Connection.Network.Disconnect(NetworkDisconnectMode.Immediately);
        Await(PlayerState.Cut);
        Assert.True(ada.Connection.Restore(server.Port));
        Await(PlayerState.Free);
        ada.Connection.Network.SendMessageAsync(new LogoutRequest());
        Await(PlayerState.Offline);

        // Only the latest state is compared, since others may come before it; a failure prints
        // them all.
        void Await(PlayerState state) => Assert.True(TestClient.WaitUntil(() => states.LastOrDefault() == state), $"{state}, not {string.Join(", ", states)}");
    }

    /// <summary>
    /// The Sunday six days after the first Monday still belongs to its week, although the year has
    /// changed between them; the day after starts a new one.
    /// </summary>
    [Theory]
    [InlineData("2026-12-28", "2026-12-28")]
    [InlineData("2027-01-03", "2026-12-28")]
    [InlineData("2027-01-04", "2027-01-04")]
    public void WeeksBeginOnMonday(string day, string monday) => Assert.Equal(DateTime.Parse(monday), GameDay.WeekOf(DateTime.Parse(day)));
}
