/*
 * Lets one process run a lambda in another. Write makes a JSON array of the method's metadata
 * token and its captured values, Run finds the method by that token, rebuilds its target and
 * invokes it, and ReadResult reads the answer back in the caller. A token holds for one build of
 * the module, so both processes have to run the same one.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Walks;

/// <summary>Carries a lambda to another process of this program: the number of its method, and the plain values that it has captured.</summary>
internal static class Deeds
{
    /// <summary>
    /// Tuples keep their values in fields, which would be left out otherwise.
    /// </summary>
    private static readonly JsonSerializerOptions Json = new() { IncludeFields = true };

    /// <summary>
    /// A null target stands for the walk, since the other process has its own.
    /// </summary>
    public static string Write(Delegate deed) =>
        new JsonArray(deed.Method.MetadataToken, deed.Target is null or Walk ? null : WriteCaptured(deed.Target)).ToJsonString();

    public static string Run(string deed, Walk walk)
    {
        var parts = JsonNode.Parse(deed)!;
        var method = typeof(Walk).Module.ResolveMethod(parts[0]!.GetValue<int>())!;
        object target = parts[1] is JsonObject captured ? ReadCaptured(method.DeclaringType!, captured, walk) : walk;
        // Exceptions of the deed come out as they are, without a TargetInvocationException around
        // them. A void method gives "null".
        return JsonSerializer.Serialize(method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, null, null), Json);
    }

    public static T ReadResult<T>(string result) => JsonSerializer.Deserialize<T>(result, Json)!;

    /// <summary>
    /// A captured variable that is neither plain nor a closure is left out, and has its default
    /// value on the other side.
    /// </summary>
    private static JsonObject WriteCaptured(object closure)
    {
        var values = new JsonObject();
        foreach (var field in FieldsOf(closure.GetType()))
        {
            if (IsClosure(field.FieldType) && field.GetValue(closure) is { } outer)
                values[field.Name] = WriteCaptured(outer);
            else if (IsPlain(field.FieldType))
                values[field.Name] = JsonSerializer.SerializeToNode(field.GetValue(closure), Json);
        }
        return values;
    }

    private static object ReadCaptured(Type type, JsonObject values, Walk walk)
    {
        object closure = Activator.CreateInstance(type)!;
        foreach (var field in FieldsOf(type))
        {
            // Captured references to the walk are replaced by the walk of this process.
            if (field.FieldType.IsInstanceOfType(walk))
                field.SetValue(closure, walk);
            else if (values[field.Name] is { } value)
                field.SetValue(closure,
                    IsClosure(field.FieldType) ? ReadCaptured(field.FieldType, value.AsObject(), walk) : value.Deserialize(field.FieldType, Json));
        }
        return closure;
    }

    private static FieldInfo[] FieldsOf(Type type) => type.GetFields(BindingFlags.Instance | BindingFlags.Public);

    private static bool IsClosure(Type type) => type.IsDefined(typeof(CompilerGeneratedAttribute));

    private static bool IsPlain(Type type) => type.IsValueType || type == typeof(string) ||
        (type.IsArray && IsPlain(type.GetElementType()!))
            || (typeof(IList).IsAssignableFrom(type) && type.IsGenericType && type.GenericTypeArguments.All(IsPlain));
}
