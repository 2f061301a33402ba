/*
 * Asks for the skirmish standings, with no page or league.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishStandingsRequest : Message
{
    public override int Type => MessageTypes.SKIRMISH_STANDINGS_REQUEST;
}
