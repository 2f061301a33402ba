namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class ClientMine : ClientEntity, IClientEntityOwnable, IEntityVisable, IEntityPrototypical
{
    Prototype IEntityPrototypical.Prototype => Prototype;
    public ClientBattleSide Side => throw Unbuilt.Yet;
    public MineType Prototype => throw Unbuilt.Yet;
    public ClientMineState State => throw Unbuilt.Yet;
    public Point2i Cell => throw Unbuilt.Yet;
    public bool IsDestroyed => throw Unbuilt.Yet;
    public bool IsVisible => throw Unbuilt.Yet;
    public bool IsCameraVisible => throw Unbuilt.Yet;
    public bool IsFogVisible => throw Unbuilt.Yet;
    public bool IsVisibleForUser => throw Unbuilt.Yet;
    public void SetFogVisible(bool visible) => throw Unbuilt.Yet;
    public void ForcedReset() => throw Unbuilt.Yet;
}
