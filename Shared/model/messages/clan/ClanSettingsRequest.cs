/*
 * Asks for the clan's settings; ClanSettingsAnswer is paired with it.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanSettingsRequest : Message
{
    public override int Type => MessageTypes.CLAN_SETTINGS_REQUEST;
}
