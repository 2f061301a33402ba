using System.IO;

namespace Engine;

/// <summary>Small lists in text files: two words a line, lines that begin with // are left out.</summary>
internal static class NamedValues
{
    /// <summary>The place is file and line, for messages. A missing file is an empty list.</summary>
    public static IEnumerable<(string Name, string Value, string Place)> Read(string file)
    {
        if (!File.Exists(file))
            yield break;
        int number = 0;
        foreach (string line in File.ReadLines(file))
        {
            number++;
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || words[0].StartsWith("//"))
                continue;
            if (words.Length == 2)
                yield return (words[0], words[1], $"{file}:{number}");
            else
                EngineLog.Write(LogKind.Error, $"{file}:{number}: expected two words.");
        }
    }
}
