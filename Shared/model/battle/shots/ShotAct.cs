namespace com.stonecrow.vyr.entities.battle;

/// <summary>Shots from their creation to their impact.</summary>
public static partial class ShotAct
{
    /// <summary>Results of <see cref="act"/>: it flies on, it ended without impact, it struck.</summary>
    public const sbyte BULLET_ACTION_NO = 0;
    public const sbyte BULLET_ACTION_END = 1;
    public const sbyte BULLET_ACTION_DAMAGE = 2;

    /// <summary>Tells the view of a shot, unless it doesn't know the target yet.</summary>
    public static void addCommandBulletCreate(Battle battle, Bullet bullet, Weapon weapon)
    {
        if (bullet.Obj == null || UnitAct.objCreatedOnClient(bullet.Obj))
        {
            battle.CommandAdd.addCommandBulletCreate(bullet, weapon);
        }
    }

    public static void addCommandBulletTargeting(Battle battle, Bullet bullet)
    {
        if (bullet.Obj == null || UnitAct.objCreatedOnClient(bullet.Obj))
        {
            battle.CommandAdd.addCommandBulletTargeting(bullet);
        }
    }

    private static bool isGuided(Bullet b) => b.WeType.Guided > 0;

    private static int distanceOf(Battle battle, int dx, int dy, int dh) =>
        dh == 0 ? CheckAndCalc.calcDistance(battle, dx, dy) : CheckAndCalc.calcDistance(battle, dx, dy, dh);

    private static int flightTime(WeaponType weType, int distance) => IntMath.Div(distance, weType.Velocity) + 1;

    private static int sizeOf(Unit un) => un.stateType().Size;
}
