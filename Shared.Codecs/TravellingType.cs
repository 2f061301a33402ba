/*
 * Reads from the compiler's symbols which types travel, under what number and with which fields.
 * KindOf comes first, since its answer decides which property the generator passes to Number.
 * Fields climbs from the type to its bases and puts every property through Read, which rejects it
 * or turns it into a Field. Nothing is kept between calls.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Shared.Codecs;

internal enum TypeKind
{
    Message,
    Entity,
    Object,
}

/// <summary>What the model's classes and attributes say about one type that travels.</summary>
internal static class TravellingType
{
    private const string Root = "com.stonecrow";

    /// <summary>The kind of a type that travels, abstract ones included, or null.</summary>
    public static TypeKind? KindOf(ITypeSymbol type)
    {
        // The bases are checked before the interfaces, because Entity is itself
        // StoneCrowSerializable and its descendants would otherwise count as plain objects.
        for (var level = type; level != null; level = level.BaseType)
        {
            if (Is(level, "Message", "com.stonecrow.vyr.messages"))
            {
                return TypeKind.Message;
            }
            if (Is(level, "Entity", Root))
            {
                return TypeKind.Entity;
            }
        }
        return type.AllInterfaces.Any(i => Is(i, "StoneCrowSerializable", Root)) ? TypeKind.Object : null;
    }

    public static bool Is(ITypeSymbol type, string name, string space) =>
        type.Name == name && type.ContainingNamespace?.ToDisplayString() == space;

    /// <summary>The fields of a type with those of its bases, in the order in which they travel.</summary>
    public static List<Field> Fields(INamedTypeSymbol type)
    {
        var fields = new Dictionary<string, Field>();
        for (var level = type; level != null; level = level.BaseType)
        {
            foreach (var property in level.GetMembers().OfType<IPropertySymbol>())
            {
                // The climb starts at the derived class, so its property wins over a base's of the
                // same wire name. Only a twin may displace one already found, and only one that is
                // no twin.
                if (Read(property) is { } field && (!fields.TryGetValue(field.Name, out var other) || field.Twin && !other.Twin))
                {
                    fields[field.Name] = field;
                }
            }
        }

        // A given order must use wire names: an unknown one throws, and a field left out of it
        // doesn't travel. Otherwise the order is ordinal, the same under every culture, with
        // "Zone" before "area".
        var order = Attribute(type, "WireOrderAttribute")?.ConstructorArguments[0].Values.Select(v => (string)v.Value!).ToList();
        return order == null
            ? fields.Values.OrderBy(field => field.Name, StringComparer.Ordinal).ToList()
            : order.Select(name => fields[name]).ToList();
    }

    /// <summary>The constant that the property gives: the number by which a type is known.</summary>
    public static int? Number(INamedTypeSymbol type, string property, Compilation compilation)
    {
        for (var level = type; level != null; level = level.BaseType)
        {
            var declaration = level.GetMembers(property).FirstOrDefault()?.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax();
            // An abstract declaration has no expression body, so the search goes on in the base.
            if (declaration is not PropertyDeclarationSyntax { ExpressionBody.Expression: { } expression })
            {
                continue;
            }
            // A plain 12 is read from the syntax; a named constant or -1 isn't a literal and needs
            // the semantic model, which gives null for what is no int constant.
            return expression is LiteralExpressionSyntax literal && literal.IsKind(SyntaxKind.NumericLiteralExpression)
                ? (int)literal.Token.Value!
                : compilation.GetSemanticModel(expression.SyntaxTree).GetConstantValue(expression).Value as int?;
        }
        return null;
    }

    private static Field? Read(IPropertySymbol property)
    {
        // Needing both accessors leaves out computed properties such as EntityType.
        if (property.IsStatic || property.IsIndexer || property.GetMethod == null || property.SetMethod == null)
        {
            return null;
        }
        if (property.Name == "Id" && Is(property.ContainingType, "Entity", Root))
        {
            return null;
        }

        var name = (string?)Attribute(property, "WireAttribute")?.ConstructorArguments[0].Value;
        // A wire name overrides all three tests, so even a private or ignored property travels
        // once it has one.
        if (name == null && (property.DeclaredAccessibility != Accessibility.Public
            || property.SetMethod.DeclaredAccessibility != Accessibility.Public
            || Attribute(property, "SerializationIgnoreAttribute") != null))
        {
            return null;
        }
        var limit = (int?)Attribute(property, "CollectionMaxSizeAttribute")?.ConstructorArguments[0].Value;
        return new Field(name ?? property.Name, property.Name, property.Type, limit ?? 10000, name != null);
    }

    private static AttributeData? Attribute(ISymbol symbol, string name) =>
        symbol.GetAttributes().FirstOrDefault(attribute => attribute.AttributeClass?.Name == name);
}

internal sealed class Field(string name, string property, ITypeSymbol type, int limit, bool twin)
{
    /// <summary>The name on the wire, which decides the field's place.</summary>
    public string Name { get; } = name;

    /// <summary>The property that codecs read and set.</summary>
    public string Property { get; } = property;

    public ITypeSymbol Type { get; } = type;

    /// <summary>
    /// Set to 10000 when no attribute gives it, also for fields that are no collections.
    /// </summary>
    public int Limit { get; } = limit;

    /// <summary>Takes the place of a public property of the same wire name.</summary>
    public bool Twin { get; } = twin;
}
