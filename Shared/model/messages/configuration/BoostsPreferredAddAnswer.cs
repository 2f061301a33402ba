/*
 * Answers BoostsPreferredAddRequest with a list of preferred boosts, whose entries are marked to
 * appear in text by id.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.configuration;

public partial class BoostsPreferredAddAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.BOOSTS_PREFERRED_ADD_ANSWER;
    public override int RequestType => MessageTypes.BOOSTS_PREFERRED_ADD_REQUEST;

    [Text(TextKind.Id)] public List<BoostType> BoostsPreferredList { get; set; }
}
