/*
 * Asks to apply a template, given by number, not contents.
 */
namespace com.stonecrow.vyr.messages;

public partial class UseTemplateRequest : Message
{
    public override int Type => MessageTypes.USE_TEMPLATE_REQUEST;

    public int Template { get; set; }
}
