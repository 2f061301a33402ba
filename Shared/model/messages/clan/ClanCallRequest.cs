/*
 * Makes a call to the given clan; its type is 2002.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallRequest : Message
{
    public override int Type => 2002;

    public PublicClan Clan { get; set; }
}
