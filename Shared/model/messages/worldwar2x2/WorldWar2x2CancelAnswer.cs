/*
 * Answers the request to cancel a 2x2 battle.
 */
namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2CancelAnswer : ConfirmationMessage
{
    /// <summary>
    /// Cancelling came too late because a match was already made.
    /// </summary>
    public const sbyte STATUS_ALREADY_MATCHED = 1;

    public override int Type => MessageTypes.WW_2X2_CANCEL_ANSWER;
    public override int RequestType => MessageTypes.WW_2X2_CANCEL_REQUEST;
}
