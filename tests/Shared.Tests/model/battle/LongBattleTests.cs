/*
 * Covers two cases that need a special set-up: a move order down a very long lane that is blocked
 * near its end, and a battle that is saved and read back. The first builds its own map of 220
 * columns, because the open field of Front is just 48 wide. The second takes a Front and sends it
 * through OrderGround.Restore.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.model.battle;

/// <summary>What only long ways and restored missions show.</summary>
public class LongBattleTests
{
    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    [Fact]
    public void APathEndsWhereItIsFull()
    {
        // Four rows: rock, two open ones and rock. Replacing one character by A or B keeps the row
        // at 220, as every row must be equally long.
        string rock = new('#', 220), open = "#" + new string('.', 218) + "#";
        var battle = Content.CreateBattle(
            new BattleSetup { Map = "lane", Seats = [new(1, 0), new(2, 1)] }, new MapPlan("lane", ["Id: 1", "", rock, open.Remove(100, 1).Insert(100, "A"), open.Remove(110, 1).Insert(110, "B"), rock]));
        battle.Gai = ScenarioXml.ParseScript("<gai />");
        battle.init();
        FogAct.clearAllianceFogCompletely(battle, battle.Alliances[0]);
        // These two fill both open rows at column 205, so the target at 215 cannot be reached; the
        // rifleman still has to set out from column 5.
        Create(32, 205, 1);
        Create(32, 205, 2);
        var rifleman = Create(30, 5, 1);

        new AICommUnitsMove { SideId = 1, Units = [rifleman.Id], X = 215, Y = 1, AutoSiege = 1 }.execute(battle);
        for (var tick = 0; tick < 30; tick++)
            BattleAct.process(battle);

        Assert.True(rifleman.X > 5);

        Unit Create(int type, int x, int y) => UnitAct.createUnit(
            battle, null, battle.Sides[1], BattleAct.getEntity(battle, battle.Sides[1].UnTypes, type, battle.Sides[1]), x, y, false, 0, false, -1, null);
    }

    [Fact]
    public void ARestoredMissionKnowsItsIdealObjectives()
    {
        var front = new Front();
        var side = front.Battle.Sides[1];
        // The two lists hold the same id with different states, so mixing them up on restoring
        // would show.
        side.Objectives = [new BattleObjective { Id = 1, State = BattleObjective.STATE_OPEN }];
        side.ObjectivesIdeal = [new BattleObjective { Id = 1, State = BattleObjective.STATE_ACHIEVED }];

        var restored = OrderGround.Restore(front.Battle).Sides[1];

        Assert.Equal((BattleObjective.STATE_OPEN, BattleObjective.STATE_ACHIEVED), (restored.Objectives[0].State, restored.ObjectivesIdeal[0].State));
    }
}
