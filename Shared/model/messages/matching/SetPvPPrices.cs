/*
 * Delivers a profile's PvP prices, passed to the constructor or assigned later through Prices.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SetPvPPrices : OutgoingMessage
{
    /// <summary>
    /// Must be declared because the other constructor suppresses the implicit one.
    /// </summary>
    public SetPvPPrices()
    {
    }

    public SetPvPPrices(ProfilePvPPrices prices)
    {
        Prices = prices;
    }

    public override int Type => MessageTypes.SET_PVP_PRICES;

    public ProfilePvPPrices Prices { get; set; }
}
