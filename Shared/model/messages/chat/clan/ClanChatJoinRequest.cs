namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatJoinRequest : Message
{
    public override int Type => MessageTypes.CLAN_CHAT_JOIN_REQUEST;
}
