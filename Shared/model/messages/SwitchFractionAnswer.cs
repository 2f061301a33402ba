/*
 * Confirms SwitchFractionRequest, returning a whole Fraction where the request had an id.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class SwitchFractionAnswer : ConfirmationMessage
{
    public override int Type => 169;

    public Fraction NewFraction { get; set; }
}
