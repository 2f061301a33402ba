namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class ClientCheckPoint : ClientEntity
{
    public ClientEventObjectModelType Model => throw Unbuilt.Yet;
    public void ForcedReset() => throw Unbuilt.Yet;
}
