namespace com.stonecrow.vyr.config;

/// <summary>The settings that outlive the player's logout.</summary>
public static class ClientDontClearPrefs
{
    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    /// <summary>The keys with the numbers that count for those that aren't stored.</summary>
    public static List<KeyValuePair<string, int>> GetClientDontClearPrefs() =>
    [
        new(Keys.SelectAllUnit, GUIMainSettingsUtil.GetSelectAllUnitInitValue()),
        new(Keys.DoubleClickSelectUnit, GUIMainSettingsUtil.GetDoubleClickSelectUnitInitValue()),
        new(Keys.DoubleClickMove, 0),
        new(Keys.CannonAutoErect, 0),
        new(Keys.BomberAutoBomb, 0),
        new(Keys.BuildSettingInfoShowFlag, 1),
        new(Keys.OwnUnitSettingInfoShowFlag, 1),
        new(Keys.AutoPlaceBuildSettingInfoShowFlag, 1),
        new(Keys.CivilVoiceFlag, 0),
        .. ClientDeviceQuality.GetDefaultDic(),
    ];
}
