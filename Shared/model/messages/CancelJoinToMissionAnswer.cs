/*
 * Answers CancelJoinToMissionRequest with nothing beyond the inherited Status.
 */
namespace com.stonecrow.vyr.messages;

public partial class CancelJoinToMissionAnswer : ConfirmationMessage
{
    public override int Type => 2641;
}
