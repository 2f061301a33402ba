namespace com.stonecrow.vyr.scenes.battle.utils;

public static class BattleDataUtils
{
    public static BuildingLevelType? GetBarrackType(int barrackId) => throw Unbuilt.Yet;
    public static SkinMeta? GetSkinMeta(UnitType unitType, ClientBattleSide? side) => throw Unbuilt.Yet;
}
