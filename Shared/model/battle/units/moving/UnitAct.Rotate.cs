/*
 * Turns a unit's body and its weapons towards their wanted headings, a limited number of degrees
 * per tick. The entry point rotate hands the tick to rotateWeapon or rotateBody; both take the
 * clamped turn from calcDOrient, apply it to Orient and queue a command with the new heading.
 * Weapons in line with the body are carried along with it, which is found by comparing
 * weapon.Orient with un.Orient, so the body's own value has to change last. A weapon that has come
 * to its destination can then take over the unit's target.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>Turns the body, objIndex 0, or a weapon, counted from 1, for one tick.</summary>
    public static void rotate(Battle battle, Unit un, int objIndex)
    {
        if (objIndex > 0)
        {
            rotateWeapon(battle, un, objIndex);
        }
        else
        {
            rotateBody(battle, un);
        }
    }

    /// <summary>The turn of this tick, at most sp degrees.</summary>
    public static int calcDOrient(Unit un, Weapon weapon, int objIndex, int sp)
    {
        int turn = objIndex > 0
            ? CheckAndCalc.calcDOrient(weapon.Orient, weapon.OrientDest)
            : CheckAndCalc.calcDOrient(un.Orient, un.OrientDest);
        // A longer turn is cut to sp, so a result strictly between -sp and sp means that the
        // destination is reached in this tick: with sp 20, 50 degrees left give 20, and 15 give
        // 15.
        return CheckAndCalc.putInConstraints(turn, -sp, sp);
    }

    /// <summary>Turns the body at once, with the weapons that follow it.</summary>
    public static void rotateImmediately(Battle battle, Unit un)
    {
        for (int i = 0; un.Weapons != null && i < un.Weapons.Count; i++)
        {
            Weapon weapon = un.Weapons[i];
            if (!followsBody(weapon))
            {
                continue;
            }

            weapon.OrientDest = un.OrientDest;
            // A weapon out of line with the body gets the new destination but keeps its own
            // heading. The test needs the body's old heading, so un.Orient is set after the loop.
            if (weapon.Orient == un.Orient)
            {
                weapon.Orient = weapon.OrientDest;
            }
        }

        un.Orient = un.OrientDest;
    }

    private static void rotateWeapon(Battle battle, Unit un, int objIndex)
    {
        Weapon weapon = un.Weapons[objIndex - 1];
        int sp = weapon.WeType.RotateSpeed;
        int turn = calcDOrient(un, weapon, objIndex, sp);
        // This tick would finish the turn, so the aim is taken afresh from where the target is
        // now, and the turn with it. Longer turns run on with the older aim.
        if (weapon.Obj != null && turn > -sp && turn < sp)
        {
            weapon.OrientDest = CheckAndCalc.calcFireOrient(battle, un, objIndex);
            turn = calcDOrient(un, weapon, objIndex, sp);
        }

        if (weapon.WeType.RotateDiap == 0 || (weapon.Obj == null && weapon.Orient == un.Orient))
        {
            return;
        }

        int partnerIndex = findPartner(un, objIndex);
        Weapon partner = partnerIndex == 0 ? null : un.Weapons[partnerIndex - 1];
        // Both weapons of a pair turn together, so this one waits while its partner is in the
        // middle of a shot at something else.
        if (partner != null && partner.Obj != weapon.Obj && isInShot(un, partnerIndex))
        {
            return;
        }

        turnWeapon(battle, un, weapon, turn);
        if (weapon.Obj != null)
        {
            weapon.ReadyToShoot = weapon.Orient == weapon.OrientDest;
        }
        else if (weapon.State == un.State && isLimited(weapon))
        {
            aimAtUnitTarget(battle, un, objIndex);
        }

        if (partner != null)
        {
            // The partner copies the heading instead of making a turn of its own, which keeps the
            // pair parallel. It may take a target only while its Tick is 0.
            partner.OrientDest = weapon.OrientDest;
            partner.Orient = weapon.Orient;
            battle.CommandAdd.addCommandUnitWeaponRotate(un, partner, partner.Orient);
            if (partner.Tick == 0)
            {
                aimAtUnitTarget(battle, un, partnerIndex);
            }
        }
    }

    /// <summary>Marines hold their weapons in pairs. 0 when there is none.</summary>
    private static int findPartner(Unit un, int objIndex)
    {
        // Flipping the lowest bit of the zero-based index swaps neighbours: 1 gives 2, 2 gives 1,
        // 3 gives 4. A partner beyond the end of the list counts as none.
        int partner = ((objIndex - 1) ^ 1) + 1;
        return un.UnType.Type == UnitType.UNIT_TYPE_MARINE && partner <= un.Weapons.Count ? partner : 0;
    }

    private static void rotateBody(Battle battle, Unit un)
    {
        bool plane = isPlane(un);
        // A plane that is changing mode turns at the rate of state 1, whatever its State says.
        UnitStateType state = un.UnType.States[plane && (un.Flag & Unit.FLAG_MODE_CHANGE) != 0 ? 1 : un.State];
        int sp = state.Rotate;
        int turn = calcDOrient(un, null, 0, sp);
        if (!plane && un.Obj != null && turn > -sp && turn < sp && un.Undergo >= un.Distance)
        {
            refreshBodyAim(battle, un, state);
            turn = calcDOrient(un, null, 0, sp);
        }

        bool holdsWeapons = un.UnType.Type is UnitType.UNIT_TYPE_MARINE or UnitType.UNIT_TYPE_FIREBAT;
        if (holdsWeapons)
        {
            breakOffShot(battle, un);
        }

        for (int i = 1; un.Weapons != null && i <= un.Weapons.Count; i++)
        {
            Weapon weapon = un.Weapons[i - 1];
            if (holdsWeapons ? !isInShot(un, i) : followsBody(weapon))
            {
                turnWithBody(battle, un, i, turn, holdsWeapons || weapon.State == un.State);
            }
        }

        // This has to follow the loop, because turnWithBody moves only weapons whose Orient still
        // equals the body's old one.
        un.Orient = turned(un.Orient, turn);
        battle.CommandAdd.addCommandUnitRotate(un, (short)un.OrientVisual);
        un.LastActionTick = battle.GlobalTick;
        if (!holdsWeapons)
        {
            reportAction(battle, un, isParking(un));
        }
    }

    /// <summary>
    /// An unchanged aim leaves OrientDest alone. With WeaponImmobile below 0 the body faces the
    /// target directly; otherwise thinkOfOrientDest settles the heading.
    /// </summary>
    private static void refreshBodyAim(Battle battle, Unit un, UnitStateType state)
    {
        short orient = CheckAndCalc.calcFireOrient(battle, un, 0);
        if (orient == un.OrientDest)
        {
            return;
        }

        if (state.WeaponImmobile < 0)
        {
            un.OrientDest = orient;
        }
        else
        {
            thinkOfOrientDest(battle, un);
        }
    }

    /// <summary>The first weapon in the middle of a shot that can't follow the body loses its target.</summary>
    private static void breakOffShot(Battle battle, Unit un)
    {
        for (int i = 1; un.Weapons != null && i <= un.Weapons.Count; i++)
        {
            Weapon weapon = un.Weapons[i - 1];
            int reach = weapon.WeType.RotateDiap;
            // The test takes the body's final heading, not the one of this tick: a weapon at 90
            // with a reach of 45 keeps its shot for an OrientDest of 120 and loses it for 150.
            if (isInShot(un, i) && !CheckAndCalc.isAngleBetween(un.OrientDest, weapon.Orient - reach, weapon.Orient + reach))
            {
                clearEnemyWeapon(battle, un, i);
                return;
            }
        }
    }

    private static void turnWithBody(Battle battle, Unit un, int objIndex, int turn, bool mayAim)
    {
        Weapon weapon = un.Weapons[objIndex - 1];
        weapon.OrientDest = un.OrientDest;
        if (weapon.Orient != un.Orient)
        {
            return;
        }

        turnWeapon(battle, un, weapon, turn);
        if (mayAim && isLimited(weapon))
        {
            aimAtUnitTarget(battle, un, objIndex);
        }
    }

    private static void turnWeapon(Battle battle, Unit un, Weapon weapon, int turn)
    {
        weapon.Orient = turned(weapon.Orient, turn);
        battle.CommandAdd.addCommandUnitWeaponRotate(un, weapon, weapon.Orient);
    }

    /// <summary>A weapon that has come to point where it should takes the target of the unit, if that is within reach.</summary>
    private static void aimAtUnitTarget(Battle battle, Unit un, int objIndex)
    {
        Weapon weapon = un.Weapons[objIndex - 1];
        if (weapon.Orient == weapon.OrientDest && un.Obj != null && un.Undergo >= un.Distance
            && objAliveAndVisible(battle, un.Obj, un.Alliance))
        {
            setEnemyWeapon(battle, un, objIndex, un.Obj);
        }
    }

    private static bool isParking(Unit un) =>
        isPlane(un) && (un.Flag & Unit.FLAG_MODE_CHANGE) != 0 && un.SiegeStage == Unit.SIEGE_STAGE_TRANSFORM && un.State == Unit.STATE_USUAL;

    /// <summary>
    /// Adding 360 keeps the remainder from going negative: 10 turned by -20 gives 350, and 350
    /// turned by 20 gives 10.
    /// </summary>
    private static short turned(short orient, int turn) => (short)((orient + turn + 360) % 360);

    private static bool followsBody(Weapon weapon) => weapon.Obj == null || weapon.WeType.RotateDiap == 0;

    private static bool isLimited(Weapon weapon) => weapon.WeType.RotateDiap < WeaponType.FREE_TURRET;

    /// <summary>
    /// Bit objIndex - 1 of FlagShoot belongs to this weapon. Tick has to be past 0 and short of
    /// ShotLength, so a shot that hasn't begun or has run its length doesn't hold up a turn.
    /// </summary>
    private static bool isInShot(Unit un, int objIndex)
    {
        Weapon weapon = un.Weapons[objIndex - 1];
        return weapon.Obj != null && (un.FlagShoot & (1 << (objIndex - 1))) != 0
            && weapon.Tick > 0 && weapon.Tick < weapon.WeType.ShotLength;
    }
}
