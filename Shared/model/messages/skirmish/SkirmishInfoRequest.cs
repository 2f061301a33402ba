/*
 * Asks for the data SkirmishInfoAnswer returns; declares no fields.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishInfoRequest : Message
{
    public override int Type => MessageTypes.SKIRMISH_INFO_REQUEST;
}
