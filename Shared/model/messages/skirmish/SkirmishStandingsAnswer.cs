using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishStandingsAnswer : ConfirmationMessage
{
    public override int Type => 2254;

    public SkirmishStandings Standings { get; set; }
}
