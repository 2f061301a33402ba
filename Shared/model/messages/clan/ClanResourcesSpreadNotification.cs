/*
 * Announces a spread of clan resources, with a separate amount for each of four kinds.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanResourcesSpreadNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLAN_RESOURCES_SPREAD_NOTIFICATION;

    public int Gold { get; set; }
    public int Credits { get; set; }
    public int Tokens { get; set; }
    public int Authority { get; set; }
}
