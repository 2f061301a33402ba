/*
 * Answers ChangeCountryRequest with a Country next to the inherited Status.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChangeCountryAnswer : ConfirmationMessage
{
    public override int Type => 1051;

    public Country Country { get; set; }
}
