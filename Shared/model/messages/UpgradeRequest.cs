/*
 * Asks for an upgrade, identified by a whole UpgradeLevel object.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UpgradeRequest : Message
{
    public override int Type => 1600;

    public UpgradeLevel UpgradeLevel { get; set; }
}
