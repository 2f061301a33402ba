namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    public static void calcEnergySupply(Battle battle, BattleSide side)
    {
        int supply = side.EnergySupplyBonus;
        int[] ofBases = side.EnergySupplyBase;
        if (ofBases != null)
        {
            Array.Clear(ofBases);
        }

        foreach (Building bu in side.Buildings)
        {
            if (!suppliesEnergy(bu))
            {
                continue;
            }

            int energy = -bu.BuType.Levels[bu.Upg].Energy;
            supply += energy;
            if (ofBases != null && bu.Base < ofBases.Length)
            {
                ofBases[bu.Base] += energy;
            }
        }

        side.calcEnergySupply(battle, supply);
    }

    /// <summary>Shares out the energy anew: to the construction yards first, then to the rest slot by slot.</summary>
    public static void calcEnergyDemand(Battle battle, BattleSide side)
    {
        var pool = new EnergyPool(side);
        bool yardsSwitched = false;
        foreach (Building yard in side.Constryards)
        {
            if (yard.Life > 0)
            {
                yardsSwitched |= switchEnergy(battle, yard, ref pool);
            }
        }

        bool depotsSwitched = false;
        foreach (Building bu in side.Buildings)
        {
            if (bu is { Life: > 0 } && bu.BuType.Type != BuildingType.BU_TYPE_CONSTR_YARD)
            {
                bool switched = switchEnergy(battle, bu, ref pool);
                depotsSwitched |= switched && bu.BuType.Type == BuildingType.BU_TYPE_SUPPLY_DEPOT;
            }
        }

        side.calcEnergyDemand(battle, pool.Demand);
        if (yardsSwitched)
        {
            verifyAllBuildingConnection(battle, side);
        }

        if (depotsSwitched)
        {
            setIncomeAndSupplyLimit(battle, side);
        }
    }

    /// <summary>Adds what a building supplies that has just been completed or upgraded, and powers those that waited for it.</summary>
    public static void verifyBuEnergySupply(Battle battle, BattleSide side, Building bu)
    {
        if (!suppliesEnergy(bu))
        {
            return;
        }

        calcEnergySupply(battle, side);
        int before = energyOf(side.EnergySupplyBase, bu, side.EnergySupply) + bu.BuType.Levels[bu.Upg].Energy;
        if (before < energyOf(side.EnergyDemandBase, bu, side.EnergyDemand))
        {
            calcEnergyDemand(battle, side);
        }
    }

    /// <summary>Powers a building that has just been placed or starts its upgrade, if there is enough.</summary>
    public static void verifyBuEnergyDemand(Battle battle, BattleSide side, Building bu)
    {
        if (bu.Life <= 0)
        {
            return;
        }

        if (energyNeed(bu) < 1)
        {
            bu.Energy = 1;
        }
        else
        {
            calcEnergyDemand(battle, side);
        }
    }

    private static bool suppliesEnergy(Building bu) => isBuilt(bu) && bu.BuType.Levels[bu.Upg].Energy < 0;

    /// <summary>During an upgrade the need of the next level counts.</summary>
    private static int energyNeed(Building bu) =>
        bu.BuType.Levels[bu.State == Building.STATE_UPGRADE ? bu.Upg + 1 : bu.Upg].Energy;

    private static int energyOf(int[] ofBases, Building bu, int common) =>
        ofBases != null && bu.Base < ofBases.Length ? ofBases[bu.Base] : common;

    /// <summary>True when the building was switched on or off.</summary>
    private static bool switchEnergy(Battle battle, Building bu, ref EnergyPool pool)
    {
        bool powered = pool.tryTake(bu, energyNeed(bu));
        bool wasPowered = bu.Energy > 0;
        bu.Energy = (sbyte)(powered ? 1 : 0);
        if (powered == wasPowered)
        {
            return false;
        }

        if (powered)
        {
            battle.CommandAdd.addCommandBuildingEnergyOn(bu);
            return true;
        }

        bool paused = bu.Connected != 0 && pauseWork(bu);
        battle.CommandAdd.addCommandBuildingEnergyOff(bu);
        if (paused)
        {
            battle.CommandAdd.addCommandBuildingProgressPause(bu);
        }

        return true;
    }

    /// <summary>Halts a construction or upgrade; true when it went on until now.</summary>
    private static bool pauseWork(Building bu)
    {
        if (bu.ConstrPaused || bu.State is not (Building.STATE_BUILDING or Building.STATE_UPGRADE))
        {
            return false;
        }

        bu.ConstrPaused = true;
        return true;
    }
}
