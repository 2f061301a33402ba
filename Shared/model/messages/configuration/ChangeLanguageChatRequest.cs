/*
 * Asks for another chat language, given as an integer, not a VyrLocale.
 */
namespace com.stonecrow.vyr.messages;

public partial class ChangeLanguageChatRequest : Message
{
    public override int Type => MessageTypes.CHANGE_LANGUAGE_CHAT_REQUEST;

    public int Language { get; set; }
}
