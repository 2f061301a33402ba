/*
 * Chooses the tip for the loading window from the localized strings and remembers which ones the
 * player has seen. One string gives the range of tip ids; each string in it is parsed by GetParams
 * into a Tip, and those that are missing or malformed are left out. GetNextTip filters by faction
 * and rank, picks at random among the unseen, and stores the seen ids in the preferences. GetTip
 * returns that last choice again without choosing anew.
 */
using System.Globalization;

namespace com.stonecrow.vyr.gui.loadingwindow;

public partial class GUILoadingWindow
{
    /// <param name="FractionId">0 for every faction.</param>
    /// <param name="ProfileLevel">The lowest rank to which it is shown.</param>
    public sealed record Tip(int FractionId, int ProfileLevel, string? ImageName, string Text);

    /// <summary>Tips are texts like <c>fr=2; lvl=5; txt=…</c>. A player sees each that suits them before any comes again.</summary>
    public static class TipLoader
    {
        private const int TextTipRange = 3600;
        /// <summary>
        /// The limit on the number of ids in a range: 1-500 is accepted, 1-501 is not.
        /// </summary>
        private const int MostTips = 500;
        /// <summary>
        /// A parsed key ends before its '=', so no tip text can produce this default key by itself.
        /// </summary>
        private const string DefaultKeyName = "=default", RangeKeyName = "range", TextKeyName = "txt";
        private const string FractionKeyName = "fr", LevelKeyName = "lvl", ImageKeyName = "img";
        private const string ParsingError = "Tip string parsing error";

        /// <summary>
        /// Static, so the choice outlives the window that showed it. Null before the first choice
        /// and after one that found nothing suitable.
        /// </summary>
        private static Tip? m_lastTip;

        public static Tip? GetTip() => m_lastTip;

        public static Tip? GetNextTip(int fractionId, int profileRank)
        {
            var tips = LoadAllTips();
            int[] suitable = [.. tips.Keys.Where(id => Suits(tips[id], fractionId, profileRank))];
            if (suitable.Length == 0)
                return m_lastTip = null;
            string key = ClientConfiguration.Instance.PrefKeys.TipIds;
            var shown = ParseIds(Preferences.GetString(key, ""));
            // Once all suitable tips have been seen, they are forgotten, but those of other
            // factions stay. For faction 2 with seen tips of factions 0, 2 and 3, the first two
            // are removed and the third is kept. Ids that no longer exist go too. Afterwards no
            // suitable id is left in the set.
            if (shown.IsSupersetOf(suitable))
                shown.RemoveWhere(id => fractionId == 0 || !IsOfOtherFaction(id, tips, fractionId));
            int[] candidates = [.. suitable.Except(shown)];
            // There is at least one candidate here: either a suitable tip was unseen, or the step
            // above removed them all from the set.
            int chosen = candidates[System.Random.Shared.Next(candidates.Length)];
            shown.Add(chosen);
            Preferences.SetString(key, IdsToString(shown));
            Preferences.Save();
            return m_lastTip = tips[chosen];
        }

        internal static Dictionary<int, Tip> LoadAllTips()
        {
            Dictionary<int, Tip> tips = [];
            foreach (int id in Read(TextTipRange, (_, text) => ReadRange(text)) ?? [])
                if (Read(id, ReadTip) is { } tip)
                    tips[id] = tip;
            return tips;
        }

        /// <summary>The value of "txt" runs to the end, whatever it holds.</summary>
        internal static Dictionary<string, string> GetParams(string text)
        {
            Dictionary<string, string> entries = [];
            for (int start = 0; start < text.Length;)
            {
                // The nearest '=' or ';', or the length of the text if neither follows.
                int mark = NextMark(text, start);
                string key = text[start..mark].Trim();
                if (mark == text.Length)
                {
                    // Text without a further mark may only be blank, as after a closing ';', or be
                    // the whole string: "10-20" alone becomes the default value.
                    Require(key == "" || entries.Count == 0, "Excess characters at the end of the string");
                    return key == "" ? entries : new() { [DefaultKeyName] = key };
                }
                Require(text[mark] == '=', "Unexpected char ';'");
                Require(key != "", "Key is null or empty");
                Require(mark + 1 < text.Length, "Unexpected end of string");
                // Keys ignore case, so "TXT=" also runs to the end, and "Fr" beside "fr" counts as
                // given twice.
                key = key.ToLowerInvariant();
                int end = key == TextKeyName ? text.Length : NextMark(text, mark + 1);
                // Catches a forgotten ';': in "fr=2 lvl=5" the value of fr would run into the
                // second '='.
                Require(end == text.Length || text[end] == ';', "Unexpected char '='");
                string value = text[(mark + 1)..end].Trim();
                Require(value != "", "Value is null or empty");
                Require(entries.TryAdd(key, value), $"Key '{key}' is given twice");
                // After the last value this is one past the length, which ends the loop.
                start = end + 1;
            }
            return entries;
        }

