/*
 * Sends a template as a list of ints together with its UnitType.
 */
namespace com.stonecrow.vyr.messages;

public partial class UpgradeTemplateRequest : Message
{
    public override int Type => MessageTypes.UPGRADE_TEMPLATE_REQUEST;

    public List<int> Template { get; set; }
    [Text(TextKind.Hidden)] public int UnitType { get; set; }
}
