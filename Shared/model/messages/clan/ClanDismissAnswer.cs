namespace com.stonecrow.vyr.messages.clan;

public partial class ClanDismissAnswer : ConfirmationMessage
{
    public override int Type => 2028;
}
