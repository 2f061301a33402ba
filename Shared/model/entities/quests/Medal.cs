/*
 * Counts how many medals of one type there are.
 */
namespace com.stonecrow.vyr.entities;

public partial class Medal : PlainRecord
{
    public MedalType MedalType { get; set; }
    public int Amount { get; set; }
}
