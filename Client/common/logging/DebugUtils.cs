namespace com.stonecrow.common.logging;

public static class DebugUtils
{
    public static string FormatDebugInfo(int stringId, ExplanatoryDebugInfo? debugInfo) =>
        FormatDebugInfo(Texts.Get(stringId), debugInfo);

    /// <summary>The text with the technical line, if there is one, below it. The log gets the same.</summary>
    public static string FormatDebugInfo(string text, ExplanatoryDebugInfo? debugInfo)
    {
        if (string.IsNullOrEmpty(debugInfo?.ToString()))
            return text;
        text += "\n" + debugInfo;
        SCDebug.Info(text);
        return text;
    }
}
