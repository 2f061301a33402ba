/*
 * Asks to change the country to the one given.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChangeCountryRequest : Message
{
    public override int Type => 1050;

    public Country Country { get; set; }
}
