/*
 * Writes collections as one line of text and allocates tables as arrays of arrays. The text
 * methods choose how a single element looks and leave the brackets, the commas and the missing
 * collection to Join; only toStringSize does without it, as it prints no elements. The
 * createRectangular methods differ just in the element type and share CreateRectangular. No state
 * is kept between calls.
 */
using System.Text;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.common;

/// <summary>
/// One-line texts of the collections that records hold, "null" for a missing one, and the jagged
/// arrays of the battle.
/// </summary>
public static class ArrayUtils
{
    public static string ToString(int[] array) => toStringListInt(array);

    public static string toStringListInt(ICollection<int> array) => Join(array, static (text, item) => text.Append(item));

    /// <summary>The texts between single quotes.</summary>
    public static string ToString(string[] array) => Join(array, static (text, item) => text.Append('\'').Append(item).Append('\''));

    /// <param name="onlyId">Prints identifiers in place of the whole records.</param>
    public static string ToString<T>(ICollection<T> entities, bool onlyId)
        where T : Entity =>
        onlyId
            ? Join(entities, static (text, item) => _ = item == null ? text.Append("null") : text.Append(item.Id))
            : toStringObjects(entities);

    /// <summary>
    /// A null element is printed as the word null, so the number of entries in the text still
    /// matches the collection.
    /// </summary>
    public static string toStringObjects<T>(ICollection<T> objects) =>
        Join(objects, static (text, item) => text.Append(item == null ? "null" : item.ToString()));

    /// <summary>
    /// Each value is quoted whatever it holds, as in [a='1', b='x'], unlike in toStringEventPair.
    /// </summary>
    public static string toStringPair(ICollection<Pair> pairs) =>
        Join(pairs, static (text, pair) => text.Append(pair.Key).Append("='").Append(pair.Value).Append('\''));

    /// <summary>Only the values of text parameters stand between quotes.</summary>
    public static string toStringEventPair(ICollection<ClientEventPair> pairs) => Join(pairs, static (text, pair) =>
    {
        // A text parameter gives name='x', one of another type level=3.
        var quote = pair.Type == ClientEventPair.TYPE_STRING ? "'" : "";
        text.Append(pair.Key).Append('=').Append(quote).Append(pair.Value).Append(quote);
    });

    /// <summary>
    /// A dictionary is itself a collection of key and value pairs, so Join can take it directly;
    /// the entries come in the order in which the map enumerates them.
    /// </summary>
    public static string toStringMap<TKey, TValue>(IDictionary<TKey, TValue> map) =>
        Join(map, static (text, pair) => text.Append(pair.Key).Append('=').Append(pair.Value));

    /// <summary>Names the keys by their identifiers.</summary>
    public static string toStringMapEntityKey<TKey, TValue>(IDictionary<TKey, TValue> map)
        where TKey : Entity =>
        Join(map, static (text, pair) => text.Append(pair.Key.Id).Append('=').Append(pair.Value));

    /// <summary>The identifiers of the keys with their counts, as [7:3, 12:1].</summary>
    public static string toStringCounts<TKey>(IDictionary<TKey, int> counts)
        where TKey : Entity =>
        Join(counts, static (text, pair) => text.Append(pair.Key.Id).Append(':').Append(pair.Value));

    /// <summary>Only the number of elements.</summary>
    public static string toStringSize<T>(ICollection<T> collection) => collection == null ? "null" : collection.Count.ToString();

    public static bool[][] createRectangularBooleanArray(int size1, int size2) => CreateRectangular<bool>(size1, size2);

    public static sbyte[][] createRectangularSByteArray(int size1, int size2) => CreateRectangular<sbyte>(size1, size2);

    public static short[][] createRectangularShortArray(int size1, int size2) => CreateRectangular<short>(size1, size2);

    public static int[][] createRectangularIntArray(int size1, int size2) => CreateRectangular<int>(size1, size2);

    /// <summary>
    /// For this and the other classes the cells start as null, and the caller has to fill them
    /// before using their members.
    /// </summary>
    public static Building[][] createRectangularBuildingArray(int size1, int size2) => CreateRectangular<Building>(size1, size2);

    public static Mine[][] createRectangularMineArray(int size1, int size2) => CreateRectangular<Mine>(size1, size2);

    public static Unit[][] createRectangularUnitArray(int size1, int size2) => CreateRectangular<Unit>(size1, size2);

    public static BattleCrosscell[][] createRectangularBattleCrosscellArray(int size1, int size2) => CreateRectangular<BattleCrosscell>(size1, size2);

    public static PathGoAroundCrossSwitchInfo[][] createRectangularGoAroundSwitchArray(int size1, int size2) =>
        CreateRectangular<PathGoAroundCrossSwitchInfo>(size1, size2);

    /// <summary>
    /// The first index picks the row, the second the cell: sizes 2 and 3 give two separate arrays
    /// of three default values. A size1 of 0 gives an empty table, a negative one throws.
    /// </summary>
    private static T[][] CreateRectangular<T>(int size1, int size2)
    {
        var rows = new T[size1][];
        for (var i = 0; i < size1; i++)
            rows[i] = new T[size2];
        return rows;
    }

    /// <summary>
    /// The elements 1 and 2 give "[1, 2]", an empty collection "[]" and a missing one "null", so
    /// the last two can be told apart in a log. The callback appends straight to the shared
    /// builder, which saves a string for each element.
    /// </summary>
    private static string Join<T>(ICollection<T> items, Action<StringBuilder, T> append)
    {
        if (items == null)
            return "null";
        var text = new StringBuilder("[");
        foreach (var item in items)
        {
            // The opening bracket alone has length 1, so a greater length means that an element
            // was written before.
            if (text.Length > 1)
                text.Append(", ");
            append(text, item);
        }
        return text.Append(']').ToString();
    }
}
