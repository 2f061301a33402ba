/*
 * Tells whether the player sees a cell now; fogged, dark and off-map cells all give false.
 */
namespace com.stonecrow.vyr.scenes.battle.map;

public static class BattleMapHelper
{
    public static bool IsVisibleCell(Point2i cell) =>
        ClientBattleContext.Map.TryGetCell(cell, out var known) && known.FoggyState == BattleCellFoggyState.Clear;

    public static bool IsVisibleCell(int x, int y) => IsVisibleCell(new Point2i(x, y));
}
