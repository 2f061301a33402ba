namespace com.stonecrow.vyr.scenes.main.gui.setting;

public sealed class GUIMainSettingsWindow : GUIMainAbstractWindow
{
    public void ShowRankInfo(ProfileRank rank) => throw Unbuilt.Yet;
}

public sealed class GUIMainSettingsCentralPanel : SceneComponent
{
    public static void loginOut() => AccountLogout.Run();
}
