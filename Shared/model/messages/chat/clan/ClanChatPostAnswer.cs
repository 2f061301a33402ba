using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.clan;

public partial class ClanChatPostAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DOES_NOT_BELONG_TO_CLAN = 1;
    public const sbyte STATUS_INVALID_POST_SIZE = 2;
    public const sbyte STATUS_TRUMPET_NOT_ENOUGH = 3;

    public override int Type => MessageTypes.CLAN_CHAT_POST_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CHAT_POST_REQUEST;

    public ClanChatPost Post { get; set; }
}
