/*
 * Records a running boost; activateBoost sets Tick to its end, not its length.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BoostActive : StoneCrowSerializable
{
    public int StartTick { get; set; }
    public int Tick { get; set; }
    public BoostType Type { get; set; }
}
