namespace com.stonecrow.vyr.scenes.main.gui.setting;

public enum SettingsHelpType { notShow, label, texture }

public class GUIMainSettingsSetupHelpMeta
{
    public int ID { get; set; }
    public string Option { get; set; } = "";
    public int HelpType { get; set; }

    /// <summary>The text, or the path of the picture.</summary>
    public string Descr { get; set; } = "";
}

/// <summary>What the selection settings are until the player chooses, and the help of the controls.</summary>
public static class GUIMainSettingsUtil
{
    private const int Observe = 2, Hold = 4, DoubleClickPatrol = 8, Helicopter = 32;

    private static GUIMainSettingsHelpPanel? m_helpPanel;
    private static Dictionary<string, GUIMainSettingsSetupHelpMeta>? m_helpMetaDic;
    private static bool m_isInitInfo;

    public static int GetSelectAllUnitInitValue() => Observe | Hold | Helicopter;

    public static int GetDoubleClickSelectUnitInitValue() => Observe | Hold | DoubleClickPatrol;

    public static void BuildInfo()
    {
        if (m_isInitInfo)
            return;
        m_isInitInfo = true;
        ConfigManager.GetConfig("setuphelp", out m_helpMetaDic);
    }

    public static void SetHelpPanel(GUIMainSettingsHelpPanel panel) => m_helpPanel = panel;

    public static GUIMainSettingsSetupHelpMeta? GetHelpMeta(int helpId) => m_helpMetaDic?.GetValueOrDefault(ConvertUtils.IntToStr(helpId));

    public static void ShowSettingsHelpPanel(int helpId)
    {
        if (GetHelpMeta(helpId) is { } meta && m_helpPanel != null)
            m_helpPanel.Show(meta);
    }
}
