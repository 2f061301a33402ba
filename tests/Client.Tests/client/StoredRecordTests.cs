/*
 * Checks records that must survive a restart: the logon cache, the guest account, host pings, unit
 * groups, a battle to resume, premium values and server addresses. The usual pattern is to save
 * through one object, read back through a fresh one, and then damage or remove what was stored.
 * Files live under Folders.Data and the other records in Preferences, both used under a headless
 * engine host made for each test. The captured log shows that damage is reported while a record
 * that is merely absent may stay silent.
 */
using System.IO;
using System.Text;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.common.resources;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.client.utils;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.descriptions;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;
using com.stonecrow.vyr.platform;
using Engine;

/// <summary>What the client writes down and reads at its next start.</summary>
[Collection("engine")]
public sealed class StoredRecordTests : IDisposable
{
    private readonly EngineHost host = EngineHost.Headless();
    private readonly LogCapture log = new(DebugLevel.Warning);

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    public void Dispose()
    {
        log.Dispose();
        host.Dispose();
    }

    [Fact]
    public void The_last_logon_is_kept_out_of_sight()
    {
        var cache = new AuthorizationCache();
        Assert.False(cache.Load());
        cache.SerializeMessage(new GeneralConfiguration { Fraction = 1 });
        // A second message of the same type replaces the first, so Fraction is read back as 2.
        cache.SerializeMessage(new GeneralConfiguration { Fraction = 2, PingHosts = ["secret.host"] });
        cache.SerializeDictionary(new BaseConfiguration(), new ResourceInfo("base", true, "7"));
        cache.Save();
        // The second save has to cope with the file that the first one left.
        cache.Save();

        var restored = new AuthorizationCache();
        Assert.True(restored.Load());
        Assert.Equal((2, "secret.host"),
            (restored.DeserializeMessage<GeneralConfiguration>().Fraction, restored.DeserializeMessage<GeneralConfiguration>().PingHosts[0]));
        // A type that was never stored throws, so callers cannot mistake it for an empty message.
        Assert.Throws<KeyNotFoundException>(() => restored.DeserializeMessage<UserConfiguration>());

        var file = AuthorizationCache.GetFilename();
        // Zero bytes are removed before the search, so that the host name would be found even if
        // it were stored with two bytes per character.
        Assert.DoesNotContain("secret", Encoding.ASCII.GetString(File.ReadAllBytes(file)).Replace("\0", ""));
        // Unix file modes cannot be read on Windows; elsewhere only the owner may read or write
        // the file.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        // This also covers the first Load above: a missing file returns false without a log entry,
        // whereas the damaged one below is logged.
        Assert.Empty(log.Entries);
        File.WriteAllBytes(file, new byte[100]);
        Assert.False(restored.Load());
        Assert.Single(log.Entries);
        AuthorizationCache.Delete();
        Assert.False(File.Exists(file));
    }

    [Fact]
    public void A_guest_stays_the_same_whichever_file_is_damaged()
    {
        var accounts = new DesktopAccounts();
        List<LoginRet> results = [];
        accounts.LoginEvent += results.Add;
        // The first name is a file of no importance, so that round signs in with nothing stored
        // and creates the account. Each later round spoils one of the files the account rests on,
        // and the sign-in must both return the same guest and leave enough behind to survive the
        // next damage.
        foreach (var damaged in new[] { "other", "guest", "user.key", "backup/guest" })
        {
            File.WriteAllText(Path.Combine(Folders.Data, damaged), "?");
            SignIn();
        }
        Assert.Equal((4, 32), (results.Count, results[0].GetAccessToken().Length));
        // Id and token are joined, so a change in either of them would give a second distinct
        // value.
        Assert.Single(results.DistinctBy(result => result.open_id + result.GetAccessToken()));
        var guest = Path.Combine(Folders.Data, "guest");
        Assert.DoesNotContain(results[0].open_id, File.ReadAllText(guest));

        // In a folder that links to itself nothing can be looked up.
        var backup = Path.Combine(Folders.Data, "backup");
        // The real folder is set aside, not deleted, because the last sign-in must recover the
        // guest from it.
        Directory.Move(backup, backup + ".kept");
        File.CreateSymbolicLink(backup, backup);
        SignIn();
        // Now neither copy can be read. The sign-in answers with an empty id instead of inventing
        // a new guest, so the old one can come back once the backup is reachable.
        File.WriteAllText(guest, "?");
        SignIn();
        // Deletes only the link, which frees the name for the real folder.
        File.Delete(backup);
        Directory.Move(backup + ".kept", backup);
        SignIn();
        Assert.Equal([results[0].open_id, "", results[0].open_id], results[^3..].Select(result => result.open_id));

        void SignIn()
        {
            accounts.Login(ePlatform.ePlatform_Guest);
            // Login is followed by one step of the engine, and results are looked at only after
            // that.
            host.Step();
        }
    }

