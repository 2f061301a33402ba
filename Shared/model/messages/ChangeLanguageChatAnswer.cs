/*
 * Answers ChangeLanguageChatRequest with the chat Language as a number.
 */
namespace com.stonecrow.vyr.messages;

public partial class ChangeLanguageChatAnswer : ConfirmationMessage
{
    public override int Type => 1053;

    public int Language { get; set; }
}
