/*
 * Checks the damage calculation for one hit, changing a single circumstance at a time. The
 * constructor sets up a shooter, a victim of the other side and a bullet that does 100 to light
 * armour. Each case then changes these objects through an action and compares Hit, which
 * calculates anew whenever it is read. The test framework creates a new instance for each case, so
 * changes do not carry over.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class DamageTests
{
    private readonly Battle battle = TestBattle.Create();
    private readonly Unit shooter;
    private readonly Unit victim;
    private readonly Bullet bullet;

    public DamageTests()
    {
        // Each unit gets a type of its own, so changing the victim's armour or category leaves the
        // shooter's as it was.
        shooter = TestBattle.AddUnit(battle, 1, TestBattle.CreateType(20, UnitType.UNIT_CATEGORY_VEHICLE), 5, 5);
        victim = TestBattle.AddUnit(battle, 2, TestBattle.CreateType(20, UnitType.UNIT_CATEGORY_VEHICLE), 6, 5);
        bullet = new Bullet
        {
            Subj = shooter,
            Side = shooter.Side,
            Alliance = shooter.Alliance,
            WeType = new WeaponType { Type = 20, DamageLight = 100, DamageMedium = 200, DamageHeavy = 400 },
        };
    }

    private int Hit => CheckAndCalc.calcBasicDamage(battle, bullet, null, victim, null, null, 100);

    /// <summary>
    /// The numbers are percentages of the plain 100. Skill and flags multiply, 100 * 1.1 * 1.1 =
    /// 121, rather than add up to 120. A modifier is looked up by category, so a list too short for
    /// it changes nothing. ShieldFogBonus lowers the damage on the victim's side and raises it on
    /// the shooter's. The nuclear missile of the victim's own alliance gives 150, so it is not
    /// halved as friendly fire. Armour of 30000 still lets 1 through.
    /// </summary>
    public static TheoryData<string, Action<DamageTests>, int> Cases => new()
    {
        { "plain", _ => { }, 100 },
        { "heavy armour", t => t.State.ArmorType = UnitType.ARMOR_TYPE_HEAVY, 400 },
        { "armour", t => t.State.Armor = 50, 50 },
        { "armour bonus", t => t.State.ArmorBonus = 20, 80 },
        { "guided", t => (t.bullet.WeType.Guided, t.bullet.WeType.AccuracyStatic) = (1, 70), 70 },
        { "friendly fire", t => t.bullet.Alliance = 1, 50 },
        { "modifier of the category", t => t.bullet.WeType.DmgUnModificator = [0, 30], 130 },
        { "no modifier for the category", t => t.bullet.WeType.DmgUnModificator = [30], 100 },
        { "shield", t => (t.victim.ShieldUntilTick, t.victim.Side.ShieldFogBonus) = (0, 20), 80 },
        { "buff", t => (t.shooter.BuffUntilTick, t.shooter.Side.ShieldFogBonus) = (0, 20), 120 },
        { "skill and flags", t => (t.bullet.SkillBonus, t.bullet.FlagAttackBonus) = (10, 10), 121 },
        { "own nuclear missile", t => (t.bullet.WeType.Type, t.bullet.Alliance, t.battle.NuclearBonus1) = (27, 1, 50), 150 },
        { "aircraft against cover", t => (t.shooter.UnType.Category, t.victim.Side.BoostAviaDecr) = (3, 25), 75 },
        { "anti-air boost", t => (t.victim.UnType.Category, t.shooter.Side.BoostAntiaviaInc) = (3, 25), 125 },
        { "rush of both", t => t.Rush(50, 100), 125 },
        { "never nothing", t => t.State.Armor = 30000, 1 },
    };

    private UnitStateType State => victim.UnType.States[0];

    [Theory]
    [MemberData(nameof(Cases))]
    public void AHitDoesWhatIsLeftOfItsDamage(string name, Action<DamageTests> change, int damage)
    {
        change(this);

        // The name is compared along with the damage so that a failure shows which case it was.
        Assert.Equal((name, damage), (name, Hit));
    }

    /// <summary>
    /// The same armour of 50 lets 50 through when the building is active, 80 while it is being
    /// built, and 66 for weapon type 27.
    /// </summary>
    [Theory]
    [InlineData(Building.STATE_ACTIVE, 20, 50)]
    [InlineData(Building.STATE_BUILDING, 20, 80)]
    [InlineData(Building.STATE_ACTIVE, 27, 66)]
    public void ABuildingIsSofterWhileItIsBuilt(sbyte state, short weapon, int damage)
    {
        var type = TestBattle.CreateBuildingType(5, 2, 2);
        type.Levels[0].Armor = 50;
        var building = TestBattle.AddBuilding(battle, 2, type, 10, 10);
        building.State = state;
        bullet.WeType.Type = weapon;

        Assert.Equal(damage, CheckAndCalc.calcBasicDamage(battle, bullet, null, null, building, null, 100));
    }

    [Fact]
    public void AMineHurtsItsOwnersHalf()
    {
        // The mine has the victim's alliance, so its 300 are halved. It takes the place of the
        // bullet, which is null here.
        var mine = new Mine { Alliance = 1, Type = new MineType { DamageLight = 300 } };

        Assert.Equal(150, CheckAndCalc.calcBasicDamage(battle, null, mine, victim, null, null, 100));
    }

    /// <summary>
    /// Both units are halfway through the rush, at tick 50 of 100, but with different percentages:
    /// the victim counts in full, the shooter at a quarter.
    /// </summary>
    private void Rush(int defence, int attack)
    {
        battle.Rush = new BattleRushInfo { TickMax = 100, DefenceDecr = defence, AttackDecr = attack };
        (victim.RushTick, victim.RushDecrPerc) = (50, 100);
        (shooter.RushTick, shooter.RushDecrPerc) = (50, 25);
    }
}
