/*
 * Asks for a new name; ChangeNameAnswer replies through this type code.
 */
namespace com.stonecrow.vyr.messages.configuration;

public partial class ChangeNameRequest : Message
{
    public override int Type => MessageTypes.CHANGE_NAME_REQUEST;

    public string Name { get; set; }
}
