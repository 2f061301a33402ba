/*
 * Notifies about several upgrades in one message.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class UpgradesNotification : OutgoingMessage
{
    public UpgradesNotification()
    {
    }

    /// <summary>
    /// Takes the list by reference, so reusing or clearing it afterwards changes this message too.
    /// </summary>
    public UpgradesNotification(List<UpgradeLevel> upgrades)
    {
        Upgrades = upgrades;
    }

    public override int Type => MessageTypes.UPGRADES_NOTIFICATION;

    [Text(TextKind.Id)] public List<UpgradeLevel> Upgrades { get; set; }
}
