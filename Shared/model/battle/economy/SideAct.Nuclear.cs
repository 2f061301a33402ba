using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    private const int NoPoweredSilo = 2;

    /// <summary>Launches the first ready missile of a side that has power. It leaves its silo some ticks later.</summary>
    /// <param name="x">The target in hundredths of a cell.</param>
    public static void nuclearLaunchStart(Battle battle, BattleSide side, int x, int y)
    {
        CommandAdd add = battle.CommandAdd;
        BattleSide own = battle.OwnSide;
        Building silo = side.Missiles.Find(missile => missile.Energy != 0);
        if (silo == null)
        {
            if (side == own)
            {
                add.addCommandBuildingNuclearLaunchRejected(NoPoweredSilo);
            }

            return;
        }

        silo.FlagShoot = 1;
        side.Missiles.Remove(silo);
        side.Launches.Add(silo);
        Weapon rocket = silo.Weapons[0];
        rocket.Tick = 0;
        rocket.Obj = UnitAct.createGroundPoint(battle, x, y);
        add.addCommandBuildingNuclearLaunch(silo);

        int impactTick = battle.GlobalTick + calcNuclearLaunchDuration(rocket, side.NuclearFlightTime);
        if (side == own)
        {
            add.addCommandNuclearCounter(silo, false);
        }

        if (side.Alliance == own.Alliance)
        {
            add.addCommandBuildingNuclearLaunchDetected(silo, x, y, impactTick);
            return;
        }

        battle.LaunchesDetectTick.Add(new NuclearLaunchDetection
        {
            Tick = impactTick - own.NuclearDetectDelay,
            Bu = silo,
            Ok = true,
            X = x,
            Y = y,
        });
    }

    /// <summary>Ticks from the launch of a missile to its impact.</summary>
    public static int calcNuclearLaunchDuration(Weapon rocket, int nuclearFlightTime) =>
        nuclearFlightTime + rocket.WeType.ShotTick[0];

    /// <summary>The same for the first ready missile of the own side, 0 when there is none.</summary>
    public static int calcNuclearLaunchDuration(Battle battle)
    {
        BattleSide own = battle.OwnSide;
        return own.Missiles.Count == 0 ? 0 : calcNuclearLaunchDuration(own.Missiles[0].Weapons[0], own.NuclearFlightTime);
    }

    /// <summary>A missile hits wherever it is aimed.</summary>
    public static bool validateNuclearTargeting(Battle battle, BattleSide side, int x, int y) => true;

    /// <summary>Remembers a lost supply building for a redeploy and forgets those lost too long ago.</summary>
    /// <param name="bu">May be absent.</param>
    public static void addBuildingDestroyed(Battle battle, BattleSide side, Building bu)
    {
        side.SupplyDestroyed.RemoveAll(destroyed => !isRecent(battle, destroyed));
        if (bu != null)
        {
            side.SupplyDestroyed.Add(new BuildingDestroyed { BuType = bu.BuType, Tick = battle.GlobalTick });
        }
    }

    /// <summary>Keeps the timer of a mission, so that a restored battle can show it again.</summary>
    public static void addGAICommandTimer(BattleSide side, int tick, int stringId, sbyte color)
    {
        GAICommandTimer timer = side.GaiCommandTimerForSnapShot;
        timer.Tick = tick;
        timer.StringId = stringId;
        timer.Color = color;
        timer.Hidden = GAICommandTimer.SHOWN;
    }

    public static void removeGAICommandTimer(BattleSide side) =>
        side.GaiCommandTimerForSnapShot.Hidden = GAICommandTimer.HIDDEN;

    /// <summary>Keeps a mark on the ground, so that a restored battle can show it again.</summary>
    public static void addGAICommandMarkGround(BattleSide side, GAICommandMarkGround comm) =>
        side.GaiCommandMarkGroundsForSnapshot.Add(comm);

    public static void removeGAICommandMarkGround(BattleSide side, int id) =>
        side.GaiCommandMarkGroundsForSnapshot.RemoveAll(mark => mark.Id == id);
}
