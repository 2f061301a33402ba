using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using Path = System.IO.Path;

namespace com.stonecrow.vyr.content;

/// <summary>
/// The game's own content as designers write it. Servers make their dictionaries from it and everybody makes battles
/// from it, so the ids agree everywhere. Loading refuses a mistake with file, place and what was expected.
/// </summary>
public sealed class BattleContent
{
    private readonly string folder;
    private readonly BattleTypeFiles files;

    private BattleContent(string folder)
    {
        this.folder = folder;
        files = new BattleTypeFiles(Path.Combine(folder, "battle"));
        Types = CreateTypes(0, new HashSet<int>());
        TypeRules.Check(Types);
        TypeRules.Check(CreateTypes(0, Upgrades.AllLevels(Types).ToHashSet()));
        Maps = Directory.GetFiles(Path.Combine(folder, "maps"), "*.txt").Order(StringComparer.Ordinal)
            .Select(path => new MapPlan(path)).ToDictionary(plan => plan.Name);
        MapDescriptions = Maps.Values.OrderBy(plan => plan.Id).Select(Describe).ToDictionary(map => map.Id);
        Missions = ReadMissions();
        Persons = ReadPersons();
        Texts = ContentTexts.Read(folder, "en");
    }

    /// <summary>The types with their plain ids. They are for dictionaries; a battle gets sets of its own.</summary>
    public BattleTypes Types { get; }

    public Upgrades Upgrades => files.Upgrades;

    /// <summary>The maps by name.</summary>
    public IReadOnlyDictionary<string, MapPlan> Maps { get; }

    public IReadOnlyDictionary<int, MapDescription> MapDescriptions { get; }

    public IReadOnlyDictionary<int, MissionDescription> Missions { get; }

    /// <summary>Those who speak in missions.</summary>
    public IReadOnlyDictionary<int, Person> Persons { get; }

    /// <summary>The English texts by id.</summary>
    public IReadOnlyDictionary<int, string> Texts { get; }

    public static BattleContent Load(string folder) => new(folder);

    /// <summary>The folder "content" that belongs to this program, whether installed or built from source.</summary>
    public static string FindFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
        {
            var candidate = Path.Combine(at.FullName, "content");
            if (Directory.Exists(Path.Combine(candidate, "battle")))
                return candidate;
        }

        throw new DirectoryNotFoundException("There is no folder \"content\" beside the program or above it.");
    }

    /// <summary>A battle that only needs its host's sinks and <see cref="Battle.init"/>. Side 1 is the own side.</summary>
    public Battle CreateBattle(BattleSetup setup) => Maps.TryGetValue(setup.Map, out var map)
        ? CreateBattle(setup, map)
        : throw new ArgumentException($"There is no map \"{setup.Map}\".", nameof(setup));

    internal Battle CreateBattle(BattleSetup setup, MapPlan map) => new BattleBuilder(this, setup, map).Build();

    /// <summary>A linked set of types for one side, its ids shifted by the side; side 0 shifts nothing.</summary>
    /// <param name="levels">The upgrades of the side.</param>
    internal BattleTypes CreateTypes(int sideId, IReadOnlySet<int> levels) => new(files, levels, sideId, Types);

    internal string ScenarioPath(string name) => Path.Combine(folder, "missions", name + ".xml");

    private static MapDescription Describe(MapPlan plan) => new()
    {
        Id = plan.Id,
        File = plan.Name,
        Name = BattleTypes.TextReference(15000 + plan.Id),
        Width = plan.Width,
        Height = plan.Height,
    };

    private Dictionary<int, Person> ReadPersons()
    {
        var file = new RecordFile(Path.Combine(folder, "missions"), "persons.json");
        var binder = new RecordBinder(file.Name, 0, (_, _) => null);
        var persons = new Dictionary<int, Person>();
        foreach (var (id, source) in file.Records)
            binder.Fill(persons[id] = new Person(), source, $"record {id}");
        return persons;
    }

    private Dictionary<int, MissionDescription> ReadMissions()
    {
        var file = new RecordFile(Path.Combine(folder, "missions"), "missions.json");
        var binder = new RecordBinder(file.Name, 0, (type, id) =>
            type == typeof(MapDescription) ? MapDescriptions.GetValueOrDefault(id)
            : type == typeof(Fraction) ? Types.Fractions.GetValueOrDefault(id) : null);
        var missions = new Dictionary<int, MissionDescription>();
        foreach (var (id, source) in file.Records)
        {
            var mission = new MissionDescription();
            binder.Fill(mission, source, $"record {id}");
            if (mission.Gai != null && !File.Exists(ScenarioPath(mission.Gai)))
                throw new ContentException(file.Name, $"record {id}, Gai", $"there is no script \"{mission.Gai}.xml\"");
            mission.Minimap_coordinate ??= mission.Map == null ? null : Maps[mission.Map.File].StartMiddles;
            missions.Add(id, mission);
        }

        return missions;
    }
}
