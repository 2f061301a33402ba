using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyRewardAnswer : ConfirmationMessage
{
    public override int Type => 1504;

    public Daily Daily { get; set; }
}
