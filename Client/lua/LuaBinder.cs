/*
 * Builds metatables through which Lua reaches C# members by reflection. LuaEnv makes one class
 * table for each exported type, for static members; Wrap gives an object a userdata whose
 * metatable holds the instance members of its runtime type. A script's access lands in __index or
 * __newindex, which finds the member by name, converts values through LuaValues and reads, writes
 * or calls. Which names exist is decided by LuaExports alone.
 */
using System.Reflection;
using Lua;

namespace com.stonecrow.vyr.lua;

/// <summary>
/// Shows the exported members of classes and objects to scripts: <c>Class.Method(…)</c>, <c>object:Method(…)</c>, properties and fields.
/// Any other name is an error at the script's line.
/// </summary>
internal sealed class LuaBinder(LuaValues values)
{
    /// <summary>
    /// One for each runtime type of wrapped objects, as building one searches the whole export
    /// table. Class tables have their own metatables and aren't kept here.
    /// </summary>
    private readonly Dictionary<Type, LuaTable> m_metatables = [];

    public LuaTable CreateClass(Type type) => new() { Metatable = CreateMetatable(type, BindingFlags.Static | BindingFlags.FlattenHierarchy) };

    /// <summary>
    /// Makes a new wrapper at each call, so the same object can reach a script twice as different
    /// userdata; __eq compares the targets to make up for that.
    /// </summary>
    public LuaValue Wrap(object target)
    {
        var type = target.GetType();
        if (!m_metatables.TryGetValue(type, out var metatable))
            m_metatables[type] = metatable = CreateMetatable(type, BindingFlags.Instance);
        return new LuaValue(new Wrapped(target) { Metatable = metatable });
    }

    /// <summary>
    /// Gives null for anything that isn't a wrapped object. A class table is such a value, and null
    /// is just the target that reflection expects for static members.
    /// </summary>
    public static object? Unwrap(LuaValue value) => value.TryRead<Wrapped>(out var wrapped) ? wrapped.Target : null;

    private LuaTable CreateMetatable(Type type, BindingFlags kind)
    {
        // A lookup answers an unknown name with an empty group instead of an error, which lets
        // Member raise its own message.
        var members = LuaExports.GetMembers(type, kind | BindingFlags.Public).ToLookup(member => member.Name);
        var methods = members.Where(named => named.First() is MethodInfo)
            .ToDictionary(named => named.Key, named => CreateMethod([.. named.Cast<MethodInfo>()]));
        MemberInfo Member(LuaValue name) =>
            members[name.ToString()].FirstOrDefault() ?? throw new MissingMemberException($"{type.Name} shows scripts no '{name}'.");

        // Class tables stay empty, since __newindex stores nothing in them; each access by name
        // therefore comes through these functions. With __metatable set, getmetatable yields false
        // and setmetatable refuses.
        return new LuaTable
        {
            ["__index"] = Function(arguments =>
                methods.TryGetValue(arguments[1].ToString(), out var method) ? method : Read(Member(arguments[1]), Unwrap(arguments[0]))),
            ["__newindex"] = Function(arguments => Write(Member(arguments[1]), Unwrap(arguments[0]), arguments[2])),
            ["__eq"] = Function(arguments => Equals(Unwrap(arguments[0]), Unwrap(arguments[1]))),
            ["__metatable"] = false,
        };
    }

    private LuaValue Read(MemberInfo member, object? target) =>
        member is FieldInfo field ? values.ToLua(field.GetValue(target)) : Invoke(((PropertyInfo)member).GetGetMethod()!, target, []);

    private LuaValue Write(MemberInfo member, object? target, LuaValue value)
    {
        if (member is PropertyInfo property && property.GetSetMethod() is { } setter)
            return Call([setter], target, [value]);
        // Constants, readonly fields and properties without a public setter end here.
        if (member is not FieldInfo { IsInitOnly: false, IsLiteral: false } field)
            throw new MissingMemberException($"{member.DeclaringType!.Name}.{member.Name} can only be read.");
        field.SetValue(target, values.FromLua(value, field.FieldType));
        return LuaValue.Nil;
    }

    /// <summary>
    /// The binding flags keep static and instance members apart, so the first overload speaks for
    /// them all. With a colon the object comes first: object:SetActive(true) arrives as two
    /// arguments, of which only true is matched to the parameters.
    /// </summary>
    private LuaFunction CreateMethod(MethodInfo[] overloads) => overloads[0].IsStatic
        ? Function(arguments => Call(overloads, null, arguments))
        : Function(arguments => Call(overloads, Unwrap(arguments.FirstOrDefault()), [.. arguments.Skip(1)]));

    /// <summary>The first overload that the arguments fit.</summary>
    private LuaValue Call(MethodInfo[] overloads, object? target, LuaValue[] arguments)
    {
        // The order of the overloads decides when several fit. An empty array counts as a fit, for
        // a method without parameters; null means none.
        foreach (var method in overloads)
            if (!method.ContainsGenericParameters && TryConvert(method.GetParameters(), arguments) is { } converted)
                return Invoke(method, target, converted);
        throw new ArgumentException($"The arguments don't fit {overloads[0].DeclaringType!.Name}.{overloads[0].Name}.");
    }

    private object?[]? TryConvert(ParameterInfo[] parameters, LuaValue[] arguments)
    {
        // Surplus arguments rule an overload out, although a Lua function would ignore them.
        if (arguments.Length > parameters.Length)
            return null;
        var converted = new object?[parameters.Length];
        for (var i = 0; i < parameters.Length; i++)
        {
            // A missing argument is allowed where the parameter has a default; reflection puts
            // that default in place of Type.Missing. With one argument for two parameters, the
            // second optional, the result is the converted argument and Type.Missing.
            if (i >= arguments.Length && parameters[i].HasDefaultValue)
                converted[i] = Type.Missing;
            else if (i >= arguments.Length || !values.TryFromLua(arguments[i], parameters[i].ParameterType, out converted[i]))
                return null;
        }
        return converted;
    }

    /// <summary>
    /// An exception from the method comes out as it is, without a TargetInvocationException around
    /// it.
    /// </summary>
    private LuaValue Invoke(MethodInfo method, object? target, object?[] arguments) =>
        values.ToLua(method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null));

    internal static LuaFunction Function(Func<LuaValue[], LuaValue> body) => new((context, _) => new(context.Return(body(context.Arguments.ToArray()))));

    private sealed class Wrapped(object target) : ILuaUserData
    {
        public object Target => target;

        public LuaTable? Metatable { get; set; }
    }
}
