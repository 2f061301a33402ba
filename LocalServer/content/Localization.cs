using System.IO;
using System.Security.Cryptography;
using com.stonecrow.common.network;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;

namespace LocalServer.Content;

/// <summary>The languages that players may choose, each with a file of its texts.</summary>
internal sealed class Localization
{
    public Localization(string contentFolder, BattleContent battle, List<LocaleLanguage> languages)
    {
        int[] ids = ReadIds(Path.Combine(contentFolder, "texts", "client-ids.txt"));
        foreach (var language in languages)
        {
            var file = CreateFile(language, ids, battle.ReadTexts(language.Code));
            Files.Add(file);
            Locales.Add(new VyrLocale(language.Id, language.Name, language.Code, [], "") { Resource = file.Info });
        }
    }

    public List<VyrLocale> Locales { get; } = [];

    public List<ResourceFile> Files { get; } = [];

    private static ResourceFile CreateFile(LocaleLanguage language, int[] ids, Dictionary<int, string> known)
    {
        var texts = new OrderedDictionary<int, string>(known);
        foreach (int id in ids)
            texts.TryAdd(id, id.ToString());
        byte[] bytes = ResourceFile.BytesOf(
            SerializationHelpers.SerializeObject(new LocalizationDictionary(texts), 64 * 1024, ResourceFile.GreatestSize));
        return new ResourceFile("LOCALE" + language.Id, bytes, Convert.ToHexString(SHA256.HashData(bytes)));
    }

    private static int[] ReadIds(string path)
    {
        var ids = new List<int>();
        foreach (string range in File.ReadLines(path).Where(line => !line.StartsWith("//")).SelectMany(line => line.Split(' ')))
        {
            string[] ends = range.Split('-');
            if (!int.TryParse(ends[0], out int first) || !int.TryParse(ends[^1], out int last))
                throw new ContentException(Path.GetFileName(path), range, "expected a number or two with a hyphen between");
            ids.AddRange(Enumerable.Range(first, last - first + 1));
        }
        return [.. ids];
    }
}
