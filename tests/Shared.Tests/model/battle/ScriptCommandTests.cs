/*
 * Runs script commands in a battle and checks what they change or tell. Start turns the short
 * notation into XML through Write and builds a Front from it, or hands back the message when the
 * script is refused. The first theory compares the numbers of Count from before and after one
 * tick, and the second lets Play record the calls that reach a listening view. The remaining tests
 * set up units and buildings by hand, some of them on an OrderGround where the command is executed
 * directly, without a script.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

/// <summary>
/// Commands are written in short: the name of their class without the beginning, then its attributes; 2x30 stands for two
/// units of type 30. They run for side 1 unless they name another one.
/// </summary>
public class ScriptCommandTests
{
    private const int Rifleman = 30;

    /// <summary>
    /// Expected text names the counted values that change, or the end of the refusal. A wall or
    /// mine field of 3 by 2 adds 6, and a fog opener of that size clears 6 dark cells. Health 50
    /// brings the rifleman from 300 to 150, and the one point healed in the same tick leaves a loss
    /// of 149. Commands that work on picked units change nothing when none were picked.
    /// </summary>
    [Theory]
    [InlineData("TroopDrop x=10 y=10 base=3 units=2x30,1x31", "units+3")]
    [InlineData("TroopCute x=10 y=10 w=5 h=1 dx=20 dy=10 base=0 units=4x30", "drops+1 units+1")]
    [InlineData("Wall typeId=99 x=8 y=8 w=3 h=2 base=0", "walls+6")]
    [InlineData("MineField typeId=0 x=20 y=20 w=3 h=2", "mines+6")]
    [InlineData("MineField typeId=0 x=20 y=20 w=29 h=2", "Invalid (too much) x + w = 20 + 29 = 49")]
    [InlineData("MineField typeId=6 x=20 y=20 w=1 h=1", "Invalid mine type for land")]
    [InlineData("BuildingNeutral typeId=5 x=20 y=20", "closed+9")]
    [InlineData("Flag x=20 y=20 taken=1", "flags+1 held+1")]
    [InlineData("BonusChest x=20 y=20 amount=50 radius=3", "chests+1 draws+2")]
    [InlineData("BonusChest x=20 y=20 occupation=1 radius=1", "draws+2")]
    [InlineData("CheckPoint x=20 y=20 type=1 time=9", "points+1")]
    [InlineData("CheckPoint x=20 y=20 jumpSide5=-1", "Invalid jumpSide5 = -1")]
    [InlineData("FogOpener x=40 y=5 w=3 h=2 tick=0", "dark-6")]
    [InlineData("FogOpener x=40 y=5 w=3 h=2 tick=-1", "dark-6 openers+1")]
    [InlineData("FogOpener x=40 y=5 w=3 tick=-1;FogOpenerRemove x=40 y=5", "")]
    [InlineData("Gold gold=70", "gold+70")]
    [InlineData("BoostAdd boost_id=2;BoostAdd boost_id=2 count=2", "boosts+3")]
    [InlineData("BoostAdd boost_id=2 activate=1", "active+1 boosts+1")]
    [InlineData("BoostAdd boost_id=99", "Invalid boost_id = 99")]
    [InlineData("PickUnits;Health health=50", "life-149")] // one point heals at once
    [InlineData("PickUnits;Health health=0", "life-300")]
    [InlineData("Health health=50", "")]
    [InlineData("TroopEvacuate x=4 y=4 w=3 h=3", "")]
    [InlineData("PickUnits;TroopEvacuate x=4 y=4 w=3 h=3 remove=1", "life-300 units-1")]
    [InlineData("Quest mission=11 gomarkup=-1", "There is no pick for its condition.")]
    [InlineData("Quest mission=3", "Invalid gomarkup = 0")]
    [InlineData("Lost condition=15 amount=10", "Invalid amount = 10")]
    [InlineData("PickUnits;PickUnits olds=1;PickAmountToCounter;Health health=0", "life-300")]
    [InlineData("NuclearStrike x=9 y=9", "")]
    [InlineData("Explosion weapon=30 x=9 y=9", "")]
    [InlineData("Explosion weapon=99 x=9 y=9", "Invalid weapon = 99")]
    public void ACommandChangesTheBattle(string commands, string expected)
    {
        var front = Start(commands, out var fault);
        if (front == null)
        {
            // Only the end is compared, because a refusal may begin with the command it concerns.
            Assert.EndsWith(expected, fault);
            return;
        }

        // Counted after Start, so the rifleman it creates is not taken for an effect of the
        // script.
        var before = Count(front.Battle);
        front.Run(1);
        var after = Count(front.Battle);

        // Values that stay the same are left out, and sorting frees the text from the order of the
        // dictionary.
        Assert.Equal(expected, string.Join(' ', after.Where(pair => pair.Value != before[pair.Key])
            .Select(pair => $"{pair.Key}{pair.Value - before[pair.Key]:+0;-0}").Order()));
    }

    /// <summary>
    /// What a command does for side 2 isn't told to this view, so the second camera and the second
    /// mark are missing. Faults found while running don't stop the script: the health condition
    /// logs its missing pick and is still told, with no building.
    /// </summary>
    [Theory]
    [InlineData("Dialog type=0 stringId=7;Dialog type=1 stringId=8", "dialog 7, pause, dialog 8")]
    [InlineData("CameraSet x=3 y=4;CameraSet x=5 y=6 sideId=2", "camera 3 4")]
    [InlineData("CameraSet x=48 y=4", "Invalid (too much) x = 48")]
    [InlineData("MarkGround id=1 x=3 y=4;MarkGround id=2 x=5 y=6 sideId=2;MarkGroundRemove id=1", "mark 1 3 4, unmark 1")]
    [InlineData("PassCoord state=1 curr=0;BonusChest x=9 y=9;MarkGround id=1 x=3 y=4", "mark 1 3 4")]
    [InlineData("PickUnits;MarkBuUn type=2;MarkBuUnRemove", "mark unit 2, unmark unit")]
    [InlineData("DarkenBuUn", "")]
    [InlineData("PickUnits;DarkenBuUn;TutorialCheckUnitsSelection", "darken unit, units 1")]
    [InlineData("TutorialCheckUnitsSelection;TutorialFinishConditionUnitOrdered", "Nothing picked units, Nothing picked buildings")]
    [InlineData("PickUnits;TutorialFinishConditionBuildingHealth health=9", "Invalid picked units, health 9 of nothing")]
    [InlineData("TutorialFinishConditionUnitGroupSet groupIndex=4", "Invalid groupIndex = 4")]
    [InlineData("BuildingHideFromList typeIds=5,7", "hide 5 7")]
    [InlineData("UnitHideFromList typeIds=30,99", "Invalid unit type = 99")]
    [InlineData("UISwitcher", "It is null!")]
    public void ACommandTellsTheView(string commands, string expected)
    {
        var front = Start(commands, out var fault);
        Assert.EndsWith(expected, front == null ? fault : Play(front));
    }

    [Fact]
    public void LaterCommandsUseThePlaceOfAnEarlierOne()
    {
        // PassCoord with state 1 keeps the place the chest really got under number 4, and state 2
        // hands it to the commands after it, which then ignore their own x and y.
        var front = Start("PassCoord state=1 curr=4;BonusChest x=4 y=4;PassCoord state=2 curr=4;MineField typeId=0 x=20 y=20 w=12 h=1;TroopDrop x=30 y=30 base=0 units=1x31", out _)!;

        front.Run(1);

        // A rifleman stands where the chest was to be.
        var chest = Assert.Single(front.Battle.Chests);
        Assert.NotEqual((4, 4), (chest.X, chest.Y));
        // The field is 12 wide around the chest, from chest.X - 6 to chest.X + 5, and what falls
        // off the map is dropped. A chest at x 5 would give mines at 0 to 10.
        Assert.Equal(Enumerable.Range(0, chest.X + 6), front.Battle.Alliances[0].Mines.Select(mine => mine.X));
        Assert.InRange(front.Battle.Sides[1].Units[1].X, chest.X - 2, chest.X + 2);
    }

    [Fact]
    public void TroopsOfABaseMoveAndAreEscorted()
    {
        var front = Start("TroopMove x=20 y=10 base=0 forced=1", out _)!;
        var escort = front.Create(1, 31, 6, 8);
        // This flag makes the unit an escort: it follows the sent unit instead of getting the
        // target itself.
        escort.UnType.Flags = 1;
        var stays = front.Create(1, Rifleman, 10, 4);
        // The command names base 0, so a unit of base 1 keeps its own position as its goal.
        stays.Base = 1;

        front.Run(1);

        var sent = front.Battle.Sides[1].Units[0];
        Assert.Equal((20, 10, 1), (sent.ObjX, sent.ObjY, sent.Forced));
        Assert.Equal([sent], escort.UnitsToFollow);
        Assert.Equal((10, 4), (stays.ObjX, stays.ObjY));
    }

    [Fact]
    public void OneMissileLoadsEveryEmptySilo()
    {
        var front = Start("TroopDrop x=10 y=10 base=0 units=2x33", out _)!;
        front.Type(1, 33).Type = UnitType.UNIT_TYPE_NUCLEAR_MISSILE;
        var silos = new[] { front.Build(1, 14, 20, 20), front.Build(1, 14, 30, 20) };
        silos[0].BuType.Type = BuildingType.BU_TYPE_NUCLEAR_SILO;
        var side = front.Battle.Sides[1];
        // Taken after the silos are built, so the differences below come from the drop alone.
        var (units, cp) = (side.UnCount, side.Cp);

        front.Run(1);

        Assert.Equal(silos, side.Missiles);
        Assert.Equal((units + 2, cp + 8), (side.UnCount, side.Cp));
    }

    [Fact]
    public void WhatBuildingsHoldGoesOverWithThemAndPlanesLeave()
    {
        var ground = new OrderGround();
        var (from, to) = (ground.Own, ground.Battle.Sides[2]);
        var silo = ground.Building("barracks");
        // The silo holds a unit type, not a unit. The side's Missiles list has to be filled by
        // hand to match.
        silo.NuclearMissile = ground.Unit("rifleman").UnType;
        from.Missiles.Add(silo);
        var (before, planes) = (to.Cp, new[] { ground.Unit("fighter"), ground.Unit("bomber") });

        new GAICommandPassBuildings { SideId = 1, SideTo = 2, BaseTo = 1 }.execute(ground.Battle);

        Assert.Empty(from.Missiles);
        Assert.Equal([silo], to.Missiles);
        // The new side pays the Cp of the missile that comes with the building.
        Assert.Equal(before + silo.NuclearMissile.Cp, to.Cp);
        Assert.All(planes, plane => Assert.Null(plane.Airport));
        Assert.Equal(0, ground.Building("airport").AirportSlotsOccupied);
    }

    [Fact]
    public void UnitsThatGoOverLeaveTheirAirportAndHideTheirNewFriends()
    {
        var ground = new OrderGround();
        var (fighter, cloud) = (ground.Unit("fighter"), ground.Unit("tank"));
        // The generators are kept per alliance, so a tank that changes sides must leave one list
        // and enter the other, or it would go on hiding its former friends.
        ground.Battle.Alliances[0].FogGenerators.Add(cloud);

        new GAICommandPassUnits { SideId = 1, SideTo = 2 }.execute(ground.Battle);

        Assert.Equal((ground.Battle.Sides[2], null, null), (fighter.Side, fighter.Airport, fighter.AirportSlot));
        Assert.Equal(0, ground.Building("airport").AirportSlotsOccupied);
        Assert.Equal([], ground.Battle.Alliances[0].FogGenerators);
        Assert.Equal([cloud], ground.Battle.Alliances[1].FogGenerators);
    }

    /// <summary>A mission with a rifleman of side 1 at 4,4; absent with the fault when the script is refused.</summary>
    private static Front? Start(string commands, out string fault)
    {
        fault = "";
        var script = string.Concat(commands.Split(';').Select(Write));
        try
        {
            var front = new Front($"<gai xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\"><commands>{script}</commands></gai>");
            front.Battle.Pve = !commands.Contains("sideId=2");
            // Created before any tick, so the rifleman is Units[0], which Count and the tests rely
            // on.
            front.Create(1, Rifleman, 4, 4);
            return front;
        }
        catch (StoneCrowGAIException refusal)
        {
            fault = refusal.Message;
            return null;
        }
    }

    /// <summary>
    /// The first word becomes the type of the command and the others its attributes, except units
    /// and typeIds, which become nested lists. In 2x30 the count comes first, so the item gets type
    /// 30 and count 2.
    /// </summary>
    private static string Write(string command)
    {
        var words = command.Split(' ');
        var attributes = "";
        var lists = "";
        foreach (var word in words.Skip(1).Select(word => word.Split('=')))
        {
            if (word[0] is "units")
                lists += $"<units>{string.Concat(word[1].Split(',').Select(set => $"<item type=\"{set.Split('x')[1]}\" count=\"{set.Split('x')[0]}\" />"))}</units>";
            else if (word[0] is "typeIds")
                lists += $"<typeIds>{string.Concat(word[1].Split(',').Select(id => $"<item>{id}</item>"))}</typeIds>";
            else
                attributes += $" {word[0]}=\"{word[1]}\"";
        }

        // The side is added only when none is named, since XML refuses an attribute given twice.
        var side = attributes.Contains("sideId") ? "" : " sideId=\"1\"";
        return $"<command xsi:type=\"GAICommand{words[0]}\"{side}{attributes}>{lists}</command>";
    }

    private static Dictionary<string, int> Count(Battle battle)
    {
        var side = battle.Sides[1];
        var own = battle.Alliances[0];
        // Life stops at 0, so a killing blow counts no more than the life there was, and an empty
        // first slot counts as 0 as well. Dark looks at x 38 to 47 and y 0 to 9, which surrounds
        // the openers placed at 40, 5.
        return new()
        {
            ["units"] = side.UnCount,
            ["life"] = side.Units[0] is { } first ? Math.Max((int)first.Life, 0) : 0,
            ["drops"] = side.TroopsCute.Count,
            ["walls"] = side.Walls.Count,
            ["gold"] = side.Gold,
            ["boosts"] = side.BoostsFree.Values.Sum(boost => boost.Count),
            ["active"] = side.BoostActive == null ? 0 : 1,
            ["mines"] = own.Mines.Count,
            ["held"] = own.Flags.Count,
            ["flags"] = battle.Flags.Count,
            ["chests"] = battle.Chests.Count,
            ["points"] = battle.CheckPoints.Count,
            ["openers"] = battle.FogOpeners.Count,
            ["draws"] = battle.RandomPos,
            ["closed"] = battle.Map.Cells.Sum(row => row.Count(cell => cell.Pass == BattleCell.PASS_CLOSED)),
            ["dark"] = Enumerable.Range(38, 10).Sum(x => Enumerable.Range(0, 10).Count(y => !FogAct.isSet(own.Dark, x, y))),
        };
    }

    private static string Play(Front front)
    {
        var view = new Listener();
        // The view and the log are attached after Start, so the creation of the rifleman isn't
        // recorded. Log lines come first in the result, whatever the order in which things
        // happened.
        front.Battle.CommandAdd = view;
        var log = new ErrorLog();
        front.Battle.Logger = log;
        front.Run(1);
        return string.Join(", ", log.Lines.Concat(view.Told));
    }

    private sealed class Listener : CommandAdd
    {
        public List<string> Told { get; } = [];

        public override void addCommandDialog(int type, int face, int stringId, int headerId, int color, int icon, int flags) =>
            Told.Add("dialog " + stringId);

        public override void addCommandBattlePause() => Told.Add("pause");

        public override void addCommandSideCameraSet(
            BattleSide side, int x, int y, int rotationY, float distance, int duration, bool isShortestRotation) =>
            Told.Add($"camera {x} {y}");

        public override void addCommandGroundMarkSet(int id, int type, int x, int y, int w, int h, int angle, int color) =>
            Told.Add($"mark {id} {x} {y}");

        public override void addCommandGroundMarkRemove(int id) => Told.Add("unmark " + id);

        public override void addCommandUnitMarkSet(Unit unit, int type, int color) => Told.Add("mark unit " + type);

        public override void addCommandUnitMarkRemove(Unit unit) => Told.Add("unmark unit");

        public override void addCommandDarkenUnit(Unit unit) => Told.Add("darken unit");

        public override void addCommandTutorialCheckUnitsSelection(List<Unit> units) => Told.Add("units " + units.Count);

        public override void addCommandTutorialFinishConditionBuildingHealth(Building building, sbyte health) =>
            Told.Add($"health {health} of {(building == null ? "nothing" : "a building")}");

        /// <summary>
        /// The last two digits of the id are the short number the script uses.
        /// </summary>
        public override void addCommandBuildingHideFromList(BattleSide side, List<BuildingType> buTypes) =>
            Told.Add("hide " + string.Join(' ', buTypes.Select(type => type.Id % 100)));
    }
}
