using System.Numerics;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.scenes.battle.map;

namespace Game;

/// <param name="Size">How many units the weaker side has there.</param>
internal sealed record Fight(int Tick, int X, int Y, int Size);

internal static class Fights
{
    private const int LookInterval = 10, Reach = 6;

    /// <summary>Plays the mission ahead, without a scene, as a watched direct battle would go. Null when the sides never meet.</summary>
    public static Fight? FindThickest(MissionDescription mission, int lastTick)
    {
        var seats = BattleSeat.Of(mission, mission.Fraction.Id);
        seats[0] = BattleSeat.Computer(seats[0].Fraction, seats[0].Alliance);
        var battle = MapBundles.Content.CreateBattle(BattleSetup.Of(mission, seats, seed: 1));
        battle.CommandAdd = new CommandAdd();
        battle.init();
        List<Fight> fights = [];
        while (battle.GlobalTick < lastTick)
        {
            BattleAct.process(battle);
            if (battle.GlobalTick % LookInterval == 0)
                fights.AddRange(FightsNow(battle));
        }
        return fights.MaxBy(fight => fight.Size);
    }

    private static IEnumerable<Fight> FightsNow(Battle battle)
    {
        var places = battle.Dynamics.Values.OfType<Unit>().Where(unit => unit.Life > 0)
            .ToLookup(unit => unit.Side.Alliance == battle.OwnSide.Alliance, unit => new Vector2(unit.X, unit.Y));
        foreach (var place in places[true])
        {
            List<Vector2> own = Near(places[true], place), enemies = Near(places[false], place);
            if (enemies.Count == 0)
                continue;
            var middle = (own.Aggregate(Vector2.Add) / own.Count + enemies.Aggregate(Vector2.Add) / enemies.Count) / 2;
            yield return new(battle.GlobalTick, (int)middle.X, (int)middle.Y, Math.Min(own.Count, enemies.Count));
        }
    }

    private static List<Vector2> Near(IEnumerable<Vector2> places, Vector2 middle) => [.. places.Where(place => Vector2.Distance(place, middle) <= Reach)];
}
