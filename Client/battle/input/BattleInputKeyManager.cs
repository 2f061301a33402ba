namespace com.stonecrow.vyr.scenes.battle;

public class BattleInputKeyManager : SceneComponent
{
    public void ShowBattleFinishDialog(bool surrenderWithAward, bool quit) => throw Unbuilt.Yet;
    public void HideBattleFinishDialog() => throw Unbuilt.Yet;
}
