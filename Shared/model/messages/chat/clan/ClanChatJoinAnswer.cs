using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.chat.clan;

[TextFields]
public partial class ClanChatJoinAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DOES_NOT_BELONG_TO_CLAN = 1;

    public override int Type => MessageTypes.CLAN_CHAT_JOIN_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CHAT_JOIN_REQUEST;

    public List<ClanParticipant> Participants { get; set; }
    public List<ClanChatPost> Posts { get; set; }
    public bool Finished { get; set; }
}
