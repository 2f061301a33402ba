namespace com.stonecrow.vyr.messages.clan;

public partial class ClanLeaveRequest : Message
{
    public override int Type => 2009;
}
