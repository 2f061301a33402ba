/*
 * Stages battles on a bare 64 by 64 field and writes one JSON object with a figure for each armed
 * infantry, vehicle or helicopter kind. Run picks the kinds and averages Fight over the seeds.
 * Fight sets up a battle, has Raise buy both armies from equal budgets, then mixes Attack orders
 * with BattleAct.process until a side is worth nothing or the tick limit is reached. WorthOf,
 * which sums over Living, decides both when to stop and what the result is.
 */
using System.Text.Json;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.gai;

namespace Bench;

/// <summary>
/// Each kind of unit that fights on land, alone, against a mixed army of the other faction that costs as much. The figure is
/// the per cent of its price that the kind has left, less that of the mixed army: none should be above 0.
/// </summary>
internal static class DuelBench
{
    private const int Budget = 4000, Size = 64, Limit = 3000, Seeds = 12;

    /// <summary>
    /// Indexed by faction id less 1. Raise takes these ids modulo 100, so 131 is looked up as 31
    /// among the side's own types.
    /// </summary>
    private static readonly int[][] MixedArmies = [[30, 31, 32, 2, 33, 18, 35], [130, 131, 132, 102, 113, 133, 135]];

    public static void Run()
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var kinds = content.Types.Units.Values.Where(type => type.States.Exists(state => state.Weapons is { Count: > 0 }) &&
            (type.Category is UnitType.UNIT_CATEGORY_INFANTRY or UnitType.UNIT_CATEGORY_VEHICLE || type.Type == UnitType.UNIT_TYPE_HELICOPTER));
        Console.WriteLine(JsonSerializer.Serialize(kinds.AsParallel().AsOrdered().ToDictionary(
            type => type.ModelName.Split('/')[^1], type => (int)Enumerable.Range(1, Seeds).Average(seed => Fight(content, type, seed)))));
    }

    private static int Fight(BattleContent content, UnitType kind, int seed)
    {
        // Swaps the faction ids 1 and 2: 1 % 2 + 1 is 2, and 2 % 2 + 1 is 1.
        int other = kind.Fraction.Id % 2 + 1;
        string[] rows = [.. Enumerable.Range(0, Size).Select(y => (y == 0 ? "AB" : "..") + new string('.', Size - 2))];
        var battle = content.CreateBattle(
            new BattleSetup { Map = "field", Seed = seed * 7919, Seats = [new(kind.Fraction.Id, 0), new(other, 1)] }, new MapPlan("field", ["Id: 1", "", .. rows]));
        battle.Gai = new GAI { Buildings = [], Commands = [] };
        battle.init();
        var (alone, mixed) = (battle.Sides[1], battle.Sides[2]);
        Raise(battle, alone, [kind.Id], 24);
        Raise(battle, mixed, MixedArmies[other - 1], Size - 24);
        while (battle.GlobalTick < Limit && WorthOf(alone) > 0 && WorthOf(mixed) > 0)
        {
            // Tick 0 counts too, so both armies set out at once. Repeating the order gives them a
            // new target when the old one is dead or has moved.
            if (battle.GlobalTick % 100 == 0)
            {
                Attack(battle, alone, mixed);
                Attack(battle, mixed, alone);
            }

            BattleAct.process(battle);
        }

        // With 1000 left alone and 3000 left in the mixed army this is 100 * -2000 / 4000 = -50.
        return 100 * (WorthOf(alone) - WorthOf(mixed)) / Budget;
    }

    /// <summary>Each kind gets the same share of the money.</summary>
    private static void Raise(Battle battle, BattleSide side, int[] kinds, int x)
    {
        var spent = kinds.ToDictionary(id => BattleAct.getEntity(battle, side.UnTypes, id % 100, side), _ => 0);
        for (int count = 0; ; count++)
        {
            // The type with the least spent on it is bought next, so cheap types come in greater
            // numbers.
            var type = spent.MinBy(kind => kind.Value).Key;
            spent[type] += type.Price;
            // The price is added before this check, so the unit that would break the budget ends
            // the buying and isn't created.
            if (spent.Values.Sum() > Budget)
                return;
            // Units fill rows 24 to 39 of column x and then begin again at 24: count 17 stands in
            // row 25.
            UnitAct.createUnit(battle, null, side, type, x, Size / 2 - 8 + count % 16, true, 0, false, -1, null);
        }
    }

    private static void Attack(Battle battle, BattleSide side, BattleSide enemy)
    {
        var target = Living(enemy).First();
        BattleAct.performCommand(battle, new AICommUnitsMove
        {
            SideId = side.Id, X = target.X, Y = target.Y, AutoSiege = side.AutoSiege, Forced = 0, Units = [.. Living(side).Select(unit => unit.Id)],
        });
    }

    private static IEnumerable<Unit> Living(BattleSide side) => side.Units.Where(unit => unit is { Life: > 0 });

    /// <summary>
    /// A damaged unit counts for its share of the price, rounded down for each unit: price 100 with
    /// 50 of 80 life is 62.
    /// </summary>
    private static int WorthOf(BattleSide side) => Living(side).Sum(unit => unit.UnType.Price * unit.Life / unit.UnType.Life);
}
