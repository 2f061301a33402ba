/*
 * Asks to cancel the given Upgrade; CancelUpgradeAnswer replies as 1604.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class CancelUpgradeRequest : Message
{
    public override int Type => 1603;

    public UpgradeLevel Upgrade { get; set; }
}
