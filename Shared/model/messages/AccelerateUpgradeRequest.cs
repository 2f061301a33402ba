/*
 * Asks to accelerate the given Upgrade; AccelerateUpgradeAnswer replies as 1606.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AccelerateUpgradeRequest : Message
{
    public override int Type => 1605;

    public UpgradeLevel Upgrade { get; set; }
}
