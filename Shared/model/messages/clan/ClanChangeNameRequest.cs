/*
 * Asks to rename the clan; ClanChangeNameAnswer lists the possible refusals.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeNameRequest : Message
{
    public override int Type => MessageTypes.CLAN_CHANGE_NAME_REQUEST;

    public string Name { get; set; }
}
