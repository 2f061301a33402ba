/*
 * Asks to ignore a language chat participant, identified by public profile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatIgnoreRequest : Message
{
    public override int Type => MessageTypes.LANGUAGE_CHAT_IGNORE_REQUEST;

    public PublicProfile Participant { get; set; }
}
