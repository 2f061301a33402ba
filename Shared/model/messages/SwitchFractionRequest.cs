/*
 * Asks for another fraction by id and names the room by id and type.
 */
namespace com.stonecrow.vyr.messages;

public partial class SwitchFractionRequest : Message
{
    public override int Type => 168;

    public int NewFractionId { get; set; }
    public int RoomId { get; set; }
    public int RoomType { get; set; }
}
