/*
 * Collects parameters as pairs of name, text and type code. The public Add overloads let the key's
 * enumeration fix the kind of value, turn the key into its name and hand over to private overloads
 * with a string key. Those write the value as text, in the invariant culture where a culture
 * matters, and end in the one that creates the pair. Values known only as objects are sorted at
 * run time by a table of types. Names may repeat, since nothing here checks for duplicates.
 */
using System.Globalization;
using System.Text;
using com.stonecrow.common.utils;
using com.stonecrow.extensions;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.common.logging;

/// <summary>
/// Named, typed parameters of a log entry, an error or an event, in the order in which they were added.
/// Names come from the enumerations, one for each kind of value.
/// </summary>
public class ClientEventPairList(int capacity = 0) : List<ClientEventPair>(capacity + 1)
{
    /// <summary>
    /// Looked up by exact type, so an enumeration value isn't found under its underlying integer
    /// and counts as text.
    /// </summary>
    private static readonly Dictionary<Type, int> typesOfValues = new()
    {
        [typeof(string)] = ClientEventPair.TYPE_STRING,
        [typeof(sbyte)] = ClientEventPair.TYPE_INTEGER,
        [typeof(byte)] = ClientEventPair.TYPE_INTEGER,
        [typeof(short)] = ClientEventPair.TYPE_INTEGER,
        [typeof(ushort)] = ClientEventPair.TYPE_INTEGER,
        [typeof(int)] = ClientEventPair.TYPE_INTEGER,
        [typeof(uint)] = ClientEventPair.TYPE_INTEGER,
        [typeof(long)] = ClientEventPair.TYPE_INTEGER,
        [typeof(ulong)] = ClientEventPair.TYPE_INTEGER,
        [typeof(float)] = ClientEventPair.TYPE_DOUBLE,
        [typeof(double)] = ClientEventPair.TYPE_DOUBLE,
        [typeof(decimal)] = ClientEventPair.TYPE_DOUBLE,
        [typeof(DateTime)] = ClientEventPair.TYPE_DATE,
        [typeof(bool)] = ClientEventPair.TYPE_BOOLEAN,
    };

    /// <summary>The type code of a kind of value: text for every kind that has none of its own.</summary>
    public static int GetTypeByType(Type type) => typesOfValues.GetValueOrDefault(type, ClientEventPair.TYPE_STRING);

    public void Add(CEParamNameS key, string value) => Add(key.ToString(), value);

    public void Add(CEParamNameS key, Enum value) => Add(key.ToString(), value?.ToString());

    public void Add(CEParamNameS key, object value) => Add(key.ToString(), value);

    public void Add(CEParamNameI key, int value) => Add(key.ToString(), value);

    public void Add(CEParamNameI key, long value) => Add(key.ToString(), value);

    /// <summary>
    /// The cast picks the integer overload; without it the value would convert to double. Above
    /// long.MaxValue it wraps in an unchecked context, so ulong.MaxValue becomes -1.
    /// </summary>
    public void Add(CEParamNameI key, ulong value) => Add(key.ToString(), (long)value);

    public void Add(CEParamNameF key, double value) => Add(key.ToString(), value);

    public void Add(CEParamNameF key, decimal value) => Add(key.ToString(), (double)value);

    public void Add(CEParamNameD key, DateTime value) => Add(key.ToString(), value);

    public void Add(CEParamNameB key, bool value) => Add(key.ToString(), value);

    public override string ToString()
    {
        var text = new StringBuilder();
        foreach (var pair in this)
        {
            text.AppendDelimiter(", ").Append(pair.Key).Append('=');
            // Depends on the order of the type codes: a new code between these two would be
            // printed without quotes.
            if (pair.Type is >= ClientEventPair.TYPE_INTEGER and <= ClientEventPair.TYPE_BOOLEAN)
                text.Append(pair.Value);
            else
                text.Append('\'').Append(pair.ShownValue).Append('\'');
        }
        return text.ToString();
    }

    /// <summary>
    /// A null becomes the text "null", so the list can't tell the two apart afterwards.
    /// </summary>
    private void Add(string key, string value) =>
        Add(key, StringUtils.NormalizeStringLength(value ?? "null", EmberDebugHelpers.StringLengthMax), ClientEventPair.TYPE_STRING);

    private void Add(string key, long value) =>
        Add(key, value.ToString(CultureInfo.InvariantCulture), ClientEventPair.TYPE_INTEGER);

    private void Add(string key, double value) =>
        Add(key, value.ToString(CultureInfo.InvariantCulture), ClientEventPair.TYPE_DOUBLE);

    private void Add(string key, DateTime value) =>
        Add(key, Utils.SCToUniversalTime(value).ToString(ClientEventPair.DATE_PATTERN, CultureInfo.InvariantCulture), ClientEventPair.TYPE_DATE);

    private void Add(string key, bool value) => Add(key, value.ToString(), ClientEventPair.TYPE_BOOLEAN);

    private void Add(string key, object value)
    {
        // A null has no type to ask for, so it goes the way of text.
        switch (value == null ? ClientEventPair.TYPE_STRING : GetTypeByType(value.GetType()))
        {
            case ClientEventPair.TYPE_INTEGER:
                // Convert.ToInt64 throws for a ulong above long.MaxValue, hence the cast, which
                // treats it as the typed overload does.
                Add(key, value is ulong large ? (long)large : Convert.ToInt64(value, CultureInfo.InvariantCulture));
                break;
            case ClientEventPair.TYPE_DOUBLE:
                Add(key, Convert.ToDouble(value, CultureInfo.InvariantCulture));
                break;
            case ClientEventPair.TYPE_DATE:
                // The cast also selects the overload: passed on as an object, the value would come
                // back to this method without end.
                Add(key, (DateTime)value);
                break;
            case ClientEventPair.TYPE_BOOLEAN:
                Add(key, (bool)value);
                break;
            default:
                Add(key, value?.ToString());
                break;
        }
    }

    private void Add(string key, string value, int type) => Add(new ClientEventPair(key, value, type));
}
