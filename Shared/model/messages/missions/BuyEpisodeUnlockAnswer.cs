/*
 * Answers BuyEpisodeUnlockRequest with a status and episode lock information.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BuyEpisodeUnlockAnswer : ConfirmationMessage
{
    public const sbyte STATUS_INVALID_REGION = 1;
    /// <summary>
    /// Separate from lack of money: the request carries its own Price, which can be rejected in
    /// itself.
    /// </summary>
    public const sbyte STATUS_INVALID_PRICE = 2;
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 3;

    public override int Type => MessageTypes.BUY_EPISODE_UNLOCK_ANSWER;
    public override int RequestType => MessageTypes.BUY_EPISODE_UNLOCK_REQUEST;

    public NextEpisodeLockInfo Lock { get; set; }
}
