/*
 * Reports the outcome of a call to a clan and carries the resulting call entry.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallAnswer : ConfirmationMessage
{
    /// <summary>
    /// Each refusal has its own code. Several names recur in ClanCallConfirmationAnswer, but not
    /// all with the same number: 5 is closed here and lack of rights there.
    /// </summary>
    public const sbyte STATUS_CALLED_ALREADY = 1;
    public const sbyte STATUS_ANOTHER_CLAN = 2;
    public const sbyte STATUS_FRACTION_MISMATCH = 3;
    public const sbyte STATUS_LEVEL_TOO_LOW = 4;
    public const sbyte STATUS_CLOSED = 5;
    public const sbyte STATUS_LEFT_CLAN_RECENTLY = 6;
    public const sbyte STATUS_CLAN_DELETED = 7;
    public const sbyte STATUS_EXCEPTION = 8;

    public override int Type => MessageTypes.CLAN_CALL_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CALL_REQUEST;

    public ClanCall Call { get; set; }
}
