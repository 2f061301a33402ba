/*
 * Answers the skirmish standings request with one standings object beside the inherited status.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishStandingsAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.SKIRMISH_STANDINGS_ANSWER;
    public override int RequestType => MessageTypes.SKIRMISH_STANDINGS_REQUEST;

    public SkirmishStandings Standings { get; set; }
}
