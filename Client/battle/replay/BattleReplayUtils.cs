namespace com.stonecrow.vyr.scenes.battle.replay;

public static class BattleReplayUtils
{
    public static int PlaySpeed { get; set; } = 1;
}

public sealed class BattleReplayEditor : SceneComponent
{
    public void Initiate(GUIBattleReplayControler controler) => throw Unbuilt.Yet;
}
