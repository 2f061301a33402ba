/*
 * Turns each language's texts into a resource file that clients load by name, and lists a
 * VyrLocale beside it whose Resource is that file's Info, name and checksum included.
 */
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
            Add(language, ContentTexts.Load(contentFolder, language.Code));
    }

    public List<VyrLocale> Locales { get; } = [];

    public List<ResourceFile> Files { get; } = [];

    public void Add(LocaleLanguage language, LocalizationDictionary texts)
    {
        byte[] bytes = ResourceFile.BytesOf(SerializationHelpers.SerializeObject(texts, 64 * 1024, ResourceFile.GreatestSize));
        // The checksum is taken over the very bytes that are sent, so changed texts give another
        // one and clients load anew.
        var file = new ResourceFile("LOCALE" + language.Id, bytes, Convert.ToHexString(SHA256.HashData(bytes)));
        Files.Add(file);
        Locales.Add(new VyrLocale(language.Id, language.Name, language.Code, [], "") { Resource = file.Info });
    }
}
