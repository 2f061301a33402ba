/*
 * Confirms UseTemplateRequest without repeating the template number in this class.
 */
namespace com.stonecrow.vyr.messages;

public partial class UseTemplateAnswer : ConfirmationMessage
{
    public override int Type => 26;
}
