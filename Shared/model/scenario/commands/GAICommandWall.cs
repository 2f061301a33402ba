/*
 * Fills a rectangle of cells with walls of one side. Verification forces the wall type and checks
 * the rectangle and the base; execution then goes through the cells and builds on those that are
 * fit, leaving out the rest without an error.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandWall : GAICommand
{
    public override int EntityType => 1166;

    public sbyte Base { get; set; }
    public int H { get; set; }
    public int TypeId { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override sbyte checkBase() => Base;

    /// <summary>There is only one type of walls, whatever the script says.</summary>
    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        TypeId = BuildingType.BU_ID_WALL;
        BattleSide side = battle.Sides[SideId];
        GAICheck.types(battle, side, side.BuTypes, [TypeId], "Invalid building type = ");
        GAICheck.rectangle(battle, X, Y, W, H);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        return -1;
    }

    public override void execute(Battle battle)
    {
        battle.Profiler.beginMethod("gaiCommandWall");
        BattleSide side = battle.Sides[SideId];
        BuildingType type = BattleAct.getEntity(battle, side.BuTypes, BuildingType.BU_ID_WALL, side);
        // Goes column by column with the far edges left out: X = 3 and W = 2 give columns 3 and 4.
        // A width or height of 0 builds nothing.
        for (int i = X; i < X + W; i++)
        {
            for (int j = Y; j < Y + H; j++)
            {
                // The map is indexed by row first, hence [j][i]. A bonus chest doesn't keep the
                // wall from being built, while another dynamic object does.
                if (BuildingSite.isCellFit(battle, type, i, j) && battle.Map.Cells[j][i].Dynamic is null or BonusChest)
                {
                    build(battle, side, type, i, j);
                }
            }
        }

        battle.Profiler.endMethod("gaiCommandWall");
    }

    /// <summary>A wall takes the corners of its cell too, so whoever stands on one steps aside.</summary>
    private void build(Battle battle, BattleSide side, BuildingType type, int x, int y)
    {
        List<Unit> units = [], jumps = [];
        // Collects the units before the wall exists; they are moved only once it stands, and only
        // if either list has any.
        BuildingAct.checkCrosscellsForUnits(battle, x, y, type, units, jumps);
        WallAct.createWall(battle, side, type, x, y, Building.STATE_ACTIVE, Base, false, 0);
        if (units.Count + jumps.Count > 0)
        {
            BuildingAct.clearUnitsAfterBuSet(battle, x, y, type, units, jumps);
        }
    }
}
