using System.Text;
using System.Text.RegularExpressions;
using com.stonecrow.extensions;

namespace com.stonecrow.common.utils;

public static partial class StringUtils
{
    private const string Ellipsis = "...";
    private const int HtmlProbeLength = 400;
    private const int HtmlLengthMax = 8000;

    public static bool Contains(string str, string subString, StringComparison comparisonType)
    {
        ArgumentNullException.ThrowIfNull(str);
        ArgumentNullException.ThrowIfNull(subString);
        return str.Contains(subString, comparisonType);
    }

    /// <summary>The text without the given characters; the same object when it holds none of them.</summary>
    public static string RemoveAll(string str, params char[] anyOf)
    {
        if (string.IsNullOrEmpty(str) || anyOf.IsCollectionEmpty() || str.IndexOfAny(anyOf) < 0)
            return str;
        var kept = new StringBuilder(str.Length);
        foreach (var c in str)
            if (!anyOf.AsSpan().Contains(c))
                kept.Append(c);
        return kept.ToString();
    }

    /// <summary>Cuts a text that is too long and ends it with three full stops where there is room for them.</summary>
    public static string NormalizeStringLength(string str, int maxLength)
    {
        if (string.IsNullOrEmpty(str))
            return str;
        if (maxLength <= 0)
            return "";
        if (str.Length <= maxLength)
            return str;
        return maxLength > Ellipsis.Length ? string.Concat(str.AsSpan(0, maxLength - Ellipsis.Length), Ellipsis) : ".";
    }

    /// <summary>
    /// Shortens texts so that none is longer than the item's limit; where all together are too long,
    /// the long ones share what the short ones leave. Empties the list when there is no room at all.
    /// </summary>
    public static void NormalizeLengthItems<T>(ICollection<T> list, int itemLengthMax,
        int totalLengthMax, Func<int, string> valueGetter, Action<int, string> valueSetter)
    {
        if (list.Count == 0)
            return;
        if (list.Count == 1)
        {
            valueSetter(0, NormalizeStringLength(valueGetter(0), Math.Min(itemLengthMax, totalLengthMax)));
            return;
        }
        var share = totalLengthMax / list.Count;
        if (share < 1)
        {
            list.Clear();
            return;
        }

        var left = totalLengthMax;
        long longSum = 0;
        var longCount = 0;
        for (var i = 0; i < list.Count; i++)
        {
            var length = valueGetter(i).Length;
            if (length > share)
            {
                longSum += length;
                longCount++;
            }
            else
            {
                left -= length;
            }
        }
        var limit = left < longSum ? Math.Min(itemLengthMax, left / longCount) : itemLengthMax;
        for (var i = 0; i < list.Count; i++)
        {
            var value = valueGetter(i);
            if (value.Length > limit)
                valueSetter(i, NormalizeStringLength(value, limit));
        }
    }

    /// <summary>Recognises a web page that a provider served in place of a file, and gives the begin of the text.</summary>
    public static bool IsProviderHtml(byte[] bytes, out string text)
    {
        text = null;
        if (bytes.IsCollectionEmpty())
            return false;
        text = Encoding.UTF8.GetString(bytes, 0, Math.Min(bytes.Length, HtmlProbeLength));
        if (!IsHtml(text))
            return false;
        text = Encoding.UTF8.GetString(bytes, 0, Math.Min(bytes.Length, HtmlLengthMax));
        return true;
    }

    public static bool IsHtml(string str) => !string.IsNullOrEmpty(str) && HtmlRegex().IsMatch(str);

    [GeneratedRegex(@"(<!\s*DOCTYPE\s*html|<\s*html\b|<\/\s*html\s*>)", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex HtmlRegex();
}
