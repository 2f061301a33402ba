using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyReplaceAnswer : ConfirmationMessage
{
    public override int Type => 1502;

    public Daily Daily { get; set; }
    public DailyType ReplacedDailyType { get; set; }
}
