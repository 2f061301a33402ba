/*
 * Judges by its condition number whether a quest is met, failed or still open. checkQuestKind
 * takes the quest, hands a range of conditions to checkQuestCondition and judges the others
 * itself, mostly through the small helpers below. A case whose guard doesn't hold falls through to
 * the default and leaves the quest open. Judging isn't free of effects: it can recount an area,
 * take down the flag bar or remove a counter's progress.
 */
using static com.stonecrow.vyr.entities.battle.QuestCondition;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    // Results are the states that a quest takes from them.
    private const sbyte Open = Quest.STATE_PROGRESS;
    private const sbyte Met = Quest.STATE_COMPLETE;
    private const sbyte Failed = Quest.STATE_FAILED;

    private const int GatherInterval = 16;
    private const int AnyPlace = -1;

    /// <summary>
    /// Judges the conditions that quests and losses share. The result is the state of a quest: open, complete or
    /// failed. What asks for a pick stays open without one.
    /// </summary>
    public static sbyte checkQuestCondition(
        Battle battle, BattleAlliance al, int condition, int amount, QuestDynamics objects, GatherArea gather, int x, int y,
        Evacuation evacuation)
    {
        switch (condition)
        {
            case DESTROY_BUILDINGS_SPECIFIC when objects != null:
                return metIf(areGone(countErased(objects.Buildings), objects.Buildings.Count, amount));
            case DESTROY_UNITS_SPECIFIC when objects != null:
                // Incomplete keeps the quest open even when the list is empty, which areGone would
                // take as met.
                return metIf(!objects.Incomplete && areGone(countErased(objects.Units), objects.Units.Count, amount));
            case EVACUATE_UNITS_SPECIFIC or EVACUATE_UNITS_FAST when objects != null:
                return objects.Incomplete ? Open : checkEvacuated(objects.Units, evacuation, amount, condition == EVACUATE_UNITS_FAST);
            case CAPTURE_FLAGS:
                // With x and y both below 1 the number of flags is enough; otherwise one of them
                // must also stand on that very cell.
                return metIf(al.Flags.Count >= amount && ((x < 1 && y < 1) || isFlagAt(al, x, y)));
            case TIMER_END:
                return metIf(isTimerAt(battle, amount));
            case DESTROY_BASE:
                // The amount is an index into BasesAlive here, so it has to lie within that array.
                return metIf(!battle.Info.BasesAlive[amount]);
            case TICK_REACHED:
                return metIf(battle.GlobalTick >= amount);
            // The area is recounted on ticks divisible by 16; on the ticks between, the guard
            // fails and the answer is open, even if the last count was high enough.
            case GATHER_AREA when gather != null && battle.GlobalTick % GatherInterval == 0:
                checkGatherArea(battle, gather);
                // checkGatherArea caps its count at 127, so the goal is capped too: an amount of
                // 200 is met by 127 units instead of never.
                return metIf(gather.Amount >= Math.Min(amount, sbyte.MaxValue));
            default:
                return Open;
        }
    }

    private static sbyte checkQuestKind(Battle battle, BattleAlliance al, BattleSide side, Quest q)
    {
        // Without an alliance that of the side is used, except for FLAG_PROGRESS, which gets al as
        // it came and stays open when it is null.
        BattleAlliance own = al ?? battle.Alliances[side.Alliance];
        switch (q.Mission)
        {
            // Goes by the numeric order of the constants: a condition numbered within this span
            // goes to checkQuestCondition and never reaches the cases below.
            case >= DESTROY_BUILDINGS_SPECIFIC and <= GATHER_AREA:
                return checkQuestCondition(battle, own, q.Mission, q.Amount, q.Objects, q.Gather, q.X, q.Y, q.Evacuation);
            case DESTROY_EVERYTHING:
            case DESTROY_BUILDINGS_ALL:
            case DESTROY_MAIN_HQ:
                return metIf(battle.Pve ? isPairedSideOut(battle, side, q.Mission) : areEnemiesOut(battle, side, q.Mission));
            case IMMEDIATELY:
                return Met;
            case CONSTRUCTION_FINISHED:
                return metIf(isConstructionFinished(side, q.Amount));
            case FLAG_PROGRESS:
                return checkFlagBar(battle, al);
            case REACH_AREA:
                return metIf(isReached(battle, side, q));
            case CLEAR_FOG:
                // A point outside the map counts as cleared, and testing that first keeps it from
                // reaching FogAct.isSet.
                return metIf(!CheckAndCalc.isInside(battle.Map, q.X, q.Y) || FogAct.isSet(own.Fog, q.X, q.Y));
            case SIEGE_SPECIFIC when q.Objects != null:
                return metIf(!q.Objects.Incomplete && areSiegeing(battle, q));
            case COUNTER:
                if (q.Counter == null || q.Counter.getAmountVersionable(battle) < q.Amount)
                {
                    return Open;
                }

                removeProgress(battle, q);
                return Met;
            case BONUS_CHEST_ACTIVATE:
                return metIf(isChestActive(battle, side, q));
            case BONUS_CHEST_PICK:
                return metIf(arePicked(side.BonusChestPicked, q));
            case BUILDING_HEALTHY when q.Objects != null:
                return checkHealthy(q.Objects.Buildings, q.Amount);
            case CHECK_POINT_PICK:
                return metIf(arePicked(side.CheckPointsPicked, q));
            default:
                return Open;
        }
    }

    /// <summary>
    /// Can't fail a quest; failure comes from checkEvacuated, checkFlagBar and checkHealthy.
    /// </summary>
    private static sbyte metIf(bool condition) => condition ? Met : Open;

    private static int countErased(List<Building> buildings)
    {
        int count = 0;
        foreach (Building bu in buildings)
        {
            count += bu.Life == 0 ? 1 : 0;
        }

        return count;
    }

    private static int countErased(List<Unit> units)
    {
        int count = 0;
        foreach (Unit un in units)
        {
            count += un.Life == 0 ? 1 : 0;
        }

        return count;
    }

    /// <summary>
    /// An empty list counts as gone, and testing it first keeps isEnough from dividing by zero.
    /// Percentages are cut off: of 3 units with an amount of 50, one erased gives 33 and isn't
    /// enough, two give 66 and are.
    /// </summary>
    private static bool areGone(int erased, int count, int amount) => count == 0 || isEnough(erased, count, amount);

    /// <summary>An amount is a percentage; 0 asks for a single one.</summary>
    private static bool isEnough(int part, int count, int amount) => amount == 0 ? part >= 1 : part * 100 / count >= amount;

    private static sbyte checkEvacuated(List<Unit> units, Evacuation evacuation, int amount, bool fast)
    {
        int count = units.Count;
        if (count == 0)
        {
            return Failed;
        }

        int evacuated = 0;
        int dead = 0;
        for (int i = 0; i < count; i++)
        {
            // Evacuation is tested before death, so a unit that is both counts once, as evacuated.
            if (isEvacuated(evacuation, units, i))
            {
                evacuated++;
            }
            else if (units[i].Life == 0)
            {
                dead++;
            }
        }

        if (evacuated + dead == count)
        {
            return isEnough(evacuated, count, amount) ? Met : Failed;
        }

        // The usual kind waits until each unit is evacuated or dead. So does a negative amount in
        // the fast kind, because isEnough would accept any share for it at once.
        if (!fast || amount < 0)
        {
            return Open;
        }

        if (isEnough(evacuated, count, amount))
        {
            return Met;
        }

        // Fails early when more units are dead than the goal can spare. With 10 units and an
        // amount of 70, 3 dead give 30 and leave it open, while 4 give 40, which is above 30, and
        // fail it. With 0 a single unit is enough, so it can't fail before all are dead.
        return amount > 0 && dead * 100 / count > 100 - amount ? Failed : Open;
    }

    private static bool isFlagAt(BattleAlliance al, int x, int y)
    {
        foreach (Flag flag in al.Flags)
        {
            if (flag.X == x && flag.Y == y)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Without an amount the timer has to be over, else a winning one has to be exactly so many ticks from its end.</summary>
    private static bool isTimerAt(Battle battle, int amount)
    {
        BattleTimer timer = battle.Timer;
        if (amount == 0)
        {
            return timer == null || battle.GlobalTick >= timer.Tick;
        }

        // True on a single tick, so a check that skips it misses it: a timer ending at 500 with an
        // amount of 100 matches at tick 400 alone.
        return amount > 0 && timer is { Winning: true } && timer.Tick - amount == battle.GlobalTick;
    }

    /// <summary>In a mission sides 1 and 2, 3 and 4 and so on face each other.</summary>
    private static bool isPairedSideOut(Battle battle, BattleSide side, int mission)
    {
        // Ids count from 1, hence the shift around the XOR: side 3 gives (2 ^ 1) + 1 = 4, and side
        // 4 gives (3 ^ 1) + 1 = 3.
        BattleSide enemy = battle.Sides[((side.Id - 1) ^ 1) + 1];
        return mission switch
        {
            DESTROY_EVERYTHING => enemy.Alive <= 0,
            DESTROY_BUILDINGS_ALL => enemy.AliveBu <= 0,
            _ => enemy.AliveBu is <= 0 or BattleAlliance.ALIVE_NO_HQ,
        };
    }

    private static bool areEnemiesOut(Battle battle, BattleSide side, int mission)
    {
        foreach (BattleSide enemy in battle.SidesOrdered)
        {
            if (enemy.Alliance == side.Alliance)
            {
                continue;
            }

            // For DESTROY_EVERYTHING an enemy whose alliance has a DeathTick no longer stands,
            // even if its Alive is still 1 or more.
            bool stands = mission switch
            {
                DESTROY_EVERYTHING => enemy.Alive >= 1 && battle.Alliances[enemy.Alliance].DeathTick == 0,
                DESTROY_BUILDINGS_ALL => enemy.AliveBu >= 1,

                // Between players it is the side's own first building that counts.
                _ => enemy.Alive >= 1 && side.Buildings[0] is { Life: >= 1 },
            };
            if (stands)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// From 0 up the amount is the key of one schedule, and an unknown key counts as unfinished. A
    /// negative amount asks for all of them.
    /// </summary>
    private static bool isConstructionFinished(BattleSide side, int amount)
    {
        if (side.ConstructionSchedules == null)
        {
            return false;
        }

        if (amount >= 0)
        {
            return side.ConstructionSchedules.TryGetValue(amount, out ConstructionSchedule single) && single.Finished;
        }

        foreach (ConstructionSchedule schedule in side.ConstructionSchedules.Values)
        {
            if (!schedule.Finished)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// Alliances 0 and 1 read the same bar from opposite ends, so one's success is the other's
    /// failure. The own position is tested first and wins if both have reached the amount.
    /// </summary>
    private static sbyte checkFlagBar(Battle battle, BattleAlliance al)
    {
        ProgressBarFlags bar = battle.ProgressBarFlags;
        if (bar == null || (al != battle.Alliances[0] && al != battle.Alliances[1]))
        {
            return Open;
        }

        bool first = al == battle.Alliances[0];
        if ((first ? bar.Position1 : bar.Position2) >= bar.Amount)
        {
            // The flag lets the removal command go out once, although later checks may come here
            // again.
            if (!bar.Removed)
            {
                bar.Removed = true;
                battle.CommandAdd.addCommandProgressBarFlagsRemove();
            }

            return Met;
        }

        return (first ? bar.Position2 : bar.Position1) >= bar.Amount ? Failed : Open;
    }

    private static bool isReached(Battle battle, BattleSide side, Quest q)
    {
        // The units come by alliance, so those of allied sides are sorted out here, and isNear has
        // the last word on distance.
        foreach (Unit un in UnitsAround.own(battle, side.Alliance, q.X, q.Y, q.Amount))
        {
            if (un.Side == side && un.Life >= 1 && un.UnType.Category != UnitType.UNIT_CATEGORY_AIRCRAFT
                && isNear(battle, un, q))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// The amount is a radius here, and a unit exactly at that distance is near.
    /// </summary>
    private static bool isNear(Battle battle, Unit un, Quest q) =>
        CheckAndCalc.calcDistanceSight(battle.MiscData, un.X, un.Y, q.X, q.Y) <= q.Amount;

    /// <summary>
    /// Dead units are passed over; each living one must be near and out of STATE_USUAL.
    /// </summary>
    private static bool areSiegeing(Battle battle, Quest q)
    {
        foreach (Unit un in q.Objects.Units)
        {
            if (un.Life != 0 && (un.State == Unit.STATE_USUAL || !isNear(battle, un, q)))
            {
                return false;
            }
        }

        return true;
    }

    private static bool isChestActive(Battle battle, BattleSide side, Quest q)
    {
        foreach (BonusChest chest in battle.Chests)
        {
            if (BonusChestAct.isActive(battle, chest, side) && (q.X == AnyPlace || isAt(chest, q.X, q.Y)))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// From an amount of 2 the number of picks decides and the place is ignored. Below that a given
    /// place must be among the picks, while AnyPlace asks for at least one pick, even with an
    /// amount of 0.
    /// </summary>
    private static bool arePicked<T>(List<T> picked, Quest q)
        where T : Dynamic
    {
        if (q.Amount >= 2 || q.X == AnyPlace)
        {
            return picked.Count >= Math.Max(q.Amount, 1);
        }

        foreach (T obj in picked)
        {
            if (isAt(obj, q.X, q.Y))
            {
                return true;
            }
        }

        return false;
    }

    private static bool isAt(Dynamic obj, int x, int y) => obj switch
    {
        BonusChest chest => chest.X == x && chest.Y == y,
        CheckPoint point => point.X == x && point.Y == y,
        _ => false,
    };

    /// <summary>
    /// Healthy means the full Life of the building's present upgrade level, so a damaged building
    /// is neither healthy nor destroyed and keeps the quest open.
    /// </summary>
    private static sbyte checkHealthy(List<Building> buildings, int amount)
    {
        int count = buildings.Count;
        if (count == 0)
        {
            return Failed;
        }

        int healthy = 0;
        int destroyed = 0;
        foreach (Building bu in buildings)
        {
            healthy += bu.Life >= bu.BuType.Levels[bu.Upg].Life ? 1 : 0;
            destroyed += bu.Life <= 0 ? 1 : 0;
        }

        if (isEnough(healthy, count, amount))
        {
            return Met;
        }

        // Mirrors the early failure of checkEvacuated: of 4 buildings with an amount of 75, one
        // destroyed gives 25 and leaves hope, two give 50, which is above 25, and fail.
        bool hopeless = amount == 0 ? destroyed == count : destroyed * 100 / count > 100 - amount;
        return hopeless ? Failed : Open;
    }
}
