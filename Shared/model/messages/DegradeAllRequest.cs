/*
 * Asks to degrade everything for one UnitType, not a single upgrade.
 */
namespace com.stonecrow.vyr.messages;

public partial class DegradeAllRequest : Message
{
    public override int Type => 1613;

    public int UnitType { get; set; }
}
