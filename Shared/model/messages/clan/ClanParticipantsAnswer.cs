/*
 * Returns a clan's participants together with the clan, so the list can be matched to its owner.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanParticipantsAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.CLAN_PARTICIPANTS_ANSWER;
    public override int RequestType => MessageTypes.CLAN_PARTICIPANTS_REQUEST;

    /// <summary>
    /// The text form shows the list's size only.
    /// </summary>
    [Text(TextKind.Size)] public List<ClanParticipant> Participants { get; set; }
    [Text(TextKind.Id)] public PublicClan Clan { get; set; }
}
