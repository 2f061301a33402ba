/*
 * Gives scene objects their layer by index and lets queries pick several layers at once by masks,
 * in which layer n is bit n.
 */
namespace com.stonecrow.vyr.scenes.battle.map.ember;

/// <summary>The layers of the battle scene; they are those of content/layers.txt.</summary>
public static class LayerManager
{
    public const int LayerWater = 4, LayerWaterMask = 1 << LayerWater;
    public const int LayerTransparentBuilding = 11;
    public const int LayerTerrain = 12, LayerTerrainMask = 1 << LayerTerrain;
    public const int LayerUnit = 17, LayerUnitMask = 1 << LayerUnit;
    public const int LayerBuilding = 18, LayerBuildingMask = 1 << LayerBuilding;
    public const int LayerBullet = 19, LayerBulletMask = 1 << LayerBullet;
    public const int LayerMine = 22, LayerMineMask = 1 << LayerMine;
    public const int LayerActions = 26, LayerActionsMask = 1 << LayerActions;
    public const int LayerActionsTop = 27, LayerActionsTopMask = 1 << LayerActionsTop;
    public const int LayerGUI = 29, LayerGUIMask = 1 << LayerGUI;
    /// <summary>
    /// Bits 16 and 4096 make 4112, which matches an object on either layer.
    /// </summary>
    public const int LayerSurfaceMask = LayerWaterMask | LayerTerrainMask;
    /// <summary>
    /// Objects on LayerTransparentBuilding do not match this, nor do bullets and mines.
    /// </summary>
    public const int LayerSurfaceAndEntitiesMask = LayerSurfaceMask | LayerUnitMask | LayerBuildingMask;
}
