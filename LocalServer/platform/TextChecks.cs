/*
 * Answers three pages that filter text, all with the same mask for rude words. /checkname gets the
 * name through request.Text, while the other two dig the text out of a JSON body with Read, which
 * turns a bad body into a refusal. IsRude and IsBlank let other code test a text without changing
 * it.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace LocalServer.Platform;

/// <summary>The pages that mask rude words in names and messages.</summary>
internal static partial class TextChecks
{
    /// <summary>Letters and signs by their category only: they fill the place of one.</summary>
    public const string Fillers = "\u115F\u1160\u2800\u3164\uFFA0";

    private const int Judged = 1100;

    public static void Register(Requests requests)
    {
        // A missing name is treated as an empty one and not refused.
        requests.Page("/checkname", request => HttpReply.Json(new { name = Mask(request.Text("name") ?? "") }));
        requests.Page("/uic", request => HttpReply.Json(new
        {
            err_code_ = 0,
            text_result_list_ = new[] { new { result_text_ = Mask(Read(request, body => body["busi_data_"]?["text_list_"]?[0]?["text_"])) } },
        }));
        requests.Page("/v2/saas/anti_fraud/text", request =>
        {
            // The verdict comes from comparing the two: "you loser" becomes "you *****", so it is
            // rejected.
            string text = Read(request, body => body["data"]?["text"]), filteredText = Mask(text);
            return HttpReply.Json(new
            {
                code = Judged,
                riskLevel = text == filteredText ? "PASS" : "REJECT",
                detail = JsonSerializer.Serialize(new { filteredText }),
            });
        });
    }

    /// <summary>Whether nobody would see any of it.</summary>
    public static bool IsBlank(string text) => text.EnumerateRunes().All(letter => Fillers.Contains(letter.ToString()) || Rune.GetUnicodeCategory(letter) is
        UnicodeCategory.SpaceSeparator or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator or
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark);

    public static bool IsRude(string text) => RudeWords().IsMatch(text);

    /// <summary>
    /// One star for each character, so the length stays: "idiots" gives six.
    /// </summary>
    public static string Mask(string text) => RudeWords().Replace(text, word => new string('*', word.Length));

    /// <summary>
    /// A missing key makes find return null, which leads to the first refusal. A value of the wrong
    /// kind or an empty list throws instead and ends in the second.
    /// </summary>
    private static string Read(HttpRequest request, Func<JsonNode, JsonNode?> find)
    {
        try
        {
            return (string?)find(JsonNode.Parse(request.Body) ?? new JsonObject()) ?? throw new Refusal("The text is missing.");
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or ArgumentOutOfRangeException)
        {
            throw new Refusal("The request can't be read.");
        }
    }

    /// <summary>
    /// Whole words only, with an optional s: "Losers" matches, "scumbag" doesn't.
    /// </summary>
    [GeneratedRegex(@"\b(idiot|moron|loser|scum)s?\b", RegexOptions.IgnoreCase)]
    private static partial Regex RudeWords();
}
