/*
 * Reports null tests that miss a destroyed engine object. For each compilation Initialize makes
 * one EngineTypes and registers four checks that share it. Access, coalescing and patterns go
 * through Check, which reports ENG001 if the tested value's static type is an engine object.
 * Comparisons go their own way and report ENG002 where the type is an interface or type parameter
 * that may conceal one.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Engine.Analyzer;

/// <summary>A destroyed engine object equals null only by its own operator; this forbids all tests for null that go around it.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class MissingObjectAnalyzer : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor pastOperator = new("ENG001", "Test for null that a destroyed object passes",
        "'{0}' takes a destroyed {1} for a living one; compare with == null", "Engine", DiagnosticSeverity.Error, true);

    static readonly DiagnosticDescriptor hiddenObject = new("ENG002", "Test for null of what may be a destroyed object",
        "'{0}' may hold a destroyed object, which == doesn't see here; use EngineObject.IsMissing", "Engine", DiagnosticSeverity.Error, true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [pastOperator, hiddenObject];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        // Checks may run side by side, which works because they are static and keep nothing
        // between calls.
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(start =>
        {
            // A compilation that doesn't know the engine's base type gets no checks at all.
            if (start.Compilation.GetTypeByMetadataName("Engine.EngineObject") is not { } engineObject)
                return;
            var types = new EngineTypes(start.Compilation, engineObject);
            start.RegisterOperationAction(c => CheckAccess(c, types), OperationKind.ConditionalAccess);
            start.RegisterOperationAction(c => CheckCoalesce(c, types), OperationKind.Coalesce, OperationKind.CoalesceAssignment);
            start.RegisterOperationAction(c => CheckPattern(c, types), OperationKind.ConstantPattern, OperationKind.RecursivePattern);
            start.RegisterOperationAction(c => CheckComparison(c, types), OperationKind.Binary);
        });
    }

    static void CheckAccess(OperationAnalysisContext context, EngineTypes types) =>
        Check(context, types, ((IConditionalAccessOperation)context.Operation).Operation.Type, "?.");

    static void CheckCoalesce(OperationAnalysisContext context, EngineTypes types)
    {
        // The two forms are separate operations without a common operand property: "??" tests its
        // Value, "??=" its Target.
        if (context.Operation is ICoalesceOperation coalesce)
            Check(context, types, coalesce.Value.Type, "??");
        else
            Check(context, types, ((ICoalesceAssignmentOperation)context.Operation).Target.Type, "??=");
    }

    static void CheckPattern(OperationAnalysisContext context, EngineTypes types)
    {
        var pattern = (IPatternOperation)context.Operation;
        // Also meets "is not null", as the constant pattern lies within the negation. A recursive
        // pattern counts only if it tests nothing but null: "is { }" does, while one with a
        // property or a narrower type asks for more and passes.
        if (pattern is IConstantPatternOperation { Value.ConstantValue: { HasValue: true, Value: null } })
            Check(context, types, pattern.InputType, "is null");
        else if (pattern is IRecursivePatternOperation { PropertySubpatterns.IsEmpty: true, DeconstructionSubpatterns.IsEmpty: true } whole
            && SymbolEqualityComparer.Default.Equals(whole.MatchedType, whole.InputType))
            Check(context, types, pattern.InputType, "is { }");
    }

    static void Check(OperationAnalysisContext context, EngineTypes types, ITypeSymbol? type, string how)
    {
        // A null type is no engine object, so type isn't null past this test.
        if (types.IsEngineObject(type))
            context.ReportDiagnostic(Diagnostic.Create(pastOperator, context.Operation.Syntax.GetLocation(), how, type!.Name));
    }

    static void CheckComparison(OperationAnalysisContext context, EngineTypes types)
    {
        var comparison = (IBinaryOperation)context.Operation;
        // An operator method means that a type's own == runs, as it does for engine objects; only
        // the built-in comparison is of interest here.
        if (comparison.OperatorKind is not (BinaryOperatorKind.Equals or BinaryOperatorKind.NotEquals) || comparison.OperatorMethod != null)
            return;
        // Comparing an interface with null converts the operand to object, and that type would
        // tell nothing. Without the implicit conversion the declared type shows again.
        IOperation left = Inner(comparison.LeftOperand), right = Inner(comparison.RightOperand);
        // Null may stand on either side. With null on both, the left one remains, has no type and
        // isn't reported.
        IOperation? other = IsNull(right) ? left : IsNull(left) ? right : null;
        if (other != null && types.MayHideEngineObject(other.Type))
            context.ReportDiagnostic(Diagnostic.Create(hiddenObject, comparison.Syntax.GetLocation(), other.Syntax));
    }

    /// <summary>
    /// HasValue must be tested too, since an operand that is no constant also has a null Value.
    /// </summary>
    static bool IsNull(IOperation operation) => operation.ConstantValue is { HasValue: true, Value: null };

    /// <summary>
    /// Takes off one implicit conversion; a cast written in the source stays and its type counts.
    /// </summary>
    static IOperation Inner(IOperation operation) =>
        operation is IConversionOperation { IsImplicit: true } conversion ? conversion.Operand : operation;
}
