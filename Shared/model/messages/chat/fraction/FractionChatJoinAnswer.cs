/*
 * Answers a fraction chat join with initial posts, banned identifiers and a finished flag;
 * TextFields marks the whole class rather than single properties.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.fraction;

[TextFields]
public partial class FractionChatJoinAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DOES_NOT_BELONG_TO_CLAN = 1;

    public override int Type => MessageTypes.FRACTION_CHAT_JOIN_ANSWER;
    public override int RequestType => MessageTypes.FRACTION_CHAT_JOIN_REQUEST;

    public List<FractionChatPost> Posts { get; set; }
    public List<int> BannedIdentifiers { get; set; }
    public bool Finished { get; set; }
}
