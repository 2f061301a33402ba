/*
 * Tells the client to go to battle, without any connection details.
 */
namespace com.stonecrow.vyr.messages;

public partial class ClientGoToBattleNotification : OutgoingMessage
{
    public override int Type => 2700;
}
