/*
 * Builds the payloads that `WireBench` measures: a login configuration with its profile, the type
 * tables of the content, and a battle in motion. The values are computed from running numbers
 * instead of drawn at random, so the configuration has the same content in each run and its sizes
 * can be compared. `CreateTables` and `CreateBattle` take theirs from the loaded content and
 * change with it.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;

namespace Bench;

/// <summary>What a client of long standing receives: at login, and when it returns to a battle.</summary>
internal static class WireSamples
{
    private const int TicksPlayed = 50;

    public static UserConfiguration CreateUserConfiguration() => new()
    {
        Gold = 1250,
        AccountId = 48213,
        CurrentProfile = CreateProfile(),
        MissionResults = [.. Enumerable.Range(1, 150).Select(CreateResult)],
        Ratings = new OrderedDictionary<int, int>(Enumerable.Range(1, 20).Select(i => KeyValuePair.Create(i, 100 * i))),
        ExcludedPlugins = ["voice", "replay"],
        AdvChannel = "organic",
        AdvCampaign = "winter",
        ChangeNameCost = 500,
        RatingPageSize = 50,
    };

    /// <summary>
    /// The lists hold the type objects of `content` themselves, not copies, so a change to one
    /// shows in both.
    /// </summary>
    public static BattleBaseDictionary CreateTables(BattleContent content) => new()
    {
        WeaponTypes = [.. content.Types.Weapons.Values],
        UnitTypes = [.. content.Types.Units.Values],
        BuildingTypes = [.. content.Types.Buildings.Values],
        MineTypes = [.. content.Types.Mines.Values],
        Fractions = [.. content.Types.Fractions.Values],
        Boosts = [.. content.Types.Boosts.Values],
        Troops = [],
    };

    /// <summary>Four sides of 200 units that are on their way.</summary>
    public static Battle CreateBattle(BattleContent content)
    {
        var battle = BattleBench.Create(content);
        // The order matters: the battle is initialized before it is filled, units must exist
        // before they can be given orders, and the orders must be given before the ticks that
        // carry them out.
        battle.init();
        BattleBench.Refill(battle, BattleBench.Home);
        BattleBench.MoveAll(battle, BattleBench.Opposite);
        for (var tick = 0; tick < TicksPlayed; tick++)
            BattleAct.process(battle);
        return battle;
    }

    private static Profile CreateProfile()
    {
        var profile = new Profile(48213)
        {
            Name = "Commander Aldous",
            Experience = 918_200,
            Credits = 45_300,
            Tokens = 220,
            Gold = 1250,
            Stars = 611,
            Country = new Country { Id = 33, Name = "Norway", Code2 = "NO", Code3 = "NOR", Flag = "flag_no" },
            Rank = new ProfileRank { Id = 17, Name = "Colonel", Stars = 600, Icon = "rank_17" },
            CommunityLinks = new CommunityLinks { LinkType = 1, Link = "https://example.com/forum" },
            Boosts = [],
            Upgrades = [.. Enumerable.Range(1, 400).Select(CreateUpgrade)],
            AvatarElements = [.. Enumerable.Range(1, 40).Select(i => new AvatarElement { Id = i, Type = i % 4, Name = "Badge " + i })],
        };
        // Here the key is a whole `BoostType` object and not its id, so an encoding of this
        // dictionary has to carry full objects as keys.
        for (var i = 1; i <= 30; i++)
        {
            var boost = new BoostType { Id = i, Name = "Boost " + i, Description = "Strengthens units of one kind for a while" };
            profile.Boosts[boost] = i;
        }
        return profile;
    }

    /// <summary>
    /// Ids run from 1 to 400. Unit types repeat after twenty, from 30 to 49, and stages after five.
    /// Id 400 gives unit type 30, cost 60,000, time 27,600 and stage 0.
    /// </summary>
    private static UpgradeLevel CreateUpgrade(int id) => new()
    {
        Id = id,
        Name = "Upgrade " + id,
        Desc = "Raises the armour of tanks by one more part in ten",
        UnitType = 30 + id % 20,
        CostC = 150 * id,
        Time = 3600 + 60 * id,
        Xp = 20 * id,
        Stage = id % 5,
    };

    /// <summary>
    /// The casts do not check for overflow. The largest id in use, 150, gives 1500 for `Xp`; ids
    /// above 3276 would no longer fit a short.
    /// </summary>
    private static MissionResult CreateResult(int id) => new()
    {
        Stars = (sbyte)(id % 4),
        Xp = (short)(10 * id),
        Times = (short)(id % 7),
        Objectives = [true, id % 2 == 0, false],
    };
}
