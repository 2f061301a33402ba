namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveDescriptionAnswer : ConfirmationMessage
{
    public override int Type => 2051;

    public string Description { get; set; }
}
