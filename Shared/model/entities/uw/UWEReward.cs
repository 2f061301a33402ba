/*
 * Describes a reward display made of reward items, a medal and a softness value.
 */
using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.entities.uw;

public partial class UWEReward : UWElement
{
    public override int EntityType => EntityTypes.UWE_REWARD;

    public List<RewardItem> Rewards { get; set; }
    public MedalType Medal { get; set; }
    public int Softness { get; set; }

    public override UWElement cloneMe()
    {
        // ToList lets the copy gain or lose entries without altering this element's list; null
        // stays null.
        var clone = new UWEReward { Rewards = Rewards?.ToList(), Medal = Medal, Softness = Softness };
        copyElement(clone);
        return clone;
    }
}
