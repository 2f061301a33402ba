namespace com.stonecrow.vyr.scenes.logon.gui;

public class GUILogonSettingsClearResourceCacheAction : SceneComponent
{
    protected static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    public virtual void OnClick() => ClientContext.ResourceManager!.Clear();
}

/// <summary>Also wipes the client's own settings, but for the token.</summary>
public class GUILogonSettingsClearPreferencesAction : GUILogonSettingsClearResourceCacheAction
{
    public override void OnClick()
    {
        base.OnClick();
        ClientConfigurationHelper.DeletePreferences([Keys.ClientToken]);
    }
}

/// <summary>Also wipes all settings; only that the intro has been seen stays.</summary>
public class GUILogonSettingsClearAllPreferencesAction : GUILogonSettingsClearResourceCacheAction
{
    public override void OnClick()
    {
        base.OnClick();
        var intro = Preferences.GetInt(Keys.CgState);
        Preferences.DeleteAll();
        Preferences.SetInt(Keys.CgState, intro);
        Preferences.Save();
    }
}

public class GUILogonTestsSendErrorAction : SceneComponent
{
    public void OnClick() => SCDebug.Error("Test Error!");
}
