/*
 * Creates units and takes them out of the battle again. createUnit finds a slot and a cell, then
 * fills the unit step by step; the order matters, since later steps read the id, side, position
 * and heading set by earlier ones. A unit comes in one of three ways: walking out of its
 * building's exit, standing on a cell, or flying. The commands to the view come near the end, when
 * the unit is complete. eraseUnit undoes the counting and the entries on the map, and leaves the
 * object in its slot with a life of 0, which findFreeSlot takes as free.
 */
using com.stonecrow.vyr.entities.battle.flight;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>
    /// In hundredths of a cell, so five cells.
    /// </summary>
    private const int FlyInDistance = 500;

    /// <summary>
    /// Puts a new unit on the map: on the cell or the nearest free one, or with exactPosition on the cell
    /// itself. With init it counts against the limit of its side; without it the building bu has counted it
    /// and, on an exact position, lets it step out. Absent when there is no room for it.
    /// </summary>
    /// <param name="orient">Negative leaves the heading to the rules.</param>
    /// <param name="routeStart">Where a plane flies to at first; may be absent.</param>
    public static Unit createUnit(
        Battle battle, Building bu, BattleSide side, UnitType unType, int x, int y, bool init, sbyte baseNo,
        bool exactPosition, short orient, GAICoordinate routeStart)
    {
        // Only a unit with init is held to the limit, as its building has counted any other one
        // already. Both a reached limit and full slots end as -1.
        int slot = init && side.UnCount >= BattleSide.UNIT_MAX ? -1 : findFreeSlot(side);
        if (slot < 0)
        {
            return null;
        }

        Unit un = newUnit(unType);
        // The slot needs no clearing if no cell is found: the new unit still has a life of 0, so
        // the slot goes on counting as free.
        side.Units[slot] = un;
        if (!findCell(battle, un, x, y, exactPosition))
        {
            return null;
        }

        // Counted only after the cell is found, so a failed creation leaves the side's numbers as
        // they were.
        if (init)
        {
            side.UnCount++;
            side.Cp += unType.Cp;
            battle.CommandAdd.addCommandSideUnits(side, side.Cp, side.HQUnitsTotal);
        }

        bool stepsOut = exactPosition && !init;
        // Gives the id and side that the steps below rely on, such as the heading chosen from the
        // id.
        register(battle, un, side, baseNo);
        setStart(battle, un);
        if (stepsOut)
        {
            stepOut(battle, un, bu);
        }
        else
        {
            // 0 is a proper heading; only negative values leave the choice open. A unit that steps
            // out ignores orient and faces its exit.
            un.Orient = orient >= 0 ? orient : chooseOrient(battle, un, bu);
            un.OrientDest = un.Orient;
        }

        startEnergy(battle, un, unType.States[0]);
        un.Next = new Unit[battle.Alliances.Length];
        // From here on the slot is taken and the loops over units no longer pass this one by.
        un.Life = unType.Life;
        // Comes after the heading, which each weapon copies.
        addWeapons(battle, un);
        settle(battle, un);
        battle.Dynamics[un.Id] = un;
        if (isPlane(un))
        {
            takeOff(battle, un, init, routeStart);
        }
        else if (!stepsOut)
        {
            putOnCell(battle, un);
        }

        if (battle.AlwaysDefend)
        {
            setDefend(battle, un, un.ObjX, un.ObjY);
        }

        addTaskLists(un);
        addToHash(battle, un);
        // Only a unit that its building puts on a free cell is reported idle at once.
        reportCreated(battle, un, bu, !init && !exactPosition);
        showToAlliances(battle, un);
        if (!isPlane(un))
        {
            FlagAct.attackBonusUnit(battle, un, false);
        }

        return un;
    }

    /// <summary>Frees the slot of a unit that has left the hash already.</summary>
    public static void eraseUnit(Battle battle, Unit un)
    {
        // The map is cleaned while Skirt and Dummy are still there, and the view is told before
        // erase drops them.
        un.Life = 0;
        if (!isPlane(un))
        {
            cleanUnitFromMap(battle, un);
        }

        BattleSide side = un.Side;
        // Lowered for units without init too, since their building has counted them.
        side.UnCount--;
        side.Cp -= un.UnType.Cp;
        battle.CommandAdd.addCommandSideUnits(side, side.Cp, side.HQUnitsTotal);
        battle.Dynamics.Remove(un.Id);
        addCommandUnitErase(battle, un);
        un.erase();
    }

    /// <summary>Tells the view of a unit.</summary>
    public static void addCommandUnitCreate(Battle battle, Unit un, Building bu)
    {
        battle.CommandAdd.addCommandUnitCreate(un, bu);
        un.CreatedOnClient = true;
    }

    /// <summary>Tells the view that a unit it knows is gone.</summary>
    public static void addCommandUnitErase(Battle battle, Unit un)
    {
        if (un.CreatedOnClient)
        {
            battle.CommandAdd.addCommandUnitErase(un);
            un.CreatedOnClient = false;
        }
    }

    /// <summary>Whether the view knows an object. What is no unit, building or wall always counts as known.</summary>
    public static bool objCreatedOnClient(Dynamic obj) => obj switch
    {
        Unit un => un.CreatedOnClient,
        IBuilding building => building.CreatedOnClient,
        _ => true,
    };

    /// <summary>The first slot of a side that is empty or whose unit is erased, -1 when all are taken.</summary>
    internal static int findFreeSlot(BattleSide side)
    {
        for (int i = 0; i < BattleSide.UNIT_MAX; i++)
        {
            // A negative life still holds the slot, so a plane on its way down is not replaced.
            if (side.Units[i] == null || side.Units[i].Life == 0)
            {
                return i;
            }
        }

        return -1;
    }

    /// <summary>
    /// Boats start as ground units here; settle changes that once the cell is known.
    /// </summary>
    private static Unit newUnit(UnitType unType) => new()
    {
        UnType = unType,
        Path = [new short[PathAct.PATH_MAX_NEW], new short[PathAct.PATH_MAX_NEW]],
        Cross = new bool[PathAct.PATH_MAX_NEW],
        PathTick = new int[PathAct.PATH_MAX_NEW],
        Occupation = unType.Type switch
        {
            UnitType.UNIT_TYPE_FIGHTER => Unit.OCCUPATION_AIR_FIGHTER,
            UnitType.UNIT_TYPE_BOMBER => Unit.OCCUPATION_AIR_BOMBER,
            UnitType.UNIT_TYPE_HELICOPTER => Unit.OCCUPATION_AIR_HELICOPTER,
            _ => Unit.OCCUPATION_GROUND,
        },
    };

    private static bool findCell(Battle battle, Unit un, int x, int y, bool exactPosition)
    {
        // Planes and exact positions take the cell unchecked. Others move to the nearest free
        // cell, and null from the search means that there is no room.
        if (!exactPosition && !isPlane(un) && !CheckAndCalc.isUnitFreeCell(battle, un.UnType, x, y, false))
        {
            Coordinate free = CheckAndCalc.snailSearch(battle, un, x, y, false);
            if (free == null)
            {
                return false;
            }

            x = free.X;
            y = free.Y;
        }

        un.X = (short)x;
        un.Y = (short)y;
        return true;
    }

    private static void register(Battle battle, Unit un, BattleSide side, sbyte baseNo)
    {
        un.Id = battle.grantNextDynId();
        // The dummy shares the id of its unit, while the skirt's is shifted by DUMMY_ID_DIAP, so
        // the two can be told apart.
        un.Dummy = new Dummy(un, DynamicCategory.DYNAMIC_CATEGORY_DUMMY) { Id = un.Id };
        if (PathAct.isSkirted(un))
        {
            un.Skirt = new Dummy(un, DynamicCategory.DYNAMIC_CATEGORY_SKIRT) { Id = un.Id + Battle.DUMMY_ID_DIAP };
        }

        un.Side = side;
        un.Base = baseNo;
        un.Alliance = side.Alliance;
    }

    private static void setStart(Battle battle, Unit un)
    {
        // Under older rules, and for all but infantry, Slip stays null, so its users have to check
        // for that.
        if (battle.Version >= RulesSince.SlippingInfantry && un.UnType.Category == UnitType.UNIT_CATEGORY_INFANTRY)
        {
            // Half the walking pace: at Speed 10 a cell takes 10 ticks, so walking covers 10
            // hundredths a tick and strafing 100 / 20 = 5, up to 25 in all. Speed must not be 0.
            int strafeStep = IntMath.Div(100, 2 * un.UnType.States[0].Speed);
            un.Slip = new SlipInfo { StrafeStep = strafeStep, StrafeMax = 5 * strafeStep, XTo = un.X * 100, YTo = un.Y * 100 };
        }

        un.PathCut = -1;
        un.ObjX = un.X;
        un.ObjY = un.Y;
        un.DestX = -1;
        un.MineDistance = -1;
        un.ObjXPix = -1;
        // The first decision comes on the next tick, narrowed as in BattleAct.thinkIn.
        un.Think = (sbyte)(battle.GlobalTick + 1);
        // -1 lies before every tick. With 0 the unit would count as stunned during tick 0, because
        // the end tick is included.
        un.StunnedUntilTick = -1;
        un.TaskUntilTick = -1;
        un.ShieldUntilTick = -1;
        un.BuffUntilTick = -1;
        un.FoggedOnTick = -1;
        un.NearfogOnTick = -1;
        un.ActionUntilTick = -1;
        un.Energy = un.UnType.States[0].EnMax;
        un.PatrolDefend = new PatrolRoute { Points = [new Coordinate(un.X * 100, un.Y * 100)] };
        if (!battle.Pve && battle.Rush != null)
        {
            un.RushTick = battle.GlobalTick + battle.Rush.TickRecalcOut;
        }

        adjustUnSpeed(battle, un, false);
    }

    /// <summary>
    /// Tick and id replace chance, so a replay gets the same headings: tick 100 with id 7 gives
    /// 310, and the next id in the same tick faces 30 degrees further.
    /// </summary>
    private static short chooseOrient(Battle battle, Unit un, Building bu) =>
        bu != null && bu.BuType.Type == BuildingType.BU_TYPE_AIR_FACTORY
            ? bu.Angle
            : (short)((battle.GlobalTick + un.Id * 30) % 360);

    /// <summary>The unit is in the exit of its building at once and walks there from inside with the first step.</summary>
    private static void stepOut(Battle battle, Unit un, Building bu)
    {
        Coordinate exit = PathAct.isSkirted(un) ? bu.Exit3 : bu.Exit2;
        int dx = exit.X - un.X;
        int dy = exit.Y - un.Y;
        un.Orient = CheckAndCalc.calcOrient(battle.MiscData, dx, dy);
        un.OrientDest = un.Orient;
        // For the rules the unit stands in the exit from now on. Its path is that one cell, and
        // PathPos 1 below marks it as walked.
        un.X = un.NextX = un.ObjX = un.Path[0][0] = (short)exit.X;
        un.Y = un.NextY = un.ObjY = un.Path[1][0] = (short)exit.Y;
        un.PathLen = 1;
        // setStart aimed the slip at the cell inside the building; it has to follow to the exit.
        // Battles under older rules keep the earlier target.
        if (un.Slip != null && battle.Version >= RulesSince.SlipsAreCleared)
        {
            un.Slip.XTo = un.X * 100;
            un.Slip.YTo = un.Y * 100;
        }

        takeExit(battle, un);
        startStepOut(battle, un, dx * 100, dy * 100);
        un.PathPos = 1;
    }

    private static void takeExit(Battle battle, Unit un)
    {
        BattleCell cell = battle.Map.Cells[un.Y][un.X];
        // The side's EmptyDummy has to leave the exit before the unit can occupy it.
        PathAct.cleanCell(battle, un.Side.EmptyDummy, cell, -1, -1);
        PathAct.occupyCell(battle, un, cell, battle.GlobalTick, -1);
        if (un.Skirt != null)
        {
            addSkirt(battle, un);
            foreach (BattleCellBasic point in new SkirtArea(battle, un.X, un.Y))
            {
                PathAct.occupyCell(battle, un.Skirt, point, battle.GlobalTick, -1);
            }
        }

        cell.Dynamic = un;
    }

    private static void startStepOut(Battle battle, Unit un, int walkDx, int walkDy)
    {
        int accelerate = un.UnType.States[0].Accelerate;
        un.WalkDx = walkDx;
        un.WalkDy = walkDy;
        un.StepCount = (short)(CheckAndCalc.calcDistance(battle, walkDx, walkDy) * un.SpeedCurr / 100);
        // The step begins partly done, at half the acceleration rounded up: Accelerate 5 gives 3,
        // none gives 1.
        un.StepCur = (short)(accelerate < 1 ? 1 : (accelerate + 1) / 2);
        un.Moving = true;
        un.putAccelStage(AccelerateStage.GO, 0);
        // For a walk of 200 with StepCount 20 and StepCur 2, 20 are done, so Dx is 20 - 200 =
        // -180. StepCount divides here, so the exit must lie away from the starting cell.
        int doneDx = IntMath.Div(walkDx * un.StepCur, un.StepCount);
        int doneDy = IntMath.Div(walkDy * un.StepCur, un.StepCount);
        un.Dx = (short)(doneDx - walkDx);
        un.Dy = (short)(doneDy - walkDy);
        // Takes the done part back for the eye: -180 and a VisualDx of -20 make -200, so the unit
        // appears exactly where it came from and not with a jump.
        if (accelerate >= 1)
        {
            un.VisualDx = -doneDx;
            un.VisualDy = -doneDy;
        }
    }

    private static void startEnergy(Battle battle, Unit un, UnitStateType state)
    {
        if (state.EnRegen > 0)
        {
            un.EnergyRegenNextTick = battle.GlobalTick + 1;
        }

        if (state.EnWaste > 0)
        {
            un.EnergySpendNextTick = battle.GlobalTick + 1;
        }
    }

    private static void addWeapons(Battle battle, Unit un)
    {
        List<UnitStateType> states = un.UnType.States;
        for (int i = 0; i < states.Count; i++)
        {
            if (states[i].Weapons == null)
            {
                continue;
            }

            // The weapons of all states share one list and are told apart by State. Without any
            // the list stays null.
            un.Weapons ??= new List<Weapon>(states[i].Weapons.Count);
            foreach (WeaponType type in states[i].Weapons)
            {
                var weapon = new Weapon { WeType = type, Orient = un.Orient, OrientDest = un.Orient, State = (sbyte)i };
                if (type.Type == WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC)
                {
                    // This kind aims at a place, so it gets a target object of its own, with an id
                    // from the same counter as the units.
                    weapon.ObjTerritory = new EmptyTarget { Id = battle.grantNextDynId() };
                }

                un.Weapons.Add(weapon);
            }
        }
    }

    private static void settle(Battle battle, Unit un)
    {
        un.Visible = new bool[battle.Alliances.Length];
        // The own alliance sees the unit from the start; showToAlliances adds the others.
        un.Visible[un.Alliance] = true;
        if (un.Occupation == Unit.OCCUPATION_GROUND)
        {
            sbyte pass = battle.Map.Cells[un.Y][un.X].Pass;
            // The cell decides between land and water, so this needs the final position, after any
            // step to the exit. Aircraft keep their occupation.
            if (pass == BattleCell.PASS_WATER)
            {
                un.Occupation = un.UnType.Spec == UnitType.SPEC_SUBMARINE ? Unit.OCCUPATION_SUBWATER : Unit.OCCUPATION_WATER;
            }

            setInForest(un, pass);
        }

        // Needs the forest flag and the side, so it comes last.
        un.calcSightCurr();
    }

    /// <summary>A plane of a factory flies home by itself; any other one flies in from outside.</summary>
    private static void takeOff(Battle battle, Unit un, bool init, GAICoordinate routeStart)
    {
        un.FlightMap = new FlightMap { FlightMode = FlightMap.FLIGHT_MODE_FROM_FACTORY };
        if (!init)
        {
            return;
        }

        AirportSlot slot = BuildingAct.findAirportSlot(battle, null, true, un, un.UnType.Type);
        // A given route goes before a free airport slot. With neither, the -1 sends the plane away
        // below.
        Offset target = routeStart != null ? new Offset(routeStart.X * 100, routeStart.Y * 100)
            : slot != null ? new Offset(slot.Bu.X * 100 + slot.X, slot.Bu.Y * 100 + slot.Y)
            : new Offset(-1, -1);
        if (target.X < 0)
        {
            un.FlightMap.TargetDistance = -1;
            un.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_AWAY;
            un.OrientDest = FlightAct.buildFlightMap(battle, un);
            return;
        }

        un.Moving = true;
        un.Orient = CheckAndCalc.calcOrient(battle.MiscData, target.X - un.XLogic, target.Y - un.YLogic);
        un.OrientDest = un.Orient;
        Offset ahead = CheckAndCalc.calcVector(battle.MiscData, FlyInDistance, un.Orient);
        // Moves the plane back along its heading, so that it comes in from 500 behind its cell,
        // flying towards the target.
        un.Dx -= (short)ahead.X;
        un.Dy -= (short)ahead.Y;
        // With a given route the mode stays FLIGHT_MODE_FROM_FACTORY and no flight map is built
        // here.
        if (routeStart == null)
        {
            un.FlightMap.FlightMode = FlightMap.FLIGHT_MODE_AIRPORT_CHANGE;
            FlightAct.buildFlightMap(battle, un);
        }
    }

    private static void putOnCell(Battle battle, Unit un)
    {
        BattleCell cell = battle.Map.Cells[un.Y][un.X];
        // A skirted unit is entered by putSkirt alone. A helicopter uses the cell's Air and
        // occupies nothing, so the place for ground units stays free.
        if (un.Skirt != null)
        {
            putSkirt(battle, un);
        }
        else if (isHelicopter(un))
        {
            cell.Air = un;
        }
        else
        {
            cell.Dynamic = un;
            PathAct.occupyCell(battle, un, cell, battle.GlobalTick, -1);
        }
    }

    private static void addTaskLists(Unit un)
    {
        UnitType type = un.UnType;
        if (type.Type == UnitType.UNIT_TYPE_PSIONIC)
        {
            un.UnitsCaught = [];
        }

        // The pattern also fails for null, so a side without mine types gets no list.
        if (isMineLayer(un) && un.Side.MineTypes is { Count: > 0 })
        {
            un.MineLayingSets = [];
        }

        if (type.Type is UnitType.UNIT_TYPE_FORTRESS or UnitType.UNIT_TYPE_AMPHIBIAN or UnitType.UNIT_TYPE_CLAW)
        {
            un.MinesDetected = [];
        }
    }

    private static void reportCreated(Battle battle, Unit un, Building bu, bool idle)
    {
        CommandAdd view = battle.CommandAdd;
        // Must come first: the commands after it refer to a unit that the view has to know.
        addCommandUnitCreate(battle, un, bu);
        view.addCommandUnitOccupationChanged(un, un.Occupation);
        if (un.Energy > 0 && un.Side == battle.OwnSide)
        {
            view.addCommandUnitEnergyChanged(un, un.UnType.States[0].EnMax);
        }

        if (isPlane(un))
        {
            view.addCommandUnitAction(un, UnitActionType.MOVE);
        }

        if (idle)
        {
            view.addCommandUnitIdle(un);
        }
    }

    private static void showToAlliances(Battle battle, Unit un)
    {
        for (int i = 0; i < battle.Alliances.Length; i++)
        {
            // The |= keeps what settle has set for the own alliance. Another one sees the unit at
            // once if its Fog is set at the unit's cell.
            un.Visible[i] |= i != un.Alliance && FogAct.isSet(battle.Alliances[i].Fog, un.X, un.Y);
        }

        setVisibility(battle, un, true);
    }
}
