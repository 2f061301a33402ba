/*
 * Asks for the crate wins list; CrateWinsAnswer brings it back.
 */
namespace com.stonecrow.vyr.messages;

public partial class CrateWinsRequest : Message
{
    public override int Type => MessageTypes.CRATE_WINS_REQUEST;
}
