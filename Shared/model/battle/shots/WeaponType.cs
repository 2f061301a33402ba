using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities;

/// <summary>A kind of weapon. The rules use it after <see cref="init"/> has derived its other values.</summary>
public sealed partial class WeaponType : Prototype
{
    public const sbyte ACCURACY_DISTANCE_BASE = 10;
    public const sbyte FIRE_TICK_LENGTH = 4;
    public const sbyte FIRE_RADIUS_INC = 10;
    public const sbyte SHELL_ID_GRENADE_SMOKE = 101;
    public const sbyte SHELL_TYPE_BULLET = 10;
    public const sbyte SHELL_TYPE_BALL = 20;
    public const sbyte SHELL_TYPE_BALL_BOMBARD = 21;
    public const sbyte SHELL_TYPE_BALL_BOMBARD_PARABOLIC = 23;
    public const sbyte SHELL_TYPE_NUCLEAR_MISSILE = 27;
    public const sbyte SHELL_TYPE_ROCKET = 30;
    public const sbyte SHELL_TYPE_ROCKET_BOMBARD = 31;
    public const sbyte SHELL_TYPE_ROCKET_TORPEDO = 34;
    public const sbyte SHELL_TYPE_FIRE = 40;
    public const sbyte SHELL_TYPE_PSIONIC = 50;

    /// <summary>Only odd types can be aimed at a point, which is where the order to a psionic leads.</summary>
    public const sbyte SHELL_TYPE_PSIONIC_BOMBARD = 51;
    public const sbyte SHELL_TYPE_MINE = 60;
    public const sbyte SHELL_TYPE_MELEE_SINGLE = 70;
    public const sbyte SHELL_TYPE_MELEE_AOE = 71;
    public const sbyte SHELL_TYPE_RAY = 80;
    public const sbyte SHELL_CATEGORY_EVACUATE = -1;
    public const sbyte SHELL_CATEGORY_SELF_DESTRUCTION = -2;
    public const sbyte SHELL_CATEGORY_BULLET = 1;
    public const sbyte SHELL_CATEGORY_BALL = 2;
    public const sbyte SHELL_CATEGORY_ROCKET = 3;
    public const sbyte SHELL_CATEGORY_FIRE = 4;
    public const sbyte SHELL_CATEGORY_PSIONIC = 5;
    public const sbyte SHELL_CATEGORY_MINE = 6;
    public const sbyte SHELL_CATEGORY_MELEE = 7;
    public const sbyte SHELL_CATEGORY_RAY = 8;
    public const sbyte DECR_TYPE_DISTANCE = 0;
    public const sbyte DECR_TYPE_CONST = 1;
    public const sbyte TARGET_FILTER_NONE = 0;
    public const sbyte TARGET_FILTER_ENEMY = 1;
    public const sbyte TARGET_FILTER_FRIEND = 2;
    public const sbyte TARGET_FILTER_SELF = 4;
    public const sbyte TARGET_SORT_NONE = 0;
    public const sbyte TARGET_SORT_RANDOM = 1;
    public const sbyte TARGET_SORT_DISTANCE = 2;

    /// <summary>From this turning range on a weapon fires all around.</summary>
    internal const int FREE_TURRET = 180;

    private bool inited;

    public override int EntityType => 12;

