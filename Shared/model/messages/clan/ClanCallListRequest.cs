namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallListRequest : Message
{
    public override int Type => 2033;
}
