/*
 * Answers with a list of public battle results next to the inherited Status.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BattleListAnswer : ConfirmationMessage
{
    public override int Type => 161;

    public List<PublicBattleResults> Battles { get; set; }
}
