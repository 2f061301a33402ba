/*
 * Keeps the state of one shot in a battle: the WeaponType it comes from, where it started, its
 * target and velocity, the Dynamic objects it concerns, and what it has damaged.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

public partial class Bullet : Entity
{
    public override int EntityType => 64;

    public sbyte Alliance { get; set; }
    public sbyte Category { get; set; }
    /// <summary>
    /// Keyed by a number, so a Dynamic entered again under the same key can't stand here twice.
    /// </summary>
    public OrderedDictionary<int, Dynamic> Damaged { get; set; }
    public short Duration { get; set; }
    public short DurationLong { get; set; }
    public short DurationNext { get; set; }
    public int Dx { get; set; }
    public int Dy { get; set; }
    public int ExplosionRadius { get; set; }
    public short FlagAttackBonus { get; set; }
    public int HitId { get; set; }
    public int InitH { get; set; }
    public int InitX { get; set; }
    public int InitY { get; set; }
    public short Killed { get; set; }
    public sbyte Lowing { get; set; }
    public bool Missed { get; set; }
    public bool NeedingGuidance { get; set; }
    /// <summary>
    /// Dynamic is abstract, so this holds one of its subclasses, such as EmptyTarget or Dummy.
    /// ObjId is set apart from it and doesn't follow when it changes.
    /// </summary>
    public Dynamic Obj { get; set; }
    public int ObjId { get; set; }
    public Dynamic ObjStat { get; set; }
    public sbyte Occupation { get; set; }
    public bool OnTarget { get; set; }
    public short Orient { get; set; }
    public short Pos { get; set; }
    public short Prepos { get; set; }
    public sbyte ShootIndex { get; set; }
    public BattleSide Side { get; set; }
    public sbyte SkillBonus { get; set; }
    public Dynamic Subj { get; set; }
    public int TargetH { get; set; }
    public bool TargetPreciseHit { get; set; }
    public int TargetX { get; set; }
    public int TargetXNext { get; set; }
    public int TargetY { get; set; }
    public int TargetYNext { get; set; }
    public sbyte Tick { get; set; }
    public short Type { get; set; }
    public int VelX { get; set; }
    public int VelY { get; set; }
    public WeaponType WeType { get; set; }
    /// <summary>
    /// A short, while InitX and TargetX are int: a value taken from those needs a cast, and an
    /// unchecked one turns 32,768 into -32,768.
    /// </summary>
    public short X { get; set; }
    public short Y { get; set; }
}
