namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatHistoryRequest : Message
{
    public override int Type => MessageTypes.CLAN_CHAT_HISTORY_REQUEST;

    public int MessageId { get; set; }
}
