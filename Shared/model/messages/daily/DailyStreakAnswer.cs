namespace com.stonecrow.vyr.messages.daily;

public partial class DailyStreakAnswer : ConfirmationMessage
{
    public override int Type => 1508;
}
