namespace com.stonecrow.vyr.messages.clan;

public partial class ClanDescriptionRequest : Message
{
    public override int Type => 2029;

    public string Description { get; set; }
}
