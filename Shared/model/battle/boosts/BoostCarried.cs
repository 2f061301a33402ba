/*
 * Ties a boost id to a flag that useCarried clears.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BoostCarried : StoneCrowSerializable
{
    public bool Available { get; set; }
    public int BoostId { get; set; }
    public int Pos { get; set; }
}
