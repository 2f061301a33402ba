namespace com.stonecrow.common.resources;

/// <summary>Assets that come with the program in another form than they are asked for.</summary>
public static class BuiltInAssets
{
    /// <summary>The game's rule for <see cref="Assets.Missing"/>.</summary>
    public static EngineObject? Make(string path, Type type)
    {
        if (type == typeof(TextAsset) && path.StartsWith(ClientConfigurationHelper.LocaleFilePrefix)
            && int.TryParse(path.AsSpan(ClientConfigurationHelper.LocaleFilePrefix.Length), out var language)
            && ClientConfigurationHelper.LoadLocales().TryGetValue(language, out var locale))
            return PackTexts(path, locale.NameISO639);
        return null;
    }

    /// <summary>The bundles that are computed from the content instead of being read; null for any other name.</summary>
    public static AssetBundle? MakeBundle(string name) => MapBundles.Find(name);

    /// <summary>The texts of a language lie in the content for writers; the client reads them as servers send them.</summary>
    private static TextAsset? PackTexts(string path, string languageCode)
    {
        try
        {
            using var packed = new MemoryStream();
            ClientArrayUtils.ZipCompression(
                SerializationHelpers.SerializeObject(ContentTexts.Load(Folders.Content, languageCode), 1 << 16, int.MaxValue), packed, new byte[4096]);
            return new TextAsset(path, packed.ToArray());
        }
        catch (Exception error) when (error is ContentException or IOException)
        {
            SCDebug.Exception("BuiltInAssets::The texts can't be read (language=" + languageCode + ")", error);
            return null;
        }
    }
}
