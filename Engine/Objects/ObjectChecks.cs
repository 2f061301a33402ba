using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class ObjectChecks
{
    /// <summary>Names an object that may be missing or destroyed, if it is neither.</summary>
    public static bool IsAlive<T>(this T? target, [NotNullWhen(true)] out T? living) where T : EngineObject
    {
        living = target;
        return target != null;
    }
}
