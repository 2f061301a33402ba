namespace com.stonecrow;

/// <summary>How a property appears in the log text of its record.</summary>
public enum TextKind
{
    /// <summary>Texts between quotes, records by their own text, collections item by item.</summary>
    Full,

    /// <summary>A text without quotes.</summary>
    Bare,

    /// <summary>Not at all.</summary>
    Hidden,

    /// <summary>Records by their identifier alone.</summary>
    Id,

    /// <summary>A player by class, name and identifier.</summary>
    Profile,

    /// <summary>A collection by the number of its elements.</summary>
    Size,
}

/// <summary>Changes how the marked property appears in the log text of its record.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class TextAttribute(TextKind kind = TextKind.Full) : Attribute
{
    public TextKind Kind { get; } = kind;

    /// <summary>Stands in place of the property's name.</summary>
    public string Label { get; set; }

    /// <summary>The value is named by the record's constant that begins so.</summary>
    public string Constants { get; set; }

    /// <summary>A longer text is cut.</summary>
    public int Length { get; set; } = int.MaxValue;

    /// <summary>The enumeration that names the value.</summary>
    public Type Names { get; set; }
}

/// <summary>The only properties, in this order, that the log text of the marked class shows of its own.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TextFieldsAttribute(params string[] names) : Attribute
{
    public string[] Names { get; } = names;
}

/// <summary>The log text of the marked class is not followed by that of its base class.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TextAloneAttribute : Attribute
{
}

/// <summary>The value of the marked property never appears in a log text.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SecretAttribute : Attribute
{
}
