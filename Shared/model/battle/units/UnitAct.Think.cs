/*
 * Runs the decisions of a unit for one tick. think first serves a pending fast response, then
 * settles the target or the arrival, then jump, deployment and mode, then the search for enemies
 * and the task, and at last the path and the next step. The order matters: each stage may change
 * the objective, the mode or the flags that later ones read, and the path is planned once all have
 * had their say. The small predicates compare position, path and reach, where a unit is within
 * reach when un.Undergo is at least un.Distance.
 */
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>
    /// Highest result of calcDistanceSight at which a point counts as reached.
    /// </summary>
    private const int CloseToPoint = 5;
    /// <summary>
    /// In hundredths of a cell, so two cells: both the shortest reach worth a jump and the distance
    /// by which a jump may fall short.
    /// </summary>
    private const int LeastJump = 200;

    /// <summary>Whether an object can still be fought; what has no life always can.</summary>
    public static bool objAlive(Battle battle, Dynamic obj) => obj.DynCategory switch
    {
        DYNAMIC_CATEGORY_UNIT => ((Unit)obj).Life > 0,
        DYNAMIC_CATEGORY_BUILDING => ((Building)obj).Life > 0,
        DYNAMIC_CATEGORY_WALL => ((Wall)obj).Life > 0,
        _ => true,
    };

    /// <summary>Whether an alliance sees an object; a wall must be seen now, a building at least remembered.</summary>
    public static bool objVisible(Battle battle, Dynamic obj, sbyte alliance) => obj.DynCategory switch
    {
        DYNAMIC_CATEGORY_UNIT => ((Unit)obj).Visible[alliance],
        DYNAMIC_CATEGORY_BUILDING => ((Building)obj).Visible[alliance] != Building.VISIBLE_FALSE,
        DYNAMIC_CATEGORY_WALL => ((Wall)obj).Visible[alliance] == Building.VISIBLE_TRUE,
        _ => true,
    };

    /// <summary>Erases a dead unit when its time has come; the weapons of a living one go on with their rounds.</summary>
    public static void processScenario(Battle battle, Unit un)
    {
        if (un.Life < 1)
        {
            if (battle.GlobalTick >= un.DieTick)
            {
                eraseUnit(battle, un);
            }

            return;
        }

        // A weapon whose Tick isn't 0 is in the middle of a round and goes on even if the unit has
        // stopped shooting. Units without weapons have null here.
        for (int i = 0; un.Weapons != null && i < un.Weapons.Count; i++)
        {
            Weapon weapon = un.Weapons[i];
            if (weapon.Tick != 0 || isShooting(un, i))
            {
                WeaponAct.processShooting(weapon);
            }
        }
    }

    /// <summary>
    /// The decisions of a unit other than a fighter or bomber: its target, its special mode, its task, its way and
    /// whether it walks on.
    /// </summary>
    public static void think(Battle battle, Unit un)
    {
        if (un.FastResponseStage == FastResponse.WAIT_CALC_PATH)
        {
            thinkFastResponse(battle, un);
            return;
        }

        bool inMotion = isInMotion(battle, un);
        // A unit that has braked for a new order does nothing but wait for its first step, so no
        // new decision upsets the path just planned.
        if (un.FastResponseStage == FastResponse.BEFORE_MOVE && hasStepsToGo(un))
        {
            awaitFirstStep(battle, un, inMotion);
            return;
        }

        forgetPreferred(battle, un);
        if (un.Obj != null)
        {
            checkDestination(battle, un, 0);
        }
        else if (isAtObjective(un))
        {
            arrive(battle, un);
        }

        // Deployment may start a mode change, and proceedWithMode right after it lets a standing
        // unit begin at once.
        thinkOfJump(battle, un);
        thinkOfDeployment(battle, un);
        proceedWithMode(battle, un, inMotion);
        if (mayLookForEnemies(un))
        {
            lookForEnemies(battle, un, inMotion);
        }

        // Comes before goOnWithTask, which would otherwise send the unit back to a destination
        // where it already stands.
        endOrderAtDestination(battle, un);
        keepTaskUp(battle, un);
        // goOnWithTask acts as well as answers, so the conditions before it decide whether the
        // task goes on at all: the unit must stand and have nowhere to go.
        bool endsOrder = !inMotion && (isAtObjective(un) || (un.Obj == null && isWithinReach(un))) && goOnWithTask(battle, un);
        if (un.Obj != null && !un.ObjClose)
        {
            // Distance is a square of hundredths of a cell. With a sight of 6, near is 800, and
            // the target is close at 640000 or less. Once set, ObjClose isn't tested again here.
            int near = un.SightCurr * 100 + 200;
            un.ObjClose = near * near >= un.Distance;
        }

        thinkOfPath(battle, un, inMotion);
        // Follows the planning, because only a unit left without a path is moved to the cell where
        // it stands.
        if (!inMotion)
        {
            shiftFastRespondedUnit(battle, un);
        }

        // The task asked for an end if no way leads on, and thinkOfPath has found none.
        if (endsOrder && !hasPath(un))
        {
            endOrder(battle, un);
        }

        if ((un.Flag & Unit.FLAG_JUMP) == 0)
        {
            thinkOfStep(battle, un, inMotion);
        }
    }

    /// <summary>
    /// With FeaturesForPathfinding the stage of acceleration decides, otherwise the visible offset
    /// from the cell.
    /// </summary>
    private static bool isInMotion(Battle battle, Unit un) =>
        battle.FeaturesForPathfinding ? un.AccelStage != AccelerateStage.STAND : un.VisualDx != 0 || un.VisualDy != 0;

    /// <summary>
    /// PathPos is the index of the next step, so it equals PathLen when the path is used up or
    /// empty.
    /// </summary>
    internal static bool hasPath(Unit un) => un.PathPos < un.PathLen;

    private static bool isWithinReach(Unit un) => un.Undergo >= un.Distance;

    /// <summary>
    /// A path may remain although the objective is already within reach; then there is nothing left
    /// to walk.
    /// </summary>
    internal static bool hasStepsToGo(Unit un) => hasPath(un) && !isWithinReach(un);

    /// <summary>Neither at its objective nor within reach of it.</summary>
    internal static bool isMeantElsewhere(Unit un) => !isAtObjective(un) && !isWithinReach(un);

    private static bool isAtObjective(Unit un) => un.X == un.ObjX && un.Y == un.ObjY;

    private static bool isCaptive(Unit un) => un.CaughtByPsionic != null;

    private static bool isChangingMode(Unit un) => (un.Flag & Unit.FLAG_MODE_CHANGE) != 0;

    /// <summary>A unit that changes its mode or jumps takes no other decisions.</summary>
    internal static bool isBusy(Unit un) => (un.Flag & (Unit.FLAG_MODE_CHANGE | Unit.FLAG_JUMP)) != 0;

    private static bool isNear(Battle battle, Unit un, int x, int y) =>
        CheckAndCalc.calcDistanceSight(battle.MiscData, x, y, un.X, un.Y) <= CloseToPoint;

    /// <summary>The cell that holds a point.</summary>
    private static int cellOf(int point) => (point + 50) / 100;

    /// <summary>
    /// Battles with a Version below FriendsAreNotPreferred keep a preferred object of their own
    /// alliance; changing this would change how they run.
    /// </summary>
    private static void forgetPreferred(Battle battle, Unit un)
    {
        Dynamic preferred = un.ObjPreferred;
        if (preferred != null
            && (!objAlive(battle, preferred) || (battle.Version >= RulesSince.FriendsAreNotPreferred && preferred.Alliance == un.Alliance)))
        {
            un.ObjPreferred = null;
        }
    }

    /// <summary>
    /// The blocks run in order and the last objective set wins, so a position to take overrides the
    /// gathering point. Both are in cells, unlike the points of a patrol.
    /// </summary>
    private static void arrive(Battle battle, Unit un)
    {
        un.Forced = 0;
        if (un.Attack != null && !isCaptive(un))
        {
            checkRoutePoint(battle, un);
        }

        if (un.SameSpeed != null)
        {
            Coordinate gathering = un.SameSpeed.Coord;
            if (isNear(battle, un, gathering.X, gathering.Y))
            {
                // SameSpeed is cleared before the speed is worked out again, and the rest of the
                // path is cut to fit the new speed.
                un.SameSpeed = null;
                adjustUnSpeed(battle, un, true);
            }
            else
            {
                setUnObjXY(battle, un, gathering.X, gathering.Y);
            }
        }

        if (un.TakePosition != null)
        {
            Coordinate position = un.TakePosition;
            if (isNear(battle, un, position.X, position.Y))
            {
                giveSiegeModeCommand(battle, un, UnitStateSpecType.SPEC_TO_SIEGE);
                un.TakePosition = null;
            }
            else
            {
                setUnObjXY(battle, un, position.X, position.Y);
            }
        }
    }

    /// <summary>
    /// Needs a visible target that is out of reach, and a unit that isn't busy.
    /// </summary>
    private static void thinkOfJump(Battle battle, Unit un)
    {
        UnitStateType state = un.stateType();
        if (state.JumpDist < 1 || isBusy(un) || un.Obj == null || isWithinReach(un) || !objVisible(battle, un.Obj, un.Alliance))
        {
            return;
        }

        // Energy sets the reach: 30 with a cost of 10 gives 300, three cells, which JumpDist may
        // then cap.
        int reach = IntMath.Div(un.Energy * 100, state.EnWaste);
        if (reach < LeastJump)
        {
            return;
        }

        reach = Math.Min(reach, state.JumpDist * 100);
        int distance = CheckAndCalc.calcDistance(battle, (un.ObjX - un.X) * 100, (un.ObjY - un.Y) * 100);
        // With a reach of 500, a distance of 700 is still tried and 701 is not.
        if (reach + LeastJump < distance || !tryToJump(battle, un, reach, distance))
        {
            return;
        }

        if (un.FlagShoot != 0)
        {
            seizeFire(battle, un);
        }

        // Read again because seizeFire may have changed it; the unit turns towards the landing
        // cell only when it no longer shoots.
        if (un.FlagShoot == 0)
        {
            un.OrientDest = CheckAndCalc.calcOrient(battle.MiscData, un.NextX - un.X, un.NextY - un.Y);
        }
    }

    /// <summary>Artillery looks for targets as far as it will reach once it is deployed, and deploys when it has come that close.</summary>
    private static void thinkOfDeployment(Battle battle, Unit un)
    {
        if (un.UnType.Type != UnitType.UNIT_TYPE_ARTILLERY || !mayDeploy(un))
        {
            return;
        }

        // Only an artillery unit with no target, no forced order and automatic siege on its side
        // searches by itself.
        if (un.Obj == null && un.Forced == 0 && un.Side.AutoSiege == 1 && un.TaskVisual != UnitTaskType.DONT_SHOOT)
        {
            checkEnemy(battle, un, 0);
        }

        if (un.Obj == null)
        {
            return;
        }

        int distance = CheckAndCalc.calcFireDistance(battle, un, 0);
        if (un.Undergo >= distance)
        {
            PathAct.cleanPath(battle, un, -1);
            startModeChange(un);
        }
        else if (isWithinReach(un))
        {
            // Near enough for the present distance but not for deploying. Undergo is below the new
            // value, so the unit counts as out of reach and walks closer.
            un.Distance = distance;
        }
    }

    /// <summary>
    /// Called at several points of a thought, so a change begun by the stage before it is advanced
    /// without waiting for the next thought.
    /// </summary>
    private static void proceedWithMode(Battle battle, Unit un, bool inMotion)
    {
        if (!inMotion && isChangingMode(un))
        {
            processSiegeMode(battle, un);
        }
    }

    /// <summary>
    /// Units at work would drop their job for a target, and those told to hide or hold fire must
    /// not pick one.
    /// </summary>
    private static bool mayLookForEnemies(Unit un) =>
        !isBusy(un)
        && un.Task is not (Unit.TASK_MINE_LAYING or Unit.TASK_IMPLOSION or Unit.TASK_MINE_DETECTING or Unit.TASK_LOADING)
        && un.TaskVisual is not (UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT)
        && un.MineLayingSets is not { Count: > 0 };

    /// <summary>
    /// Bombarding comes first for some units of the computer; if it finds something to do, the rest
    /// is skipped, except that siege units still check for enemies.
    /// </summary>
    private static void lookForEnemies(Battle battle, Unit un, bool inMotion)
    {
        bool computerSiege = un.Side.PlayerType == BattleSide.PLAYER_TYPE_BOT_OPEN && un.UnType.Spec == UnitType.SPEC_SIEGE;
        if (un.Side.PlayerType == BattleSide.PLAYER_TYPE_BOT_OPEN && un.Side.Id == 2
            && (un.stateType().Spec & UnitStateSpecType.SPEC_BOMBARD) != 0)
        {
            bool bombards = checkGAIEnemyFoggers(battle, un);
            proceedWithMode(battle, un, inMotion);
            if (bombards)
            {
                if (computerSiege)
                {
                    checkEnemy(battle, un, 0);
                }

                return;
            }
        }

        // A siege unit of the computer searches even in a state without arms, since verifyGAISiege
        // decides on its mode afterwards.
        if (computerSiege || un.stateType().Armed)
        {
            checkEnemy(battle, un, 0);
        }

        if (computerSiege && !un.SiegeBlocked)
        {
            verifyGAISiege(battle, un);
            proceedWithMode(battle, un, inMotion);
        }
    }

    private static void thinkOfPath(Battle battle, Unit un, bool inMotion)
    {
        // hasPath is tested before isOffSchedule, which reads PathTick at PathPos and needs a step
        // to be there.
        if (!isBusy(un) && mayTravel(un) && isMeantElsewhere(un)
            && (!hasPath(un) || isOffSchedule(battle, un, inMotion)))
        {
            PathAct.calcOptimizedPath(battle, un);
        }

        if (un.PathCut == un.PathPos && !hasPath(un))
        {
            PathAct.cleanPath(battle, un, -1);
        }
    }

    /// <summary>
    /// Outside the usual state only the kinds named here may travel.
    /// </summary>
    internal static bool mayTravel(Unit un) =>
        un.State == Unit.STATE_USUAL
        || un.UnType.Spec is UnitType.SPEC_SNIPER or UnitType.SPEC_AIR
        || un.UnType.Type is UnitType.UNIT_TYPE_SABOTEUR or UnitType.UNIT_TYPE_FOG or UnitType.UNIT_TYPE_SHIELD or UnitType.UNIT_TYPE_BUFF;

    /// <summary>Cells are claimed by the tick: a unit that has missed its next step, or stands before one far off, plans anew.</summary>
    private static bool isOffSchedule(Battle battle, Unit un, bool inMotion)
    {
        if (isHelicopterType(un))
        {
            return false;
        }

        int due = un.PathTick[un.PathPos];
        // At tick 500 a moving unit must have its step due at exactly 500. A standing one with a
        // speed of 20 keeps a step due at 519 and plans anew for 520.
        return inMotion ? due != battle.GlobalTick : due >= battle.GlobalTick + un.SpeedCurr;
    }
}
