/*
 * Turns a mine type's category into the surface flag it stands for; a category that is neither
 * gives 0, no flag.
 */
namespace com.stonecrow.vyr.scenes.battle;

[Flags]
public enum ClientMineSurfaces { Land = 1, Water = 2 }

public static class ClientMineHelper
{
    private const sbyte LandCategory = 2, WaterCategory = 4;

    public static ClientMineSurfaces GetMineSurfaces(MineType type) =>
        type.Category switch { LandCategory => ClientMineSurfaces.Land, WaterCategory => ClientMineSurfaces.Water, _ => 0 };
}
