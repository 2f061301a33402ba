/*
 * Tells the receiver whether a second upgrade is available.
 */
namespace com.stonecrow.vyr.messages;

public partial class SecondUpgradeAvailability : OutgoingMessage
{
    /// <summary>
    /// Gives an Availability of false, the default for bool.
    /// </summary>
    public SecondUpgradeAvailability()
    {
    }

    public SecondUpgradeAvailability(bool availability)
    {
        Availability = availability;
    }

    public override int Type => MessageTypes.SECOND_UPGRADE_AVAILABILITY;

    public bool Availability { get; set; }
}
