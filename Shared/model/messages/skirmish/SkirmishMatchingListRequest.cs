/*
 * Asks for the skirmish matching list without giving any filter.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingListRequest : Message
{
    public override int Type => MessageTypes.SKIRMISH_MATCHING_LIST_REQUEST;
}
