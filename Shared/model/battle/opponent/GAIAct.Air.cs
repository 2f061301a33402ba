/*
 * Sends fighters, bombers and missiles of a side against its enemies. The overloads without a side
 * take the one named in battle.Info. An attack settles on a route or on an enemy and one of its
 * buildings, and isReady decides which planes of the base take part. FlightAct then gets the
 * flight orders and SideAct the missile launch. A missing enemy, target or plane ends an attack
 * quietly, but draws made up to that point stay used.
 */
using com.stonecrow.vyr.entities.battle.flight;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// Planes leave only landed and with full energy. Chance is drawn exactly where it is needed, as every draw changes what
/// follows on all clients.
/// </remarks>
public static partial class GAIAct
{
    /// <summary>Sends the fighters of a base along one of its routes, or without any against an enemy building.</summary>
    public static void fighterAttack(Battle battle, int baseNo)
    {
        BattleSide side = battle.Sides[battle.Info.Side];
        List<GAICommandRoute> routes = battle.Info.Bases[baseNo].RoutesFighter;
        if (routes.Count > 0)
        {
            // The route is drawn before any fighter is checked, so a draw is used up even if none
            // is ready.
            sendFightersToRoute(battle, side.Units, baseNo, drawOne(battle, routes));
            return;
        }

        // At least two buildings are needed because the count is halved below: 1 / 2 would be 0
        // and leave nothing to draw from.
        BattleSide enemy = findEnemy(battle, side);
        if (enemy is not { BuCount: >= 2 })
        {
            return;
        }

        // The draw covers the first half of the count. With 7 buildings, 7 / 2 is 3, so 0 to 2
        // living buildings are skipped and one of the first three is hit.
        Building target = findLivingBuilding(enemy, IntMath.Mod(CheckAndCalc.getRandomInt(battle), enemy.BuCount / 2));
        // Fewer living buildings than the draw skips give null, and the cell 0, 0 counts as no
        // target.
        if (target == null || (target.X == 0 && target.Y == 0))
        {
            return;
        }

        foreach (Unit un in side.Units)
        {
            if (isReady(un, baseNo, UnitType.UNIT_TYPE_FIGHTER))
            {
                un.calcObjWithClose(null);
                UnitAct.setUnObjXY(battle, un, target.X, target.Y);
                // A cell is 100 fine units wide, so cell 12 becomes 1200.
                un.ObjXPix = target.X * 100;
                un.ObjYPix = target.Y * 100;
                FlightAct.setOut(battle, un, FlightMap.FLIGHT_MODE_MISSION);
            }
        }
    }

    public static void bomberAttack(Battle battle, int baseNo) =>
        bomberAttack(battle, battle.Sides[battle.Info.Side], baseNo);

    /// <summary>Lets the bombers of a base fly abreast across an enemy building, from a direction by chance.</summary>
    public static void bomberAttack(Battle battle, BattleSide side, int baseNo)
    {
        // Against the opponent of a mission no draw is made here, as the first enemy in order is
        // taken. Otherwise drawEnemy uses one draw as soon as any enemy qualifies, even a single
        // one.
        BattleSide enemy = battle.Pve ? findEnemy(battle, side) : drawEnemy(battle, side);
        if (enemy is not { BuCount: > 1 })
        {
            return;
        }

        var bombers = new List<Unit>();
        foreach (Unit un in side.Units)
        {
            if (isReady(un, baseNo, UnitType.UNIT_TYPE_BOMBER) && un.Airport != null)
            {
                bombers.Add(un);
            }
        }

        // Without bombers no target is looked up, which also saves the draw in
        // getBuildingForAttack. The list must not be empty for bomb either, as that reads its last
        // element.
        Building target = bombers.Count == 0 ? null : getBuildingForAttack(battle, enemy);
        if (target != null && CheckAndCalc.objectPoint(target) is var center && center != default)
        {
            bomb(battle, bombers, center);
        }
    }

    public static void nuclearAttack(Battle battle) => nuclearAttack(battle, battle.Sides[battle.Info.Side]);

    /// <summary>Launches a missile of the side, if one is ready, at a building of its first enemy.</summary>
    public static void nuclearAttack(Battle battle, BattleSide side)
    {
        // A side without missiles gets a null enemy, which fails the pattern in the next line, so
        // no building is drawn.
        BattleSide enemy = side.Missiles.Count == 0 ? null : findEnemy(battle, side);
        Building target = enemy is { BuCount: >= 2 } ? getBuildingForAttack(battle, enemy) : null;
        if (target != null && CheckAndCalc.objectPoint(target) is var center && center != default)
        {
            SideAct.nuclearLaunchStart(battle, side, center.X, center.Y);
        }
    }

    public static void sendFightersToRoute(Battle battle, Unit[] units, int baseNo, GAICommandRoute route)
    {
        // The fighters sent here share one PatrolRoute object, so a change to its points would
        // reach them all.
        PatrolRoute patrol = createPatrolRoute(route);
        foreach (Unit un in units)
        {
            if (isReady(un, baseNo, UnitType.UNIT_TYPE_FIGHTER))
            {
                sendFighterToRoute(battle, un, patrol);
            }
        }
    }

    public static PatrolRoute createPatrolRoute(GAICommandRoute route)
    {
        var patrol = new PatrolRoute();
        foreach (GAICoordinate point in route.Coordinates)
        {
            patrol.Points.Add(new Coordinate(point.X * 100, point.Y * 100));
        }

        return patrol;
    }

