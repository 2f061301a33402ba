/*
 * Pairs an action event's information with an amount for the user.
 */
using com.stonecrow.vyr.entities.events;

namespace com.stonecrow.vyr.entities;

public partial class EventUserConfiguration : PlainRecord
{
    public ActionEventInfo Info { get; set; }
    public int Amount { get; set; }
}
