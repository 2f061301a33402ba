/*
 * Keeps one small record in the preferences as a marked Base64 text. Save replaces what was there,
 * Load reads it back and Delete removes it, all under the same key.
 */
using System.Xml.Serialization;

namespace com.stonecrow.vyr.client.utils;

/// <summary>What a battle has to know of the player's premium account and purchases.</summary>
[XmlRoot("rbdd")]
public class ResumptionBattleDynamicData
{
    /// <summary>The end of the premium account.</summary>
    [XmlElement("dt")]
    public DateTime Dt { get; set; }

    [XmlElement("se")]
    public bool ShowEnemy { get; set; }

    [XmlElement("sp")]
    public bool ShowPremium { get; set; }

    [XmlElement("fpp")]
    public bool FirstPackPurchased { get; set; }
}

public static class ResumptionBattleDynamicDataUtils
{
    private static string Key => ClientConfiguration.Instance.PrefKeys.BattleResumptionDynamic;

    /// <summary>
    /// A failure is logged and not passed on, so the caller isn't told that a later Load may find
    /// nothing or an older record.
    /// </summary>
    public static void Save(ResumptionBattleDynamicData data)
    {
        try
        {
            Preferences.SetString(Key, MarkedBase64.Encode(data));
            Preferences.Save();
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }

    /// <summary>Null when nothing readable is stored.</summary>
    public static ResumptionBattleDynamicData? Load()
    {
        try
        {
            var text = Preferences.GetString(Key);
            return text == "" ? null : MarkedBase64.Decode<ResumptionBattleDynamicData>(text);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return null;
        }
    }

    /// <summary>
    /// Unlike Save and Load, this catches nothing, so a failure of the preferences reaches the
    /// caller.
    /// </summary>
    public static void Delete()
    {
        Preferences.Delete(Key);
        Preferences.Save();
    }
}
