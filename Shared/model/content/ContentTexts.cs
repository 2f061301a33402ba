/*
 * Merges the JSON files of one language folder into a single table from number to text, refusing a
 * number that occurs twice, even across files.
 */
using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.content;

/// <summary>The texts of each language, as writers keep them: by number, in several files.</summary>
public static class ContentTexts
{
    public static LocalizationDictionary Load(string contentFolder, string language) =>
        new(new OrderedDictionary<int, string>(Read(contentFolder, language)));

    internal static Dictionary<int, string> Read(string contentFolder, string language)
    {
        var texts = new Dictionary<int, string>();
        // The ordinal sort makes the reading order, and so the file blamed for a duplicate,
        // independent of the file system.
        foreach (var path in Directory.GetFiles(Path.Combine(contentFolder, "texts", language), "*.json").Order(StringComparer.Ordinal))
        {
            var name = Path.GetFileName(path);
            foreach (var (key, value) in RecordFile.Parse(path, name).AsObject())
            {
                // Keys collide as numbers, so "7" and "07" are duplicates.
                if (!int.TryParse(key, out var id) || !texts.TryAdd(id, value?.ToString()))
                    throw new ContentException(name, $"\"{key}\"", "expected the number of a text that has no other entry");
            }
        }

        return texts;
    }
}
