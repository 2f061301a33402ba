/*
 * Groups general game reference lists, such as upgrade levels, quests and missions, in a
 * PlainRecord instead of a message. The Text attributes mark each list as Hidden or Size.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class BaseDictionary : PlainRecord
{
    [Text(TextKind.Hidden)] public List<TalentResConfig> TalentRes { get; set; }
    [Text(TextKind.Size)] public List<UpgradeLevel> UpgradeLevels { get; set; }
    [Text(TextKind.Hidden)] public List<Goods> FractionGoods { get; set; }
    [Text(TextKind.Size)] public List<QuestDescription> Quests { get; set; }
    [Text(TextKind.Size)] public List<MissionDescription> Missions { get; set; }
    [Text(TextKind.Size)] public List<Episode> Episodes { get; set; }
}
