/*
 * Gives unit, state and weapon types preparation methods that change nothing, and a weapon
 * property that throws NotImplementedException when read.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

public sealed partial class UnitType
{
    public void init() { }
    public void tuning(Battle battle) { }
}

public sealed partial class UnitStateType
{
    public void init() { }
    public void clearAirAiming() { }
}

public sealed partial class WeaponType
{
    public void init() { }
    public sbyte BulletTrajectoryType => throw new NotImplementedException();
}
