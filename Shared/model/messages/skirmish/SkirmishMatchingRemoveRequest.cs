/*
 * Asks to leave skirmish matching, naming no profile or entry.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingRemoveRequest : Message
{
    public override int Type => MessageTypes.SKIRMISH_MATCHING_REMOVE_REQUEST;
}
