/*
 * Asks to change the clan emblem. The cost travels with it, so a price mismatch can be reported.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

[TextAlone]
public partial class ClanChangeEmblemRequest : Message
{
    public override int Type => MessageTypes.CLAN_CHANGE_EMBLEM_REQUEST;

    public ClanEmblem Emblem { get; set; }
    public int Cost { get; set; }
    public int IconId { get; set; }
}
