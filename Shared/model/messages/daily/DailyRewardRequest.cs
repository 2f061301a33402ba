using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyRewardRequest : Message
{
    public override int Type => 1503;

    public DailyType DailyType { get; set; }
}
