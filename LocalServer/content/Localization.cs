using System.Security.Cryptography;
using com.stonecrow.common.network;
using com.stonecrow.vyr.content;

namespace LocalServer.Content;

/// <summary>The languages that players may choose, each with a file of its texts.</summary>
internal sealed class Localization
{
    public Localization(string contentFolder, List<LocaleLanguage> languages)
    {
        foreach (var language in languages)
        {
            var file = CreateFile(contentFolder, language);
            Files.Add(file);
            Locales.Add(new VyrLocale(language.Id, language.Name, language.Code, [], "") { Resource = file.Info });
        }
    }

    public List<VyrLocale> Locales { get; } = [];

    public List<ResourceFile> Files { get; } = [];

    private static ResourceFile CreateFile(string contentFolder, LocaleLanguage language)
    {
        byte[] bytes = ResourceFile.BytesOf(
            SerializationHelpers.SerializeObject(ContentTexts.Load(contentFolder, language.Code), 64 * 1024, ResourceFile.GreatestSize));
        return new ResourceFile("LOCALE" + language.Id, bytes, Convert.ToHexString(SHA256.HashData(bytes)));
    }
}
