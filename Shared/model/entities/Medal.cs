/*
 * Pairs a MedalType with an amount, so repeated medals need one entry.
 */
namespace com.stonecrow.vyr.entities;

public partial class Medal : StoneCrowSerializable
{
    public int Amount { get; set; }
    public MedalType MedalType { get; set; }
}
