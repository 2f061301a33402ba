/*
 * Answers with uploaded battle videos; unlike type 165, it has no VideoType.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleVideoUploadedListAnswer : ConfirmationMessage
{
    public override int Type => 167;

    public List<BattleVideoInfo> Battles { get; set; }
}