    [Fact]
    public void Pings_of_hosts_are_kept()
    {
        var cache = new PingHostsCache();
        Assert.False(cache.TryGetPing("a", out var ping));
        // A miss sets the out value to -1, which cannot be confused with a ping of 0.
        Assert.Equal(-1, ping);
        cache.Add("a", 10);
        cache.Add("b", 20);
        // Adding a known host replaces its ping but keeps its place, so a still comes before b in
        // the saved text.
        cache.Add("a", 30);
        cache.Save();
        // One character precedes the Base64 text in the preferences and has to be cut off before
        // decoding.
        Assert.Equal("<phcd><hs><i h=\"a\" p=\"30\" /><i h=\"b\" p=\"20\" /></hs></phcd>",
            ConvertUtils.FromBase64String(Preferences.GetString(Keys.PingHostsCache)[1..]));
        Assert.True(new PingHostsCache().TryGetPing("a", out ping));
        Assert.Equal(30, ping);

        // After the leading character only "!" is left, which is not Base64. The cache then starts
        // empty and logs one entry.
        Preferences.SetString(Keys.PingHostsCache, "A!");
        Assert.False(new PingHostsCache().TryGetPing("a", out _));
        Assert.Single(log.Entries);
    }

    [Fact]
    public void Groups_of_units_are_kept()
    {
        var info = new BattleGroupsInfo(42, 600);
        info[0].AddRange([5, 7]);
        info[2].Add(9);
        var text = info.SerializeToString();
        // The numbers are big-endian. Each of four groups is a two-byte count followed by
        // four-byte ids: 0002 with 5 and 7, 0000, 0001 with 9, 0000. Battle id 0000002A (42) and
        // tick 00000258 (600) close the record.
        Assert.Equal("00020000000500000007000000010000000900000000002A00000258", Convert.ToHexString(Convert.FromBase64String(text)));
        var restored = new BattleGroupsInfo(text);
        Assert.Equal((42, 600, false), (restored.BattleId, restored.Tick, restored.IsEmpty));
        Assert.Equal([9], restored[2]);
        // Twenty Base64 characters are 15 bytes, which ends inside the id 9. The first group could
        // be read in full, yet the result is empty: a cut record is dropped as a whole.
        Assert.True(new BattleGroupsInfo(text[..20]).IsEmpty);
        Assert.Single(log.Entries);
    }

    [Fact]
    public void A_battle_can_be_written_down()
    {
        var description = new BattleMissionDescription { BattleType = BattleTypes.PVE, AllianceDescriptions = [new BattleAllianceDescription { Id = 3 }] };
        var identifier = new PlayerIdentifier(1, 2, "session");
        var manifest = new ResourcesManifest { Resources = [new ResourceManifest { Filename = "f", Dependencies = ["d"] }] };
        // Neighbouring arguments of the same type, such as 7 for the port and 8 for the battle id,
        // have different values so that a swapped pair would be noticed.
        var text = ResumptionBattleInfoUtils.SaveToString(
            new ResumptionBattleInfo([102, 5], "ip", 7, 8, description, "battle", identifier, 9, true, 10, manifest));
        var info = ResumptionBattleInfoUtils.LoadFromString(text);
        Assert.Equal([102, 5], info.ZippedMessages);
        Assert.Equal(("ip", 7, 8, "battle", 9L, true, 10),
            (info.Ip, info.Port, info.BattleId, info.BattleSessionId, info.StartTime, info.IsFastResumptionEnabled, info.AttemptsCount));
        Assert.Equal((3, "session", "d"),
            (info.Description.AllianceDescriptions[0].Id, info.Identifier.SessionId, info.RemoteManifest!.Resources[0].Dependencies[0]));
    }

