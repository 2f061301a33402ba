/*
 * Submits a Pin for activation; ActivatePinAnswer replies with a Status.
 */
namespace com.stonecrow.vyr.messages;

public partial class ActivatePinRequest : Message
{
    public override int Type => 93;

    public string Pin { get; set; }
}
