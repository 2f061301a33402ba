namespace com.stonecrow.vyr.scenes.main;

/// <summary>Figures of units, weapons and mines as a player reads them, and as parts of a full bar.</summary>
public static partial class GUIMainUpgradeHelperFunctions
{
    private const int TicksPerMinute = LogicThread.LogicTicksPerSecond * 60;
    private const float LogicUnitsPerCell = 100;
    private const int TwinWeaponId = 63;

    public static int UnitSpeedToCellsPerMin(UnitStateType state) =>
        state.Flight > 0 ? state.Flight * TicksPerMinute / (int)LogicUnitsPerCell : state.Speed == 0 ? 0 : TicksPerMinute / state.Speed;

    /// <summary>A burst of flame counts as one shot.</summary>
    public static int WeaponShotsPerMin(WeaponType weapon) => weapon.RoundLen == 0 ? 0
        : TicksPerMinute * (weapon.Id == TwinWeaponId ? 2 : 1) * (IsFire(weapon) ? 1 : weapon.ShotCount) / weapon.RoundLen;

    public static float WeaponFireRate(WeaponType weapon)
    {
        float shots = WeaponShotsPerMin(weapon);
        return shots * 0.2f / 300 + (1 - 1 / (shots / 75 + 1));
    }

    /// <summary>The best damage against any armour, of a whole burst like that against each.</summary>
    public static int WeaponDamageMaxValue(WeaponType weapon) =>
        Math.Max(weapon.DamageLight, Math.Max(weapon.DamageMedium, weapon.DamageHeavy)) * weapon.ShotCount;

    public static float WeaponDamageMax(WeaponType weapon) => WeaponDamage(WeaponDamageMaxValue(weapon));

    public static int MineDamageMaxValue(MineType mine) => Math.Max(mine.DamageLight, Math.Max(mine.DamageMedium, mine.DamageHeavy));

    /// <summary>Against one kind of armour; the bar of flames counts their shots twice.</summary>
    public static float WeaponDamage(WeaponType weapon, int damage) => WeaponDamage(damage * weapon.ShotCount * (IsFire(weapon) ? weapon.ShotCount : 1));

    /// <summary>Steep at first, so that small arms can be told apart as well as big guns.</summary>
    public static float WeaponDamage(int damage) => damage > 4000
        ? 0.9f + (damage - 4000) * (1 - 0.9f) / 16000
        : 0.9f * (damage * 0.069767445f / 4000 + (1 - 1 / (damage / 300f + 1)));

    public static float WeaponDistance(WeaponType weapon) => weapon.Distance / 1500f;

    /// <summary>Cut to one decimal.</summary>
    public static float WeaponDistanceCells(WeaponType weapon) => weapon.Distance / 10 / 10f;

    public static float Explosion(int radius) => radius / 250f;

    public static float MinePrice(MineType mine) => mine.Price / 20f;

    public static float MineSetTime(MineType mine) => mine.SetTime / 40f;

    public static float WeaponStaticAccuracy(WeaponType weapon) => weapon.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE
        ? weapon.AccuracyStatic >= 100 ? (weapon.AccuracyStatic - 100) / -300f + 0.9f : weapon.AccuracyStatic / -1000f + 1
        : IsAimed(weapon) ? weapon.AccuracyStatic / 100f : BlastAccuracy(weapon, weapon.AccuracyStatic);

    public static float WeaponDynamicAccuracy(WeaponType weapon) => weapon.WalkingShot == 0 ? 0
        : weapon.Guided != 0 ? weapon.AccuracyStatic / 100f
        : IsAimed(weapon) ? weapon.AccuracyStatic * weapon.AccuracyWalk / 10000f
        : BlastAccuracy(weapon, weapon.AccuracyStatic + weapon.AccuracyWalk);

    public static int HQCIncome(Fraction faction, int level) => faction.IncomeHqBase + level * faction.IncomeHqInc;

    public static int HQCommandPoints(Fraction faction, int level) => faction.HqUnitsBase + level * faction.HqUnitsInc;

    private static bool IsFire(WeaponType weapon) => weapon.Type == WeaponType.SHELL_TYPE_FIRE;

    private static bool IsAimed(WeaponType weapon) => weapon.Type is WeaponType.SHELL_TYPE_BULLET or WeaponType.SHELL_TYPE_FIRE || weapon.Guided != 0;

    /// <summary>What is left of the damage where such a shell comes down beside its target. What has no blast can't miss.</summary>
    private static float BlastAccuracy(WeaponType weapon, int spread) => weapon.ExplosionRadius == 0 ? 1
        : (weapon.Distance * spread / 1000f * -0.5f * 1000 / weapon.ExplosionRadius * (1000 - 10 * weapon.ExplosionDecr) / 1000 + 1000) / 1000;
}
