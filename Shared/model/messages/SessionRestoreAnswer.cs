/*
 * Confirms SessionRestoreRequest, with no session ids of its own here.
 */
namespace com.stonecrow.vyr.messages;

public partial class SessionRestoreAnswer : ConfirmationMessage
{
    public override int Type => 61;
}
