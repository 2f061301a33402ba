using System.Globalization;
using System.Reflection;
using com.stonecrow.common.logging;
using com.stonecrow.vyr.entities.tms;

namespace com.stonecrow.common.utils;

/// <summary>An operation that the server may trigger, under the names by which the server knows it.</summary>
public sealed record AllowedMethod(string Namespace, string ClassName, string MethodName, Delegate Operation)
{
    internal ParameterInfo[] Parameters { get; } = Operation.Method.GetParameters();

    internal string ClassFullName => string.IsNullOrEmpty(Namespace) ? ClassName : Namespace + "." + ClassName;

    /// <summary>Result, name and parameter types, with the class before the name if asked for.</summary>
    internal string GetMethodFullName(bool printType) =>
        Operation.Method.ReturnType.Name + " " + (printType ? ClassFullName + ":" : "") + MethodName
        + "(" + string.Join(", ", Parameters.Select(parameter => parameter.ParameterType.Name)) + ")";
}

/// <summary>
/// Runs what the server names in "namespace.class:method" with arguments given as texts. Nothing
/// outside the table is ever run; every failure is logged.
/// </summary>
public sealed class AllowedMethods(params AllowedMethod[] methods)
{
    private const string Prefix = "InvokeStaticMethod::";
    private const int TypesShownMax = 8;

    /// <summary>True when an allowed operation fitted the name and the arguments and ran without error.</summary>
    public bool Invoke(string methodRefName, IList<TMSMethodArgument> args)
    {
        methodRefName = methodRefName?.Trim();
        if (string.IsNullOrEmpty(methodRefName))
        {
            SCDebug.Error(Prefix + "Method name is null or empty");
            return false;
        }
        AllowedMethod method = null;
        try
        {
            if (!SplitMethodName(methodRefName, out var space, out var className, out var methodName))
                return Fail("Invalid method name", "methodName='" + methodRefName + "'");
            SCDebug.Debug(Prefix + "methodRefName='" + methodRefName + "', args=" + ArrayUtils.toStringObjects(args));

            method = GetMethod(space, className, methodName, args?.Count ?? 0);
            if (method == null || !ConvertArguments(method, args, out var values))
                return false;
            method.Operation.Method.Invoke(method.Operation.Target, BindingFlags.DoNotWrapExceptions, null, values, null);
            return true;
        }
        catch (Exception error)
        {
            return Fail("Invoke method exception",
                "methodName='" + methodRefName + "', method='" + (method?.GetMethodFullName(true) ?? "null") + "', args=" + ArrayUtils.toStringObjects(args),
                error);
        }
    }

    internal static bool SplitMethodName(string methodRefName, out string space, out string className, out string methodName)
    {
        space = className = methodName = null;
        var colon = methodRefName.LastIndexOf(':');
        if (colon < 0)
            return false;
        var dot = methodRefName.LastIndexOf('.', colon);
        space = dot < 0 ? "" : methodRefName[..dot].Trim();
        className = methodRefName[(dot + 1)..colon].Trim();
        methodName = methodRefName[(colon + 1)..].Trim();
        return true;
    }

    private AllowedMethod GetMethod(string space, string className, string methodName, int argumentCount)
    {
        var named = methods.Where(method => method.ClassName == className && (space == "" || method.Namespace == space)).ToList();
        var types = named.Select(method => method.ClassFullName).Distinct().ToList();
        if (types.Count != 1)
        {
            var where = "namespace='" + space + "', className='" + className + "', methodName='" + methodName + "', argumentCount=" + argumentCount;
            if (types.Count == 0)
                Fail("Type is not found", where);
            else
                Fail("Found too many types", where + ", foundTypes=" + ArrayUtils.toStringObjects(types.Take(TypesShownMax).ToList()));
            return null;
        }

        var found = named.Where(method => method.MethodName == methodName && method.Parameters.Length == argumentCount).ToList();
        if (found.Count == 1)
            return found[0];
        var what = "type=" + types[0] + ", methodName='" + methodName + "', argumentCount=" + argumentCount;
        if (found.Count == 0)
            Fail("Method is not found", what);
        else
            Fail("Was found two suitable method", what + ", method0=" + found[1].GetMethodFullName(false) + ", method1=" + found[0].GetMethodFullName(false));
        return null;
    }

