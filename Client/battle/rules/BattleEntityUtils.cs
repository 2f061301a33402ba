namespace com.stonecrow.vyr.scenes.battle.utils;

public static class BattleEntityUtils
{
    public static Color OwnLifeColor => throw Unbuilt.Yet;
    public static Color EnemyLifeColor => throw Unbuilt.Yet;
    public static Color AllyLifeColor => throw Unbuilt.Yet;
    public static bool IsOwnSide(ClientBattleSide side) => throw Unbuilt.Yet;
    public static bool IsAllySide(ClientBattleSide side) => throw Unbuilt.Yet;
    public static bool IsAllySides(ClientBattleSide side0, ClientBattleSide side1) => throw Unbuilt.Yet;
    public static bool IsAllyAlliance(ClientBattleAlliance alliance) => throw Unbuilt.Yet;
    public static bool IsAllyAlliance(BattleAlliance alliance) => throw Unbuilt.Yet;
    public static bool IsOwnEntity(IClientEntityOwnable entity) => throw Unbuilt.Yet;
    public static bool IsAllyEntity(IClientEntityOwnable entity) => throw Unbuilt.Yet;
    public static bool IsLeftEntity(IClientEntityOwnable entity) => throw Unbuilt.Yet;
    public static bool IsAllyEntities(IClientEntityOwnable entity0, IClientEntityOwnable entity1) => throw Unbuilt.Yet;
    public static bool IsConfederation(ClientBattleSide side) => throw Unbuilt.Yet;
    public static bool IsResistance(ClientBattleSide side) => throw Unbuilt.Yet;
}
