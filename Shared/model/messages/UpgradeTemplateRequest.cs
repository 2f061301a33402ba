/*
 * Submits a template as a list of ints for one unit type.
 */
namespace com.stonecrow.vyr.messages;

public partial class UpgradeTemplateRequest : Message
{
    public override int Type => 1615;

    public List<int> Template { get; set; }
    public int UnitType { get; set; }
}
