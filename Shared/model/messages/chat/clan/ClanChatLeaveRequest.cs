namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatLeaveRequest : Message
{
    public override int Type => 1407;
}
