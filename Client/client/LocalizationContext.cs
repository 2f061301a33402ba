namespace com.stonecrow.vyr.localization;

/// <summary>The texts of the current language by their numbers. A look-up always gives something to show.</summary>
public partial class LocalizationContext : IDisposable
{
    private readonly HashSet<int> m_unknownStringIds = [];

    /// <summary>The languages to choose from.</summary>
    public List<VyrLocale>? AvailableLocales { get; private set; }

    public VyrLocale? CurrentLocale { get; private set; } = new(-1);

    public Dictionary<int, string> CurrentStrings { get; set; } = [];

    public LoadResourceSource LoadSource { get; private set; }

    public int CurrentLanguage => CurrentLocale?.Language ?? -1;

    /// <summary>Tells everything localizable below a part of the interface that the language is another.</summary>
    public static void LocalizeAllChildren(Transform transform)
    {
        foreach (var localizable in transform.SceneObject.GetComponentsInChildren<ILocalizable>(true))
            localizable.OnLocalizationChange();
    }

    /// <summary>The text, or one that names the number where there is none.</summary>
    public string GetString(int id)
    {
        TryGetString(id, out var text);
        return text;
    }

    public bool TryGetString(int id, out string text)
    {
        if (CurrentStrings.TryGetValue(id, out text!))
            return true;
        text = "Unknown string (" + id + ")";
        // While the table is empty, a language is still on its way.
        if (CurrentStrings.Count > 0 && m_unknownStringIds.Add(id))
            SCDebug.Error("LocalizationContext::Unknown string id", Describe(id, null));
        return false;
    }

    public string GetStringFormat(int id, params object[] args)
    {
        if (!TryGetString(id, out var text))
            return text;
        return TryFormat(id, text, args, out var formatted) ? formatted : "FmtError (" + id + "): " + text;
    }

    /// <summary>A text that can't be filled comes back as it is.</summary>
    public bool TryGetStringFormat(int id, object[] args, out string text) =>
        TryGetString(id, out text) && TryFormat(id, text, args, out text);

    public void AddString(int id, string text) => CurrentStrings.Add(id, text);

    /// <summary>Writes all texts to the log.</summary>
    public void Print() => SCDebug.Debug("LocalizationContext::currentLocale=" + CurrentLanguage + "\n"
        + string.Join('\n', CurrentStrings.OrderBy(pair => pair.Key).Select(pair => string.Format("[{0,5}]={1}", pair.Key, pair.Value))));

    public void Dispose()
    {
        AvailableLocales = null;
        CurrentLocale = null;
        CurrentStrings = [];
        LoadSource = LoadResourceSource.Unknown;
    }

    private bool TryFormat(int id, string text, object[] args, out string result)
    {
        try
        {
            result = string.Format(text, args);
            return true;
        }
        catch (FormatException error)
        {
            SCDebug.Exception("LocalizationContext::Format exception", Describe(id, args), error);
            result = text;
            return false;
        }
    }

    private ClientEventPairList Describe(int id, object[]? args)
    {
        var parameters = new ClientEventPairList(6) { { CEParamNameI.StringId, id } };
        if (args != null)
            parameters.Add(CEParamNameS.Args, string.Join(", ", args));
        parameters.Add(CEParamNameI.CurrentLocale, CurrentLanguage);
        parameters.Add(CEParamNameS.CurrentLocaleRaw, CurrentLocale.ToStringNullable());
        parameters.Add(CEParamNameS.SystemLanguage, (SystemLanguage)CurrentLanguage);
        parameters.Add(CEParamNameS.Source, LoadSource);
        return parameters;
    }
}
