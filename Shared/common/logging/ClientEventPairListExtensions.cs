/*
 * Searches a parameter list from its start by the text of the key, so an enumeration constant and
 * a string of the same name find the same pair.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.common.logging;

/// <summary>Finds parameters by name. The first of several with the same name counts.</summary>
public static class ClientEventPairListExtensions
{
    public static bool TryGetPairValue(this IList<ClientEventPair> list, object key, out string value)
    {
        var name = key.ToString();
        foreach (var pair in list)
        {
            // The comparison is case-sensitive, unlike the one in
            // EmberDebugHelpers.ParameterContains.
            if (pair.Key != name)
                continue;
            value = pair.Value;
            return true;
        }
        value = null;
        return false;
    }

    public static string GetPairValue(this IList<ClientEventPair> list, object key) =>
        list.TryGetPairValue(key, out var value) ? value : throw new ArgumentException("The key is not find (key=" + key + ")");

    /// <summary>
    /// The default stands in only for an absent name, not for a pair whose value is empty.
    /// </summary>
    public static string GetPairValueSafe(this IList<ClientEventPair> list, object key, string defaultValue) =>
        list.TryGetPairValue(key, out var value) ? value : defaultValue;
}
