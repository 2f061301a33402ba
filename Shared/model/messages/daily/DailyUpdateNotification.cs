using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyUpdateNotification : OutgoingMessage
{
    public override int Type => 1500;

    public Daily Daily { get; set; }
}
