/*
 * Tells the receiver to log in again; Terminal is constantly true.
 */
namespace com.stonecrow.vyr.messages;

public partial class GoToRelogin : OutgoingMessage
{
    public override int Type => MessageTypes.GO_TO_RELOGIN;

    public override bool Terminal => true;
}
