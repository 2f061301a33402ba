namespace com.stonecrow.vyr.localization;

/// <summary>The texts of the current language by their numbers.</summary>
public partial class LocalizationContext
{
    public Dictionary<int, string> CurrentStrings { get; set; } = [];

    /// <summary>The text, or one that names the number where there is none.</summary>
    public string GetString(int id) => CurrentStrings.GetValueOrDefault(id, "Unknown string (" + id + ")");

    public string GetStringFormat(int id, params object[] args) => string.Format(GetString(id), args);
}
