namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The energy of a side while it is handed out, first come, first served. Where the bases of a side have
/// energy of their own, a building gets only that of its base.
/// </summary>
internal struct EnergyPool
{
    private readonly int[] demandOfBase;
    private readonly int[] leftOfBase;
    private int left;

    public EnergyPool(BattleSide side)
    {
        left = side.EnergySupply;
        demandOfBase = side.EnergyDemandBase;
        if (demandOfBase != null)
        {
            Array.Clear(demandOfBase);
            leftOfBase = [.. side.EnergySupplyBase];
        }
    }

    /// <summary>The needs of all that asked, whether they got energy or not.</summary>
    public int Demand { get; private set; }

    /// <summary>Whether there is enough left for the building; a need below 1 is always met.</summary>
    public bool tryTake(Building bu, int need)
    {
        bool ofBase = demandOfBase != null && bu.Base < demandOfBase.Length;
        int counted = need > 0 ? need : 0;
        bool powered = need < 1 || need <= (ofBase ? leftOfBase[bu.Base] : left);
        if (powered)
        {
            left -= counted;
        }

        if (ofBase)
        {
            leftOfBase[bu.Base] -= powered ? counted : 0;
            demandOfBase[bu.Base] += counted;
        }

        Demand += counted;
        return powered;
    }
}
