namespace com.stonecrow.vyr.scenes.main;

// How the player wants a battle to be shown and steered. The settings' panels store each of these when they change it.
public static partial class ClientMainContext
{
    public static bool BuildSettingInfoShowFlag { get; set; } = true;
    public static bool OwnUnitSettingInfoShowFlag { get; set; } = true;
    public static bool NoAirForceSettingInfoShowFlag { get; set; } = true;
    public static bool AutoPlaceBuildShowFlag { get; set; } = true;
    public static bool FastSpawnFlag { get; set; } = true;
    public static bool BuildPutFlag { get; set; } = true;
    public static bool CivilVoiceFlag { get; set; } = true;
    public static bool CannonAutoErect { get; set; }
    public static bool BomberAutoBomb { get; set; }
    public static int DoubleClickMove { get; set; }

    /// <summary>Friends may watch the player's battles; the server keeps this one.</summary>
    public static bool ObFlag { get; set; } = true;

    /// <summary>Bits: the kinds of units that "select all" takes.</summary>
    public static int SelectAllUnit { get; set; }

    /// <summary>Bits: the kinds of units that a double click takes.</summary>
    public static int DoubleClickSelectUnit { get; set; }

    public static void LoadControlSettings()
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        BuildSettingInfoShowFlag = Preferences.GetInt(keys.BuildSettingInfoShowFlag, 1) != 0;
        OwnUnitSettingInfoShowFlag = Preferences.GetInt(keys.OwnUnitSettingInfoShowFlag, 1) != 0;
        NoAirForceSettingInfoShowFlag = Preferences.GetInt(keys.NoAirForceSettingInfoShowFlag, 1) != 0;
        AutoPlaceBuildShowFlag = Preferences.GetInt(keys.AutoPlaceBuildSettingInfoShowFlag, 1) != 0;
        FastSpawnFlag = Preferences.GetInt(keys.FastSpawnFlag, 1) != 0;
        BuildPutFlag = Preferences.GetInt(keys.BuildPutFlag, 1) != 0;
        DoubleClickSelectUnit = Preferences.GetInt(keys.DoubleClickSelectUnit, GUIMainSettingsUtil.GetDoubleClickSelectUnitInitValue());
        DoubleClickMove = Preferences.GetInt(keys.DoubleClickMove);
        SelectAllUnit = Preferences.GetInt(keys.SelectAllUnit, GUIMainSettingsUtil.GetSelectAllUnitInitValue());
        CannonAutoErect = Preferences.GetInt(keys.CannonAutoErect) != 0;
        BomberAutoBomb = Preferences.GetInt(keys.BomberAutoBomb) != 0;
        CivilVoiceFlag = Preferences.GetInt(keys.CivilVoiceFlag) != 0;
    }
}
