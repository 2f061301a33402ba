namespace com.stonecrow.vyr.scenes.battle.map;

public static class BattleMapHelper
{
    public static bool IsVisibleCell(Point2i cell) => throw Unbuilt.Yet;
    public static bool IsVisibleCell(int x, int y) => throw Unbuilt.Yet;
}
