/*
 * Checks what the composite, decorator and variable nodes of a behaviour tree answer, and in which
 * order they visit their children. Start builds a tree for side 1 and initialises it, which also
 * binds the shared variables; each execute is then one pass. Probe leaves give scripted answers
 * and write to a common log: name+ when opened, the bare name when ticked, name- when closed.
 * Comparing that log shows order and lifetime, often over several passes of the same tree.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt;
using com.stonecrow.vyr.entities.bt.action;
using com.stonecrow.vyr.entities.bt.composite;
using com.stonecrow.vyr.entities.bt.condition;
using com.stonecrow.vyr.entities.bt.decorator;
using com.stonecrow.vyr.entities.bt.variable;
using Parallel = com.stonecrow.vyr.entities.bt.composite.Parallel;

namespace Shared.Tests.model.battle;

public class TreeTests
{
    private const int Success = NodeRunningStatus.SUCCESS, Failure = NodeRunningStatus.FAILURE, Running = NodeRunningStatus.RUNNING;

    private readonly Battle battle = TestBattle.Create();

    [Theory]
    [InlineData(typeof(Sequence), "", Success, "")]
    [InlineData(typeof(Sequence), "SRF", Running, "ab")]
    [InlineData(typeof(PrioritySequence), "SFS", Failure, "ab")]
    [InlineData(typeof(Selector), "", Failure, "")]
    [InlineData(typeof(Selector), "FSR", Success, "ab")]
    [InlineData(typeof(PrioritySelector), "FFF", Failure, "abc")]
    [InlineData(typeof(Parallel), "", Failure, "")]
    [InlineData(typeof(Parallel), "FSF", Success, "abc")]
    [InlineData(typeof(Parallel), "RSF", Running, "abc")]
    [InlineData(typeof(Inverter), "S", Failure, "a")]
    [InlineData(typeof(Inverter), "F", Success, "a")]
    [InlineData(typeof(Inverter), "R", Running, "a")]
    [InlineData(typeof(UntilSuccess), "F", Running, "a")]
    [InlineData(typeof(ReturnSuccess), "F", Success, "a")]
    [InlineData(typeof(ReturnFailure), "S", Failure, "a")]
    [InlineData(typeof(ReturnFailure), "R", Running, "a")]
    public void AnswersFromItsChildren(Type type, string children, int expected, string visited)
    {
        var log = new List<string>();
        var parent = (ParentNode)Activator.CreateInstance(type)!;
        // Probes are named a, b, c by position. SRF under a Sequence means a succeeds and b is
        // running, so the pass ends there and c is not visited.
        parent.Children = [.. children.Select((c, i) => new Probe(log, ((char)('a' + i)).ToString(), StatusOf(c)))];

        Start(parent).execute();

        Assert.Equal(expected, parent.Status);
        // Only ticks are one letter long; openings and closings such as a+ and a- drop out.
        Assert.Equal(visited, string.Concat(log.Where(line => line.Length == 1)));
    }

    [Fact]
    public void AnAbandonedNodeIsClosedOnceAndGoesOnWhereItStood()
    {
        var log = new List<string>();
        var gate = new Probe(log, "gate", Failure, Success, Success, Failure);
        var first = new Probe(log, "first", Success);
        var second = new Probe(log, "second", Running);
        var tree = Start(new PrioritySelector { Children = [gate, new Sequence { Children = [first, second] }] });
        var passes = new List<string>();
        for (var pass = 0; pass < 4; pass++)
        {
            tree.execute();
            passes.Add(string.Join(" ", log));
            log.Clear();
            battle.GlobalTick += 2;
        }

        // Pass 1 leaves second running. In pass 2 gate succeeds, so second is closed after it, and
        // pass 3 must not close it again. In pass 4 the sequence goes on at second, without
        // opening it anew and without visiting first.
        Assert.Equal(
            ["gate+ gate gate- first+ first first- second+ second", "gate+ gate gate- second-", "gate+ gate gate-", "gate+ gate gate- second"],
            passes);
    }

    [Fact]
    public void ShufflesItsChildrenAtEachOpening()
    {
        battle.MintData[Battle.random] = [7, 4, 9, 1];
        battle.RandomPos = 0;
        var log = new List<string>();
        var tree = Start(new RandomSelector
        {
            Children = [new Probe(log, "a", Failure), new Probe(log, "b", Success), new Probe(log, "c", Running, Failure)],
        });

        tree.execute();
        Assert.Equal("c+ c", string.Join(" ", log));
        tree.execute();

        // The numbers drawn put the children in the order c, a, b. The second pass goes on with
        // the running c instead of shuffling again, so RandomPos ends at 3, one draw for each
        // child.
        Assert.Equal("c+ c c c- a+ a a- b+ b b-", string.Join(" ", log));
        Assert.Equal(3, battle.RandomPos);
    }

    [Fact]
    public void RepeatsAsItIsTold()
    {
        var log = new List<string>();
        var loop = new Loop { Children = [new Probe(log, "l", Failure)], LoopCount = Int(2), LoopForever = new(), ResetWhenFinish = new() };
        var once = new Once { Children = [new Probe(log, "o", Running, Failure)] };
        var repeat = new Repeat { Children = [new Probe(log, "r", Success)], Times = Int(2) };
        var tree = Start(new Parallel { Children = [loop, once, repeat] });
        var statuses = new List<(int, int, int)>();
        for (var pass = 0; pass < 3; pass++)
        {
            tree.execute();
            statuses.Add((loop.Status, once.Status, repeat.Status));
        }

        // Passes 1 and 2 each log l, o, r, r, and pass 3 only r, r. The loop ticks its child once
        // a pass and succeeds on the pass after its second round, although the child fails. Once
        // reports the child's failure, then answers Success without ticking it. Repeat ticks its
        // child twice within every pass.
        Assert.Equal([(Running, Running, Success), (Running, Failure, Success), (Success, Success, Success)], statuses);
        Assert.Equal("lorrlorrrr", string.Concat(log.Where(line => line.Length == 1)));
    }

    [Theory]
    [InlineData(3, 8)]
    [InlineData(0, 4)]
    public void WaitsForTicksOfTheBattle(int ticks, int end)
    {
        battle.GlobalTick = 4;
        var wait = new Wait { WaitTick = Int(ticks) };
        var tree = Start(wait);
        // Waiting 3 ticks from tick 4 in steps of 2: tick 6 is too early, tick 8 is the first past
        // the end. With 0 the first execution finishes and the clock stays at 4.
        for (tree.execute(); wait.Status == Running; tree.execute())
            battle.GlobalTick += 2;

        Assert.Equal(end, battle.GlobalTick);
    }

    [Fact]
    public void NodesThatNameAVariableShareIt()
    {
        var tree = Start(
            new Sequence
            {
                Children =
                [
                    new SetIntVariable { A = Shared("x"), B = Dynamic("y", 5) },
                    new VariableOperation { A = Shared("x"), B = Dynamic("y", 99), Op = OperationType.MUL },
                    new CompareInt { A = Shared("x"), B = Int(25), Comp = CompareType.EQUAL },
                ],
            },
            new SharedInt { Name = "x", Value = 1 }, new SharedInt { Name = "x", Value = 2 });

        tree.execute();

        Assert.Equal(Success, tree.Root.Status);
        // The first node sets x to 5. The second names y with 99, but y already exists with 5, so
        // x becomes 5 * 5 = 25. Of the two variables called x the later one is bound, so the
        // earlier keeps 1.
        Assert.Equal([1, 25], tree.Variables.Select(variable => ((SharedInt)variable).Value));
    }

    [Fact]
    public void RefusesToStartWithAVariableThatIsNotThere()
    {
        // Both fail inside Start, before any pass: first x does not exist, then it exists but is a
        // bool.
        Assert.ThrowsAny<Exception>(() => Start(new SetIntVariable { A = Shared("x"), B = Int(1) }));
        Assert.ThrowsAny<Exception>(() => Start(
            new SetIntVariable { A = Shared("x"), B = Int(1) }, new SharedBool { Name = "x" }));
    }

    [Theory]
    [InlineData(OperationType.DIV, -7, 2, -3)]
    [InlineData(OperationType.DIV, 7, 0, 0)]
    [InlineData(OperationType.SUB, int.MinValue, 1, int.MaxValue)]
    [InlineData(9, 7, 2, 7)]
    public void CalculatesWithoutErrors(int operation, int a, int b, int expected)
    {
        // Division cuts towards zero (-7 / 2 = -3) and gives 0 for a zero divisor, subtraction
        // wraps round at int.MinValue, and the unknown operation 9 leaves A unchanged. The node
        // still answers Success.
        var node = new VariableOperation { A = Int(a), B = Int(b), Op = operation };

        Start(node).execute();

        Assert.Equal((Success, expected), (node.Status, node.A.Value));
    }

    [Theory]
    [InlineData(5, 13)]
    [InlineData(0, 33)]
    public void DrawsANumberFromTheBattle(int length, int expected)
    {
        // The only number to draw is 23. Length 5 gives 10 + 23 % 5 = 13; length 0 takes no
        // remainder and gives 10 + 23 = 33.
        battle.MintData[Battle.random] = [23];
        battle.RandomPos = 0;
        var node = new RandomInt { From = Int(10), Len = Int(length), SaveTo = Int(0) };

        Start(node).execute();

        Assert.Equal(expected, node.SaveTo.Value);
    }

    private BehaviorTree Start(BaseNode root, params SharedVariable[] variables)
    {
        var tree = new BehaviorTree { Root = root, Variables = [.. variables], SubTrees = [] };
        tree.init(BehaviorAct.createBlackBoard(battle, battle.Sides[1]));
        return tree;
    }

    private static int StatusOf(char sign) => sign switch { 'S' => Success, 'F' => Failure, _ => Running };

    private static SharedInt Int(int value) => new() { Value = value };

    private static SharedInt Shared(string name) => new() { Name = name, Shared = true };

    /// <summary>
    /// A dynamic variable need not be declared on the tree: its value is used when the name is new
    /// and ignored when the name is already there.
    /// </summary>
    private static SharedInt Dynamic(string name, int value) => new() { Name = name, Value = value, Shared = true, Dynamic = true };

    /// <summary>Answers what it is told, the last again and again, and writes down its life.</summary>
    private sealed class Probe(List<string> log, string name, params int[] answers) : ActionNode
    {
        private int next;

        public override int EntityType => 0;

        public override void doOpen(BlackBoard board) => log.Add(name + "+");

        public override int doTick(BlackBoard board)
        {
            log.Add(name);
            // Holding the index at the end repeats the last answer. At least one answer is needed,
            // since with none the index would be -1.
            return answers[Math.Min(next++, answers.Length - 1)];
        }

        public override void doClose(BlackBoard board) => log.Add(name + "-");
    }
}
