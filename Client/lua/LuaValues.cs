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

    public T? FromLua<T>(LuaValue value) =>
        TryFromLua(value, typeof(T), out var result) ? (T?)result : throw new InvalidCastException($"A script gave a {value.Type} in place of a {typeof(T).Name}.");

    public bool TryFromLua(LuaValue value, Type type, out object? result)
    {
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
        return type.IsInstanceOfType(result);
    }

    private LuaTable ToTable(IEnumerable<(LuaValue Key, object? Value)> entries)
    {
        var table = new LuaTable();
        foreach (var (key, value) in entries)
            table[key] = ToLua(value);
        return table;
    }

    private static object FromNumber(double number, Type type)
    {
        if (type.IsEnum)
            return Enum.ToObject(type, (long)number);
        if (type.IsPrimitive && type != typeof(bool))
            return Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
        return number == (int)number ? (int)number : (object)number;
    }

    /// <summary>A script's function may stand for any callback without a result.</summary>
    private static object FromFunction(ScriptFunction function, Type type)
    {
        if (!type.IsSubclassOf(typeof(MulticastDelegate)) || type.GetMethod("Invoke") is not { } signature || signature.ReturnType != typeof(void))
            return function;
        var parameters = Array.ConvertAll(signature.GetParameters(), parameter => Expression.Parameter(parameter.ParameterType));
        var arguments = Expression.NewArrayInit(typeof(object), parameters.Select(parameter => Expression.Convert(parameter, typeof(object))));
        Action<object?[]> call = function.Call;
        return Expression.Lambda(type, Expression.Invoke(Expression.Constant(call), arguments), parameters).Compile(preferInterpretation: true);
    }

    private object FromTable(LuaTable table, Type type)
    {
        if (type.IsAssignableTo(typeof(IDictionary)))
        {
            var map = (IDictionary)Activator.CreateInstance(type)!;
            foreach (var (key, value) in table)
                map[Element(key, type.GenericTypeArguments[0])!] = Element(value, type.GenericTypeArguments[1]);
            return map;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            for (var i = 1; i <= table.ArrayLength; i++)
                list.Add(Element(table[i], type.GenericTypeArguments[0]));
            return list;
        }
        return LuaExports.IsRecord(type) ? FillRecord(table, type) : new ScriptTable(m_env, table);
    }

    private object FillRecord(LuaTable table, Type type)
    {
        var record = Activator.CreateInstance(type)!;
        foreach (var property in type.GetProperties().Where(property => table[property.Name].Type != LuaValueType.Nil))
            property.SetValue(record, Element(table[property.Name], property.PropertyType));
        return record;
    }

    private object? Element(LuaValue value, Type type) =>
        TryFromLua(value, type, out var result) ? result : throw new InvalidCastException($"A script's table holds a {value.Type} in place of a {type.Name}.");
}
