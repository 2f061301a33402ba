/*
 * Holds the script for each mission as plain data that ScriptedPlayer carries out. Playthrough
 * picks a Plan from ByScript by the mission's Gai, and the player then puts up its buildings in
 * order, trains its kinds in turn and walks its legs one after another. Where a leg needs more
 * than arriving, its There and Until callbacks get the player as argument, to give orders or to
 * ask about the battle. The table itself keeps no progress, so several tries can use the same
 * plan.
 */
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace Shared.Tests.content.campaign;

/// <param name="Way">Its first point is where an army gathers, and where defences are built.</param>
internal sealed record Plan(int[] Buildings, int[] Trains, Leg[] Way)
{
    /// <summary>The kinds that don't march with the army.</summary>
    public int[] Spares { get; init; } = [];

    /// <summary>The kind that follows wherever the army has arrived.</summary>
    public int? Escorted { get; init; }

    /// <summary>The army passes enemy troops by.</summary>
    public bool Sneaks { get; init; }
}

/// <summary>A place to go to. The army leaves it when no enemy building stands near it any more.</summary>
/// <param name="Army">How many units it takes to set out for it.</param>
/// <param name="Stay">The ticks to spend there at least.</param>
internal sealed record Leg(int X, int Y, int Army = 1, int Stay = 0, Action<ScriptedPlayer>? There = null, Func<ScriptedPlayer, bool>? Until = null);

/// <summary>A plain way to win each mission with all its side objectives, the same for both factions.</summary>
internal static class Plans
{
    /// <summary>
    /// Other classes need these two because ScriptedPlayer builds them towards the first point of
    /// the way, and everything else close to home.
    /// </summary>
    public const int Bunker = 14, Tower = 18;

    private const int Power = 2, Depot = 3, Barracks = 5, Factory = 7;
    /// <summary>
    /// Buildings and units are numbered apart, so 2 is Power among the Buildings but Sniper among
    /// the Trains. These are kinds without the fraction, as KindOf returns them.
    /// </summary>
    private const int Sniper = 2, Saboteur = 3, Rifleman = 30, Scout = 31, LightTank = 32, Tank = 33, Helicopter = 35, Engineer = 38, Carrier = 39, Gunboat = 40;

    /// <summary>
    /// A kind that is listed twice is trained twice as often, as the player goes round the list:
    /// Light gives two light tanks for each rifleman. Both must stay above ByScript, since static
    /// fields are initialised in the order of the text and the table would otherwise pick up null.
    /// </summary>
    private static readonly int[] Light = [LightTank, LightTank, Rifleman], Heavy = [Tank, Tank, LightTank, Rifleman];

