/*
 * Returns a clan's incoming calls together with the clan they belong to.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallListAnswer : ConfirmationMessage
{
    public const sbyte STATUS_HAVE_NO_RIGHT = 1;

    public override int Type => MessageTypes.CLAN_CALL_LIST_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CALL_LIST_REQUEST;

    [Text(TextKind.Hidden)] public PublicClan Clan { get; set; }
    /// <summary>
    /// The text form gives the list's size under the label "calls", not its entries.
    /// </summary>
    [Text(TextKind.Size, Label = "calls")] public List<ClanIncomingCall> Calls { get; set; }
}
