/*
 * Looks up the one component of a type on an object and settles what happens when there is none or
 * a surplus. The lookups go through KeepFirst, which keeps the first, destroys the others and
 * tells how many there were. GetComponentOnce hands a fault back as data, CheckedGetComponentOnce
 * logs that fault, and CheckedGetComponentOnceRequired logs on its own and adds nothing.
 */
namespace com.stonecrow.ember.utils;

/// <summary>What happens when the component is missing: whether one is added, and whether that is a fault.</summary>
public enum GetterComponentOption : byte { NotNecessarily, Required, RequiredButWithoutAdding, StrictlyRequired }

public sealed record GetterComponentOnceResultError(string Message, SceneObject SceneObject);

public readonly record struct GetterComponentOnceResult<T>(T? Component, GetterComponentOnceResultError? Error);

public static partial class EmberUtils
{
    /// <summary>The object's one component of that type; surplus ones are destroyed and reported.</summary>
    public static GetterComponentOnceResult<T> GetComponentOnce<T>(SceneObject target, GetterComponentOption option)
        where T : SceneComponent
    {
        var found = KeepFirst<T>(target, out var count);
        if (found != null)
            return new(found, count > 1 ? new($"Multiple components {typeof(T).Name} ({count})", target) : null);
        // Required adds without a report, StrictlyRequired adds and reports,
        // RequiredButWithoutAdding reports and yields null, NotNecessarily does neither.
        var adds = option is GetterComponentOption.Required or GetterComponentOption.StrictlyRequired;
        var isFault = option is GetterComponentOption.RequiredButWithoutAdding or GetterComponentOption.StrictlyRequired;
        return new(adds ? target.AddComponent<T>() : null, isFault ? new($"Component {typeof(T).Name} is not found", target) : null);
    }

    public static T? CheckedGetComponentOnce<T>(SceneObject target, GetterComponentOption option, string errorPrefix)
        where T : SceneComponent
    {
        var result = GetComponentOnce<T>(target, option);
        if (result.Error != null)
            ReportComponentFault(target, errorPrefix, $"{result.Error.Message} (gameObjectName='{target.Name}')");
        return result.Component;
    }

    public static T? CheckedGetComponentOnceRequired<T>(SceneObject target, string errorPrefix)
        where T : SceneComponent
    {
        var found = KeepFirst<T>(target, out var count);
        // Count is the number before the surplus was destroyed, so the first component is still
        // returned after this report.
        if (count > 1)
            ReportComponentFault(target, errorPrefix, $"Multiple components {typeof(T).Name} (count={count}, gameObjectName='{target.Name}')");
        else if (count == 0)
            ReportComponentFault(target, errorPrefix, $"Component {typeof(T).Name} is not found (gameObjectName='{target.Name}')");
        return found;
    }

    private static T? KeepFirst<T>(SceneObject target, out int count)
        where T : SceneComponent
    {
        var components = Scratch<T>.Found;
        target.GetComponents(components);
        count = components.Count;
        // With three found, indices 1 and 2 are destroyed while count stays 3 for the message.
        for (var i = 1; i < count; i++)
            SceneObject.Destroy(components[i]);
        var first = count > 0 ? components[0] : null;
        // The list is static, so it is emptied to keep no component reachable after the lookup.
        components.Clear();
        return first;
    }

    private static void ReportComponentFault(SceneObject target, string prefix, string message) =>
        SCDebug.ErrorContext(prefix + "::" + message, prefix + "::Error while getting component", target);

    /// <summary>Every muzzle flash looks its settings up: the search allocates nothing.</summary>
    private static class Scratch<T>
    {
        /// <summary>
        /// Statics of a generic class exist once per T, so callers for the same T share this list
        /// and must not overlap.
        /// </summary>
        public static readonly List<T> Found = [];
    }
}
