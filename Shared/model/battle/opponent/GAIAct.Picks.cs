using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// A pick is a selection of units and buildings on which later commands act. The script has a current one and some that
/// it keeps under a number; several numbers may share one pick.
/// </remarks>
public static partial class GAIAct
{
    internal static bool isPickSlot(int id) => id is >= 0 and < Battle.QD_LIST_SIZE;

    /// <summary>As <see cref="isPickSlot"/>, for commands that weren't checked with the script.</summary>
    internal static bool checkPickSlot(Battle battle, int id)
    {
        if (!isPickSlot(id))
        {
            battle.Logger.error("There is no place for a pick with the id " + id);
        }

        return isPickSlot(id);
    }

    /// <param name="olds">1 adds to the current pick.</param>
    internal static QuestDynamics startPick(Battle battle, sbyte olds) =>
        olds == 1 && battle.QuestDynamics != null ? battle.QuestDynamics : new QuestDynamics();

    internal static void storePick(Battle battle, sbyte id, QuestDynamics pick)
    {
        battle.QuestDynamics = pick;
        battle.QdList[id] = pick;
    }

    /// <summary>The picked units for a command that is about units only; absent when there are none.</summary>
    internal static List<Unit> findPickedUnits(Battle battle)
    {
        QuestDynamics pick = battle.QuestDynamics;
        if (pick is { Buildings.Count: > 0 })
        {
            battle.Logger.error("Invalid picked buildings");
        }

        if (pick is { Units.Count: > 0 })
        {
            return pick.Units;
        }

        battle.Logger.error("Nothing picked units");
        return null;
    }

    /// <summary>The picked building for a command that is about one; may be absent.</summary>
    internal static Building findPickedBuilding(Battle battle)
    {
        refuseUnits(battle);
        return battle.QuestDynamics is { Buildings.Count: > 0 } pick ? pickOne(battle, pick.Buildings, "buildings") : null;
    }

    /// <summary>Reports picked units that a command about buildings has no use for.</summary>
    internal static void refuseUnits(Battle battle)
    {
        if (battle.QuestDynamics is { Units.Count: > 0 })
        {
            battle.Logger.error("Invalid picked units");
        }
    }

    /// <summary>The first of several, which are reported.</summary>
    internal static T pickOne<T>(Battle battle, List<T> picked, string kind)
    {
        if (picked.Count > 1)
        {
            battle.Logger.error($"Picked too many {kind} ({picked.Count})", "Picked too many " + kind);
        }

        return picked[0];
    }

    /// <summary>Whether a pick is meant for units like this one, where it stands now.</summary>
    internal static bool isWanted(Battle battle, GAICommandPickUnits pick, Unit un) =>
        (pick.Base < 0 || pick.Base == un.Base)
        && BattleAct.isOfType(un.UnType.Id, un.UnType.Category, pick.Type, pick.Subtype)
        && isInArea(battle, pick.X, pick.Y, pick.W, pick.H, un.X, un.Y);

    internal static bool isWanted(Battle battle, GAICommandPickBuildings pick, Building bu) =>
        (pick.Base < 0 || pick.Base == bu.Base)
        && BattleAct.isOfType(bu.BuType.Id, bu.BuType.Category, pick.Type, pick.Subtype)
        && isInArea(battle, pick.X, pick.Y, pick.W, pick.H, bu.X, bu.Y);

