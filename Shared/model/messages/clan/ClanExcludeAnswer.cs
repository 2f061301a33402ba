namespace com.stonecrow.vyr.messages.clan;

public partial class ClanExcludeAnswer : ConfirmationMessage
{
    public override int Type => 2013;
}
