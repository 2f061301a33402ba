namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeNameRequest : Message
{
    public override int Type => 2064;

    public string Name { get; set; }
}
