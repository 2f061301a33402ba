/*
 * Finds the concrete classes that travel and adds source to the compilation: one file of codecs
 * for each, and one file of tables for all. Read handles one class declaration, asks
 * TravellingType for kind and number and CodecWriter for the source; Initialize drops its nulls
 * and feeds both outputs. The tables get only the entries, so a change confined to codec source
 * doesn't write them again.
 */
using System.Collections.Immutable;
using System.Linq;
using System.Text;
using System.Threading;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Shared.Codecs;

/// <summary>Writes the codec pair of every travelling type and the tables of the registry.</summary>
[Generator]
public sealed class CodecGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var codecs = context.SyntaxProvider
            .CreateSyntaxProvider(static (node, _) => node is ClassDeclarationSyntax, Read)
            .Where(static codec => codec != null);

        context.RegisterSourceOutput(codecs, static (output, codec) =>
            output.AddSource(codec!.Name + "Codecs.g.cs", SourceText.From(codec.Source, Encoding.UTF8)));
        context.RegisterSourceOutput(codecs.Select(static (codec, _) => codec!.Entry).Collect(), static (output, entries) =>
            output.AddSource("CodecTables.g.cs", SourceText.From(RegistryWriter.Write(entries), Encoding.UTF8)));
    }

    private static Codec? Read(GeneratorSyntaxContext context, CancellationToken cancellation)
    {
        // A partial class has several declarations, and only the first counts: a second would add
        // the same file name again, which Roslyn refuses with an exception.
        if (context.SemanticModel.GetDeclaredSymbol(context.Node, cancellation) is not INamedTypeSymbol { IsAbstract: false } type
            || type.DeclaringSyntaxReferences[0].GetSyntax(cancellation) != context.Node
            || TravellingType.KindOf(type) is not { } kind)
        {
            return null;
        }
        var number = TravellingType.Number(type, kind == TypeKind.Message ? "Type" : "EntityType", context.SemanticModel.Compilation);
        return new Codec(new Entry(type.ToDisplayString(), type.Name, kind, number), CodecWriter.Write(type, kind));
    }

    /// <summary>
    /// Holds strings and numbers but no symbols, so equal results compare as equal and unchanged
    /// classes cause no new output.
    /// </summary>
    private sealed record Codec(Entry Entry, string Source)
    {
        public string Name => Entry.Name;
    }
}

/// <summary>A type as the registry knows it. Some objects have no number.</summary>
internal sealed record Entry(string FullName, string Name, TypeKind Kind, int? Number);
