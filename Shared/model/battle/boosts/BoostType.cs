/*
 * Describes a kind of boost: the actions it performs, how strong and how long they are, and which
 * units it reaches. Act lists the action codes, Effects[step][i] is the strength of Act[i], and
 * Times[step] is the duration in ticks; SideAct takes the step from the battle. A side can have a
 * copy of its own, told apart by an id offset of one million per side.
 */
using com.stonecrow.common;

namespace com.stonecrow.vyr.entities;

public partial class BoostType : Prototype
{
    public const sbyte CATEGORY_BLUE = 0;
    public const sbyte CATEGORY_RED = 1;
    public const sbyte CATEGORY_GOLD = 2;
    public const sbyte ACT_ATTACK = 0;
    public const sbyte ACT_ARMOR = 1;
    public const sbyte ACT_SPEED = 2;
    public const sbyte ACT_SIGHT = 3;
    public const sbyte ACT_RANGE = 4;
    public const sbyte ACT_REGEN = 5;
    public const sbyte ACT_TRAIN = 6;
    public const sbyte ACT_ENERGY_REGEN = 7;
    public const sbyte ACT_SPEED_AIR = 8;
    public const sbyte ACT_CONTAINER_CAPTURE = 9;
    public const sbyte ACT_ATTACK_BU = 10;
    public const sbyte ACT_ARMOR_BU = 11;
    public const sbyte ACT_SIGHT_BU = 13;
    public const sbyte ACT_RANGE_BU = 14;
    public const sbyte ACT_REPAIR = 15;
    public const sbyte ACT_CONSTRUCTION = 16;
    public const sbyte ACT_ANTIAVIA_INC = 17;
    public const sbyte ACT_AVIA_DECR = 18;
    public const sbyte ACT_ANTIAVIA_RANGE = 19;
    public const sbyte ACT_GOLD = 20;
    public const sbyte ACT_ENERGY_GEN = 21;
    public const sbyte ACT_XP = 22;
    public const sbyte ACT_REDEPLOY_HQ = 30;
    public const sbyte ACT_REDEPLOY_SUPPLY = 31;
    public const sbyte ACT_REDEPLOY_ACCELERATE = 32;
    /// <summary>
    /// Compared with Type, not with the entries of Act: performBoost starts nothing for a Type of
    /// 100 or more.
    /// </summary>
    public const sbyte TACTICS_POWER_1 = 100;
    public const sbyte TACTICS_POWER_2 = 101;
    public const sbyte TACTICS_POWER_3 = 102;
    public const sbyte ACHIEVEMENT_20_LEVEL = 20;
    /// <summary>
    /// Passed in place of a side id to strip the offset, so no real side can have the id -1.
    /// </summary>
    public const sbyte ORIGINAL_BOOST_ID = -1;

    private const int TYPE_ID_DIAP = 1000000;
    /// <summary>
    /// Looked up as a key of Targets, so 10 can't serve as the number of an ordinary category.
    /// </summary>
    private const sbyte ANY_CATEGORY = 10;

    public BoostType()
    {
    }

    /// <summary>
    /// A copy for a side, or with <see cref="ORIGINAL_BOOST_ID"/> the copy of a side's type under the base id.
    /// Arrays, texts and the target filter are shared.
    /// </summary>
    public BoostType(BoostType source, int sideId)
    {
        // Base id 85 becomes 2000085 for side 2, and 2000085 % 1000000 gives 85 again. The offset
        // is added to whatever id the source has, so a side's copy must come from a base type.
        Id = sideId == ORIGINAL_BOOST_ID ? source.Id % TYPE_ID_DIAP : source.Id + sideId * TYPE_ID_DIAP;
        Act = source.Act;
        Atlas = source.Atlas;
        Category = source.Category;
        Description = source.Description;
        EffectNew = source.EffectNew;
        Effects = source.Effects;
        Icon = source.Icon;
        Level = source.Level;
        Name = source.Name;
        Rank = source.Rank;
        TacticsCost = source.TacticsCost;
        TacticsCosts = source.TacticsCosts;
        Target = source.Target;
        Targets = source.Targets;
        Time = source.Time;
        Times = source.Times;
        Type = source.Type;
    }

    public override int EntityType => 1;

    /// <summary>
    /// The position of a code matters, since it selects the matching effect in Effects.
    /// </summary>
    public sbyte[] Act { get; set; }
    public sbyte Atlas { get; set; }
    public sbyte Category { get; set; }
    public string Description { get; set; }
    public string EffectNew { get; set; }
    public short[][] Effects { get; set; }
    public string Icon { get; set; }
    public sbyte Level { get; set; }
    public string Name { get; set; }
    public sbyte Rank { get; set; }
    public string TacticsCost { get; set; }
    public int[] TacticsCosts { get; set; }
    public string Target { get; set; }
    public OrderedDictionary<sbyte, OrderedSet<sbyte>> Targets { get; set; }
    public string Time { get; set; }
    public short[] Times { get; set; }
    public sbyte Type { get; set; }

    /// <summary>
    /// Whether the boost reaches units of a category and type. A positive key lists the admitted types of a
    /// category, its negative the excluded ones, and 10 admits every category.
    /// </summary>
    public bool containsTarget(sbyte cat, sbyte type)
    {
        if (Targets == null)
        {
            return false;
        }

        // An entry under the category itself decides alone, so key 10 can't admit a type that this
        // list leaves out. A null list admits the whole category.
        if (Targets.TryGetValue(cat, out OrderedSet<sbyte> admitted))
        {
            return admitted == null || admitted.Contains(type);
        }

        // With 5 listed under key -2, type 5 of category 2 is refused and type 6 passes. A null
        // list admits nothing here, unlike above.
        if (Targets.TryGetValue((sbyte)-cat, out OrderedSet<sbyte> excluded))
        {
            return excluded != null && !excluded.Contains(type);
        }

        return Targets.ContainsKey(ANY_CATEGORY);
    }
}
