/*
 * Expands references between texts by recursion: ParseLocalizationString does it for one text
 * against the current localization, AddLocalizationStrings for a whole table. Both reach Expand,
 * which hands a text with references to an Expansion; this walks through it and asks
 * TryGetExpanded for the texts referred to, which may start further Expansions. Finished texts are
 * kept in m_localizationStrings and not expanded again, and m_idStack holds the ids under way, so
 * that circles are found. As these fields are shared, calls on one object must not overlap.
 */
using System.Globalization;
using System.Text;

namespace com.stonecrow.vyr.localization;

/// <summary>
/// Puts texts into texts: {#12} stands for text 12, {#12&lt;first&gt;&lt;#13&gt;} for text 12 filled with a text and
/// with text 13. What can't be resolved is logged and leaves a mark in the result.
/// </summary>
public class LocalizationStringsLoader
{
    /// <summary>
    /// Stands in reports for a text that has no id of its own, such as one given to
    /// ParseLocalizationString.
    /// </summary>
    public const int UndefId = int.MinValue;

    private const string ReferenceStart = "{#";
    private const string ReferenceError = "STR_ERROR";
    private const string ArgumentError = "ARG_ERROR";
    private const string NoClosingBrace = "Error parsing static substitution string. Symbol '}' not found";

    private static readonly char[] delimiters = ['{', '}', '<', '>'];

    /// <summary>
    /// Ids of the texts being expanded, the innermost on top. Following an id that is already here
    /// would recurse without end.
    /// </summary>
    private readonly Stack<int> m_idStack = new();
    private int m_language = (int)SystemLanguage.Unknown;
    private LoadResourceSource m_loadSource;
    private IDictionary<int, string>? m_rawLocalizationStrings;
    private Dictionary<int, string> m_localizationStrings = [];

    /// <summary>The text with its references to the current language's texts resolved; as it is after a failure.</summary>
    public string ParseLocalizationString(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return "";
        var localization = ClientContext.Localization;
        m_language = localization.CurrentLanguage;
        m_loadSource = localization.LoadSource;
        m_localizationStrings = localization.CurrentStrings;
        try
        {
            return Expand(UndefId, text);
        }
        catch (Exception error)
        {
            LogException("ParseLocalizationString exception", error);
            return text;
        }
    }

    /// <summary>Resolves a whole table. Texts that fail are left out.</summary>
    public Dictionary<int, string> AddLocalizationStrings(int language, IDictionary<int, string> rawStrings, LoadResourceSource source)
    {
        m_language = language;
        m_loadSource = source;
        m_rawLocalizationStrings = rawStrings;
        m_localizationStrings = new Dictionary<int, string>(rawStrings.Count);
        // Some ids were already expanded for an earlier text that refers to them; TryGetExpanded
        // then returns at once. A broken reference doesn't throw, so its text is stored with the
        // mark.
        foreach (var id in rawStrings.Keys)
        {
            // An exception skips the Pop in TryGetExpanded. Ids left over from the text before
            // would make later references to them look like loops.
            m_idStack.Clear();
            try
            {
                TryGetExpanded(id, out _);
            }
            catch (Exception error)
            {
                LogException("AddLocalizationStrings exception", error);
            }
        }
        return m_localizationStrings;
    }

    /// <summary>
    /// Looks among the finished texts first, then expands the raw one and stores it. False means
    /// that the id is in neither table; a null or empty raw text counts as found and gives an empty
    /// one.
    /// </summary>
    private bool TryGetExpanded(int id, out string text)
    {
        if (m_localizationStrings.TryGetValue(id, out text!))
            return true;
        if (m_rawLocalizationStrings == null || !m_rawLocalizationStrings.TryGetValue(id, out var raw))
            return false;
        // The id must be on the stack before Expand: with 5 holding {#7} and 7 holding {#5}, the
        // walk through 7 finds 5 here and puts STR_ERROR instead of recursing.
        m_idStack.Push(id);
        text = string.IsNullOrEmpty(raw) ? "" : Expand(id, raw);
        m_localizationStrings[id] = text;
        m_idStack.Pop();
        return true;
    }

