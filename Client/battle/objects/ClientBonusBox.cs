namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class ClientBonusBox : ClientEntity
{
    public ClientBonusBoxStates States => throw Unbuilt.Yet;
    public ClientEventObjectType Type => throw Unbuilt.Yet;
    public ClientEventObjectModelType Model => throw Unbuilt.Yet;
    public bool IsWater => throw Unbuilt.Yet;
    public bool IsTakeable => throw Unbuilt.Yet;
    public void Capture(bool isAuto) => throw Unbuilt.Yet;
    public void ForcedReset() => throw Unbuilt.Yet;
}
