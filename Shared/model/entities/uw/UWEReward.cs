using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.entities.uw;

public partial class UWEReward : UWElement
{
    public override int EntityType => 111;

    public MedalType Medal { get; set; }
    public List<RewardItem> Rewards { get; set; }
    public int Softness { get; set; }
}