    /// <summary>
    /// A text without {# comes back as it is. Placeholders such as {0} are no references and stay
    /// for AppendFormatted.
    /// </summary>
    private string Expand(int stringId, string text) =>
        text.Contains(ReferenceStart, StringComparison.Ordinal) ? new Expansion(this, stringId, text).Run() : text;

    private void LogException(string error, Exception exception) => SCDebug.Exception("ParseLocalizationString::Parsing error", new ClientEventPairList(3)
    {
        { CEParamNameS.Error, error },
        { CEParamNameS.SystemLanguage, (SystemLanguage)m_language },
        { CEParamNameS.Source, m_loadSource },
    }, exception);

    /// <summary>The walk through one text. A step that returns false has met the end, or what no later step could mend.</summary>
    private sealed class Expansion(LocalizationStringsLoader loader, int stringId, string text)
    {
        private readonly StringBuilder result = new();
        private readonly List<string> arguments = [];
        private int position;

        /// <summary>
        /// Copies what lies between references and leaves these to ReadReference. In "Hi {#12}!"
        /// the reference starts at 3 and its id at 5; the '}' at 7 leaves position at 8, from where
        /// "!" is copied. When ReadReference gives false, the text behind is dropped.
        /// </summary>
        public string Run()
        {
            int start;
            while ((start = text.IndexOf(ReferenceStart, position, StringComparison.Ordinal)) >= 0)
            {
                result.Append(text, position, start - position);
                position = start + ReferenceStart.Length;
                if (!ReadReference())
                    return result.ToString();
            }
            return result.Append(text, position, text.Length - position).ToString();
        }

        /// <summary>
        /// Starts behind the {# and appends the text referred to, with its arguments filled in if
        /// there are some, or STR_ERROR. True means that Run can go on from position.
        /// </summary>
        private bool ReadReference()
        {
            var start = position;
            var end = FindDelimiter(start);
            if (end < 0)
            {
                result.Append(ReferenceError);
                Report(NoClosingBrace, start);
                return false;
            }
            position = end + 1;
            if (!TryResolve(text[start..end], text[end], start, out var id, out var referenced))
            {
                result.Append(ReferenceError);
                return text[end] == '}' || SkipBrace();
            }
            if (text[end] == '}' || position == text.Length)
            {
                result.Append(referenced);
                return true;
            }

            arguments.Clear();
            var goesOn = ReadArguments(out var isComplete);
            // With no argument read, the text goes in unformatted, so a {0} in it stays. With some
            // read but the reference broken, only the mark goes in.
            if (arguments.Count == 0)
                result.Append(referenced);
            else if (isComplete)
                AppendFormatted(id, referenced);
            else
                result.Append(ReferenceError);
            return goesOn;
        }

        /// <summary>
        /// Loops must be checked before TryGetExpanded, which doesn't look at the stack itself and
        /// would recurse.
        /// </summary>
        private bool TryResolve(string idText, char end, int start, out int id, out string referenced)
        {
            referenced = "";
            if (!TryParseId(idText, out id) || end is not ('}' or '<'))
                Report("Error parsing string id", start);
            else if (loader.m_idStack.Contains(id))
                ReportLoop(start);
            else if (!loader.TryGetExpanded(id, out referenced))
                Report("Error static substitution string. String id refers to a nonexistent string", start, CEParamNameI.RefStringId, id);
            else
                return true;
            return false;
        }

        /// <summary>
        /// Reads arguments until '}'. For {#12&lt;first&gt;&lt;#13&gt;} it adds "first", meets
        /// '&lt;', adds text 13 and meets '}', which sets isComplete. Characters between a '&gt;'
        /// and the next delimiter are passed over. The result says only whether Run can go on:
        /// after {#12&lt;a} it is true, though isComplete is false.
        /// </summary>
        private bool ReadArguments(out bool isComplete)
        {
            isComplete = false;
            while (true)
            {
                var start = position;
                var end = FindDelimiter(start);
                if (end < 0)
                    return Fail("Error parsing argument of static substitution string. Symbol '>' not found", start);
                if (text[end] != '>')
                    return Recover(end, start, '>');
                arguments.Add(ReadArgument(start, end));

                var next = FindDelimiter(end + 1);
                if (next < 0)
                    return Fail(NoClosingBrace, end + 1);
                position = next + 1;
                if (text[next] == '<')
                    continue;
                isComplete = text[next] == '}';
                return isComplete || Recover(next, next, '}');
            }
        }

