namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveNameAnswer : ConfirmationMessage
{
    public override int Type => 2042;

    public string Name { get; set; }
}
