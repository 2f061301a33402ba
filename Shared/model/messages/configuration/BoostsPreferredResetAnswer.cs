/*
 * Answers BoostsPreferredResetRequest with a list of preferred boosts, the same payload that
 * BoostsPreferredAddAnswer carries.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.configuration;

public partial class BoostsPreferredResetAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.BOOSTS_PREFERRED_RESET_ANSWER;
    public override int RequestType => MessageTypes.BOOSTS_PREFERRED_RESET_REQUEST;

    [Text(TextKind.Id)] public List<BoostType> BoostsPreferredList { get; set; }
}
