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

    public sbyte Available { get; set; }
    public sbyte Category { get; set; }
    public int DamageHeavy { get; set; }
    public int DamageLight { get; set; }
    public int DamageMedium { get; set; }
    public short Description { get; set; }
    public sbyte Detonate { get; set; }
    public sbyte ExplosionDecr { get; set; }
    public int ExplosionRadius { get; set; }
    public string Icon { get; set; }
    public short Life { get; set; }
    public short Name { get; set; }
    public string PrefBoom { get; set; }
    public string PrefFunnel { get; set; }
    public string PrefPlacing { get; set; }
    public string Prefab { get; set; }
    public int Price { get; set; }
    public int SetTime { get; set; }
}
