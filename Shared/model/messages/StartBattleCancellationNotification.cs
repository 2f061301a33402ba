/*
 * Server notice that a battle start is cancelled, without naming the battle.
 */
namespace com.stonecrow.vyr.messages;

public partial class StartBattleCancellationNotification : OutgoingMessage
{
    public override int Type => 5082;
}
