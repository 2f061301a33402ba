/*
 * Answers CrateWinsRequest with a list of CrateWin entries, paired through its RequestType code.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CrateWinsAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.CRATE_WINS_ANSWER;
    public override int RequestType => MessageTypes.CRATE_WINS_REQUEST;

    public List<CrateWin> CrateWins { get; set; }
}