        /// <summary>
        /// &lt;first&gt; gives "first", &lt;&gt; an empty text and &lt;#13&gt; text 13, already
        /// expanded. A failing id gives ARG_ERROR, which still counts as an argument, so the others
        /// keep their places in the format.
        /// </summary>
        private string ReadArgument(int start, int end)
        {
            if (start == end || text[start] != '#')
                return text[start..end];
            start++;
            if (!TryParseId(text[start..end], out var id))
                Report("Error parsing string id in argument of static substitution string", start);
            else if (loader.m_idStack.Contains(id))
                ReportLoop(start);
            else if (!loader.TryGetExpanded(id, out var argument))
                Report("Error static substitution string. String id in argument refers to a nonexistent string", start, CEParamNameI.RefStringId, id);
            else
                return argument;
            return ArgumentError;
        }

        /// <summary>Reports a delimiter at the wrong place and goes on behind the reference, if its end can be told.</summary>
        private bool Recover(int found, int reported, char expected)
        {
            Report("Error parsing static substitution string. Unexpected symbol '" + text[found] + "' was found, expected symbol '" + expected + "'", reported);
            position = found + 1;
            // A '}' ends the reference here. At '{' the walk stops, and for the other two
            // delimiters the next '}' is taken as the end.
            return text[found] == '}' || (text[found] != '{' && SkipBrace());
        }

        private bool SkipBrace()
        {
            var brace = text.IndexOf('}', position);
            if (brace < 0)
                return Fail(NoClosingBrace, position);
            position = brace + 1;
            return true;
        }

        private void AppendFormatted(int id, string referenced)
        {
            try
            {
                // With "Hi {0}" and the argument "first" this appends "Hi first". A placeholder
                // without an argument, such as {1} here, throws before Append runs, so nothing is
                // added.
                result.Append(string.Format(referenced, arguments.ToArray<object>()));
            }
            catch (FormatException error)
            {
                SCDebug.Exception("ParseLocalizationString::Parsing error", new ClientEventPairList(6)
                {
                    { CEParamNameS.Error, "Error formatting static substitution string" },
                    { CEParamNameS.SystemLanguage, (SystemLanguage)loader.m_language },
                    { CEParamNameI.StringId, stringId },
                    { CEParamNameI.RefStringId, id },
                    { CEParamNameS.Text, referenced },
                    { CEParamNameS.Source, loader.m_loadSource },
                }, error);
            }
        }

        private int FindDelimiter(int start) => text.IndexOfAny(delimiters, start);

        /// <summary>
        /// Allows a sign and spaces around the number, so {# 12 } means 12, and ids can be
        /// negative.
        /// </summary>
        private static bool TryParseId(string idText, out int id) =>
            int.TryParse(idText, NumberStyles.Integer, CultureInfo.InvariantCulture, out id);

        private bool Fail(string error, int at)
        {
            Report(error, at);
            return false;
        }

        private void ReportLoop(int at)
        {
            var parameters = Describe("Infinite loop during static substitution string", at);
            // A stack lists its top first: 5 leading to 7 and back to 5 gives [7, 5].
            parameters.Add(CEParamNameS.IdStack, "[" + string.Join(", ", loader.m_idStack) + "]");
            Report(parameters);
        }

        private void Report(string error, int at) => Report(Describe(error, at));

        private void Report(string error, int at, CEParamNameI key, int value)
        {
            var parameters = Describe(error, at);
            parameters.Add(key, value);
            Report(parameters);
        }

        private ClientEventPairList Describe(string error, int at) => new(7)
        {
            { CEParamNameS.Error, error },
            { CEParamNameI.Position, at },
            { CEParamNameS.SystemLanguage, (SystemLanguage)loader.m_language },
            { CEParamNameI.StringId, stringId },
        };

        private void Report(ClientEventPairList parameters)
        {
            parameters.Add(CEParamNameS.Text, text);
            parameters.Add(CEParamNameS.Source, loader.m_loadSource);
            SCDebug.Error("ParseLocalizationString::Parsing error", parameters);
        }
    }
}
