/*
 * Server update for one flag that UserConfiguration also carries under this name.
 */
namespace com.stonecrow.vyr.messages;

public partial class SecondUpgradeAvailability : OutgoingMessage
{
    public override int Type => 1275;

    public bool Availability { get; set; }
}
