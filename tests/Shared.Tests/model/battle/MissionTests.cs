/*
 * Checks the rules by which missions progress: percentages of picked units, timed quests, the flag
 * race, remembered markups and evacuation zones. Each test sets the fields of a small battle from
 * TestBattle directly, calls one BattleAct function and reads the result back from the battle. No
 * test runs the whole battle loop; where time matters, the test advances GlobalTick itself or
 * calls the check twice. xUnit creates the class anew for each case, so the battle is not shared
 * between them.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class MissionTests
{
    private readonly Battle battle = TestBattle.Create();

    /// <summary>
    /// Of four units, 50 percent means two. With one evacuated and three dead that is out of reach,
    /// so the quest fails, while 25 percent is met. With two out and two alive, the specific kind
    /// stays in progress and the fast kind completes.
    /// </summary>
    [Theory]
    [InlineData(QuestCondition.EVACUATE_UNITS_SPECIFIC, 0, 0, 0, Quest.STATE_FAILED)]
    [InlineData(QuestCondition.EVACUATE_UNITS_SPECIFIC, 1, 3, 50, Quest.STATE_FAILED)]
    [InlineData(QuestCondition.EVACUATE_UNITS_SPECIFIC, 1, 3, 25, Quest.STATE_COMPLETE)]
    [InlineData(QuestCondition.EVACUATE_UNITS_SPECIFIC, 2, 0, 50, Quest.STATE_PROGRESS)]
    [InlineData(QuestCondition.EVACUATE_UNITS_FAST, 2, 0, 50, Quest.STATE_COMPLETE)]
    [InlineData(QuestCondition.EVACUATE_UNITS_FAST, 0, 3, 50, Quest.STATE_FAILED)]
    [InlineData(QuestCondition.EVACUATE_UNITS_FAST, 0, 2, 50, Quest.STATE_PROGRESS)]
    [InlineData(QuestCondition.DESTROY_UNITS_SPECIFIC, 0, 0, 0, Quest.STATE_COMPLETE)]
    [InlineData(QuestCondition.DESTROY_UNITS_SPECIFIC, 0, 2, 51, Quest.STATE_PROGRESS)]
    public void PicksAreCountedInPercent(sbyte condition, int evacuated, int dead, int amount, sbyte state)
    {
        var picked = new QuestDynamics();
        // The evacuated come first, then the dead with Life 0, then the living. When both counts
        // are 0 the list stays empty: evacuating nobody fails, destroying nobody completes.
        for (var i = 0; i < 4 && evacuated + dead > 0; i++)
            picked.Units.Add(new Unit { Evacuated = i < evacuated, Life = (short)(i >= evacuated && i < evacuated + dead ? 0 : 10) });

        Assert.Equal(state, BattleAct.checkQuestCondition(battle, null, condition, amount, picked, null, 0, 0, null));
    }

    [Fact]
    public void AQuestWithATimerHasToHoldWithoutABreak()
    {
        var side = battle.Sides[1];
        var flag = new Flag();
        var quest = new Quest { Side = side, Mission = QuestCondition.CAPTURE_FLAGS, Amount = 1, Timer = 10, Counter = new Counter() };
        var completed = -1;
        for (; completed < 0; battle.GlobalTick++)
        {
            // The flag is missing from tick 3 up to and including 9, so the ten ticks start again
            // at 10 and the quest completes at 20. Time held before the gap does not count.
            battle.Alliances[0].Flags = battle.GlobalTick is >= 3 and < 10 ? [] : [flag];
            BattleAct.checkQuest(battle, null, side, quest);
            if (quest.State == Quest.STATE_COMPLETE)
                completed = battle.GlobalTick;
            else
                Assert.Equal(quest.BattleTimer, battle.Timer);
        }

        Assert.Equal(20, completed);
        Assert.Null(battle.Timer);
    }

    /// <summary>
    /// With room left, each side gains its number of flags: 40 and 50 become 43 and 51. When the
    /// sum would pass 100, the gain is taken from the other: 99 and 1 with 0 against 3 flags become
    /// 96 and 4. Equal flags on a full bar change nothing.
    /// </summary>
    [Theory]
    [InlineData(40, 50, 3, 1, 43, 51)]
    [InlineData(60, 38, 3, 1, 62, 38)]
    [InlineData(52, 47, 2, 2, 53, 47)]
    [InlineData(99, 1, 0, 3, 96, 4)]
    [InlineData(60, 40, 2, 2, 60, 40)]
    public void TheRaceForFlagsFillsOneBar(int position1, int position2, int flags1, int flags2, int next1, int next2)
    {
        var bar = new ProgressBarFlags { Amount = 100, Position1 = position1, Position2 = position2 };
        battle.ProgressBarFlags = bar;
        // The entries are null, as just their number matters here.
        battle.Alliances[0].Flags = [.. new Flag[flags1]];
        battle.Alliances[1].Flags = [.. new Flag[flags2]];

        BattleAct.flagProgress(battle);

        Assert.Equal((next1, next2), (bar.Position1, bar.Position2));
    }

    [Fact]
    public void MarkupsAreRememberedWhileTheyAreEntered()
    {
        foreach (var id in new[] { 5, 7, 5 })
            BattleAct.gotoSequenceAdd(battle, id);

        // Takes out the first 5 and keeps the second; removing 9, which was not entered, changes
        // nothing.
        BattleAct.gotoSequenceRemove(battle, 5);
        BattleAct.gotoSequenceRemove(battle, 9);

        // The storage can be longer than what is in use, so GotoSequenceCount marks the end.
        Assert.Equal([7, 5], battle.GotoSequence.Take(battle.GotoSequenceCount));
        // The check is true for an id that is not remembered, false for one that is.
        Assert.False(BattleAct.gotoSequenceCheck(battle, 5));
        Assert.True(BattleAct.gotoSequenceCheck(battle, 9));
    }

    [Fact]
    public void UnitsLeaveTheMapInTheirZone()
    {
        var type = TestBattle.CreateType(UnitType.UNIT_TYPE_INFANTRY, UnitType.UNIT_CATEGORY_INFANTRY);
        var counter = new Counter { BuUn = 6, Type = Counter.TYPE_CATEGORY, Subtype = UnitType.UNIT_CATEGORY_INFANTRY };
        battle.Sides[1].Counters.Add(1, counter);
        var inside = TestBattle.AddUnit(battle, 1, type, 5, 5);
        var outside = TestBattle.AddUnit(battle, 1, type, 7, 5);
        // Width 2 from column 5 covers 5 and 6, so the unit at 7 is outside until it is moved to
        // 6.
        battle.EvacList.Add(new Evacuation { X = 5, Y = 5, W = 2, H = 2, Units = new QuestDynamics { Units = [inside, outside] }, Evacuated = [] });

        BattleAct.checkEvacuation(battle);
        Assert.Equal([true, false], battle.EvacList[0].Evacuated);
        outside.X = 6;
        BattleAct.checkEvacuation(battle);

        // The zone disappears once both units are out, and the counter stands at 2: the unit found
        // in the first check is not counted again.
        Assert.Empty(battle.EvacList);
        Assert.Equal(2, counter.getAmountVersionable(battle));
    }
}
