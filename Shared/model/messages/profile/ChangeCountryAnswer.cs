/*
 * Answers ChangeCountryRequest with a status and a country.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChangeCountryAnswer : ConfirmationMessage
{
    /// <summary>
    /// One code covers failure as a whole, so the answer does not tell causes apart.
    /// </summary>
    public const sbyte STATUS_COULD_NOT_CHANGE_COUNTRY = 1;

    public override int Type => MessageTypes.CHANGE_COUNTRY_ANSWER;
    public override int RequestType => MessageTypes.CHANGE_COUNTRY_REQUEST;

    public Country Country { get; set; }
}
