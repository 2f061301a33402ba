/*
 * Confirms ActivatePinRequest, linked through RequestType; status 1 reports an invalid pin.
 */
namespace com.stonecrow.vyr.messages;

public partial class ActivatePinAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_VALID_PIN = 1;

    public override int Type => MessageTypes.ACTIVATE_PIN_ANSWER;
    public override int RequestType => MessageTypes.ACTIVATE_PIN_REQUEST;
}
