namespace com.stonecrow.vyr.entities.battle;

/// <remarks>A finished missile counts against the limits of its side until it is launched or lost.</remarks>
public static partial class BuildingAct
{
    private const int TicksToLeaveSilo = 15;

    /// <summary>Gives a silo a missile without training.</summary>
    internal static void loadMissile(Battle battle, Building silo, UnitType type)
    {
        CommandAdd add = battle.CommandAdd;
        silo.SiloOccupied = true;
        silo.NuclearMissile = type;
        silo.Side.Missiles.Add(silo);
        countIn(battle, silo.Side, type, 1);
        add.addCommandBuildingNuclearMissileReady(silo, true);
        add.addCommandBuildingTrainDisable(silo, true);
        if (silo.Side == battle.OwnSide)
        {
            add.addCommandNuclearCounter(silo, true);
        }
    }

    /// <summary>Empties a silo whose missile has left, so that it may train the next one.</summary>
    public static void removeNuclearMissileAfterShooting(Battle battle, Building silo)
    {
        silo.Side.Launches.Remove(silo);
        countIn(battle, silo.Side, silo.NuclearMissile, -1);
        silo.NuclearMissile = null;
        silo.SiloOccupied = false;
        silo.FlagShoot = 0;
        battle.CommandAdd.addCommandBuildingTrainDisable(silo, false);
    }

    /// <summary>Takes the missile of a fallen silo from its side.</summary>
    public static void destroyNuclearMissile(Battle battle, Building silo)
    {
        BattleSide side = silo.Side;
        bool launching = silo.FlagShoot != 0;
        (launching ? side.Launches : side.Missiles).Remove(silo);
        countIn(battle, side, silo.NuclearMissile, -1);
        if (side == battle.OwnSide)
        {
            if (!launching)
            {
                battle.CommandAdd.addCommandNuclearCounter(silo, false);
            }
        }
        else if (launching)
        {
            forgetDetection(battle, silo);
        }
    }

    /// <summary>The missile of a silo changes sides with it, also while it is being launched.</summary>
    private static void passMissile(Battle battle, Building silo, BattleSide from, BattleSide to)
    {
        bool launching = silo.FlagShoot != 0;
        (launching ? from.Launches : from.Missiles).Remove(silo);
        (launching ? to.Launches : to.Missiles).Add(silo);
        countIn(battle, from, silo.NuclearMissile, -1);
        countIn(battle, to, silo.NuclearMissile, 1);
        if (!launching && (from == battle.OwnSide || to == battle.OwnSide))
        {
            battle.CommandAdd.addCommandNuclearCounter(silo, to == battle.OwnSide);
        }
    }

    private static bool isLauncher(Weapon weapon) => weapon.WeType.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE;

    private static void launchWithoutEnergy(Battle battle, Building silo, Weapon weapon)
    {
        WeaponAct.processShooting(weapon);
        int launchTick = weapon.WeType.ShotTick[0];
        if (weapon.Tick == launchTick)
        {
            shoot(battle, silo, weapon, 0);
        }

        if (weapon.Tick >= Math.Min(launchTick + TicksToLeaveSilo, weapon.WeType.RoundLen - 1))
        {
            removeNuclearMissileAfterShooting(battle, silo);
        }
    }

    /// <summary>Only clients of other alliances, and only until they have reported it, know of the launch.</summary>
    private static void forgetDetection(Battle battle, Building silo)
    {
        List<NuclearLaunchDetection> detections = battle.LaunchesDetectTick;
        for (int i = 0; i < detections.Count; i++)
        {
            if (detections[i].Bu == silo)
            {
                detections[i].Ok = false;
                detections.RemoveAt(i);
                return;
            }
        }
    }
}
