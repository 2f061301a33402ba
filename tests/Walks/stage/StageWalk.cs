/*
 * Starts a battle on the "stage" script, lets script commands put units and buildings into it, and
 * waits until the view shows them. Run hands the commands to the logic executor; Drop and Build
 * then search the view for what has appeared. The waits here go through Until, which also collects
 * the sounds playing at each check, and ExpectHeard judges that collection at the end. StartStage
 * has to come first, since the rest works on the running battle.
 */
using com.stonecrow.vyr.entities.battle;

namespace Walks;

/// <summary>Puts things before the camera as a mission's script would, and watches what they show and sound.</summary>
internal abstract class StageWalk : Walk
{
    protected const int Own = 1, Enemy = 2;

    private const float Distance = 16;

    /// <summary>
    /// Ids gathered over the whole walk and not emptied in between, so a sound from an early scene
    /// also satisfies a later ExpectHeard.
    /// </summary>
    private readonly HashSet<string> heard = [];

    protected static BattleScreen Screen => ClientBattleContext.Screen;

    protected void StartStage(int fraction = Fraction.CONFEDERATION_ID)
    {
        var enemy = fraction == Fraction.RESISTANCE_ID ? Fraction.CONFEDERATION_ID : Fraction.RESISTANCE_ID;
        var script = Path.Combine(AppContext.BaseDirectory, "stage", "stage");
        StartDirectBattle(new DirectBattle(0)
        {
            Setup = new() { Map = "salt_bay", Mission = script, Seats = [new(fraction, 0), BattleSeat.Opponent(enemy, 1, true)] },
        });
    }

    protected static void LookAt(int x, int y, float distance = Distance) => FieldCamera.TranslateTo(CenterOf(x, y), FieldCamera.RotationY, distance, false);

    /// <summary>Until the view has shown what came of them.</summary>
    protected void Run(int side, params GAICommand[] commands)
    {
        var (battle, tick) = (ClientBattleContext.Battle, Tick);
        Array.ForEach(commands, command => command.SideId = side);
        ClientBattleContext.LogicExecutor.Post(() => Array.ForEach(commands, command => command.execute(battle)));
        // Counted from the tick read before posting: posted at tick 100, the wait ends at 103, so
        // the view has moved on several ticks.
        Until("the script has run", () => Tick > tick + 2);
    }

    protected List<ClientUnit> Drop(int side, string model, int x, int y, int count = 1)
    {
        var type = MapBundles.Content.Types.Units.Values.Single(unit => unit.ModelName == "units/" + model);
        // Taken before the command runs, because the new units are told from the old ones only by
        // their ids.
        var before = ClientBattleContext.Units.Values.Select(unit => unit.Id).ToHashSet();
        Run(side, new GAICommandTroopDrop { X = x, Y = y, Units = [new() { Type = type.Id, Count = count }] });
        return [.. ClientBattleContext.Units.Values.Where(unit => !before.Contains(unit.Id) && unit.Prototype.ModelName == type.ModelName)];
    }

    protected ClientBuilding Build(int side, string model, int x, int y, sbyte level = 0)
    {
        var type = MapBundles.Content.Types.Buildings.Values.Single(building => building.ModelName == "buildings/" + model);
        Run(side, new GAICommandBuilding { TypeId = type.Id, X = x, Y = y, Angle = 270, Level = level });
        // Single throws unless exactly one building has this very cell as its own, so a failed
        // placement ends the walk here.
        return ClientBattleContext.Buildings.Values.Single(building => building.Cell == new Point2i(x, y));
    }

    /// <summary>The side's units near a cell.</summary>
    protected static GAICommand UnitsAt(int x, int y) => new GAICommandPickUnits { X = x - 3, Y = y - 3, W = 7, H = 7, Base = -1 };

    /// <summary>
    /// The cell is passed on unshifted, whereas UnitsAt moves it by 3 to have it in the middle of 7
    /// by 7.
    /// </summary>
    protected static GAICommand BuildingsAt(int x, int y) => new GAICommandPickBuildings { X = x, Y = y, W = 4, H = 4, Base = -1 };

    protected static void Move(List<ClientUnit> units, int x, int y, UnitMoveStyle style = UnitMoveStyle.Assault) =>
        AICommandHelper.SendUnitsMove(units, new(x, y), style, UnitSpeedMoveStyle.DifferentSpeed, UnitReachStyle.Default);

    protected void Until(string what, Func<bool> isSo, float patience = UsualPatience) => WaitUntil(what, () =>
    {
        // Sounds are sampled only when the condition is checked; one that starts and ends outside
        // such a wait is missed.
        heard.UnionWith(Audio.Playing.Select(sound => sound.Id));
        return isSo();
    }, patience);

    /// <summary>Waits for an effect on the screen, and takes its picture when it has unfolded.</summary>
    protected void See(string effect, float after = 0.2f, float patience = UsualPatience)
    {
        Until($"{effect} is seen", () => IsSeen(effect), patience);
        Watch(effect, after);
    }

    /// <summary>
    /// Pauses add up: 0.2 and 0.5 give pictures about 0.2 and 0.7 after the call.
    /// </summary>
    protected void Watch(string title, params float[] pauses)
    {
        foreach (var pause in pauses)
        {
            var end = Clock.Time + pause;
            Until("time has passed", () => Clock.Time >= end);
            Picture(title);
        }
    }

    protected void ExpectHeard(params string[] sounds)
    {
        var missing = sounds.Where(sound => !heard.Any(id => id.StartsWith(sound))).ToList();
        Expect(missing.Count == 0, $"{string.Join(", ", missing)} were heard, not only {string.Join(", ", heard.Order())}");
    }

    private static bool IsSeen(string effect) =>
        Screen.GetComponentsInChildren<Renderer>().Any(part => part.WasSeen && part is not ParticleEmitter { ParticleCount: 0 } && IsPartOf(part.Transform, effect))
        || Screen.ActionsNode.GetComponentsInChildren<UISprite>().Any(mark => IsPartOf(mark.Transform, effect));

    /// <summary>
    /// Climbs from the node to the root, comparing names cut at the first space or bracket, so a
    /// part below "blast(2)" belongs to "blast".
    /// </summary>
    private static bool IsPartOf(Transform? node, string effect) => node != null && (node.Name.Split(' ', '(')[0] == effect || IsPartOf(node.Parent, effect));
}
