namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveDescriptionRequest : Message
{
    public override int Type => 2050;

    public string Description { get; set; }
}
