namespace com.stonecrow.vyr.messages.daily;

public partial class DailyConfigurationUpdateRequest : Message
{
    public override int Type => 1505;
}
