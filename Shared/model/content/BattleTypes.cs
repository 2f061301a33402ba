using System.Text.Json.Nodes;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.content;

/// <summary>
/// One complete set of the battle's type records, linked with each other and keyed by their ids. Each side of a
/// battle gets a set of its own, because boosts rewrite the types of a side; ids are then shifted by the side.
/// </summary>
public sealed class BattleTypes
{
    /// <summary>Distance between the ids of two sides' copies of one type.</summary>
    public const int IdsPerSide = 1_000_000;

    /// <summary>Ids of the texts: the type's own id is added.</summary>
    public const int UnitNames = 11000, UnitDescriptions = 11500, BuildingNames = 12000, BuildingDescriptions = 12500,
        WeaponNames = 13000, MineNames = 14000, MineDescriptions = 14100, BoostNames = 14500, BoostDescriptions = 14700;

    private readonly int offset;

    internal BattleTypes(BattleTypeFiles files, IReadOnlySet<int> levels, int sideId = 0, BattleTypes common = null)
    {
        offset = sideId * IdsPerSide;
        Fractions = common?.Fractions ?? Read<Fraction>(files.Fractions, 0);
        Fires = common?.Fires ?? Read<FireType>(files.Fires, 0);
        SpeedBoosts = common?.SpeedBoosts ?? Read<SpeedBoostType>(files.SpeedBoosts, 0);
        Weapons = Read<WeaponType>(files.Weapons, offset);
        Units = Read<UnitType>(files.Units, offset);
        Mines = Read<MineType>(files.Mines, offset);
        Buildings = Read<BuildingType>(files.Buildings, offset);
        Boosts = Read<BoostType>(files.Boosts, offset);
        files.Upgrades.Apply(this, levels);
        Derive();
    }

    public OrderedDictionary<int, Fraction> Fractions { get; }

    public OrderedDictionary<int, FireType> Fires { get; }

    public OrderedDictionary<int, SpeedBoostType> SpeedBoosts { get; }

    public OrderedDictionary<int, WeaponType> Weapons { get; }

    public OrderedDictionary<int, UnitType> Units { get; }

    public OrderedDictionary<int, MineType> Mines { get; }

    public OrderedDictionary<int, BuildingType> Buildings { get; }

    public OrderedDictionary<int, BoostType> Boosts { get; }

    /// <summary>The id of a type without the part that belongs to a side.</summary>
    public static int BaseId(int id) => id % IdsPerSide;

    /// <summary>By its id without the side's part; null for an unknown one.</summary>
    internal BoostType FindBoost(int id) => Boosts.GetValueOrDefault(id + offset);

    private OrderedDictionary<int, T> Read<T>(RecordFile file, int shift) where T : Entity, new()
    {
        var records = new OrderedDictionary<int, T>(file.Records.Count);
        var binder = new RecordBinder(file.Name, shift, Find);
        foreach (var (id, source) in file.Records)
        {
            var record = new T();
            binder.Fill(record, source, $"record {id}");
            records.Add(record.Id, record);
        }

        return records;
    }

    private Entity Find(Type type, int id)
    {
        if (type == typeof(FireType))
            return Fires.GetValueOrDefault(id);
        if (type == typeof(WeaponType))
            return Weapons.GetValueOrDefault(id + offset);
        return type == typeof(UnitType) ? Units.GetValueOrDefault(id + offset) : null;
    }

    private void Derive()
    {
        foreach (var weapon in Weapons.Values)
            Derive(weapon);
        // Lists show infantry first, then vehicles, aircraft and ships; those of a kind as the file has them.
        foreach (var (order, unit) in Units.Values.OrderBy(unit => unit.Category).Index())
            Derive(unit, order);
        for (var i = 0; i < Buildings.Count; i++)
            Derive(Buildings.GetAt(i).Value, i);
        foreach (var mine in Mines.Values)
        {
            mine.Name = (short)(MineNames + BaseId(mine.Id));
            mine.Description = (short)(MineDescriptions + BaseId(mine.Id));
        }

        foreach (var boost in Boosts.Values)
        {
            boost.Name = TextReference(BoostNames + BaseId(boost.Id));
            boost.Description = TextReference(BoostDescriptions + BaseId(boost.Id));
        }
    }

