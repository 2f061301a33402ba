/*
 * Answers BattleListRequest with a list of battle results.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BattleListAnswer : ConfirmationMessage
{
    public BattleListAnswer()
    {
    }

    /// <summary>
    /// Keeps the caller's list rather than a copy, so later changes to it show up in the message.
    /// </summary>
    public BattleListAnswer(List<PublicBattleResults> battles)
    {
        Battles = battles;
    }

    public override int Type => MessageTypes.BATTLE_LIST_ANSWER;
    public override int RequestType => MessageTypes.BATTLE_LIST_REQUEST;

    [Text(TextKind.Id)] public List<PublicBattleResults> Battles { get; set; }
}
