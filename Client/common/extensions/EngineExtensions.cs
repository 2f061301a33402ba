namespace com.stonecrow.extensions;

/// <summary>Texts for logs about objects of the engine. Destroyed ones count as missing.</summary>
public static class EngineExtensions
{
    private const string Null = "null";

    public static string ToEmberObjectNameNullable(this EngineObject? value) => value == null ? Null : value.Name;

    public static string ToEmberObjectNameNullable(this ClipState? value) => value == null || value.Clip == null ? Null : value.Name;

    /// <summary>The name of the object that carries the component.</summary>
    public static string ToEmberGameObjectNameNullable(this SceneComponent? value) => value == null ? Null : value.SceneObject.Name;
}
