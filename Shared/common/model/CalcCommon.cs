using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.common;

/// <summary>Prices and rewards that every side has to compute alike, in 32-bit numbers.</summary>
public static class CalcCommon
{
    // Battle ticks, ten a second.
    public const int TICK_NO_PRICE = 4800;
    public const int TICK_MAX_PRICE = 13800;
    public const int TICK_MAX = 24000;

    /// <summary>The price for the missing share of a building's health, rounded up.</summary>
    public static short CalcRepairPrice(short repairPrice, short life, short maxLife) =>
        (short)IntMath.Div(repairPrice * (maxLife - life) + maxLife - 1, maxLife);

    /// <summary>The price of finishing an upgrade at once.</summary>
    /// <param name="divider">By how much the upgrade's whole time was shortened when it began.</param>
    public static int calcUpgradeRushPrice(int seconds, float divider)
    {
        if (seconds <= 180)
            return 0;
        var s = seconds * (int)divider;
        return s switch
        {
            <= 3600 => 1 + (39 * s - 7020) / 6840,
            <= 86400 => 20 + (230 * s - 786600) / 82800,
            _ => 250 + (750 * s - 64497750) / 518400,
        };
    }

    public static int calcUpgradeDiscountPrice(int price, int discount) => discount switch
    {
        < 1 => price,
        >= 100 => 0,
        _ => (100 - discount) * price / 100,
    };

    /// <summary>The seconds that watching an advert takes off an upgrade.</summary>
    public static int calcAdsUpgradeAcceleration(int secondsLeft) => secondsLeft switch
    {
        < 86410 => 1800,
        < 172810 => 3600,
        _ => 7200,
    };

    /// <summary>The experience for the duration of a battle between players.</summary>
    public static int pvpTimeToXp(int tick1, int tick2, int xp_max)
    {
        var t1 = tick1 == 0 ? tick2 : tick1;
        var t2 = Math.Min(tick2, TICK_MAX);
        if (t1 >= TICK_MAX)
            return xp_max;
        if (tick2 <= TICK_NO_PRICE)
            return 0;
        if (t1 <= TICK_NO_PRICE)
            return (t2 - TICK_NO_PRICE) * xp_max / 48000;
        if (t1 <= TICK_MAX_PRICE)
            return (t2 - t1) * xp_max / 48000 + xp_max * (t1 - TICK_NO_PRICE) * 3 / 48000;
        return (t2 - t1) * xp_max / 48000 + xp_max * 27000 / 48000 + (t1 - TICK_MAX_PRICE) * xp_max / 24000;
    }
}
