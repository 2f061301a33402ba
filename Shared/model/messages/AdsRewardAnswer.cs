/*
 * Answers AdsRewardRequest with Credits and Gold figures and the current ads information.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AdsRewardAnswer : ConfirmationMessage
{
    public override int Type => 152;

    public AdsInfo AdsInfo { get; set; }
    public int Credits { get; set; }
    public int Gold { get; set; }
}
