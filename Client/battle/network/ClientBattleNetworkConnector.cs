namespace com.stonecrow.vyr.scenes.battle.network;

public sealed partial class ClientBattleNetworkConnector : SceneComponent
{
    public void ToQuitReplay() => throw Unbuilt.Yet;
    public void ToQuitOB() => throw Unbuilt.Yet;
    public void ToReloading(LogoutReason reason) => throw Unbuilt.Yet;
}
