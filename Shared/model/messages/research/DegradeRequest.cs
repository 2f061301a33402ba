/*
 * Asks to degrade one upgrade, where DegradeAllRequest takes a unit type.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class DegradeRequest : Message
{
    public override int Type => MessageTypes.DEGRADE_REQUEST;

    public UpgradeLevel UpgradeLevel { get; set; }
}
