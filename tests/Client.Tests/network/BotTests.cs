/*
 * Runs three bots of a BotManager against a GameServer in the same process, from logon through a
 * restart to the end of their connections. The rig steps the frames that drive them. The bots find
 * the server through the static BotServerPort, which Dispose sets back.
 */
using System.IO;
using LocalServer;
using com.stonecrow.common.logging;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.config;
using Engine;

namespace Client.Tests.Networking;

[Collection("engine")]
public sealed class BotTests : IDisposable
{
    private readonly ConnectorRig rig = new();
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private readonly int port = ClientConfiguration.BotServerPort;

    public void Dispose()
    {
        ClientConfiguration.BotServerPort = port;
        ClientContext.Clear();
        rig.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Bots_log_on_one_after_another_and_start_anew()
    {
        using var server = new GameServer(new ServerSettings { Port = 21900, HttpPort = 22900, DataFolder = folder });
        ClientConfiguration.BotServerPort = server.Port;
        var parts = new SceneObject("bots");
        // Switched off so that the manager does not start before its number of bots is set.
        parts.SetActive(false);
        var manager = parts.AddComponent<BotManager>();
        manager.m_BotTotalNum = 3;
        parts.SetActive(true);
        rig.Run(1);
        Assert.Single(manager.Bots);
        rig.Run(() => manager.Bots.Count == 3 && manager.Bots.All(bot => bot.GetState() == nameof(IdleState)));
        Assert.Equal(3, server.ConnectionCount);
        Assert.DoesNotContain(rig.Log.Entries, entry => entry.Level >= DebugLevel.Error);

        foreach (var bot in manager.Bots.Take(2).ToList())
            bot.ChangeState(new IdleState(bot, -2));
        rig.Run(() => manager.Bots[^1].GetID() == 2);
        // Bots 1 and 2 were replaced in turn at the end of the list: 1, 2, 3 became 2, 3, 1 and
        // then 3, 1, 2.
        Assert.Equal([3, 1, 2], manager.Bots.Select(bot => bot.GetID()));
        rig.Run(() => manager.Bots.All(bot => bot.GetState() == nameof(IdleState)));
        SceneObject.Destroy(parts);
        rig.Run(1);
        // The server learns of closed connections in its own time, so the test waits for the
        // count.
        Assert.True(TestClient.WaitUntil(() => server.ConnectionCount == 0));
    }
}
