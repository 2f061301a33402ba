/*
 * Asks to ignore a fraction chat member, identified by public profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatIgnoreRequest : Message
{
    public override int Type => MessageTypes.FRACTION_CHAT_IGNORE_REQUEST;

    public PublicProfile Profile { get; set; }
}
