namespace com.stonecrow.vyr.scenes.battle.utils;

public static class BattleWindowUtils
{
    public static void CloseDialogs() => throw Unbuilt.Yet;
}
