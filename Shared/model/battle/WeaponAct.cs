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
}
