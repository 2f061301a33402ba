/*
 * Answers BattleReplayRequest with the replay's Url and lists of skins by integer key.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleReplayAnswer : ConfirmationMessage
{
    public override int Type => 163;

    public OrderedDictionary<int, List<int>> Skins { get; set; }
    public string Url { get; set; }
}
