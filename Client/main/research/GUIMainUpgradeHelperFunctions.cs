namespace com.stonecrow.vyr.scenes.main;

/// <summary>Figures of units and weapons as a player reads them.</summary>
public static partial class GUIMainUpgradeHelperFunctions
{
    private const int TicksPerMinute = LogicThread.LogicTicksPerSecond * 60, LogicUnitsPerCell = 100;
    private const int TwinWeaponId = 63;

    public static int UnitSpeedToCellsPerMin(UnitStateType state) =>
        state.Flight > 0 ? state.Flight * TicksPerMinute / LogicUnitsPerCell : state.Speed == 0 ? 0 : TicksPerMinute / state.Speed;

    /// <summary>A burst of flame counts as one shot.</summary>
    public static int WeaponShotsPerMin(WeaponType weapon) => weapon.RoundLen == 0 ? 0
        : TicksPerMinute * (weapon.Id == TwinWeaponId ? 2 : 1) * (weapon.Type == WeaponType.SHELL_TYPE_FIRE ? 1 : weapon.ShotCount) / weapon.RoundLen;
}
