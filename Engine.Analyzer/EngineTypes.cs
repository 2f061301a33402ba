/*
 * Answers two questions for the analyzer: whether a static type is an engine object, and whether
 * it may conceal one. The first walks up the base types, the second looks in a set of interfaces
 * gathered from the compilation by Visit. That set is built at the first question that needs it
 * and then shared.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;

namespace Engine.Analyzer;

/// <summary>Which types of a compilation are engine objects, or may hold one.</summary>
sealed class EngineTypes
{
    readonly INamedTypeSymbol engineObject;
    /// <summary>
    /// Lazy runs the search once even when several threads ask together, as concurrent analysis
    /// may.
    /// </summary>
    readonly Lazy<HashSet<ISymbol>> interfaces;

    public EngineTypes(Compilation compilation, INamedTypeSymbol engineObject)
    {
        this.engineObject = engineObject;
        interfaces = new(() => FindInterfaces(compilation));
    }

    public bool IsEngineObject(ITypeSymbol? type)
    {
        // A type parameter is judged by its constraints, which may be type parameters themselves.
        if (type is ITypeParameterSymbol parameter)
            return parameter.ConstraintTypes.Any(IsEngineObject);
        for (; type != null; type = type.BaseType)
            if (SymbolEqualityComparer.Default.Equals(type, engineObject))
                return true;
        return false;
    }

    /// <summary>An interface that an engine object implements, or a type parameter that admits one.</summary>
    public bool MayHideEngineObject(ITypeSymbol? type)
    {
        // "where T : class" counts, a bare T doesn't. With constraint types, each of them must
        // admit an engine object.
        if (type is ITypeParameterSymbol parameter)
            return !IsEngineObject(parameter) && !parameter.HasValueTypeConstraint
                && (parameter.ConstraintTypes.IsEmpty ? parameter.HasReferenceTypeConstraint : parameter.ConstraintTypes.All(MayHideEngineObject));
        // The set holds original definitions, so a constructed interface must be reduced to its
        // own before the lookup.
        return type?.TypeKind == TypeKind.Interface && interfaces.Value.Contains(type.OriginalDefinition);
    }

    HashSet<ISymbol> FindInterfaces(Compilation compilation)
    {
        var found = new HashSet<ISymbol>(SymbolEqualityComparer.Default);
        Visit(compilation.Assembly.GlobalNamespace, found);
        foreach (IAssemblySymbol assembly in compilation.SourceModule.ReferencedAssemblySymbols)
            if (assembly.Name is "Engine" or "Client")
                Visit(assembly.GlobalNamespace, found);
        return found;
    }

    void Visit(INamespaceOrTypeSymbol place, HashSet<ISymbol> found)
    {
        // AllInterfaces also has those inherited from base types and other interfaces.
        if (place is INamedTypeSymbol type && IsEngineObject(type))
            foreach (INamedTypeSymbol implemented in type.AllInterfaces)
                found.Add(implemented.OriginalDefinition);
        // Members of a type include its nested types, so these are searched as well.
        foreach (ISymbol member in place.GetMembers())
            if (member is INamespaceOrTypeSymbol inner)
                Visit(inner, found);
    }
}
