namespace com.stonecrow.vyr.scenes.battle.utils;

public sealed class BattleFightDetector : SceneComponent
{
    public bool IsSingleUnitInBattle(ClientUnit unit) => throw Unbuilt.Yet;
    public bool IsUnitGroupInBattle(IReadOnlyList<ClientUnit> units) => throw Unbuilt.Yet;
}
