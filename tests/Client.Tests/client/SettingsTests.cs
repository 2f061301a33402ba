/*
 * Checks the client's settings: the names of preference keys, which of them survive a wipe,
 * graphics quality, the settings file, and the session values in ClientContext. A headless engine
 * host is created for each test, and values pass through Preferences, so a test can plant a stored
 * value and see what the client makes of it. ClientConfiguration and ClientContext are static;
 * Dispose clears the context, while the test that reads a settings file puts back the
 * configuration it changed.
 */
using System.IO;
using com.stonecrow.common.logging;
using com.stonecrow.vyr.client.entities;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.scenes;
using Engine;

[Collection("engine")]
public sealed class SettingsTests : IDisposable
{
    private readonly EngineHost host = EngineHost.Headless();

    /// <summary>
    /// Read anew on every use, so the keys are those of the configuration instance current at that
    /// moment.
    /// </summary>
    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    public void Dispose()
    {
        // The context is cleared while the engine host is still there.
        ClientContext.Clear();
        host.Dispose();
    }

    [Fact]
    public void Keys_take_the_prefix_unless_they_are_the_machines()
    {
        var keys = new ClientConfigurationPrefKeys("second");
        // The prefix is joined with a dot, but the quality key ignores it, so configurations with
        // different prefixes share that setting. The default instance adds no prefix.
        Assert.Equal(("second.LSAddresses", "Quality-VoiceOpen"), (keys.LoginServerAddresses, keys.VoiceOpen));
        Assert.Equal("LSAddresses", Keys.LoginServerAddresses);
        // The suffix _F2 is built from the fraction id of the active profile, so a profile has to
        // be set before the key is asked for.
        ClientContext.ActiveProfile = new ClientProfile(new Profile { Fraction = new Fraction { Id = 2 } });
        Assert.Equal("UniversalTabsView_F2", ClientConfigurationPrefKeys.GetFractionKey(Keys.UniversalTabsView));
    }

    [Fact]
    public void Settings_are_wiped_but_for_the_spared_ones()
    {
        foreach (var key in new[] { Keys.ClientToken, Keys.LoginType, Keys.ServerAddresses, "other" })
            Preferences.SetInt(key, 1);
        ClientConfigurationHelper.DeleteObsoletePreferences();
        Assert.Equal((false, true), (Preferences.Has(Keys.ServerAddresses), Preferences.Has(Keys.LoginType)));
        // The list names the keys to spare, not those to delete: ClientToken stays and LoginType
        // goes. The key "other" stays as well, although it is not listed, because the wipe does
        // not reach it.
        ClientConfigurationHelper.DeletePreferences([Keys.ClientToken]);
        Assert.Equal((true, false, true), (Preferences.Has(Keys.ClientToken), Preferences.Has(Keys.LoginType), Preferences.Has("other")));
        var spared = ClientDontClearPrefs.GetClientDontClearPrefs();
        Assert.Equal((new(Keys.SelectAllUnit, 38), 32), (spared[0], spared.Count));
    }

    [Theory]
    [InlineData(27, ClientGraphicsQualityLevel.Medium)]
    [InlineData(10, ClientGraphicsQualityLevel.Low)]
    [InlineData(99, ClientGraphicsQualityLevel.High)]
    public void Quality_is_kept_and_set_right(int stored, ClientGraphicsQualityLevel level)
    {
        var quality = ClientDeviceQuality.DeviceDefault();
        quality.VoiceChat = false;
        quality.ZoomMax = 44;
        // A value under this key must be gone once the quality has been saved and restored.
        Preferences.SetInt(Keys.BattleQualityLevel, 1);
        quality.Save();
        // Written after Save, so that it replaces the level just stored. The number need not be
        // one of the client's own levels: 27 is read as Medium and 99 as High.
        Preferences.SetInt(Keys.BattleGraphicsLevel, stored);
        var restored = ClientDeviceQuality.Default();
        Assert.Equal((level, 44, false, true), (restored.BattleGraphicsLevel, restored.ZoomMax, restored.VoiceChat, restored.Music));
        Assert.False(Preferences.Has(Keys.BattleQualityLevel));
        Assert.Equal(restored.PoolSize, new ClientDeviceQuality(restored).PoolSize);
        Assert.Equal("Menu", RenderSettings.QualityNames[restored.MenuGraphicsLevelIndex]);
    }

    [Fact]
    public void Settings_file_changes_limits_and_addresses()
    {
        // Both values are static and outlive the test, so they are remembered here and put back at
        // the end.
        var (url, timeout) = (ClientConfiguration.CDNUrl, ClientConfiguration.ResponseTimeout);
        var file = Path.Combine(Folders.Data, "client.json");
        // One value of the wrong type, two good values and one unknown name: the bad ones are
        // logged by name and do not keep the others from being applied.
        File.WriteAllText(file, """{"PingHostTimeout":"soon","CDNUrl":"http://cdn/","ResponseTimeout":5,"Nonsense":1}""");
        using var log = new LogCapture(DebugLevel.Warning);
        ClientConfiguration.ReadSettings(file);
        Assert.Equal(["PingHostTimeout", "Nonsense"], log.Entries.Select(entry => entry.Message.Split('\'')[1]));
        Assert.Equal(5, ClientConfiguration.ResponseTimeout);
        Assert.StartsWith("http://cdn/versionCfgAudit/And/gs.xml?v=", ClientConfiguration.GameServerRemoteUrls[0]);
        Assert.Equal("http://cdn/versionCfg/And/bundle/configjson", ClientConfiguration.GSConfigJsonUrl);
        // Two reads of the same property differ, so the address is made anew each time; the check
        // above therefore compares only its beginning.
        Assert.NotEqual(ClientConfiguration.GSVersionFileRemoteUrls, ClientConfiguration.GSVersionFileRemoteUrls);
        (ClientConfiguration.CDNUrl, ClientConfiguration.ResponseTimeout) = (url, timeout);
        // Comes after CDNUrl has been restored, because the list holds finished addresses and
        // would otherwise keep one on the test's host.
        ClientConfiguration.GameServerRemoteUrls = [ClientConfiguration.GSVersionFileRemoteUrls];
    }

    [Fact]
    public void The_context_outlives_the_session_in_part()
    {
        ClientContext.ActiveScene = VyrScene.Main;
        // The second assignment is not ignored as a repetition: it makes Main the previous scene
        // too.
        ClientContext.ActiveScene = VyrScene.Main;
        Assert.Equal(VyrScene.Main, ClientContext.PrevScene);
        Assert.Throws<ArgumentException>(() => ClientContext.ActiveScene = VyrScene.None);

        // The stored 3 does not survive: the group ends as Group1, and 1 is written back to the
        // preferences.
        Preferences.SetInt(Keys.ABTest1, 3);
        ClientContext.AccountId = 12;
        ClientContext.ZoneID = 5;
        ClientContext.ClientToken = "token";
        ClientContext.Initialize();
        ClientContext.ClassInitiate();
        ClientContext.Clear();
        // Clear moves the account id to LastAccountId and empties the token, but leaves the zone.
        Assert.Equal((0, 12, 5, "", -1),
            (ClientContext.AccountId, ClientContext.LastAccountId, ClientContext.ZoneID, ClientContext.ClientToken, ClientContext.AccountExist));
        Assert.Equal((ClientAbTest1Group.Group1, 1), (ClientContext.AbTest1, Preferences.GetInt(Keys.ABTest1)));
        Assert.Null(ClientContext.ChatData);
        Assert.Equal(("1", ""), (ClientContext.GetCountryFlag(), ClientContext.GetCountryName()));
    }
}