    public bool Accelerating { get; set; }
    public short AccuracyDynamic { get; set; }
    public short AccuracyStatic { get; set; }
    public short AccuracyWalk { get; set; }
    public sbyte Aiming { get; set; }
    public bool AirAiming { get; set; }
    public int BoomType { get; set; }
    public int BulType { get; set; }
    public sbyte Category { get; set; }
    public int DamageHeavy { get; set; }
    public int DamageHeavyInit { get; set; }
    public int DamageLight { get; set; }
    public int DamageLightInit { get; set; }
    public int DamageMedium { get; set; }
    public int DamageMediumInit { get; set; }
    public sbyte[] DamagePriority { get; set; }
    public int Difference { get; set; }
    public int Distance { get; set; }
    public int DistanceMin { get; set; }
    public int DistanceOriginal { get; set; }
    public int DistanceOriginalInit { get; set; }
    public int DistanceShow { get; set; }
    public int[] DmgBldModificator { get; set; }
    public int[] DmgUnModificator { get; set; }
    public int Dps { get; set; }
    public sbyte ExplosionDecr { get; set; }
    public int ExplosionRadius { get; set; }
    public sbyte Explosion_decr_type { get; set; }
    public short Gravity { get; set; }
    public sbyte Guided { get; set; }
    public short GuidedRocketLife { get; set; }
    public sbyte GuidedRotateSpeed { get; set; }
    public sbyte HitBonus { get; set; }
    public int Hit_count_max { get; set; }
    public sbyte Hit_target_filter { get; set; }
    public sbyte Hit_target_sort { get; set; }
    public string Icon { get; set; }
    public int Melee_range { get; set; }
    public short Name { get; set; }
    public short NameAdd { get; set; }
    public int[] OffTargetDamage { get; set; }
    public int[] OffTargetImpacts { get; set; }
    public int[] OffTargetImpactsPrecise { get; set; }
    public sbyte Priority { get; set; }
    public int PvpBldPoints { get; set; }
    public short RotateDiap { get; set; }
    public short RotateSpeed { get; set; }
    public short RoundLen { get; set; }
    public int[] RoundsMade { get; set; }
    public int Self_destruction { get; set; }
    public sbyte ShellType { get; set; }
    public sbyte ShotCount { get; set; }
    public short ShotInt { get; set; }
    public short ShotLength { get; set; }
    public short ShotStart { get; set; }
    public short[] ShotTick { get; set; }
    public int[] ShotsMade { get; set; }
    public int[] TargetDamage { get; set; }
    public int[] TargetImpacts { get; set; }
    public int[] TargetImpactsPrecise { get; set; }
    public short Type { get; set; }
    public int Velocity { get; set; }
    public FireType Visual { get; set; }
    public sbyte WalkingShot { get; set; }

    /// <summary>How the view moves a projectile: straight, in an arc, in a high arc or by itself.</summary>
    public sbyte BulletTrajectoryType
    {
        get
        {
            if (Guided != 0)
            {
                return 3;
            }

            if (Category is SHELL_CATEGORY_BULLET or SHELL_CATEGORY_PSIONIC)
            {
                return 0;
            }

            return (sbyte)(Type % 10 is 2 or 3 or 6 or 7 ? 2 : 1);
        }
    }

    /// <summary>Derives the other values, once: the range is squared here.</summary>
    public void init()
    {
        if (inited)
        {
            return;
        }

        inited = true;
        DistanceShow = Distance;
        DistanceOriginal = Distance <= 1000 ? Distance * 105 / 100 : Distance + 50;
        DistanceOriginalInit = DistanceOriginal;
        Distance = DistanceOriginal * DistanceOriginal;
        DamageLightInit = DamageLight;
        DamageMediumInit = DamageMedium;
        DamageHeavyInit = DamageHeavy;
        initDamagePriority();
        ShotTick = new short[ShotCount];
        for (int k = 0; k < ShotTick.Length; k++)
        {
            ShotTick[k] = (short)(ShotStart + ShotInt * k);
        }

        ShotLength = (short)(ShotStart + ShotCount * ShotInt);
        if (Guided != 0)
        {
            GuidedRocketLife = (short)IntMath.Div(DistanceOriginal * 5 / 2, Velocity);
        }

        Category = (sbyte)(Type / 10);
        AirAiming = ((Aiming >> Unit.OCCUPATION_AIR_FIGHTER) & 3) != 0;
        if (Gravity < 0)
        {
            Gravity = (short)-Gravity;
            Accelerating = true;
        }

        if (ShotsMade is not { Length: > 0 })
        {
            initStatistics();
        }
    }

    /// <summary>Ranks the classes of armour by damage in a single pass, which doesn't always give the true order.</summary>
    private void initDamagePriority()
    {
        int[] damage = [DamageLight, DamageMedium, DamageHeavy];
        sbyte[] rank = [0, 1, 2];
        for (int j = 0; j < 2; j++)
        {
            for (int k = j + 1; k < 3; k++)
            {
                if ((damage[j] > damage[k] && rank[j] > rank[k]) || (damage[j] < damage[k] && rank[j] < rank[k]))
                {
                    (rank[j], rank[k]) = (rank[k], rank[j]);
                }
            }
        }

        DamagePriority = rank;
    }

    private void initStatistics()
    {
        RoundsMade = new int[5];
        ShotsMade = new int[5];
        TargetImpacts = new int[4];
        TargetImpactsPrecise = new int[4];
        TargetDamage = new int[4];
        OffTargetImpacts = new int[4];
        OffTargetImpactsPrecise = new int[4];
        OffTargetDamage = new int[4];
    }
}
