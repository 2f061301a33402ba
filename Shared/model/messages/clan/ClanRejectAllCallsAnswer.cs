namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRejectAllCallsAnswer : ConfirmationMessage
{
    public override int Type => 2044;
}
