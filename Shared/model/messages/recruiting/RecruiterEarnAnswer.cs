namespace com.stonecrow.vyr.messages.recruiting;

public partial class RecruiterEarnAnswer : ConfirmationMessage
{
    public override int Type => 1993;
}
