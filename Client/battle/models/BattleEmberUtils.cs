namespace com.stonecrow.vyr.scenes.battle.utils;

public static class BattleEmberUtils
{
    public static Material CopyMaterial(Material material) => throw Unbuilt.Yet;
    public static void ReplacingMaterial(ClientBattleSide? oldSide, ClientBattleSide? newSide, Renderer renderer, Func<ClientBattleSide, Dictionary<Material, Material>> getCopies, Func<ClientBattleSide, Dictionary<Material, Material>> getOriginals, Action<Material> adjust) => throw Unbuilt.Yet;
    public static void ReturnReplacingMaterial(ClientBattleSide? side, Renderer renderer, Func<ClientBattleSide, Dictionary<Material, Material>> getOriginals) => throw Unbuilt.Yet;
    public static void ReplacingMaterialNeutral(Renderer renderer, Dictionary<Material, Material> copies, Action<Material> adjust) => throw Unbuilt.Yet;
    public static void HueRecoloringMaterial(ClientBattleSide? oldSide, ClientBattleSide? newSide, Renderer renderer, float hue, Fraction? fraction = null) => throw Unbuilt.Yet;
    public static void InitiateHueRecoloringMaterial(Material material, float hue, int index = -1) => throw Unbuilt.Yet;
}
