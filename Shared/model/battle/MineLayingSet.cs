/*
 * Groups units with mine-laying entries under one category.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class MineLayingSet : StoneCrowSerializable
{
    public sbyte Category { get; set; }
    public List<MineLaying> Mines { get; set; } = [];
    public List<Unit> Units { get; set; } = [];
}
