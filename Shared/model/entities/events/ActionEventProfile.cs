/*
 * Holds an amount and a position, both 0 until set.
 */
namespace com.stonecrow.vyr.entities.events;

public partial class ActionEventProfile : PlainRecord
{
    public int Amount { get; set; }
    public int Position { get; set; }
}
