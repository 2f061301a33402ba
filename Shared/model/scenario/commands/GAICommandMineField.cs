/*
 * Fills a rectangle of map cells with mines of one type for the command's side. verifyVariables
 * checks type, rectangle and terrain; execute shifts the rectangle through placeOf, creates a mine
 * per cell and lets lay register it.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMineField : GAICommand
{
    public override int EntityType => 1140;

    public int H { get; set; }
    public int TypeId { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        BattleSide side = battle.Sides[SideId];
        MineType type = BattleAct.getEntityOrNull(battle, side.MineTypes, TypeId, side);
        GAICheck.that(type != null, "Invalid mine type = ", TypeId);
        GAICheck.rectangle(battle, X, Y, W, H);
        // Only the corner cell at X, Y decides between land and water. The rectangle is checked
        // first because this line indexes the map with its corner.
        bool water = battle.Map.Cells[Y][X].Pass == BattleCell.PASS_WATER;
        GAICheck.that(!water || TypeId == MineType.MINE_TYPE_WATER, "Invalid mine type for water");
        GAICheck.that(water || TypeId != MineType.MINE_TYPE_WATER, "Invalid mine type for land");
        return -1;
    }

    public override void execute(Battle battle)
    {
        battle.Profiler.beginMethod("gaiCommandMineField");
        BattleSide side = battle.Sides[SideId];
        MineType type = BattleAct.getEntity(battle, side.MineTypes, TypeId, side);
        // The centre is what gets placed, and the same integer halves are taken off again. With X
        // 10 and W 5 the centre is 12; if it stays there, left is 10 and the field covers 10 to
        // 14.
        Offset place = placeOf(battle, X + W / 2, Y + H / 2);
        int left = place.X - W / 2;
        int top = place.Y - H / 2;
        for (int i = left; i < left + W; i++)
        {
            for (int j = top; j < top + H; j++)
            {
                if (CheckAndCalc.isInside(battle.Map, i, j))
                {
                    lay(battle, UnitAct.createMine(battle, side, type, i, j, true));
                }
            }
        }

        battle.Profiler.endMethod("gaiCommandMineField");
    }

    /// <summary>
    /// Cell, alliance list and hash must all know the same mine, so new mines should go through
    /// here.
    /// </summary>
    private static void lay(Battle battle, Mine mine)
    {
        battle.Map.Cells[mine.Y][mine.X].Mine = mine;
        battle.Alliances[mine.Alliance].Mines.Add(mine);
        UnitAct.addMineToHash(battle, mine);
    }
}
