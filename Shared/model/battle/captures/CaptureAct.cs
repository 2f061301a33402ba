namespace com.stonecrow.vyr.entities.battle;

/// <summary>What flags, check points and chests have in common: who is near enough to take them.</summary>
internal static class CaptureAct
{
    /// <summary>Ticks from one search for units to the next.</summary>
    private const int PresenceLength = Battle.CHEST_SEARCH_INTERVAL;

    private const int SideIds = 7;

    /// <summary>For every side the tick until which it is present: nobody is yet.</summary>
    public static int[] createPresence(Battle battle)
    {
        int[] presence = new int[SideIds];
        Array.Fill(presence, battle.GlobalTick - 1);
        return presence;
    }

    public static void putOnCell(Battle battle, Dynamic obj, int x, int y)
    {
        BattleCell cell = battle.Map.Cells[y][x];
        cell.Dynamic = obj;
        PathAct.cleanCellTotally(battle, cell);
    }

    /// <summary>
    /// Whether a unit is on land or, for things at sea, on or under water. Those of sides that play no part in the contest
    /// take nothing.
    /// </summary>
    public static bool isOfGround(Unit un, sbyte occupation) =>
        un.Side.Id < SideIds
        && (((occupation != BonusChest.OCCUPATION_LAND ? BonusChest.OCC_SEA : BonusChest.OCC_LAND) >> un.Occupation) & 1) != 0;

    /// <summary>Everything but aircraft takes things that stand within so many cells of it.</summary>
    public static bool isInReach(Battle battle, Unit un, int x, int y, int radius) =>
        un.Life > 0 && un.UnType.Category != UnitType.UNIT_CATEGORY_AIRCRAFT
        && CheckAndCalc.calcDistance(battle, un.XVisual - x * 100, un.YVisual - y * 100) <= radius * 100 + 50;

    /// <summary>How the own alliance sees a place now. An observer may turn to one that has never been there: what he was shown stays known.</summary>
    public static sbyte look(Battle battle, int x, int y, sbyte before)
    {
        sbyte visible = battle.visibility(battle.Alliances[battle.OwnSide.Alliance], x, y);
        return visible == Building.VISIBLE_FALSE && before != Building.VISIBLE_FALSE ? Building.VISIBLE_FOGGED : visible;
    }

    /// <summary>Extends the presence of a side until the next search. True when it is renewed now.</summary>
    public static bool extend(Battle battle, int[] active, Unit un, int x, int y)
    {
        int until = battle.GlobalTick + PresenceLength;
        if (active[un.Side.Id] == until || !FogAct.isSet(battle.Alliances[un.Alliance].Fog, x, y))
        {
            return false;
        }

        active[un.Side.Id] = until;
        return true;
    }

    /// <summary>The side with the lowest id that is present; absent when nobody is or alliances contend.</summary>
    public static BattleSide findCapturer(Battle battle, int[] active)
    {
        BattleSide first = null;
        for (int id = 0; id < active.Length; id++)
        {
            if (active[id] <= battle.GlobalTick || !battle.Sides.TryGetValue(id, out BattleSide side))
            {
                continue;
            }

            first ??= side;
            if (side.Alliance != first.Alliance)
            {
                return null;
            }
        }

        return first;
    }

    /// <summary>Counts something that a side has taken.</summary>
    public static void count(Battle battle, BattleSide side, sbyte what, sbyte type)
    {
        foreach (Counter counter in side.Counters.Values)
        {
            if (counter.BuUn == what && (counter.Type == Counter.TYPE_ANY || counter.Subtype == type))
            {
                BattleAct.counterInc(battle, counter, 1);
            }
        }
    }
}