    /// <summary>
    /// The limit is 600 seconds after the last activity; the rows lie one second to either side of
    /// it. A time in the future is refused as well.
    /// </summary>
    [Theory]
    [InlineData(-599, true)]
    [InlineData(-601, false)]
    [InlineData(1, false)]
    public void A_battle_can_be_resumed_for_ten_minutes(int seconds, bool exists)
    {
        Assert.False(ResumptionBattleInfoUtils.CheckExists());
        Preferences.SetString(Keys.BattleResumptionInfo, "x");
        // The time is stored as the text of DateTime.ToBinary and measured against GameClock, so
        // the test uses the same clock.
        Preferences.SetString(Keys.BattleActivityTime, GameClock.UtcNow.UtcDateTime.AddSeconds(seconds).ToBinary().ToString());
        Assert.Equal(exists, ResumptionBattleInfoUtils.CheckExists());
        Preferences.SetString(Keys.BattleActivityTime, "soon");
        Assert.False(ResumptionBattleInfoUtils.CheckExists());
        Assert.Equal("Unable parse BattleActivityTime", log.Last.Short);
    }

    [Fact]
    public void Premium_values_are_kept()
    {
        // With nothing saved the result is null, not a record of default values.
        Assert.Null(ResumptionBattleDynamicDataUtils.Load());
        var end = new DateTime(2030, 1, 2, 3, 4, 5, DateTimeKind.Utc);
        ResumptionBattleDynamicDataUtils.Save(new ResumptionBattleDynamicData { Dt = end, ShowEnemy = true, FirstPackPurchased = true });
        var data = ResumptionBattleDynamicDataUtils.Load()!;
        Assert.Equal((end, true, false, true), (data.Dt, data.ShowEnemy, data.ShowPremium, data.FirstPackPurchased));
    }

    [Fact]
    public void Addresses_of_servers_are_read_and_kept()
    {
        // The file mixes an element that is not known, which is ignored, with a checkNameUrl of
        // "no", which is read as null. The spaces in serverUrl are kept.
        const string file = "<gs><loginServers><server ip=\"127.0.0.1\" port=\"18080\"/></loginServers><serverUrl> u </serverUrl><checkNameUrl>no</checkNameUrl><new/></gs>";
        ServerAddressHelper.SaveGsXml(file);
        Assert.True(ServerAddressHelper.LoadGsXml(out var addresses));
        Assert.Equal((new NetworkAddress("127.0.0.1", 18080), " u ", null), (addresses.LoginServers![0], addresses.ServerUrl, addresses.CheckNameUrl));

        ServerAddressHelper.SaveLastLoginServerAddressWithoutFlush(new NetworkAddress("h", 1));
        Assert.Equal("<NetworkAddress ip=\"h\" port=\"1\" />", Preferences.GetString("LastLSAddress"));
        // Saving an empty list counts as having no addresses, so loading reports false.
        ServerAddressHelper.SaveLocalLoginServerAddressesWithoutFlush([]);
        Assert.False(ServerAddressHelper.LoadLocalLoginServerAddresses(out _));
        ServerAddressHelper.SaveGsXmlForcedUrl(new ForciblyGsXml("n", [new NetworkAddress("h", 1)]));
        Assert.Equal("<config><name>n</name><addresses><server ip=\"h\" port=\"1\" /></addresses></config>", Preferences.GetString("GsXmlForcedUrl"));
        ServerAddressHelper.DeleteGsXml();
        Assert.False(ServerAddressHelper.LoadGsXml(out _));
    }
}
