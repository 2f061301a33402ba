using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.content;

/// <summary>The texts of each language, as writers keep them: by number, in several files.</summary>
public static class ContentTexts
{
    /// <summary>All texts of a language. Those that the client asks for and nobody has written yet are their numbers.</summary>
    public static LocalizationDictionary Load(string contentFolder, string language)
    {
        var texts = new OrderedDictionary<int, string>(Read(contentFolder, language));
        foreach (int id in ReadIds(Path.Combine(contentFolder, "texts", "client-ids.txt")))
            texts.TryAdd(id, id.ToString());
        return new LocalizationDictionary(texts);
    }

    internal static Dictionary<int, string> Read(string contentFolder, string language)
    {
        var texts = new Dictionary<int, string>();
        foreach (var path in Directory.GetFiles(Path.Combine(contentFolder, "texts", language), "*.json").Order(StringComparer.Ordinal))
        {
            var name = Path.GetFileName(path);
            foreach (var (key, value) in RecordFile.Parse(path, name).AsObject())
            {
                if (!int.TryParse(key, out var id) || !texts.TryAdd(id, value?.ToString()))
                    throw new ContentException(name, $"\"{key}\"", "expected the number of a text that has no other entry");
            }
        }

        return texts;
    }

    private static IEnumerable<int> ReadIds(string path)
    {
        foreach (string range in File.ReadLines(path).Where(line => !line.StartsWith("//")).SelectMany(line => line.Split(' ')))
        {
            string[] ends = range.Split('-');
            if (!int.TryParse(ends[0], out int first) || !int.TryParse(ends[^1], out int last))
                throw new ContentException(Path.GetFileName(path), range, "expected a number or two with a hyphen between");
            for (int id = first; id <= last; id++)
                yield return id;
        }
    }
}
