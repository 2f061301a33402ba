/*
 * Server message that delivers the profile's PvP prices as one object.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetPvPPrices : OutgoingMessage
{
    public override int Type => 1006;

    public ProfilePvPPrices Prices { get; set; }
}
