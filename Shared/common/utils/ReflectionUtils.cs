using System.Reflection;

namespace com.stonecrow.common.utils;

public static class ReflectionUtils
{
    /// <summary>A method as log lines show it: type, name, and types and names of the parameters.</summary>
    public static string MethodGetFullName(MethodBase method)
    {
        var parameters = string.Join(", ", method.GetParameters().Select(parameter => parameter.ParameterType.Name + " " + parameter.Name));
        var type = method.DeclaringType == null ? "" : method.DeclaringType.FullName.Replace('+', '.') + ".";
        return type + method.Name + "(" + parameters + ")";
    }

    /// <summary>All values of an enumeration, in ascending order.</summary>
    public static List<int> GetEnumIntValues<T>()
        where T : struct, Enum =>
        Enum.GetValues<T>().Select(value => Convert.ToInt32(value)).Order().ToList();

    /// <summary>The selected fields of the type, then those that each base type declares.</summary>
    public static List<FieldInfo> GetAllFields(Type type, BindingFlags flags)
    {
        var fields = new List<FieldInfo>();
        for (; type != null; type = type.BaseType)
            fields.AddRange(type.GetFields(flags | BindingFlags.DeclaredOnly));
        return fields;
    }
}
