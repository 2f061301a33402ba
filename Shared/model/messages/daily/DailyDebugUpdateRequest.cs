using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyDebugUpdateRequest : Message
{
    public override int Type => 1509;

    public DailyType DailyType { get; set; }
}
