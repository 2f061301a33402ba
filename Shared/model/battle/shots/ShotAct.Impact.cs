/*
 * Applies what a shot or a mine does when it goes off. generateShotImpact chooses between a single
 * victim (strike), a ray with side targets (radiate) and an explosion over an area (explode), and
 * returns the kind of target hit. Area effects gather victims in the shared lists
 * battle.Impacts.Units and Objects; each notes the count on entry and cuts the list back to it
 * afterwards, so an impact set off inside another leaves the outer entries alone. Damage is dealt
 * through UnitAct, BuildingAct and WallAct, while HitId records a direct hit.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class ShotAct
{
    /// <summary>Applies the impact of a shot and returns what it hit, one of <see cref="BulletTargetType"/>.</summary>
    public static sbyte generateShotImpact(Battle battle, Bullet b)
    {
        // The answer when nothing is hit directly; it follows the element the shot was aimed at.
        sbyte nothing = Unit.isInAir(b.Occupation) ? BulletTargetType.AIR : BulletTargetType.TERRITORY;
        // Tested before the switch, so that a single melee blow goes to its one victim and not
        // through the area search for melee weapons.
        if (b.Category == WeaponType.SHELL_CATEGORY_BULLET || b.Type == WeaponType.SHELL_TYPE_MELEE_SINGLE)
        {
            return strike(battle, b, nothing);
        }

        switch (b.Category)
        {
            case WeaponType.SHELL_CATEGORY_PSIONIC:
                // A psionic shot from anything but a unit has no effect.
                if (b.Subj is Unit psionic)
                {
                    UnitAct.psionicCatch(battle, psionic, b.TargetX, b.TargetY, b.WeType.ExplosionRadius);
                }

                return nothing;
            case WeaponType.SHELL_CATEGORY_RAY:
                return radiate(battle, b, nothing);
            case WeaponType.SHELL_CATEGORY_BALL:
            case WeaponType.SHELL_CATEGORY_ROCKET:
            case WeaponType.SHELL_CATEGORY_FIRE:
            case WeaponType.SHELL_CATEGORY_MELEE:
                return explode(battle, b, nothing);
            default:
                return nothing;
        }
    }

    /// <summary>Hits the one target, unless its place has been taken by another object since.</summary>
    private static sbyte strike(Battle battle, Bullet b, sbyte nothing)
    {
        // ObjId was stored at launch, so a different id now means that the reference no longer
        // stands for the object aimed at.
        if (b.Missed || b.Obj == null || b.Obj.Id != b.ObjId || isErased(b.Obj))
        {
            return nothing;
        }

        if (b.Obj is Unit un)
        {
            // isErased has turned away a Life of exactly 0. A unit below zero gets this far, takes
            // no damage, but is still reported as hit.
            if (un.Life > 0)
            {
                UnitAct.generateShotDamage(battle, un, b, 100, false, -1);
            }

            b.HitId = un.Id;
            return targetType(un);
        }

        if (b.Obj is not IBuilding)
        {
            return nothing;
        }

        damageBuilding(battle, b, b.Obj, 100, false);
        b.HitId = b.Obj.Id;
        return BulletTargetType.BUILDING;
    }

    private static sbyte radiate(Battle battle, Bullet b, sbyte result)
    {
        List<DynamicDamage> targets = battle.Impacts.Objects;
        int first = targets.Count;
        searchTarget(battle, b, first);
        // The end is fixed before any damage is dealt, so entries added meanwhile aren't visited.
        // Going by index also matters, since a List that changes during a foreach throws.
        int last = targets.Count;
        for (int i = first; i < last; i++)
        {
            (Dynamic dyn, int dist) = targets[i];
            int perc = calcRayPercentage(b.WeType, dist);
            // Life is checked here again, because damage to an earlier target in the list may have
            // finished off a later one.
            if (dyn is Unit { Life: > 0 } un)
            {
                UnitAct.generateShotDamage(battle, un, b, perc, false, -1);
                if (dist < sizeOf(un))
                {
                    b.HitId = un.Id;
                    // Infantry gets its HitId but leaves the result as it was. The ray's own
                    // target comes last with distance 0, so its HitId and result prevail over
                    // those of side targets.
                    result = un.UnType.Category == UnitType.UNIT_CATEGORY_INFANTRY ? result : targetType(un);
                }
            }
            else if (dyn is IBuilding { Life: > 0 })
            {
                damageBuilding(battle, b, dyn, perc, false);
                // For buildings a direct hit means distance 0, which the ray's own target is
                // entered with.
                if (dist == 0)
                {
                    b.HitId = dyn.Id;
                    result = BulletTargetType.BUILDING;
                }
            }
        }

        targets.RemoveRange(first, targets.Count - first);
        return result;
    }

    /// <summary>
    /// With DECR_TYPE_DISTANCE a radius below 1 gives full damage and spares calcPercentage a
    /// radius of 0. DECR_TYPE_CONST tells the target itself from its neighbours, while other types
    /// give all of them ExplosionDecr.
    /// </summary>
    private static int calcRayPercentage(WeaponType weType, int dist) => weType.Explosion_decr_type switch
    {
        WeaponType.DECR_TYPE_DISTANCE => weType.ExplosionRadius < 1
            ? 100
            : CheckAndCalc.calcPercentage(dist, weType.ExplosionRadius, weType.ExplosionDecr),
        WeaponType.DECR_TYPE_CONST => dist == 0 ? 100 : weType.ExplosionDecr,
        _ => weType.ExplosionDecr,
    };

    /// <summary>Collects what a ray strikes: its own target last, whatever else it finds.</summary>
    private static void searchTarget(Battle battle, Bullet b, int first)
    {
        ImpactTargets impacts = battle.Impacts;
        int radius = b.WeType.ExplosionRadius;
        // Side targets need both a count and a radius; without them the ray strikes its own target
        // alone.
        if (b.WeType.Hit_count_max > 0 && radius > 0)
        {
            // Has to precede the search, as it may move TargetX and TargetY, around which units
            // and cells are looked for.
            centerGuided(battle, b);
            int firstUnit = impacts.Units.Count;
            impacts.addUnits(battle, b.Alliance, (b.TargetX + 50) / 100, (b.TargetY + 50) / 100, radius);
            for (int i = firstUnit; i < impacts.Units.Count; i++)
            {
                Unit un = impacts.Units[i];
                int dist = CheckAndCalc.calcDistance(battle, un.XLogic - b.TargetX, un.YLogic - b.TargetY);
                // addUnits is asked by cell, so the exact distance is tested here. The ray's own
                // target is left out, because it is added at the end and would otherwise be struck
                // twice.
                if (un != b.Obj && dist <= radius && !filterTarget(b, un))
                {
                    impacts.Objects.Add(new DynamicDamage(un, dist));
                }
            }

            // Units serves merely as a scratch list here; the chosen ones are already in Objects.
            impacts.Units.RemoveRange(firstUnit, impacts.Units.Count - firstUnit);
            if (isAtSurface(b))
            {
                var cells = new CellsAround(battle, b.TargetX, b.TargetY, radius);
                while (cells.MoveNext())
                {
                    Dynamic dyn = cells.Current.Dynamic;
                    if (dyn is IBuilding && dyn != b.Obj && !filterTarget(b, dyn) && cells.Distance <= radius)
                    {
                        impacts.add(first, dyn, cells.Distance);
                    }
                }
            }

            // Done before the ray's own target is added, so that one can't be dropped: with a
            // Hit_count_max of 3, up to four objects are struck.
            sortTarget(battle, b.WeType, impacts.Objects, first);
        }

        if (b.Obj is Unit or IBuilding)
        {
            impacts.Objects.Add(new DynamicDamage(b.Obj, 0));
        }
    }

    /// <summary>The filter of a weapon names who is spared.</summary>
    private static bool filterTarget(Bullet b, Dynamic dyn)
    {
        // Side is compared before alliance, so the shooter's own objects count as self and not as
        // friends. Each relation is a bit, and a set bit in the filter spares that group.
        int relation = dyn.Side == b.Side ? WeaponType.TARGET_FILTER_SELF
            : dyn.Alliance == b.Alliance ? WeaponType.TARGET_FILTER_FRIEND
            : WeaponType.TARGET_FILTER_ENEMY;
        return (b.WeType.Hit_target_filter & relation) != 0;
    }

    private static void sortTarget(Battle battle, WeaponType weType, List<DynamicDamage> targets, int first)
    {
        if (weType.Hit_target_sort != WeaponType.TARGET_SORT_RANDOM)
        {
            return;
        }

        while (targets.Count - first > weType.Hit_count_max)
        {
            // Removes one random entry at a time: five targets with a limit of 3 take two draws,
            // out of five and then out of four. Entries before first belong to others and stay
            // untouched.
            targets.RemoveAt(first + CheckAndCalc.getRandomInt(battle) % (targets.Count - first));
        }
    }

    private static sbyte explode(Battle battle, Bullet b, sbyte result)
    {
        // Moves the target point, so it must run before x and y are read from it.
        if (isGuided(b))
        {
            centerGuided(battle, b);
        }

        bool isMelee = b.Category == WeaponType.SHELL_CATEGORY_MELEE;
        int x = b.TargetX;
        int y = b.TargetY;
        // A melee blow spreads from the attacker, a flame burns around its present place, and
        // other shots burst at their target point.
        if (isMelee)
        {
            x = b.InitX;
            y = b.InitY;
        }
        else if (b.Category == WeaponType.SHELL_CATEGORY_FIRE)
        {
            x = b.X * 100 + b.Dx;
            y = b.Y * 100 + b.Dy;
        }

        List<Unit> units = battle.Impacts.Units;
        int first = units.Count;
        battle.Impacts.addUnits(battle, b.Alliance, (x + 50) / 100, (y + 50) / 100, b.WeType.ExplosionRadius);
        int last = units.Count;
        for (int i = first; i < last; i++)
        {
            sbyte hit = generateShotImpactUnit(battle, b, units[i], x, y);
            // TERRITORY stands for no direct hit and keeps the earlier result; among several
            // direct hits the last one counts.
            result = hit == BulletTargetType.TERRITORY ? result : hit;
        }

        units.RemoveRange(first, units.Count - first);
        // Shots at something in the air or under water leave buildings alone. A building in the
        // centre cell overrides the unit found above.
        if (isAtSurface(b))
        {
            result = damageCells(battle, b, x, y, result);
        }

        // A nuclear missile is left out because damageCells has already dealt with the mines in
        // its radius.
        if (!isMelee && b.Category != WeaponType.SHELL_CATEGORY_FIRE
            && b.Type != WeaponType.SHELL_TYPE_NUCLEAR_MISSILE && b.Occupation == Unit.OCCUPATION_GROUND)
        {
            damageMineBelow(battle, b, x, y);
        }

        return result;
    }

    /// <summary>A guided shot bursts at its target when it has reached it, else where it is.</summary>
    private static void centerGuided(Battle battle, Bullet b)
    {
        if (!isGuided(b))
        {
            return;
        }

        // Both must hold for an arrival: the right tick and OnTarget. A shot that ran out of life
        // or met the shore early thus bursts at its own place.
        if ((sbyte)battle.GlobalTick != b.Tick || !b.OnTarget)
        {
            b.TargetX = b.X * 100 + b.Dx;
            b.TargetY = b.Y * 100 + b.Dy;
        }
        else if (b.Obj is Unit un && !b.Missed)
        {
            b.TargetX = un.XLogic;
            b.TargetY = un.YLogic;
        }
    }

    /// <summary>The effect of an explosion on one unit; <c>TERRITORY</c> when it didn't stand at the point of impact.</summary>
    private static sbyte generateShotImpactUnit(Battle battle, Bullet b, Unit un, int x, int y)
    {
        int effect = calcOccupationPercentage(battle, b, un);
        bool isFlame = b.Category == WeaponType.SHELL_CATEGORY_FIRE;
        // Only a negative effect spares the unit. An effect of 0 passes, so the unit can still be
        // reported as hit.
        if (effect < 0 || (isFlame && isFireproof(b, un)))
        {
            return BulletTargetType.TERRITORY;
        }

        int radius = b.WeType.ExplosionRadius;
        int dist = CheckAndCalc.calcDistance(battle, un.XLogic - x, un.YLogic - y);
        // Melee blows spare allies and whoever stands outside the sector in front of the attacker.
        bool spared = b.Category == WeaponType.SHELL_CATEGORY_MELEE
            && (un.Alliance == b.Alliance || !isInSector(battle, b, un.XLogic - x, un.YLogic - y));
        if (spared || dist > radius)
        {
            return BulletTargetType.TERRITORY;
        }

        // A burst within the unit's size is a direct hit and counts as distance 0. Beyond that,
        // the distance lowers the damage.
        bool precise = dist < sizeOf(un);
        if (un.Life > 0)
        {
            // The two percentages multiply: an effect of 50 and a falloff of 80 give 40.
            int perc = effect * CheckAndCalc.calcPercentage(precise ? 0 : dist, radius, b.WeType.ExplosionDecr) / 100;
            // The direction leads from the unit to the burst, not the other way round.
            int orient = CheckAndCalc.calcOrient(battle.MiscData, x - un.XLogic, y - un.YLogic);
            if (isFlame)
            {
                b.Damaged[un.Id] = un;
            }

            UnitAct.generateShotDamage(battle, un, b, perc, precise, orient);
        }

        // Reached by dead units too, so a burst on a wreck still returns its type.
        if (!precise)
        {
            return BulletTargetType.TERRITORY;
        }

        b.HitId = un.Id;
        return targetType(un);
    }

    /// <summary>How much of an explosion reaches a unit in its element; -1 when it can't be affected at all.</summary>
    private static int calcOccupationPercentage(Battle battle, Bullet b, Unit un)
    {
        sbyte occupation = CheckAndCalc.getObjOccupation(battle, un);
        // A nuclear missile ignores the element: bombers take half, everything else all of it.
        if (b.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE)
        {
            return occupation == Unit.OCCUPATION_AIR_BOMBER ? 50 : 100;
        }

        if (occupation == b.Occupation)
        {
            return 100;
        }

        bool throughSurface = (occupation == Unit.OCCUPATION_WATER && b.Occupation == Unit.OCCUPATION_SUBWATER)
            || (occupation == Unit.OCCUPATION_SUBWATER && b.Occupation == Unit.OCCUPATION_WATER);
        // Between the surface and the depth of water the share is set by the shooter's side;
        // across other elements nothing gets through.
        return throughSurface ? b.Side.UnderwaterDmg : -1;
    }

    /// <summary>
    /// The or belongs to the type pattern, so the alliance test covers both types: the enemy's burn
    /// like any other unit. Damaged holds units and buildings by id, so ids must not coincide
    /// between the two.
    /// </summary>
    private static bool isFireproof(Bullet b, Unit un) => b.Damaged.ContainsKey(un.Id)
        || (un.Alliance == b.Alliance && un.UnType.Type is UnitType.UNIT_TYPE_FIREBAT or UnitType.UNIT_TYPE_FORTRESS);

    private static bool isInSector(Battle battle, Bullet b, int dx, int dy)
    {
        int range = b.WeType.Melee_range;
        // Melee_range reaches to either side of Orient: 45 at an Orient of 90 covers 45 to 135.
        return CheckAndCalc.isAngleBetween(CheckAndCalc.calcOrient(battle.MiscData, dx, dy), b.Orient - range, b.Orient + range);
    }

    /// <summary>Damages buildings and walls; a nuclear missile also the mines.</summary>
    private static sbyte damageCells(Battle battle, Bullet b, int x, int y, sbyte result)
    {
        ImpactTargets impacts = battle.Impacts;
        List<DynamicDamage> targets = impacts.Objects;
        int first = targets.Count;
        int radius = b.WeType.ExplosionRadius;
        sbyte decr = b.WeType.ExplosionDecr;
        // findColliderIntersection ended this flight on the edge of the object, which is therefore
        // entered at distance 0 whatever cell the burst falls in.
        if (b.TargetPreciseHit)
        {
            targets.Add(new DynamicDamage(b.Obj, 0));
        }

        var cells = new CellsAround(battle, x, y, radius);
        while (cells.MoveNext())
        {
            BattleCell cell = cells.Current;
            if (b.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE && cell.Mine != null && cells.Distance <= radius)
            {
                UnitAct.damageMine(battle, cell.Mine, b, CheckAndCalc.calcPercentage(cells.Distance, radius, decr));
            }

            Dynamic dyn = cell.Dynamic;
            if (dyn is not IBuilding
                || (b.Category == WeaponType.SHELL_CATEGORY_MELEE && !isInSector(battle, b, cells.X * 100 - x, cells.Y * 100 - y))
                || (b.Category == WeaponType.SHELL_CATEGORY_FIRE && b.Damaged.ContainsKey(dyn.Id)))
            {
                continue;
            }

            if (cells.Distance <= radius)
            {
                // Targets are gathered first and damaged after the walk over the cells; first
                // tells add where the entries of this impact begin.
                impacts.add(first, dyn, cells.Distance);
            }

            // Outside the radius test on purpose of the result alone: the building in the centre
            // cell is reported as hit even if its Distance kept it off the list.
            if (cells.IsCenter)
            {
                b.HitId = dyn.Id;
                result = BulletTargetType.BUILDING;
            }
        }

        int last = targets.Count;
        for (int i = first; i < last; i++)
        {
            (Dynamic dyn, int dist) = targets[i];
            // The object is noted for the flame if it still stood when struck, so later steps of
            // the same flame pass it by.
            if (damageBuilding(battle, b, dyn, CheckAndCalc.calcPercentage(dist, radius, decr), dist == 0)
                && b.Category == WeaponType.SHELL_CATEGORY_FIRE)
            {
                b.Damaged[dyn.Id] = dyn;
            }
        }

        targets.RemoveRange(first, targets.Count - first);
        return result;
    }

    private static void damageMineBelow(Battle battle, Bullet b, int x, int y)
    {
        BattleMap map = battle.Map;
        int cellX = (x + 50) / 100;
        int cellY = (y + 50) / 100;
        // Integer division rounds toward zero, so sums from -99 to -1 give cell 0 and are valid
        // indices, while -100 would give -1.
        if (x + 50 < -99 || y + 50 < -99 || cellX >= map.MapW || cellY >= map.MapH)
        {
            return;
        }

        Mine mine = map.Cells[cellY][cellX].Mine;
        if (mine != null)
        {
            UnitAct.damageMine(battle, mine, b, 100);
        }
    }

    /// <summary>The explosion of a mine. The unit that set it off takes all of it.</summary>
    public static void generateMineImpact(Battle battle, Unit detonator, Mine m)
    {
        ImpactTargets impacts = battle.Impacts;
        int x = m.X * 100;
        int y = m.Y * 100;
        int radius = m.Type.ExplosionRadius;
        int first = impacts.Units.Count;
        impacts.addUnits(battle, m.Alliance, m.X, m.Y, radius);
        int last = impacts.Units.Count;
        // The same pattern as for shots: units first, then the list is cut back, then buildings
        // and walls. No alliance is checked in this loop or in the one for buildings.
        for (int i = first; i < last; i++)
        {
            generateMineImpactUnit(battle, m, impacts.Units[i], x, y, detonator);
        }

        impacts.Units.RemoveRange(first, impacts.Units.Count - first);

        first = impacts.Objects.Count;
        var cells = new CellsAround(battle, x, y, radius);
        while (cells.MoveNext())
        {
            if (cells.Current.Dynamic is IBuilding && cells.Distance <= radius)
            {
                impacts.add(first, cells.Current.Dynamic, cells.Distance);
            }
        }

        last = impacts.Objects.Count;
        for (int i = first; i < last; i++)
        {
            (Dynamic dyn, int dist) = impacts.Objects[i];
            // Unlike the unit that set it off, buildings get no exception and take damage
            // according to their distance.
            int perc = CheckAndCalc.calcPercentage(dist, radius, m.Type.ExplosionDecr);
            if (dyn is Wall { Life: > 0 } wall)
            {
                WallAct.generateMineDamage(battle, wall, m, perc);
            }
            else if (dyn is Building { Life: > 0 } bu)
            {
                BuildingAct.generateMineDamage(battle, bu, m, perc);
            }
        }

        impacts.Objects.RemoveRange(first, impacts.Objects.Count - first);
    }

    private static void generateMineImpactUnit(Battle battle, Mine m, Unit un, int x, int y, Unit detonator)
    {
        // The constant is a bit set indexed by occupation, and the shift binds before the mask: a
        // value of 5, for instance, would admit occupations 0 and 2. The detonator has to pass
        // this test too.
        if ((Unit.OCCUPATION_FOR_MINES >> CheckAndCalc.getObjOccupation(battle, un) & 1) == 0 || un.Life <= 0)
        {
            return;
        }

        int radius = m.Type.ExplosionRadius;
        // The detonator counts as standing on the mine, so it is within the radius wherever its
        // exact position lies.
        int dist = un == detonator ? 0 : CheckAndCalc.calcDistance(battle, un.XLogic - x, un.YLogic - y);
        if (dist <= radius)
        {
            int perc = un == detonator ? 100 : CheckAndCalc.calcPercentage(dist, radius, m.Type.ExplosionDecr);
            UnitAct.generateMineDamage(battle, un, m, perc);
        }
    }

    /// <summary>Returns whether the building or wall still stood to be damaged.</summary>
    private static bool damageBuilding(Battle battle, Bullet b, Dynamic dyn, int perc, bool precise)
    {
        // Walls and buildings have separate damage methods, and a Life of 0 or less gives false,
        // which keeps a flame from noting the ruin.
        if (dyn is Wall { Life: > 0 } wall)
        {
            WallAct.generateShotDamage(battle, wall, b, perc, precise);
            return true;
        }

        if (dyn is Building { Life: > 0 } bu)
        {
            BuildingAct.generateShotDamage(battle, bu, b, perc, precise);
            return true;
        }

        return false;
    }

    /// <summary>The shot was aimed at the ground or the water, not at something above or below.</summary>
    private static bool isAtSurface(Bullet b) => b.Occupation is Unit.OCCUPATION_GROUND or Unit.OCCUPATION_WATER;

    /// <summary>
    /// Any category not named here is reported as a ship.
    /// </summary>
    private static sbyte targetType(Unit un) => un.UnType.Category switch
    {
        UnitType.UNIT_CATEGORY_INFANTRY => BulletTargetType.INFANTRY,
        UnitType.UNIT_CATEGORY_VEHICLE => BulletTargetType.VEHICLE,
        UnitType.UNIT_CATEGORY_AIRCRAFT => BulletTargetType.AIRCRAFT,
        _ => BulletTargetType.SHIP,
    };
}
