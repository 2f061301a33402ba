/*
 * Sends saboteurs against buildings that are grouped in sets, which several units may share.
 * tryToImplode picks a building, checkImplosion confirms that it still stands, and
 * approachBuilding claims it and spends the energy. The claim is Building.ImplosionUn: while it is
 * set, tryToImplode passes the building over, so whatever gives a building up has to clear it.
 * Sets are linked from units and from their side, and a set that runs out of buildings or units
 * has to leave the side's list too.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <remarks>A unit that has never been ordered to charge a building has no implosion sets at all.</remarks>
public static partial class UnitAct
{
    /// <summary>
    /// The comparison with it is strict, so a building at a distance of 999 or more is not chosen.
    /// </summary>
    private const int FarthestBuilding = 999;

    /// <summary>A saboteur goes for the nearest building of its sets on which nobody works.</summary>
    public static void tryToImplode(Battle battle, Unit un)
    {
        Building nearest = null;
        ImplosionSet nearestSet = null;
        int least = FarthestBuilding;
        for (int i = 0; un.ImplosionSets != null && i < un.ImplosionSets.Count; i++)
        {
            foreach (Building bu in un.ImplosionSets[i].Buildings)
            {
                int distance = CheckAndCalc.calcDistance(battle, un.X - bu.X, un.Y - bu.Y);
                if (bu.ImplosionUn == null && distance < least)
                {
                    nearest = bu;
                    nearestSet = un.ImplosionSets[i];
                    least = distance;
                }
            }
        }

        if (nearest == null)
        {
            return;
        }

        un.ImplosionCurr = nearest;
        un.ImplosionSetCurr = nearestSet;
        // The search doesn't look at Life, so the choice may have fallen already. It is then taken
        // out of its set, and a later call can find the next one. The loop over the buildings has
        // ended here, so the list may change.
        if (checkImplosion(battle, un))
        {
            approachBuilding(battle, un, nearest);
        }
    }

    /// <summary>Whether the saboteur's building still stands; otherwise it stops.</summary>
    public static bool checkImplosion(Battle battle, Unit un)
    {
        if (un.ImplosionCurr.Life > 0)
        {
            return true;
        }

        // Reads both fields, so they are cleared after it.
        removeImplosionFromSet(battle, un.Side, un.ImplosionSetCurr, un.ImplosionCurr);
        un.ImplosionSetCurr = null;
        un.ImplosionCurr = null;
        if (!hasImplosionSets(un))
        {
            setUnTask(battle, un, Unit.TASK_WAIT);
        }

        PathAct.cleanPath(battle, un, -1);
        setUnObjXY(battle, un, un.X, un.Y);
        return false;
    }

    /// <summary>The unit stops charging buildings. Those that nobody else is to charge are no longer marked.</summary>
    public static void clearImplosionTask(Battle battle, Unit un)
    {
        setUnTask(battle, un, Unit.TASK_WAIT);
        if (un.ImplosionCurr != null)
        {
            // This has to come before the loop, which sets the building to none if the unit was
            // the last of the set. If another unit remains, the building stays marked and can be
            // claimed again.
            setImplosion(un.ImplosionCurr, Building.IMPLOSION_MARKED);
            un.ImplosionCurr = null;
        }

        un.ImplosionSetCurr = null;
        un.TaskUntilTick = -1;
        for (int i = 0; un.ImplosionSets != null && i < un.ImplosionSets.Count; i++)
        {
            ImplosionSet set = un.ImplosionSets[i];
            set.Units.Remove(un);
            if (set.Units.Count > 0)
            {
                continue;
            }

            foreach (Building bu in set.Buildings)
            {
                setImplosion(bu, Building.IMPLOSION_NONE);
            }

            un.Side.ImplosionSets?.Remove(set);
        }
    }

    /// <summary>Takes a building out of its set. The last one ends the set for all its units.</summary>
    public static void removeImplosionFromSet(Battle battle, BattleSide side, ImplosionSet set, Building bu)
    {
        set.Buildings.Remove(bu);
        if (set.Buildings.Count > 0)
        {
            return;
        }

        foreach (Unit un in set.Units)
        {
            // Shortens the unit's own list, not set.Units, which is being enumerated.
            un.ImplosionSets?.Remove(set);
            if (!hasImplosionSets(un))
            {
                setUnTask(battle, un, Unit.TASK_WAIT);
            }
        }

        side.ImplosionSets?.Remove(set);
    }

    private static void approachBuilding(Battle battle, Unit un, Building bu)
    {
        PathAct.cleanPath(battle, un, -1);
        bu.ImplosionUn = un;
        Offset cell = CheckAndCalc.nearestCell(bu, un.X, un.Y);
        setUnObjXY(battle, un, cell.X, cell.Y);
        un.Energy -= un.stateType().EnWaste;
        // The due tick doesn't advance while energy is full, and energyRegenerate makes up for
        // every due tick it finds. With EnRegen 60 a point takes 10 ticks, so a due tick left 500
        // ticks behind would give back some 50 points at once.
        un.EnergyRegenNextTick = battle.GlobalTick + 1;
        if (un.Side == battle.OwnSide)
        {
            battle.CommandAdd.addCommandUnitEnergyChanged(un, un.Energy);
        }
    }

    private static void setImplosion(Building bu, sbyte stage)
    {
        bu.ImplosionUn = null;
        bu.ImplosionStage = stage;
    }

    private static bool hasImplosionSets(Unit un) => un.ImplosionSets is { Count: > 0 };
}
