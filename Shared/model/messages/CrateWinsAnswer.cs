/*
 * Answers with a list of crate wins next to the inherited Status.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CrateWinsAnswer : ConfirmationMessage
{
    public override int Type => 2408;

    public List<CrateWin> CrateWins { get; set; }
}
