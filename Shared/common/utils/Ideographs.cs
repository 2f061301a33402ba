namespace com.stonecrow.common.utils;

/// <summary>Names and short texts are measured by the room that they take: an ideograph counts twice.</summary>
public static class Ideographs
{
    public static bool IsIdeograph(this char letter) => letter is >= '\u4E00' and <= '\u9FA5';

    public static int Width(string text) => text.Length + text.Count(IsIdeograph);
}
