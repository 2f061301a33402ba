namespace com.stonecrow.vyr.scenes.main.gui;

public sealed class GUIMainBattleResult : SceneComponent
{
    public static int totalExpInToday, totalExpInWeek;

    public void Initiate(GUIWindowManager windowManager) => throw Unbuilt.Yet;
    public void Show(Message result) => throw Unbuilt.Yet;
}

public sealed class GUIMainPVEBattleResults : SceneComponent
{
    public static readonly List<int> pass_levels = [];
}
