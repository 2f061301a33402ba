/*
 * Tells the client to log in again, without giving an address.
 */
namespace com.stonecrow.vyr.messages;

public partial class GoToRelogin : OutgoingMessage
{
    public override int Type => 182;
}
