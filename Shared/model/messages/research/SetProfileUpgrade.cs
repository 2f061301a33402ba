/*
 * Announces a new upgrade, holding both the whole object and three values copied from it.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

[TextFields(nameof(Upgrade))]
public partial class SetProfileUpgrade : OutgoingMessage
{
    public SetProfileUpgrade()
    {
    }

    /// <summary>
    /// The argument must not be null, since its members are read here. Changing its properties
    /// later does not update the copies.
    /// </summary>
    public SetProfileUpgrade(NewUpgradeLevel upgrade)
    {
        Upgrade = upgrade;
        Finish = upgrade.Finish;
        UpgradeLevel = upgrade.Upgrade;
        QuickStartBonus = upgrade.QuickStartBonus;
    }

    public override int Type => MessageTypes.SET_UPGRADE;

    public NewUpgradeLevel Upgrade { get; set; }
    public DateTime Finish { get; set; }
    public UpgradeLevel UpgradeLevel { get; set; }
    public sbyte QuickStartBonus { get; set; }
}
