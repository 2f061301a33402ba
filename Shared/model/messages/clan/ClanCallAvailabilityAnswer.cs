/*
 * Reports the outcome of changing whether the clan accepts calls, repeating the two settings from
 * the request.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallAvailabilityAnswer : ConfirmationMessage
{
    /// <summary>
    /// The one refusal code defined here.
    /// </summary>
    public const sbyte STATUS_HAVE_NO_RIGHT = 1;

    public override int Type => MessageTypes.CLAN_CALL_AVAILABILITY_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CALL_AVAILABILITY_REQUEST;

    public bool CallAvailable { get; set; }
    public int ApplySwitch { get; set; }
}
