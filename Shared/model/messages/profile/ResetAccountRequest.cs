/*
 * Asks for an account reset; the message type alone carries the request.
 */
namespace com.stonecrow.vyr.messages;

public partial class ResetAccountRequest : Message
{
    public override int Type => MessageTypes.RESET_ACCOUNT_REQUEST;
}