    public static void sendFighterToRoute(Battle battle, Unit un, PatrolRoute pr)
    {
        // The position is an index into the points of the route. It goes back to 0 because a value
        // left from an earlier, longer route could lie beyond the end of this one.
        un.PatrolPos = 0;
        FlightAct.patrol(battle, un, pr);
    }

    /// <summary>A building by chance: of the towers if there are any, else of the bunkers, else of all.</summary>
    public static Building getBuildingForAttack(Battle battle, BattleSide side)
    {
        var targets = new List<Building>();
        int best = 0;
        foreach (Building bu in side.Buildings)
        {
            if (bu is not { Life: >= 1 })
            {
                continue;
            }

            int rank = rankAsTarget(bu.BuType);
            // A higher rank empties the list and starts it anew. From rank 0 any higher one does
            // so, but from 1 to 2 only a building whose category is bunker does; another of rank 2
            // is then passed over.
            if (rank > best && (best == 0 || bu.BuType.Category == BuildingType.BU_CATEGORY_BUNKER))
            {
                targets.Clear();
                best = rank;
            }

            if (rank == best)
            {
                targets.Add(bu);
            }
        }

        return targets.Count == 0 ? null : drawOne(battle, targets);
    }

    private static int rankAsTarget(BuildingType type)
    {
        // The type is tested before the category, so a tower that belongs to the bunkers still
        // gets 2.
        if (type.Type is BuildingType.BU_TYPE_TOWER or BuildingType.BU_TYPE_AIR_DEFENCE)
        {
            return 2;
        }

        return type.Category == BuildingType.BU_CATEGORY_BUNKER ? 1 : 0;
    }

    /// <param name="center">The target of the middle of the formation.</param>
    private static void bomb(Battle battle, List<Unit> bombers, Offset center)
    {
        sbyte[][] tables = battle.MiscData;
        // The approach angle is 0 to 359 degrees, and half the length of the run is 200, 300, 400
        // or 500. The two draws must keep this order, since they share one sequence.
        int orient = IntMath.Mod(CheckAndCalc.getRandomInt(battle), 360);
        int half = IntMath.Mod(CheckAndCalc.getRandomInt(battle), 4) * 100 + 200;
        // The last bomber's first state sets the spacing and salvo length for the whole formation,
        // even if the types are mixed.
        UnitStateType state = bombers[^1].UnType.States[0];
        int spacing = FlightAct.bombSpacing(state);
        // The line of planes lies across the flight direction. For orient 300, aside is 30, lead
        // points to 120, straight back along the run, and next to 210, opposite to aside.
        int aside = (orient + 90) % 360;

        Offset run = CheckAndCalc.calcVector(tables, half, orient);
        Offset lead = CheckAndCalc.calcVector(tables, FlightAct.salvoLength(state) / 2, (aside + 90) % 360);
        Offset step = CheckAndCalc.calcVector(tables, spacing, orient);
        Offset next = CheckAndCalc.calcVector(tables, spacing, (aside + 180) % 360);
        // Half the width of the formation is the way from the center to the first plane. Three
        // bombers with a spacing of 80 get the offsets 80, 0 and -80 along aside, so the middle
        // one crosses the target.
        Offset first = CheckAndCalc.calcVector(tables, (bombers.Count - 1) * spacing / 2, aside);
        Offset line = new(center.X + first.X, center.Y + first.Y);
        foreach (Unit un in bombers)
        {
            // The bombs begin half a salvo before the plane's own target point, so that the salvo
            // is centered on it. The last two points lie at equal distances before and behind that
            // point.
            FlightAct.sendToBomb(
                battle, un, new Offset(line.X + lead.X, line.Y + lead.Y), step,
                new Offset(line.X - run.X, line.Y - run.Y), new Offset(line.X + run.X, line.Y + run.Y), true);
            line = new Offset(line.X + next.X, line.Y + next.Y);
        }

        // One target more than bombers has always been made, and ids have to stay the same for everybody.
        battle.grantNextDynId();
    }

    /// <summary>
    /// The energy is compared with the maximum of the unit's present state. Empty slots, which are
    /// null, fail the first pattern.
    /// </summary>
    private static bool isReady(Unit un, int baseNo, sbyte type) =>
        un is { Life: > 0, State: 1 } && un.Base == baseNo && un.UnType.Type == type
        && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0 && un.Energy >= un.stateType().EnMax;

    private static BattleSide findEnemy(Battle battle, BattleSide side)
    {
        // The order of SidesOrdered decides, not the number of buildings, so callers must check
        // BuCount themselves. The result is null if all sides are allied.
        foreach (BattleSide other in battle.SidesOrdered)
        {
            if (other.Alliance != side.Alliance)
            {
                return other;
            }
        }

        return null;
    }

    /// <summary>An enemy by chance among those that still have buildings.</summary>
    private static BattleSide drawEnemy(Battle battle, BattleSide side)
    {
        List<BattleSide> enemies = battle.SidesOrdered.FindAll(other => other.Alliance != side.Alliance && other.BuCount > 1);
        return enemies.Count == 0 ? null : drawOne(battle, enemies);
    }

    /// <param name="after">How many living buildings come before it.</param>
    private static Building findLivingBuilding(BattleSide side, int after)
    {
        foreach (Building bu in side.Buildings)
        {
            // The counter drops only for living buildings, because the left side is tested first.
            // With after at 2, two living ones are passed and the third is returned.
            if (bu is { Life: > 0 } && after-- == 0)
            {
                return bu;
            }
        }

        return null;
    }
}
