/*
 * Goes through a battle's weapon, unit and building records and throws a ContentException at the
 * first figure that breaks a rule, naming the JSON file, the record and what was expected.
 * Check(BattleTypes) is the way in: it takes weapons, then units, then buildings, and hands each
 * record to the overload for its type. Units and buildings share one map of weapon owners, so a
 * claim on a weapon holds across both. The records themselves are left unchanged.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.content;

/// <summary>Refuses figures with which a battle would hang, fail or quietly do nothing.</summary>
internal static class TypeRules
{
    private const int WallType = BuildingType.BU_TYPE_WALL;

    public static void Check(BattleTypes types)
    {
        foreach (var weapon in types.Weapons.Values)
            Check(weapon);
        var owners = new Dictionary<WeaponType, int>();
        foreach (var unit in types.Units.Values)
            Check(unit, owners);
        // One set for all buildings: a level id has to be unique among them all, not just within
        // its own building.
        var levels = new HashSet<int>();
        foreach (var building in types.Buildings.Values)
            Check(building, owners, levels);
    }

    private static void Check(WeaponType weapon)
    {
        var place = $"record {weapon.Id}";
        // With ShotStart 2, ShotInt 3 and ShotCount 4 the last shot falls at 2 + 3 * 3 = 11, so
        // RoundLen has to be 12 or more.
        var lastShot = weapon.ShotStart + weapon.ShotInt * (weapon.ShotCount - 1);
        Require(weapon.ShotCount > 0 && weapon.ShotInt > 0, "weapons.json", place, "ShotCount and ShotInt above 0");
        Require(weapon.RoundLen > lastShot && weapon.RoundLen <= 127, "weapons.json", place,
            $"a RoundLen from {lastShot + 1} to 127");
        // Testing Velocity first keeps a zero out of the division.
        Require(weapon.Velocity > 0 && weapon.Distance / weapon.Velocity < 250, "weapons.json", place,
            "a Velocity that covers the Distance in less than 250 ticks");
        Require(weapon.Visual != null, "weapons.json", place, "a Visual");
    }

    private static void Check(UnitType unit, Dictionary<WeaponType, int> owners)
    {
        var place = $"record {unit.Id}";
        Require(unit.Life > 0 && unit.TimeTrain > 0 && unit.Create_count > 0, "units.json", place,
            "Life, TimeTrain and Create_count above 0");
        // The pattern fails for a null list too, so the loop below can rely on it.
        Require(unit.States is { Count: 1 or 2 }, "units.json", place, "one state, or two");
        foreach (var state in unit.States)
        {
            Require(state.Speed is >= 1 and <= 20 && state.Rotate > 0, "units.json", place,
                "a Speed from 1 to 20 and a Rotate above 0 in every state");
            Require(state.Accelerate > 0 || unit.Type is UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER,
                "units.json", place, "an Accelerate above 0 in every state: without one a unit stops in its first step");
            foreach (var weapon in state.Weapons ?? [])
                Own(weapon, unit.Id, owners, "units.json", place);
        }
    }

    private static void Check(BuildingType building, Dictionary<WeaponType, int> owners, HashSet<int> levels)
    {
        var place = $"record {building.Id}";
        Require(building.W > 0 && building.H > 0 && building.Levels is { Count: > 0 }, "buildings.json", place,
            "W, H and at least one level");
        // Compares two truths, from left to right: both have to hold or neither.
        Require(building.Type == WallType == (building.Id % 100 == BuildingType.BU_ID_WALL), "buildings.json", place,
            $"the wall, and nothing else, to have the number {BuildingType.BU_ID_WALL}");
        foreach (var level in building.Levels)
        {
            Require(levels.Add(level.Id), "buildings.json", place, $"a level id that no other level has, not {level.Id}");
            Require(level.Id % 100 > 4 || building.Type == BuildingType.BU_TYPE_HQ, "buildings.json", place,
                "a level id above 4: the first ones belong to the headquarters");
            Require(level.Life > 0 && level.Regen > 0 && level.TimeConstr is > 0 and <= short.MaxValue, "buildings.json", place,
                "Life, Regen and TimeConstr above 0");
            Require(building.Type != WallType || level.Life <= short.MaxValue, "buildings.json", place,
                $"a wall's Life up to {short.MaxValue}");
            // The negated id keeps building 7, as -7, apart from unit 7, while levels of one
            // building may share a weapon.
            foreach (var weapon in level.Weapons)
                Own(weapon, -building.Id, owners, "buildings.json", place);
        }
    }

    private static void Own(WeaponType weapon, int owner, Dictionary<WeaponType, int> owners, string file, string place)
    {
        // TryAdd leaves an earlier owner in place, so the first record to name a weapon keeps it
        // and a second one with another id fails below.
        owners.TryAdd(weapon, owner);
        Require(owners[weapon] == owner, file, place, $"a weapon of its own: {weapon.Id} belongs to another record");
    }

    private static void Require(bool met, string file, string place, string expected)
    {
        if (!met)
            throw new ContentException(file, place, "expected " + expected);
    }
}
