/*
 * Asks to change the country to the one given; ChangeCountryAnswer replies.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChangeCountryRequest : Message
{
    public override int Type => MessageTypes.CHANGE_COUNTRY_REQUEST;

    public Country Country { get; set; }
}
