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

    /// <summary>Whether its shots gain speed under way. Derived by init.</summary>
    public bool Accelerating { get; set; }

    /// <summary>
    /// Against moving targets, in per cent: what is left of a bullet's chance to hit the fastest, and how much of the
    /// target's way other shots foresee. More is better. Guided ones need none.
    /// </summary>
    public short AccuracyDynamic { get; set; }

    /// <summary>
    /// For bullets the chance to hit at full range, in per cent: more is better. For shells and plain rockets how far
    /// they may stray to each side, in hundredths of a cell at ten cells: more is worse. For guided ones the per cent of
    /// the damage that they do.
    /// </summary>
    public short AccuracyStatic { get; set; }

    /// <summary>
    /// While the unit moves, bullets keep this per cent of their chance: more is better. Other shots stray by so much
    /// more, as in AccuracyStatic: more is worse. Guided ones don't suffer.
    /// </summary>
    public short AccuracyWalk { get; set; }

    /// <summary>The layers that it can hit, a bit for each.</summary>
    public sbyte Aiming { get; set; }

    /// <summary>Whether it can hit planes. Derived by init.</summary>
    public bool AirAiming { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int BoomType { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int BulType { get; set; }

    /// <summary>The Type without its variant. Derived by init.</summary>
    public sbyte Category { get; set; }

    /// <summary>Of one shot at heavy armour, before Armor takes its part.</summary>
    public int DamageHeavy { get; set; }

    /// <summary>DamageHeavy without boosts. Derived by init.</summary>
    public int DamageHeavyInit { get; set; }

    /// <summary>Of one shot at light armour, before Armor takes its part.</summary>
    public int DamageLight { get; set; }

    /// <summary>DamageLight without boosts. Derived by init.</summary>
    public int DamageLightInit { get; set; }

    /// <summary>Of one shot at medium armour, before Armor takes its part; mines take it whole.</summary>
    public int DamageMedium { get; set; }

    /// <summary>DamageMedium without boosts. Derived by init.</summary>
    public int DamageMediumInit { get; set; }

    /// <summary>The rank of each armour as a target, the first being 0. Derived by init.</summary>
    public sbyte[] DamagePriority { get; set; }

    /// <summary>Nothing reads it.</summary>
    public int Difference { get; set; }

    /// <summary>How far it shoots, in hundredths of a cell. In battle it is a little longer, and squared.</summary>
    public int Distance { get; set; }

    /// <summary>The least way of a shot, in hundredths of a cell: it flies past nearer targets.</summary>
    public int DistanceMin { get; set; }

    /// <summary>The reach in battle, in hundredths of a cell. Derived by init.</summary>
    public int DistanceOriginal { get; set; }

    /// <summary>DistanceOriginal without boosts. Derived by init.</summary>
    public int DistanceOriginalInit { get; set; }

    /// <summary>Distance as players read it. Derived by init.</summary>
    public int DistanceShow { get; set; }

    /// <summary>Per cent more damage for each category of buildings, from 1 on.</summary>
    public int[] DmgBldModificator { get; set; }

    /// <summary>Per cent more damage for each category of units, from 1 on.</summary>
    public int[] DmgUnModificator { get; set; }

    /// <summary>The most damage in a second, which players read. Derived from the content.</summary>
    public int Dps { get; set; }

    /// <summary>The per cent of the damage that is left at the rim of an explosion: more hurts more.</summary>
    public sbyte ExplosionDecr { get; set; }

    /// <summary>How far an explosion reaches, or the grip of a psionic, in hundredths of a cell.</summary>
    public int ExplosionRadius { get; set; }

    /// <summary>For rays: 0 hurts others less the farther off they are, 1 all of them by ExplosionDecr.</summary>
    public sbyte Explosion_decr_type { get; set; }

    /// <summary>
    /// How high the arc of a shell is drawn; below 0 the shell also gains speed. For a nuclear missile the ticks for
    /// which it is seen to come.
    /// </summary>
    public short Gravity { get; set; }

    /// <summary>1 for shots that follow their target.</summary>
    public sbyte Guided { get; set; }

    /// <summary>Ticks after which a guided shot bursts wherever it is. Derived by init.</summary>
    public short GuidedRocketLife { get; set; }

    /// <summary>Degrees that a guided shot can turn in a tick; 0 for any turn.</summary>
    public sbyte GuidedRotateSpeed { get; set; }

    /// <summary>Per cent more damage for whatever stands right at an explosion.</summary>
    public sbyte HitBonus { get; set; }

    /// <summary>For rays: above 0 they also strike others within ExplosionRadius of the target.</summary>
    public int Hit_count_max { get; set; }

    /// <summary>For rays: whom they spare around the target, in bits: 1 enemies, 2 allies, 4 the own side.</summary>
    public sbyte Hit_target_filter { get; set; }

    /// <summary>For rays: 1 strikes no more than Hit_count_max others, by chance; anything else strikes all.</summary>
    public sbyte Hit_target_sort { get; set; }

    public string Icon { get; set; }

    /// <summary>How far a sweeping blow reaches to each side, in degrees.</summary>
    public int Melee_range { get; set; }

    public short Name { get; set; }

    /// <summary>Nothing reads it.</summary>
    public short NameAdd { get; set; }

    /// <summary>Counted in battle for its report, like the other figures of impacts, shots and rounds.</summary>
    public int[] OffTargetDamage { get; set; }

    public int[] OffTargetImpacts { get; set; }
    public int[] OffTargetImpactsPrecise { get; set; }

    /// <summary>
    /// Weapons of one unit that differ in it wait for each other: 1 for a whole round, others only for the shots.
    /// </summary>
    public sbyte Priority { get; set; }

    /// <summary>What a building that it razes counts in a match. Derived from the content.</summary>
    public int PvpBldPoints { get; set; }

    /// <summary>How far it turns to each side of the body, in degrees; 180 is all round.</summary>
    public short RotateDiap { get; set; }

    /// <summary>Degrees that it turns in a tick.</summary>
    public short RotateSpeed { get; set; }

    /// <summary>Ticks from the start of one round of shots to the next, up to 127: less is faster.</summary>
    public short RoundLen { get; set; }

    public int[] RoundsMade { get; set; }

    /// <summary>The shot of a round, from 1 on, with which the unit destroys itself; 0 for none.</summary>
    public int Self_destruction { get; set; }

    /// <summary>Nothing reads it.</summary>
    public sbyte ShellType { get; set; }

    /// <summary>How many shots a round has.</summary>
    public sbyte ShotCount { get; set; }

    /// <summary>Ticks from one shot of a round to the next.</summary>
    public short ShotInt { get; set; }

    /// <summary>Ticks until the shots of a round are over. Derived by init.</summary>
    public short ShotLength { get; set; }

    /// <summary>Ticks of a round before its first shot.</summary>
    public short ShotStart { get; set; }

    /// <summary>When each shot of a round is fired. Derived by init.</summary>
    public short[] ShotTick { get; set; }

    public int[] ShotsMade { get; set; }
    public int[] TargetDamage { get; set; }
    public int[] TargetImpacts { get; set; }
    public int[] TargetImpactsPrecise { get; set; }

    /// <summary>How it hits: by a bullet, shell, rocket, flame, ray or blow.</summary>
    public short Type { get; set; }

    /// <summary>How far a shot flies in a tick, in hundredths of a cell.</summary>
    public int Velocity { get; set; }

    /// <summary>How its shots look.</summary>
    public FireType Visual { get; set; }

    /// <summary>
    /// 0 for a weapon that is silent while the unit is on its way, 1 for one that isn't, 2 for one that fires only at
    /// what the unit attacks, and at nothing nearer than DistanceMin.
    /// </summary>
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
