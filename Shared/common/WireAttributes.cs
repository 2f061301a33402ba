namespace com.stonecrow;

/// <summary>The largest number of elements that a reader accepts for the marked collection.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CollectionMaxSizeAttribute(int size) : Attribute
{
    public int Size { get; } = size;
}

/// <summary>The marked property doesn't travel.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SerializationIgnoreAttribute : Attribute
{
}

/// <summary>Tools that compare two versions of the model pass over the marked member.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class ComplianceCheckIgnoreAttribute : Attribute
{
}

/// <summary>
/// The marked property travels under the given name. On an internal twin it lets the codecs
/// pass by a public accessor that does more than store.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class WireAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>The properties of the marked class travel in this order instead of that of their names.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class WireOrderAttribute(params string[] names) : Attribute
{
    public string[] Names { get; } = names;
}
