using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

public partial class RedeploySupply : StoneCrowSerializable
{
    public RedeploySupply()
    {
    }

    /// <summary>Counts the buildings that may be replaced, at first none of every type that can be.</summary>
    public RedeploySupply(BattleSide side)
    {
        Types = new OrderedDictionary<BuildingType, int>(3);
        foreach (BuildingType type in side.BuTypes.Values)
        {
            if (type.Type is BuildingType.BU_TYPE_POWER_STATION or BuildingType.BU_TYPE_SUPPLY_DEPOT or BuildingType.BU_TYPE_CONSTR_YARD)
            {
                Types.Add(type, 0);
            }
        }
    }

    public int Accelerate { get; set; }
    public bool Active { get; set; }
    public int Amount { get; set; }
    public OrderedDictionary<BuildingType, int> Types { get; set; }
}
