namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class ClientBattleAlliance : IEntity, IDisposable
{
    public int Id { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public BattleAlliance BattleAlliance => throw Unbuilt.Yet;
    public List<ClientBattleSide> Sides { get => throw Unbuilt.Yet; set => throw Unbuilt.Yet; }
    public void Initiate(BattleAlliance alliance) => throw Unbuilt.Yet;
    public void FogUpdate(BattleCellFoggyState[,] fog) => throw Unbuilt.Yet;
    public void Dispose() => throw Unbuilt.Yet;
}
