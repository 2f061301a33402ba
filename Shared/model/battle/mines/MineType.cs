namespace com.stonecrow.vyr.entities;

public sealed partial class MineType : Prototype
{
    public const sbyte MINE_TYPE_SCORPIO = 0;
    public const sbyte MINE_TYPE_FROG = 2;
    public const sbyte MINE_TYPE_LIZARD = 4;
    public const sbyte MINE_TYPE_WATER = 6;

    // Which units set a mine off, a bit for each category.
    public const sbyte DETONATION_INFANTRY = 2;
    public const sbyte DETONATION_VEHICLE = 4;
    public const sbyte DETONATION_ALL = 30;

    public override int EntityType => 9;

    /// <summary>Nothing reads it.</summary>
    public sbyte Available { get; set; }

    /// <summary>A vehicle's mine lies on land, any other in water.</summary>
    public sbyte Category { get; set; }

    /// <summary>To heavy armour, before Armor takes its part.</summary>
    public int DamageHeavy { get; set; }

    /// <summary>To light armour, before Armor takes its part.</summary>
    public int DamageLight { get; set; }

    /// <summary>To medium armour, before Armor takes its part.</summary>
    public int DamageMedium { get; set; }

    public short Description { get; set; }

    /// <summary>Which units set it off, a bit for each category.</summary>
    public sbyte Detonate { get; set; }

    /// <summary>The per cent of the damage that is left at the rim of the explosion: more hurts more.</summary>
    public sbyte ExplosionDecr { get; set; }

    /// <summary>How far the explosion reaches, in hundredths of a cell.</summary>
    public int ExplosionRadius { get; set; }

    public string Icon { get; set; }

    /// <summary>The damage that it bears from shots until it goes off.</summary>
    public short Life { get; set; }

    public short Name { get; set; }

    /// <summary>The effect of its explosion.</summary>
    public string PrefBoom { get; set; }

    /// <summary>The crater that it leaves.</summary>
    public string PrefFunnel { get; set; }

    /// <summary>What marks the place where it is to be laid.</summary>
    public string PrefPlacing { get; set; }

    /// <summary>Its model.</summary>
    public string Prefab { get; set; }

    /// <summary>The gold that each costs.</summary>
    public int Price { get; set; }

    /// <summary>Ticks that it takes to lay it.</summary>
    public int SetTime { get; set; }
}
