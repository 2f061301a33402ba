namespace Engine;

/// <summary>A field of a component that is filled from its template before any hook runs.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FromTemplateAttribute : Attribute
{
    public bool Optional { get; set; }
    public string? Name { get; set; }
}
