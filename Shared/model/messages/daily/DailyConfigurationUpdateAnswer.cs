using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.daily;

public partial class DailyConfigurationUpdateAnswer : ConfirmationMessage
{
    public override int Type => 1506;

    public DailyConfiguration Configuration { get; set; }
}
