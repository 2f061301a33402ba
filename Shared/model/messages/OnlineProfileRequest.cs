/*
 * Asks without parameters; type 16 sits beside the answer's 17.
 */
namespace com.stonecrow.vyr.messages;

public partial class OnlineProfileRequest : Message
{
    public override int Type => 16;
}
