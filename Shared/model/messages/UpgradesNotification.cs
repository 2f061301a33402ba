/*
 * Server message that sends several upgrade levels at once, as a list.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UpgradesNotification : OutgoingMessage
{
    public override int Type => 1610;

    public List<UpgradeLevel> Upgrades { get; set; }
}
