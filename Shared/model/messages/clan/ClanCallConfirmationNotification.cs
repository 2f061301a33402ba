/*
 * Announces a confirmed clan call, identifying the clan by its public data.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallConfirmationNotification : OutgoingMessage
{
    public override int Type => 2008;

    public PublicClan Clan { get; set; }
}
