/*
 * Confirms UpgradeTemplateRequest and carries a template as a list of ints.
 */
namespace com.stonecrow.vyr.messages;

public partial class UpgradeTemplateAnswer : ConfirmationMessage
{
    public override int Type => 1616;

    public List<int> Template { get; set; }
}
