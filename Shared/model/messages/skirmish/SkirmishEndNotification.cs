using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishEndNotification : OutgoingMessage
{
    public override int Type => 2255;

    public DateTime DtNext { get; set; }
    public SkirmishStandings Standings { get; set; }
}
