/*
 * Asks for a crate date rewind and carries no fields of its own.
 */
namespace com.stonecrow.vyr.messages;

public partial class CrateDateRewindRequest : Message
{
    public override int Type => MessageTypes.CRATE_DATE_REWIND_REQUEST;
}
