/*
 * Prepares a blackboard for each side's tree and drives the trees from the battle's tick.
 * createBlackBoard puts in the fixed variables and sorts the script's commands by configuration
 * number; process then refreshes the count of check points and executes each tree. Captures reach
 * a tree through a list on its board. Nodes find the variables by name, so these must be in place
 * before a tree is bound.
 */
using com.stonecrow.vyr.entities.bt;
using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>Runs the behaviour trees of the sides and tells them what happens.</summary>
public static class BehaviorAct
{
    // Captures are told to the tree of this side only, whoever made them.
    private const int ListeningSide = 1;

    /// <summary>What a side's tree knows of the battle, complete before the tree starts.</summary>
    public static BlackBoard createBlackBoard(Battle battle, BattleSide side)
    {
        var board = new BlackBoard { Battle = battle, Id = battle.grantNextDynId(), Side = side };
        addVariable(board, DynamicVariableNames.BattleDifficulty, getDifficulty(battle, side));
        addVariable(board, DynamicVariableNames.SideId, side.Id);
        // Has to exist from the start, since processBehavior reads it by name and casts it to
        // SharedInt before each pass.
        addVariable(board, DynamicVariableNames.CurrentCheckPoint, 0);
        initBlackBoard(battle, side, board);
        return board;
    }

    /// <summary>
    /// Dynamic makes a tree look the variable up on the board rather than among its own, whatever
    /// Shared says.
    /// </summary>
    public static SharedInt createDynamicSharedInt(Battle battle, string name, int value) =>
        new() { Name = name, Value = value, Shared = true, Dynamic = true };

    /// <summary>Sorts the commands of the script that wait for the tree of a side.</summary>
    public static void initBlackBoard(Battle battle, BattleSide side, BlackBoard board)
    {
        // Meant to run once for a board: a second run would append the same commands to the lists
        // again.
        int difficulty = getDifficulty(battle, side);
        foreach (GAICommand command in battle.Gai.Commands)
        {
            if (isConfiguration(command, side, difficulty) && getConfigs(board, command) is { } configs)
            {
                addGAICommand(configs, command);
            }
        }

        // Only these three kinds get counts. Three check points with configuration 2 make the
        // variable with the index [2] hold 3; a number without commands gets no variable.
        addCounts(board, board.CheckPointConfigs, DynamicVariableNames.CheckPointNumber);
        addCounts(board, board.BonusChestConfigs, DynamicVariableNames.BonusChestNumber);
        addCounts(board, board.Routes, DynamicVariableNames.RoutesNumber);
    }

    /// <summary>
    /// Commands with the same number stay in the order of the script, and the numbers in the order
    /// in which they first occur.
    /// </summary>
    public static void addGAICommand(OrderedDictionary<int, List<GAICommand>> configs, GAICommand c)
    {
        if (!configs.TryGetValue(c.Configuration, out List<GAICommand> commands))
        {
            commands = [];
            configs.Add(c.Configuration, commands);
        }

        commands.Add(c);
    }

    /// <summary>
    /// Trees must name the variable in just this form. For another name getSharedVariable would put
    /// the node's own variable on the board, and the count would go unseen.
    /// </summary>
    public static string getVariableName(string prefix, int n) => $"{prefix}[{n}]";

    /// <summary>Runs the trees in every other tick.</summary>
    public static void process(Battle battle)
    {
        // Tick 0 and the even ones run the trees; in odd ticks nothing happens here.
        if (battle.GlobalTick % 2 != 0)
        {
            return;
        }

        foreach (BattleSide side in battle.SidesOrdered)
        {
            if (side.Behavior != null)
            {
                processBehavior(side.Behavior);
            }
        }
    }

    public static void processBehavior(BehaviorTree tree)
    {
        // The count is written into the existing variable, not a new one, because bound nodes hold
        // that object. It comes before the pass so that they see the current number.
        BlackBoard board = tree.Board;
        ((SharedInt)board.DynamicVariables[DynamicVariableNames.CurrentCheckPoint]).Value = board.Battle.CheckPoints.Count;
        tree.execute();
    }

    public static void activateCheckPoint(Battle battle, CheckPoint point, BattleSide side)
    {
        // Without that side, or if it has no tree, the capture is dropped. Otherwise it is only
        // noted on the board, and the tree can take it up in a later pass.
        if (battle.Sides.TryGetValue(ListeningSide, out BattleSide listener))
        {
            listener.Behavior?.Board.GlobalActivatedCheckPoints.Add(point);
        }
    }

    /// <summary>Between players each side may have a difficulty of its own.</summary>
    internal static sbyte getDifficulty(Battle battle, BattleSide side) =>
        battle.BattleType != 0 ? battle.Difficulty : side.Difficulty;

    /// <summary>
    /// Replaces a variable of the same name instead of failing; nodes bound earlier would keep the
    /// old object.
    /// </summary>
    private static void addVariable(BlackBoard board, string name, int value) =>
        board.DynamicVariables[name] = createDynamicSharedInt(board.Battle, name, value);

    private static void addCounts(BlackBoard board, OrderedDictionary<int, List<GAICommand>> configs, string prefix)
    {
        foreach ((int number, List<GAICommand> commands) in configs)
        {
            addVariable(board, getVariableName(prefix, number), commands.Count);
        }
    }

    /// <summary>
    /// A configuration of 0 means that no tree waits for the command, and a FractSwitch of 0 that
    /// it is for every faction. Faction ids are tested from 0 on, so id 1 is looked up as 0.
    /// </summary>
    private static bool isConfiguration(GAICommand command, BattleSide side, int difficulty) =>
        command.Enabled != 0
        && command.SideId == side.Id
        && !GAIAct.isExcluded(command.Difficulty, difficulty)
        && command.Configuration != 0
        && (command.FractSwitch == 0 || !GAIAct.isExcluded(command.FractSwitch, side.Fract.Id - 1));

    /// <summary>
    /// Null for other kinds of command, which initBlackBoard then leaves out.
    /// </summary>
    private static OrderedDictionary<int, List<GAICommand>> getConfigs(BlackBoard board, GAICommand command) => command switch
    {
        GAICommandCheckPoint => board.CheckPointConfigs,
        GAICommandBonusChest => board.BonusChestConfigs,
        GAICommandConstruction => board.Constructions,
        GAICommandRoute => board.Routes,
        GAICommandTroopCute => board.TroopCutes,
        GAICommandTroopEvacuate => board.TroopEvacuates,
        GAICommandTroopDrop => board.TroopDrops,
        GAICommandTroopMove => board.TroopMoves,
        _ => null,
    };
}
