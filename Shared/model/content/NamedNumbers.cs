/*
 * Turns the words in JSON values into the numbers of model constants, before RecordBinder checks
 * and stores them. Each vocabulary is built by reflection from a class's public constants that
 * share a prefix, and a static table assigns vocabularies to pairs of record type and property
 * name. The binder asks Of for a property's vocabulary and, if there is one, passes the raw value
 * through Translate, which reports mistakes through the caller's fail function.
 */
using System.Reflection;
using System.Text.Json.Nodes;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.content;

/// <summary>
/// The words for a kind, a category or a set of bits in the content. They are the model's own constants:
/// <c>UNIT_TYPE_MINE_LAYER</c> is written "mine-layer". A set is a list of words.
/// </summary>
internal sealed class NamedNumbers
{
    /// <summary>
    /// Static fields are initialised from top to bottom, so these must stay above OfProperties;
    /// below it, the table would take up nulls and their properties would lose their words.
    /// </summary>
    private static readonly NamedNumbers UnitCategories = new(typeof(UnitType), "UNIT_CATEGORY_");
    private static readonly NamedNumbers Armor = new(typeof(BuildingLevelType), "ARMOR_TYPE_");
    private static readonly NamedNumbers Layers = new(typeof(Unit), "OCCUPATION_", isSet: true, shifts: true);

    private static readonly Dictionary<(Type, string), NamedNumbers> OfProperties = new()
    {
        [(typeof(UnitType), nameof(UnitType.Type))] = new(typeof(UnitType), "UNIT_TYPE_"),
        [(typeof(UnitType), nameof(UnitType.Category))] = UnitCategories,
        [(typeof(UnitType), nameof(UnitType.Spec))] = new(typeof(UnitType), "SPEC_"),
        [(typeof(UnitStateType), nameof(UnitStateType.ArmorType))] = Armor,
        [(typeof(UnitStateType), nameof(UnitStateType.Spec))] = new(typeof(UnitStateSpecType), "SPEC_", isSet: true),
        [(typeof(UnitStateType), nameof(UnitStateType.Pass))] = new(typeof(BattleCell), "PASS_", isSet: true, shifts: true),
        [(typeof(UnitStateType), nameof(UnitStateType.Occupation))] = new(typeof(Unit), "OCCUPATION_"),
        [(typeof(UnitStateType), nameof(UnitStateType.Vertical))] = new(typeof(UnitStateVerticalType), ""),
        [(typeof(BuildingType), nameof(BuildingType.Type))] = new(typeof(BuildingType), "BU_TYPE_"),
        [(typeof(BuildingType), nameof(BuildingType.Category))] = new(typeof(BuildingType), "BU_CATEGORY_"),
        [(typeof(BuildingLevelType), nameof(BuildingLevelType.ArmorType))] = Armor,
        [(typeof(WeaponType), nameof(WeaponType.Type))] = new(typeof(WeaponType), "SHELL_TYPE_"),
        [(typeof(WeaponType), nameof(WeaponType.Aiming))] = Layers,
        [(typeof(MineType), nameof(MineType.Category))] = UnitCategories,
        [(typeof(MineType), nameof(MineType.Detonate))] = new(typeof(UnitType), "UNIT_CATEGORY_", isSet: true, shifts: true),
        [(typeof(BoostType), nameof(BoostType.Category))] = new(typeof(BoostType), "CATEGORY_"),
        [(typeof(BoostType), nameof(BoostType.Act))] = new(typeof(BoostType), "ACT_"),
        [(typeof(FireType), nameof(FireType.BulletType))] = new(typeof(BulletEngineType), ""),
        [(typeof(MissionDescription), nameof(MissionDescription.Type))] = new(typeof(MissionDescription), "TYPE_"),
        [(typeof(MissionDescription), nameof(MissionDescription.Players))] = new(typeof(MissionPlayersConfiguration), "CONFIGURATION"),
    };

    private readonly OrderedDictionary<string, int> numbers = [];
    /// <summary>
    /// For a set, Translate joins the numbers of a list's words with OR: 1 and 8 give 9, an empty
    /// list gives 0. Otherwise a list becomes a list of numbers, one for each word.
    /// </summary>
    private readonly bool isSet;

    /// <param name="shifts">The constants are the numbers of the bits.</param>
    private NamedNumbers(Type owner, string prefix, bool isSet = false, bool shifts = false)
    {
        this.isSet = isSet;
        // Only compile-time constants declared on the owner itself count; an empty prefix lets in
        // every public one.
        foreach (var field in owner.GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral && field.Name.StartsWith(prefix)))
        {
            string name = field.Name[prefix.Length..].ToLowerInvariant().Replace('_', '-');
            int number = Convert.ToInt32(field.GetRawConstantValue());
            // With shifts, a constant n becomes bit n: 0 gives 1 and 3 gives 8.
            if (name is not ("count" or "unknown") && !name.StartsWith("for-"))
                numbers.Add(name, shifts ? 1 << number : number);
        }
    }

    /// <summary>
    /// Null for a property without words, whose value the binder then takes as it is. The record's
    /// type must match exactly; a derived one isn't found.
    /// </summary>
    public static NamedNumbers Of(Type record, string property) => OfProperties.GetValueOrDefault((record, property));

    /// <summary>The value with numbers in the place of its words.</summary>
    public JsonNode Translate(JsonNode value, Func<string, Exception> fail) => value switch
    {
        JsonArray words when isSet => words.Aggregate(0, (bits, word) => bits | Find(word, fail)),
        JsonArray words => new JsonArray([.. words.Select(word => (JsonNode)Find(word, fail))]),
        _ => Find(value, fail),
    };

    /// <summary>
    /// Words match exactly, in lower case. A bare number or null is refused too, even where the
    /// property itself could hold it.
    /// </summary>
    private int Find(JsonNode word, Func<string, Exception> fail) =>
        word is JsonValue value && value.TryGetValue(out string name) && numbers.TryGetValue(name, out int number)
            ? number
            : throw fail($"expected {(isSet ? "a list of" : "one of")} {string.Join(", ", numbers.Keys)}; found {word?.ToJsonString() ?? "nothing"}");
}
