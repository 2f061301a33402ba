/*
 * Finds where two sides fight in the greatest numbers. Thickest takes each own unit as a centre,
 * counts both sides within reach and rates the spot by the smaller count, so five against two is a
 * fight of size 2. It needs only positions, so it serves the battle simulated here as well as
 * units of a running scene.
 */
using System.Numerics;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.scenes.battle.map;

namespace Game;

/// <param name="Size">How many units the weaker side has there.</param>
internal sealed record Fight(Vector3 Place, int Size);

internal static class Fights
{
    private const int LookInterval = 10, Reach = 6;

    /// <summary>Plays the mission ahead, without a scene, as a watched direct battle would go.</summary>
    public static int FindTickOfThickest(MissionDescription mission, int lastTick)
    {
        var seats = BattleSeat.Of(mission, mission.Fraction.Id);
        seats[0] = BattleSeat.Computer(seats[0].Fraction, seats[0].Alliance);
        var battle = MapBundles.Content.CreateBattle(BattleSetup.Of(mission, seats, seed: 1));
        battle.CommandAdd = new CommandAdd();
        battle.init();
        // Without any fight the last tick is the answer. Only a larger fight replaces the one
        // found, so the earliest of equals wins.
        var (thickest, tick) = (0, lastTick);
        while (battle.GlobalTick < lastTick)
        {
            BattleAct.process(battle);
            if (battle.GlobalTick % LookInterval == 0 && Thickest(PlacesIn(battle)) is { } fight && fight.Size > thickest)
                (thickest, tick) = (fight.Size, battle.GlobalTick);
        }
        return tick;
    }

    /// <param name="units">Their places, by whether they are the own side's.</param>
    public static Fight? Thickest(ILookup<bool, Vector3> units) => units[true]
        .Select(place => (Own: Near(units[true], place), Enemies: Near(units[false], place)))
        .Where(near => near.Enemies.Count > 0)
        .Select(near => new Fight((MiddleOf(near.Own) + MiddleOf(near.Enemies)) / 2, Math.Min(near.Own.Count, near.Enemies.Count)))
        .MaxBy(fight => fight.Size);

    public static List<Vector3> Near(IEnumerable<Vector3> places, Vector3 middle) => [.. places.Where(place => Vector3.Distance(place, middle) <= Reach)];

    /// <summary>
    /// The list must not be empty, as Aggregate throws then. Thickest keeps to this: an own unit is
    /// near itself, and spots without enemies are dropped before.
    /// </summary>
    public static Vector3 MiddleOf(List<Vector3> places) => places.Aggregate(Vector3.Add) / places.Count;

    /// <summary>
    /// The battle's Y becomes Z, with height 0.
    /// </summary>
    private static ILookup<bool, Vector3> PlacesIn(Battle battle) => battle.Dynamics.Values.OfType<Unit>().Where(unit => unit.Life > 0)
        .ToLookup(unit => unit.Side.Alliance == battle.OwnSide.Alliance, unit => new Vector3(unit.X, 0, unit.Y));
}
