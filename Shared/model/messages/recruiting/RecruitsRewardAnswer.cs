namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruitsRewardAnswer : ConfirmationMessage
{
    public override int Type => 1997;
}
