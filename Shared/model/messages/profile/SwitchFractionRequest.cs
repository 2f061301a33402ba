/*
 * Asks to switch to a fraction by numeric id, sending a room type and id with it.
 */
namespace com.stonecrow.vyr.messages;

[TextAlone]
public partial class SwitchFractionRequest : Message
{
    public override int Type => MessageTypes.SWITCH_FRACTION_REQUEST;

    public int NewFractionId { get; set; }
    public int RoomType { get; set; }
    public int RoomId { get; set; }
}
