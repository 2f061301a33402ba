namespace com.stonecrow.vyr.scenes.battle;

public static class ClientBoostHelper
{
    public static int GetBoostDuration(BoostType type, int step) => throw Unbuilt.Yet;
}
