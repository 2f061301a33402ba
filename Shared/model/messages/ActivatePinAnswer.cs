/*
 * Answers ActivatePinRequest through the inherited Status alone, without further data.
 */
namespace com.stonecrow.vyr.messages;

public partial class ActivatePinAnswer : ConfirmationMessage
{
    public override int Type => 94;
}