        /// <summary>
        /// A player of faction 2 gets tips of factions 2 and 0; with faction 0 only those of 0
        /// match. The rank may equal the level.
        /// </summary>
        private static bool Suits(Tip tip, int fractionId, int profileRank) =>
            (tip.FractionId == fractionId || (fractionId > 0 && tip.FractionId == 0)) && profileRank >= tip.ProfileLevel;

        /// <summary>
        /// An unknown id is reported and gives false, so the caller drops it from the seen ones.
        /// </summary>
        private static bool IsOfOtherFaction(int id, Dictionary<int, Tip> tips, int fractionId)
        {
            if (tips.TryGetValue(id, out var tip))
                return tip.FractionId != 0 && tip.FractionId != fractionId;
            SCDebug.Error("Shown tip is not found in allTips", new ClientEventPairList
            {
                { CEParamNameI.TipId, id },
                { CEParamNameS.AllTips, $"[{string.Join(", ", tips.Keys.Order())}]" },
                { CEParamNameI.CurrentLocale, ClientContext.Localization.CurrentLanguage },
            });
            return false;
        }

        /// <summary>None for a text that isn't there or breaks the grammar.</summary>
        private static T? Read<T>(int id, Func<int, string, T?> read)
            where T : class
        {
            if (!ClientContext.Localization.CurrentStrings.TryGetValue(id, out string? text))
                return null;
            try
            {
                return read(id, text);
            }
            catch (FormatException error)
            {
                SCDebug.Exception(Describe(id, text), ParsingError, error);
                return null;
            }
        }

        /// <summary>
        /// Must not become an iterator: its exceptions have to arise during the call, inside the
        /// try of Read, and not later when the ids are walked through.
        /// </summary>
        private static IEnumerable<int> ReadRange(string text)
        {
            var entries = GetParams(text);
            string range = entries.GetValueOrDefault(DefaultKeyName) ?? entries.GetValueOrDefault(RangeKeyName)
                ?? throw new FormatException("Default or Range parameter not found");
            // "10-12" gives 10, 11 and 12. A minus sign would split the text into more than two
            // parts, so negative ids are refused, as is a range that runs backwards.
            return range.Split('-') is [var from, var to] && TryNumber(from, out int first) && TryNumber(to, out int last)
                && last - first is >= 0 and < MostTips
                ? Enumerable.Range(first, last - first + 1)
                : throw new FormatException("Invalid value of Range parameter");
        }

        private static Tip? ReadTip(int id, string text)
        {
            var entries = GetParams(text);
            // The single & evaluates all three, so each out variable is set even if an earlier one
            // fails. A number that can't be read becomes 0 and is reported, but the tip is still
            // used; only a missing text drops it.
            bool isSound = TryNumber(entries.GetValueOrDefault(FractionKeyName, "0"), out int fractionId)
                & TryNumber(entries.GetValueOrDefault(LevelKeyName, "0"), out int level)
                & entries.TryGetValue(TextKeyName, out string? wording);
            if (!isSound)
                SCDebug.Error(Describe(id, text), ParsingError);
            return wording == null ? null : new Tip(fractionId, level, entries.GetValueOrDefault(ImageKeyName), wording);
        }

        private static HashSet<int> ParseIds(string text)
        {
            try
            {
                return [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(id => int.Parse(id, CultureInfo.InvariantCulture))];
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                // Unreadable ids cost the whole list, and the player starts over with none seen.
                SCDebug.Warning($"Preference tip ids parsing error (string={text}):\n{error}");
                return [];
            }
        }

        private static string IdsToString(HashSet<int> ids) => string.Join(',', ids.Order());

        private static string Describe(int id, string text) => $"{ParsingError} (stringId={id}, string={text})";

        private static bool TryNumber(string text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);

        private static int NextMark(string text, int start) => text.IndexOfAny(['=', ';'], start) is >= 0 and var mark ? mark : text.Length;

        private static void Require(bool condition, string mistake)
        {
            if (!condition)
                throw new FormatException(mistake);
        }
    }
}
