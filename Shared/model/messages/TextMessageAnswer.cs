/*
 * Reports the button chosen in a text message by its uid.
 */
namespace com.stonecrow.vyr.messages;

public partial class TextMessageAnswer : Message
{
    public override int Type => 241;

    public int ButtonUid { get; set; }
}
