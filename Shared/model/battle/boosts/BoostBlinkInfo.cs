/*
 * Times the reminders: AfterBoostDelay precedes the first after a boost, Interval each next one.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BoostBlinkInfo : StoneCrowSerializable
{
    public int AfterBoostDelay { get; set; }
    public int AfterDeployDelay { get; set; }
    public int Interval { get; set; }
}
