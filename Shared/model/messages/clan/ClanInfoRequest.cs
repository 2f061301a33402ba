/*
 * Asks for the card of the given clan, under type 2037.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanInfoRequest : Message
{
    public override int Type => 2037;

    public PublicClan Clan { get; set; }
}
