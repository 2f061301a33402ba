namespace com.stonecrow.vyr.scenes.battle;

[Flags]
public enum ClientMineSurfaces { Land = 1, Water = 2 }

public static class ClientMineHelper
{
    public static ClientMineSurfaces GetMineSurfaces(MineType type) => throw Unbuilt.Yet;
}
