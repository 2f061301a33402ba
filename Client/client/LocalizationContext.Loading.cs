namespace com.stonecrow.vyr.localization;

/// <summary>The change to another language, and the memory of it.</summary>
public partial class LocalizationContext
{
    /// <summary>Records of older versions can't be used any more.</summary>
    public const int LocaleVersion = 5;

    public void SetLocalesList(List<VyrLocale> locales) => AvailableLocales = locales;

    /// <summary>
    /// Makes the locale and its texts current at once. The configuration's own texts, which go before them,
    /// follow as soon as they are there.
    /// </summary>
    public void SetCurrentLocale(VyrLocale locale, IDictionary<int, string> rawStrings, LoadResourceSource source)
    {
        CurrentLocale = locale;
        LoadSource = source;
        if (!string.IsNullOrEmpty(locale.NameISO639))
            FixedTexts.Language = locale.NameISO639;
        Install();
        if (!ConfigManager.hasInit)
            ConfigManager.InitConfig(Install);

        void Install()
        {
            if (CurrentLocale != locale)
                return;
            foreach (var row in ActiveProxy.ClientStrNew ?? [])
                rawStrings[int.Parse(row.Key)] = row.Value.zh;
            CurrentStrings = new LocalizationStringsLoader().AddLocalizationStrings(locale.Language, rawStrings, source);
        }
    }

    /// <summary>Takes over the configuration's own texts as they are now.</summary>
    public void AddNewStrToLocale()
    {
        if (ActiveProxy.ClientStrNew is not { } rows)
            return;
        foreach (var row in rows)
            CurrentStrings[int.TryParse(row.Key, out var id) ? id : 0] = row.Value.zh;
        CurrentStrings = new LocalizationStringsLoader().AddLocalizationStrings(CurrentLanguage, CurrentStrings, LoadSource);
    }

    /// <summary>Remembers the language, and its file if it has one, for the next start.</summary>
    public void SavePrefs()
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        Preferences.SetInt(keys.LocaleId, CurrentLanguage);
        if (CurrentLocale?.Resource is { } resource)
        {
            Preferences.SetString(keys.LocaleFilename, resource.Filename);
            Preferences.SetInt(keys.LocaleZipped, ConvertUtils.ToInt(resource.Zipped));
            Preferences.SetString(keys.LocaleFontName, CurrentLocale.FontName ?? "");
            Preferences.SetInt(keys.LocaleVersion, LocaleVersion);
        }
        else
        {
            DeleteLocalePrefs();
        }
        Preferences.Save();
    }

    /// <summary>Forgets the file of the language. Leaves the saving to the caller.</summary>
    public static void DeleteLocalePrefs()
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        Preferences.Delete(keys.LocaleFilename);
        Preferences.Delete(keys.LocaleZipped);
        Preferences.Delete(keys.LocaleFontName);
        Preferences.Delete(keys.LocaleVersion);
    }
}
