/*
 * Pins how a battle ends: by lost headquarters, by surrender, by the time limit or by a quest.
 * Create builds a small battle and attaches a View, which takes the place of the command sink and
 * notes each announcement with the tick it came on. Tests then either run BattleAct.process in a
 * loop or call a single step of BattleAct, and compare the notes and the battle's fields. Loops
 * run on past the expected end, so that an announcement made twice would show.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace Shared.Tests.model.battle;

public class BattleEndTests
{
    /// <summary>
    /// xUnit creates a new instance of the class for each case, so the notes start empty.
    /// </summary>
    private readonly View view = new();

    [Fact]
    public void AFallenHeadquartersEndsTheBattleOnce()
    {
        var battle = Create(b => b.Alliances[1].Sides.Add(TestBattle.CreateSide(3)));
        // Both alliances need the loss condition, since the test expects the fall of a
        // headquarters to decide the battle.
        foreach (var alliance in battle.Alliances)
            alliance.Losses.Add(new Loss { Condition = QuestCondition.DESTROY_MAIN_HQ });
        var type = TestBattle.CreateBuildingType(BuildingType.BU_TYPE_HQ, 2, 2);
        var bases = battle.SidesOrdered.Select(side => TestBattle.AddBuilding(battle, side.Id, type, 10 * side.Id, 10)).ToArray();

        for (var tick = 0; tick < 200; tick++)
        {
            // The array follows the order of sides, so index 1 is side 2 and index 2 is side 3.
            // Side 2 falls first, while its ally still stands.
            if (tick is 5 or 60)
                bases[tick == 5 ? 1 : 2].Life = 0;
            BattleAct.process(battle);
        }

        // A fall is announced later than it happens, here at 44 and 99. The last side of the
        // alliance gets no loss notice of its own; the victory is told instead.
        Assert.Equal(["44: side 2 lost", "99: alliance 1 won", "99: results Normal"], view.Told);
        // WinAlliance is an index into the alliances, so 0 stands for alliance 1.
        Assert.Equal((0, 0), (battle.WinAlliance, battle.WinTick));
        Assert.DoesNotContain(battle.SidesOrdered, side => side.Active);
    }

    /// <summary>
    /// Without slow surrender the side goes out at once: Alive becomes -2. With it, Alive stays 1
    /// and Surrender holds the -2. The ally shares this fate unless single is set. The alliance
    /// falls when no side is left standing, and in a mission in every case. A warning tick is set
    /// only where the alliance plays on with nobody left who has not surrendered, or where a slow
    /// mission surrender is not single-handed with an ally. Winner -2 means undecided.
    /// </summary>
    [Theory]
    [InlineData(true, false, false, false, "side -2/1, alliance -2, winner 1, warning 0")]
    [InlineData(false, false, false, false, "side -2/1, alliance -2, winner 1, warning 0")]
    [InlineData(true, true, false, false, "side 1/-2, alliance 1, winner -2, warning 700")]
    [InlineData(false, true, false, false, "side 1/-2, alliance 1, winner -2, warning 700")]
    [InlineData(true, false, true, false, "side -2/1, alliance -2, winner 1, warning 0")]
    [InlineData(false, false, true, false, "side -2/1, alliance -2, winner 1, warning 0")]
    [InlineData(true, true, true, false, "side 1/-2, alliance -2, winner 1, warning 700")]
    [InlineData(false, true, true, false, "side 1/-2, alliance -2, winner 1, warning 700")]
    [InlineData(true, false, false, true, "side -2/1, ally 1/1, alliance 1, winner -2, warning 0")]
    [InlineData(false, false, false, true, "side -2/1, ally -2/1, alliance -2, winner 1, warning 0")]
    [InlineData(true, true, false, true, "side 1/-2, ally 1/1, alliance 1, winner -2, warning 0")]
    [InlineData(false, true, false, true, "side 1/-2, ally 1/-2, alliance 1, winner -2, warning 700")]
    [InlineData(true, false, true, true, "side -2/1, ally 1/1, alliance -2, winner 1, warning 0")]
    [InlineData(false, false, true, true, "side -2/1, ally -2/1, alliance -2, winner 1, warning 0")]
    [InlineData(true, true, true, true, "side 1/-2, ally 1/1, alliance -2, winner 1, warning 0")]
    [InlineData(false, true, true, true, "side 1/-2, ally 1/-2, alliance -2, winner 1, warning 700")]
    public void ASurrenderTakesOutWhomItConcerns(bool single, bool slow, bool mission, bool team, string result)
    {
        var battle = Create(b =>
        {
            b.FeaturesFlag = single ? Battle.FEATURES_SINGLE_SIDE_SURRENDER : (sbyte)0;
            b.SlowSurrender = slow;
            b.Pve = mission;
            if (team)
                b.Alliances[0].Sides.Add(TestBattle.CreateSide(3));
        });
        battle.GlobalTick = 100;
        var side = battle.Sides[1];
        // The ally is expected to end with 1001 too, although only this side was given gold, and
        // the surrendering side's own amount does not drop.
        side.Gold = 1001;

        BattleAct.setSideSurrender(battle, side, BattleAlliance.ALIVE_SURRENDER, BattleAct.AFTER_SURRENDER_TRUE, 0);

        var ally = battle.Sides.GetValueOrDefault(3);
        Assert.Equal(
            result,
            $"side {side.Alive}/{side.Surrender}{(team ? $", ally {ally!.Alive}/{ally.Surrender}" : "")}, "
            + $"alliance {battle.Alliances[0].Alive}, winner {battle.WinAlliance}, warning {battle.SlowSurrenderWarnTick}");
        Assert.Equal(1001, side.Gold);
        Assert.Equal(team ? 1001 : null, ally?.Gold);
    }

    [Fact]
    public void ASlowSurrenderEndsOnceAtItsTick()
    {
        var battle = Create(b => b.SlowSurrender = true);
        battle.SlowSurrenderTick = 3;
        foreach (var side in battle.SidesOrdered)
            TestBattle.AddBuilding(battle, side.Id, TestBattle.CreateBuildingType(BuildingType.BU_TYPE_HQ, 2, 2), 10 * side.Id, 10);
        BattleAct.setSideSurrender(battle, battle.Sides[1], BattleAlliance.ALIVE_FLEE, BattleAct.AFTER_SURRENDER_TRUE, 0);

        for (var tick = 0; tick < 10; tick++)
            BattleAct.process(battle);

        // The side counts as lost at tick 0, but victory waits for SlowSurrenderTick, and the
        // reason given is the flight.
        Assert.Equal(["0: side 1 lost", "3: alliance 2 won", "3: results Flee"], view.Told);
        var figures = ((PvPBattleResults)battle.Points).Points;
        Assert.Equal((BattleAlliance.ALIVE_FLEE, BattleAlliance.ALIVE_WIN), (figures[1].AliveState, figures[2].AliveState));
    }

    /// <summary>
    /// Points are the sum per thousand of the divider, with a lead of at least 10. Equal 500s
    /// become 510 and 500; 400 against 405 becomes 400 and 410. For 995 against 990 the trailing
    /// side drops to 985 instead, as raising the leader would reach 1000. Zero dividers give zero
    /// points and no winner, shown as -1.
    /// </summary>
    [Theory]
    [InlineData(15, 30, 10, 20, "510 500", 0)]
    [InlineData(995, 1000, 990, 1000, "995 985", 0)]
    [InlineData(400, 1000, 405, 1000, "400 410", 1)]
    [InlineData(400, 1000, 420, 1000, "400 420", 1)]
    [InlineData(0, 0, 0, 0, "0 0", -1)]
    public void TheMoreActiveAllianceWinsAtTheTimeLimit(int sum1, int divider1, int sum2, int divider2, string points, int winner)
    {
        var battle = Create(_ => { });
        (battle.Sides[1].StatAttackScoreSum, battle.Sides[1].StatAttackScoreDivider) = (sum1, divider1);
        (battle.Sides[2].StatAttackScoreSum, battle.Sides[2].StatAttackScoreDivider) = (sum2, divider2);

        BattleAct.calcActivity(battle, 0);

        Assert.Equal(points, $"{battle.Sides[1].Points} {battle.Sides[2].Points}");
        Assert.Equal(winner, battle.WinAlliance);
        Assert.Equal("0: results Timeout", view.Told[^1]);
    }

    [Fact]
    public void AMissionEndsWithItsQuestEvenAtTheTimeLimit()
    {
        var battle = Create(b =>
        {
            b.Pve = true;
            b.DurationMax = 1;
        });
        // The quest is added after Create because it needs the finished battle's side.
        var quest = new Quest
        {
            Side = battle.Sides[1],
            Mission = QuestCondition.TICK_REACHED,
            Obligatory = Quest.OBLIGATORY_WIN_EXCLUSIVE,
            Amount = -590,
            Counter = new Counter(),
        };
        battle.Alliances[0].Quests.Add(quest);

        for (var tick = 0; tick < 700; tick++)
            BattleAct.process(battle);

        // The reason must be Normal, not Timeout, although the battle has a duration limit.
        Assert.Equal(["629: alliance 1 won", "629: results Normal"], view.Told);
    }

    private Battle Create(Action<Battle> change)
    {
        // The change runs before the battle indexes its sides, which is why sides added to an
        // alliance there are later found in battle.Sides. The view is attached afterwards and
        // hears nothing of the setup.
        var battle = TestBattle.Create(change: change);
        battle.CommandAdd = view;
        view.Battle = battle;
        return battle;
    }

    private sealed class View : CommandAdd
    {
        public Battle Battle { get; set; } = new();

        public List<string> Told { get; } = [];

        public override void addCommandSideLoss(BattleSide side, PvPBattleResults points) => Tell($"side {side.Id} lost");

        /// <summary>
        /// A null winner is legal here and stands for a battle without a victor.
        /// </summary>
        public override void addCommandBattleFinished(BattleAlliance winner) =>
            Tell(winner == null ? "nobody won" : $"alliance {winner.Id} won");

        public override void addCommandPvPBattleFinish(PvPBattleResults points) => Tell($"results {points.Reason}");

        public override void addCommandPvEBattleFinish(PvEBattleResults points) => Tell($"results {points.Reason}");

        /// <summary>
        /// The tick is read at the moment of the call, so Battle must point to the running battle,
        /// not to the placeholder it starts with.
        /// </summary>
        private void Tell(string text) => Told.Add($"{Battle.GlobalTick}: {text}");
    }
}
