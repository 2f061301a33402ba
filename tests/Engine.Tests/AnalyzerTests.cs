/*
 * Compiles a small game class in memory, with one statement put into its method, and runs
 * MissingObjectAnalyzer over it. The ids of the errors found, joined by spaces, must equal the
 * expected text, where an empty text means no error.
 */
using System.Collections.Immutable;
using System.IO;
using System.Threading;
using Engine.Analyzer;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Tests;

public sealed class AnalyzerTests
{
    /// <summary>
    /// The runtime lists the assemblies it was started with in this one string; they give the
    /// snippet both the base library and Engine.
    /// </summary>
    static readonly MetadataReference[] references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!)
        .Split(Path.PathSeparator).Select(file => (MetadataReference)MetadataReference.CreateFromFile(file)).ToArray();

    /// <summary>
    /// A destroyed object equals null only through the operator of its own type. ?., ?? and
    /// patterns go past that operator (ENG001), and so does == on an interface or a type parameter
    /// that is merely a class (ENG002). Light and TOwn have the operator, while strings, numbers
    /// and lists are no engine objects.
    /// </summary>
    [Theory]
    [InlineData("_ = light?.Name", "ENG001")]
    [InlineData("_ = light ?? other", "ENG001")]
    [InlineData("light ??= other", "ENG001")]
    [InlineData("_ = light is null", "ENG001")]
    [InlineData("_ = light is not null", "ENG001")]
    [InlineData("_ = light is { }", "ENG001")]
    [InlineData("_ = own?.Name", "ENG001")]
    [InlineData("_ = window == null", "ENG002")]
    [InlineData("_ = any != null", "ENG002")]
    [InlineData("_ = light == null || own != null", "")]
    [InlineData("_ = text?.Length ?? number ?? 0", "")]
    [InlineData("_ = list == null", "")]
    public async Task Tests_that_a_destroyed_object_passes_are_errors(string statement, string expected)
    {
        string source = $$"""
            using System.Collections.Generic; using Engine;
            interface IWindow { }
            class Window : SceneComponent, IWindow
            {
                void Test<TAny, TOwn>(Light light, Light other, IWindow window, TAny any, TOwn own, string text, int? number, IList<int> list)
                    where TAny : class where TOwn : SceneComponent
                { {{statement}}; }
            }
            """;
        CancellationToken stop = TestContext.Current.CancellationToken;
        CompilationWithAnalyzers compilation = CSharpCompilation.Create("Game", [CSharpSyntaxTree.ParseText(source, cancellationToken: stop)], references,
            new(OutputKind.DynamicallyLinkedLibrary)).WithAnalyzers([new MissingObjectAnalyzer()]);

        ImmutableArray<Diagnostic> found = await compilation.GetAllDiagnosticsAsync(stop);

        // Compiler errors are in this list too, so a statement that does not compile fails the
        // test; warnings are filtered out.
        Assert.Equal(expected, string.Join(' ', found.Where(d => d.Severity == DiagnosticSeverity.Error).Select(d => d.Id)));
    }
}
