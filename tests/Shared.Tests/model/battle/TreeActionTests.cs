/*
 * Checks that behaviour-tree nodes which act on the game use the commands, units and captures
 * meant for their side. The constructor puts the commands into the battle first, because
 * createBlackBoard sorts them by side and configuration. A node then becomes the root of a new
 * tree through Start, or through Run for a single pass, and the tests read its Status and its
 * SaveTo variables. xUnit makes a new instance for each test case, so battle and log start fresh.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt;
using com.stonecrow.vyr.entities.bt.action.game;
using com.stonecrow.vyr.entities.bt.composite;
using com.stonecrow.vyr.entities.bt.condition.game;
using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

public class TreeActionTests
{
    private const int Success = NodeRunningStatus.SUCCESS, Failure = NodeRunningStatus.FAILURE;

    private readonly ErrorLog log = new();
    private readonly Battle battle;

    public TreeActionTests() => battle = TestBattle.Create(change: created =>
    {
        created.Logger = log;
        created.Alliances[1].Sides[0].Difficulty = 2;
        // The first three routes suit side 2. The next four each break one rule (other side,
        // disabled, difficulty 4, factions 2), and the checkpoint is there to be counted apart
        // from the routes.
        created.Gai.Commands.AddRange(
        [
            Route(2, 1), Route(2, 2), Route(5, 3),
            Route(2, 4, sideId: 1), Route(2, 5, enabled: 0), Route(2, 6, difficulty: 4), Route(2, 7, factions: 2),
            new GAICommandCheckPoint { SideId = 2, Configuration = 1, X = 3, Y = 4, JumpSide2 = 9 },
        ]);
    });

    private BattleSide Side => battle.Sides[2];

    [Fact]
    public void FindsTheCommandsOfTheScriptThatAreMeantForTheSide()
    {
        var board = BehaviorAct.createBlackBoard(battle, Side);

        Assert.Equal(
            "2: 1 2, 5: 3",
            string.Join(", ", board.Routes.Select(entry =>
                entry.Key + ": " + string.Join(" ", entry.Value.Select(route => ((GAICommandRoute)route).Base)))));
        // Counts go by configuration, with its number in the name: _SDRTNum[2] is 2 because routes
        // 1 and 2 passed. The joined text also fixes the order of the variables.
        Assert.Equal(
            "_SDDiff 2, _SDSide 2, _CURCP 0, _SDCPNum[1] 1, _SDRTNum[2] 2, _SDRTNum[5] 1",
            string.Join(", ", board.DynamicVariables.Values.Select(value => $"{value.Name} {((SharedInt)value).Value}")));
    }

    [Fact]
    public void ReportsACommandThatIsNotThere()
    {
        var node = new Route { ConfigId = Int(0), Idx = Int(2) };

        Assert.Equal(Failure, Run(node));

        Assert.Equal(["Route error! Index out of Range. configId=0 idx=2"], log.Lines);
    }

    [Fact]
    public void ActsOnlyInTheDifficultyAndFactionItNames()
    {
        // Difficulty -1 and faction 0 set no limit. The side answers to difficulty 2 and faction
        // 2, so asking for 1 in either place fails.
        Assert.Equal(
            [Success, Failure, Success, Failure],
            new[] { Pick(-1, 0), Pick(1, 0), Pick(2, 2), Pick(-1, 1) }.Select(Run));
        // What looks at a side goes by the difficulty of the battle.
        Assert.Equal(Failure, Run(new GetControlPoints { Difficulty = 2, SaveTo = Int(0) }));

        static PickUnits Pick(sbyte difficulty, sbyte faction) =>
            new() { Difficulty = difficulty, Fract = faction, X = Int(0), Y = Int(0), W = Int(0), H = Int(0) };
    }

    [Fact]
    public void BuildsItsCommandForTheSideOfTheTree()
    {
        var board = BehaviorAct.createBlackBoard(battle, Side);
        var army = new ArmySet { Units = [new GAIUnitSet { Type = 30, Count = 2 }] };

        var pass = (GAICommandPassUnits)new PassUnits { BaseFrom = 3 }.createGAICommand(board);
        var copy = ((GAICommandArmySet)army.createGAICommand(board)).Units[0];

        Assert.Equal((3, 2), (pass.BaseFrom, pass.SideTo));
        // The command gets its own unit set with equal values, so a later change to the command
        // leaves the node's set alone.
        Assert.NotSame(army.Units[0], copy);
        Assert.Equal((30, 2), (copy.Type, copy.Count));
    }

    [Fact]
    public void CountsLivingEnemiesOfAKind()
    {
        foreach (var (side, type, life) in new[] { (1, 1_000_105, 9), (1, 1_000_005, 9), (1, 1_000_005, 0), (1, 1_000_006, 9), (2, 2_000_005, 9) })
        {
            var unitType = TestBattle.CreateType(20, 2);
            unitType.Id = type;
            TestBattle.AddUnit(battle, side, unitType, 5, 5).Life = (short)life;
        }

        // 205 matches both 1_000_105 and 1_000_005, so the hundreds digit does not count. The dead
        // unit, the one ending in 06 and the side's own unit drop out, which leaves 2.
        var node = new GetEnemyUnitsCount { UnitType = 205, SaveTo = Int(0) };

        Assert.Equal((Success, 2), (Run(node), node.SaveTo.Value));
    }

    [Fact]
    public void TheTreeOfTheFirstSideHearsOfCapturesInTheirOrder()
    {
        var node = new CheckPointActivated { SaveCoordXTo = Int(0), SaveCoordYTo = Int(0), SaveOccTo = Int(0), SaveSideTo = Int(0) };
        battle.Sides[1].Behavior = Start(node, battle.Sides[1]);
        foreach (short x in new short[] { 7, 8 })
            BehaviorAct.activateCheckPoint(battle, new CheckPoint { X = x, CaptureSide = Side }, Side);

        var seen = new List<(int, int, int)>();
        for (battle.GlobalTick = 1; battle.GlobalTick <= 6; battle.GlobalTick++)
        {
            BehaviorAct.process(battle);
            seen.Add((node.Status, node.SaveCoordXTo.Value, node.SaveSideTo.Value));
        }

        // The tree runs on ticks 2, 4 and 6 and takes one capture each time, oldest first. Ticks 3
        // and 5 show the last result again. On tick 6 no capture is left, so the node fails but
        // keeps 8 and 2 in its variables.
        Assert.Equal([(0, 0, 0), (Success, 7, 2), (Success, 7, 2), (Success, 8, 2), (Success, 8, 2), (Failure, 8, 2)], seen);
    }

    [Fact]
    public void ABeatenSideIsSilent()
    {
        var view = new Chat();
        battle.CommandAdd = view;
        var message = new SendMessage { StringId = Int(16), X = Int(3), Y = Int(4) };

        // Without a headquarters the node still answers Success but sends nothing, so this run
        // adds no entry to the list checked below.
        Assert.Equal(Success, Run(message));
        Side.Hqs.Add(new Building());
        // The sequence gets to 17 only because 16 succeeds. An X of 0 gives mark 0, while 3 and 4
        // give mark 1.
        Run(new Sequence { Children = [message, new SendMessage { StringId = Int(17), X = Int(0), Y = Int(4) }] });

        Assert.Equal(["16 with mark 1", "17 with mark 0"], view.Messages);
    }

    private static SharedInt Int(int value) => new() { Value = value };

    private static GAICommandRoute Route(
        sbyte configuration, sbyte number, int sideId = 2, sbyte enabled = 1, sbyte difficulty = 0, sbyte factions = 0) => new()
        {
            Base = number, Configuration = configuration, SideId = sideId, Enabled = enabled,
            Difficulty = difficulty, FractSwitch = factions, Coordinates = [new GAICoordinate()],
        };

    private int Run(BaseNode node)
    {
        Start(node, Side).execute();
        return node.Status;
    }

    private BehaviorTree Start(BaseNode root, BattleSide side)
    {
        var tree = new BehaviorTree { Root = root, Variables = [], SubTrees = [] };
        // This is the only place where the tree is given its board, so it must come before
        // execute.
        tree.init(BehaviorAct.createBlackBoard(battle, side));
        return tree;
    }

    private sealed class Chat : CommandAdd
    {
        public List<string> Messages { get; } = [];

        public override void addCommandChatMessageSend(
            int sideId, int stringId, int substringId, int markerId, short cellX, short cellY, string text, sbyte chatStyle,
            string senderName, int receiverSideId) => Messages.Add($"{stringId} with mark {markerId}");
    }
}
