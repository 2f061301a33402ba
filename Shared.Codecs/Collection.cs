/*
 * Sorts a field's type into one of four collection shapes and picks out its element and key types,
 * or gives null when it is none of them.
 */
using Microsoft.CodeAnalysis;

namespace Shared.Codecs;

internal enum Shape
{
    Array,
    List,
    Set,
    Map,
}

internal sealed class Collection(ITypeSymbol type, Shape shape, ITypeSymbol element, ITypeSymbol? key)
{
    public ITypeSymbol Type { get; } = type;

    public Shape Shape { get; } = shape;

    /// <summary>The type of the elements, of a map's values.</summary>
    public ITypeSymbol Element { get; } = element;

    public ITypeSymbol? Key { get; } = key;

    public static Collection? Of(ITypeSymbol type)
    {
        // An int[][] is an array of int[]; an int[,] has rank 2 and ends as null.
        if (type is IArrayTypeSymbol { Rank: 1 } array)
        {
            return new Collection(type, Shape.Array, array.ElementType, null);
        }
        if (type is not INamedTypeSymbol { TypeArguments: { Length: > 0 } arguments })
        {
            return null;
        }
        // Only the simple name is compared. OrderedDictionary<int, string> gives the element
        // string and the key int.
        return type.Name switch
        {
            "List" => new Collection(type, Shape.List, arguments[0], null),
            "OrderedSet" => new Collection(type, Shape.Set, arguments[0], null),
            "OrderedDictionary" => new Collection(type, Shape.Map, arguments[1], arguments[0]),
            _ => null,
        };
    }
}
