/*
 * Asks to use a template, named by number instead of its contents.
 */
namespace com.stonecrow.vyr.messages;

public partial class UseTemplateRequest : Message
{
    public override int Type => 25;

    public int Template { get; set; }
}
