/*
 * Checks how UnitAct.setVisibility judges whether one alliance sees a unit and which state the
 * player's client is given for it. The constructor puts a unit of side 1 at (10, 10) and gives
 * alliance 1 sight of that cell. A table of cases then changes the battle through small helpers
 * before the judgement is made and compared. A separate fact follows an enemy that is first seen
 * and then covered by a cloud, comparing the stored state with what getVisible answers.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

/// <summary>Whether an enemy sees a unit of the player at (10, 10), and what the player is told.</summary>
public class UnitVisibilityTests
{
    private readonly Battle battle = TestBattle.Create();
    private readonly Unit unit;

    public UnitVisibilityTests()
    {
        unit = Create(1, 10, 10, state => state.Invisible = -1);
        // Fog holds one bit per cell, so this sets bit 10 of entry 10. Without it the unit would
        // go unseen in every case, whatever else was arranged.
        battle.Alliances[1].Fog[0][10] |= 1 << 10;
    }

    /// <summary>
    /// The property is static and has no instance, so each case carries an action that receives the
    /// test object. xUnit builds a new object per case, so changes to the battle don't leak into
    /// the next one.
    /// </summary>
    public static TheoryData<string, Action<UnitVisibilityTests>, bool, int> Cases => new()
    {
        { "on open ground", _ => { }, true, Unit.VISIBLE_TRUE },
        { "where nobody looks", test => test.battle.Alliances[1].Fog[0][10] = 0, false, Unit.VISIBLE_TRUE },
        { "in the forest", test => test.unit.InForest = true, false, Unit.VISIBLE_HIDDEN },
        {
            "shooting from the forest", test => (test.unit.InForest, test.unit.FlagShoot) = (true, 1), true, Unit.VISIBLE_DETECTED
        },
        {
            "in the forest beside an enemy", test =>
            {
                test.unit.InForest = true;
                test.Create(2, 11, 11);
            },
            true, Unit.VISIBLE_DETECTED
        },
        {
            "in the forest beside an enemy's building", test =>
            {
                test.unit.InForest = true;
                TestBattle.AddBuilding(test.battle, 2, TestBattle.CreateBuildingType(4, 2, 2), 11, 11);
            },
            false, Unit.VISIBLE_HIDDEN
        },
        {
            "in the forest under a spotter", test =>
            {
                test.unit.InForest = true;
                // The spotter stands four columns away, just within its OpenAir of 4. The next
                // case puts it at column 15, five away, and the unit stays hidden.
                test.Create(2, 14, 10, state => state.OpenAir = 4);
            },
            true, Unit.VISIBLE_DETECTED
        },
        {
            "in the forest beyond a spotter", test =>
            {
                test.unit.InForest = true;
                test.Create(2, 15, 10, state => state.OpenAir = 4);
            },
            false, Unit.VISIBLE_HIDDEN
        },
        { "camouflaged before a sharp eye", test => test.Camouflage(12), true, Unit.VISIBLE_DETECTED },
        { "camouflaged farther away", test => test.Camouflage(13), false, Unit.VISIBLE_HIDDEN },
        { "in a friendly cloud", test => test.AddFogger(), false, Unit.VISIBLE_HIDDEN },
        {
            "in a friendly cloud beside an enemy", test =>
            {
                test.AddFogger();
                test.Create(2, 9, 9);
            },
            true, Unit.VISIBLE_DETECTED
        },
    };

    [Theory]
    [MemberData(nameof(Cases), DisableDiscoveryEnumeration = true)]
    public void AUnitIsSeen(string where, Action<UnitVisibilityTests> arrange, bool seen, int shown)
    {
        arrange(this);

        // Visibility is worked out from the battle as it stands, so this has to follow the
        // arrangement.
        UnitAct.setVisibility(battle, unit, false);

        Assert.True(seen == unit.Visible[1], where);
        // The unit's own alliance, index 0, keeps seeing it even when the enemy doesn't.
        Assert.Equal((true, shown), (unit.Visible[0], unit.VisibleClient));
    }

    [Fact]
    public void TheViewRemembersAnEnemyThatACloudSwallows()
    {
        var enemy = Create(2, 20, 20);
        battle.Alliances[0].Fog[0][20] |= 1 << 20;
        // The sighting has to come before the cloud, or there would be nothing to remember.
        UnitAct.setVisibility(battle, enemy, false);
        Assert.Equal(Unit.VISIBLE_TRUE, UnitAct.getVisible(battle, enemy));

        battle.Sides[2].ShieldFogRadius = 500;
        battle.Alliances[1].FogGenerators.Add(Create(2, 22, 20));
        battle.FogGenerating = true;
        UnitAct.setVisibility(battle, enemy, false);

        Assert.Equal((false, Unit.VISIBLE_FALSE), (enemy.Visible[0], enemy.VisibleClient));
        // The two answers part here: VisibleClient says the enemy is gone, while getVisible still
        // reports it as hidden.
        Assert.Equal(Unit.VISIBLE_HIDDEN, UnitAct.getVisible(battle, enemy));
    }

    private Unit Create(int side, int x, int y, Action<UnitStateType>? change = null)
    {
        var type = TestBattle.CreateType(UnitType.UNIT_TYPE_VEHICLE, UnitType.UNIT_CATEGORY_VEHICLE);
        type.States[0].Invisible = -1;
        // The caller's change goes in before init, so that init works on the final state values.
        change?.Invoke(type.States[0]);
        type.init();
        return UnitAct.createUnit(battle, null, battle.Sides[side], type, x, y, true, 0, false, 0, null);
    }

    /// <summary>The unit is of class 1; an enemy that finds class 1 two cells away comes to the column.</summary>
    private void Camouflage(int column)
    {
        unit.UnType.States[0].Invisible = 1;
        Create(2, column, 10, state => state.OpenGround = 3);
        // This second enemy is also two cells away, but its OpenGround of 1 is too weak. With the
        // first enemy at column 13 the unit therefore stays hidden.
        Create(2, 10, 12, state => state.OpenGround = 1);
    }

    private void AddFogger()
    {
        // The generator stands three columns from the unit, and the radius of 300 is enough to
        // cover it.
        battle.Sides[1].ShieldFogRadius = 300;
        battle.Alliances[0].FogGenerators.Add(Create(1, 13, 10));
        battle.FogGenerating = true;
    }
}
