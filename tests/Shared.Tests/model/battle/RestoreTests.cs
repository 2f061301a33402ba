/*
 * Checks what initSnapshot makes of a battle whose state is already filled in: what it tells the
 * view and what it recounts or must leave alone. The constructor attaches a recording View before
 * a test sets its state and calls initSnapshot, and the test then reads the lines in Told. The
 * last test goes further: it restores a played battle and lets the copy and the original run on,
 * expecting the same outcome.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class RestoreTests
{
    private readonly Battle battle = TestBattle.Create();
    private readonly View view = new();

    public RestoreTests()
    {
        battle.CommandAdd = view;
        // The tick must lie above zero, as the start of an upgrade is reckoned back from it: 10
        // ticks done at tick 100 give 90.
        battle.GlobalTick = 100;
    }

    private BattleAlliance Own => battle.Alliances[0];

    /// <summary>
    /// Ground that was uncovered but is out of sight keeps a chest that was shown before, with its
    /// area hidden, and drops one that wasn't. A view that sees everything overrides both masks.
    /// </summary>
    [Theory]
    [InlineData(false, false, 1, false, 0, "")]
    [InlineData(true, false, 0, false, 0, "point area False")]
    [InlineData(true, false, 1, false, 1, "chest area False, point area False")]
    [InlineData(true, true, 0, false, 2, "chest area True, point area True")]
    [InlineData(false, false, 0, true, 2, "chest area True, point area True")]
    public void ShowsWhatWasSeenOfChestsAndCheckPoints(
        bool uncovered, bool inSight, sbyte shown, bool global, sbyte visible, string told)
    {
        view.SeesAll = global;
        // -1 sets all bits of the entry, so the cell at 5, 5 is included whichever bit stands for
        // it.
        Own.Dark[0][5] = uncovered ? -1 : 0;
        Own.Fog[0][5] = inSight ? -1 : 0;
        var chest = new BonusChest { X = 5, Y = 5, Visible = shown, Active = new int[3] };
        battle.Chests.Add(chest);
        battle.CheckPoints.Add(new CheckPoint { X = 5, Y = 5 });

        battle.initSnapshot();

        Assert.Equal(visible, chest.Visible);
        Assert.Equal(told, string.Join(", ", view.Told.Where(line => line.Contains("area"))));
    }

    /// <summary>
    /// Progress is the ticks done over the time of the level being built: 10 of 20 is 0.5, and 10
    /// of the next level's 40 is 0.25.
    /// </summary>
    [Theory]
    [InlineData(Building.STATE_ACTIVE, 0, "completed")]
    [InlineData(Building.STATE_BUILDING, 0, "progress 0.5")]
    [InlineData(Building.STATE_BUILDING, 20, "progress 1")]
    [InlineData(Building.STATE_UPGRADE, 0, "completed, upgrade 90 40, progress 0.25")]
    public void ShowsHowFarABuildingIs(sbyte state, sbyte acceleration, string told)
    {
        var type = TestBattle.CreateBuildingType(5, 2, 2);
        type.Levels[0].TimeConstr = 20;
        type.Levels.Add(new BuildingLevelType { TimeConstr = 40 });
        var building = TestBattle.AddBuilding(battle, 2, type, 10, 10);
        (building.State, building.TickConstr, building.ConstrAcc) = (state, 10, acceleration);

        battle.initSnapshot();

        Assert.Equal(told, string.Join(", ", view.Told.Where(line => !line.StartsWith("gold"))));
    }

    [Fact]
    public void TellsTheMoneyOfTheOwnSideOnly()
    {
        battle.Sides[1].Gold = 7;
        battle.Sides[2].Gold = 9;

        battle.initSnapshot();

        Assert.Equal(["gold 7"], view.Told);
    }

    [Fact]
    public void CountsTheShotsInTheirRing()
    {
        battle.Shots = new Bullet[10];
        // The range runs over the end of the ring through slots 8, 9, 0 and 1. Slot 0 is empty, so
        // three places of the stack are taken.
        battle.Shots[8] = battle.Shots[9] = battle.Shots[1] = new Bullet();
        (battle.ShotsFrom, battle.ShotsTo) = (8, 2);

        battle.initSnapshot();

        Assert.Equal(3, battle.BulletStack.Size - battle.BulletStack.Count);
    }

    [Fact]
    public void KeepsRangesThatWereSquaredBefore()
    {
        // The distance is already a square here. Squaring it again would change a weapon's reach
        // with each restore.
        var weapon = new WeaponType { Distance = 1050 * 1050 };
        battle.Sides[1].UnTypes.Add(1, TestBattle.CreateType(20, 2, new UnitStateType { Weapons = [weapon] }));

        battle.initSnapshot();

        Assert.Equal(1050 * 1050, weapon.Distance);
    }

    [Fact]
    public void ComputerPlayersGoOnAsTheyWould()
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var played = content.CreateBattle(new() { Map = "twin_fords", Seats = [BattleSeat.Computer(1, 0), BattleSeat.Computer(2, 1)] });
        played.init();
        Run(played, 1501);
        // The copy has to be taken before the original runs on, so that both start their 600 ticks
        // from the same state.
        var joined = OrderGround.Restore(played);

        Run(played, 600);
        Run(joined, 600);

        // RandomPos is compared too, so a copy that drew a different number of random values is
        // noticed.
        Assert.Equal((played.RandomPos, BattleAct.calcCRC(played)), (joined.RandomPos, BattleAct.calcCRC(joined)));
    }

    private static void Run(Battle battle, int ticks)
    {
        for (var i = 0; i < ticks; i++)
            BattleAct.process(battle);
    }

    private sealed class View : CommandAdd
    {
        public List<string> Told { get; } = [];

        public bool SeesAll { get; set; }

        public override bool GlobalVisible => SeesAll;

        public override void addCommandSideGold(BattleSide side, int gold) => Told.Add("gold " + gold);

        public override void addCommandBonusChestCaptureAreaVisible(BonusChest bonus, bool visible) =>
            Told.Add("chest area " + visible);

        public override void addCommandCheckPointCaptureAreaVisible(CheckPoint checkPoint, bool visible) =>
            Told.Add("point area " + visible);

        public override void addCommandBuildingProcessCompleted(IBuilding building) => Told.Add("completed");

        public override void addCommandBuildingUpgrade(Building building, int startTick, int duration) =>
            Told.Add($"upgrade {startTick} {duration}");

        /// <summary>
        /// The invariant format keeps the decimal point whatever the culture of the machine.
        /// </summary>
        public override void addCommandBuildingProgress(IBuilding building, float progress) =>
            Told.Add(FormattableString.Invariant($"progress {progress}"));
    }
}
