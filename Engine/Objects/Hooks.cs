using System.Reflection;

namespace Engine;

/// <summary>The hooks of a component; each is named like its method without "On".</summary>
[Flags]
internal enum Hooks
{
    Created = 1,
    Enabled = 2,
    FirstUpdate = 4,
    FixedUpdate = 8,
    Update = 16,
    LateUpdate = 32,
    CameraRendered = 64,
    DebugGui = 128,
    Disabled = 256,
    Destroyed = 512,
    AppPaused = 1024,
    AppQuit = 2048,
}

/// <summary>Which hooks a class overrides, so that only those are visited in each frame.</summary>
internal static class HookTable
{
    static readonly Dictionary<Type, Hooks> overridden = [];

    public static Hooks Of(Type type)
    {
        if (!overridden.TryGetValue(type, out Hooks hooks))
            overridden[type] = hooks = Find(type);
        return hooks;
    }

    static Hooks Find(Type type)
    {
        Hooks found = 0;
        foreach (Hooks hook in Enum.GetValues<Hooks>())
        {
            Type[] parameters = hook == Hooks.AppPaused ? [typeof(bool)] : [];
            if (type.GetMethod("On" + hook, BindingFlags.Instance | BindingFlags.NonPublic, parameters)!.DeclaringType != typeof(SceneComponent))
                found |= hook;
        }
        return found;
    }
}
