/*
 * Supplies the time of an error in UTC and adds parameters to a list under prefixed names,
 * skipping those without a name.
 */
using System.Text;
using com.stonecrow.extensions;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.common.logging;

public static class ErrorUtils
{
    public static DateTime GetErrorTime() => DateTime.UtcNow;

    /// <summary>Adds parameters with a prefix before their names. Without copying, their own names change too.</summary>
    public static void PutParameters(IList<ClientEventPair> parameters, IList<ClientEventPair> arguments, StringBuilder builder, string prefix, bool copy)
    {
        foreach (var argument in arguments)
        {
            if (string.IsNullOrEmpty(argument.Key))
                continue;
            // Without a copy both lists hold the same object, so a second call would put the
            // prefix before an already prefixed name.
            var pair = copy ? new ClientEventPair(argument.Key, argument.Value, argument.Type) : argument;
            // Clearing first lets one builder serve all names; whatever the caller had in it is
            // lost.
            pair.Key = builder.Clear().Append(prefix).AppendUpperCamelCase(argument.Key).ToString();
            parameters.Add(pair);
        }
    }
}
