/*
 * Brings the units of a side's drops onto the map. beginDrop puts a drop into side.TroopsCute, and
 * dropTroopCute moves it on through advanceDrop, which finds a cell, waits out the pause, creates
 * one unit and counts down the first set in Units. If the drop is shot at or its zone is blocked,
 * dropTroopFast places the rest at once. Either way endDrop takes it off the list and settles its
 * picks. Picks can be shared between drops, so their completion depends on which drops are still
 * listed.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    /// <summary>
    /// In logic units, the width of one cell.
    /// </summary>
    private const int UnitSpacing = 100;

    /// <summary>Places at most one unit of every drop of a side. When a drop ends, those behind it wait for the next tick.</summary>
    public static void dropTroopCute(Battle battle, BattleSide side)
    {
        for (int i = 0; i < side.TroopsCute.Count; i++)
        {
            if (advanceDrop(battle, side, side.TroopsCute[i]))
            {
                // The ended drop has been removed from the list, so the index no longer points
                // where it did.
                return;
            }
        }
    }

    /// <summary>Announces a drop, which then places its units one by one.</summary>
    /// <param name="sets">They are copied, as the drop uses its own up.</param>
    internal static void beginDrop(Battle battle, BattleSide side, TroopCute t, IEnumerable<GAIUnitSet> sets)
    {
        foreach (GAIUnitSet set in sets)
        {
            t.Units.Add(set.cloneMe());
        }

        t.UnitsCreated = [];
        // With a pause set, the current tick lets the first unit come without waiting; isDelayed
        // starts pauses only from a negative value.
        t.NextTick = t.Innerdelay > 0 ? battle.GlobalTick : 0;
        side.TroopsCute.Add(t);
    }

    /// <summary>Places all that is left of a drop at once around the middle of its zone.</summary>
    public static void dropTroopFast(Battle battle, BattleSide side, TroopCute t)
    {
        // Whole cells, rounded down: X 10 with W 5 gives 12.
        int x = t.X + t.W / 2;
        int y = t.Y + t.H / 2;
        foreach (GAIUnitSet set in t.Units)
        {
            UnitType unType = BattleAct.getEntity(battle, side.UnTypes, set.Type, side);
            // Count holds what advanceDrop has left over, so units already placed are not created
            // again. A unit that can't be created is dropped from the count for good, as the drop
            // ends below.
            for (int i = 0; i < set.Count; i++)
            {
                Unit un = UnitAct.createUnit(battle, null, side, unType, x, y, true, t.Base, false, t.Orient, null);
                if (un != null)
                {
                    sendDropped(battle, un, t);
                    droppedUnitToPicks(battle, un, t);
                }
            }
        }

        endDrop(battle, side, t);
    }

    /// <summary>Offers a dropped unit to the picks of the mission that wait for units of the drop.</summary>
    public static void droppedUnitToPicks(Battle battle, Unit un, TroopCute t)
    {
        // The drop must still be in the TroopsCute of the unit's side. A full pick is removed from
        // the Picks of the listed drops, this one included, and i steps back to meet the entry
        // that moved up. If this drop were not listed, the pick would stay and be visited again
        // without end.
        for (int i = 0; i < t.Picks.Count; i++)
        {
            QuestDynamics picked = t.Picks[i];
            if (!GAIAct.isWanted(battle, picked.Pick, un))
            {
                continue;
            }

            picked.Units.Add(un);
            if (picked.Mark != null)
            {
                battle.CommandAdd.addCommandUnitMarkSet(un, picked.Mark.Type, picked.Mark.Color);
            }

            // An Amount below 1 sets no limit: such a pick goes on collecting until cuteEnded
            // completes it. With an Amount of 3, the third unit completes it and no drop offers it
            // more.
            if (picked.Pick.Amount >= 1 && picked.Units.Count >= picked.Pick.Amount)
            {
                picked.Incomplete = false;
                foreach (TroopCute drop in un.Side.TroopsCute)
                {
                    drop.Picks.Remove(picked);
                }

                i--;
            }
        }
    }

    /// <summary>Completes the picks of an ended drop that wait for no other one.</summary>
    public static void cuteEnded(Battle battle, BattleSide side, TroopCute tc)
    {
        // The drop has to be off the list before this call, or it would be found here itself and
        // its picks would stay incomplete.
        foreach (QuestDynamics picked in tc.Picks)
        {
            if (!side.TroopsCute.Exists(drop => drop.Picks.Contains(picked)))
            {
                picked.Incomplete = false;
            }
        }
    }

    /// <summary>Sets where the units of a building gather. A headquarters sets it for all buildings that train units on land.</summary>
    public static void calcRallyPoint(Battle battle, BattleSide side, Building bu, short x, short y)
    {
        if (bu.BuType.Type != BuildingType.BU_TYPE_HQ)
        {
            setRallyPoint(battle, bu, x, y);
            return;
        }

        foreach (Building other in side.Buildings)
        {
            // The headquarters gets the point itself only if its own level trains units. Shipyards
            // and silos keep theirs.
            if (other is { Life: > 0 } && other.BuType.Levels[other.Upg].Barracks is { Count: > 0 }
                && other.BuType.Type is not (BuildingType.BU_TYPE_SHIPYARD or BuildingType.BU_TYPE_NUCLEAR_SILO))
            {
                setRallyPoint(battle, other, x, y);
            }
        }
    }

    private static void setRallyPoint(Battle battle, Building bu, short x, short y)
    {
        bu.RallyX = x;
        bu.RallyY = y;
        battle.CommandAdd.addCommandBuildingRallyPoint(bu, x, y);
    }

    /// <summary>True when the drop has ended.</summary>
    private static bool advanceDrop(Battle battle, BattleSide side, TroopCute t)
    {
        // For a drop without a caravan, one placed unit with FlagShoot set is enough to bring in
        // all the others at once.
        if (t.Caravan == null && t.UnitsCreated.Exists(created => created.FlagShoot != 0))
        {
            dropTroopFast(battle, side, t);
            return true;
        }

        // Relies on a listed drop having at least one set, and on each set starting with a Count
        // of 1 or more, since a set is removed when its Count reaches exactly 0.
        GAIUnitSet set = t.Units[0];
        UnitType unType = BattleAct.getEntity(battle, side.UnTypes, set.Type, side);
        Offset? place = findDropCell(battle, t, unType, out bool blocked);
        if (place is not { } cell)
        {
            // Without a cell there are two cases: a blocked zone ends the drop by placing the rest
            // at once, while cells that are merely occupied leave it to try again on a later call.
            if (blocked)
            {
                dropTroopFast(battle, side, t);
            }

            return blocked;
        }

        // Asked only once a cell is found, because isDelayed forgets a pause that has run out.
        // Asked earlier, it would start a new pause although no unit was placed.
        if (isDelayed(battle, t))
        {
            return false;
        }

        GAICoordinate routeStart = t.Caravan?.Route.Coordinates[0];
        Unit un = UnitAct.createUnit(battle, null, side, unType, cell.X, cell.Y, true, t.Base, true, t.Orient, routeStart);
        if (un == null)
        {
            return false;
        }

        // The picks must see the unit before endDrop can remove the drop from the list.
        // UnitsCreated must know it too, so that later units can count on it to walk off.
        droppedUnitToPicks(battle, un, t);
        t.UnitsCreated.Add(un);
        sendDropped(battle, un, t);
        if (--set.Count == 0)
        {
            t.Units.RemoveAt(0);
            if (t.Units.Count == 0)
            {
                endDrop(battle, side, t);
                return true;
            }
        }

        if (side == battle.OwnSide)
        {
            un.ActionUntilTick = battle.GlobalTick + Battle.ACTION_SOUND_PERIOD;
        }

        return false;
    }

    /// <summary>A pause starts with the first attempt after a unit was placed.</summary>
    private static bool isDelayed(Battle battle, TroopCute t)
    {
        // NextTick below 0 means that no pause is running. With an Innerdelay of 20 and a unit
        // placed on tick 100, an attempt on 101 sets NextTick to 121; the attempt on 121 passes
        // and sets it back to -1.
        if (t.Innerdelay <= 0)
        {
            return false;
        }

        if (t.NextTick < 0)
        {
            t.NextTick = battle.GlobalTick + t.Innerdelay;
        }

        if (battle.GlobalTick < t.NextTick)
        {
            return true;
        }

        t.NextTick = -1;
        return false;
    }

    private static void sendDropped(Battle battle, Unit un, TroopCute t)
    {
        // A caravan takes precedence over a target. A negative Dx means no target, and the unit
        // then gets no order here; 0 is a valid column.
        if (t.Caravan != null)
        {
            cuteUnitToCaravan(battle, un, t.Caravan);
        }
        else if (t.Dx >= 0)
        {
            UnitAct.setUnObjXY(battle, un, t.Dx, t.Dy);
            if (battle.AlwaysDefend)
            {
                UnitAct.setDefend(battle, un, t.Dx, t.Dy);
            }
        }
    }

    private static void endDrop(Battle battle, BattleSide side, TroopCute t)
    {
        // The removal comes first because cuteEnded looks for other drops among those still
        // listed.
        side.TroopsCute.Remove(t);
        cuteEnded(battle, side, t);
    }

    /// <param name="blocked">No cell of the zone will come free by itself.</param>
    private static Offset? findDropCell(Battle battle, TroopCute t, UnitType unType, out bool blocked)
    {
        bool plane = unType.Type is UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER;
        // Stays true until one open cell is seen, so a zone with no width or height counts as
        // blocked.
        blocked = true;
        for (int x = t.X; x < t.X + t.W; x++)
        {
            for (int y = t.Y; y < t.Y + t.H; y++)
            {
                if (!isOpenForDrop(battle, t, unType, plane, x, y))
                {
                    continue;
                }

                blocked = false;
                // An open cell must also be free now. Planes skip the test for a free cell but not
                // the one for spacing.
                if ((plane || CheckAndCalc.isUnitFreeCell(battle, unType, x, y, false)) && !isCrowded(battle, unType, plane, x, y))
                {
                    return new Offset(x, y);
                }
            }
        }

        return null;
    }

    /// <summary>On the ground only units of the drop itself may be in the way: they walk off.</summary>
    private static bool isOpenForDrop(Battle battle, TroopCute t, UnitType unType, bool plane, int x, int y)
    {
        // Must come before the cell is read, as a zone may reach over the edge of the map.
        if (!CheckAndCalc.isInside(battle.Map, x, y))
        {
            return false;
        }

        if (plane || unType.Type == UnitType.UNIT_TYPE_HELICOPTER)
        {
            return true;
        }

        BattleCell cell = battle.Map.Cells[y][x];
        // Pass of the unit is a mask and Pass of the cell a bit number: a mask of 5 admits cells
        // with 0 and 2, but not 1. Then the cell must be empty or held by a unit of this drop,
        // directly or by its skirt.
        return ((unType.States[0].Pass >> cell.Pass) & 1) != 0 && cell.Dynamic switch
        {
            null => true,
            Unit un => t.UnitsCreated.Contains(un),
            Dummy { DynCategory: DynamicCategory.DYNAMIC_CATEGORY_SKIRT } skirt => t.UnitsCreated.Contains(skirt.Unit),
            _ => false,
        };
    }

    private static bool isCrowded(Battle battle, UnitType unType, bool plane, int x, int y)
    {
        bool helicopter = unType.Type == UnitType.UNIT_TYPE_HELICOPTER;
        bool corners = battle.FeaturesForPathfinding && !plane && !helicopter;
        // A unit on its way between cells can be too near although it belongs to a neighbour, so
        // the cells around are searched too. For cell 11, at 1100, a unit at 1030 in the same row
        // is 70 away and in the way; one standing at 1000 is not.
        for (int i = x - 1; i <= x + 1; i++)
        {
            for (int j = y - 1; j <= y + 1; j++)
            {
                if (!CheckAndCalc.isInside(battle.Map, i, j))
                {
                    continue;
                }

                BattleCell cell = battle.Map.Cells[j][i];
                var un = (helicopter ? cell.Air : cell.Dynamic) as Unit;
                // Of the nine cells, only those at or before x and y have their Crosscell looked
                // at: for cell 5, 5 these are the four with coordinates 4 and 5.
                if (corners && i <= x && j <= y && cell.Crosscell.Dynamic is Unit onCorner)
                {
                    un = onCorner;
                }

                if (un != null
                    && CheckAndCalc.calcDistance(battle, un.XLogic - x * 100, un.YLogic - y * 100) < UnitSpacing)
                {
                    return true;
                }
            }
        }

        return false;
    }
}
