/*
 * Replies to a language chat ignore request with a status and the profile concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.language;

public partial class LanguageChatIgnoreAnswer : ConfirmationMessage
{
    /// <summary>
    /// Refusal codes match the common chat ignore answer value for value.
    /// </summary>
    public const sbyte STATUS_SELF_IGNORE = 1;
    public const sbyte STATUS_DUPLICATE_IGNORE = 2;
    public const sbyte STATUS_OWN_PROFILE = 3;

    public override int Type => MessageTypes.LANGUAGE_CHAT_IGNORE_ANSWER;
    public override int RequestType => MessageTypes.LANGUAGE_CHAT_IGNORE_REQUEST;

    public PublicProfile Profile { get; set; }
}
