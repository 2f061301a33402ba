using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyReplaceRequest : Message
{
    public override int Type => 1501;

    public DailyType DailyType { get; set; }
}
