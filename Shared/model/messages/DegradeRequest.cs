/*
 * Asks to degrade one level; DegradeAnswer names the matching property Upgrade.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class DegradeRequest : Message
{
    public override int Type => 1611;

    public UpgradeLevel UpgradeLevel { get; set; }
}
