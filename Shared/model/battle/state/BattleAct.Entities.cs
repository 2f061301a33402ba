namespace com.stonecrow.vyr.entities.battle;

/// <summary>The rules of a battle as a whole: its tick, its digest, its missions and its end.</summary>
public static partial class BattleAct
{
    internal const int TypesOfFraction = 100;

    /// <summary>Finds a side's unit, building or mine type; ids below 100 are relative to its faction.</summary>
    /// <exception cref="KeyNotFoundException">Nobody has such a type.</exception>
    public static T getEntity<T>(Battle battle, OrderedDictionary<int, T> map, int typeId, BattleSide side)
        where T : Prototype
    {
        int id = absoluteId(map, typeId, side);
        return map.TryGetValue(ownKey(battle, id, side), out T type) ? type : (Prototype)battle.AllUnitType[id] as T;
    }

    /// <summary>As <see cref="getEntity"/>, but absent when nobody has such a type.</summary>
    public static T getEntityOrNull<T>(Battle battle, OrderedDictionary<int, T> map, int typeId, BattleSide side)
        where T : Prototype
    {
        int id = absoluteId(map, typeId, side);
        if (map.TryGetValue(ownKey(battle, id, side), out T type))
        {
            return type;
        }

        return battle.AllUnitType.TryGetValue(id, out UnitType unType) ? (Prototype)unType as T : null;
    }

    private static int absoluteId(object map, int typeId, BattleSide side) =>
        typeId < TypesOfFraction && map != side.MineTypes ? typeId + (side.Fract.Id - 1) * TypesOfFraction : typeId;

    private static int ownKey(Battle battle, int id, BattleSide side) =>
        id < Battle.TYPE_ID_DIAP && battle.FeaturesForSnapshot ? id + side.Id * Battle.TYPE_ID_DIAP : id;
}
