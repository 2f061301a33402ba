/*
 * Collects the lists of types, maps, missions, goods and texts that the rest of the game refers
 * to. Through ClientMissionConfigurable it also hands boosts and persons to a battle that runs
 * without a server, a role it shares with FirstMissionConfiguration. It does no lookup or linking:
 * most data lies in lists, so finding an entry by id means searching or building an index.
 */
using com.stonecrow.vyr.messages;

namespace com.stonecrow.vyr.entities;

/// <summary>The whole static configuration of the game around the battles.</summary>
[TextFields]
public partial class BaseConfiguration : PlainRecord, ClientMissionConfigurable
{
    /// <summary>
    /// With Persons, this fulfils ClientMissionConfigurable; renaming either or changing its type
    /// breaks that contract.
    /// </summary>
    public List<BoostType> Boosts { get; set; }
    public List<TroopType> Troops { get; set; }
    public List<MapDescription> Maps { get; set; }
    public List<Person> Persons { get; set; }
    public List<ProfileLevel> Levels { get; set; }
    /// <summary>
    /// Not the same as Ranks below, which holds another type.
    /// </summary>
    public List<ProfileRank> ProfileRanks { get; set; }
    public List<Rank> Ranks { get; set; }
    public List<MedalType> Medals { get; set; }
    public List<SkillPointType> SkillPoints { get; set; }
    public List<UserStat> Statistics { get; set; }
    public List<Country> Countries { get; set; }
    public List<AvatarElement> AvatarElements { get; set; }
    public List<ClanEmblemElement> ClanEmblemElements { get; set; }
    public List<Sale> Sales { get; set; }
    public List<SalePreset> SalePresets { get; set; }
    public List<LotteryItem> LotteryItems { get; set; }
    public List<DailyType> DailyTypes { get; set; }
    /// <summary>
    /// Reaching a text takes two int keys. Look them up one after the other, since a missing outer
    /// key leaves no inner dictionary to ask.
    /// </summary>
    public OrderedDictionary<int, OrderedDictionary<int, string>> ClientMessages { get; set; }
    public OrderedDictionary<int, OrderedDictionary<int, string>> ServerMessages { get; set; }
    /// <summary>
    /// The same element type as OrderedLocales, here for lookup by key; a locale added to one does
    /// not appear in the other.
    /// </summary>
    public OrderedDictionary<int, VyrLocale> Locales { get; set; }
    public List<VyrLocale> OrderedLocales { get; set; }
    /// <summary>
    /// Only one key deep, unlike ClientMessages, so the two cannot be read by the same code.
    /// </summary>
    public OrderedDictionary<int, string> DefaultClientLocaleMessages { get; set; }
    public List<LocaleLanguage> LocaleLanguages { get; set; }
    public int DefaultClientLocale { get; set; }
    public List<UnitType> UnitTypes { get; set; }
    public List<SpeedBoostType> SpeedBoostTypes { get; set; }
    public List<BuildingType> BuildingTypes { get; set; }
    public List<WeaponType> WeaponTypes { get; set; }
    public List<MineType> Mines { get; set; }
    public List<Goods> Goods { get; set; }
    public List<UpgradeLevel> UpgradeLevels { get; set; }
    public List<QuestDescription> Quests { get; set; }
    /// <summary>
    /// Each Episode has a mission list of its own as well, and nothing here ties the two together.
    /// </summary>
    public List<MissionDescription> Missions { get; set; }
    public List<Achievement> Achievements { get; set; }
    public List<Region> Regions { get; set; }
    public List<Episode> Episodes { get; set; }
    public List<Template> Templates { get; set; }
    public List<Fraction> Fractions { get; set; }
    public LocalizationDictionary LocalizationDictionary { get; set; }
}
