/*
 * Finds a component's method by name and turns it into a delegate that is kept for later calls.
 * Call looks the delegate up through Find, which binds it at first use, and hands it to Run, which
 * logs exceptions. Binding prefers a direct delegate and falls back on slower reflection where the
 * signature doesn't allow one. The declared type of the value decides the match, not what it holds
 * at run time.
 */
using System.Reflection;

namespace Engine;

/// <summary>Stands for the value of a message that has none.</summary>
internal readonly struct NoValue;

/// <summary>Calls methods of components by name, whatever their access. Each is looked up once per class, name and kind of value.</summary>
internal static class Messages
{
    const BindingFlags AnyMethod = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>A missing method is no error; an exception is logged.</summary>
    public static void Call<TValue>(SceneComponent target, string method, TValue value)
    {
        if (Find<TValue>(target.GetType(), method) is { } call)
            Run(call, target, value);
    }

    /// <summary>
    /// An exception ends here, so a failing receiver can't stop a caller that has others to reach.
    /// </summary>
    public static void Run<TValue>(Action<SceneComponent, TValue> call, SceneComponent target, TValue value)
    {
        try
        {
            call(target, value);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, target);
        }
    }

    /// <summary>The method that takes such a value, or one of that name that takes nothing.</summary>
    public static Action<SceneComponent, TValue>? Find<TValue>(Type type, string method)
    {
        // A null result is stored as well, so a class without the method is searched just once.
        if (!Known<TValue>.Calls.TryGetValue((type, method), out Action<SceneComponent, TValue>? call))
            Known<TValue>.Calls[(type, method)] = call = Bind<TValue>(type, method);
        return call;
    }

    static Action<SceneComponent, TValue>? Bind<TValue>(Type type, string name)
    {
        // A method that takes the value wins over one without parameters, even if the latter is in
        // a more derived class.
        MethodInfo? method = FindMethod(type, name, typeof(TValue)) ?? FindMethod(type, name, null);
        if (method == null)
            return null;
        Type? parameter = method.GetParameters().FirstOrDefault()?.ParameterType;
        // A delegate can pass a string to a parameter of type object, but not an int, which must
        // be boxed first.
        bool needsBox = typeof(TValue).IsValueType && parameter != null && parameter != typeof(TValue);
        // An Action can't be bound to a method that returns something, so that goes through Invoke
        // too. DoNotWrapExceptions lets Run log the real error instead of a wrapper.
        if (needsBox || method.ReturnType != typeof(void))
            return (target, value) => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, parameter == null ? [] : [value], null);
        // The types are known only at run time, so the generic helper is closed over them by
        // reflection, once per binding; later calls go straight to the delegate.
        return (Action<SceneComponent, TValue>)typeof(Messages)
            .GetMethod(parameter == null ? nameof(WithoutValue) : nameof(WithValue), BindingFlags.Static | BindingFlags.NonPublic)!
            .MakeGenericMethod(method.DeclaringType!, typeof(TValue)).Invoke(null, [method])!;
    }

    static MethodInfo? FindMethod(Type type, string name, Type? value)
    {
        // Starts at the most derived class and stops before SceneComponent, whose own methods
        // can't be reached by message.
        for (Type? level = type; level != null && level != typeof(SceneComponent); level = level.BaseType)
            foreach (MethodInfo method in level.GetMethods(AnyMethod))
                if (method.Name == name && !method.IsGenericMethodDefinition && Takes(method.GetParameters(), value))
                    return method;
        return null;
    }

    /// <summary>
    /// NoValue matches no parameter, so such a message finds only methods that take nothing.
    /// </summary>
    static bool Takes(ParameterInfo[] parameters, Type? value) =>
        value == null ? parameters.Length == 0 : value != typeof(NoValue) && parameters.Length == 1 && parameters[0].ParameterType.IsAssignableFrom(value);

    static Action<SceneComponent, TValue> WithValue<TTarget, TValue>(MethodInfo method) where TTarget : SceneComponent
    {
        Action<TTarget, TValue> call = method.CreateDelegate<Action<TTarget, TValue>>();
        // The cast holds as long as the target is of the type that was given to Find, as Call
        // ensures.
        return (target, value) => call((TTarget)target, value);
    }

    static Action<SceneComponent, TValue> WithoutValue<TTarget, TValue>(MethodInfo method) where TTarget : SceneComponent
    {
        Action<TTarget> call = method.CreateDelegate<Action<TTarget>>();
        return (target, _) => call((TTarget)target);
    }

    /// <summary>
    /// A static generic class has its own table for each kind of value, so delegates are stored
    /// with their exact type and need no cast.
    /// </summary>
    static class Known<TValue>
    {
        public static readonly Dictionary<(Type, string), Action<SceneComponent, TValue>?> Calls = [];
    }
}
