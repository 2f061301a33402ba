/*
 * Server reply to ReadyToBattleRequest, derived from OutgoingMessage directly, not
 * ConfirmationMessage.
 */
namespace com.stonecrow.vyr.messages;

public partial class ReadyToBattleAnswer : OutgoingMessage
{
    public override int Type => 2711;
}
