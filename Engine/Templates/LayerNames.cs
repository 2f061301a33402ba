/*
 * Reads the layer list once, on construction, into a map from name to number; lines without a
 * valid number are logged and skipped, and a name listed twice keeps its last number.
 */
using System.IO;

namespace Engine;

/// <summary>The names of <c>content/layers.txt</c>: a number from 0 to 31 and a name a line.</summary>
internal sealed class LayerNames
{
    readonly Dictionary<string, int> numbers = [];

    public LayerNames(string contentFolder)
    {
        foreach ((string number, string name, string place) in NamedValues.Read(Path.Combine(contentFolder, "layers.txt")))
        {
            if (int.TryParse(number, out int layer) && layer is >= 0 and < 32)
                numbers[name] = layer;
            else
                EngineLog.Write(LogKind.Error, $"{place}: expected a number from 0 to 31 before '{name}'.");
        }
    }

    public IEnumerable<string> Names => numbers.Keys;

    /// <summary>
    /// Null stands for an unknown name, because 0 is a valid layer.
    /// </summary>
    public int? Find(string name) => numbers.TryGetValue(name, out int number) ? number : null;
}
