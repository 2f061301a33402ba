/*
 * Closes the ground under a building that is only shown. The order in execute matters: the units
 * on the site are collected before its cells close, and cleared once the cells and the water layer
 * are up to date. The views hear of the building last.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuildingNeutral : GAICommand
{
    public override int EntityType => 1105;

    public short Angle { get; set; }
    public int TypeId { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // The command has no level of its own, so the check gets 0, the lowest it accepts.
        GAICheck.building(battle, battle.Sides[SideId], TypeId, 0, X, Y, Angle);
        return -1;
    }

    /// <summary>Only a picture on ground that is closed from now on.</summary>
    public override void execute(Battle battle)
    {
        battle.Profiler.beginMethod("GAICommandBuildingNeutral");
        BattleSide side = battle.Sides[SideId];
        BuildingType type = BattleAct.getEntity(battle, side.BuTypes, TypeId, side);
        List<Unit> units = [], jumps = [];
        BuildingAct.collectUnits(battle, X, Y, type, units, jumps);
        // The loops begin one column and one row early, because those cells have crosscells at the
        // building's edge. With X = 5 and W = 2 they visit columns 4 to 6, of which the building
        // covers 5 and 6.
        for (int i = X - 1; i < X + type.W; i++)
        {
            for (int j = Y - 1; j < Y + type.H; j++)
            {
                // A building at X = 0 or Y = 0 makes the extra column or row -1, which is off the
                // map.
                if (CheckAndCalc.isInside(battle.Map, i, j))
                {
                    // Cells are indexed by row first, then by column.
                    close(battle, battle.Map.Cells[j][i], i >= X && j >= Y);
                }
            }
        }

        battle.Map.updateWaterLayer();
        BuildingAct.clearUnitsAfterBuSet(battle, X, Y, type, units, jumps);
        battle.CommandAdd.addCommandBuildingNeutralCreate(type, X, Y, Angle);
        battle.Profiler.endMethod("GAICommandBuildingNeutral");
    }

    /// <summary>
    /// Closes the cell only where the building covers it, but its crosscell also in the extra row
    /// and column, provided the battle uses features for pathfinding.
    /// </summary>
    private static void close(Battle battle, BattleCell cell, bool covered)
    {
        if (covered)
        {
            cell.Pass = BattleCell.PASS_CLOSED;
        }

        if (battle.FeaturesForPathfinding)
        {
            cell.Crosscell.Pass = BattleCell.PASS_CLOSED;
        }
    }
}
