/*
 * Chooses what a unit attacks and passes requests for single weapons on to checkWeaponEnemy. For
 * the unit, checkUnitEnemy keeps a good or forced target, then tries the preferred one, and leaves
 * the rest to chooseEnemy, which weighs the best unit in sight against the best building. Two
 * measures are in use and must not be mixed: sight distances and search radii are cells, while
 * fire distances and reaches are squared. Some units are averse to helicopters, so such a target
 * counts as shunned and the search goes on past it.
 */
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>
    /// Puts no building before another, so the distance decides.
    /// </summary>
    private const sbyte PriorityNone = 0;
    private const sbyte PriorityDefence = 1;
    private const sbyte PriorityFighter = 2;
    /// <summary>
    /// In cells; it replaces both sight and weapon reach for a fighter in its special state.
    /// </summary>
    private const int FighterSearchRadius = 14;

    /// <summary>Kinds of target that stand on the map: ground and water.</summary>
    private const int SurfaceAiming = 1 << Unit.OCCUPATION_GROUND | 1 << Unit.OCCUPATION_WATER;

    /// <summary>Chooses the target of the unit (pos 0) or of one of its weapons (counted from 1).</summary>
    public static void checkEnemy(Battle battle, Unit un, int pos)
    {
        if (pos > 0)
        {
            checkWeaponEnemy(battle, un, pos);
        }
        else
        {
            checkUnitEnemy(battle, un);
        }
    }

    /// <summary>The best visible enemy unit in sight, see <see cref="BestTarget"/>. Distances are cells.</summary>
    /// <param name="unmoveableWeaponDist">How far the unit reaches from where it stands, squared; 0 when it can go nearer.</param>
    public static Unit findEnemyInHashSight(
        Battle battle, Unit un, int radius, int minRadius, int unmoveableWeaponDist, sbyte[] priority, sbyte alliance,
        int hx1, int hy1, int hx2, int hy2, sbyte aiming, bool areaCover) =>
        CheckAndCalc.findBest(
            battle, new SightSearch(battle, un, unmoveableWeaponDist, priority), radius, minRadius, alliance, hx1, hy1, hx2, hy2, aiming, areaCover);

    /// <summary>The enemy building in sight to attack first: by priority, then the nearest; on a tie the first found.</summary>
    /// <param name="unmoveableWeaponDist">How far the unit reaches from where it stands, squared; 0 when it can go nearer.</param>
    public static Building findEnemyBuInHashSight(
        Battle battle, Unit un, int radius, int minRadius, int unmoveableWeaponDist, sbyte alliance,
        int hx1, int hy1, int hx2, int hy2, sbyte aiming, sbyte towerPriorityType)
    {
        Building best = null;
        int bestPriority = 0;
        // One more than the radius, so that a building exactly at the radius can still win the
        // strict comparison.
        int bestDistance = radius + 1;
        foreach (Building enemy in new EnemyBuildings(battle, alliance, hx1, hy1, hx2, hy2))
        {
            if (enemy.Life < 1 || enemy.Visible[alliance] == 0 || !aimsAtBuilding(battle, aiming, enemy))
            {
                continue;
            }

            // A building covers several cells, so the distance is taken to the one nearest to the
            // unit.
            Offset cell = CheckAndCalc.nearestCell(enemy, un.X, un.Y);
            int distance = CheckAndCalc.calcDistanceSight(battle.MiscData, cell.X, cell.Y, un.X, un.Y);
            int priority = calcBuPriority(battle, enemy, towerPriorityType);
            // A higher priority wins whatever the distance, even below minRadius; that limit
            // counts between equals. With radius 10 and minRadius 3, a plain building at 5 gives
            // way to a bunker at 9, a plain one at 2 is passed over, and a second bunker at 9
            // doesn't replace the first.
            bool better = priority > bestPriority
                || (priority == bestPriority && distance >= minRadius && distance < bestDistance);
            if (distance <= radius && better && isReachedStanding(battle, un, enemy, unmoveableWeaponDist))
            {
                best = enemy;
                bestPriority = priority;
                bestDistance = distance;
            }
        }

        return best;
    }

    /// <summary>1 for a building that goes before others: most units fear bunkers, fighters look for power and air defence.</summary>
    public static int calcBuPriority(Battle battle, Building bu, sbyte towerPriorityType)
    {
        BuildingType type = bu.BuType;
        bool first = towerPriorityType switch
        {
            PriorityDefence => type.Category == BuildingType.BU_CATEGORY_BUNKER && type.Type != BuildingType.BU_TYPE_AIR_DEFENCE,
            PriorityFighter => type.Type is BuildingType.BU_TYPE_POWER_STATION or BuildingType.BU_TYPE_AIR_DEFENCE,
            _ => false,
        };
        return first ? 1 : 0;
    }

    /// <summary>These leave helicopters to others as long as they find anything else.</summary>
    private static bool isHelicopterAverse(Unit un) =>
        BattleAct.compareTypeId(un.UnType.Id, UnitType.UNIT_ID_ZEUS, false);

    private static bool isReachedStanding(Battle battle, Unit un, Dynamic enemy, int reach) =>
        reach == 0 || CheckAndCalc.calcFireDistanceMisc(battle, un, enemy) <= reach;

    /// <summary>
    /// A weapon that aims at both ground and water takes any building; one that aims at a single
    /// surface has to match what the building stands on.
    /// </summary>
    private static bool aimsAtBuilding(Battle battle, sbyte aiming, Building bu) =>
        (aiming & SurfaceAiming) == SurfaceAiming || aimsAt(aiming, CheckAndCalc.getObjOccupation(battle, bu));

    private static void checkUnitEnemy(Battle battle, Unit un)
    {
        // Only a unit can be good. One that attacks a building without a forced order therefore
        // looks again at each call, and can be drawn to something better.
        bool good = un.Obj is Unit target && isWithinReach(un) && target.Life >= 1 && target.Visible[un.Alliance];
        bool shunned = good && isHelicopter((Unit)un.Obj) && isHelicopterAverse(un);
        Dynamic preferred = un.ObjPreferred;
        // A good target is kept only if no other one is preferred. A forced one is kept even when
        // it isn't good, unless it is a shunned helicopter.
        if (!shunned && (un.Forced >= 1 || (good && (preferred == null || preferred == un.Obj))))
        {
            callFriends(battle, un);
            return;
        }

        if (preferred != null && isPreferredInReach(battle, un, preferred))
        {
            if (preferred != un.Obj)
            {
                setEnemy(battle, un, preferred, true, false);
            }

            return;
        }

        Dynamic enemy = chooseEnemy(battle, un, shunned);
        // Null means that the present target stays; it isn't cleared here.
        if (enemy != null)
        {
            setEnemy(battle, un, enemy, true, false);
        }
    }

    /// <summary>
    /// A forced unit may come here without a target, hence the null test. Walls and mere points
    /// call nobody.
    /// </summary>
    private static void callFriends(Battle battle, Unit un)
    {
        if (un.Obj != null && isWithinReach(un) && un.Distance <= Battle.WARN_MAX_DISTANCE
            && un.Obj.DynCategory is not (DYNAMIC_CATEGORY_EMPTY_TARGET or DYNAMIC_CATEGORY_WALL))
        {
            warnNearbyFriends(battle, un, un.Obj);
        }
    }

    private static bool isPreferredInReach(Battle battle, Unit un, Dynamic preferred) =>
        CheckAndCalc.calcFireDistanceMisc(battle, un, preferred)
        <= un.stateType().Undergo[CheckAndCalc.getObjOccupation(battle, preferred)];

    /// <summary>Looks for the best unit or building in sight. Absent when the unit has nothing better to do than what it does.</summary>
    private static Dynamic chooseEnemy(Battle battle, Unit un, bool targetShunned)
    {
        UnitStateType state = un.stateType();
        // State ^ 1 is the other one of modes 0 and 1. A unit that is unarmed in its present mode
        // judges targets by the mode in which it can shoot.
        UnitStateType ranking = state.Armed ? state : un.UnType.States[un.State ^ 1];
        sbyte aiming = ranking.Aiming;
        int radius = searchRadius(un, state);
        int standing = standingReach(un, state);
        BattleMap map = battle.Map;
        // These bounds only preselect buckets, and the building search checks the radius itself.
        // At X 20 with radius 8, the columns from 9 to 28 are covered.
        int left = UnitsAround.bucket(un.X - radius - 3, map.HashW);
        int right = UnitsAround.bucket(un.X + radius, map.HashW);
        int bottom = UnitsAround.bucket(un.Y - radius - 3, map.HashH);
        int top = UnitsAround.bucket(un.Y + radius, map.HashH);
        Unit found = findEnemyInHashSight(
            battle, un, radius, state.MinUndergo, standing, ranking.DamagePriority, un.Alliance, left, bottom, right, top,
            aiming, ranking.AreaCover);
        bool shunned = found != null && isHelicopter(found) && isHelicopterAverse(un);
        bool computer = un.Side.Id == battle.Info.Side;
        bool aimsAtSurface = (aiming & SurfaceAiming) != 0;
        // A settled choice makes the building search needless. The side in battle.Info.Side
        // settles for any unit that isn't shunned; the others look on if the target is light and
        // DamagePriority[0] is 2 or more.
        bool settled = found != null && !shunned
            && (computer || found.stateType().ArmorType != UnitType.ARMOR_TYPE_LIGHT || ranking.DamagePriority[0] < 2);
        if (settled || !aimsAtSurface)
        {
            return found;
        }

        // Not even an unsettled find draws the unit away from a living building that it already
        // reaches.
        if (un.Obj is Building { Life: > 0 } && isWithinReach(un))
        {
            return null;
        }

        sbyte priorityType = computer ? PriorityNone
            : un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER ? PriorityFighter : PriorityDefence;
        Building building = findEnemyBuInHashSight(
            battle, un, radius, state.MinUndergo, standing, un.Alliance, left, bottom, right, top, aiming, priorityType);
        // With one of them missing the other is taken, and with both missing the result is null.
        if (building == null || found == null)
        {
            return (Dynamic)building ?? found;
        }

        // Both exist here. A shunned helicopter yields to an ordinary building too, but a unit
        // already busy with a helicopter changes over only if the building is within its reach, so
        // that it doesn't leave a fight to travel.
        bool goesFirst = calcBuPriority(battle, building, priorityType) >= 1
            || (shunned && (!targetShunned || CheckAndCalc.calcFireDistanceMisc(battle, un, building) <= un.Undergo));
        return goesFirst ? building : found;
    }

    private static int searchRadius(Unit un, UnitStateType state)
    {
        if (un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER && un.State == Unit.STATE_SPECIAL)
        {
            return FighterSearchRadius;
        }

        // Reach is turned into whole cells, so 950 counts as 9; with a sight of 8 the radius is 9.
        // An unarmed mode uses the reach of the other mode and ignores sight.
        return state.Armed
            ? Math.Max(un.SightCurr, state.UndergoOriginal[Unit.OCCUPATION_GROUND] / 100)
            : un.UnType.States[un.State ^ 1].UndergoOriginal[Unit.OCCUPATION_GROUND] / 100;
    }

    /// <summary>How far a unit reaches that cannot go nearer, squared; 0 for one that can.</summary>
    private static int standingReach(Unit un, UnitStateType state)
    {
        // A siege unit counts as staying while its present mode cannot move.
        bool stays = un.TaskVisual == UnitTaskType.HOLD_POSITION || (un.UnType.Spec == UnitType.SPEC_SIEGE && !state.Moving);
        if (!stays || isDeploying(un) || un.Weapons == null)
        {
            return 0;
        }

        int reach = 0;
        for (int i = 0; i < un.Weapons.Count; i++)
        {
            Weapon weapon = un.Weapons[i];
            // Weapons of the other mode can't fire now, so they don't extend the reach.
            if (weapon.State == un.State)
            {
                reach = Math.Max(reach, weapon.WeType.Distance);
            }
        }

        return reach;
    }

    /// <summary>
    /// The rules that findBest applies to each enemy unit: distance in cells, rank by armour, and
    /// whether a unit that stays put can hit it.
    /// </summary>
    private readonly struct SightSearch(Battle battle, Unit un, int standingReach, sbyte[] priority) : IEnemySearch
    {
        /// <summary>
        /// Depends on the searching unit alone, so it is worked out once for the whole search.
        /// </summary>
        private readonly bool averse = isHelicopterAverse(un);

        public int distanceTo(Unit enemy) => CheckAndCalc.calcDistanceSight(battle.MiscData, enemy.X, enemy.Y, un.X, un.Y);

        public int rankOf(Unit enemy) => averse && isHelicopter(enemy) ? BestTarget.WorstRank : priority[enemy.stateType().ArmorType];

        public bool reaches(Unit enemy) => isReachedStanding(battle, un, enemy, standingReach);
    }
}
