/*
 * Chooses the texts of the client and makes them current in ClientContext.Localization.
 * LoadStartLocale first tries the resource that the preferences describe, loaded through
 * ClientContext.ResourceManager, and then the built-in files by language code. Both ways end in
 * the overload of LoadLocalizationDictionary that takes a locale; it alone sets the current locale
 * here, and only after a successful load. Names and fonts come from the list, which LoadLocales
 * parses afresh on each call.
 */
namespace com.stonecrow.vyr.config;

/// <summary>The languages that come with the program or lie in the cache.</summary>
public static partial class ClientConfigurationHelper
{
    public const string LocaleResourcesPath = "locales/";
    public const string LocaleFilePrefix = LocaleResourcesPath + "LOCALE";

    private const string LocalesFilename = LocaleResourcesPath + "ember.localization.cfg";
    /// <summary>
    /// Stands for no stored language; LoadStartLocale relies on the list having no entry with this
    /// code.
    /// </summary>
    private const int UndefinedLocaleId = -999;

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    /// <summary>The languages of the game by their codes; none when their list can't be read.</summary>
    public static Dictionary<int, VyrLocale> LoadLocales()
    {
        try
        {
            var file = Assets.Load<TextAsset>(LocalesFilename);
            if (file == null)
            {
                SCDebug.Error("Resource '" + LocalesFilename + "' is not found");
                return [];
            }
            var entries = XmlUtils.DeserializeFromString<XmlLocalizationConfiguration>(file.Text).Entries;
            var locales = new Dictionary<int, VyrLocale>(entries.Count);
            // Add throws on a repeated language id, and the catch below then gives up the whole
            // list, not just that entry.
            foreach (var entry in entries)
                locales.Add(entry.LanguageId, new VyrLocale(entry.LanguageId, entry.Name, entry.NameIso639, [], entry.FontName));
            return locales;
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return [];
        }
    }

    /// <summary>
    /// Finds the language of the first screens: the one of the last run, else that of the configuration,
    /// else English.
    /// </summary>
    public static void LoadStartLocale()
    {
        if (TryLoadStoredLocale())
            return;
        var locales = LoadLocales();
        // Read only after the attempt with the cache, which may have dropped the locale
        // preferences as obsolete.
        var stored = Preferences.GetInt(Keys.LocaleId, UndefinedLocaleId);
        var configured = ClientConfiguration.Instance.Language;
        if (locales.ContainsKey(stored) && LoadLocalizationDictionary(locales, stored, true))
            return;
        // A configured language equal to the stored one would only fail a second time, so it is
        // skipped.
        if (configured != stored && LoadLocalizationDictionary(locales, configured, true))
            return;
        // The last resort, so even a missing file is logged as an error. If this fails too, the
        // current locale stays as it was.
        LoadLocalizationDictionary(locales, (int)SystemLanguage.English, false);
    }

    /// <summary>Takes a language from the built-in texts.</summary>
    public static bool LoadLocalizationDictionary(Dictionary<int, VyrLocale> locales, int language, bool mayBeMissing)
    {
        if (!locales.TryGetValue(language, out var known))
            return false;
        // The resource is set on a copy, to leave the entry in the caller's dictionary without
        // one.
        var locale = known.copy();
        // The code completes the path: language 10 gives "locales/LOCALE10". The flag says that
        // the file is zipped.
        locale.Resource = new ResourceInfo(LocaleFilePrefix + language, true);
        var status = LoadLocalizationDictionary(locale, false);
        if (status == LoadResourceStatus.Success)
            return true;

        // A missing file is only a warning while the caller has another language to try; any other
        // status is an error even then.
        const string message = "Could not load built-in localization resource";
        var parameters = new ClientEventPairList(2) { { CEParamNameS.Status, status }, { CEParamNameS.SystemLanguage, (SystemLanguage)language } };
        if (mayBeMissing && status == LoadResourceStatus.CacheResourceNotFound)
            SCDebug.Warning(message, parameters);
        else
            SCDebug.Error(message, parameters);
        return false;
    }

    /// <summary>Makes the locale current if its texts can be had.</summary>
    public static LoadResourceStatus LoadLocalizationDictionary(VyrLocale locale, bool isFromCache)
    {
        var deserializer = ThreadSafeSerializationManager.CreateOrdinal();
        LocalizationDictionary? dictionary;
        // The cache needs ClientContext.ResourceManager to be set beforehand; the built-in way is
        // static and works without it.
        var status = isFromCache
            ? ClientContext.ResourceManager!.LoadSerializableResource(locale.Resource, false, deserializer, out dictionary)
            : ResourceManager.LoadSerializableEmberResource(locale.Resource, false, deserializer, out dictionary);
        if (status != LoadResourceStatus.Success)
            return status;
        // The dictionary is read only after Success; on any other status the language shown so far
        // remains.
        ClientContext.Localization.SetCurrentLocale(locale, dictionary!.Text, isFromCache ? LoadResourceSource.Cache : LoadResourceSource.BuiltIn);
        return status;
    }

    /// <summary>
    /// Ignores the stored language and tries no other one if the configured language fails.
    /// </summary>
    public static void SetDefaultLocalizationStrings() =>
        LoadLocalizationDictionary(LoadLocales(), ClientConfiguration.Instance.Language, false);

    private static bool TryLoadStoredLocale()
    {
        // These three keys are required. The version and the font name may be missing or empty and
        // are handled below.
        if (!Preferences.Has(Keys.LocaleFilename) || !Preferences.Has(Keys.LocaleZipped) || !Preferences.Has(Keys.LocaleId))
            return false;
        // A missing version counts as -1, thus as older than any version from 0 up.
        if (Preferences.GetInt(Keys.LocaleVersion, -1) < LocalizationContext.LocaleVersion)
        {
            SCDebug.Info("Locale resource is obsolete. Try to load built-in localization resource...");
            LocalizationContext.DeleteLocalePrefs();
            return false;
        }

        var language = Preferences.GetInt(Keys.LocaleId);
        // Null if the list lacks the language; the cached texts can still be loaded, just without
        // names from the list.
        var known = LoadLocales().GetValueOrDefault(language);
        var fontName = Preferences.GetString(Keys.LocaleFontName);
        if (fontName == "")
            fontName = known?.FontName;
        var locale = new VyrLocale(language, known?.Name, known?.NameISO639, [], fontName)
        {
            Resource = new ResourceInfo(Preferences.GetString(Keys.LocaleFilename), Preferences.GetInt(Keys.LocaleZipped) != 0),
        };
        var status = LoadLocalizationDictionary(locale, true);
        if (status == LoadResourceStatus.Success)
            return true;
        // The preferences are kept here, so LoadStartLocale can still try the built-in file of the
        // same language.
        SCDebug.Warning("Could not load localization resource from the cache (status=" + status + ", language=" + language
            + ", filename=" + locale.Resource.Filename + ")");
        return false;
    }
}
