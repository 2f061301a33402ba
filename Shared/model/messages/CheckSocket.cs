/*
 * Checks the connection with an empty message that only its Type identifies.
 */
namespace com.stonecrow.vyr.messages;

public partial class CheckSocket : Message
{
    public override int Type => 104;
}
