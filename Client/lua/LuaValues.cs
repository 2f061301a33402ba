/*
 * Converts values between C# and Lua for one LuaEnv. Going out, ToLua picks by the runtime type of
 * the value and calls itself for whatever a container holds. Coming in, the type that the caller
 * wants decides: FromLua leads to TryFromLua, which splits by the kind of Lua value, and the
 * helpers for tables call FromLua again for nested values. List positions move by one on the way,
 * as Lua counts from 1. What is not copied passes through Binder, which shares this instance.
 */
using System.Globalization;
using System.Linq.Expressions;
using System.Text.Json.Nodes;
using Lua;

namespace com.stonecrow.vyr.lua;

/// <summary>
/// Carries values between the two languages. Numbers, enumerations, texts, lists and maps are copied; any other object of the
/// client travels as itself, and shows scripts only its exported members.
/// </summary>
internal sealed class LuaValues
{
    private readonly LuaEnv m_env;

    public LuaValues(LuaEnv env) => (m_env, Binder) = (env, new LuaBinder(this));

    public LuaBinder Binder { get; }

    public LuaValue ToLua(object? value) => value switch
    {
        null => LuaValue.Nil,
        bool flag => flag,
        string text => text,
        Enum or sbyte or byte or short or int or long or float or double => Convert.ToDouble(value, CultureInfo.InvariantCulture),
        ScriptFunction function => function.Value,
        ScriptTable table => table.Value,
        JsonNode json => LuaJson.ToLua(json),
        IDictionary map => ToTable(map.Keys.Cast<object>().Select(key => (ToLua(key), map[key]))),
        IList list => ToTable(list.Cast<object?>().Select((item, index) => ((LuaValue)(index + 1), item))),
        _ => Binder.Wrap(value),
    };

    public T? FromLua<T>(LuaValue value) => (T?)FromLua(value, typeof(T));

    /// <summary>
    /// Throws when the converted value doesn't fit the type; TryFromLua reports the same misfit as
    /// false. The conversions inside may still throw in both.
    /// </summary>
    public object? FromLua(LuaValue value, Type type) =>
        TryFromLua(value, type, out var result) ? result : throw new InvalidCastException($"A script gave a {value.Type} in place of a {type.Name}.");

    public bool TryFromLua(LuaValue value, Type type, out object? result)
    {
        // Nil must be settled before the check at the end, which refuses null. It succeeds for all
        // types: an int becomes 0, a string or an int? becomes null.
        if (value.Type == LuaValueType.Nil)
        {
            result = type.IsValueType ? Activator.CreateInstance(type) : null;
            return true;
        }
        result = value.Type switch
        {
            LuaValueType.Boolean => value.Read<bool>(),
            LuaValueType.String => type == typeof(Type) ? LuaExports.Find(value.Read<string>()) : value.Read<string>(),
            LuaValueType.Number => FromNumber(value.Read<double>(), type),
            LuaValueType.Function => FromFunction(new ScriptFunction(m_env, value), type),
            LuaValueType.Table => FromTable(value.Read<LuaTable>(), type),
            _ => LuaBinder.Unwrap(value),
        };
        // The helpers may return something other than what was asked for, such as a ScriptTable
        // where a string was wanted; this check turns that into a failure.
        return type.IsInstanceOfType(result);
    }

    /// <summary>
    /// A null value becomes nil, which in Lua means that the key has no entry; a null within a list
    /// therefore leaves a gap at its index.
    /// </summary>
    private LuaTable ToTable(IEnumerable<(LuaValue Key, object? Value)> entries)
    {
        var table = new LuaTable();
        foreach (var (key, value) in entries)
            table[key] = ToLua(value);
        return table;
    }

    private static object FromNumber(double number, Type type)
    {
        // The cast cuts off the fraction, so 2.9 gives the member with the value 2.
        if (type.IsEnum)
            return Enum.ToObject(type, (long)number);
        // ChangeType rounds to the nearest whole number for integer types, halves to the even one:
        // 2.5 gives 2 and 3.5 gives 4. It throws on a number beyond the type's range.
        if (type.IsPrimitive && type != typeof(bool))
            return Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
        // Without a numeric target, a whole number that fits becomes an int and others stay
        // double: 3.0 gives 3, while 2.5 and 3000000000 are kept.
        return number == (int)number ? (int)number : (object)number;
    }

    /// <summary>A script's function may stand for any callback.</summary>
    private static object FromFunction(ScriptFunction function, Type type)
    {
        // A target that is no concrete delegate type gets the ScriptFunction itself.
        if (!type.IsSubclassOf(typeof(MulticastDelegate)) || type.GetMethod("Invoke") is not { } signature)
            return function;
        // Builds a delegate with the exact signature that boxes its arguments into an object
        // array. For Func<int, bool> it amounts to x => function.Call<bool>(new object[] { x }).
        var parameters = Array.ConvertAll(signature.GetParameters(), parameter => Expression.Parameter(parameter.ParameterType));
        var arguments = Expression.NewArrayInit(typeof(object), parameters.Select(parameter => Expression.Convert(parameter, typeof(object))));
        Type[] result = signature.ReturnType == typeof(void) ? [] : [signature.ReturnType];
        // The length of result, 0 or 1, doubles as the number of generic parameters, and so picks
        // Call for void and Call<T> otherwise.
        var call = typeof(ScriptFunction).GetMethod(nameof(ScriptFunction.Call), result.Length, [typeof(object[])])!;
        var body = Expression.Call(Expression.Constant(function), result.Length == 0 ? call : call.MakeGenericMethod(result), arguments);
        return Expression.Lambda(type, body, parameters).Compile(preferInterpretation: true);
    }

    private object FromTable(LuaTable table, Type type)
    {
        if (type.IsAssignableTo(typeof(IDictionary)))
        {
            // The type needs a parameterless constructor and two generic arguments, key first.
            var map = (IDictionary)Activator.CreateInstance(type)!;
            foreach (var (key, value) in table)
                map[FromLua(key, type.GenericTypeArguments[0])!] = FromItem(value, type.GenericTypeArguments[1]);
            return map;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            for (var i = 1; i <= table.ArrayLength; i++)
                list.Add(FromItem(table[i], type.GenericTypeArguments[0]));
            return list;
        }
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, table.ArrayLength);
            // Index 0 of the array takes entry 1 of the table.
            for (var i = 0; i < array.Length; i++)
                array.SetValue(FromLua(table[i + 1], type.GetElementType()!), i);
            return array;
        }
        if (type == typeof(Vector2))
            return new Vector2(table["X"].Read<float>(), table["Y"].Read<float>());
        // The ScriptTable refers to the same Lua table, so later changes by the script show
        // through it; a record is a copy.
        return LuaExports.IsRecord(type) ? FillRecord(table, type) : new ScriptTable(m_env, table);
    }

    /// <summary>Tables within a copied table are copied too.</summary>
    private object? FromItem(LuaValue value, Type type) => type != typeof(object) || value.Type != LuaValueType.Table ? FromLua(value, type)
        : FromTable(value.Read<LuaTable>(), value.Read<LuaTable>().ArrayLength > 0 ? typeof(List<object?>) : typeof(Dictionary<string, object?>));

    private object FillRecord(LuaTable table, Type type)
    {
        var record = Activator.CreateInstance(type)!;
        // Names must match exactly, including case. A property that the table leaves out keeps
        // what the constructor gave it.
        foreach (var property in type.GetProperties().Where(property => table[property.Name].Type != LuaValueType.Nil))
            property.SetValue(record, FromLua(table[property.Name], property.PropertyType));
        return record;
    }
}
