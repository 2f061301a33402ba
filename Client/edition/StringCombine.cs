using System.Text;
using System.Text.RegularExpressions;

namespace com.stonecrow.vyr.edition;

/// <summary>Joins texts in one builder that all share. Main thread only.</summary>
public static class StringCombine
{
    private const string Overtaken = "字符串异常";

    private static StringBuilder? sb;
    private static int iCallSeq;

    /// <summary>Empties the builder and gives the ticket for <see cref="Get"/>.</summary>
    public static int Begin()
    {
        (sb ??= new StringBuilder()).Clear();
        return ++iCallSeq;
    }

    public static StringBuilder? Builder() => sb;

    public static void Append(string? text) => sb?.Append(text);

    /// <summary>What was appended, unless somebody else has begun in between.</summary>
    public static string Get(int ticket) => sb != null && ticket == iCallSeq ? sb.ToString() : Overtaken;

    public static string StrFormat(string format, params ReadOnlySpan<object?> values)
    {
        var ticket = Begin();
        StrFormatInMem(format, values);
        return Get(ticket);
    }

    public static void StrFormatInMem(string format, params ReadOnlySpan<object?> values) => sb?.AppendFormat(format, values);

    public static string StrCat(params ReadOnlySpan<string?> texts)
    {
        var ticket = Begin();
        StrCatInMem(texts);
        return Get(ticket);
    }

    public static void StrCatInMem(params ReadOnlySpan<string?> texts)
    {
        foreach (var text in texts)
            Append(text);
    }
}

public static class StringExHelper
{
    private static readonly Dictionary<int, string> m_numDict = [];

    /// <summary>The same text object for the same number, for good. Main thread only.</summary>
    public static string ToStringNoGc(this int number) => m_numDict.TryGetValue(number, out var text) ? text : m_numDict[number] = number.ToString();

    public static string FormatToEmberPath(this string path) => path.Replace('\\', '/');

    public static string FormatToSysFilePath(this string path) => path.Replace('/', '\\');
}

public static class StringHelper
{
    /// <summary>UTF-8 up to the first zero.</summary>
    public static string GetString(byte[] bytes) => Encoding.UTF8.GetString(bytes, 0, Array.IndexOf(bytes, (byte)0) is >= 0 and var end ? end : bytes.Length);
}

/// <summary>Texts as signed bytes, which is how the wire holds them.</summary>
internal static class StringHelperClass
{
    public static bool StartsWith(string text, string prefix, int offset) => text.AsSpan(offset).StartsWith(prefix, StringComparison.Ordinal);

    /// <param name="trim">Drops the empty pieces at the end, unless all are empty.</param>
    public static string[] Split(string text, string pattern, bool trim)
    {
        var pieces = Regex.Split(text, pattern);
        return trim && Array.FindLastIndex(pieces, piece => piece != "") is >= 0 and var last ? pieces[..(last + 1)] : pieces;
    }

    public static string NewString(sbyte[] bytes, string encoding = "utf-8") => NewString(bytes, 0, bytes.Length, encoding);

    public static string NewString(sbyte[] bytes, int index, int count, string encoding = "utf-8") =>
        Encoding.GetEncoding(encoding).GetString(ClientArrayUtils.SBytesToBytes(bytes), index, count);

    public static sbyte[] GetBytes(string text, string encoding = "utf-8") => ClientArrayUtils.BytesToSBytes(Encoding.GetEncoding(encoding).GetBytes(text));
}
