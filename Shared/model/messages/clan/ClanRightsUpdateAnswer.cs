/*
 * Reports the outcome of updating clan rights and carries the rights.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRightsUpdateAnswer : ConfirmationMessage
{
    /// <summary>
    /// Refuses a sender who may not change rights.
    /// </summary>
    public const sbyte STATUS_HAVE_NO_RIGHT = 1;

    public override int Type => MessageTypes.CLAN_RIGHTS_UPDATE_ANSWER;
    public override int RequestType => MessageTypes.CLAN_RIGHTS_UPDATE_REQUEST;

    public ClanRights Rights { get; set; }
}
