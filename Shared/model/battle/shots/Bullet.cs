/*
 * Holds the state of one shot, from its shooter and weapon to its target, velocity and bonuses.
 * The records are pooled: BulletStack creates them with init, hands them out with pop, and calls
 * reset when they come back, so that nothing of the last shot reaches the next. A property added
 * here needs a line in reset too, unless it is meant to outlive the shot. After reset WeType is
 * null, and it must be set before calcSubj reads it.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

public sealed partial class Bullet : Entity
{
    private const short NUCLEAR_MISSILE = 27;

    public override int EntityType => 64;

    /// <summary>
    /// Compared with the victim's alliance to find friendly fire.
    /// </summary>
    public sbyte Alliance { get; set; }
    public sbyte Category { get; set; }
    /// <summary>
    /// Null until init has run; reset empties this dictionary and keeps it for the next shot, so
    /// init has to come first.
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
    /// <summary>
    /// Percent taken off the damage, counted only above zero: 25 turns 80 into 60.
    /// </summary>
    public sbyte Lowing { get; set; }
    public bool Missed { get; set; }
    public bool NeedingGuidance { get; set; }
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
    /// <summary>
    /// Percent added to the damage, likewise counted only above zero.
    /// </summary>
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
    public short X { get; set; }
    public short Y { get; set; }

    public void init()
    {
        Damaged = new OrderedDictionary<int, Dynamic>(3);
    }

    /// <summary>Makes the record ready for the next shot; <c>Id</c> and <c>ShootIndex</c> stay.</summary>
    public void reset()
    {
        Alliance = 0;
        Category = 0;
        Damaged.Clear();
        Duration = 0;
        DurationLong = 0;
        DurationNext = 0;
        Dx = 0;
        Dy = 0;
        ExplosionRadius = 0;
        FlagAttackBonus = 0;
        HitId = 0;
        InitH = 0;
        InitX = 0;
        InitY = 0;
        Killed = 0;
        Lowing = 0;
        Missed = false;
        NeedingGuidance = false;
        Obj = null;
        ObjId = 0;
        ObjStat = null;
        Occupation = 0;
        OnTarget = false;
        Orient = 0;
        Pos = 0;
        Prepos = 0;
        Side = null;
        SkillBonus = 0;
        Subj = null;
        TargetH = 0;
        TargetPreciseHit = false;
        TargetX = 0;
        TargetXNext = 0;
        TargetY = 0;
        TargetYNext = 0;
        Tick = 0;
        Type = 0;
        VelX = 0;
        VelY = 0;
        WeType = null;
        X = 0;
        Y = 0;
    }

    /// <summary>The attacker that earns the hit; nobody earns that of a nuclear missile.</summary>
    public Dynamic calcSubj() => WeType.Type == NUCLEAR_MISSILE ? null : Subj;

    /// <summary>
    /// Null when Subj is missing or is no IShooter. Unlike calcSubj, it also gives the shooter of a
    /// nuclear missile.
    /// </summary>
    public IShooter calcShooter() => Subj as IShooter;
}
