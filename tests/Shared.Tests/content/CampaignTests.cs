/*
 * Plays each scripted mission twice: once through a Player that follows the mission's Plan and has
 * to win, and once without any orders, which must not win. Start creates and initialises a fresh
 * battle, then Run steps it until an alliance has won or Patience runs out. After each step Run
 * calls back, which is how Player.Act gets its turn. A Player keeps the progress of one battle in
 * its own fields, so each battle needs a new one, while the table of plans is only read.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.content;

/// <summary>Every mission yields to a plain way of playing it, for both factions, and none to waiting.</summary>
public class CampaignTests
{
    /// <summary>
    /// Counted in ticks: 15 minutes of 600 ticks each, 9000 in all.
    /// </summary>
    private const int Patience = 15 * 60 * 10;
    private const int PowerStation = 2, Depot = 3, Barracks = 5, Factory = 7;
    private const int Rifleman = 30, LightTank = 32, Tank = 33, Helicopter = 35, Gunboat = 40;

    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    /// <summary>
    /// The key is the mission's Gai. Missions yields each mission that has one, and the lookup
    /// throws for a missing key, so a new scripted mission needs an entry here. Way needs at least
    /// one point, because March reads it by index.
    /// </summary>
    private static readonly Dictionary<string, Plan> Plans = new()
    {
        ["boot_camp"] = new([PowerStation, Depot, Barracks], Army: 14, [(12, 12)]),
        ["cut_the_line"] = new([PowerStation, Depot, Factory], Army: 1, [(21, 21)]),
        ["bridgehead"] = new([Depot, Barracks, PowerStation, Factory, Depot], Army: 22, [(40, 18), (62, 18), (78, 30), (83, 41)]),
        ["convoy"] = new([], Army: 1, [(15, 36), (17, 52), (22, 63), (40, 68), (56, 68), (70, 72)]),
        ["old_town"] = new([Factory, PowerStation], Army: 1, [(28, 61), (20, 22), (63, 14), (20, 22), (46, 37)], Stay: 300),
        ["frost_pass"] = new([Depot, PowerStation], Army: 34, [(36, 38), (39, 55), (49, 66), (55, 76), (57, 81)]),
        ["blockade"] = new([Depot, Depot], Army: 9, [(44, 60), (58, 57), (62, 51), (69, 51), (52, 63), (60, 72), (74, 73), (81, 73)], Stay: 200, Trains: [Gunboat]),
        ["cold_night"] = new([Depot, Depot], Army: 1, [(20, 18)]),
        ["dry_tanks"] = new([], Army: 1, [(40, 24), (56, 33), (56, 56), (73, 56), (82, 57), (77, 72), (57, 79)], Stay: 300),
        ["high_wind"] = new([Depot, Depot], Army: 9, [(50, 22), (71, 23), (51, 50), (67, 87), (83, 70)], Stay: 400, Trains: [Helicopter]),
        ["countdown"] = new([Depot, Depot], Army: 26, [(50, 16), (68, 21), (30, 16), (15, 40), (20, 64)], Stay: 300, Strike: (77, 60)),
        ["last_river"] = new([Depot, PowerStation], Army: 36, [(30, 48), (50, 39), (76, 41), (90, 52), (102, 61)], Stay: 200),
    };

    public static TheoryData<int> Missions => [.. Content.Missions.Values.Where(mission => mission.Gai != null).Select(mission => mission.Id)];

    [Theory]
    [MemberData(nameof(Missions))]
    public void A_mission_is_won_by_playing(int id)
    {
        var battle = Start(id);
        var player = new Player(battle, Plans[Content.Missions[id].Gai]);

        Run(battle, player.Act);

        Assert.True(battle.WinAlliance == 0, $"winner {battle.WinAlliance} at tick {battle.GlobalTick}");
    }

    [Theory]
    [MemberData(nameof(Missions))]
    public void A_mission_is_not_won_by_waiting(int id)
    {
        var battle = Start(id);

        Run(battle, () => { });

        // Running out of Patience is as good as a defeat here, only a win of alliance 0 fails.
        Assert.NotEqual(0, battle.WinAlliance);
    }

    private static Battle Start(int id)
    {
        var mission = Content.Missions[id];
        var battle = Content.CreateBattle(BattleSetup.Of(mission, BattleSeat.Of(mission, mission.Fraction.Id), seed: 1));
        battle.init();
        return battle;
    }

    private static void Run(Battle battle, Action eachTick)
    {
        while (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN && battle.GlobalTick < Patience)
        {
            BattleAct.process(battle);
            eachTick();
        }
    }

    /// <param name="Army">How many units it takes to set out.</param>
    /// <param name="Stay">The ticks spent at each point of the way.</param>
    /// <param name="Trains">The kinds of units to train, if not tanks and riflemen.</param>
    /// <param name="Strike">The cell that a missile is sent to.</param>
    private sealed record Plan(int[] Buildings, int Army, (short X, short Y)[] Way, int Stay = 0, int[]? Trains = null, (short X, short Y)? Strike = null);

    /// <summary>Builds what the plan lists, trains with the rest of the gold and leads everybody along the way.</summary>
    private sealed class Player(Battle battle, Plan plan)
    {
        private const int Interval = 50, Reach = 12, Near = 7, Plenty = 1000;

        private readonly BattleSide side = battle.Sides[1];
        /// <summary>
        /// The first two are indexes, of the next building in the plan and of the current point on
        /// the way; stayed counts ticks.
        /// </summary>
        private int built, point, stayed;
        private bool marches;

        public void Act()
        {
            if (battle.GlobalTick % Interval != 0)
                return;
            // A refused building is tried again 50 ticks later and holds up those behind it, so
            // the list is built strictly in order.
            if (built < plan.Buildings.Length && TryBuild(plan.Buildings[built]))
                built++;
            // Units would eat up the gold for the buildings, so training waits for the end of the
            // list unless more than 1000 is left over.
            if (built == plan.Buildings.Length || side.Gold > Plenty)
                Train();
            // The pattern matches only if Strike has a value. The order counts in hundredths of a
            // cell: cell 77 is sent as 7700.
            if (plan.Strike is var (x, y))
                Order(new AICommNuclearLaunch { X = (short)(x * 100), Y = (short)(y * 100) });
            March([.. side.Units.Where(unit => unit is { Life: > 0 })]);
        }

        private bool TryBuild(int type)
        {
            var home = side.Buildings[0];
            // With a home at x = 10 the range gives -2 to 21, and the filter leaves 2 to 21.
            // Whether a place is free is left for the order itself to find out.
            var places =
                from x in Enumerable.Range(home.X - Reach, 2 * Reach)
                from y in Enumerable.Range(home.Y - Reach, 2 * Reach)
                where x > 1 && y > 1
                orderby Math.Abs(x - home.X) + Math.Abs(y - home.Y)
                select new AICommBuSet { BuType = type, X = (short)x, Y = (short)y, Angle = 270 };
            // The query is lazy, so places are ordered one by one from the nearest on, and Any
            // stops at the first that succeeds. Turning it into a list of results would build on
            // every place.
            return places.Any(Order);
        }

        private void Train()
        {
            // The order of the kinds is their priority when gold is short. The second fraction's
            // types lie 100 higher, so its tank is 133 instead of 33.
            foreach (var type in plan.Trains ?? [Tank, LightTank, Rifleman])
                Order(new AICommBuyUnit { Bu = -1, UnType = type + (side.Fract.Id - 1) * 100 });
        }

        private void March(Unit[] army)
        {
            // Setting out takes the whole number, going on just a third, so that losses on the way
            // don't turn the army round at once. With an Army of 34 it starts at 34 and gives up
            // at 10.
            marches = army.Length >= (marches ? plan.Army / 3 : plan.Army);
            if (!marches)
            {
                point = 0;
                return;
            }

            var (x, y) = plan.Way[point];
            Order(new AICommUnitsMove { X = x, Y = y, Forced = 0, SameSpeed = true, Units = [.. army.Select(unit => unit.Id)] });
            // Time only adds up while at least half the army is near. With a Stay of 300 the
            // seventh such turn, at 350, moves on; with 0 the first does. The last point is kept
            // for the rest of the battle.
            if (army.Count(unit => Math.Abs(unit.X - x) <= Near && Math.Abs(unit.Y - y) <= Near) * 2 >= army.Length && (stayed += Interval) > plan.Stay)
                (point, stayed) = (Math.Min(point + 1, plan.Way.Length - 1), 0);
        }

        private bool Order(AIComm order)
        {
            order.SideId = side.Id;
            return BattleAct.performCommand(battle, order) == AICommErrorCodes.SUCCESS;
        }
    }
}
