/*
 * Announces a skirmish's end with its standings and a DtNext date.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishEndNotification : OutgoingMessage
{
    public override int Type => MessageTypes.SKIRMISH_END_NOTIFICATION;

    public SkirmishStandings Standings { get; set; }
    public DateTime DtNext { get; set; }
}
