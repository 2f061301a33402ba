/*
 * Checks which unit or building CheckAndCalc picks for a searcher in cell (5, 5). The helpers link
 * enemies of side 2 into bucket 0 of the first alliance's enemy hashes and put them on the map
 * cells, and Find then searches from point (500, 500), one cell being 100 long. xUnit builds the
 * class anew for each case, so no battle is shared between cases.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class SearchTests
{
    private static readonly sbyte[] Priority = [0, 1, 2];

    private readonly Battle battle = TestBattle.Create();

    [Theory]
    [InlineData("near 3 0 false, far 4 0 false", 0, "near")]
    [InlineData("near 1 0 false, far 4 0 false", 200, "far")]
    [InlineData("near 3 0 false, far 4 0 true", 0, "near")]
    [InlineData("moving 3 0 true, standing 4 2 false", 0, "standing")]
    [InlineData("heavy 3 2 false, light 4 0 false", 0, "light")]
    [InlineData("first 3 0 false, second 3 0 false", 0, "first")]
    [InlineData("beyond 9 0 false", 0, "")]
    public void PrefersStandingTargetsThenPriorityThenDistance(string enemies, int minRadius, string best)
    {
        var names = new Dictionary<Unit, string>();
        // Each enemy becomes the head of its bucket, so adding them in reverse leaves the first
        // name in front. That decides the tie of "first" and "second", both 300 away.
        foreach (var enemy in enemies.Split(", ").Reverse())
        {
            var parts = enemy.Split(' ');
            var unit = AddEnemy(5 + int.Parse(parts[1]), 5, sbyte.Parse(parts[2]));
            unit.Moving = bool.Parse(parts[3]);
            names.Add(unit, parts[0]);
        }

        var found = Find(minRadius, false);

        Assert.Equal(best, found == null ? "" : names[found]);
    }

    [Fact]
    public void OverlooksWhatItCannotSeeOrHit()
    {
        AddEnemy(6, 5, 0).Visible[0] = false;
        AddEnemy(6, 6, 0).Life = -1;
        AddEnemy(6, 7, 0).Occupation = Unit.OCCUPATION_AIR_FIGHTER;

        Assert.Null(Find(0, false));
    }

    [Fact]
    public void AnAreaWeaponLooksForACrowdWithoutFriends()
    {
        AddEnemy(5, 9, 0);
        // The friends stand on the map next to the enemy at (5, 9) but in no enemy bucket; with
        // them beside it, the only candidate is refused.
        for (var x = 4; x <= 6; x++)
            Place(TestBattle.AddUnit(battle, 1, TestBattle.CreateType(20, 2), x, 10));
        Assert.Null(Find(0, true));

        AddEnemy(9, 9, 0);
        var crowded = AddEnemy(10, 10, 0);
        // This enemy is the nearest of all but stands alone, while (9, 9) and (10, 10) are
        // neighbours.
        AddEnemy(6, 5, 0);
        Assert.Same(crowded, Find(0, true));
    }

    [Fact]
    public void FindsTheNearestBuildingByItsNearestCell()
    {
        var wide = AddBuilding(8, 5, 6);
        AddBuilding(5, 9, 2);

        // The building covers columns 8 to 13, so its nearest cell is 3 away, and 300 squared is
        // 90000, which the limit still admits. Measured to its middle it would lose to the other
        // one, 400 away.
        Assert.Same(wide, CheckAndCalc.findEnemyBuInHash(battle, 5, 5, 500, 500, 90000, 0, 0, 0, 0, 0, null, 0, 1));
        Assert.Null(CheckAndCalc.findEnemyBuInHash(battle, 5, 5, 500, 500, 89999, 0, 0, 0, 0, 0, null, 0, 1));
    }

    private Unit? Find(int minRadius, bool areaCover) => CheckAndCalc.findEnemyInHash(
        battle, 500, 500, 800 * 800, minRadius * minRadius, Priority, 0, 0, 0, 0, 0, null, 0, 1, areaCover);

    private Unit AddEnemy(int x, int y, sbyte armorType)
    {
        var unit = TestBattle.AddUnit(battle, 2, TestBattle.CreateType(20, 2), x, y);
        // CreateType makes a new type for each unit, so this armour applies to this enemy alone.
        unit.UnType.States[0].ArmorType = armorType;
        var bucket = battle.Alliances[0].HashUnEnemy[0];
        unit.Next[0] = bucket[0];
        bucket[0] = unit;
        Place(unit);
        return unit;
    }

    private Building AddBuilding(int x, int y, int width)
    {
        var building = TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(5, width, 2), x, y);
        var bucket = battle.Alliances[0].HashBuEnemy[0];
        building.Next[0] = bucket[0];
        bucket[0] = building;
        return building;
    }

    private void Place(Unit unit) => battle.Map.Cells[unit.Y][unit.X].Dynamic = unit;
}
