/*
 * Launches a shot: takes a Bullet from the battle's stack, fills it from shooter, weapon and
 * target, and works out its course and tick of arrival. generateShot runs the steps in a fixed
 * order, because each reads fields an earlier one wrote: the shooter's place, the aim and heights,
 * the velocity, then the object to be struck. Positions are in hundredths of a cell, with cell
 * centres at multiples of 100. For bullets, accuracy is a chance settled here by a roll; for other
 * weapons it is a spread that shifts the point of impact.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class ShotAct
{
    /// <summary>
    /// Bullets roll for a hit against units whose sizeOf lies below this; from 60 up, neither the
    /// roll nor the jump check is made.
    /// </summary>
    private const int ALWAYS_HIT_SIZE = 60;

    /// <summary>A missed bullet flies on past an aircraft for this many ticks.</summary>
    private const short MISSED_AIRCRAFT_TICKS = 7;

    /// <summary>Fires one shot of a unit's or a building's weapon.</summary>
    /// <param name="shootIndex">The number of the shot within the round, from 1.</param>
    public static void generateShot(Battle battle, Unit un, Building bu, Weapon weapon, Dynamic obj, int shootIndex)
    {
        // Leaves before a bullet is taken from the stack, an id is granted or ShotsMade is
        // counted. Ground targets pass, since isErased looks at the life of units, buildings and
        // walls.
        if (isErased(obj))
        {
            return;
        }

        WeaponType weType = weapon.WeType;
        Bullet b = battle.BulletStack.pop();
        b.ShootIndex = (sbyte)shootIndex;
        b.WeType = weType;
        b.Type = weType.Type;
        b.Category = weType.Category;
        bool isBullet = b.Category == WeaponType.SHELL_CATEGORY_BULLET;
        // The two scales run opposite ways. For bullets this is a chance with 1000000 as
        // certainty, so 80 percent becomes 800000 and later percentages lose little to rounding.
        // For the rest it is a spread, where more is worse.
        int accuracy = isBullet ? weType.AccuracyStatic * 10000 : weType.AccuracyStatic;
        // The unit takes precedence; when un is null, bu must be given.
        if (un != null)
        {
            accuracy = leaveUnit(battle, b, un, accuracy);
        }
        else
        {
            leaveBuilding(battle, b, bu);
        }

        // Has to follow the leave methods, which set the cell and the offset: cell 12 with a Dx of
        // -30 gives 1170.
        b.InitX = b.X * 100 + b.Dx;
        b.InitY = b.Y * 100 + b.Dy;
        Offset aim = aimAt(battle, b, obj);
        Unit target = obj as Unit;
        if (target is { InForest: true })
        {
            // A value below 100 worsens both kinds of shot: at 50, a chance of 800000 falls to
            // 400000, while a spread of 30 grows to 60.
            accuracy = isBullet ? accuracy * Battle.FOREST_SHOT_ACCURACY / 100 : accuracy * 100 / Battle.FOREST_SHOT_ACCURACY;
        }

        // Needed by the two calls below: setCourse asks whether the target is in the air, and
        // takeTarget chooses the victim by it.
        b.Occupation = CheckAndCalc.getObjOccupation(battle, obj);
        setBulletVelocity(battle, b, target, aim, accuracy);
        // Comes after the velocity because it looks up the cell at TargetX and TargetY, and may
        // then shorten the flight just computed.
        takeTarget(battle, b, weapon, obj);
        b.Id = battle.grantNextDynId();
        b.ObjStat = obj;
        weType.ShotsMade[armorIndex(obj)]++;
        ShotRing.append(battle, b);
        if (b.Category != WeaponType.SHELL_CATEGORY_FIRE)
        {
            announce(battle, b, un, bu, weapon);
        }
    }

    /// <summary>
    /// Matches a Life of exactly 0, so an object below zero isn't caught here; strike deals with
    /// such units itself.
    /// </summary>
    private static bool isErased(Dynamic obj) => obj is null or Unit { Life: 0 } or IBuilding { Life: 0 };

    /// <summary>
    /// Returns the accuracy, changed if the unit fires on the move. WeType and Category of the
    /// bullet must be set before the call.
    /// </summary>
    private static int leaveUnit(Battle battle, Bullet b, Unit un, int accuracy)
    {
        b.X = un.X;
        b.Y = un.Y;
        b.Dx = un.TotalDx;
        b.Dy = un.TotalDy;
        b.Alliance = un.Alliance;
        b.Subj = un;
        b.Side = un.Side;
        b.FlagAttackBonus = un.FlagAttackBonus;
        b.InitH = UnitAct.calcUnitAltitude(battle, un);
        b.SkillBonus = un.UnType.Category switch
        {
            UnitType.UNIT_CATEGORY_INFANTRY => un.Side.SkillInfAttack,
            UnitType.UNIT_CATEGORY_VEHICLE => un.Side.SkillVehAttack,
            UnitType.UNIT_CATEGORY_AIRCRAFT => un.Side.SkillAirAttack,
            UnitType.UNIT_CATEGORY_SHIP => un.Side.SkillWaterAttack,
            _ => 0,
        };
        // The tick in BlindUntilTick itself still counts as blind, and the effect is read from the
        // shooter's own side.
        if (un.BlindUntilTick >= battle.GlobalTick)
        {
            b.Lowing = un.Side.BlindEffect;
        }

        if (!un.Moving || isGuided(b))
        {
            return accuracy;
        }

        // Accuracy 800000 with an AccuracyWalk of 50 gives 50 * 8000 = 400000, or 40 percent. A
        // spread instead grows by the walking value.
        return b.Category == WeaponType.SHELL_CATEGORY_BULLET
            ? b.WeType.AccuracyWalk * (accuracy / 100)
            : accuracy + b.WeType.AccuracyWalk;
    }

    private static void leaveBuilding(Battle battle, Bullet b, Building bu)
    {
        b.X = bu.X;
        b.Y = bu.Y;
        Offset center = CheckAndCalc.buildingCenter(bu);
        // The offset leads from the building's own cell to its centre, so that X * 100 + Dx gives
        // back center.X exactly. The height below is still that of its own cell.
        b.Dx = center.X - bu.X * 100;
        b.Dy = center.Y - bu.Y * 100;
        b.Alliance = bu.Alliance;
        b.Subj = bu;
        b.Side = bu.Side;
        b.InitH = battle.Map.Cells[bu.Y][bu.X].Height;
        b.SkillBonus = bu.Side.SkillBuildings;
    }

    /// <summary>The point to aim at; also sets its height.</summary>
    private static Offset aimAt(Battle battle, Bullet b, Dynamic obj)
    {
        BattleMap map = battle.Map;
        // Units are aimed at where they stand now; setBulletVelocity adds the lead later. The side
        // of the bullet must be known by this point for the missile check.
        switch (obj)
        {
            case Unit target:
                b.TargetH = UnitAct.calcUnitAltitude(battle, target);
                return new Offset(target.XLogic, target.YLogic);
            case EmptyTarget ground:
                // A ground target may lie off the map. Its height is then 0, which keeps the index
                // within Cells.
                bool onMap = ground.X >= 0 && ground.Y >= 0 && ground.X < map.MapW && ground.Y < map.MapH;
                b.TargetH = onMap ? map.Cells[ground.Y][ground.X].Height : 0;
                // A missile at ground that fails the check is launched all the same, but marked as
                // missed; act then ends it halfway without an impact.
                b.Missed = b.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE
                    && !SideAct.validateNuclearTargeting(battle, b.Side, ground.X, ground.Y);
                // Holds the aim between the centres of the outermost cells: on a map 50 cells
                // wide, X stays within 0 to 4900.
                return new Offset(
                    CheckAndCalc.putInConstraints(ground.X * 100 + ground.Dx, 0, map.MapW * 100 - 100),
                    CheckAndCalc.putInConstraints(ground.Y * 100 + ground.Dy, 0, map.MapH * 100 - 100));
            case Wall wall:
                b.TargetH = map.Cells[wall.Y][wall.X].Height;
                return new Offset(wall.X * 100, wall.Y * 100);
            case Building target:
                b.TargetH = map.Cells[target.Y][target.X].Height;
                return CheckAndCalc.buildingCenter(target);
            default:
                return default;
        }
    }

    /// <summary>
    /// A distance and time of 0 mean not yet measured. Whichever step needs them first fills them
    /// in, and setCourse takes a time of 0 as the sign to measure for itself.
    /// </summary>
    private static void setBulletVelocity(Battle battle, Bullet b, Unit target, Offset aim, int accuracy)
    {
        WeaponType weType = b.WeType;
        bool isBullet = b.Category == WeaponType.SHELL_CATEGORY_BULLET;
        int dh = IntMath.Abs(b.InitH - b.TargetH);
        int distance = 0;
        int time = 0;
        Offset lead = default;
        if (target is { Moving: true })
        {
            if (isBullet)
            {
                // At a SpeedCurr of 20 the chance stays whole, at 0 it falls to AccuracyDynamic
                // percent. With AccuracyDynamic 60 and a speed of 10 the factor is 100 - 10 * 40 /
                // 20 = 80.
                accuracy = (100 - (20 - target.SpeedCurr) * (100 - weType.AccuracyDynamic) / 20) * (accuracy / 100);
            }

            if (!isGuided(b) && !(isBullet && battle.SyncRepairOpen))
            {
                // The flight time is measured to the target's present place, and the lead is how
                // far the target gets in that time. It isn't refined for the changed distance to
                // the new point.
                distance = distanceOf(battle, aim.X - b.InitX, aim.Y - b.InitY, dh);
                time = flightTime(weType, distance);
                lead = UnitAct.calcMove(battle, target, time);
            }
        }

        if (isBullet)
        {
            // Only the view reads where a bullet flies to.
            b.TargetX = aim.X + lead.X;
            b.TargetY = aim.Y + lead.Y;
            if (target != null && sizeOf(target) < ALWAYS_HIT_SIZE)
            {
                rollHit(battle, b, target, aim, dh, accuracy, ref distance, ref time);
            }
        }
        else
        {
            // A bullet's end point takes the whole lead, other shots AccuracyDynamic percent of
            // it: a lead of 80 at 50 percent moves the aim by 40.
            aim = new Offset(aim.X + lead.X * weType.AccuracyDynamic / 100, aim.Y + lead.Y * weType.AccuracyDynamic / 100);
            if (!isGuided(b) && b.Category is not (WeaponType.SHELL_CATEGORY_FIRE or WeaponType.SHELL_CATEGORY_PSIONIC))
            {
                aim = scatter(battle, b, aim, dh, accuracy, ref distance, ref time);
            }
        }

        setCourse(battle, b, target, aim, dh, distance, time);
    }

    /// <summary>The chance falls evenly from certainty at the muzzle to the weapon's accuracy at its full range.</summary>
    private static void rollHit(Battle battle, Bullet b, Unit target, Offset aim, int dh, int accuracy, ref int distance, ref int time)
    {
        // A jumping unit evades the bullet without a roll. Distance and time may still be 0 here,
        // which setCourse allows for.
        if ((target.Flag & Unit.FLAG_JUMP) != 0)
        {
            b.Missed = true;
            return;
        }

        distance = distanceOf(battle, aim.X - b.InitX, aim.Y - b.InitY, dh);
        time = flightTime(b.WeType, distance);
        // With an accuracy of 600000 at half of DistanceOriginal, 1000000 - 200000 leaves 800000,
        // a chance of 80; rolls from 80 to 99 then miss.
        int chance = (1000000 - IntMath.Div(distance * (1000000 - accuracy), b.WeType.DistanceOriginal)) / 10000;
        b.Missed = CheckAndCalc.getRandomInt(battle) % 100 >= chance;
    }

    /// <summary>
    /// Distance and time are those to the aim before it is shifted, so a scattered shot keeps the
    /// flight time of the intended point.
    /// </summary>
    private static Offset scatter(Battle battle, Bullet b, Offset aim, int dh, int accuracy, ref int distance, ref int time)
    {
        if (time == 0)
        {
            distance = distanceOf(battle, aim.X - b.InitX, aim.Y - b.InitY, dh);
            time = flightTime(b.WeType, distance);
        }

        // The spread grows with the distance: 40 at a distance of 1500 gives 60. That of a nuclear
        // missile is the same at every distance.
        int spread = b.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE ? accuracy : accuracy * distance / 1000;
        if (spread <= 0)
        {
            return aim;
        }

        // For a spread of 60 the remainder lies between 0 and 120, so the shift lies between -60
        // and 60 on each axis.
        int x = CheckAndCalc.getRandomInt(battle) % (2 * spread + 1) - spread;
        int y = CheckAndCalc.getRandomInt(battle) % (2 * spread + 1) - spread;
        return new Offset(aim.X + x, aim.Y + y);
    }

    private static void setCourse(Battle battle, Bullet b, Unit target, Offset aim, int dh, int distance, int time)
    {
        WeaponType weType = b.WeType;
        if (time == 0)
        {
            distance = distanceOf(battle, aim.X - b.InitX, aim.Y - b.InitY, dh);
        }

        b.Orient = CheckAndCalc.calcOrient(battle.MiscData, aim.X - b.InitX, aim.Y - b.InitY);
        // The aim for a target that is too near is moved out along the same direction to
        // DistanceMin, which is why Orient is computed first.
        if (distance < weType.DistanceMin)
        {
            distance = weType.DistanceMin;
            Offset way = CheckAndCalc.calcVector(battle.MiscData, distance, b.Orient);
            aim = new Offset(b.InitX + way.X, b.InitY + way.Y);
        }

        if (b.Category == WeaponType.SHELL_CATEGORY_FIRE)
        {
            burn(battle, b);
            return;
        }

        if (b.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE)
        {
            time = b.Side.NuclearFlightTime;
        }
        else if (time == 0)
        {
            time = flightTime(weType, distance);
        }

        b.VelX = IntMath.Div(aim.X - b.InitX, time);
        b.VelY = IntMath.Div(aim.Y - b.InitY, time);
        b.Duration = (short)time;
        if (b.Category != WeaponType.SHELL_CATEGORY_BULLET)
        {
            b.TargetX = aim.X;
            b.TargetY = aim.Y;
        }
        else if (b.Missed && Unit.isInAir(b.Occupation))
        {
            // Duration and velocity keep the time to the aircraft; DurationLong and Tick take this
            // one, so the miss is settled on the later or earlier tick it gives.
            time = MISSED_AIRCRAFT_TICKS;
        }

        b.DurationLong = (short)time;
        // The cast keeps the low 8 bits: tick 250 plus 10 is 260 and becomes 4. fliesOn cuts
        // GlobalTick the same way before comparing, so the two types must stay alike.
        b.Tick = (sbyte)(battle.GlobalTick + time);
        // With no unit to follow, or less than two ticks to go, there is nothing left to steer.
        // Otherwise guide sets this near the end of a leg.
        b.OnTarget = target == null || time < 2;
    }

    /// <summary>A flame burns along the same way however far the target is.</summary>
    private static void burn(Battle battle, Bullet b)
    {
        Offset velocity = CheckAndCalc.calcVector(battle.MiscData, b.WeType.Velocity, b.Orient);
        b.VelX = velocity.X;
        b.VelY = velocity.Y;
        // The end point is the flame's full reach, one velocity step per tick; the aim counts
        // through Orient alone.
        b.TargetX = b.InitX + WeaponType.FIRE_TICK_LENGTH * velocity.X;
        b.TargetY = b.InitY + WeaponType.FIRE_TICK_LENGTH * velocity.Y;
        b.Duration = WeaponType.FIRE_TICK_LENGTH;
        b.Tick = (sbyte)(battle.GlobalTick + WeaponType.FIRE_TICK_LENGTH);
        b.ExplosionRadius = b.WeType.ExplosionRadius;
    }

    /// <summary>Most shots are meant for their target; shells strike the building or wall on which they fall.</summary>
    private static void takeTarget(Battle battle, Bullet b, Weapon weapon, Dynamic obj)
    {
        bool isShell = b.Category is WeaponType.SHELL_CATEGORY_BALL or WeaponType.SHELL_CATEGORY_ROCKET
            && b.Type != WeaponType.SHELL_TYPE_NUCLEAR_MISSILE;
        bool isDirect = isGuided(b) || b.Category is WeaponType.SHELL_CATEGORY_BULLET
            or WeaponType.SHELL_CATEGORY_MELEE or WeaponType.SHELL_CATEGORY_RAY;
        if (isDirect || (b.Occupation == Unit.OCCUPATION_AIR_HELICOPTER))
        {
            b.Obj = obj;
            // Kept beside the reference so that strike can compare it with the id the object bears
            // on arrival.
            b.ObjId = weapon.ObjId;
        }
        else if (isShell && !Unit.isInAir(b.Occupation))
        {
            BattleMap map = battle.Map;
            // Adding 50 first finds the cell with the nearest centre: 1249 lies in cell 12, 1250
            // in cell 13.
            int x = (b.TargetX + 50) / 100;
            int y = (b.TargetY + 50) / 100;
            if (x >= 0 && y >= 0 && x < map.MapW && y < map.MapH && map.Cells[y][x].Dynamic is IBuilding)
            {
                b.Obj = map.Cells[y][x].Dynamic;
                b.ObjId = b.Obj.Id;
                // The remainder is taken before the bit test, so this looks at the last decimal
                // digit of Type: 2, 3, 6 and 7 skip the collider and keep their full flight.
                if ((b.Type % 10 & 2) == 0)
                {
                    findColliderIntersection(battle, b, b.Obj);
                }
            }
        }
    }

    /// <summary>
    /// Units count under their armour type, buildings under 3, walls and ground under 4, so
    /// ShotsMade must reach index 4.
    /// </summary>
    private static int armorIndex(Dynamic obj) => obj switch
    {
        Unit un => un.stateType().ArmorType,
        Building => 3,
        _ => 4,
    };

    /// <summary>Ends the flight at the first edge of a building or wall that it crosses.</summary>
    private static void findColliderIntersection(Battle battle, Bullet b, Dynamic dyn)
    {
        // Anything but a Building is cast to Wall, so callers may pass these two types and no
        // other.
        Coordinate[] collider = dyn is Building bu ? bu.Collider : ((Wall)dyn).Collider;
        int part = 1000;
        for (int i = 0; i < 4; i++)
        {
            Coordinate from = collider[i];
            // The mask leads from corner 3 back to corner 0 and closes the outline. The smallest
            // result over the four edges is the crossing nearest the start.
            Coordinate to = collider[(i + 1) & 3];
            part = Math.Min(part, findSegmentsIntersection(b.InitX, b.InitY, b.TargetX, b.TargetY, from.X, from.Y, to.X, to.Y));
        }

        if (part >= 1000)
        {
            return;
        }

        // A part of 750 on a way of 800 leaves 600. Duration, Tick and velocity are then redone
        // together, since fly and act would otherwise disagree about the arrival.
        int dx = part * (b.TargetX - b.InitX) / 1000;
        int dy = part * (b.TargetY - b.InitY) / 1000;
        int time = flightTime(b.WeType, distanceOf(battle, dx, dy, b.TargetH - b.InitH));
        b.TargetX = b.InitX + dx;
        b.TargetY = b.InitY + dy;
        b.Duration = (short)time;
        b.Tick = (sbyte)(battle.GlobalTick + time);
        b.VelX = IntMath.Div(dx, time);
        b.VelY = IntMath.Div(dy, time);
        // Makes damageCells count this object at distance 0, even if the point on its edge rounds
        // into a neighbouring cell.
        b.TargetPreciseHit = true;
    }

    /// <summary>Where the first segment crosses the second, in thousandths of the first; 1000 when it doesn't.</summary>
    internal static int findSegmentsIntersection(int x1, int y1, int x2, int y2, int x3, int y3, int x4, int y4)
    {
        // Zero when the segments are parallel or one has no length.
        int den = (x1 - x2) * (y4 - y3) - (y1 - y2) * (x4 - x3);
        if (den == 0)
        {
            return 1000;
        }

        int onSecond = IntMath.Div(1000 * ((x1 - x2) * (y1 - y3) - (y1 - y2) * (x1 - x3)), den);
        // From (0,0) to (10,0) against (4,-5) to (4,5), den is -100, onSecond 500 and onFirst 400:
        // they cross after four tenths. Touching an end counts as crossing.
        int onFirst = IntMath.Div(1000 * ((y4 - y3) * (x1 - x3) - (x4 - x3) * (y1 - y3)), den);
        return onSecond is >= 0 and <= 1000 && onFirst is >= 0 and <= 1000 ? onFirst : 1000;
    }

    private static void announce(Battle battle, Bullet b, Unit un, Building bu, Weapon weapon)
    {
        CommandAdd view = battle.CommandAdd;
        bool isNuclear = b.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE;
        if (b.WeType.Visual.FireStyle == 0)
        {
            if (un != null)
            {
                view.addCommandUnitFlare(un, weapon);
            }
            else
            {
                if (isNuclear)
                {
                    view.addCommandBuildingShoot(bu, weapon);
                }

                view.addCommandBuildingFlare(bu, weapon);
                if (isNuclear)
                {
                    view.addCommandBuildingNuclearMissileReady(bu, false);
                }
            }
        }

        if (isNuclear)
        {
            return;
        }

        addCommandBulletCreate(battle, b, weapon);
        // The targeting of a guided shot at a unit is held back; guideSecond sends it and clears
        // the flag. Other shots are announced in full at once.
        if (isGuided(b) && b.Obj is Unit)
        {
            b.NeedingGuidance = true;
        }
        else
        {
            addCommandBulletTargeting(battle, b);
        }
    }
}
