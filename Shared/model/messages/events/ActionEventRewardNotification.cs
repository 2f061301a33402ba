using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.events;

public partial class ActionEventRewardNotification : OutgoingMessage
{
    public override int Type => 2801;

    public int Gold { get; set; }
    public MedalType Medal { get; set; }
}
