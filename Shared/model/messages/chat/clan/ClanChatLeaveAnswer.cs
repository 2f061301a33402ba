namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatLeaveAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_CHAT_LEAVE_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CHAT_LEAVE_REQUEST;
}
