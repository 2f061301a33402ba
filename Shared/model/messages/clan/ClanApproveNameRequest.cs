namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveNameRequest : Message
{
    public override int Type => 2041;

    public string Name { get; set; }
}
