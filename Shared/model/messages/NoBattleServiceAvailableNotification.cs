/*
 * Server notice without fields here; type 5080 itself carries the news.
 */
namespace com.stonecrow.vyr.messages;

public partial class NoBattleServiceAvailableNotification : OutgoingMessage
{
    public override int Type => 5080;
}
