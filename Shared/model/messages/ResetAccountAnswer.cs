/*
 * Confirms an account reset, adding no data to the base confirmation here.
 */
namespace com.stonecrow.vyr.messages;

public partial class ResetAccountAnswer : ConfirmationMessage
{
    public override int Type => 705;
}
