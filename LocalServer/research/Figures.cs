/*
 * Turns changed level ids into one message of figures for clients. Describe finds the type that
 * each level belongs to, gets a second set of types with the player's levels applied, and walks
 * both sets side by side. The plain entity says which one is meant, while the improved one
 * supplies the numbers, read by property name.
 */
using System.Reflection;
using com.stonecrow;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.messages.special;
using BattleTypes = com.stonecrow.vyr.content.BattleTypes;

namespace LocalServer.Research;

/// <summary>Tells clients what a player's levels make of his types. Always in full, so that it doesn't matter what the client had before.</summary>
internal sealed class Figures(BattleContent content)
{
    /// <param name="levels">All that he has.</param>
    /// <param name="changed">The levels whose owners are told of, whether he has them or not.</param>
    public ChangeEntityComplex Describe(IReadOnlySet<int> levels, IEnumerable<int> changed)
    {
        // A set, so that two changed levels of the same type describe it once.
        var owners = changed.Select(level => Upgrades.FindOwner(content.Types, level)).ToHashSet();
        // With no owners the message list stays empty, so improved types needn't be created.
        var types = owners.Count == 0 ? content.Types : content.CreateTypes(0, levels);
        return new ChangeEntityComplex
        {
            Messages = [.. owners.SelectMany(owner => owner is BuildingType building
                ? DescribeBuilding(building, types.Buildings[building.Id])
                : DescribeUnit((UnitType)owner, types.Units[owner.Id]))],
        };
    }

    private static IEnumerable<Message> DescribeUnit(UnitType plain, UnitType improved) =>
    [
        Describe(plain, improved, nameof(UnitType.Life), nameof(UnitType.Price), nameof(UnitType.Price_melee), nameof(UnitType.TimeTrain)),
        .. plain.States.Zip(improved.States).SelectMany(states => DescribeWeapons(states.First.Weapons, states.Second.Weapons)),
    ];

    /// <summary>
    /// Levels pair up by position, and each one's own figures go before those of its weapons.
    /// </summary>
    private static IEnumerable<Message> DescribeBuilding(BuildingType plain, BuildingType improved) => plain.Levels.Zip(improved.Levels).SelectMany(levels =>
        DescribeWeapons(levels.First.Weapons, levels.Second.Weapons).Prepend(Describe(levels.First, levels.Second, nameof(BuildingLevelType.Life),
            nameof(BuildingLevelType.Price), nameof(BuildingLevelType.Price_melee), nameof(BuildingLevelType.RepairPrice), nameof(BuildingLevelType.TimeConstr),
            nameof(BuildingLevelType.Available))));

    /// <summary>
    /// A missing list counts as empty, and Zip stops at the shorter one, so a weapon without a
    /// counterpart is left out.
    /// </summary>
    private static IEnumerable<Message> DescribeWeapons(List<WeaponType>? plain, List<WeaponType>? improved) => (plain ?? []).Zip(improved ?? [], (first, second) =>
        Describe(first, second, nameof(WeaponType.AccuracyStatic), nameof(WeaponType.DamageLight), nameof(WeaponType.DamageMedium),
            nameof(WeaponType.DamageHeavy), nameof(WeaponType.Dps)));

    private static Message Describe(Entity plain, Entity improved, params IEnumerable<string> properties) => new ChangeEntity(plain,
        new OrderedDictionary<string, int>(properties.Select(name => KeyValuePair.Create(name, ReadNumber(improved, name)))));

    /// <summary>
    /// The name has to be that of a public property, or the lookup fails here. Convert makes 0 of
    /// null and 1 of true, and rounds fractions, 2.5 to 2.
    /// </summary>
    private static int ReadNumber(Entity entity, string property) => Convert.ToInt32(entity.GetType().GetProperty(property)!.GetValue(entity));
}