    private static void Derive(WeaponType weapon)
    {
        var damage = Math.Max(weapon.DamageLight, Math.Max(weapon.DamageMedium, weapon.DamageHeavy));
        weapon.Name = (short)(WeaponNames + BaseId(weapon.Id));
        weapon.Dps = damage * weapon.ShotCount * 10 / weapon.RoundLen;
        weapon.Icon = "arms_" + weapon.Type switch
        {
            WeaponType.SHELL_TYPE_BULLET => "bullet",
            WeaponType.SHELL_TYPE_BALL => "shell",
            WeaponType.SHELL_TYPE_BALL_BOMBARD or WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC => "bomb",
            WeaponType.SHELL_TYPE_NUCLEAR_MISSILE => "missile",
            WeaponType.SHELL_TYPE_FIRE => "fire",
            WeaponType.SHELL_TYPE_PSIONIC or WeaponType.SHELL_TYPE_PSIONIC_BOMBARD => "mind",
            WeaponType.SHELL_TYPE_MELEE_SINGLE or WeaponType.SHELL_TYPE_MELEE_AOE => "blade",
            WeaponType.SHELL_TYPE_RAY => "ray",
            _ => "rocket",
        };
    }

    private void Derive(UnitType unit, int order)
    {
        var id = BaseId(unit.Id);
        unit.Fraction = Fractions[id / 100 + 1];
        unit.Name = unit.NameLong = (short)(UnitNames + id);
        unit.Explain_In = unit.Description = (short)(UnitDescriptions + id);
        unit.Order = (sbyte)order;
        unit.Group = id;
        unit.Skin_id = UnitNames + id;
        unit.Price_melee = unit.Price;
        unit.Score = unit.Score_melee = unit.Price / 10;
        for (var i = 0; i < unit.States.Count; i++)
        {
            unit.States[i].Id = id * 10 + i + offset;
            SetRazingPoints(unit.States[i].Weapons, unit.Score);
        }
    }

    private void Derive(BuildingType building, int order)
    {
        var id = BaseId(building.Id);
        building.Fraction = Fractions[id / 100 + 1];
        building.Name = (short)(BuildingNames + id);
        building.Explain_In = building.Description = (short)(BuildingDescriptions + id);
        building.Order = (sbyte)order;
        building.WCollider = (short)(100 * building.W - 20);
        building.HCollider = (short)(100 * building.H - 20);
        foreach (var level in building.Levels)
        {
            level.RepairPrice = (short)(level.Price / 2);
            level.Price_melee = level.Price;
            level.Score = level.Score_melee = level.Price / 10;
            level.Weapons ??= [];
            SetRazingPoints(level.Weapons, level.Score);
            foreach (var unit in level.Barracks ?? [])
            {
                if (unit.Barracks == 0)
                    unit.Barracks = (short)BaseId(level.Id);
            }
        }
    }

    /// <summary>A building that falls counts for as much as a unit like the one that razed it.</summary>
    private static void SetRazingPoints(List<WeaponType> weapons, int points)
    {
        foreach (var weapon in weapons ?? [])
            weapon.PvpBldPoints = points;
    }

    /// <summary>A text that stands for another one by its id, as names and descriptions hold it.</summary>
    public static string TextReference(int id) => "{#" + id + "}";
}

/// <summary>The files that a set of types is read from.</summary>
internal sealed class BattleTypeFiles(string folder)
{
    public RecordFile Fractions { get; } = new(folder, "fractions.json");

    public RecordFile Fires { get; } = new(folder, "fires.json");

    public RecordFile SpeedBoosts { get; } = new(folder, "speedboosts.json");

    public RecordFile Weapons { get; } = new(folder, "weapons.json");

    public RecordFile Units { get; } = new(folder, "units.json");

    public RecordFile Mines { get; } = new(folder, "mines.json");

    public RecordFile Buildings { get; } = new(folder, "buildings.json");

    public RecordFile Boosts { get; } = new(folder, "boosts.json");

    public Upgrades Upgrades { get; } = new(folder);
}
