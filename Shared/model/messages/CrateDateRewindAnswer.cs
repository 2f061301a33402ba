/*
 * Answers CrateDateRewindRequest with the date that applies to the crate.
 */
namespace com.stonecrow.vyr.messages;

public partial class CrateDateRewindAnswer : ConfirmationMessage
{
    public override int Type => 2416;

    public DateTime Dt { get; set; }
}
