/*
 * Decides which buildings of a side are connected and how many command points its headquarters
 * give. Placement asks verifyBuildingConnection, while verifyAllBuildingConnection goes over
 * standing buildings and lets updateConnection store and announce changes. Both rest on
 * verifyCellsConnection, which tests the centre of each cell through isCellCovered and isWithin.
 * Positions of buildings are in cells, distances and radii in logic units of 100 to a cell.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// Headquarters stand on fixed spots. Every other building works only within the reach of a working construction yard;
/// a yard may also hang on a headquarters.
/// </remarks>
public static partial class SideAct
{
    private const int OpponentOfMission = 3;

    public static bool verifyHQConnection(Battle battle, BattleSide side, int x, int y)
    {
        foreach (Coordinate spot in side.HqCoords)
        {
            if (spot.X == x && spot.Y == y)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Whether every cell of a building at that place is within reach.</summary>
    public static bool verifyCellsConnection(Battle battle, BattleSide side, BuildingType buType, int x, int y)
    {
        for (int cx = x; cx < x + buType.W; cx++)
        {
            for (int cy = y; cy < y + buType.H; cy++)
            {
                // The centre of the cell counts: cell 4 gives 450. Different yards may cover
                // different cells of one building, but a single uncovered cell is enough to refuse
                // it.
                if (!isCellCovered(battle, side, buType, cx * 100 + 50, cy * 100 + 50))
                {
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>Whether a building that is about to be placed would be connected.</summary>
    public static bool verifyBuildingConnection(Battle battle, BattleSide side, BuildingType buType, int x, int y)
    {
        bool anywhere = battle.Pve && side.Id == OpponentOfMission;
        // A headquarters that is not on one of its spots still passes if a yard covers all its
        // cells.
        return (buType.Type == BuildingType.BU_TYPE_HQ && (anywhere || verifyHQConnection(battle, side, x, y)))
            || verifyCellsConnection(battle, side, buType, x, y);
    }

    /// <summary>Connects and disconnects the buildings of a side after its yards have changed.</summary>
    public static void verifyAllBuildingConnection(Battle battle, BattleSide side)
    {
        foreach (Building bu in side.Buildings)
        {
            // Dead buildings and empty entries are passed over. Those that keepsConnection names
            // hold on to whatever Connected value they have.
            if (bu is { Life: > 0 } && !keepsConnection(side, bu.BuType))
            {
                updateConnection(battle, side, bu);
            }
        }
    }

    /// <summary>Works out how many command points the units of a side may hold: what its best headquarters gives.</summary>
    public static void setHQUnits(Battle battle, BattleSide side)
    {
        // Headquarters do not add up. With a base of 10 and 5 for each upgrade, one at upgrade 0
        // and one at 2 give 20, not 30. With none built, the bonuses alone remain.
        int total = 0;
        int[] ofBases = side.CpBase;
        if (ofBases != null)
        {
            // The values per base are only ever raised below, so old ones must go first, or a lost
            // headquarters would go on counting.
            Array.Clear(ofBases);
        }

        foreach (Building hq in side.Hqs)
        {
            if (!isBuilt(hq))
            {
                continue;
            }

            int points = side.HQUnitsBase + side.HQUnitsInc * hq.Upg;
            total = Math.Max(total, points);
            if (ofBases != null && hq.Base < ofBases.Length)
            {
                ofBases[hq.Base] = Math.Max(ofBases[hq.Base], points);
            }
        }

        // The bonuses go into the total alone, not into the values per base. The total has to be
        // stored before the command below sends it.
        side.HQUnitsTotal = total + side.CpFlagBonus + side.SkillCP;
        battle.CommandAdd.addCommandSideUnits(side, side.Cp, side.HQUnitsTotal);
        addCommandSideBarracks(battle, side);
    }

    private static bool isCellCovered(Battle battle, BattleSide side, BuildingType buType, int x, int y)
    {
        // Only a yard can hang on a headquarters, which needs no energy for this; other buildings
        // go straight on to the yards.
        if (buType.Type == BuildingType.BU_TYPE_CONSTR_YARD)
        {
            foreach (Building hq in side.Hqs)
            {
                if (isBuilt(hq) && isWithin(battle, hq, x, y, side.HQRadius))
                {
                    return true;
                }
            }
        }

        foreach (Building yard in side.Constryards)
        {
            // A yard without energy covers nothing, so a change in energy can change what is
            // connected.
            if (isBuilt(yard) && yard.Energy != 0 && isWithin(battle, yard, x, y, side.ConstrRadius))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// Measures from the middle of the building: one at X 10 with W 3 has it at 1150, so the centre
    /// of cell 12, at 1250, is 100 away. A distance equal to the radius is still within reach.
    /// </summary>
    private static bool isWithin(Battle battle, Building bu, int x, int y, int radius)
    {
        int dx = bu.X * 100 + bu.BuType.W * 50 - x;
        int dy = bu.Y * 100 + bu.BuType.H * 50 - y;
        return CheckAndCalc.calcDistance(battle, dx, dy) <= radius;
    }

    private static bool keepsConnection(BattleSide side, BuildingType type) =>
        type.Type == BuildingType.BU_TYPE_QUEST
        || (type.Type == BuildingType.BU_TYPE_CONSTR_YARD && side.PlayerType == BattleSide.PLAYER_TYPE_BOT_OPEN);

    private static void updateConnection(Battle battle, BattleSide side, Building bu)
    {
        bool connected = (bu.BuType.Type == BuildingType.BU_TYPE_HQ && verifyHQConnection(battle, side, bu.X, bu.Y))
            || verifyCellsConnection(battle, side, bu.BuType, bu.X, bu.Y);
        // The old state has to be read before it is overwritten. Commands go out only on a change,
        // so repeated calls announce nothing new.
        bool wasConnected = bu.Connected != 0;
        bu.Connected = (sbyte)(connected ? 1 : 0);
        if (connected == wasConnected)
        {
            return;
        }

        if (connected)
        {
            battle.CommandAdd.addCommandBuildingConnected(bu);
            return;
        }

        // The work of a building without energy is not touched, and then no pause is announced.
        // The disconnection is announced before the pause.
        bool paused = bu.Energy != 0 && pauseWork(bu);
        battle.CommandAdd.addCommandBuildingDisconnected(bu);
        if (paused)
        {
            battle.CommandAdd.addCommandBuildingProgressPause(bu);
        }
    }
}
