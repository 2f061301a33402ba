/*
 * Computes what a hit by a shot or a mine does to one unit, building or wall. calcBasicDamage
 * first gathers the victim's armour and percentages in a Victim, then takes the base damage for
 * its armour type, changes it step by step, and leaves armour and distance to
 * calcDamageThroughArmorAndPercentage. The percentages of a Victim start at zero, which changes
 * nothing, so each kind of victim sets only those that concern it.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class CheckAndCalc
{
    private const int NuclearBuildingArmorDivider = 2;

    /// <summary>The percentage of an explosion that is left at a distance: 100 at its centre, decr at its rim.</summary>
    public static int calcPercentage(int dist, int radius, sbyte decr) =>
        100 - IntMath.Div(100 * dist, radius) * (100 - decr) / 100;

    /// <summary>
    /// The damage of one hit by the bullet, or without one by the mine, on the one victim given;
    /// never below 1. It may renew the rush protection of shooter and victim.
    /// </summary>
    public static int calcBasicDamage(Battle battle, Bullet b, Mine m, Unit un, Building bu, Wall w, int perc)
    {
        // Null for a mine, a nuclear missile or an attacker that is no unit; the effects of
        // aircraft, rush and buff on the shooter's part then drop out.
        var shooter = b?.calcSubj() as Unit;
        bool byAir = shooter != null && shooter.UnType.Category == UnitType.UNIT_CATEGORY_AIRCRAFT;
        bool rush = !battle.Pve && battle.Rush != null && battle.GlobalTick < battle.Rush.TickMax;

        // The first victim that is not null counts, in the order unit, building, wall; w is needed
        // only when the other two are null.
        Victim victim = un != null ? unitVictim(battle, b, un, byAir, rush)
            : bu != null ? buildingVictim(b, bu, byAir)
            : wallVictim(w, byAir);

        int r;
        int alliance;
        if (b == null)
        {
            r = byArmor(victim.ArmorType, m.Type.DamageLight, m.Type.DamageMedium, m.Type.DamageHeavy);
            alliance = m.Alliance;
        }
        else
        {
            r = shotDamage(b, victim);
            alliance = b.Alliance;
            if (b.WeType.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE)
            {
                // No victim's alliance index equals -1, so a nuclear missile is never reduced as
                // friendly fire.
                alliance = -1;
                r = percent(r, b.Side.Id is 1 or 3 ? battle.NuclearBonus1 : battle.NuclearBonus2);
                if (bu != null)
                {
                    // Changes only the local Victim, not the building's level type. Whole numbers
                    // round down: 75 becomes 37.
                    victim.Armor /= NuclearBuildingArmorDivider;
                }
            }

            if (rush && shooter != null)
            {
                // The shooter's rush loss and the victim's share are summed before they are
                // applied once: -30 and 20 make -10, which turns 200 into 180.
                victim.Rush -= battle.Rush.AttackDecr * rushProtection(battle, shooter) / 100;
            }
        }

        if (alliance == victim.Alliance)
        {
            r = r * Battle.FRIENDLY_FIRE / 100;
        }

        if (victim.ArmorBonus > 0)
        {
            r = percent(r, -victim.ArmorBonus);
        }

        if (victim.Protection > 0)
        {
            r = percent(r, -victim.Protection);
        }

        r = percent(r, victim.Rush);
        r = percent(r, victim.Air);
        // In a Pve battle, buildings of the side named in battle.Info take this extra change.
        if (bu != null && battle.Pve && bu.Side.Id == battle.Info.Side)
        {
            r = percent(r, Battle.GAI_BUILDING_DAMAGE_BONUS);
        }

        // The buff still counts in the tick at which it ends. The same side bonus protects
        // shielded units in unitVictim.
        if (shooter != null && shooter.BuffUntilTick >= battle.GlobalTick && b.Side.ShieldFogBonus >= 1)
        {
            r = percent(r, b.Side.ShieldFogBonus);
        }

        return calcDamageThroughArmorAndPercentage(r, victim.Armor, perc);
    }

    public static int calcDamageThroughArmorAndPercentage(int damage, int armor, int perc)
    {
        // Without armour the coefficient cancels out: damage 50 at 60 percent gives x = 3000 and a
        // result of 30.
        int x = perc * IntMath.Div(Battle.ARMOR_COEFF * damage, armor + Battle.ARMOR_COEFF);
        // Values from 100 to 199 would give 1 anyway; the bound also lifts smaller and negative
        // ones to 1.
        return x < 200 ? 1 : x / 100;
    }

    /// <summary>
    /// Each call drops the fraction, so the order and number of calls matter: 33 raised by 10
    /// percent twice gives 36 and then 39, not 39.93.
    /// </summary>
    private static int percent(int r, int change) => r * (100 + change) / 100;

    private static int byArmor(sbyte armorType, int light, int medium, int heavy) => armorType switch
    {
        UnitType.ARMOR_TYPE_LIGHT => light,
        UnitType.ARMOR_TYPE_MEDIUM => medium,
        _ => heavy,
    };

    private static int shotDamage(Bullet b, in Victim victim)
    {
        WeaponType type = b.WeType;
        int r = byArmor(victim.ArmorType, type.DamageLight, type.DamageMedium, type.DamageHeavy);
        if (type.Guided != 0)
        {
            // A guided weapon has its accuracy worked into the damage: 80 turns 50 into 40.
            r = r * type.AccuracyStatic / 100;
        }

        if (b.Lowing > 0)
        {
            r = percent(r, -b.Lowing);
        }

        if (b.SkillBonus > 0)
        {
            r = percent(r, b.SkillBonus);
        }

        if (b.FlagAttackBonus > 0)
        {
            r = percent(r, b.FlagAttackBonus);
        }

        if (b.Side.LoserAttackBonus > 0)
        {
            r = percent(r, b.Side.LoserAttackBonus);
        }

        // Applied only here, so the victim's category has no effect on mine damage.
        return percent(r, victim.TypeChange);
    }

    private static Victim unitVictim(Battle battle, Bullet b, Unit un, bool byAir, bool rush)
    {
        UnitStateType state = un.stateType();
        sbyte category = un.UnType.Category;
        var victim = new Victim(un, state.Armor, state.ArmorBonus, state.ArmorType)
        {
            Protection = un.ShieldUntilTick >= battle.GlobalTick ? un.Side.ShieldFogBonus : 0,
            Rush = rush ? battle.Rush.DefenceDecr * rushProtection(battle, un) / 100 : 0,
            Air = airBonus(un, byAir),
            TypeChange = typeChange(b?.WeType.DmgUnModificator, category),
        };
        // Meant for hostile fire on aircraft only. It adds to the victim's own reduction: -20 and
        // 30 leave 10.
        if (b != null && b.Side.BoostAntiaviaInc > 0 && category == UnitType.UNIT_CATEGORY_AIRCRAFT && b.Alliance != un.Alliance)
        {
            victim.Air += b.Side.BoostAntiaviaInc;
        }

        return victim;
    }

    private static Victim buildingVictim(Bullet b, Building bu, bool byAir)
    {
        BuildingLevelType level = bu.BuType.Levels[bu.Upg];
        return new Victim(bu, constructedArmor(level, bu.State), level.ArmorBonus, level.ArmorType)
        {
            Protection = bu.Side.SkillBuildings,
            Air = airBonus(bu, byAir),
            TypeChange = typeChange(b?.WeType.DmgBldModificator, bu.BuType.Category),
        };
    }

    private static Victim wallVictim(Wall w, bool byAir)
    {
        // Walls are read at level 0 and get neither Protection nor a TypeChange.
        BuildingLevelType level = w.WallType.Levels[0];
        return new Victim(w, constructedArmor(level, w.State), level.ArmorBonus, level.ArmorType)
        {
            Air = airBonus(w, byAir),
        };
    }

    /// <summary>
    /// An object under construction has only a part of its armour and so takes more damage.
    /// </summary>
    private static int constructedArmor(BuildingLevelType level, sbyte state) =>
        state == Building.STATE_BUILDING ? level.Armor / BuildingType.CONSTR_ARMOR_DIVIDER : level.Armor;

    /// <summary>
    /// Negative, as it lowers the damage: a BoostAviaDecr of 20 gives -20.
    /// </summary>
    private static int airBonus(Dynamic victim, bool byAir) =>
        byAir && victim.Side.BoostAviaDecr > 0 ? -victim.Side.BoostAviaDecr : 0;

    /// <summary>
    /// Categories count from 1, the array from 0. With the changes 10 and -20, category 2 gives -20
    /// and category 3 gives 0, as does a missing array.
    /// </summary>
    private static int typeChange(int[] changes, sbyte category) =>
        changes != null && category >= 1 && category <= changes.Length ? changes[category - 1] : 0;

    private static int rushProtection(Battle battle, Unit un)
    {
        // Renewal must come before the read, or a percentage whose time has run out would still be
        // used.
        if (battle.GlobalTick >= un.RushTick)
        {
            UnitAct.setUnRushDecr(battle, un);
        }

        return un.RushDecrPerc;
    }

    /// <summary>What the victim brings into the damage; changes are in percent.</summary>
    private struct Victim(Dynamic obj, int armor, int armorBonus, sbyte armorType)
    {
        public readonly sbyte Alliance = obj.Alliance;
        public readonly int ArmorBonus = armorBonus;
        public readonly sbyte ArmorType = armorType;
        /// <summary>
        /// Not readonly, because a nuclear hit on a building divides it after the victim has been
        /// gathered.
        /// </summary>
        public int Armor = armor;
        public int Protection;
        public int Rush;
        public int Air;
        public int TypeChange;
    }
}
