/*
 * Pins the digest that BattleAct computes over a battle and shows that it exposes a client whose
 * state has drifted. CreateArmies builds the same small battle for both tests, so differing
 * figures come only from what a test changes itself.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class DigestTests
{
    [Fact]
    public void AllClientsMakeTheSameDigest()
    {
        var battle = CreateArmies();
        battle.Sides[1].Gold = 1234;
        battle.Sides[2].SyncTestCRC = -7;
        // An extreme value in the dark layer puts overflow and sign handling into the pinned
        // figures too.
        battle.Alliances[1].Dark[1][3] = int.MinValue;

        BattleAct.calcCRCNew(battle);

        Assert.Equal((-344189256, 364697753), (battle.CrcLast.CrcEconomic, battle.CrcLast.CrcTactic));
    }

    [Fact]
    public void AChangedLifeIsFoundAtTheNextDigest()
    {
        var digests = new int[2][];
        for (var i = 0; i < 2; i++)
        {
            var battle = CreateArmies();
            battle.OwnSide = battle.SidesOrdered[i];
            var made = new List<int>();
            while (battle.GlobalTick < 180)
            {
                // Only the second run is altered, at tick 120: the digests made before it agree,
                // the third differs.
                if (i == 1 && battle.GlobalTick == 120)
                    battle.Sides[2].Units[0].Life = 50;
                BattleAct.process(battle);
                if (BattleAct.tryInitCRC(battle) is { } order)
                {
                    // process has already advanced GlobalTick, so the digest belongs to the tick
                    // before.
                    Assert.Equal(battle.GlobalTick - 1, order.Tick);
                    made.Add(order.CrcTactic);
                }
            }

            digests[i] = [.. made];
        }

        Assert.Equal([true, true, false], digests[0].Zip(digests[1], (a, b) => a == b));
    }

    private static Battle CreateArmies()
    {
        var battle = TestBattle.Create();
        var soldier = TestBattle.CreateType(UnitType.UNIT_TYPE_INFANTRY, UnitType.UNIT_CATEGORY_INFANTRY, new UnitStateType { Speed = 5, Regen = 1 });
        TestBattle.AddUnit(battle, 1, soldier, 3, 4);
        TestBattle.AddUnit(battle, 2, soldier, 33, 30);
        TestBattle.AddBuilding(battle, 2, TestBattle.CreateBuildingType(BuildingType.BU_TYPE_HQ, 3, 3), 20, 10).Life = 70_000;
        return battle;
    }
}
