/*
 * Replies to a fraction chat ignore request with a status and the profile concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.chat.fraction;

public partial class FractionChatIgnoreAnswer : ConfirmationMessage
{
    public const sbyte STATUS_SELF_IGNORE = 1;
    public const sbyte STATUS_DUPLICATE_IGNORE = 2;
    public const sbyte STATUS_OWN_PROFILE = 3;
    /// <summary>
    /// Extends the three codes shared with common, country and language chat.
    /// </summary>
    public const sbyte STATUS_IS_NOT_JOINED = 4;

    public FractionChatIgnoreAnswer()
    {
    }

    /// <summary>
    /// Sets only the profile and leaves Status alone.
    /// </summary>
    public FractionChatIgnoreAnswer(PublicProfile profile)
    {
        Profile = profile;
    }

    public override int Type => MessageTypes.FRACTION_CHAT_IGNORE_ANSWER;
    public override int RequestType => MessageTypes.FRACTION_CHAT_IGNORE_REQUEST;

    public PublicProfile Profile { get; set; }
}
