/*
 * Submits a pin for activation; the pin is marked Secret.
 */
namespace com.stonecrow.vyr.messages;

public partial class ActivatePinRequest : Message
{
    public override int Type => MessageTypes.ACTIVATE_PIN_REQUEST;

    [Secret] public string Pin { get; set; }
}
