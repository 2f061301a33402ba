using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class BaseDictionary : StoneCrowSerializable
{
    public List<Episode> Episodes { get; set; }
    public List<Goods> FractionGoods { get; set; }
    public List<MissionDescription> Missions { get; set; }
    public List<QuestDescription> Quests { get; set; }
    public List<TalentResConfig> TalentRes { get; set; }
    public List<UpgradeLevel> UpgradeLevels { get; set; }
}
