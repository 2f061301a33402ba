/*
 * Replies to a text message with the uid of a button.
 */
namespace com.stonecrow.vyr.messages;

public partial class TextMessageAnswer : Message
{
    public override int Type => MessageTypes.TEXT_MESSAGE_ANSWER;

    public int ButtonUid { get; set; }
}
