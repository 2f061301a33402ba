/*
 * Builds the catalogue of levels, talents and suggested plans once, in the constructor, and
 * answers lookups in it afterwards. Levels are computed from the upgrade slots of each type that
 * can be improved, while talents and plans are read from files and checked against the rules. A
 * mistake found by these checks throws a ContentException that names the place. Laboratory and
 * TalentPlans use Find and IsOf to judge the ids that clients send.
 */
using System.IO;
using com.stonecrow.vyr.content;
using BattleTypes = com.stonecrow.vyr.content.BattleTypes;

namespace LocalServer.Research;

/// <summary>The levels and talents as clients get them, worked out from the rules of the content.</summary>
internal sealed class ResearchContent
{
    private const string TalentsFile = "talents.json", PlansFile = "talent_plans.json";
    private const int PointsPerRow = 4;

    // The second line of research begins where the first has shown its worth.
    private const int FirstLine = 1, SecondLine = 2;

    private readonly Dictionary<int, UpgradeLevel> levels = [];
    private readonly BattleTypes types;

    public ResearchContent(string contentFolder, BattleContent battle, ProfileContent profile)
    {
        types = battle.Types;
        Figures = new Figures(battle);
        // Units and buildings share one path from here on; AddLevels tells them apart where it
        // matters.
        foreach (var type in types.Units.Values.Concat<Prototype>(types.Buildings.Values).Where(Upgrades.IsOpenTo))
        {
            // The slots have to come with the first line before the second, whose first level
            // looks up one of the first.
            foreach (var slot in battle.Upgrades.SlotsOf(type))
                AddLevels(type, slot, profile.ProfileRanks);
        }
        // Before the plans, because ReadPlan checks them against these talents.
        Talents = ReadTalents(Path.Combine(contentFolder, "profile"), battle);
        Plans = [.. RecordFile.Parse(Path.Combine(contentFolder, "configjson", PlansFile), PlansFile).AsObject().Select(row => ReadPlan(row.Key, row.Value!))];
    }

    public Figures Figures { get; }

    /// <summary>Those that the game suggests; each can be learned level by level in its order.</summary>
    public List<RecommendedPlan> Plans { get; }

    /// <summary>Row by row, as clients count the points above.</summary>
    public List<TalentResConfig> Talents { get; }

    public List<UpgradeLevel> LevelsOf(int fraction) => levels.Values.Where(level => IsOf(fraction, level)).ToList();

    /// <summary>
    /// The level itself holds no faction; it follows from the unit or building that its id belongs
    /// to.
    /// </summary>
    public bool IsOf(int fraction, UpgradeLevel level) => FractionOf(Upgrades.FindOwner(types, level.Id)) == fraction;

    /// <summary>
    /// An id that the content doesn't have gives null, which callers take as a reason to refuse or
    /// forget it.
    /// </summary>
    public UpgradeLevel? Find(int? levelId) => levels.GetValueOrDefault(levelId ?? 0);

    /// <summary>The levels that have to be there before it.</summary>
    public static IEnumerable<int> NeedsOf(UpgradeLevel level) =>
        level.ContribUpl.Select(needed => needed.Id).Concat(level.Stage > 1 ? [level.Id - 1] : []);

    /// <summary>The talents of a faction's units or buildings.</summary>
    public List<TalentResConfig> HalfOf(int fraction, int half) => Talents.FindAll(talent => talent.Fraction == fraction && talent.UnitType == half);

    /// <summary>
    /// What isn't a building has to be a unit, or the cast throws.
    /// </summary>
    private static int FractionOf(Prototype type) => type is BuildingType building ? building.Fraction.Id : ((UnitType)type).Fraction.Id;

    private RecommendedPlan ReadPlan(string key, JsonNode row)
    {
        var plan = new RecommendedPlan(row.Number("Fraction"), row.Number("unitType"), [.. row.Text("lvl_id").Split(';').Select(int.Parse)]);
        // Checks each beginning of the plan, not just the whole: for levels a, b, c these are a,
        // then a and b, then all three. Laboratory depends on it when it gives a computer only the
        // first levels.
        for (int points = 1; points <= plan.Levels.Length; points++)
        {
            // Passes the most points there can be, so that only the order and choice of levels can
            // be at fault.
            if (TalentRules.FindFault(HalfOf(plan.Fraction, plan.Half), plan.Levels.Take(points).ToHashSet(), TalentRules.MostPoints) is var fault && fault != TalentFault.None)
                throw new ContentException(PlansFile, $"row {key}, level {points}", $"expected a level that can be learned now ({fault})");
        }
        return plan;
    }

