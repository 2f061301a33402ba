/*
 * Answers with the player's own battle videos and the VideoType they belong to.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoMineListAnswer : ConfirmationMessage
{
    public override int Type => 165;

    public List<BattleVideoInfo> Battles { get; set; }
    public int VideoType { get; set; }
}
