using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>Runs the mission script and the computer opponent that it sets up.</summary>
public static partial class GAIAct
{
    // More than any script needs between two waits, and still done within the tick.
    private const int CommandsWithoutWait = 1_000_000;

    /// <param name="fullProcess">The opponent acts in this tick as well.</param>
    public static void process(Battle battle, bool fullProcess)
    {
        if (!battle.SyncRepairOpen && !battle.OwnSide.Active)
        {
            return;
        }

        bool opponentActs = fullProcess && battle.Info.Side > 0;
        if (opponentActs && battle.GlobalTick % GAIInfo.CONSTRUCTION_INTERVAL == 0)
        {
            processBuildings(battle);
        }

        processCommands(battle);
        if (opponentActs)
        {
            processArmy(battle);
            processAttack(battle);
        }
    }

    /// <summary>
    /// Runs the commands that are due. Delays count from when a command was due, so a script that was held up catches up.
    /// </summary>
    /// <exception cref="StoneCrowGAIException">The script goes round without ever waiting.</exception>
    public static void processCommands(Battle battle)
    {
        battle.Profiler.beginMethod("gaiCommands");
        GAIInfo info = battle.Info;
        List<GAICommand> commands = battle.Gai.Commands;
        int count = commands.Count;
        for (int steps = 0; !info.Frozen && info.Pos < count && battle.GlobalTick >= info.Tick; steps++)
        {
            GAICommand command = commands[info.Pos];
            if (steps == CommandsWithoutWait)
            {
                throw new StoneCrowGAIException($"{command.GetType().Name} [{info.Pos}]: The script never waits.");
            }

            if (takesPart(battle, command))
            {
                run(battle, command);
            }

            info.Pos++;
        }

        battle.Profiler.endMethod("gaiCommands");
    }

    /// <summary>Shows every dialog of the script at once.</summary>
    public static void rolloutDialogs(Battle battle)
    {
        foreach (GAICommand command in battle.Gai.Commands)
        {
            if (command is GAICommandDialog { Enabled: not 0 })
            {
                command.execute(battle);
            }
        }
    }

    /// <summary>Sends the script to a markup from where it stands, and back once its section ends.</summary>
    /// <exception cref="StoneCrowGAIException">The script has no such markup.</exception>
    public static void goTo(Battle battle, int markup, int tickAdd)
    {
        GAIInfo info = battle.Info;
        if (!info.MarkupPos.TryGetValue(markup, out int pos))
        {
            throw new StoneCrowGAIException("There is no markup id = " + markup);
        }

        bool frozen = info.Frozen;
        if (frozen)
        {
            info.Frozen = false;
            info.Tick = battle.GlobalTick + 1;
        }

        rememberWayBack(battle, info.Pos, info.Tick - battle.GlobalTick, frozen);
        info.Pos = pos;
        info.Tick = battle.GlobalTick + tickAdd;
        if (((GAICommandMarkup)battle.Gai.Commands[pos]).Multiple == 0)
        {
            BattleAct.gotoSequenceAdd(battle, markup);
        }
    }

    public static void goToDomination(Battle battle, GAICommandDomination cmd)
    {
        GAIInfo info = battle.Info;
        rememberWayBack(battle, info.Pos + 1, 0, info.Frozen);
        List<GAICommand> commands = battle.Gai.Commands;
        int pos = commands.FindIndex(command => command is GAICommandMarkup markup && markup.Id == cmd.Gomarkup);
        info.Pos = pos < 0 ? commands.Count : pos;
    }

    /// <summary>Jumps on behalf of the command that is running, unless the section is being played already.</summary>
    internal static void enter(Battle battle, int markup)
    {
        if (BattleAct.gotoSequenceCheck(battle, markup))
        {
            battle.Info.Pos++;
            goTo(battle, markup, 0);
        }
    }

    /// <summary>Whether the script stands in a section, also while it waits there.</summary>
    internal static bool isInSection(Battle battle, int markup)
    {
        GAIInfo info = battle.Info;
        if (!info.MarkupPos.TryGetValue(markup, out int pos) || info.Pos < pos)
        {
            return false;
        }

        int end = battle.Gai.Commands.FindIndex(pos, command => command.Markupend && command.Enabled != 0);
        return end < 0 || info.Pos <= end;
    }

    /// <summary>Jumps to the markup of the last threshold that the value reaches; a negative one stands for none.</summary>
    /// <param name="values">Thresholds as X, markups as Y.</param>
    internal static void enterByValue(Battle battle, Coordinate[] values, int value)
    {
        for (int i = values.Length - 1; i >= 0; i--)
        {
            if (value < values[i].X)
            {
                continue;
            }

            if (values[i].Y >= 0)
            {
                enter(battle, values[i].Y);
            }

            return;
        }
    }

    /// <summary>Whether a bit of one of the masks that leave commands out is set.</summary>
    internal static bool isExcluded(sbyte mask, int bit) => ((mask >> bit) & 1) != 0;

    private static bool takesPart(Battle battle, GAICommand command) =>
        command.Enabled != 0
        && command.Configuration == 0
        && !isExcluded(command.Difficulty, battle.Difficulty)
        && (command.FractSwitch == 0 || !isExcluded(command.FractSwitch, battle.Sides[command.SideId].Fract.Id - 1));

    /// <summary>A command for a dead base of the opponent only takes its time.</summary>
    private static void run(Battle battle, GAICommand command)
    {
        GAIInfo info = battle.Info;
        battle.Profiler.beginMethod("gaiCommandExecute");
        if (command.SideId != info.Side || isBaseAlive(info, command.checkBase()))
        {
            command.execute(battle);
        }

        battle.Profiler.endMethod("gaiCommandExecute");
        if (command.Delay < 0)
        {
            info.Frozen = true;
        }
        else
        {
            info.Tick += command.Delay;
        }
    }

    /// <summary>Only the first bases can die.</summary>
    private static bool isBaseAlive(GAIInfo info, int baseNo) =>
        baseNo is < 0 or >= GAIInfo.BASES_ALIVE_COUNT || info.BasesAlive[baseNo];

    private static void rememberWayBack(Battle battle, int back, int delay, bool frozen) =>
        battle.Info.MarkupJumps.Add(new GAIMarkupInfo
        {
            Back = back,
            Delay = delay,
            Frozen = frozen,
            Coord = BattleAct.getLastMarkupCoord(battle),
        });
}
