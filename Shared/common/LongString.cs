namespace com.stonecrow;

/// <summary>A text that may be longer than the 16-bit length of ordinary texts on the wire.</summary>
public sealed class LongString
{
    public LongString()
    {
    }

    public LongString(string value)
    {
        Value = value;
    }

    public string Value { get; }

    public override string ToString() => Value;

    public override bool Equals(object obj) => obj switch
    {
        null => Value == null,
        string text => text == Value,
        LongString other => other.Value == Value,
        _ => false,
    };

    public override int GetHashCode() => Value == null ? 0 : Value.GetHashCode();
}
