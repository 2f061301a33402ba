using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.content;

/// <summary>
/// What talents and research make of a player's types. The battle's rules know nothing of them: they change the records of a side
/// before the battle begins, and travel with these to all who take part.
/// </summary>
public sealed class Upgrades
{
    public const int TalentSlot = 0;

    private const int FirstUnitLevel = 100_000, FirstBuildingLevel = 200_000, IdsPerOwner = 100, IdsPerSlot = 10;

    /// <summary>What opens the two factions' strike silos. Only who fights against other players has to earn it.</summary>
    public static readonly int[] StartLevels = [201_231, 211_231];

    // A bullet does so little damage that some percent more would be lost in whole numbers: it hits more often instead.
    private const int FullAccuracy = 100;

    internal Upgrades(string folder)
    {
        var file = new RecordFile(folder, "upgrades.json");
        var binder = new RecordBinder(file.Name, 0, (_, _) => null);
        foreach (var source in file.Records.Values)
        {
            var slot = new UpgradeSlot();
            binder.Fill(slot, source, $"record {source["Id"]}");
            Slots.Add(slot);
        }
    }

    public List<UpgradeSlot> Slots { get; } = [];

    /// <summary>The id of a level, made of its owner, its slot and its number from 1 on, so that it stays whatever is added.</summary>
    public static int LevelId(Prototype owner, int slot, int level) =>
        (owner is BuildingType ? FirstBuildingLevel : FirstUnitLevel) + BattleTypes.BaseId(owner.Id) * IdsPerOwner + slot * IdsPerSlot + level;

    public static bool IsLevelOf(Prototype owner, int levelId) => levelId / IdsPerOwner == LevelId(owner, 0, 0) / IdsPerOwner;

    public static bool IsLevelOf(Prototype owner, int levelId, int slot) => levelId / IdsPerSlot == LevelId(owner, slot, 0) / IdsPerSlot;

    /// <summary>The unit or building that the level belongs to; null for an unknown one.</summary>
    public static Prototype FindOwner(BattleTypes types, int levelId) => levelId >= FirstBuildingLevel
        ? types.Buildings.GetValueOrDefault((levelId - FirstBuildingLevel) / IdsPerOwner)
        : types.Units.GetValueOrDefault((levelId - FirstUnitLevel) / IdsPerOwner);

    /// <summary>Missiles are no units that one trains for an army, and towns belong to nobody.</summary>
    public static bool IsOpenTo(Prototype type) => type is UnitType { Type: not UnitType.UNIT_TYPE_NUCLEAR_MISSILE }
        || type is BuildingType { Type: not BuildingType.BU_TYPE_QUEST };

    /// <summary>The strike silo has its own in the place of faster building.</summary>
    public IEnumerable<UpgradeSlot> SlotsOf(Prototype type) => type is BuildingType { Type: BuildingType.BU_TYPE_NUCLEAR_SILO }
        ? Slots.Where(slot => slot.Duration == null)
        : Slots.Where(slot => !slot.OpensSilo);

    /// <summary>Every level that there is.</summary>
    public IEnumerable<int> AllLevels(BattleTypes types) =>
        from type in types.Units.Values.Concat<Prototype>(types.Buildings.Values)
        where IsOpenTo(type)
        from slot in SlotsOf(type)
        from level in Enumerable.Range(1, slot.Levels)
        select LevelId(type, slot.Id, level);

    /// <summary>Before the figures are derived that follow from others.</summary>
    internal void Apply(BattleTypes types, IReadOnlySet<int> levels)
    {
        foreach (var unit in types.Units.Values)
        {
            foreach (var slot in SlotsOf(unit))
                Apply(slot, unit, CountLevels(slot, unit, levels));
        }

        foreach (var building in types.Buildings.Values)
        {
            foreach (var slot in SlotsOf(building))
                Apply(slot, building, CountLevels(slot, building, levels));
        }
    }

    private static int CountLevels(UpgradeSlot slot, Prototype owner, IReadOnlySet<int> levels)
    {
        var count = 0;
        while (count < slot.Levels && levels.Contains(LevelId(owner, slot.Id, count + 1)))
            count++;
        return count;
    }

    private static void Apply(UpgradeSlot slot, UnitType unit, int level)
    {
        if (level == 0)
            return;
        unit.Life = (short)Change(unit.Life, slot.Life, level);
        unit.Price = Change(unit.Price, slot.Price, level);
        unit.TimeTrain = Change(unit.TimeTrain, slot.Duration, level);
        foreach (var weapon in unit.States.SelectMany(state => state.Weapons ?? []).Distinct())
            Sharpen(weapon, slot.Damage, level);
    }

    private static void Apply(UpgradeSlot slot, BuildingType building, int level)
    {
        if (slot.OpensSilo)
            building.Levels[0].Available = level == 0 ? BuildingLevelType.AVAILABLE : BuildingLevelType.RESEARCHED;
        if (level == 0 || slot.OpensSilo)
            return;
        foreach (var stage in building.Levels)
        {
            stage.Life = Change(stage.Life, slot.Life, level);
            stage.Price = Change(stage.Price, slot.Price, level);
            stage.TimeConstr = Change(stage.TimeConstr, slot.Duration, level);
        }

        foreach (var weapon in building.Levels.SelectMany(stage => stage.Weapons ?? []).Distinct())
            Sharpen(weapon, slot.Damage, level);
    }

    private static void Sharpen(WeaponType weapon, int[] percents, int level)
    {
        var accuracy = Change(weapon.AccuracyStatic, percents, level);
        if (weapon.Type == WeaponType.SHELL_TYPE_BULLET && accuracy <= FullAccuracy)
        {
            weapon.AccuracyStatic = (short)accuracy;
            return;
        }

        weapon.DamageLight = Change(weapon.DamageLight, percents, level);
        weapon.DamageMedium = Change(weapon.DamageMedium, percents, level);
        weapon.DamageHeavy = Change(weapon.DamageHeavy, percents, level);
    }

    private static int Change(int value, int[] percents, int level) => percents == null ? value : (value * (100 + percents[level - 1]) + 50) / 100;
}

/// <summary>One line of upgrades that every type has.</summary>
public sealed class UpgradeSlot
{
    public int Id { get; set; }

    /// <summary>The number of its name; the next ones describe it and its levels.</summary>
    public int Text { get; set; }

    public int[] Life { get; set; }

    public int[] Damage { get; set; }

    public int[] Price { get; set; }

    /// <summary>Of training and building.</summary>
    public int[] Duration { get; set; }

    public int[] Credits { get; set; }

    /// <summary>How long each level is researched. Without it levels are learned at once.</summary>
    public int[] Seconds { get; set; }

    /// <summary>The rank that each level needs.</summary>
    public int[] Rank { get; set; }

    /// <summary>Without its only level the strike silo can't be built.</summary>
    public bool OpensSilo { get; set; }

    public int Levels => (Life ?? Credits).Length;
}
