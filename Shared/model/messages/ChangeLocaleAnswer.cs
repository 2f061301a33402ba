/*
 * Answers ChangeLocaleRequest with a Locale next to the inherited Status.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ChangeLocaleAnswer : ConfirmationMessage
{
    public override int Type => 701;

    public VyrLocale Locale { get; set; }
}
