/*
 * Lets sides build and upgrade their bases by a timed list. processConstructionSchedules picks the
 * schedules that are due, and followSchedule goes through one of them, skips what already stands
 * and starts at most one construction or upgrade. Since each pass begins at the top, a building
 * that was lost is taken up again. getSchedule creates the entries of ConstructionSchedules, while
 * checkConstructionBreak sets the Broken flag that keeps a schedule from being followed.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>A schedule lists what a base of any side shall have; it is worked off from its start at every interval.</remarks>
public static partial class GAIAct
{
    /// <summary>
    /// Start value for finding the earliest tick; a command due later than this doesn't count as
    /// the first.
    /// </summary>
    private const int LatestTick = 1000000;

    public static void processConstructionSchedules(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            // The dictionary is null until getSchedule is first called for the side, and the
            // overload below doesn't check for it.
            if (side.ConstructionSchedules != null)
            {
                processConstructionSchedules(battle, side);
            }
        }
    }

    public static void processConstructionSchedules(Battle battle, BattleSide side)
    {
        foreach (ConstructionSchedule schedule in side.ConstructionSchedules.Values)
        {
            // An interval of 0 turns the schedule off and must be ruled out before the division.
            // With Interval 50, Tick 10 and Postpone 100, ticks 10 and 60 are passed over and the
            // first run is at 110.
            if (!schedule.Broken && schedule.Interval != 0
                && IntMath.Mod(battle.GlobalTick, schedule.Interval) == schedule.Tick
                && battle.GlobalTick >= schedule.Postpone)
            {
                followSchedule(battle, side, schedule);
            }
        }
    }

    /// <summary>Suspends the schedule of a base that has lost what it can't do without.</summary>
    public static void checkConstructionBreak(Battle battle, BattleSide side, int baseNo)
    {
        if (!side.ConstructionSchedules.TryGetValue(baseNo, out ConstructionSchedule schedule)
            || schedule.State == GAICommandConstructionSchedule.STATE_NONE)
        {
            return;
        }

        // Assumes the loss until a living building of the base proves otherwise. The flag is
        // worked out anew on each call, so a suspended schedule can resume.
        schedule.Broken = true;
        bool onlyHeadquarters = schedule.State == GAICommandConstructionSchedule.STATE_HQ;
        foreach (Building bu in side.Buildings)
        {
            if (bu is { Life: > 0 } && bu.Base == baseNo
                && (!onlyHeadquarters || bu.BuType.Type == BuildingType.BU_TYPE_HQ))
            {
                schedule.Broken = false;
                return;
            }
        }
    }

    /// <summary>Moves the times of a schedule so that its first command is due now.</summary>
    public static void constructionTickRecalc(Battle battle, ConstructionSchedule sched)
    {
        int first = LatestTick;
        foreach (GAICommandConstruction command in sched.Schedule)
        {
            first = Math.Min(first, command.Tick);
        }

        foreach (GAICommandConstruction command in sched.Schedule)
        {
            // Shifts all commands by the same amount, which keeps the gaps between them. Ticks
            // 100, 160 and 130 at global tick 500 become 500, 560 and 530.
            command.Tick += battle.GlobalTick - first;
        }
    }

    /// <summary>The schedule of a base, an empty one if there is none yet.</summary>
    internal static ConstructionSchedule getSchedule(BattleSide side, sbyte baseNo)
    {
        side.ConstructionSchedules ??= new OrderedDictionary<int, ConstructionSchedule>(1);
        if (!side.ConstructionSchedules.TryGetValue(baseNo, out ConstructionSchedule schedule))
        {
            schedule = new ConstructionSchedule();
            side.ConstructionSchedules.Add(baseNo, schedule);
        }

        return schedule;
    }

    private static void followSchedule(Battle battle, BattleSide side, ConstructionSchedule schedule)
    {
        // Holds only if each command is due and satisfied; the loop takes it back otherwise.
        schedule.Finished = true;
        foreach (GAICommandConstruction command in schedule.Schedule)
        {
            if (command.Tick > battle.GlobalTick)
            {
                schedule.Finished = false;
                // Goes on instead of stopping, because the commands need not be sorted by tick.
                continue;
            }

            BuildingType type = BattleAct.getEntity(battle, side.BuTypes, command.TypeId, side);
            Building bu = findScheduled(battle, side, schedule, command);
            if (isSatisfied(bu, type, command))
            {
                continue;
            }

            schedule.Finished = false;
            // If nothing could be started here, the next command gets its chance, so one blocked
            // place doesn't hold up the rest.
            if (bu == null ? constructScheduled(battle, side, schedule, command, type) : tryUpgrade(battle, bu, type, command))
            {
                return;
            }
        }
    }

    private static Building findScheduled(
        Battle battle, BattleSide side, ConstructionSchedule schedule, GAICommandConstruction command)
    {
        // With AutoPlace the command's X and Y are not a cell but a key, under which
        // constructScheduled recorded the building's id.
        if (schedule.AutoPlace)
        {
            return battle.Dynamics.GetValueOrDefault(side.GetBuildingId(command.X, command.Y)) as Building;
        }

        return battle.Map.Cells[command.Y][command.X].Dynamic is Building bu && bu.Side == side ? bu : null;
    }

    /// <summary>
    /// A building still under construction doesn't satisfy its command, so the schedule stays
    /// unfinished until it is active.
    /// </summary>
    private static bool isSatisfied(Building bu, BuildingType type, GAICommandConstruction command) =>
        bu is { Life: > 0, State: Building.STATE_ACTIVE } && bu.BuType.Id == type.Id && bu.Upg >= command.Level;

    private static bool tryUpgrade(Battle battle, Building bu, BuildingType type, GAICommandConstruction command)
    {
        if (bu.BuType.Id != type.Id || bu.Upg >= command.Level || !isUpgradable(bu))
        {
            return false;
        }

        startUpgrade(battle, bu);
        return true;
    }

    /// <summary>Whether the place was free, even if the side has no room for the building.</summary>
    private static bool constructScheduled(
        Battle battle, BattleSide side, ConstructionSchedule schedule, GAICommandConstruction command, BuildingType type)
    {
        Coordinate place = schedule.AutoPlace
            ? side.GetFreeBuildingPosition(battle, type, command)
            : new Coordinate(command.X, command.Y);
        if (place == null)
        {
            return false;
        }

        var site = new BuildingSite(battle, type, place.X, place.Y);
        // An unfit place is an error in the script and throws, while an occupied one may become
        // free and is tried again on a later pass.
        if (site.Unfit)
        {
            throw new StoneCrowGAIException(
                $"Unproper Construction base = {command.Base} bu_type = {command.TypeId} location at ({place.X},{place.Y})");
        }

        if (site.Occupied)
        {
            return false;
        }

        bool deploy = battle.GlobalTick < side.DeployUntilTick;
        int slot = site.build(side, 0, command.Angle, Building.STATE_BUILDING, command.Base, deploy);
        // A negative slot means that nothing was built, so there is no id to record. The result is
        // still true, which ends this pass.
        if (slot >= 0 && schedule.AutoPlace)
        {
            side.RecordBuildingId(command.X, command.Y, side.Buildings[slot].Id);
        }

        return true;
    }
}