    /// <summary>Gives a unit to another side. False when that side has no room for it.</summary>
    internal static bool passUnit(Battle battle, BattleSide from, int slot, BattleSide to)
    {
        int free = UnitAct.findFreeSlot(to);
        if (free < 0)
        {
            return false;
        }

        Unit un = from.Units[slot];
        if (from.Alliance != to.Alliance)
        {
            reveal(battle, un, to.Alliance);
        }

        UnitAct.endCaptivity(battle, un);
        UnitAct.endWork(battle, un);
        UnitAct.leaveAirport(battle, un);
        bool hidesFriends = battle.Alliances[un.Alliance].FogGenerators.Remove(un);
        UnitAct.setUnTaskVisual(battle, un, UnitTaskType.NONE);
        UnitAct.eraseFromHash(battle, un);
        un.FlagShoot = 0;
        from.UnCount--;
        to.UnCount++;
        from.Cp -= un.UnType.Cp;
        to.Cp += un.UnType.Cp;
        to.Units[free] = un;
        from.Units[slot] = null;
        un.Side = to;
        un.Alliance = to.Alliance;
        UnitAct.addToHash(battle, un);
        if (hidesFriends)
        {
            battle.Alliances[un.Alliance].FogGenerators.Add(un);
        }

        if (UnitAct.isPlane(un))
        {
            un.Airport = null;
            un.AirportSlot = null;
            BuildingAct.sendPlaneToNewSlot(battle, un);
        }

        if (from.Fract.Id == to.Fract.Id)
        {
            int room = un.RemainCapacity;
            adoptType(battle, un);
            un.RemainCapacity = room;
        }

        foreach (TransferInfo carried in un.TransferList ?? [])
        {
            from.Cp -= carried.UnitType.Cp;
            carried.UnitType = from.Fract.Id == to.Fract.Id ? ownType(battle, to, carried.UnitType) ?? carried.UnitType : carried.UnitType;
            to.Cp += carried.UnitType.Cp;
        }

        battle.CommandAdd.addCommandUnitTransferToSide(un, to);
        return true;
    }

    /// <summary>Gives a building to another side. False when that side has no room for it.</summary>
    internal static bool passBuilding(Battle battle, BattleSide from, int slot, BattleSide to)
    {
        int free = BuildingAct.findFreeSlot(to);
        if (free < 0)
        {
            return false;
        }

        Building bu = from.Buildings[slot];
        if (bu.Queue != null)
        {
            BuildingAct.callOffQueue(battle, bu);
        }

        BuildingAct.eraseFromHash(battle, bu);
        from.BuCount--;
        to.BuCount++;
        to.Buildings[free] = bu;
        from.Buildings[slot] = null;
        bu.Side = to;
        bu.Alliance = to.Alliance;
        if (bu.BuType.Type == BuildingType.BU_TYPE_HQ && (battle.GlobalTick == 0 || to.BuCount == 1))
        {
            to.HqCoords.Add(new Coordinate(bu.X, bu.Y));
        }

        battle.CommandAdd.addCommandBuildingTransferToSide(bu, to);
        passFunction(battle, bu, from, to);
        BuildingAct.passProduction(battle, bu, from, to);
        connect(battle, bu);
        BuildingAct.addToHash(battle, bu);
        return true;
    }

    /// <summary>An area without a width is the whole map, one without a height a circle of its width.</summary>
    private static bool isInArea(Battle battle, int areaX, int areaY, int w, int h, int x, int y)
    {
        if (w <= 0)
        {
            return w == 0;
        }

        return h == 0
            ? CheckAndCalc.calcDistanceSight(battle.MiscData, areaX, areaY, x, y) <= w
            : x >= areaX && x < areaX + w && y >= areaY && y < areaY + h;
    }

    private static void reveal(Battle battle, Unit un, sbyte alliance)
    {
        if (battle.OwnSide.Alliance == alliance && !un.Visible[alliance])
        {
            battle.CommandAdd.addCommandUnitVisible(un, Unit.VISIBLE_TRUE);
        }

        un.Visible[alliance] = true;
    }

    /// <summary>Absent for a kind that the side's faction doesn't have: small ids would lead to that of its own.</summary>
    private static UnitType ownType(Battle battle, BattleSide side, UnitType type)
    {
        UnitType own = BattleAct.getEntityOrNull(battle, side.UnTypes, type.Id % Battle.TYPE_ID_DIAP, side);
        return own != null && BattleAct.compareTypeId(own.Id, type.Id, false) ? own : null;
    }

