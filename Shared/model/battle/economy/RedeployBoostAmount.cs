/*
 * Plain record that ties an amount to a boost type, effect and act.
 */
namespace com.stonecrow.vyr.entities;

public partial class RedeployBoostAmount : StoneCrowSerializable
{
    public sbyte Act { get; set; }
    public int Amount { get; set; }
    public short Effect { get; set; }
    public BoostType Type { get; set; }
}
