namespace com.stonecrow.vyr.entities.battle;

/// <summary>One digest of the battle with the values it was made from.</summary>
public sealed partial class CRCInfo : StoneCrowSerializable
{
    public CRCInfo()
    {
    }

    /// <summary>Has a record for every side of the battle.</summary>
    public CRCInfo(Battle battle)
    {
        Sides = new OrderedDictionary<int, CRCInfoSide>(battle.SidesOrdered.Count);
        foreach (int id in battle.Sides.Keys)
        {
            Sides.Add(id, new CRCInfoSide { Idee = id });
        }
    }

    public int CrcEconomic { get; set; }
    public int CrcTactic { get; set; }
    public sbyte Side { get; set; }
    public OrderedDictionary<int, CRCInfoSide> Sides { get; set; }
    public int Tick { get; set; }

    public override string ToString() =>
        $"CRCInfo{{tick={Tick}, crc_economic={CrcEconomic}, crc_tactic={CrcTactic}, side={Side}, " +
        $"sides: {(Sides == null ? "" : string.Concat(Sides.Values))}}}";
}
