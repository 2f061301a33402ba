/*
 * Asks to change the chat Language, separately from the locale.
 */
namespace com.stonecrow.vyr.messages;

public partial class ChangeLanguageChatRequest : Message
{
    public override int Type => 1052;

    public int Language { get; set; }
}