    private static bool ConvertArguments(AllowedMethod method, IList<TMSMethodArgument> args, out object[] values)
    {
        values = new object[method.Parameters.Length];
        for (var i = 0; i < values.Length; i++)
        {
            if (args[i] == null)
                return Fail("Argument is null", "method='" + method.GetMethodFullName(true) + "', args=" + ArrayUtils.toStringObjects(args));
            if (!ConvertArgumentValue(method, method.Parameters[i].ParameterType, i, args[i], out values[i]))
                return false;
        }
        return true;
    }

    private static bool ConvertArgumentValue(AllowedMethod method, Type type, int index, TMSMethodArgument argument, out object value)
    {
        const string notConvertible = "Failed to convert the value of the argument";
        value = null;
        var where = "method='" + method.GetMethodFullName(true) + "', parameterType[" + index + "]=" + type.Name;
        try
        {
            if (ConvertPrimitiveArgumentValue(type, argument, out value))
                return true;
            var elementType = ElementTypeOf(type);
            if (elementType == null || !IsPrimitive(elementType))
                return Fail("Type of the method argument is not supported", where);
            var texts = GetListArgument(argument);
            if (texts == null)
                return true;

            var elements = Array.CreateInstance(elementType, texts.Length);
            for (var i = 0; i < texts.Length; i++)
            {
                try
                {
                    ConvertPrimitiveArgumentValue(elementType, new TMSMethodPrimitiveArgument { Value = texts[i] }, out var element);
                    elements.SetValue(element, i);
                }
                catch (ConvertMethodArgumentException)
                {
                    return Fail(notConvertible,
                        where + ", elementType=" + elementType.Name + ", argument=" + argument + ", arrayElement[" + i + "]='" + texts[i] + "'");
                }
            }
            value = type.IsArray ? elements : Activator.CreateInstance(type, [elements]);
            return true;
        }
        catch (ConvertMethodArgumentException)
        {
            return Fail(notConvertible, where + ", argument=" + argument);
        }
        catch (Exception error)
        {
            return Fail("Unhandled exception during convert the value of the argument", where + ", argument=" + argument, error);
        }
    }

    private static bool ConvertPrimitiveArgumentValue(Type type, TMSMethodArgument argument, out object value)
    {
        value = null;
        if (!IsPrimitive(type))
            return false;
        var text = (argument as TMSMethodPrimitiveArgument ?? throw new ConvertMethodArgumentException()).Value;
        if (type == typeof(string))
        {
            value = text;
            return true;
        }
        if (string.IsNullOrEmpty(text))
            throw new ConvertMethodArgumentException();
        if (type.IsEnum)
            return Enum.TryParse(type, text, out value) ? true : throw new ConvertMethodArgumentException();
        try
        {
            value = Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
            return true;
        }
        catch (FormatException)
        {
            throw new ConvertMethodArgumentException();
        }
    }

    private static string[] GetListArgument(TMSMethodArgument argument) =>
        (argument as TMSMethodListArgument ?? throw new ConvertMethodArgumentException()).Values;

    private static Type ElementTypeOf(Type type)
    {
        if (type.IsSZArray)
            return type.GetElementType();
        return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;
    }

    private static bool IsPrimitive(Type type) =>
        type == typeof(string) || Type.GetTypeCode(type) is >= TypeCode.Boolean and <= TypeCode.Double;

    private static bool Fail(string messageShort, string details, Exception error = null)
    {
        messageShort = Prefix + messageShort;
        var message = messageShort + " (" + details + ")";
        if (error == null)
            SCDebug.Error(message, messageShort);
        else
            SCDebug.Exception(message, messageShort, error);
        return false;
    }

    private sealed class ConvertMethodArgumentException : Exception
    {
    }
}
