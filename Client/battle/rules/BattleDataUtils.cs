namespace com.stonecrow.vyr.scenes.battle.utils;

public static class BattleDataUtils
{
    public static BuildingLevelType? GetBarrackType(int barrackId) =>
        ClientBattleContext.Screen.GUIBattleDispatcher.GUI2D.BuildingsReconstructor.GetBarrackType((short)barrackId);

    /// <summary>The skin that the side's player has chosen, else the type's own; null where the table has none.</summary>
    public static SkinMeta? GetSkinMeta(UnitType unitType, ClientBattleSide? side)
    {
        if (side?.Profile != null && ClientBattleContext.DicSkinMetas.TryGetValue(side.Profile.Id, out var chosen))
            foreach (var skin in chosen)
                if (skin.armsId == EntityUtils.NormalizePrototypeId(unitType.Id))
                    return skin;
        return GUIDataUtil.SkinMetas.GetValueOrDefault(unitType.Skin_id.ToString());
    }
}
