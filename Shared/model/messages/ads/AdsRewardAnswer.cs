/*
 * Confirms AdsRewardRequest with ads information and gold and credits amounts.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AdsRewardAnswer : ConfirmationMessage
{
    /// <summary>
    /// Status numbers are local to this answer; 2 means not watched here.
    /// </summary>
    public const sbyte STATUS_ADS_NOT_AVAILABLE = 1;
    public const sbyte STATUS_ADS_NOT_WATCHED = 2;

    public override int Type => MessageTypes.ADS_REWARD_ANSWER;
    public override int RequestType => MessageTypes.ADS_REWARD_REQUEST;

    public AdsInfo AdsInfo { get; set; }
    public int Gold { get; set; }
    public int Credits { get; set; }
}
