/*
 * Carries a shot from tick to tick until it strikes. fly moves it along a straight leg from its
 * Init point to its Target point, with Pos counting the ticks spent on that leg. For guided shots,
 * guide starts a new leg when the target has moved, and guideSecond tells the view about the
 * coming one without altering the course. act decides whether the shot flies on, ends or has its
 * impact through generateShotImpact. Pos, Duration, Tick and OnTarget tie these methods together,
 * so whoever changes a leg has to renew them together.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class ShotAct
{
    /// <summary>Lets a shot arrive whose time has come. Returns whether it flies on, ended or struck.</summary>
    public static sbyte act(Battle battle, Bullet b)
    {
        bool isNuclear = b.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE;
        if (isNuclear)
        {
            // Pos rises by one with each step, so the equality picks out a single step, Gravity
            // ticks before the arrival.
            if (b.Pos == b.Duration - b.WeType.Gravity)
            {
                battle.CommandAdd.addCommandSideExplosion(b, BulletTargetType.AIR);
            }

            // The half is rounded down, so a Duration of 101 ends at 50. The missile bursts in the
            // air and damages nothing.
            if (b.Missed && b.Pos >= b.Duration / 2)
            {
                battle.CommandAdd.addCommandBulletExplode(b, BulletTargetType.AIR);
                return BULLET_ACTION_END;
            }
        }

        // Also true for a torpedo that has reached its target. The check comes before fliesOn, so
        // such a torpedo strikes at once, whatever its Tick.
        bool aground = b.Type == WeaponType.SHELL_TYPE_ROCKET_TORPEDO && !isTorpedoInWater(battle, b);
        bool isFlame = b.Category == WeaponType.SHELL_CATEGORY_FIRE;
        if (!aground && fliesOn(battle, b))
        {
            if (isFlame)
            {
                // A flame has an impact at every step of its way, and the bullet's Damaged list
                // keeps it from hurting the same object twice.
                generateShotImpact(battle, b);
                b.ExplosionRadius += WeaponType.FIRE_RADIUS_INC;
            }

            return BULLET_ACTION_NO;
        }

        sbyte target = generateShotImpact(battle, b);
        if (isNuclear)
        {
            battle.CommandAdd.addCommandSideExplosion(b, BulletTargetType.TERRITORY);
        }
        else if (!isFlame)
        {
            battle.CommandAdd.addCommandBulletExplode(b, target);
        }

        return BULLET_ACTION_DAMAGE;
    }

    /// <summary>
    /// A guided shot that isn't yet on target outlives its Tick, until guide sets OnTarget or its
    /// life runs out. If its unit is dead, it ends on the Tick like other shots.
    /// </summary>
    private static bool fliesOn(Battle battle, Bullet b)
    {
        bool guided = isGuided(b);
        // Prepos holds the ticks of the legs already flown, so the limit covers the whole flight,
        // not just the present leg.
        if (guided && b.Pos + b.Prepos >= b.WeType.GuidedRocketLife)
        {
            return false;
        }

        // The arrival is kept in 8 bits, too few for the longest flights of missiles.
        return (sbyte)battle.GlobalTick != b.Tick
            || (b.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE && b.Pos < b.Duration)
            || (guided && !b.OnTarget && b.Obj is not Unit { Life: <= 0 });
    }

    /// <summary>A torpedo strikes where it leaves the water, and as soon as it has reached its target.</summary>
    public static bool isTorpedoInWater(Battle battle, Bullet b)
    {
        BattleMap map = battle.Map;
        if (b.X >= 0 && b.Y >= 0 && b.X < map.MapW && b.Y < map.MapH)
        {
            // Within sizeOf the target counts as reached. OnTarget is left alone on this way out,
            // unlike on the one at the end.
            if (b.Obj is Unit un && CheckAndCalc.calcDistance(
                battle, un.XLogic - b.X * 100 - b.Dx, un.YLogic - b.Y * 100 - b.Dy) <= sizeOf(un))
            {
                return false;
            }

            if (map.Cells[b.Y][b.X].Pass == BattleCell.PASS_WATER
                || CheckAndCalc.traceShoreCellPrecisely(battle, map.Cells, b.X, b.Y, b.Dx, b.Dy, true))
            {
                return true;
            }
        }

        // Reached on land or off the map. With OnTarget cleared, centerGuided lets a guided
        // torpedo burst where it is and not at its target.
        b.OnTarget = false;
        return false;
    }

    /// <summary>Moves a shot by one tick. Only shells, rockets and flames are somewhere on their way.</summary>
    public static void fly(Battle battle, Bullet b)
    {
        if (b.Category is not (WeaponType.SHELL_CATEGORY_BALL or WeaponType.SHELL_CATEGORY_ROCKET or WeaponType.SHELL_CATEGORY_FIRE))
        {
            return;
        }

        b.Pos++;
        int duration = b.Duration;
        int pos = b.Pos;
        if (b.WeType.Accelerating)
        {
            // Triangular numbers make the shot start slowly: with a Duration of 10, Pos 5 gives 15
            // of 55, about 27 percent of the way at half time. Both sums are equal at the end, so
            // it still arrives on time.
            duration = duration * (duration + 1) / 2;
            pos = pos * (pos + 1) / 2;
        }

        // Worked out from the start of the leg each time, so rounding doesn't add up and the last
        // step lands exactly on the target point.
        int x = b.InitX + IntMath.Div((b.TargetX - b.InitX) * pos, duration);
        int y = b.InitY + IntMath.Div((b.TargetY - b.InitY) * pos, duration);
        // Splits the point into the nearest cell and the offset from its centre: 1260 becomes cell
        // 13 with a Dx of -40.
        b.X = (short)((x + 50) / 100);
        b.Y = (short)((y + 50) / 100);
        b.Dx = x - b.X * 100;
        b.Dy = y - b.Y * 100;
    }

    /// <summary>Turns a guided shot after its target, as far as it can turn in a tick.</summary>
    public static void guide(Battle battle, Bullet b)
    {
        if (b.Obj is Unit un)
        {
            if (un.Life < 1)
            {
                // The shot isn't removed but flies its present leg to the end; as it is missed,
                // centerGuided no longer moves it onto the unit.
                b.Missed = true;
            }
            else if ((un.XLogic != b.TargetX || un.YLogic != b.TargetY) && !startLeg(battle, b, un))
            {
                // A turning leg lasts one tick, so the check below would take its end for the
                // arrival.
                return;
            }
        }

        if (b.Pos + 1 >= b.Duration)
        {
            b.OnTarget = true;
        }
    }

    /// <summary>Starts a new leg from where the shot is. Returns whether it leads straight at the target.</summary>
    private static bool startLeg(Battle battle, Bullet b, Unit un)
    {
        // Place and height are read first, because both are derived from the Init, Target and Pos
        // values that are overwritten below.
        Offset pos = presentPoint(b);
        int height = presentHeight(b);
        int wanted = CheckAndCalc.calcOrient(battle.MiscData, un.XLogic - pos.X, un.YLogic - pos.Y);
        bool straight = canTurnTo(b, wanted);
        b.InitX = pos.X;
        b.InitY = pos.Y;
        b.InitH = height;
        b.TargetH = UnitAct.calcUnitAltitude(battle, un);
        if (straight)
        {
            b.Orient = (short)wanted;
            b.TargetX = un.XLogic;
            b.TargetY = un.YLogic;
            int time = flightTime(b.WeType, distanceOf(battle, un.XLogic - pos.X, un.YLogic - pos.Y, b.TargetH - b.InitH));
            b.Duration = (short)time;
            b.VelX = IntMath.Div(un.XLogic - pos.X, time);
            b.VelY = IntMath.Div(un.YLogic - pos.Y, time);
        }
        else
        {
            // The target is outside the turning range, so the shot turns as far as it can and
            // flies one tick that way; the next call of guide then decides anew.
            b.Orient = limitTurn(b, wanted);
            Offset velocity = CheckAndCalc.calcVector(battle.MiscData, b.WeType.Velocity, b.Orient);
            b.VelX = velocity.X;
            b.VelY = velocity.Y;
            b.TargetX = pos.X + velocity.X;
            b.TargetY = pos.Y + velocity.Y;
            b.Duration = 1;
        }

        b.Tick = (sbyte)(battle.GlobalTick + b.Duration);
        // Must come before Pos is cleared, or the ticks of this leg would be lost from the shot's
        // life.
        b.Prepos += b.Pos;
        b.Pos = 0;
        return straight;
    }

    /// <summary>Tells the view where a guided shot will head next.</summary>
    public static void guideSecond(Battle battle, Bullet b)
    {
        if (b.Obj is not Unit un)
        {
            return;
        }

        if (un.Life > 0 && (un.XLogic != b.TargetX || un.YLogic != b.TargetY))
        {
            foresee(battle, b, un);
            b.NeedingGuidance = true;
        }

        // The flag may also stem from the launch, so a first message goes out even if the target
        // hasn't moved or has died.
        if (b.NeedingGuidance)
        {
            addCommandBulletTargeting(battle, b);
            b.NeedingGuidance = false;
        }
    }

    private static void foresee(Battle battle, Bullet b, Unit un)
    {
        Offset pos = presentPoint(b);
        int wanted = CheckAndCalc.calcOrient(battle.MiscData, un.XLogic - pos.X, un.YLogic - pos.Y);
        if (canTurnTo(b, wanted))
        {
            int dh = b.InitH == b.TargetH ? 0 : b.TargetH - presentHeight(b);
            b.TargetXNext = un.XLogic;
            b.TargetYNext = un.YLogic;
            b.DurationNext = (short)flightTime(b.WeType, distanceOf(battle, b.TargetX - pos.X, b.TargetY - pos.Y, dh));
            return;
        }

        // Makes the same choice as startLeg, but writes to the Next fields, so the present leg
        // goes on undisturbed.
        Offset velocity = CheckAndCalc.calcVector(battle.MiscData, b.WeType.Velocity, limitTurn(b, wanted));
        b.TargetXNext = pos.X + velocity.X;
        b.TargetYNext = pos.Y + velocity.Y;
        b.DurationNext = 1;
    }

    private static Offset presentPoint(Bullet b) => new(
        b.InitX + IntMath.Div((b.TargetX - b.InitX) * b.Pos, b.Duration),
        b.InitY + IntMath.Div((b.TargetY - b.InitY) * b.Pos, b.Duration));

    private static int presentHeight(Bullet b) => b.InitH + IntMath.Div((b.TargetH - b.InitH) * b.Pos, b.Duration);

    private static bool canTurnTo(Bullet b, int orient)
    {
        int limit = b.WeType.GuidedRotateSpeed;
        // A limit of 0 means free turning. The bounds may fall below 0 or exceed 360 and are
        // passed on as they are.
        return limit == 0 || CheckAndCalc.isAngleBetween(orient, b.Orient - limit, b.Orient + limit);
    }

    private static short limitTurn(Bullet b, int orient)
    {
        int limit = b.WeType.GuidedRotateSpeed;
        int turn = CheckAndCalc.putInConstraints(CheckAndCalc.calcDOrient(b.Orient, orient), -limit, limit);
        // Adding 360 keeps the sum from going negative: from 350 a turn of 20 gives 730 % 360 =
        // 10, and from 5 a turn of -20 gives 345.
        return (short)((turn + b.Orient + 360) % 360);
    }
}
