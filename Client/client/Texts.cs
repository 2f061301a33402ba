namespace com.stonecrow.vyr.localization;

/// <summary>The numbered texts in the player's language. Those that stand in the code are <see cref="FixedTexts"/>.</summary>
public static class Texts
{
    public static string Get(int id) => ClientContext.Localization.GetString(id);

    public static string Format(int id, params object[] arguments) => ClientContext.Localization.GetStringFormat(id, arguments);

    /// <summary>For ids that need not name a text.</summary>
    public static string OrNothing(int id) => ClientContext.Localization.CurrentStrings.GetValueOrDefault(id, "");

    /// <summary>The text with its references to other texts filled in.</summary>
    public static string Expand(string? text) => new LocalizationStringsLoader().ParseLocalizationString(text);
}
