/*
 * Trains units for the opponent, sends its attacks and calls units to defend a base. processArmy
 * and processAttack compare the ticks kept for each base with the battle's tick, act on what is
 * due and then move those ticks on. Air and missile attacks go straight to their own methods.
 * Units on land and water are instead put into GAIAttackInfo groups that share a route, and carry
 * their group in Attack, which also marks them as no longer idle.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class GAIAct
{
    /// <summary>
    /// These three numbers are indexes into Departure.Groups, so a further group needs a longer
    /// array there and its routes in getAttack.
    /// </summary>
    private const int GroundGroup = 0;
    private const int WaterGroup = 1;
    private const int MixedGroup = 2;

    // Units of base 12 help to defend base 2.
    private const int ReserveBase = 10;

    /// <summary>Orders the units that the bases of the opponent are to train now.</summary>
    public static void processArmy(Battle battle)
    {
        GAIInfo info = battle.Info;
        for (int i = 0; i < info.Bases.Count; i++)
        {
            GAIInfoBase b = info.Bases[i];
            // The pattern also rejects a missing order and missing units. A negative interval
            // switches the order off.
            if (!isBaseAlive(info, i) || b.Army is not { Interval: >= 0, Units.Length: > 0 } || battle.GlobalTick < b.TickArmy)
            {
                continue;
            }

            orderUnits(battle, battle.Sides[info.Side], b.Army);
            // An interval of 0 means a single order. Otherwise the next tick counts from the
            // planned one, not from now: due at 100 with an interval of 50, it is due again at 150
            // even if handled at 103.
            if (b.Army.Interval == 0)
            {
                b.Army = null;
            }
            else
            {
                b.TickArmy += b.Army.Interval;
            }
        }
    }

    public static void orderUnits(Battle battle, BattleSide side, GAICommandArmySet army) =>
        orderUnits(battle, side, army.Base, army.Units);

    /// <summary>Every building of the base that trains such units gets the whole order.</summary>
    /// <param name="baseNo">A negative one stands for all bases.</param>
    public static void orderUnits(Battle battle, BattleSide side, int baseNo, GAIUnitSet[] units)
    {
        foreach (Building bu in side.Buildings)
        {
            // Slots of lost buildings are null and fail the pattern, as do buildings that are not
            // active, such as those under construction.
            if (bu is not { Life: > 0, State: Building.STATE_ACTIVE } || (baseNo >= 0 && bu.Base != baseNo))
            {
                continue;
            }

            foreach (GAIUnitSet set in units ?? [])
            {
                // A type that the side can't resolve is skipped, and the rest of the order still
                // goes through.
                UnitType type = BattleAct.getEntityOrNull(battle, side.UnTypes, set.Type, side);
                if (type != null && BuildingAct.canBarracksProduceUnit(bu, type))
                {
                    BuildingAct.addToQueue(battle, bu, bu.Queue, type, set.Count, false);
                    battle.CommandAdd.addCommandBuildingPutInTrainQueue(bu, type, set.Count);
                }
            }
        }
    }

    /// <summary>Starts the attacks of the opponent that are due.</summary>
    public static void processAttack(Battle battle)
    {
        GAIInfo info = battle.Info;
        for (int i = 0; i < info.Bases.Count; i++)
        {
            GAIInfoBase b = info.Bases[i];
            // It lives for one base and one call, so a land and a water attack due together share
            // their groups, and amphibians from both follow one route.
            Departure departure = null;
            for (int kind = 0; kind < GAIInfoBase.ATTACK_INTERVAL_COUNT; kind++)
            {
                // A negative interval marks an attack that is switched off; planNext sets it to -1
                // after the last one.
                if (b.Attack[kind] >= 0 && b.TickAttack[kind] <= battle.GlobalTick)
                {
                    attack(battle, i, kind, ref departure);
                    planNext(info, i, kind);
                }
            }
        }
    }

    /// <summary>The group of a kind that sets out now, made with a route by chance when it is the first; absent without a route.</summary>
    public static GAIAttackInfo getAttack(Battle battle, GAIInfoBase b, GAIAttackInfo[] attacks, int type)
    {
        // The route is drawn for the first unit only. Later units find the group in the array and
        // use no draw.
        if (attacks[type] == null)
        {
            List<GAICommandRoute> routes = type switch
            {
                WaterGroup => b.RoutesWater,
                MixedGroup => b.RoutesMixed,
                _ => b.RoutesLand,
            };
            if (routes.Count == 0)
            {
                return null;
            }

            attacks[type] = new GAIAttackInfo { Route = drawOne(battle, routes) };
        }

        return attacks[type];
    }

    /// <summary>Sends the idle units of a base to where it was hit.</summary>
    public static void callToArms(Battle battle, int baseNo, int x, int y)
    {
        // The kind of ground is a bit number in the unit's Pass mask: for kind 2 the bit worth 4
        // must be set. Units that couldn't enter the cell stay where they are.
        sbyte pass = battle.Map.Cells[y][x].Pass;
        // A hit on base 2 calls bases 2 and 12, but a hit on base 12 calls only its own units.
        int reserve = baseNo < ReserveBase ? baseNo + ReserveBase : baseNo;
        foreach (Unit un in battle.Sides[battle.Info.Side].Units)
        {
            if (un is not { Life: > 0, Attack: null, Obj: null } || (un.Base != baseNo && un.Base != reserve)
                || ((un.stateType().Pass >> pass) & 1) == 0 || UnitAct.isPlane(un))
            {
                continue;
            }

            un.DestX = (short)x;
            un.DestY = (short)y;
            UnitAct.setUnObjXY(battle, un, x, y);
            PathAct.cleanPath(battle, un, -1);
            un.Forced = 0;
        }
    }

    private static void attack(Battle battle, int baseNo, int kind, ref Departure departure)
    {
        GAIInfoBase b = battle.Info.Bases[baseNo];
        switch (kind)
        {
            case GAIInfoBase.ATTACK_INTERVAL_NUCLEAR:
                nuclearAttack(battle);
                break;
            case GAIInfoBase.ATTACK_INTERVAL_BOMBER:
                bomberAttack(battle, baseNo);
                break;
            case GAIInfoBase.ATTACK_INTERVAL_FIGHTER:
                fighterAttack(battle, baseNo);
                break;
            default:
                // A base without any route sends nobody. With some routes, units whose own group
                // has none are left idle by sendIdleUnits.
                if (b.RoutesLand.Count + b.RoutesWater.Count + b.RoutesMixed.Count > 0)
                {
                    departure ??= new Departure();
                    sendIdleUnits(battle, baseNo, kind == GAIInfoBase.ATTACK_INTERVAL_WATER, departure);
                }

                break;
        }
    }

    /// <summary>An attack without an interval was the only one, and a dead base attacks no more.</summary>
    private static void planNext(GAIInfo info, int baseNo, int kind)
    {
        GAIInfoBase b = info.Bases[baseNo];
        // The next tick counts from the planned one, so a late attack doesn't shift those that
        // follow. Setting -1 makes processAttack pass over this kind from then on.
        if (b.Attack[kind] == 0 || !isBaseAlive(info, baseNo))
        {
            b.Attack[kind] = -1;
        }
        else
        {
            b.TickAttack[kind] += b.Attack[kind];
        }
    }

    private static void sendIdleUnits(Battle battle, int baseNo, bool ships, Departure departure)
    {
        GAIInfo info = battle.Info;
        foreach (Unit un in battle.Sides[info.Side].Units)
        {
            // Units already in a group are passed over, so two attacks in the same tick can't take
            // one unit twice.
            if (un is not { Life: >= 1, Attack: null } || un.Base != baseNo || UnitAct.isPlane(un)
                || (un.UnType.Category == UnitType.UNIT_CATEGORY_SHIP) != ships)
            {
                continue;
            }

            // Amphibians are tested first and join the mixed group in either pass; their category
            // only decides which pass picks them up.
            int type = un.UnType.Type == UnitType.UNIT_TYPE_AMPHIBIAN ? MixedGroup : ships ? WaterGroup : GroundGroup;
            GAIAttackInfo group = getAttack(battle, info.Bases[baseNo], departure.Groups, type);
            if (group == null)
            {
                continue;
            }

            group.Count++;
            un.Attack = group;
            // Index -1 lies before the first point, as the unit has not reached any yet.
            un.RoutePos = -1;
            UnitAct.setUnTask(battle, un, Unit.TASK_WAIT);
            // Only the ground group is matched with escorts. The list is shared within the
            // departure, so units can be paired across passes.
            if (type == GroundGroup)
            {
                SideAct.escortOrBeEscorted(un, departure.Escorted);
            }
        }
    }

    /// <summary>
    /// The list must not be empty, as its length is the divisor. A list of 4 and a random 10 give
    /// index 2. A single entry still uses a draw.
    /// </summary>
    private static T drawOne<T>(Battle battle, List<T> list) =>
        list[IntMath.Mod(CheckAndCalc.getRandomInt(battle), list.Count)];

    /// <summary>The groups that leave one base in the same tick.</summary>
    private sealed class Departure
    {
        /// <summary>
        /// A slot stays null until getAttack fills it for the first unit of that group.
        /// </summary>
        public GAIAttackInfo[] Groups { get; } = new GAIAttackInfo[3];

        public List<Unit> Escorted { get; } = [];
    }
}
