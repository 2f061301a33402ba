namespace com.stonecrow.vyr.entities.battle;

/// <summary>A place for one building of the computer opponent, with the units that have to leave it.</summary>
internal sealed class BuildingSite
{
    /// <summary>As the first value of an exit: the building has none.</summary>
    private const sbyte NoExit = -10;

    private readonly Battle battle;
    private readonly BuildingType type;
    private readonly int x;
    private readonly int y;
    private readonly List<Unit> units = [];
    private readonly List<Unit> jumps = [];

    public BuildingSite(Battle battle, BuildingType type, int x, int y)
    {
        this.battle = battle;
        this.type = type;
        this.x = x;
        this.y = y;
        inspect();
    }

    /// <summary>The ground isn't made for the building.</summary>
    public bool Unfit { get; private set; }

    /// <summary>Something stands there that can't be moved.</summary>
    public bool Occupied { get; private set; }

    /// <summary>Whether a whole footprint lies on ground that is made for the building, whatever stands there.</summary>
    public static bool isFit(Battle battle, BuildingType type, int x, int y)
    {
        for (int i = x; i < x + type.W; i++)
        {
            for (int j = y; j < y + type.H; j++)
            {
                if (!isCellFit(battle, type, i, j))
                {
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>The cell on which units come out of a building; absent when it has none.</summary>
    public static Offset? findExit(BuildingType type, int x, int y, short angle)
    {
        if (type.Exit is not { Length: >= 4 } || type.Exit[0] <= NoExit)
        {
            return null;
        }

        sbyte[] exit = BuildingAct.transformExit(type.Exit, type.W, angle);
        return new Offset(x + exit[2], y + exit[3]);
    }

    /// <summary>Whether the units of a building can move on where they come out.</summary>
    public static bool isExitFit(Battle battle, BuildingType type, Offset exit) =>
        CheckAndCalc.isInside(battle.Map, exit.X, exit.Y) && battle.Map.Cells[exit.Y][exit.X].Pass == groundOf(type);

    /// <summary>Puts the building up and moves the units off. Returns its slot, or -1 when the side has no room for it.</summary>
    public int build(BattleSide side, sbyte level, short angle, sbyte state, sbyte baseNo, bool deploy)
    {
        int slot = BuildingAct.createBuilding(battle, side, type, x, y, level, angle, state, baseNo, deploy, 0, 0);
        if (slot >= 0 && units.Count + jumps.Count > 0)
        {
            BuildingAct.clearUnitsAfterBuSet(battle, x, y, type, units, jumps);
        }

        return slot;
    }

    internal static bool isCellFit(Battle battle, BuildingType type, int x, int y)
    {
        if (!CheckAndCalc.isInside(battle.Map, x, y))
        {
            return false;
        }

        BattleCell cell = battle.Map.Cells[y][x];
        return cell.Build && cell.Pass == groundOf(type);
    }

    private static sbyte groundOf(BuildingType type) =>
        BattleSide.IsWaterBuilding(type) ? BattleCell.PASS_WATER : BattleCell.PASS_GROUND;

    /// <summary>Looks no further than the first cell that forbids the building.</summary>
    private void inspect()
    {
        for (int i = x; i < x + type.W; i++)
        {
            for (int j = y; j < y + type.H; j++)
            {
                Unfit = !isCellFit(battle, type, i, j);
                Occupied = !Unfit && !BuildingAct.checkCellForUnit(battle, battle.Map.Cells[j][i], units, jumps, true);
                if (Unfit || Occupied)
                {
                    return;
                }
            }
        }

        BuildingAct.checkCrosscellsForUnits(battle, x, y, type, units, jumps);
    }
}
