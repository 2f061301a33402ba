namespace Engine;

/// <summary>
/// Clones copy the fields behind read-write properties of engine components, except those of delegates.
/// This marks a further field that belongs to the settings.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
internal sealed class SettingAttribute : Attribute;

/// <summary>A read-write property that starts fresh in a clone.</summary>
[AttributeUsage(AttributeTargets.Property)]
internal sealed class RunTimeAttribute : Attribute;
