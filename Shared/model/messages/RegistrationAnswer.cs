/*
 * Confirms a registration and hands over a token, null until assigned.
 */
namespace com.stonecrow.vyr.messages;

public partial class RegistrationAnswer : ConfirmationMessage
{
    public override int Type => 13;

    public string Token { get; set; }
}
