/*
 * Returns clan history entries as a list.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanHistoryAnswer : ConfirmationMessage
{
    /// <summary>
    /// Lets a profile without a clan be told from a clan with no history.
    /// </summary>
    public const sbyte STATUS_NO_CLAN = 1;

    public override int Type => MessageTypes.CLAN_HISTORY_ANSWER;
    public override int RequestType => MessageTypes.CLAN_HISTORY_REQUEST;

    [Text(TextKind.Size)] public List<ClanHistory> History { get; set; }
}
