namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatLeaveAnswer : OutgoingMessage
{
    public override int Type => 1408;
}
