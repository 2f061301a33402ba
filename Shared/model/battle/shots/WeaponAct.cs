namespace com.stonecrow.vyr.entities.battle;

/// <summary>What weapons of units and of buildings have in common.</summary>
public static class WeaponAct
{
    /// <summary>Takes the round of a weapon one tick on.</summary>
    public static void processShooting(Weapon weapon)
    {
        weapon.Tick++;
        if (weapon.Tick >= weapon.WeType.RoundLen)
        {
            weapon.Tick = 0;
        }
    }

    /// <summary>The flags have a bit for each weapon of a unit or building.</summary>
    internal static bool isShooting(sbyte flags, int weapon) => ((flags >> weapon) & 1) != 0;

    internal static sbyte withShooting(sbyte flags, int weapon, bool shoots) =>
        (sbyte)(shoots ? (byte)flags | 1 << weapon : flags & ~(1 << weapon));

    /// <summary>The shot of the round that leaves in this tick, or -1.</summary>
    internal static int findDueShot(Weapon weapon)
    {
        WeaponType type = weapon.WeType;
        for (int shot = 0; shot < type.ShotCount && weapon.Tick >= type.ShotTick[shot]; shot++)
        {
            if (weapon.Tick == type.ShotTick[shot])
            {
                return shot;
            }
        }

        return -1;
    }
}
