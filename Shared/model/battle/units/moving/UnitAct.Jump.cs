namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    private const int JumpCells = 9;

    /// <summary>
    /// Starts a jump of at most jumpDist towards the target, which is at the given distance, to the best free place
    /// around where it would land. False when there is none.
    /// </summary>
    public static bool tryToJump(Battle battle, Unit un, int jumpDist, int distance)
    {
        if (!findLanding(battle, un, jumpDist, distance, out Offset landing, out bool cross, out int length))
        {
            return false;
        }

        if (holdsNextCell(un))
        {
            // A step that had been prepared would leave its cell taken for ever.
            cancelDummy(battle, un, battle.Map.Cells);
        }

        un.NextX = (short)landing.X;
        un.NextY = (short)landing.Y;
        un.WalkCrossFlag = (sbyte)(cross ? un.WalkCrossFlag | Unit.WALK_CROSS_TO : un.WalkCrossFlag & ~Unit.WALK_CROSS_TO);
        setJumpVector(un, cross);
        un.JumpLength = (sbyte)(length * un.Side.JumpVelocity / 100 + 2 * un.Side.JumpDelay);
        un.VisualDx = 0;
        un.VisualDy = 0;
        un.Slip?.clear();
        un.putAccelStage(AccelerateStage.STAND, 0);
        un.Flag |= Unit.FLAG_JUMP;
        un.Energy -= (short)(un.stateType().EnWaste * length / 100);
        un.EnergyRegenNextTick = battle.GlobalTick + 1;
        takeLanding(battle, un);
        if (un.Side == battle.OwnSide)
        {
            battle.CommandAdd.addCommandUnitEnergyChanged(un, un.Energy);
        }

        return true;
    }

    /// <summary>The landing is the unit's from now on, the cell it leaves until it takes off after its last shot.</summary>
    private static void takeLanding(Battle battle, Unit un)
    {
        BattleCellBasic cell = getUnitCellNext(battle, un);
        cell.Dynamic = un.Dummy;
        int delay = un.Side.JumpDelay;
        if (un.FlagShoot != 0)
        {
            Weapon weapon = un.Weapons[0];
            if (weapon.Tick >= 1 && weapon.Tick < weapon.WeType.ShotLength)
            {
                delay += weapon.WeType.ShotLength - weapon.Tick;
            }
        }

        PathAct.cleanPath(battle, un, battle.GlobalTick + delay);
        PathAct.occupyCell(battle, un, cell, battle.GlobalTick, -1);
        un.Flag |= Unit.FLAG_NEXT_CELL;
    }

    private static void setJumpVector(Unit un, bool cross)
    {
        int fromX = PathAct.standsOnCross(un) ? 50 : 0;
        int fromY = fromX;
        if (un.FastResponseStage != FastResponse.NONE)
        {
            fromX = un.FastResponseDx;
            fromY = un.FastResponseDy;
        }

        int half = cross ? 50 : 0;
        un.JumpDx = (short)((un.NextX - un.X) * 100 + half - fromX);
        un.JumpDy = (short)((un.NextY - un.Y) * 100 + half - fromY);
    }

    /// <summary>Looks at nine cells on a spiral; its direction depends on the unit, so that two jumpers part.</summary>
    private static bool findLanding(
        Battle battle, Unit un, int jumpDist, int distance, out Offset landing, out bool cross, out int length)
    {
        int x = un.ObjX;
        int y = un.ObjY;
        if (jumpDist < distance)
        {
            x = un.X + jumpDist * (x - un.X) / distance;
            y = un.Y + jumpDist * (y - un.Y) / distance;
        }

        BattleMap map = battle.Map;
        Offset aim = jumpAim(battle, un);
        int direction = (un.Id & 1) != 0 ? 1 : -1;
        int nearest = sbyte.MaxValue;
        bool found = false;
        landing = default;
        cross = false;
        length = 0;
        for (int look = 0, leg = 0, left = 1; look < JumpCells; look++)
        {
            if (CheckAndCalc.isInside(map, x, y))
            {
                int toAim = CheckAndCalc.calcDistance(battle, x - aim.X, y - aim.Y);
                int toCell = CheckAndCalc.calcDistance(battle, (un.X - x) * 100, (un.Y - y) * 100);
                bool better = toCell <= jumpDist && (toAim < nearest || (toAim == nearest && toCell < length));
                if (better && canLand(battle, un, map.Cells[y][x], out bool onCorner))
                {
                    landing = new Offset(x, y);
                    cross = onCorner;
                    length = toCell;
                    nearest = toAim;
                    found = true;
                }

                // Beyond the edge the spiral doesn't move on.
                if ((leg & 1) == 0)
                {
                    x += direction;
                }
                else
                {
                    y += direction;
                }
            }

            if (--left == 0)
            {
                direction = (leg & 1) != 0 ? -direction : direction;
                leg++;
                left = leg / 2 + 1;
            }
        }

        return found;
    }

    /// <summary>A target that is stepping or jumping is met where it is going.</summary>
    private static Offset jumpAim(Battle battle, Unit un)
    {
        bool leaving = un.Obj is Unit target && (target.Flag & (Unit.FLAG_NEXT_CELL | Unit.FLAG_JUMP)) != 0
            && getUnitCellNext(battle, target).Dynamic is Dummy dummy && dummy == target.Dummy;
        return leaving ? new Offset(((Unit)un.Obj).NextX, ((Unit)un.Obj).NextY) : new Offset(un.ObjX, un.ObjY);
    }

    private static bool canLand(Battle battle, Unit un, BattleCell cell, out bool onCorner)
    {
        int pass = un.stateType().Pass;
        onCorner = false;
        if (cell.Dynamic == null && ((pass >> cell.Pass) & 1) != 0)
        {
            return true;
        }

        onCorner = battle.FeaturesForPathfinding && un.UnType.Cross == UnitType.CROSS_YES
            && cell.Crosscell.Dynamic == null && ((pass >> cell.Crosscell.Pass) & 1) != 0;
        return onCorner;
    }
}
