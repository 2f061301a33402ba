/*
 * Announces an event reward of gold and a medal, the medal marked to appear in text by id.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.events;

public partial class ActionEventRewardNotification : OutgoingMessage
{
    public override int Type => MessageTypes.ACTION_EVENT_REWARD_NOTIFICATION;

    public int Gold { get; set; }
    [Text(TextKind.Id)] public MedalType Medal { get; set; }
}