    /// <summary>
    /// Each way needs at least one leg, and its last one is never left. There runs on every turn
    /// that the army has arrived, before Until is asked: in frost_pass the engineers are sent
    /// sweeping again and again until no mine is left within two cells of (37, 46).
    /// </summary>
    public static readonly Dictionary<string, Plan> ByScript = new()
    {
        ["boot_camp"] = new([Power, Depot, Barracks], [Rifleman], [new(13, 34), new(26, 38, Army: 12, Until: Has(1)), new(12, 12)]),
        ["cut_the_line"] = new([Factory, Bunker, Bunker, Power, Depot], Light,
            [new(20, 19, Stay: 1700), new(40, 36, Army: 14), new(55, 41, Army: 14), new(40, 36), new(19, 18)]),
        ["bridgehead"] = new([Power, Depot, Depot, Barracks, Factory], Light,
            [new(16, 37), new(12, 7, Until: Has(2)), new(26, 22), .. Together(22, (40, 18), (62, 18), (78, 27), (82, 40), (85, 43))]),
        ["convoy"] = new([], [],
            [new(15, 28), new(15, 44, Until: Has(4)), new(19, 58, Stay: 100), new(28, 63, Stay: 100), new(32, 67, Until: Has(5)), new(36, 57, Until: Has(1)), new(38, 67, Stay: 100), new(52, 68, Stay: 100), new(62, 68, Stay: 300), new(70, 71)])
        { Spares = [Carrier], Escorted = Carrier },
        ["old_town"] = new([Factory, Power, Depot, Bunker, Bunker, Bunker], Light,
            [new(14, 21), new(7, 51, Until: Has(2)), new(28, 61, Stay: 260), new(20, 30), new(46, 37, Stay: 260), new(30, 20), new(63, 14, Stay: 260),
                new(30, 20), new(46, 37, Stay: 260), new(20, 30), new(28, 61, Stay: 260), new(20, 30), new(46, 37)]),
        ["frost_pass"] = new([Depot, Tower, Depot, Tower], [.. Heavy, Engineer],
            [new(27, 17), new(68, 28, Until: Has(2)), new(45, 22), new(34, 37, Army: 22, There: player => player.Sweep(Engineer, 37, 46), Until: player => !player.IsMined(37, 46)),
                .. Together(22, (39, 54), (49, 64), (54, 75), (58, 82))])
        { Spares = [Engineer] },
        ["blockade"] = new([Depot, Depot], [Gunboat], [new(38, 53), .. Together(5, (43, 38), (50, 25), (42, 42)), .. Together(9, (44, 60), (58, 57), (62, 51), (70, 52), (56, 62), (61, 70), (75, 73), (82, 73))]),
        ["cold_night"] = new([Tower, Tower], Heavy,
            [new(24, 19, Stay: 1100), new(54, 15, Until: Has(2)), new(26, 20, Stay: 500), new(40, 28), new(53, 32), new(24, 21)]),
        ["dry_tanks"] = new([], [],
            [new(22, 19, Stay: 40, There: player => player.Switch(Saboteur, SPEC_TO_SIEGE)), new(38, 31), new(55, 34), new(55, 44), new(56, 57, Until: Has(1)), new(60, 56, Until: player => !player.IsNear(Scout, 74, 58, 24)), new(70, 58), new(80, 62),
                new(78, 72), new(86, 85), new(82, 92), new(64, 97), new(47, 94), new(48, 80), new(42, 88), new(22, 86), new(8, 66), new(10, 31)])
        { Spares = [Sniper, Helicopter], Sneaks = true },
        ["high_wind"] = new([Depot, Depot, Bunker], [Helicopter], [new(22, 42), .. Together(7, (50, 22), (71, 22), (50, 49)), .. Together(10, (32, 76), (66, 78), (67, 87), (83, 71))]),
        ["countdown"] = new([Depot, Tower, Depot, Tower], Heavy,
            [new(32, 16, Stay: 200, There: player => player.Strike(77, 60)), .. Together(20, (44, 26)), new(46, 30, Until: Has(1)), .. Together(18, (52, 17), (68, 22), (34, 16)), .. Together(20, (15, 40), (20, 64))]),
        ["last_river"] = new([Depot, Tower, Tower, Power, Tower], Heavy,
            [new(28, 61), new(50, 39, Army: 26), new(62, 39, Stay: 300), new(76, 40), new(70, 60), new(64, 61, Stay: 300), new(72, 64), new(77, 84), new(65, 84, Stay: 300), new(82, 68), .. Together(30, (92, 62), (104, 61))]),
    };

    /// <summary>
    /// Makes an Until that keeps the army at a leg until the side objective with this id is
    /// achieved.
    /// </summary>
    private static Func<ScriptedPlayer, bool> Has(int objective) => player => player.HasAchieved(objective);

    /// <summary>
    /// Legs with the same Army are walked in one go: the player then stays under way and turns back
    /// only below a third, which is fewer than 7 of 22. A leg with another number makes the army
    /// gather again until it is complete.
    /// </summary>
    private static IEnumerable<Leg> Together(int army, params (int X, int Y)[] places) => places.Select(place => new Leg(place.X, place.Y, army));
}
