/*
 * Creates buildings and sets up all that hangs on them: slot, cells, production, weapons, airport
 * slots and connection. createBuilding leads the way: it fills the building in, reports it through
 * reportCreated, and only then lets energy, side effects and connection follow, since their
 * commands refer to a building that the view must know. A building created built gets its level at
 * once; an unbuilt one stays at its first level and may start out paused, to be resumed by
 * processConstruction. The side's Buildings array, BuCount and the battle's Dynamics must agree,
 * and eraseBuilding undoes all three. The geometry and visibility helpers hold no state.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The rules of buildings. Life above 0 stands for a building that stands; a destroyed one keeps its cells and its slot
/// while its life counts down, and both are free once its life is 0.
/// </summary>
public static partial class BuildingAct
{
    /// <summary>
    /// Only the initial size of the list, which grows when more is added; it does not limit the
    /// queue.
    /// </summary>
    private const int QueueCapacity = 5;

    /// <summary>
    /// Puts a building on the map and returns its slot, or -1 when the side has no room for it. Units on its cells are
    /// moved by <see cref="clearUnitsAfterBuSet"/>.
    /// </summary>
    /// <param name="level">The level of a building that is created built; it also decides what is trained and fired.</param>
    /// <param name="state"><c>STATE_BUILDING</c> to have it built, else the state it is in at once.</param>
    /// <param name="preId">The request that the view waits for, or 0.</param>
    /// <param name="constrAcc">Only for the time that the view is told.</param>
    public static int createBuilding(
        Battle battle, BattleSide side, BuildingType buType, int x, int y, sbyte level, short angle, sbyte state,
        sbyte baseNo, bool deploy, int preId, int constrAcc)
    {
        int slot = findFreeSlot(side);
        if (slot < 0)
        {
            return -1;
        }

        // Must be read before BuCount is raised, or the first building of a side would not be
        // recognised. noteForRedeploy later compares a fallen headquarters with these places.
        if (buType.Type == BuildingType.BU_TYPE_HQ && (battle.GlobalTick == 0 || side.BuCount == 0))
        {
            side.HqCoords.Add(new Coordinate(x, y));
        }

        side.BuCount++;
        Building bu = newBuilding(battle, side, buType, x, y);
        side.Buildings[slot] = bu;
        // Angle and Base have to be set before addBarracks, which turns the exits by the one and
        // looks up the gathering point by the other.
        bu.Angle = angle;
        bu.State = state;
        bu.Base = baseNo;
        bu.Deploy = deploy;
        BuildingLevelType features = buType.Levels[level];
        if (features.Barracks is { Count: > 0 })
        {
            addBarracks(battle, bu);
        }

        addWeapons(battle, bu, features);
        battle.Dynamics[bu.Id] = bu;
        addToHash(battle, bu);
        takeFootprint(battle, bu, x, y, buType.W, buType.H);
        if (buType.Type == BuildingType.BU_TYPE_AIRPORT)
        {
            addAirportSlots(bu);
        }

        addToHeadquartersOrYards(bu);
        bool built = state != Building.STATE_BUILDING;
        if (built)
        {
            // Comes before the report, so that the view is told of the final life. The life starts
            // at that of level 0 and is scaled from there.
            calcAfterConstrParams1(battle, bu, 0, level, false);
        }

        reportCreated(battle, bu, preId, constrAcc, level);
        SideAct.verifyBuEnergyDemand(battle, side, bu);
        if (built)
        {
            calcAfterConstrParams2(battle, bu);
            connectBuilt(battle, bu);
        }
        else
        {
            connectUnbuilt(battle, bu);
        }

        return slot;
    }

    /// <summary>Turns the exits of a type, given for an angle of 270, to another angle.</summary>
    public static sbyte[] transformExit(sbyte[] exit, int w, int angle)
    {
        // Both axes are mirrored against w - 1. With w = 3, the exit (1, 2) becomes (0, 1) at
        // angle 0, (1, 0) at 90 and (2, 1) at 180. Another angle gives (0, 0). The result is a new
        // array, so the exits of the type stay as they are.
        int last = (sbyte)(w - 1);
        sbyte[] turned = new sbyte[exit.Length];
        for (int i = 0; i + 1 < exit.Length; i += 2)
        {
            int x = exit[i];
            int y = exit[i + 1];
            (int dx, int dy) = angle switch
            {
                0 => (last - y, x),
                90 => (last - x, last - y),
                180 => (y, last - x),
                270 => (x, y),
                _ => (0, 0),
            };
            turned[i] = (sbyte)dx;
            turned[i + 1] = (sbyte)dy;
        }

        return turned;
    }

    /// <summary>Tells the view of a new building or wall.</summary>
    public static void addCommandBuildingCreate(
        Battle battle, IBuilding bu, int requestId, sbyte instantly, bool isEnergyOff, bool isDisconnected,
        int startTick, int duration, sbyte visible, int level)
    {
        battle.CommandAdd.addCommandBuildingCreate(
            bu, requestId, instantly, isEnergyOff, isDisconnected, startTick, duration, visible, level);
        // Remembered so that the commands for destroying and erasing go only to a view that has
        // the object.
        bu.CreatedOnClient = true;
    }

    /// <summary>Sets the corners of the rectangle that stops shells, centred on the footprint.</summary>
    internal static void setCollider(Coordinate[] collider, BuildingType type, int x, int y)
    {
        // A cell measures 100 and its coordinate marks its centre, hence the - 100. With x = 10, a
        // width of 3 cells and a collider of 240, the centre is 1100, left is 980 and right 1220.
        int left = x * 100 + (type.W * 100 - 100) / 2 - type.WCollider / 2;
        int top = y * 100 + (type.H * 100 - 100) / 2 - type.HCollider / 2;
        int right = left + type.WCollider;
        int bottom = top + type.HCollider;
        collider[0] = new Coordinate(left, top);
        collider[1] = new Coordinate(right, top);
        collider[2] = new Coordinate(right, bottom);
        collider[3] = new Coordinate(left, bottom);
    }

    /// <summary>
    /// Built wins over deploy, so a deployed building that is created built appears at once.
    /// </summary>
    internal static sbyte constructionKind(bool built, bool deploy) =>
        built ? BuildingType.BU_CONSTR_INSTANTLY
        : deploy ? BuildingType.BU_CONSTR_DEPLOY
        : BuildingType.BU_CONSTR_NORMAL;

    /// <summary>How the view of this client is to show a new building or wall of a side.</summary>
    internal static sbyte visibleToOwn(Battle battle, BattleSide side) =>
        side.Alliance == battle.OwnSide.Alliance ? Building.VISIBLE_TRUE : Building.VISIBLE_FALSE;

    /// <summary>
    /// The entries of the other alliances keep the array's default of 0.
    /// </summary>
    internal static sbyte[] visibleToOwner(Battle battle, BattleSide side)
    {
        sbyte[] visible = new sbyte[battle.Alliances.Length];
        visible[side.Alliance] = Building.VISIBLE_TRUE;
        return visible;
    }

    internal static int findFreeSlot(BattleSide side)
    {
        // BuCount includes wrecks until eraseBuilding lowers it, so they count towards the limit
        // too.
        if (side.BuCount >= BattleSide.BU_MAX)
        {
            return -1;
        }

        Building[] buildings = side.Buildings;
        for (int i = 0; i < buildings.Length; i++)
        {
            // An erased building stays in the array with life 0 until it is replaced. The test is
            // for exactly 0, because a negative life belongs to a wreck that still holds its slot.
            if (buildings[i] == null || buildings[i].Life == 0)
            {
                return i;
            }
        }

        return -1;
    }

    private static Building newBuilding(Battle battle, BattleSide side, BuildingType buType, int x, int y)
    {
        int alliances = battle.Alliances.Length;
        // Upg is left at its default and the life is that of level 0, whatever level is asked for;
        // calcAfterConstrParams1 raises both. The rally point is the building's own cell until
        // addBarracks finds a better one.
        var bu = new Building
        {
            Id = battle.grantNextDynId(),
            Side = side,
            Alliance = side.Alliance,
            BuType = buType,
            X = (short)x,
            Y = (short)y,
            RallyX = (short)x,
            RallyY = (short)y,
            Think = (sbyte)(battle.GlobalTick + 1),
            StunnedUntilTick = -1,
            FoggedOnTick = -1,
            Life = buType.Levels[0].Life,
            Next = new Building[alliances],
            Visible = visibleToOwner(battle, side),
            VisibleUntilTick = new int[alliances],
            UpgFogged = new sbyte[alliances],
        };
        setCollider(bu.Collider, buType, x, y);
        return bu;
    }

    private static void addBarracks(Battle battle, Building bu)
    {
        bu.Queue = new List<QueueElement>(QueueCapacity);
        bu.Side.Barracks.Add(bu);
        // A silo has a queue and counts among the barracks, but gets no exits. Its Exit2 stays
        // null, which keeps reportCreated from sending a rally point.
        if (bu.BuType.Type == BuildingType.BU_TYPE_NUCLEAR_SILO)
        {
            return;
        }

        // Exits are pairs of offsets from the building's cell. Two pairs are required; a third is
        // optional.
        sbyte[] exit = transformExit(bu.BuType.Exit, bu.BuType.W, bu.Angle);
        bu.Exit1 = new Coordinate(bu.X + exit[0], bu.Y + exit[1]);
        bu.Exit2 = new Coordinate(bu.X + exit[2], bu.Y + exit[3]);
        if (exit.Length > 4)
        {
            bu.Exit3 = new Coordinate(bu.X + exit[4], bu.Y + exit[5]);
        }

        GAIInfoBase ownBase = opponentBase(battle, bu);
        GAICommandGatherPoint gathering = bu.BuType.Type == BuildingType.BU_TYPE_SHIPYARD
            ? ownBase?.GatherWater
            : ownBase?.GatherLand;
        // Units gather at the point of the opponent's base if there is one, on water for a
        // shipyard, else at the second exit.
        bu.RallyX = (short)(gathering?.X ?? bu.Exit2.X);
        bu.RallyY = (short)(gathering?.Y ?? bu.Exit2.Y);
    }

    /// <summary>The base of the script's computer opponent to which the building belongs; absent for others.</summary>
    private static GAIInfoBase opponentBase(Battle battle, Building bu)
    {
        // A null result also covers a base number outside the list, so callers must allow for it.
        GAIInfo info = battle.Info;
        return info.Side > 0 && bu.Side.Id == info.Side && bu.Base >= 0 && bu.Base < info.Bases.Count
            ? info.Bases[bu.Base]
            : null;
    }

    private static void addWeapons(Battle battle, Building bu, BuildingLevelType level)
    {
        // Weapons then stays null rather than empty, and code that walks through it has to check.
        if (level.Weapons == null)
        {
            return;
        }

        // Spreads the starting directions by id instead of having all weapons point the same way:
        // id 7 at tick 100 gives 310 degrees.
        short orient = (short)((battle.GlobalTick + bu.Id * 30) % 360);
        bu.Weapons = new List<Weapon>(level.Weapons.Count);
        foreach (WeaponType type in level.Weapons)
        {
            var weapon = new Weapon { WeType = type, Orient = orient, OrientDest = orient };
            if (type.Type == WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC)
            {
                // This weapon type carries a target object of its own, which takes a further id
                // from the battle.
                weapon.ObjTerritory = new EmptyTarget { Id = battle.grantNextDynId() };
            }

            bu.Weapons.Add(weapon);
        }
    }

    private static void addAirportSlots(Building bu)
    {
        BattleSide side = bu.Side;
        // The side's tables are relative to the middle of the airport. For a width of 4 cells the
        // middle lies 150 from the centre of the first cell. The building's own position is not
        // added, so slots stay relative to it.
        int centerX = (bu.BuType.W * 100 - 100) / 2;
        int centerY = (bu.BuType.H * 100 - 100) / 2;
        bu.AirportSlots = new AirportSlot[FlightAct.AIRPORT_SLOTS_COUNT];
        for (int i = 0; i < bu.AirportSlots.Length; i++)
        {
            bu.AirportSlots[i] = new AirportSlot
            {
                Bu = bu,
                X = side.AirportSlotX[i] + centerX,
                Y = side.AirportSlotY[i] + centerY,
                Orient = side.AirportSlotRot[i],
            };
        }
    }

    /// <summary>
    /// Unbuilt ones are listed as well, so being in Hqs or Constryards does not mean that the
    /// building is finished.
    /// </summary>
    private static void addToHeadquartersOrYards(Building bu)
    {
        if (bu.BuType.Type == BuildingType.BU_TYPE_HQ)
        {
            bu.Side.Hqs.Add(bu);
        }
        else if (bu.BuType.Type == BuildingType.BU_TYPE_CONSTR_YARD)
        {
            bu.Side.Constryards.Add(bu);
        }
    }

    private static void reportCreated(Battle battle, Building bu, int preId, int constrAcc, sbyte level)
    {
        CommandAdd view = battle.CommandAdd;
        BuildingLevelType first = bu.BuType.Levels[0];
        bool built = bu.State != Building.STATE_BUILDING;
        // Energy and time are those of level 0, even if a higher level is passed on. This command
        // must come first, as the others refer to the building that it creates.
        addCommandBuildingCreate(
            battle, bu, preId, constructionKind(built, bu.Deploy), first.Energy > 0, false, battle.GlobalTick,
            bu.Deploy ? bu.Side.DeployConstrTime : constructionTicks(first, constrAcc), visibleToOwn(battle, bu.Side), level);
        if (built)
        {
            view.addCommandBuildingProcessCompleted(bu);
        }

        view.addCommandBuildingOccupationChanged(bu, CheckAndCalc.getObjOccupation(battle, bu));
        if (bu.Exit2 != null)
        {
            view.addCommandBuildingRallyPoint(bu, bu.RallyX, bu.RallyY);
        }

        for (int i = 0; bu.Weapons != null && i < bu.Weapons.Count; i++)
        {
            view.addCommandBuildingWeaponRotate(bu, bu.Weapons[i], bu.Weapons[i].Orient);
        }
    }

    /// <summary>A finished construction yard connects others and needs no connection itself.</summary>
    private static void connectBuilt(Battle battle, Building bu)
    {
        if (bu.BuType.Type == BuildingType.BU_TYPE_CONSTR_YARD)
        {
            // The yard itself is connected first, then the whole side is checked again, because
            // other buildings may now be within its reach.
            setConnected(battle, bu, true);
            SideAct.verifyAllBuildingConnection(battle, bu.Side);
            return;
        }

        setConnected(battle, bu, bu.BuType.Type == BuildingType.BU_TYPE_QUEST || isConnected(battle, bu));
    }

    private static void connectUnbuilt(Battle battle, Building bu)
    {
        setConnected(battle, bu, isConnected(battle, bu));
        // Needs the energy check that createBuilding makes beforehand. Without connection or
        // energy the construction starts paused, and the first call of processConstruction lifts
        // the pause.
        bu.ConstrPaused = bu.Connected != 1 || bu.Energy == 0;
        if (bu.ConstrPaused)
        {
            battle.CommandAdd.addCommandBuildingProgressPause(bu);
        }
    }

    private static bool isConnected(Battle battle, Building bu) =>
        SideAct.verifyBuildingConnection(battle, bu.Side, bu.BuType, bu.X, bu.Y);

    /// <summary>
    /// The command is sent on every call, even if the state stays the same.
    /// </summary>
    internal static void setConnected(Battle battle, Building bu, bool connected)
    {
        bu.Connected = (sbyte)(connected ? 1 : 0);
        if (connected)
        {
            battle.CommandAdd.addCommandBuildingConnected(bu);
        }
        else
        {
            battle.CommandAdd.addCommandBuildingDisconnected(bu);
        }
    }
}
