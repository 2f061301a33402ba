/*
 * Gets a battle's mission script ready to run and stops with an exception if a rule is broken.
 * verifyCommands gives the battle a copy of the commands, which ScriptCheck goes over twice: first
 * to switch off, transform and check them one at a time while it collects ids, then to check what
 * refers to other commands. After that the opponent's building plans are followed entry by entry.
 * The results stay in the battle: MarkupPos holds the places to which goTo jumps, and Info.Bases
 * gets its entries.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class GAIAct
{
    /// <summary>
    /// Gives the battle a script of its own and checks it. Commands that don't concern this battle are switched off but
    /// keep their place.
    /// </summary>
    /// <exception cref="StoneCrowGAIException">Something in the script is wrong.</exception>
    public static void verifyCommands(Battle battle)
    {
        try
        {
            verifyScript(battle);
        }
        catch (StoneCrowGAIException fault) when (battle.ScriptFile != null)
        {
            // Puts the script's file name before the message, which may already name the command,
            // as in "file: GAICommandQuest [12]: ...". Without a file name the filter lets the
            // first exception through unchanged.
            throw new StoneCrowGAIException($"{battle.ScriptFile}: {fault.Message}", fault);
        }
    }

    /// <summary>A script with copied commands, which a battle may change; the building plans are shared.</summary>
    public static GAI copyGaiCommands(GAI gai) =>
        new() { Buildings = gai.Buildings, Commands = gai.Commands.ConvertAll(command => command.cloneMe()) };

    /// <summary>Whether the command is meant for a computer player in whose place a person plays.</summary>
    public static bool needIgnoreAICommand(Battle battle, GAICommand c, int index) =>
        battle.IgnoreAI
        && c.SideId != 1
        && battle.Sides[c.SideId].PlayerType == BattleSide.PLAYER_TYPE_ALIVE
        && index != 0
        && index >= battle.Pos1
        && index <= battle.Pos2;

    /// <summary>Turns the units that a command gives to a person into those of the person's faction.</summary>
    public static void transformAICommand(Battle battle, GAICommand c)
    {
        // The side must exist, or the lookup throws. ScriptCheck makes sure of it by switching off
        // commands of unknown sides before it comes here.
        BattleSide side = battle.Sides[c.SideId];
        if (!battle.TransformAI || side.PlayerType != BattleSide.PLAYER_TYPE_ALIVE)
        {
            return;
        }

        // Other kinds of command carry no unit sets and leave this null, so the loop below falls
        // back to an empty list.
        GAIUnitSet[] units = (c as GAICommandArmySet)?.Units ?? (c as GAICommandTroopDrop)?.Units;
        foreach (GAIUnitSet set in units ?? [])
        {
            transformUnits(battle, side, set);
        }
    }

    /// <summary>Takes the first variant of the same unit that the side has.</summary>
    private static void transformUnits(Battle battle, BattleSide side, GAIUnitSet set)
    {
        // Keeps the unit's number within its faction and moves it to the side's faction, whose ids
        // count from 1. If TypesOfFraction were 100, type 305 for faction 2 would give 5 + 100 * 1
        // = 105.
        int id = set.Type % BattleAct.TypesOfFraction + BattleAct.TypesOfFraction * (side.Fract.Id - 1);
        // Variants of a unit lie FACTORY_ID_DIAP apart. The search ends below TYPE_ID_DIAP, since
        // a larger id would run into the types of the next side. If the side has no variant, the
        // set keeps its old type.
        for (; id < Battle.TYPE_ID_DIAP; id += Battle.FACTORY_ID_DIAP)
        {
            int type = Battle.TYPE_ID_DIAP * side.Id + id;
            if (!side.UnTypes.ContainsKey(type))
            {
                continue;
            }

            if (type != set.Type)
            {
                battle.Logger.debug($"transform war factory unit from {set.Type} to {id} side {side.Id}");
                set.Type = type;
            }

            return;
        }
    }

    private static void verifyScript(Battle battle)
    {
        // The copy has to come first, because the check clears Enabled on commands and would
        // otherwise change the script that was handed in.
        battle.Gai = copyGaiCommands(battle.Gai);
        int lastBase = new ScriptCheck(battle).run();
        GAIInfo info = battle.Info;
        List<GAIBuildingsBase> plans = battle.Gai.Buildings ?? [];
        for (int i = 0; info.Side > 0 && i < plans.Count; i++)
        {
            verifyPlan(battle, battle.Sides[info.Side], i, plans[i].Buildings);
        }

        // Makes an entry for each base that has a plan or is named by a command. With 2 plans and
        // a lastBase of 3 there are four entries, and the last two have no Built flags. The
        // entries are appended, so the index matches the base number only if the list was empty
        // before.
        for (int i = 0; i < plans.Count || i <= lastBase; i++)
        {
            info.Bases.Add(new GAIInfoBase { Built = i < plans.Count ? new bool[plans[i].Buildings.Count] : null });
        }
    }

    private static void verifyPlan(Battle battle, BattleSide side, int baseNo, List<GAIBuilding> plan)
    {
        // Holds the type and level each building id has reached so far in the plan, so the order
        // of entries matters: a building must be constructed before it is upgraded.
        var reached = new Dictionary<int, (BuildingType Type, sbyte Level)>();
        for (int i = 0; i < plan.Count; i++)
        {
            GAIBuilding entry = plan[i];
            bool known = reached.TryGetValue(entry.Id, out (BuildingType Type, sbyte Level) building);
            if (entry is GAIBuildingConstr site)
            {
                GAICheck.that(!known, "Duplicate building id = ", entry.Id);
                building.Type = GAICheck.building(battle, side, site.TypeId, site.Level, site.X, site.Y, site.Angle);
                GAICheck.that(BuildingSite.isFit(battle, building.Type, site.X, site.Y), describe("Unproper", baseNo, i, site));
            }
            else
            {
                // This comes before the level checks because an unknown id leaves building.Type
                // null, and the next line reads its Levels.
                GAICheck.that(known, "No building for upgrade id = ", entry.Id);
                GAICheck.that(entry.Level >= 0 && entry.Level < building.Type.Levels.Count, "Invalid building level = ", entry.Level);
                // Upgrades go one level at a time: 0, 1, 2 passes, while 0 followed by 2 is
                // refused.
                GAICheck.that(entry.Level == building.Level + 1, "Harsh level jump to ", entry.Level);
            }

            reached[entry.Id] = (building.Type, entry.Level);
        }
    }

    private static string describe(string fault, int baseNo, int pos, GAIBuildingConstr site) =>
        $"{fault} GAI Building base = {baseNo} pos = {pos} location at ({site.X},{site.Y})";

    /// <summary>One pass over the commands of a script, in their order.</summary>
    private sealed class ScriptCheck(Battle battle)
    {
        private readonly HashSet<int> markups = [];
        private readonly HashSet<int> tutorials = [];
        private readonly HashSet<int> objectives = [];
        /// <summary>
        /// Running sum of LoopValue over the enabled commands; it may only be 0 or 1, so loops
        /// can't be nested.
        /// </summary>
        private int loops;
        /// <summary>
        /// Id of the markup met last, or -1 before the first one.
        /// </summary>
        private int opened = -1;
        private int lastBase = -1;
        private bool picks;

        /// <summary>Returns the last base of the opponent that a command names, or -1.</summary>
        public int run()
        {
            List<GAICommand> commands = battle.Gai.Commands;
            for (int i = 0; i < commands.Count; i++)
            {
                if (concernsBattle(commands[i], i))
                {
                    check(commands[i], i);
                }
            }

            // Needs a loop of its own, because a quest may name a markup, and a condition may need
            // a pick, that comes later in the script. Enabled is final by now.
            for (int i = 0; i < commands.Count; i++)
            {
                if (commands[i].Enabled != 0)
                {
                    checkWholeScript(commands[i], i);
                }
            }

            if (markups.Count > 0)
            {
                battle.GotoSequence = new int[markups.Count];
            }

            return lastBase;
        }

        private bool concernsBattle(GAICommand command, int index)
        {
            if (command.Enabled == 0)
            {
                return false;
            }

            // This test must stay ahead of needIgnoreAICommand, which looks the side up without
            // checking. Commands are switched off rather than removed because MarkupPos and
            // Info.Pos are indexes into this list.
            if (!battle.Sides.ContainsKey(command.SideId))
            {
                command.Enabled = 0;
            }
            else if (needIgnoreAICommand(battle, command, index))
            {
                command.Enabled = 0;
                battle.Logger.logToFile(
                    $"ignore command {command.GetType().Name} sideId : {command.SideId} index :{index}");
            }

            return command.Enabled != 0;
        }

        private void check(GAICommand command, int index)
        {
            verify(command, index);
            // A start counts 1 and an end -1. Start, end, start gives 1, 0, 1 and passes; two
            // starts in a row reach 2, and an end without a start gives -1.
            loops += command.LoopValue;
            require(loops < 2, command, index, "Loop starts again without previous loop end.");
            require(loops >= 0, command, index, "Loop ends without previous loop start.");
            if (command.Markup)
            {
                opened = ((GAICommandMarkup)command).Id;
                require(markups.Add(opened), command, index, $"Duplicate markup id = {opened}.");
                battle.Info.MarkupPos[opened] = index;
            }

            picks |= command is GAICommandPickUnits or GAICommandPickBuildings;
            if (command.Markupend)
            {
                int id = ((GAICommandMarkupEnd)command).Id;
                // Only the markup opened last can be closed, so sections can't enclose each other:
                // opening 1, then 2, then closing 1 fails.
                require(id == opened, command, index, $"Trying to close markup id = {id} while id = {opened} is opened.");
            }

            if (command.TutorialBegin)
            {
                int id = ((GAICommandTutorialBegin)command).Id;
                require(tutorials.Add(id), command, index, $"Duplicate tutorial id = {id}.");
            }

            if (!battle.Pve && command is GAICommandObjectiveAdd objective)
            {
                require(objectives.Add(objective.Id), command, index, $"Duplicate objective id = {objective.Id}.");
            }
        }

        /// <summary>What a command needs of others, which may come later.</summary>
        private void checkWholeScript(GAICommand command, int index)
        {
            if (command is GAICommandQuest quest)
            {
                // A negative Gomarkup stands for no jump. Markups of commands that are switched
                // off were not collected, so a quest can't point to them.
                require(quest.Gomarkup < 0 || markups.Contains(quest.Gomarkup), command, index, $"Invalid gomarkup = {quest.Gomarkup}");
            }

            // Commands that carry no condition are treated as DESTROY_EVERYTHING, so the pick rule
            // below can be asked of each command alike.
            int condition = (command as GAICommandQuest)?.Mission ?? (command as GAICommandLost)?.Condition
                ?? (command as GAICommandLostToOb)?.Condition ?? QuestCondition.DESTROY_EVERYTHING;
            require(picks || !QuestCondition.isOfPick(condition), command, index, "There is no pick for its condition.");
        }

        private void verify(GAICommand command, int index)
        {
            try
            {
                // Must run before verifyVariables, so that the command is checked with the unit
                // types it will really use.
                transformAICommand(battle, command);
                int baseNo = command.verifyVariables(battle);
                // Bases of other sides don't count, as Info.Bases is sized for the opponent alone.
                if (command.SideId == battle.Info.Side)
                {
                    lastBase = Math.Max(lastBase, baseNo);
                }
            }
            catch (StoneCrowGAIException fault)
            {
                throw new StoneCrowGAIException(place(command, index) + fault.Message, fault);
            }
        }

        private static void require(bool valid, GAICommand command, int index, string message)
        {
            if (!valid)
            {
                throw new StoneCrowGAIException(place(command, index) + message);
            }
        }

        private static string place(GAICommand command, int index) => $"{command.GetType().Name} [{index}]: ";
    }
}
