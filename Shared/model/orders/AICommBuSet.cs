/*
 * Checks a construction order and carries it out for the ordering side. The common checks on type,
 * gold, connection and contribution come first, then walls and buildings take separate paths with
 * their own rules for free space. Gold is booked after the placement has succeeded, so a refused
 * order costs nothing. Units found in the way are gathered during the checks and moved once the
 * construction exists.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>Places a building or a wall.</summary>
public partial class AICommBuSet : AIComm
{
    public override int Type => 5400;

    public short Angle { get; set; }
    public bool Boosted { get; set; }
    public int BuType { get; set; }
    public int RequestId { get; set; }
    public short X { get; set; }
    public short Y { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        short result = side == null ? ERROR_INVALID_SIDE : place(battle, side);
        if (result == SUCCESS)
        {
            return SUCCESS;
        }

        // Each refusal, even for a missing side, is reported under the request id, so that it can
        // be matched to its order.
        battle.CommandAdd.addCommandBuildingReject(RequestId);
        // A refused boosted order of the battle's own side also sends the redeploy supply again.
        if (Boosted && side != null && side == battle.OwnSide && side.RedeployInfo.RedeploySupply != null)
        {
            SideAct.redeploySupplyCommandAdd(battle, side);
        }

        return result;
    }

    /// <summary>
    /// A cell is dark when its bit in the alliance's mask is not set.
    /// </summary>
    private static bool isDark(Battle battle, BattleSide side, int x, int y) =>
        !FogAct.isSet(battle.Alliances[side.Alliance].Dark, x, y);

    /// <summary>
    /// Map rows come first, so the index is y and then x. Walls count here as well as buildings.
    /// </summary>
    private static bool isBuiltOn(Battle battle, int x, int y) => battle.Map.Cells[y][x].Dynamic is IBuilding;

    /// <summary>
    /// Runs the checks in a fixed order, and the first that fails decides the error code.
    /// </summary>
    private short place(Battle battle, BattleSide side)
    {
        BuildingType type = BattleAct.getEntityOrNull(battle, side.BuTypes, BuType, side);
        if (type == null)
        {
            return ERROR_BUSET_INVALID_BUTYPE;
        }

        // A boosted order may be granted an acceleration, and any value above 0 makes the
        // construction free.
        sbyte acceleration = Boosted ? (sbyte)SideAct.verifyRedeploySupplyConstruction(battle, side, type) : (sbyte)0;
        int price = acceleration > 0 ? 0 : type.Levels[0].Price;
        // True until the side's deploy tick, and later if its deploy amount covers the whole
        // price: 500 covers 500, 499 does not. A free construction depends on the tick alone.
        bool deploy = battle.GlobalTick < side.DeployUntilTick || (price > 0 && side.Deploy >= price);
        bool wall = type.Type == BuildingType.BU_TYPE_WALL;
        if (side.Gold < price)
        {
            return wall ? ERROR_NC_NOT_ENOUGH_MONEY : ERROR_NC_NOT_ENOUGH_MONEY_COMMON;
        }

        if (!SideAct.verifyBuildingConnection(battle, side, type, X, Y))
        {
            return ERROR_NC_BUSET_CONNECTION;
        }

        if (type.Levels[0].Available == BuildingLevelType.AVAILABLE || !SideAct.verifyContribution(battle, side, type.Levels[0], type))
        {
            return ERROR_NC_BU_CONTRIBUTION;
        }

        short result = wall
            ? placeWall(battle, side, type, deploy)
            : placeBuilding(battle, side, type, deploy, acceleration);
        if (result == SUCCESS)
        {
            // The change is negative: with 1000 gold and a price of 300, 700 remain.
            book(battle, side, -price);
            StrategyInfo.checkFreeConstructionSite(side, type);
        }

        return result;
    }

    /// <summary>
    /// Finishes the checks before the wall is created, so a refusal leaves the map as it was.
    /// </summary>
    private short placeWall(Battle battle, BattleSide side, BuildingType type, bool deploy)
    {
        var units = new List<Unit>();
        var jumps = new List<Unit>();
        // The last check also fills the two unit lists, which are needed again below.
        if (!BuildingSite.isCellFit(battle, type, X, Y) || isDark(battle, side, X, Y) || touchesBuilding(battle)
            || !BuildingAct.checkCellForUnit(battle, battle.Map.Cells[Y][X], units, jumps, true))
        {
            return ERROR_NC_BUSET_OCCUPIED;
        }

        BuildingAct.checkCrosscellsForUnits(battle, X, Y, type, units, jumps);
        WallAct.createWall(battle, side, type, X, Y, Building.STATE_BUILDING, 0, deploy, RequestId);
        moveOff(battle, type, units, jumps);
        return SUCCESS;
    }

    /// <summary>
    /// Unlike a wall, a building can still fail after the space checks, when createBuilding gives
    /// no slot.
    /// </summary>
    private short placeBuilding(Battle battle, BattleSide side, BuildingType type, bool deploy, sbyte acceleration)
    {
        var units = new List<Unit>();
        var jumps = new List<Unit>();
        // The surroundings must be checked first: they rule out cells off the map, which the
        // footprint check would index directly.
        if (!isSurroundingFree(battle, type) || !isFootprintFit(battle, side, type, units, jumps) || !isExitFree(battle, type))
        {
            return ERROR_NC_BUSET_OCCUPIED;
        }

        BuildingAct.checkCrosscellsForUnits(battle, X, Y, type, units, jumps);
        int slot = BuildingAct.createBuilding(
            battle, side, type, X, Y, 0, Angle, Building.STATE_BUILDING, 0, deploy, RequestId, acceleration);
        // Leaves before any unit is moved, as nothing was built.
        if (slot < 0)
        {
            return ERROR_NC_BUSET_MAXIMUM;
        }

        moveOff(battle, type, units, jumps);
        // The slot is the building's index in the side's own list.
        side.Buildings[slot].ConstrAcc = acceleration;
        if (acceleration >= 1)
        {
            // Adjusts the redeploy supply once the accelerated building exists.
            SideAct.adjustRedeploySupplyConstruction(battle, side, type);
        }

        return SUCCESS;
    }

    /// <summary>
    /// Makes room on the site, and does nothing when both lists are empty.
    /// </summary>
    private void moveOff(Battle battle, BuildingType type, List<Unit> units, List<Unit> jumps)
    {
        if (units.Count + jumps.Count > 0)
        {
            BuildingAct.clearUnitsAfterBuSet(battle, X, Y, type, units, jumps);
        }
    }

    /// <summary>Walls may touch each other, but no building.</summary>
    private bool touchesBuilding(Battle battle)
    {
        // Looks at the cell and its eight neighbours, diagonals included. Neighbours off the map
        // are passed over, so a wall may stand at the edge.
        for (int i = X - 1; i <= X + 1; i++)
        {
            for (int j = Y - 1; j <= Y + 1; j++)
            {
                if (CheckAndCalc.isInside(battle.Map, i, j) && battle.Map.Cells[j][i].Dynamic is Building)
                {
                    return true;
                }
            }
        }

        return false;
    }

    /// <summary>Along its sides a building needs a free band on the map; its corners may touch others.</summary>
    private bool isSurroundingFree(Battle battle, BuildingType type)
    {
        // Covers the footprint and one cell around it. With X at 10 and a width of 2, i runs from
        // 9 to 12.
        for (int i = X - 1; i <= X + type.W; i++)
        {
            for (int j = Y - 1; j <= Y + type.H; j++)
            {
                // A corner lies outside the footprint in both directions, such as i at 9 with j at
                // Y - 1.
                bool corner = (i < X || i == X + type.W) && (j < Y || j == Y + type.H);
                // A side cell off the map also refuses the site, so a building at X = 0 fails on i
                // = -1.
                if (!corner && (!CheckAndCalc.isInside(battle.Map, i, j) || isBuiltOn(battle, i, j)))
                {
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>
    /// Each footprint cell must suit the type, be lit for the alliance and let its units be moved.
    /// The lists may be partly filled when this returns false.
    /// </summary>
    private bool isFootprintFit(Battle battle, BattleSide side, BuildingType type, List<Unit> units, List<Unit> jumps)
    {
        for (int i = X; i < X + type.W; i++)
        {
            for (int j = Y; j < Y + type.H; j++)
            {
                if (!BuildingSite.isCellFit(battle, type, i, j) || isDark(battle, side, i, j)
                    || !BuildingAct.checkCellForUnit(battle, battle.Map.Cells[j][i], units, jumps, true))
                {
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>
    /// A type without an exit passes. Otherwise the exit cell, which depends on the angle, must
    /// suit the type and hold no building or wall.
    /// </summary>
    private bool isExitFree(Battle battle, BuildingType type) =>
        BuildingSite.findExit(type, X, Y, Angle) is not { } exit
        || (BuildingSite.isExitFit(battle, type, exit) && !isBuiltOn(battle, exit.X, exit.Y));
}
