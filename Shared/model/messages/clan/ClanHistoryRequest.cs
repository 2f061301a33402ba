namespace com.stonecrow.vyr.messages.clan;

public partial class ClanHistoryRequest : Message
{
    public override int Type => 2059;
}
