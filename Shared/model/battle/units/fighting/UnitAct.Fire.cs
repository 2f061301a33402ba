/*
 * Carries one weapon of a unit through its round, with weapon.Tick as the place in that round: 0
 * is the start and a negative value is a wait. At 0, fire asks whether other weapons of the unit
 * go first, and then either puts this one off or opens the round, which sets its costs, view
 * commands and statistics. The shot that is due then goes to the object itself, to the place it
 * had when the round began, or to a point along a fighter's way.
 */
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>
    /// RoundsMade is indexed by a unit's ArmorType or by one of these two values, so it needs at
    /// least five entries.
    /// </summary>
    internal const int StatisticsBuilding = 3;
    private const int StatisticsOther = 4;

    private static void fire(Battle battle, Unit un, int i)
    {
        Weapon weapon = un.Weapons[i];
        WeaponType type = weapon.WeType;
        if (weapon.Tick == 0)
        {
            int delay = calcPrecedenceDelay(un, type);
            if (delay < 0)
            {
                // Once Tick is back at 0 the check is made again, so a weapon can be put off more
                // than once.
                weapon.Tick = (sbyte)delay;
            }
            else
            {
                startRound(battle, un, weapon);
            }
        }

        if (WeaponAct.findDueShot(weapon) is >= 0 and var shot)
        {
            fireShot(battle, un, weapon, shot);
        }

        // For this player type the unit does not sit out the rest of the round: once Tick has
        // passed the shots, it changes its mode and drops its path.
        if (un.Side.PlayerType == BattleSide.PLAYER_TYPE_BOT_OPEN && weapon.Tick >= type.ShotLength && mayDeploy(un)
            && BattleAct.compareTypeId(un.UnType.Id, UnitType.UNIT_ID_TYPHOON, false))
        {
            startModeChange(un);
            PathAct.cleanPath(battle, un, -1);
        }
    }

    /// <summary>The ticks, negative, for which a weapon waits for others of the unit that are in the middle of a round.</summary>
    private static int calcPrecedenceDelay(Unit un, WeaponType type)
    {
        int delay = 0;
        if (un.UnType.WeaponPriority < 1)
        {
            return delay;
        }

        for (int i = 0; i < un.Weapons.Count; i++)
        {
            Weapon other = un.Weapons[i];
            // Equal priorities do not wait for each other, which also leaves out the weapon
            // itself. One already put off has a negative Tick and is skipped; otherwise two
            // weapons at 0 would hold each other back.
            if (!isShooting(un, i) || other.WeType.Priority == type.Priority || other.Tick < 0)
            {
                continue;
            }

            // Priority 1 waits for the other's whole round, the rest only for its shots. With Tick
            // 10, RoundLen 40 and ShotLength 15 that gives -30 or -5; the lowest value, so the
            // longest wait, wins.
            if (type.Priority == 1)
            {
                delay = Math.Min(delay, other.Tick - other.WeType.RoundLen);
            }
            else if (other.Tick < other.WeType.ShotLength)
            {
                delay = Math.Min(delay, other.Tick - other.WeType.ShotLength);
            }
        }

        return delay;
    }

    private static void startRound(Battle battle, Unit un, Weapon weapon)
    {
        WeaponType type = weapon.WeType;
        CommandAdd view = battle.CommandAdd;
        if (!un.Moving && type.RotateDiap <= LimitedTurret)
        {
            standForRound(un, type);
        }

        // The place is noted once a round and fireShot aims at it, so a target that moves on can
        // leave the later shots behind.
        if (type.Type == WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC && weapon.Obj is Unit target)
        {
            var territory = (EmptyTarget)weapon.ObjTerritory;
            territory.X = target.X;
            territory.Y = target.Y;
            territory.Dx = target.Dx;
            territory.Dy = target.Dy;
        }

        // The energy is paid once for the round, not for each shot.
        if (type.Category == WeaponType.SHELL_CATEGORY_PSIONIC)
        {
            un.Energy -= un.Side.PsionicAttackEnergy;
            if (un.Side == battle.OwnSide)
            {
                view.addCommandUnitEnergyChanged(un, un.Energy);
            }
        }

        if (battle.GlobalTick == un.LastActionTick + 1)
        {
            view.addCommandUnitIdle(un);
            un.LastActionTick = -1;
        }

        view.addCommandUnitShoot(un, weapon);
        if (type.Category == WeaponType.SHELL_CATEGORY_FIRE)
        {
            view.addCommandUnitFlare(un, weapon);
        }

        type.RoundsMade[statisticsClass(weapon.Obj)]++;
    }

    /// <summary>A unit whose weapons need its body stays for the shots.</summary>
    private static void standForRound(Unit un, WeaponType type)
    {
        un.ThinkAdd = (sbyte)CheckAndCalc.putInConstraints(un.stateType().Speed, type.ShotLength, type.RoundLen);
        if (!hasPath(un))
        {
            un.WalkDelay = Math.Max(un.WalkDelay, type.ShotLength);
        }
    }

    private static int statisticsClass(Dynamic target) => target switch
    {
        Unit un => un.stateType().ArmorType,
        Building => StatisticsBuilding,
        _ => StatisticsOther,
    };

    private static void fireShot(Battle battle, Unit un, Weapon weapon, int shot)
    {
        WeaponType type = weapon.WeType;
        Dynamic target = type.Type == WeaponType.SHELL_TYPE_BALL_BOMBARD_PARABOLIC && weapon.Obj is Unit
            ? weapon.ObjTerritory
            : weapon.Obj;
        if (shot != 1 && un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER && type.Category != WeaponType.SHELL_CATEGORY_BULLET
            && !Unit.isInAir(CheckAndCalc.getObjOccupation(battle, target)))
        {
            target = strafe(battle, un, target, shot);
        }

        // Self_destruction counts shots from 1, so 0 never matches. The target is chosen before
        // the unit starts to die, and the shot still goes out afterwards.
        if (shot + 1 == type.Self_destruction)
        {
            startUnitDying(battle, un, WeaponType.SHELL_CATEGORY_SELF_DESTRUCTION, null, null);
        }

        if (shot == 0 && type.Visual.FireStyle == 1)
        {
            battle.CommandAdd.addCommandUnitFlare(un, weapon);
        }

        ShotAct.generateShot(battle, un, null, weapon, target, (sbyte)(shot + 1));
        // The point is moved in place after each bomb, and the unit's own aim and cell must follow
        // it.
        if (un.UnType.Type == UnitType.UNIT_TYPE_BOMBER && un.Obj is EmptyTarget point)
        {
            un.ObjXPix += un.BombDx;
            un.ObjYPix += un.BombDy;
            moveTo(point, un.ObjXPix, un.ObjYPix);
            setUnObjXY(battle, un, point.X, point.Y);
        }
    }

    /// <summary>A new target on the ground, given in hundredths of a cell.</summary>
    internal static EmptyTarget createGroundPoint(Battle battle, int x, int y)
    {
        var point = new EmptyTarget { Id = battle.grantNextDynId() };
        moveTo(point, x, y);
        return point;
    }

    /// <summary>A fighter draws its shots along its way over the ground; the second one meets the target.</summary>
    private static EmptyTarget strafe(Battle battle, Unit un, Dynamic target, int shot)
    {
        Offset step = CheckAndCalc.calcVector(battle.MiscData, un.Side.FighterBoomDist, un.Orient);
        Offset from = CheckAndCalc.objectPoint(target);
        // With a step of 30 along x and a target at 450, shot 0 goes to 420 and shot 2 to 480.
        return createGroundPoint(battle, from.X + (shot - 1) * step.X, from.Y + (shot - 1) * step.Y);
    }

    /// <summary>
    /// Keeps X * 100 + Dx equal to x, and likewise for y: 1234 in cell 12 leaves an offset of 34.
    /// </summary>
    private static void moveTo(EmptyTarget point, int x, int y)
    {
        point.X = (short)cellOf(x);
        point.Y = (short)cellOf(y);
        point.Dx = (short)(x - point.X * 100);
        point.Dy = (short)(y - point.Y * 100);
    }
}
