namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    private const int ProtectionPeriod = 4;

    /// <summary>A psionic takes over the enemies around a point for which its side has room.</summary>
    public static void psionicCatch(Battle battle, Unit un, int x, int y, int radius)
    {
        if (un.Life < 1)
        {
            // Its wave outlived it, and nobody would ever let the captives go.
            return;
        }

        foreach (Unit v in UnitsAround.enemies(battle, un.Alliance, (x + 50) / 100, (y + 50) / 100, radius / 100 + 1))
        {
            if (v.Life < 0 || !canBeCaught(v) || CheckAndCalc.calcDistance(battle, v.XLogic - x, v.YLogic - y) > radius)
            {
                continue;
            }

            int slot = findFreeSlot(un.Side);
            if (slot < 0)
            {
                continue;
            }

            v.CaughtFromSide = v.Side;
            v.CaughtFromBase = v.Base;
            v.CaughtByPsionic = un;
            un.UnitsCaught.Add(v);
            changeSide(battle, v, un.Side, slot, un.Base, un.UnType.Cp);
        }

        if (un.UnitsCaught.Count > 0)
        {
            un.EnergySpendNextTick = battle.GlobalTick + 1;
        }
    }

    /// <summary>A psionic sends all it holds back. Those whose side has no room stay with the side they are on.</summary>
    public static void psionicLetGo(Battle battle, Unit un)
    {
        foreach (Unit v in un.UnitsCaught)
        {
            int slot = findFreeSlot(v.CaughtFromSide);
            if (slot >= 0)
            {
                v.CaughtByPsionic = null;
                changeSide(battle, v, v.CaughtFromSide, slot, v.CaughtFromBase, un.UnType.Cp);
            }
        }

        un.UnitsCaught.Clear();
        un.EnergyRegenNextTick = battle.GlobalTick + 1;
    }

    /// <summary>
    /// The captive belongs to its new side for good. Until now it has counted there as many command points as its psionic
    /// takes; from now on it counts its own.
    /// </summary>
    internal static void endCaptivity(Battle battle, Unit un)
    {
        Unit psionic = un.CaughtByPsionic;
        if (psionic == null)
        {
            return;
        }

        // A psionic that is gone has let go of its list, though not always of its units.
        psionic.UnitsCaught?.Remove(un);
        un.CaughtByPsionic = null;
        int difference = un.UnType.Cp - psionic.UnType.Cp;
        BattleSide home = un.CaughtFromSide;
        un.Side.Cp += difference;
        home.Cp -= difference;
        battle.CommandAdd.addCommandSideUnits(home, home.Cp, home.HQUnitsTotal);
    }

    /// <summary>Renews the shield over the friends around the unit and over itself.</summary>
    public static void protectWithShield(Battle battle, Unit un)
    {
        foreach (Unit w in friendsInField(battle, un))
        {
            if (!isInField(battle, un, w))
            {
                continue;
            }

            // A cover that ran out in the last tick may have been reported as ended already.
            if (w.ShieldUntilTick < battle.GlobalTick)
            {
                battle.CommandAdd.addCommandUnitUnderShieldOn(w);
            }

            w.ShieldUntilTick = battle.GlobalTick + ProtectionPeriod;
        }
    }

    /// <summary>Renews the buff of the friends around the unit and of itself.</summary>
    public static void protectWithBuff(Battle battle, Unit un)
    {
        foreach (Unit w in friendsInField(battle, un))
        {
            if (!isInField(battle, un, w))
            {
                continue;
            }

            if (w.BuffUntilTick < battle.GlobalTick)
            {
                battle.CommandAdd.addCommandUnitUnderBuffOn(w);
            }

            w.BuffUntilTick = battle.GlobalTick + ProtectionPeriod;
        }
    }

    /// <summary>Puts a unit that is off the map on another cell at once and ends its walk.</summary>
    public static void teleportUnit(Battle battle, Unit un, int x, int y, bool cross)
    {
        PathAct.cleanPath(battle, un, 0);
        if ((un.Flag & Unit.FLAG_JUMP) == 0)
        {
            un.StepCur = 0;
            un.Dx = un.Dy = (short)(cross ? 50 : 0);
        }

        un.FastResponseStage = FastResponse.NONE;
        teleportUnitInner(battle, un, x, y, cross);
    }

    /// <summary>Puts a unit that is off the map on another cell; its offset inside the cell stays.</summary>
    public static void teleportUnitInner(Battle battle, Unit un, int x, int y, bool cross)
    {
        bool otherBucket = isOtherBucket(un, x, y);
        if (otherBucket)
        {
            eraseFromHash(battle, un);
        }

        if (un.Obj == null && un.ObjX == un.X && un.ObjY == un.Y)
        {
            setUnObjXY(battle, un, x, y);
            if (battle.AlwaysDefend && isDefendAt(battle, un, un.X, un.Y))
            {
                setDefend(battle, un, x, y);
            }
        }

        un.X = (short)x;
        un.Y = (short)y;
        setStandsOnCross(un, cross);
        if (otherBucket)
        {
            addToHash(battle, un);
        }

        BattleCellBasic cell = getUnitCell(battle, un);
        if (un.Skirt != null)
        {
            putSkirt(battle, un);
        }
        else
        {
            cell.Dynamic = un;
            PathAct.occupyCell(battle, un, cell, battle.GlobalTick, -1);
        }

        un.Flag &= ~Unit.FLAG_NEXT_CELL;
        enterTerrain(battle, un, cell.Pass);
        standStill(battle, un);
        FlagAct.attackBonusUnit(battle, un, true);
    }

    private static bool canBeCaught(Unit v) =>
        v.CaughtByPsionic == null
        && v.UnType.Type is not (UnitType.UNIT_TYPE_PSIONIC or UnitType.UNIT_TYPE_SABOTEUR or UnitType.UNIT_TYPE_SHIELD
            or UnitType.UNIT_TYPE_BUFF or UnitType.UNIT_TYPE_FOG or UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER);

    /// <param name="cp">The command points that go with the unit, whatever its own type takes.</param>
    private static void changeSide(Battle battle, Unit v, BattleSide to, int slot, sbyte baseNo, sbyte cp)
    {
        BattleSide from = v.Side;
        endWork(battle, v);
        forgetOrders(battle, v);
        eraseFromHash(battle, v);
        v.FlagShoot = 0;
        from.Units[Array.IndexOf(from.Units, v)] = null;
        to.Units[slot] = v;
        moveCounts(battle, from, to, cp + v.TransferList.Sum(carried => carried.UnitType.Cp));
        v.Side = to;
        v.Alliance = to.Alliance;
        v.Base = baseNo;
        v.Forced = 0;
        PathAct.cleanPath(battle, v, -1);
        v.calcObjWithClose(null);
        setUnObjXY(battle, v, v.X, v.Y);
        setUnMovingGround(battle, v);
        addToHash(battle, v);
        battle.CommandAdd.addCommandUnitTransferToSide(v, to);
    }

    /// <summary>
    /// The unit stays where it is and doesn't go on to where its old side has sent it. It remains in its group, which may
    /// have it back one day.
    /// </summary>
    private static void forgetOrders(Battle battle, Unit un)
    {
        if (un.Task == Unit.TASK_PATROL)
        {
            endTask(battle, un);
        }

        un.DestX = -1;
        leaveFormation(battle, un);
        if (battle.AlwaysDefend)
        {
            setDefend(battle, un, un.X, un.Y);
        }
    }

    private static void moveCounts(Battle battle, BattleSide from, BattleSide to, int cp)
    {
        from.UnCount--;
        to.UnCount++;
        from.Cp -= cp;
        to.Cp += cp;
        battle.CommandAdd.addCommandSideUnits(from, from.Cp, from.HQUnitsTotal);
        battle.CommandAdd.addCommandSideUnits(to, to.Cp, to.HQUnitsTotal);
    }

    private static UnitsAround friendsInField(Battle battle, Unit un) =>
        UnitsAround.own(battle, un.Alliance, un.X, un.Y, un.Side.ShieldFogRadius / 100 + 2);

    private static bool isInField(Battle battle, Unit un, Unit w) =>
        w.UnType.Category != UnitType.UNIT_CATEGORY_AIRCRAFT && w.Life > 0
        && CheckAndCalc.calcDistance(battle, w.XVisual - un.XVisual, w.YVisual - un.YVisual) <= un.Side.ShieldFogRadius;

    private static void standStill(Battle battle, Unit un)
    {
        un.VisualDx = 0;
        un.VisualDy = 0;
        un.Slip?.clear();
        un.putAccelStage(AccelerateStage.STAND, 0);
        if ((un.Flag & Unit.FLAG_JUMP) == 0)
        {
            un.Moving = false;
        }

        if (un.VisualDo != 0)
        {
            un.VisualDo = 0;
            battle.CommandAdd.addCommandUnitRotate(un, (short)un.OrientVisual);
        }

        battle.CommandAdd.addCommandUnitMove(un, un.XVisual, un.YVisual, 1);
        un.LastActionTick = battle.GlobalTick;
    }
}
