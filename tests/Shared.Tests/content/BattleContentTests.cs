/*
 * Checks the content files and the battles built from them. One test breaks a copy of the files
 * and expects an error that names the exact place; the others use the real content, loaded once
 * for the class. They compare the building limits with the battle rules, check that sides get
 * separate types, and make sure that skirmish maps and missions can be started. Skirmish supplies
 * the setup for the map tests, with computer players in two alliances.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;
using Path = System.IO.Path;

namespace Shared.Tests.content;

public class BattleContentTests
{
    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    /// <summary>
    /// Each row names a file, a text that finds the record, and the piece to replace after it. List
    /// positions such as States[0] count from zero, while "record number 2" counts from one. The
    /// last row puts two records with the id 1 at the head of the list, and the second is the one
    /// refused.
    /// </summary>
    [Theory]
    [InlineData("units.json", "\"Id\": 30,", "\"Speed\": 9", "\"Speed\": 900", "units.json, record 30, States[0], Speed: expected a whole number from -128 to 127, found 900")]
    [InlineData("units.json", "\"Id\": 30,", "\"Life\": 300", "\"Lief\": 300", "units.json, record 30: UnitType has no property \"Lief\"")]
    [InlineData("units.json", "\"Id\": 30,", "\"Weapons\": [30]", "\"Weapons\": [999]", "units.json, record 30, States[0], Weapons[0]: there is no WeaponType with the id 999")]
    [InlineData("units.json", "\"Id\": 41,", "\"Weapons\": [41]", "\"Weapons\": [30]", "units.json, record 41: expected a weapon of its own: 30 belongs to another record")]
    [InlineData("units.json", "\"Id\": 30,", "\"forest\"", "\"wood\"", "units.json, record 30, States[0], Pass: expected a list of ground, shore, water, closed, forest; found \"wood\"")]
    [InlineData("weapons.json", "\"Id\": 30,", "\"RoundLen\": 20", "\"RoundLen\": 6", "weapons.json, record 30: expected a RoundLen from 7 to 127")]
    [InlineData("boosts.json", "\"Records\"", "[", "[{ \"Id\": 1 }, { \"Id\": 1 },", "boosts.json, record number 2: the id 1 is taken already")]
    public void A_mistake_is_refused_with_its_place(string file, string place, string right, string wrong, string message)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            // The whole folder is copied, so the single edit is the only difference from content
            // that loads.
            foreach (var path in Directory.GetFiles(BattleContent.FindFolder(), "*", SearchOption.AllDirectories))
            {
                var copy = Path.Combine(folder, Path.GetRelativePath(BattleContent.FindFolder(), path));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(path, copy);
            }

            var target = Path.Combine(folder, "battle", file);
            var text = File.ReadAllText(target);
            // Searches from the record's place onwards, so the same text in an earlier record is
            // not touched. If either text is no longer in the file, the index of -1 makes the test
            // fail instead of leaving the copy unbroken.
            var at = text.IndexOf(right, text.IndexOf(place, StringComparison.Ordinal), StringComparison.Ordinal);
            File.WriteAllText(target, text[..at] + wrong + text[(at + right.Length)..]);

            var fault = Assert.Throws<ContentException>(() => BattleContent.Load(folder));

            Assert.Equal(message, fault.Message);
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    [Fact]
    public void The_limits_that_players_read_are_those_of_battles()
    {
        int[] barracks = [SideAct.BARRACKS_HQ1_AMOUNT, SideAct.BARRACKS_HQ2_AMOUNT, SideAct.BARRACKS_HQ3_AMOUNT];
        int[] others = [SideAct.FACTORIES_HQ1_AMOUNT, SideAct.FACTORIES_HQ2_AMOUNT, SideAct.FACTORIES_HQ3_AMOUNT];
        // The three numbers are the limits at headquarters levels 1 to 3. A building without
        // limits must have null there, not an empty list.
        foreach (var building in Content.Types.Buildings.Values.Where(building => building.Type != BuildingType.BU_TYPE_NUCLEAR_SILO))
        {
            // The construction yard is limited even if it produces nothing.
            var isLimited = building.Levels[0].Barracks is { Count: > 0 } || building.Type == BuildingType.BU_TYPE_CONSTR_YARD;
            Assert.Equal(!isLimited ? null : building.Type == BuildingType.BU_TYPE_BARRACKS ? barracks : others, building.Levels[0].HqCount);
        }
    }

    [Fact]
    public void Each_side_gets_types_of_its_own()
    {
        var battle = Content.CreateBattle(Skirmish("twin_fords", 2));
        var first = battle.Alliances[0].Sides[0];
        var second = battle.Alliances[1].Sides[0];

        // A side's copy of a type has the side's number in the millions: record 30 becomes
        // 1_000_030 for side 1, and so does its weapon.
        var rifleman = first.UnTypes[1_000_030];

        Assert.Equal(1_000_030, rifleman.Id);
        Assert.Equal(1_000_030, rifleman.States[0].Weapons[0].Id);
        // The barracks must refer to the very object in the side's unit table, or a change to the
        // side's rifleman would miss the units built there.
        Assert.Same(rifleman, first.BuTypes[1_000_005].Levels[0].Barracks[0]);
        Assert.All(second.UnTypes, entry => Assert.Equal(2, entry.Value.Fraction.Id));
        Assert.NotSame(rifleman, battle.AllUnitType[30]);
        // Creating a battle must leave the loaded content as it was.
        Assert.Equal(500, Content.Types.Weapons[30].Distance);
    }

    [Theory]
    [InlineData("twin_fords", 2)]
    [InlineData("salt_bay", 2)]
    [InlineData("four_winds", 4)]
    [InlineData("dry_wells", 2)]
    [InlineData("frost_pass", 2)]
    [InlineData("old_town", 2)]
    [InlineData("mirror_lake", 4)]
    [InlineData("glass_desert", 4)]
    [InlineData("long_front", 6)]
    public void Bases_of_a_skirmish_stand_on_free_ground(string map, int players)
    {
        var setup = Skirmish(map, players);
        var battle = Content.CreateBattle(setup);
        var taken = new HashSet<(int, int)>();

        foreach (var command in battle.Gai.Commands.OfType<GAICommandBuilding>())
        {
            // Side ids start at 1 and seats at 0. Type ids in commands are numbers within a
            // faction, so type 5 of faction 2 is record 105.
            var fraction = setup.Seats[command.SideId - 1].Fraction;
            var type = Content.Types.Buildings[(fraction - 1) * 100 + command.TypeId];
            // Walks over the whole footprint, not just the corner, as a building may be several
            // cells wide and high.
            for (var x = command.X; x < command.X + type.W; x++)
            {
                for (var y = command.Y; y < command.Y + type.H; y++)
                {
                    Assert.True(battle.Map.Cells[y][x].Build && battle.Map.Cells[y][x].Pass == 0, $"{type.Id} at {x},{y}");
                    // Add returns false for a cell already used, so buildings may not overlap, not
                    // even those of different players.
                    Assert.True(taken.Add((x, y)));
                }
            }
        }

        // Three buildings per player are expected, so a map for four must place 12.
        Assert.Equal(3 * players, battle.Gai.Commands.Count(command => command is GAICommandBuilding));
        Assert.Single(battle.Gai.Commands, command => command is GAICommandDialog);
        for (var side = 1; side <= players; side++)
            Assert.True(battle.Gai.Commands.Count(command => command is GAICommandRoute { Configuration: 1 } && command.SideId == side) >= 2);
    }

    [Fact]
    public void Every_mission_can_start()
    {
        // Missions without a script have nothing to start and are passed over.
        foreach (var mission in Content.Missions.Values.Where(mission => mission.Gai != null))
        {
            // The opponent gets the other faction: 3 - 1 = 2 and 3 - 2 = 1.
            var battle = Content.CreateBattle(new BattleSetup
            {
                Map = mission.Map.File,
                Mission = mission.Gai,
                Seats = [new(mission.Fraction.Id, 0), new(3 - mission.Fraction.Id, 1) { PlayerType = BattleSide.PLAYER_TYPE_BOT_OPEN }],
            });

            battle.init();
            // One tick is run after init, so that the checks below see the factories in a running
            // battle.
            BattleAct.process(battle);

            Assert.All(battle.SidesOrdered, side => Assert.Single(side.Hqs));
            Assert.All(battle.Sides[1].Barracks, factory => Assert.True(factory.Active, $"mission {mission.Id}: no yard or energy for {factory.BuType.Id}"));
            // At least one quest must have Obligatory set to 2.
            Assert.Contains(battle.Gai.Commands, command => command is GAICommandQuest { Obligatory: 2 });
        }
    }

    /// <summary>
    /// Faction and alliance alternate together: with four players, seats 1 and 3 are faction 1 in
    /// alliance 0, and seats 2 and 4 are faction 2 in alliance 1.
    /// </summary>
    private static BattleSetup Skirmish(string map, int players) => new()
    {
        Map = map,
        Seats = Enumerable.Range(0, players).Select(i => BattleSeat.Computer(i % 2 + 1, i % 2)).ToArray(),
    };
}
