using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

/// <summary>Checks what a mission script says. The first wrong value ends the check with a message that names it.</summary>
internal static class GAICheck
{
    /// <exception cref="StoneCrowGAIException">The value is wrong.</exception>
    public static void that(bool valid, string message, int value)
    {
        if (!valid)
        {
            throw new StoneCrowGAIException(message + value);
        }
    }

    public static void that(bool valid, string message)
    {
        if (!valid)
        {
            throw new StoneCrowGAIException(message);
        }
    }

    public static void present(Array list, string message) => that(list is { Length: > 0 }, message);

    /// <summary>A rectangle has to lie on the map.</summary>
    public static void place(Battle battle, int x, int y, int w = 1, int h = 1)
    {
        that(x >= 0, "Invalid (too few) x = ", x);
        that(x <= battle.Map.MapW - w, "Invalid (too much) x = ", x);
        that(y >= 0, "Invalid (too few) y = ", y);
        that(y <= battle.Map.MapH - h, "Invalid (too much) y = ", y);
    }

    public static BuildingType building(
        Battle battle, BattleSide side, int typeId, sbyte level, int x, int y, short angle)
    {
        BuildingType type = BattleAct.getEntityOrNull(battle, side.BuTypes, typeId, side);
        that(type != null, "Invalid building type = ", typeId);
        that(level >= 0 && level < type.Levels.Count, "Invalid building level = ", level);
        place(battle, x, y, type.W, type.H);
        that(angle is 0 or 90 or 180 or 270, "Invalid angle = ", angle);
        return type;
    }

    /// <summary>An absent list passes.</summary>
    public static void units(Battle battle, BattleSide side, GAIUnitSet[] sets)
    {
        foreach (GAIUnitSet set in sets ?? [])
        {
            set.verifyVariables(battle, side);
        }
    }

    public static void pick(sbyte id, sbyte type, int subtype, sbyte amount, sbyte baseNo, sbyte olds)
    {
        that(GAIAct.isPickSlot(id), "Invalid id = ", id);
        that(type >= 0, "Invalid type = ", type);
        that(subtype >= 0, "Invalid subtype = ", subtype);
        that(amount >= 0, "Invalid amount = ", amount);
        that(baseNo >= -1, "Invalid base = ", baseNo);
        that(olds is 0 or 1, "Invalid olds = ", olds);
    }

    /// <summary>Only the first bases of the opponent are known to live or to be dead.</summary>
    public static void condition(int condition, int amount) =>
        that(condition != QuestCondition.DESTROY_BASE || amount is >= 0 and < GAIInfo.BASES_ALIVE_COUNT, "Invalid amount = ", amount);

    public static void passing(Battle battle, int sideTo, sbyte baseFrom, sbyte baseTo)
    {
        that(battle.Sides.ContainsKey(sideTo), "Invalid side_to = ", sideTo);
        that(baseFrom >= 0, "Invalid base_from = ", baseFrom);
        that(baseTo >= 0, "Invalid base_to = ", baseTo);
    }

    /// <summary>A rectangle, or without a height a circle, that begins on the map.</summary>
    public static void area(Battle battle, int x, int y, int w, int h)
    {
        place(battle, x, y);
        that(w >= 1, "Invalid w = ", w);
        that(h >= 0, "Invalid h = ", h);
    }

    /// <summary>As <see cref="place"/>, for a rectangle to be filled.</summary>
    public static void rectangle(Battle battle, int x, int y, int w, int h)
    {
        that(x >= 0, "Invalid (too few) x = ", x);
        that(x + w <= battle.Map.MapW, $"Invalid (too much) x + w = {x} + {w} = ", x + w);
        that(y >= 0, "Invalid (too few) y = ", y);
        that(y + h <= battle.Map.MapH, $"Invalid (too much) y + h = {y} + {h} = ", y + h);
        that(w >= 1, "Invalid (too few) w = ", w);
        that(h >= 1, "Invalid (too few) h = ", h);
    }

    /// <summary>The side has to know every type of the list, which may be absent.</summary>
    public static void types<T>(Battle battle, BattleSide side, OrderedDictionary<int, T> known, int[] ids, string message)
        where T : Prototype
    {
        foreach (int id in ids ?? [])
        {
            that(BattleAct.getEntityOrNull(battle, known, id, side) != null, message, id);
        }
    }
}
