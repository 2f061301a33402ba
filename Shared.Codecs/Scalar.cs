using Microsoft.CodeAnalysis;

namespace Shared.Codecs;

/// <summary>A kind of value that always takes the same number of bytes.</summary>
internal readonly struct Scalar(string name, int size)
{
    /// <summary>The name of the operation that writes or reads it.</summary>
    public string Name { get; } = name;

    public int Size { get; } = size;

    public char SizeDigit => Size == 16 ? 'g' : (char)('0' + Size);

    public static Scalar? Of(ITypeSymbol type) => type.SpecialType switch
    {
        SpecialType.System_SByte => new Scalar("Byte", 1),
        SpecialType.System_Boolean => new Scalar("Boolean", 1),
        SpecialType.System_Int16 => new Scalar("Short", 2),
        SpecialType.System_Int32 => new Scalar("Int", 4),
        SpecialType.System_Int64 => new Scalar("Long", 8),
        SpecialType.System_Single => new Scalar("Float", 8),
        SpecialType.System_Double => new Scalar("Double", 16),
        SpecialType.System_DateTime => new Scalar("Date", 8),
        _ => null,
    };
}
