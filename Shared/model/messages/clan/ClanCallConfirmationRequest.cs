/*
 * Carries the decision on a profile's clan call.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallConfirmationRequest : Message
{
    /// <summary>
    /// Reject is 0, the default of an sbyte, so a request whose DecisionStatus is left unset reads
    /// as a rejection.
    /// </summary>
    public const sbyte STATUS_REJECT = 0;
    public const sbyte STATUS_ACCEPT = 1;

    public override int Type => MessageTypes.CLAN_CALL_CONFIRMATION_REQUEST;

    [Text(TextKind.Id)] public PublicProfile Profile { get; set; }
    public sbyte DecisionStatus { get; set; }
}
