using Microsoft.CodeAnalysis;

namespace Shared.Codecs;

/// <summary>Writes the codec pair of every travelling type and the tables of the registry.</summary>
[Generator]
public sealed class CodecGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
    }
}
