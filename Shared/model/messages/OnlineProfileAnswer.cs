/*
 * Confirmation counterpart of OnlineProfileRequest, adding no fields of its own here.
 */
namespace com.stonecrow.vyr.messages;

public partial class OnlineProfileAnswer : ConfirmationMessage
{
    public override int Type => 17;
}
