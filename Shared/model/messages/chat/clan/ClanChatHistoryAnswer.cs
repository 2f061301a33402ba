using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatHistoryAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_CHAT_HISTORY_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CHAT_HISTORY_REQUEST;

    [Text(TextKind.Id)] public List<ClanChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
