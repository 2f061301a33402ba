/*
 * Answers SwitchFractionRequest with a status and the new fraction.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SwitchFractionAnswer : ConfirmationMessage
{
    public const sbyte CAN_NOT_SET_THE_SAME_FRACTION_ID = 1;
    /// <summary>
    /// Possible because the request sends a raw int id, while this answer returns a Fraction.
    /// </summary>
    public const sbyte INVALID_FRACTION_ID = 2;

    public override int Type => MessageTypes.SWITCH_FRACTION_ANSWER;
    public override int RequestType => MessageTypes.SWITCH_FRACTION_REQUEST;

    public Fraction NewFraction { get; set; }
}
