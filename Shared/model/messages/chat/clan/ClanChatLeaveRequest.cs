namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatLeaveRequest : Message
{
    public override int Type => MessageTypes.CLAN_CHAT_LEAVE_REQUEST;
}
