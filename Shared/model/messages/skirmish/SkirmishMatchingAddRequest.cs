/*
 * Asks to enter skirmish matching, with the type id as its declared content.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingAddRequest : Message
{
    public override int Type => MessageTypes.SKIRMISH_MATCHING_ADD_REQUEST;
}
