/*
 * Finds the index of an engine quality level by its name and switches to it. Both index lookups
 * end in FindIndex, whose result fits SetQualityLevel.
 */
namespace com.stonecrow.vyr.config;

/// <summary>Leads from the levels of the settings to the engine's.</summary>
public static class QualitySettingsHelper
{
    /// <summary>The greatest level that isn't above the given one, or the lowest.</summary>
    public static ClientGraphicsQualityLevel CalculateGraphicsQualityLevel(int preferredLevel) =>
        Enum.GetValues<ClientGraphicsQualityLevel>().LastOrDefault(level => (int)level <= preferredLevel, ClientGraphicsQualityLevel.Low);

    /// <summary>
    /// The engine's levels are expected to be named by the enum's numbers: a level with the value 2
    /// is looked up as "2".
    /// </summary>
    public static int CalculateGraphicsQualityLevelIndex(ClientGraphicsQualityLevel graphicsLevel) => FindIndex(
        ((int)graphicsLevel).ToString(), "Failed to get Quality Level Index by Graphics Quality Level", "graphicsLevel=" + graphicsLevel);

    public static int CalculateGraphicsQualityLevelIndex(string qualityName) =>
        FindIndex(qualityName, "Failed to get Quality Level Index by Quality Name", "qualityName=" + qualityName);

    /// <summary>
    /// Does nothing when the level is already set, so the frame setting too is applied only on a
    /// change.
    /// </summary>
    public static void SetQualityLevel(int index)
    {
        if (index == RenderSettings.Quality)
            return;
        // ElementAtOrDefault keeps the log line from throwing when the index has no name.
        SCDebug.InfoFmt("Setting quality level (index={0}, qualityName={1})", index, RenderSettings.QualityNames.ElementAtOrDefault(index) ?? "unknown");
        RenderSettings.Quality = index;
        Utils.SetFrame(ClientContext.Quality.HighFrame);
    }

    /// <summary>Draws the world with a part of the display's pixels.</summary>
    public static void SetScreenResolution(float factor)
    {
        SCDebug.Info("Set screen resolution (current resolution=" + Display.Width + "x" + Display.Height + ", factor=" + factor + ")");
        Display.RenderScale = factor;
    }

    /// <summary>
    /// Takes the first exact match, case included. Without one it logs an error and returns 0,
    /// which callers can't tell from a match at the first place.
    /// </summary>
    private static int FindIndex(string name, string failure, string description)
    {
        for (var i = 0; i < RenderSettings.QualityNames.Count; i++)
            if (RenderSettings.QualityNames[i] == name)
                return i;
        SCDebug.Error(failure + " (" + description + ")", failure);
        return 0;
    }
}
