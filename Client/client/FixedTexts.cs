using System.Globalization;
using System.Text.Json;

namespace com.stonecrow.vyr.localization;

/// <summary>
/// Texts that stand in the code, in the player's language: the files of <c>texts/LANGUAGE/fixed</c> list them with the text
/// itself as the key. Only for what a person sees, never for what is logged, compared, stored or sent.
/// </summary>
public static class FixedTexts
{
    private const string FirstLanguage = "en";

    private static Dictionary<string, string>? texts;

    /// <summary>The code of the language, as its folder is named.</summary>
    public static string Language
    {
        get;
        set => (field, texts) = (value, null);
    } = FirstLanguage;

    /// <summary>A text without an entry shows as it stands.</summary>
    public static string Get(string text) => (texts ??= Load()).GetValueOrDefault(text, text);

    public static string Format(string text, params ReadOnlySpan<object?> arguments) =>
        string.Format(CultureInfo.InvariantCulture, Get(text), arguments);

    private static Dictionary<string, string> Load()
    {
        Dictionary<string, string> loaded = [];
        string folder = Path.Combine(Folders.Content, "texts", Path.GetFileName(Language), "fixed");
        if (!Directory.Exists(folder))
            return loaded;
        foreach (string file in Directory.GetFiles(folder, "*.json").Order(StringComparer.Ordinal))
            foreach (var (text, wording) in JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file))!)
                loaded[text] = wording;
        return loaded;
    }
}
