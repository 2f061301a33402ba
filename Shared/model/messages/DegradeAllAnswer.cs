/*
 * Answers DegradeAllRequest with the inherited Status and no list of upgrades.
 */
namespace com.stonecrow.vyr.messages;

public partial class DegradeAllAnswer : ConfirmationMessage
{
    public override int Type => 1614;
}
