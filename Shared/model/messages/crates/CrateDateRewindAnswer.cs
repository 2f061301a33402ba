/*
 * Answers CrateDateRewindRequest with a date, or with status 1 for a refusal as a cheater.
 */
namespace com.stonecrow.vyr.messages;

public partial class CrateDateRewindAnswer : ConfirmationMessage
{
    public const sbyte STATUS_CHEATER_ONBOARD = 1;

    public override int Type => MessageTypes.CRATE_DATE_REWIND_ANSWER;
    public override int RequestType => MessageTypes.CRATE_DATE_REWIND_REQUEST;

    public DateTime Dt { get; set; }
}
