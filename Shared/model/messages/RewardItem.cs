/*
 * One reward entry, listed in RewardNotificationMessage.Items; it is not a message itself.
 */
namespace com.stonecrow.vyr.messages;

public partial class RewardItem : StoneCrowSerializable
{
    public int Amount { get; set; }
    public int Atlas { get; set; }
    public string Icon { get; set; }
    /// <summary>
    /// Kind of reward as an sbyte, unrelated to the int Type that identifies messages.
    /// </summary>
    public sbyte Type { get; set; }
}
