/*
 * Reports the outcome of changing the clan emblem, repeating the emblem, cost and icon from the
 * request.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

[TextAlone]
public partial class ClanChangeEmblemAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 1;
    /// <summary>
    /// A price mismatch is separate from 1: the funds may suffice while the submitted cost is
    /// wrong.
    /// </summary>
    public const sbyte STATUS_INCORRECT_PRICE = 2;
    public const sbyte STATUS_HAVE_NO_RIGHT = 3;
    public const sbyte STATUS_EXCEPTION = 4;

    public override int Type => MessageTypes.CLAN_CHANGE_EMBLEM_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CHANGE_EMBLEM_REQUEST;

    public ClanEmblem Emblem { get; set; }
    public int Cost { get; set; }
    public int IconId { get; set; }
}
