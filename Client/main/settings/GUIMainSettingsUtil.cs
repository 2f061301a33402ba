/*
 * Supplies the initial bit masks of the two unit selection settings and the help texts of the
 * controls. BuildInfo loads the help once, a panel registers through SetHelpPanel, and
 * ShowSettingsHelpPanel brings the two together by id. Panel and texts are static and so shared by
 * the whole client.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>
/// The values are 0, 1 and 2 by position, so add new ones at the end.
/// </summary>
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
    /// <summary>The bit of the planes, in both masks.</summary>
    public const int Airforce = 1;

    private const bool m_selectAllUnitAirforceInitSelect = false, m_selectAllUnitObserveInitSelect = true, m_selectAllUnitHoldInitSelect = true;
    private const bool m_selectAllUnitNavyInitSelect = false, m_selectAllUnitPatrolInitSelect = false, m_selectAllUnitHelicopterInitSelect = true;
    private const bool m_doubleClickSelectUnitAirforceInitSelect = false, m_doubleClickSelectUnitObserveInitSelect = true;
    private const bool m_doubleClickSelectUnitHoldInitSelect = true, m_doubleClickSelectUnitPatrolInitSelect = true;

    private static GUIMainSettingsHelpPanel? m_helpPanel;
    private static Dictionary<string, GUIMainSettingsSetupHelpMeta>? m_helpMetaDic;
    private static bool m_isInitInfo;

    /// <summary>
    /// The order of the arguments sets the bits: observe 2, hold 4 and helicopter 32 are on, which
    /// gives 38.
    /// </summary>
    public static int GetSelectAllUnitInitValue() => MaskOf(m_selectAllUnitAirforceInitSelect, m_selectAllUnitObserveInitSelect, m_selectAllUnitHoldInitSelect,
        m_selectAllUnitNavyInitSelect, m_selectAllUnitPatrolInitSelect, m_selectAllUnitHelicopterInitSelect);

    /// <summary>
    /// Observe 2, hold 4 and patrol 8 give 14. Patrol is bit 3 here but bit 4 in the other mask, so
    /// the two cannot be exchanged.
    /// </summary>
    public static int GetDoubleClickSelectUnitInitValue() => MaskOf(m_doubleClickSelectUnitAirforceInitSelect, m_doubleClickSelectUnitObserveInitSelect,
        m_doubleClickSelectUnitHoldInitSelect, m_doubleClickSelectUnitPatrolInitSelect);

    public static void BuildInfo()
    {
        if (m_isInitInfo)
            return;
        // Set before loading, so a load that fails is not tried again.
        m_isInitInfo = true;
        ConfigManager.GetConfig("setuphelp", out m_helpMetaDic);
    }

    /// <summary>
    /// Null takes the panel away; help requests then do nothing.
    /// </summary>
    public static void SetHelpPanel(GUIMainSettingsHelpPanel? panel) => m_helpPanel = panel;

    /// <summary>
    /// Null before BuildInfo as well as for an unknown id. The keys are the ids as text.
    /// </summary>
    public static GUIMainSettingsSetupHelpMeta? GetHelpMeta(int helpId) => m_helpMetaDic?.GetValueOrDefault(ConvertUtils.IntToStr(helpId));

    public static void ShowSettingsHelpPanel(int helpId)
    {
        if (GetHelpMeta(helpId) is { } meta && m_helpPanel != null)
            m_helpPanel.Show(meta);
    }

    /// <summary>
    /// Position n contributes 1 &lt;&lt; n. As no two flags share a bit, the sum equals their
    /// union.
    /// </summary>
    private static int MaskOf(params bool[] bits) => bits.Select((isSet, bit) => isSet ? 1 << bit : 0).Sum();
}
