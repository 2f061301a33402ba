/*
 * Directs the units of one base along a list of points, or starts a nuclear or bomber attack,
 * which needs no points. execute chooses by Type, side and Trooped whether to keep the route for
 * later attacks or to send units now. Sending goes to fighters, to units already present or to a
 * pending drop. Units sent share a GAIAttackInfo that refers back to this command, and
 * battle.Caravans records units under the command as key.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandRoute : GAICommand
{
    public const sbyte ROUTE_TYPE_LAND = 0;
    public const sbyte ROUTE_TYPE_WATER = 1;
    public const sbyte ROUTE_TYPE_MIXED = 2;
    public const sbyte ROUTE_TYPE_PATROL = 3;
    public const sbyte ROUTE_TYPE_CARAVAN = 4;
    public const sbyte ROUTE_TYPE_FIGHTER = 5;
    public const sbyte ROUTE_TYPE_BOMBER = 6;
    public const sbyte ROUTE_TYPE_NUCLEAR = 7;

    public override int EntityType => 1151;

    public sbyte Base { get; set; }
    public GAICoordinate[] Coordinates { get; set; }
    public sbyte Corners { get; set; }
    public sbyte Ignore { get; set; }
    public sbyte Speed { get; set; }
    public sbyte Trooped { get; set; }
    public sbyte Type { get; set; }

    /// <summary>
    /// The clone gets its own Coordinates from GAICopy.of, since sending works on the last point of
    /// the route.
    /// </summary>
    public override GAICommand cloneMe()
    {
        GAICommandRoute copy = (GAICommandRoute)base.cloneMe();
        copy.Coordinates = GAICopy.of(Coordinates);
        return copy;
    }

    public override sbyte checkBase() => Base;

    /// <summary>
    /// Only the initial size of the list of followers, not a limit.
    /// </summary>
    private const int FollowersCapacity = 5;

    /// <summary>
    /// Returns the base where many commands return -1, the same value as checkBase. Points are
    /// checked for each type, even those that execute handles without them.
    /// </summary>
    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        GAICheck.that(Speed >= 0, "Invalid speed = ", Speed);
        GAICheck.present(Coordinates, "Invalid coordinates. They are null!");
        for (int i = 0; i < Coordinates.Length; i++)
        {
            GAICoordinate point = Coordinates[i];
            GAICheck.that(point.X >= 0, $"Invalid (too few) x({i}) = ", point.X);
            GAICheck.that(point.X < battle.Map.MapW, $"Invalid (too much) x({i}) = ", point.X);
            GAICheck.that(point.Y >= 0, $"Invalid (too few) y({i}) = ", point.Y);
            GAICheck.that(point.Y < battle.Map.MapH, $"Invalid (too much) y({i}) = ", point.Y);
        }

        return Base;
    }

    /// <summary>
    /// The computer opponent of the script keeps the route for its attacks. Other sides send units along it at once, as
    /// do all with patrols, caravans and routes of dropped troops.
    /// </summary>
    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        if (Type == ROUTE_TYPE_NUCLEAR)
        {
            GAIAct.nuclearAttack(battle, side);
        }
        else if (Type == ROUTE_TYPE_BOMBER)
        {
            GAIAct.bomberAttack(battle, side, Base);
        }
        else if (Coordinates is not { Length: > 0 })
        {
            battle.Logger.error($"The route of side {SideId} has no points");
        }
        else if (Type is not (ROUTE_TYPE_PATROL or ROUTE_TYPE_CARAVAN) && SideId == battle.Info.Side && Trooped == 0)
        {
            keep(battle);
        }
        else
        {
            send(battle, side);
        }
    }

    private void keep(Battle battle)
    {
        GAIInfoBase info = findBase(battle, Base);
        if (info == null)
        {
            return;
        }

        // Patrols, caravans, bombers and nuclear strikes have been handled before, which leaves
        // the last arm for fighters.
        List<GAICommandRoute> routes = Type switch
        {
            ROUTE_TYPE_LAND => info.RoutesLand,
            ROUTE_TYPE_WATER => info.RoutesWater,
            ROUTE_TYPE_MIXED => info.RoutesMixed,
            _ => info.RoutesFighter,
        };
        // The list holds this very command, not a copy.
        routes.Add(this);
    }

    private void send(Battle battle, BattleSide side)
    {
        // Only the destination goes through placeOf; the points before it stay as scripted.
        GAICoordinate last = Coordinates[^1];
        (last.X, last.Y) = placeOf(battle, last.X, last.Y);
        // Tested before Trooped, so fighter routes never wait for a drop.
        if (Type == ROUTE_TYPE_FIGHTER)
        {
            GAIAct.sendFightersToRoute(battle, side.Units, Base, this);
        }
        else if (Trooped == 0)
        {
            sendUnits(battle, side);
        }
        else
        {
            sendDropped(battle, side);
        }
    }

    private void sendUnits(Battle battle, BattleSide side)
    {
        // A caravan without a set speed moves at the pace of its slowest unit. This is settled
        // before units join, because their group reads the route from this command. The value
        // stays in Speed for later runs.
        if (Type == ROUTE_TYPE_CARAVAN && Speed < 1)
        {
            Speed = slowest(side);
        }

        GAIAttackInfo group = createGroup(side);
        foreach (Unit un in side.Units)
        {
            // Units must be alive and of this base, free if Ignore asks for it, and fit for land
            // or water.
            if (isOfBase(un) && isFree(un) && isSuitable(un))
            {
                SideAct.joinRoute(battle, un, group);
            }
        }

        // A caravan also lists its members, taking each living unit of the base, including those
        // that isFree kept from joining. They are added to the units recorded for this command.
        if (Type == ROUTE_TYPE_CARAVAN)
        {
            group.Units = [];
            foreach (Unit un in side.Units)
            {
                if (isOfBase(un))
                {
                    group.Units.Add(un);
                }
            }

            getCaravan(battle).AddRange(group.Units);
        }
    }

    /// <summary>Gives the latest drop that waits for a route this one; its units set out as they come.</summary>
    private void sendDropped(Battle battle, BattleSide side)
    {
        TroopCute drop = side.TroopsCute.Count == 0 ? null : side.TroopsCute[^1];
        // The drop must be meant as a caravan and have none yet, so a drop that already has its
        // route isn't given another.
        if (drop is not { Caravaned: true, Caravan: null })
        {
            return;
        }

        // The sum only sizes the list: sets of 2 and 3 reserve room for 5, and the list itself
        // starts empty.
        int count = 0;
        foreach (GAIUnitSet set in drop.Units)
        {
            count += set.Count;
        }

        // Called for its side effect: it registers an empty list for this command before any unit
        // has come.
        getCaravan(battle);
        drop.Caravan = createGroup(side);
        drop.Caravan.Units = new List<Unit>(count);
    }

    private GAIAttackInfo createGroup(BattleSide side)
    {
        // Only land routes of an open bot get a list of followers; for others it stays null.
        bool escorted = Type == ROUTE_TYPE_LAND && side.PlayerType == BattleSide.PLAYER_TYPE_BOT_OPEN;
        return new GAIAttackInfo { Route = this, UnitsToFollow = escorted ? new List<Unit>(FollowersCapacity) : null };
    }

    /// <summary>All units that this command has sent; a joined client may know the command as a copy.</summary>
    internal List<Unit> getCaravan(Battle battle)
    {
        if (!battle.Caravans.TryGetValue(this, out List<Unit> units))
        {
            units = [];
            battle.Caravans.Add(this, units);
        }

        return units;
    }

    /// <summary>The pace of the slowest unit, which is the highest number.</summary>
    private sbyte slowest(BattleSide side)
    {
        // Starts from the scripted Speed, so the result is never lower. From 0, units with 3, 7
        // and 5 give 7; with no matching unit Speed is returned unchanged.
        sbyte speed = Speed;
        foreach (Unit un in side.Units)
        {
            if (isOfBase(un) && isFree(un) && un.SpeedCurr > speed)
            {
                speed = un.SpeedCurr;
            }
        }

        return speed;
    }

    private bool isOfBase(Unit un) => un is { Life: >= 1 } && un.Base == Base;

    /// <summary>
    /// With Ignore at 0 units already on an attack are taken too; otherwise they are left to it.
    /// </summary>
    private bool isFree(Unit un) => Ignore == 0 || un.Attack == null;

    /// <summary>
    /// Ships and other units are kept apart only on land and water routes; mixed routes, patrols
    /// and caravans take both.
    /// </summary>
    private bool isSuitable(Unit un) => Type switch
    {
        ROUTE_TYPE_LAND => un.UnType.Category != UnitType.UNIT_CATEGORY_SHIP,
        ROUTE_TYPE_WATER => un.UnType.Category == UnitType.UNIT_CATEGORY_SHIP,
        _ => true,
    };
}