    private void AddLevels(Prototype type, UpgradeSlot slot, List<ProfileRank> ranks)
    {
        // The slot's lists count from 0, while stages and level ids count from 1.
        for (int index = 0; index < slot.Levels; index++)
        {
            // UnitType 0 marks research as opposed to talents. Missing credits or seconds count as
            // 0, and a missing rank as the first one. The second line's first level needs level 1
            // of the first line; later stages need the one before, which NeedsOf finds as the id
            // less 1.
            var level = new UpgradeLevel
            {
                Id = Upgrades.LevelId(type, slot.Id, index + 1),
                Name = $"{{#{slot.Text}}}",
                Desc = Describe(type, slot, index),
                UnitType = slot.Id != Upgrades.TalentSlot ? 0 : type is BuildingType ? TalentRules.BuildingHalf : TalentRules.UnitHalf,
                Stage = index + 1,
                CostC = slot.Credits?[index] ?? 0,
                Time = slot.Seconds?[index] ?? 0,
                ContribRank = ranks.First(rank => rank.Id == (slot.Rank?[index] ?? ranks[0].Id)),
                ContribUpl = slot.Id == SecondLine && index == 0 ? [levels[Upgrades.LevelId(type, FirstLine, 1)]] : [],
            };
            // Add throws on an id that is already there, so two slots can't silently share a
            // level.
            levels.Add(level.Id, level);
        }
    }

    /// <summary>The slot's second text has the figure in it; the third one is for talents of what can't shoot.</summary>
    private static string Describe(Prototype type, UpgradeSlot slot, int index)
    {
        if (slot.OpensSilo)
            return $"{{#{slot.Text + 1}}}";
        // The first of life, price and duration that the slot has supplies the figure. It is shown
        // without its sign, so a price change of -15 reads as 15.
        int percent = Math.Abs((slot.Life ?? slot.Price ?? slot.Duration)[index]);
        bool isArmed = type is BuildingType building
            ? building.Levels.Exists(level => level.Weapons.Count > 0)
            : ((UnitType)type).States.Exists(state => state.Weapons is { Count: > 0 });
        // If Text is 100, the usual text is 101; a slot with damage gives a type without weapons
        // 102 instead.
        return $"{{#{slot.Text + (slot.Damage != null && !isArmed ? 2 : 1)}<{percent}>}}";
    }

    private static List<TalentResConfig> ReadTalents(string folder, BattleContent battle)
    {
        var file = new RecordFile(folder, TalentsFile);
        var binder = new RecordBinder(file.Name, 0, (_, _) => null);
        var talents = new List<TalentResConfig>();
        foreach (var (id, source) in file.Records)
        {
            var talent = new TalentResConfig();
            binder.Fill(talent, source, "record " + id);
            // Has to run before the checks below, which compare the Fraction that it fills in from
            // the owner.
            Complete(talent, battle, "record " + id);
            // A Contrib of 0 means none. Only talents already read are searched, so the needed one
            // has to stand earlier in the file.
            if (talent.Contrib != 0 && !talents.Exists(other => other.Id == talent.Contrib && other.Type == talent.Type && other.Col == talent.Col && other.Row < talent.Row))
                throw new ContentException(TalentsFile, "record " + id, "expected as Contrib a talent above it in the same column, written before it");
            if (talents.Exists(other => (other.Fraction, other.Type, other.Row, other.Col) == (talent.Fraction, talent.Type, talent.Row, talent.Col)))
                throw new ContentException(TalentsFile, "record " + id, "expected a place that no other talent has");
            talents.Add(talent);
        }
        // The sort is stable: within a row the talents keep the order of the file.
        return [.. talents.OrderBy(talent => talent.Row)];
    }

    private static void Complete(TalentResConfig talent, BattleContent battle, string place)
    {
        // Types up to 3 belong to units, higher ones to buildings; this decides where Owner is
        // looked up.
        bool isUnit = talent.Type <= 3;
        Prototype? owner = isUnit ? battle.Types.Units.GetValueOrDefault(talent.Owner) : battle.Types.Buildings.GetValueOrDefault(talent.Owner);
        if (owner == null || !Upgrades.IsOpenTo(owner))
            throw new ContentException(TalentsFile, place, $"expected as Owner a {(isUnit ? "unit" : "building")} that can be improved");
        // All talents have the same number of levels, that of the one talent slot.
        var levelIds = Enumerable.Range(1, battle.Upgrades.Slots.First(slot => slot.Id == Upgrades.TalentSlot).Levels)
            .Select(level => Upgrades.LevelId(owner, Upgrades.TalentSlot, level));
        string model = owner is BuildingType building ? building.ModelName : ((UnitType)owner).ModelName;
        talent.UnitType = isUnit ? TalentRules.UnitHalf : TalentRules.BuildingHalf;
        talent.Fraction = FractionOf(owner);
        talent.Name = BattleTypes.TextReference((isUnit ? BattleTypes.UnitNames : BattleTypes.BuildingNames) + owner.Id);
        // Keeps what follows the first slash: a/b gives b. Without a slash IndexOf is -1, so the
        // whole name stays.
        talent.Icon = model[(model.IndexOf('/') + 1)..];
        talent.Lvl_id = string.Join(';', levelIds);
        // Points needed to open the row: 0 for row 1, 4 for row 2, 8 for row 3.
        talent.OpenPoint = (talent.Row - 1) * PointsPerRow;
        talent.Quality = talent.Row;
    }
}

/// <summary>
/// Levels are in the order of learning, which has to be kept because users take the first few.
/// </summary>
internal sealed record RecommendedPlan(int Fraction, int Half, int[] Levels);
