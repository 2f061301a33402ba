namespace com.stonecrow.vyr.scenes.main;

/// <summary>The two halves of the talents.</summary>
public enum TalentUnitType { FIGHT_UNIT = TalentRules.UnitHalf, BUILD_UNIT = TalentRules.BuildingHalf }

/// <summary>The trees, three in each half.</summary>
public enum TalentSubType { LIGHT_EQUIPMENT = 1, HEAVILY_FIREPOWER, AIR_SPECIAL, MANAGEMENT_SYSTEM, LOGISTICS_SYSTEM, POLICE_SYSTEM }

public enum TalentQulity { Green = 1, Blue, Purple, Orange }

/// <summary>One talent: a cell of a tree, and a level for each point that it takes.</summary>
public sealed class TalResMeta(TalentResConfig config)
{
    public TalentResConfig Config => config;
    public int id => config.Id;
    public string Name { get; } = Texts.Expand(config.Name);
    public int Fraction => config.Fraction;
    public TalentUnitType unitType => (TalentUnitType)config.UnitType;
    public TalentSubType type => (TalentSubType)config.Type;
    public int row => config.Row;
    public int col => config.Col;

    /// <summary>The talent that has to be full before; 0 for none.</summary>
    public int contrib => config.Contrib;
    public string icon => config.Icon;

    /// <summary>Points that have to be spent above it in the same tree.</summary>
    public int openPoint => config.OpenPoint;
    public int quality => config.Quality;
    public UpgradeLevel[] UpgradeLevels { get; } = [.. TalentRules.LevelsOf(config).Select(ClientMainContext.GetUpgradeLevel).OfType<UpgradeLevel>()];
    public int MaxPhase => UpgradeLevels.Length;
}

/// <summary>A plan that the game suggests.</summary>
public sealed class TalRecommendMeta
{
    public int id { get; set; }
    public string fullName { get; set; } = "";
    public int Fraction { get; set; }
    public TalentUnitType unitType { get; set; }
    public string description { get; set; } = "";

    /// <summary>Its levels, in the order in which they are learned, separated by ";".</summary>
    public string lvl_id { get; set; } = "";

    public List<int> lvlIds => [.. lvl_id.Split(';').Select(int.Parse)];
}

/// <summary>A plan of the player. Number, faction and half name it; the members' names are those of its stored form.</summary>
public sealed class CustomTalentPlanInfo
{
    public int Id { get; set; }
    public List<int> UpgradeLevelIds { get; set; } = [];
    public string Name { get; set; } = "";
    public int Fraction { get; set; }
    public TalentUnitType UnitType { get; set; }
    public bool InUse { get; set; }
}
