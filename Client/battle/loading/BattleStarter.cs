namespace com.stonecrow.vyr.scenes.battle.map.ember;

public sealed partial class BattleStarter : SceneComponent
{
    public void ReplayRestart() => throw Unbuilt.Yet;
}
