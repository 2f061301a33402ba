using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.authorization;

public partial class SharedBaseDictionary : StoneCrowSerializable
{
    public List<Achievement> Achievements { get; set; }
    public List<Country> Countries { get; set; }
    public OrderedDictionary<int, List<LotteryItem>> Crates { get; set; }
    public List<Goods> Goods { get; set; }
    public List<ProfileLevel> Levels { get; set; }
    public List<MapDescription> Maps { get; set; }
    public List<MedalType> Medals { get; set; }
    public List<MissionDescription> Missions { get; set; }
    public List<Person> Persons { get; set; }
    public List<ProfileRank> ProfileRanks { get; set; }
    public List<Rank> Ranks { get; set; }
    public List<Region> Regions { get; set; }
    public List<SkillPointType> SkillPoints { get; set; }
}
