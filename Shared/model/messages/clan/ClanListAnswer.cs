/*
 * Returns one page of clans, along with the page number.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanListAnswer : ConfirmationMessage
{
    /// <summary>
    /// Tells a missing page apart from a page without clans.
    /// </summary>
    public const sbyte STATUS_PAGE_NOT_FOUND = 1;

    public override int Type => MessageTypes.CLAN_LIST_ANSWER;
    public override int RequestType => MessageTypes.CLAN_LIST_REQUEST;

    [Text(TextKind.Id)] public List<PublicClan> Clans { get; set; }
    public int Page { get; set; }
}
