namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeLeaderRequest : Message
{
    public override int Type => 2054;
}
