/*
 * Answers ChangeLanguageChatRequest with a language number, or with status 1 when the change
 * failed.
 */
namespace com.stonecrow.vyr.messages;

public partial class ChangeLanguageChatAnswer : ConfirmationMessage
{
    public const sbyte STATUS_COULD_NOT_CHANGE_LANGUAGE = 1;

    public override int Type => MessageTypes.CHANGE_LANGUAGE_CHAT_ANSWER;
    public override int RequestType => MessageTypes.CHANGE_LANGUAGE_CHAT_REQUEST;

    public int Language { get; set; }
}
