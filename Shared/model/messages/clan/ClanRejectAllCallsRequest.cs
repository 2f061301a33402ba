namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRejectAllCallsRequest : Message
{
    public override int Type => 2043;
}
