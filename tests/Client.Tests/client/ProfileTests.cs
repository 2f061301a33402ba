/*
 * Checks the client's view of data that the server owns: stocks of troops and boosts, changes to
 * entities, comparison of entities, and the description of a battle. Most tests act on objects
 * built here and then read both the resulting values and the captured log, since bad input is
 * reported there instead of being thrown. The battle test also needs ClientContext.ActiveProfile
 * and ConfigManager, which are static, so Dispose resets them.
 */
using com.stonecrow;
using com.stonecrow.common.logging;
using com.stonecrow.vyr.client.entities;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages.special;
using com.stonecrow.vyr.scenes.battle;
using VYR_Assets.Scripts.Config;

[Collection("engine")]
public sealed class ProfileTests : IDisposable
{
    private readonly LogCapture log = new(DebugLevel.Warning);
    private readonly TroopType infantry = new() { Id = 1 };
    private readonly BoostType boost = new() { Id = 2 };
    private readonly ClientProfile profile = new(new Profile { Id = 7 });

    public void Dispose()
    {
        ClientContext.ActiveProfile = null;
        ConfigManager.ConfigDictionary.Clear();
        log.Dispose();
    }

    /// <summary>
    /// Two additions of 2 and 3 make a stock of 5. Deleting 3 leaves 2; deleting exactly 5 removes
    /// the key instead of keeping a zero; deleting 7 removes it too and logs both numbers.
    /// </summary>
    [Theory]
    [InlineData(3, 2, null)]
    [InlineData(5, 0, null)]
    [InlineData(7, 0, "Deleted more of troops than available (deleted=7, available=5)")]
    public void Stocks_follow_the_server(int deleted, int left, string? error)
    {
        profile.AddTroops([new(infantry, 2)]);
        profile.AddTroops([new(infantry, 3)]);
        profile.DeleteTroops([new Troop(infantry, deleted)]);
        Assert.Equal((left, left > 0), (profile.Troops.GetValueOrDefault(infantry), profile.Troops.ContainsKey(infantry)));
        Assert.Equal(error, log.Entries.SingleOrDefault()?.Message);

        log.Entries.Clear();
        // No boost was ever added, so even a deletion of one is more than is available.
        profile.DeleteBoosts([new Boost(boost, 1, 0)]);
        Assert.Equal("Deleted more of boosts than available (deleted=1, available=0)", Assert.Single(log.Entries).Message);
    }

    [Fact]
    public void The_server_changes_what_exists()
    {
        var unit = new UnitType { Id = 4 };
        // The three properties stand for three outcomes: an unknown name, a value that cannot be
        // converted to the property's type, and a good value. The first two are logged and
        // skipped, so Order stays 0 while Category still becomes 9.
        EntityUtils.ChangeEntityProcessor(new ChangeEntity(unit, new() { ["Nothing"] = 1, ["Order"] = 1000, ["Category"] = 9 }));
        Assert.Equal((0, 9), (unit.Order, unit.Category));
        Assert.Equal(["ChangeEntity::Unknown property", "ChangeEntity::Exception while changing type of property value"],
            log.Entries.Select(entry => entry.Short.Split(" :>")[0]));
        EntityUtils.ChangeEntityProcessor(new ChangeEntity());
        Assert.Equal("ChangeEntityProcessor::changeEntity.Entity is null", log.Last.Message);
    }

    [Fact]
    public void Records_are_compared_by_kind_and_id()
    {
        Entity unit = new UnitType { Id = 4 };
        Assert.False(EntityUtils.EntityEquals(unit, new BuildingType { Id = 4 }));
        Assert.True(EntityUtils.EntityEquals(unit, new UnitType { Id = 4 }));
        Assert.False(EntityUtils.EntityEquals(unit, null));
        // 2,001,023 loses its millions to give 1023, and its thousands as well to give 23.
        Assert.Equal((1023, 23), (EntityUtils.NormalizePrototypeId(2_001_023), EntityUtils.NormalizeFactlessPrototypeId(2_001_023)));
    }

    [Fact]
    public void A_battle_is_described()
    {
        ClientContext.ActiveProfile = profile;
        ConfigManager.AddConfig(ConfigManager.minimap_color, """{"a":{"id":1,"camptype":1,"rgbValue":"ff0000"},"b":{"id":2,"camptype":2,"rgbValue":"0"},"c":{"id":3,"camptype":1,"rgbValue":"broken"}}""");
        // Two coordinate pairs serve four players, so the last two are left at (-1, -1).
        // Side_color maps a player number to a colour number that starts at one: player 1 has 2
        // and gets ColorIndex 1, players 2 and 7 have 1 and get 0.
        var mission = new MissionDescription { Minimap_coordinate = "10,20;30,40", Side_color = "1:2;2:1;7:1", Minimap_stand = "1:5,6;1:7,8;2:1,1" };
        ClientBattlePlayer[] players = [new(1, profile.Profile, true, 0), new(2, null, false, 0), new(7, null, false, 0), new(11, null, false, 0)];
        var description = new ClientBattleDescription(BattleTypes.TRAINING, false, mission, false, [new ClientBattleAllianceDescription(1, players)], 0);

        Assert.Equal([(10f, 20f), (30f, 40f), (-1f, -1f), (-1f, -1f)], players.Select(player => (player.BaseCoordinate.X, player.BaseCoordinate.Y)));
        Assert.Equal([(1, 0, true), (0, 100, false), (0, 100, false), (0, 0, false)],
            players.Select(player => (player.ColorIndex, player.Progress, player.IsOwn)));
        // Player 11 is missing from Side_color and stays white, and the unreadable colour of entry
        // c does not disturb the others.
        Assert.Equal([Engine.Color.Clear, Engine.Color.Red, Engine.Color.Red, Engine.Color.White], players.Select(player => player.MiniMapColor));
        // Stand 1 is listed twice in Minimap_stand, and its points are gathered under one key in
        // the order of the text.
        Assert.Equal([5f, 7f], description.Stands[1].Select(point => point.X));
        // The 7 is the id of the profile, not the player number: the progress goes to players[0],
        // who holds that profile, and not to the player numbered 7.
        description.SetProgress(7, 50);
        Assert.Equal(50, players[0].Progress);

        // With no Side_color, players 1 and 3, whose last argument is 2 for both, still get
        // different indices, 1 and 3.
        mission.Side_color = "";
        players = [new(1, null, false, 2), new(2, null, false, 1), new(3, null, false, 2), new(11, null, false, 1)];
        _ = new ClientBattleDescription(BattleTypes.TRAINING, false, mission, false, [new ClientBattleAllianceDescription(1, players)], 0);
        Assert.Equal([1, 0, 3, 0], players.Select(player => player.ColorIndex));
    }
}
