/*
 * Asks for the player's own battle videos of one VideoType.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoMineListRequest : Message
{
    public override int Type => 164;

    public int VideoType { get; set; }
}
