namespace com.stonecrow.vyr.entities.battle;

/// <summary>The mines of an order still to lay, and the units that lay them.</summary>
public sealed partial class MineLayingSet : StoneCrowSerializable
{
    public sbyte Category { get; set; }
    public List<MineLaying> Mines { get; set; } = [];
    public List<Unit> Units { get; set; } = [];
}
