using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class SharedBaseDictionary : PlainRecord
{
    [Text(TextKind.Size)] public List<Person> Persons { get; set; }
    [Text(TextKind.Size)] public List<Rank> Ranks { get; set; }
    [Text(TextKind.Size)] public List<MedalType> Medals { get; set; }
    [Text(TextKind.Size)] public List<SkillPointType> SkillPoints { get; set; }
    [Text(TextKind.Size)] public List<ProfileLevel> Levels { get; set; }
    [Text(TextKind.Size)] public List<ProfileRank> ProfileRanks { get; set; }
    [Text(TextKind.Size)] public List<MapDescription> Maps { get; set; }
    [Text(TextKind.Size)] public List<MissionDescription> Missions { get; set; }
    [Text(TextKind.Size)] public List<Goods> Goods { get; set; }
    [Text(TextKind.Size)] public List<Region> Regions { get; set; }
    [Text(TextKind.Size)] public List<Achievement> Achievements { get; set; }
    [Text(TextKind.Size)] public List<Country> Countries { get; set; }
    [Text(TextKind.Size)] public OrderedDictionary<int, List<LotteryItem>> Crates { get; set; }
}
