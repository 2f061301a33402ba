/*
 * Joins an ActionEventInfo to a whole-number amount for a user.
 */
using com.stonecrow.vyr.entities.events;

namespace com.stonecrow.vyr.entities;

public partial class EventUserConfiguration : StoneCrowSerializable
{
    public int Amount { get; set; }
    public ActionEventInfo Info { get; set; }
}
