namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

public sealed class SuperWeaponAttackAction : SceneComponent
{
    public static SuperWeaponAttackAction CreateAction(ClientBattleSide side, Vector3 position) => throw Unbuilt.Yet;
    public void SetPosition(Vector3 position) => throw Unbuilt.Yet;
    public void ShowTime(int duration) => throw Unbuilt.Yet;
    public void Deferred() => throw Unbuilt.Yet;
    public void SelfDestroy() => throw Unbuilt.Yet;
}
