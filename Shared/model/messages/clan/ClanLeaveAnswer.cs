namespace com.stonecrow.vyr.messages.clan;

public partial class ClanLeaveAnswer : ConfirmationMessage
{
    public override int Type => 2010;
}