    /// <summary>The unit becomes one of its new side's own kind, which boosts may have changed.</summary>
    private static void adoptType(Battle battle, Unit un)
    {
        UnitType type = ownType(battle, un.Side, un.UnType);
        if (type == null)
        {
            return;
        }

        if (type.Life != un.UnType.Life)
        {
            // A living unit stays alive, or its slot would count as free.
            un.Life = (short)Math.Max(1, IntMath.Div(un.Life * type.Life, un.UnType.Life));
            un.LifeChanged = true;
        }

        un.UnType = type;
        un.calcSightCurr();
        UnitAct.adjustUnSpeed(battle, un, true);
        for (int i = 0; battle.Version >= RulesSince.OwnWeapons && un.Weapons != null && i < un.Weapons.Count; i++)
        {
            adoptWeaponType(un.Weapons[i], type);
        }
    }

    private static void adoptWeaponType(Weapon weapon, UnitType type)
    {
        foreach (UnitStateType state in type.States)
        {
            foreach (WeaponType weaponType in state.Weapons ?? [])
            {
                if (BattleAct.compareTypeId(weapon.WeType.Id, weaponType.Id, false))
                {
                    weapon.WeType = weaponType;
                }
            }
        }
    }

    /// <summary>What the building gave to one side it gives to the other from now on.</summary>
    private static void passFunction(Battle battle, Building bu, BattleSide from, BattleSide to)
    {
        foreach (BattleSide side in (ReadOnlySpan<BattleSide>)[from, to])
        {
            SideAct.calcEnergySupply(battle, side);
            SideAct.calcEnergyDemand(battle, side);
        }

        for (int i = 0; bu.State != Building.STATE_BUILDING && i <= bu.Upg; i++)
        {
            passContribution(bu.BuType.Levels[i].Kind, from, to);
        }

        switch (bu.BuType.Type)
        {
            case BuildingType.BU_TYPE_HQ:
                from.Hqs.Remove(bu);
                updateLimits(battle, from);
                to.Hqs.Add(bu);
                updateLimits(battle, to);
                break;
            case BuildingType.BU_TYPE_CONSTR_YARD:
                SideAct.verifyAllBuildingConnection(battle, from);
                from.Constryards.Remove(bu);
                SideAct.verifyAllBuildingConnection(battle, to);
                to.Constryards.Add(bu);
                break;
            case BuildingType.BU_TYPE_SUPPLY_DEPOT:
                SideAct.setIncomeAndSupplyLimit(battle, from);
                SideAct.setIncomeAndSupplyLimit(battle, to);
                break;
            case BuildingType.BU_TYPE_AIRPORT:
                BuildingAct.passSlots(battle, bu);
                break;
        }

        if (bu.Queue != null)
        {
            from.Barracks.Remove(bu);
            to.Barracks.Add(bu);
        }
    }

    /// <summary>The building may be of a kind that the new side can't build itself.</summary>
    private static void passContribution(int kind, BattleSide from, BattleSide to)
    {
        short[] counts = to.BuContrib;
        if (kind >= counts.Length)
        {
            Array.Resize(ref counts, kind + 1);
            to.BuContrib = counts;
        }

        from.BuContrib[kind]--;
        counts[kind]++;
    }

    private static void updateLimits(Battle battle, BattleSide side)
    {
        SideAct.setHQUnits(battle, side);
        SideAct.setIncomeAndSupplyLimit(battle, side);
    }

    private static void connect(Battle battle, Building bu)
    {
        bool connected = bu.BuType.Type == BuildingType.BU_TYPE_QUEST
            ? bu.Connected == 1
            : SideAct.verifyBuildingConnection(battle, bu.Side, bu.BuType, bu.X, bu.Y);
        BuildingAct.setConnected(battle, bu, connected);
        if (bu.Energy >= 1)
        {
            battle.CommandAdd.addCommandBuildingEnergyOn(bu);
        }
    }
}
