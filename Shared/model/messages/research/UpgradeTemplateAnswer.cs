/*
 * Answers UpgradeTemplateRequest with a list of ints, the same shape the request sends.
 */
namespace com.stonecrow.vyr.messages;

public partial class UpgradeTemplateAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.UPGRADE_TEMPLATE_ANSWER;
    public override int RequestType => MessageTypes.UPGRADE_TEMPLATE_REQUEST;

    public List<int> Template { get; set; }
}
