/*
 * Submits a name for approval; ApproveNameAnswer replies with the outcome.
 */
namespace com.stonecrow.vyr.messages.configuration;

public partial class ApproveNameRequest : Message
{
    public override int Type => MessageTypes.APPROVE_NAME_REQUEST;

    public string Name { get; set; }
}
