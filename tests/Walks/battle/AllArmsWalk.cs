/*
 * Plays a scripted battle with land, air and sea units and checks shots while it takes pictures.
 * Play moves the camera from scene to scene in step with the mission, and Watch lets time pass,
 * calling CheckBullets before each step. Bullets are checked during Watch alone, not while
 * HurryUntil skips ahead, so the kinds of trajectories counted at the end must appear in the
 * watched scenes.
 */
namespace Walks;

/// <summary>Every kind of unit fights before the camera. Shots have to end where their targets are, and nothing may stay behind.</summary>
internal sealed class AllArmsWalk : Walk
{
    // An arc ends in the middle of its target or abreast of it, a straight shot at the wall of a large one.
    private const float NearArc = 1, NearTarget = 3;

    /// <summary>
    /// Collects the engine types seen by CheckBullets over all scenes; Play compares their number
    /// with 4 at the end.
    /// </summary>
    private readonly HashSet<BulletEngineType> trajectories = [];

    protected override void Play()
    {
        var script = Path.Combine(AppContext.BaseDirectory, "battle", "all_arms");
        var setup = new BattleSetup { Map = "salt_bay", Mission = script, Seats = [new BattleSeat(1, 0), BattleSeat.Opponent(2, 1, true)] };
        StartDirectBattle(new DirectBattle(0) { Setup = setup });
        ClientContext.Quality.BattleGraphicsLevel = ClientGraphicsQualityLevel.High;
        BattleOptimizator.Initialize();
        Watch("land", 21, 42, 5, 1.5f);
        // Single demands exactly one bomber. The same object is used again after the raid, when it
        // may be dead, which the later check allows.
        var bomber = OwnUnits("bomber").Single();
        Expect(bomber.IsInSpecialMode && bomber.Transform.Position.Y < 0.5f, "the bomber has landed");
        AICommandHelper.SendUnitsBomberTargeting([bomber], new(2300, 4200), new(2800, 4200));
        Watch("raid", 23, 42, 10, 1.5f);
        Expect(bomber.IsDead || bomber.Transform.Position.Y > 3.5f, "the bomber has climbed");
        HurryUntil("the fleets are there", () => OwnUnits("gunboat").Count > 0, 60);
        Watch("sea", 45, 38, 5, 2.5f);
        // The wait must end before the strikes, since the eight pictures at 0.45 seconds cover
        // just 3.6 seconds.
        HurryUntil("the strikes are about to fall", () => Tick > 694, 60);
        Watch("strike", 22, 42, 8, 0.45f);
        ExpectEqual(4, trajectories.Count, "kinds of trajectories seen");
        // A model left behind by a dead unit, or a unit without a model, makes the two numbers
        // differ.
        ExpectEqual(ClientBattleContext.Units.Count, Screen.UnitsNode.GetComponentsInChildren<ClientUnit>().Length, "models of units on the field");

        // The camera turns to another place while the effects run out; one that never ends fails
        // the wait.
        LookAt(90, 10);
        HurryUntil("smoke and wrecks are gone", () => !Screen.EffectsNode.GetComponentsInChildren<ExplosionPrefabSettings>().Any(), 30);
    }

    private static BattleScreen Screen => ClientBattleContext.Screen;

    private static void LookAt(int x, int y) => FieldCamera.TranslateTo(CenterOf(x, y), FieldCamera.RotationY, FieldCamera.DistanceMin, false);

    private void Watch(string title, int x, int y, int pictures, float secondsBetween)
    {
        LookAt(x, y);
        for (var picture = 0; picture < pictures; picture++)
        {
            // Bullets are checked before each step, so a short flight between two pictures is seen
            // too.
            for (var until = Clock.Time + secondsBetween; Clock.Time < until; Step())
                CheckBullets();
            Picture(title);
        }
    }

    private void CheckBullets()
    {
        foreach (var bullet in ClientBattleContext.Bullets.Values)
        {
            var engine = bullet.BulletEngine;
            trajectories.Add(engine.EngineType);
            Expect(bullet.Transform.Position.Y is > -1.5f and < 30, $"{bullet} flies at {bullet.Transform.Position}");
            // With an aim 2 off its target, an arc fails and a straight shot passes, as the limits
            // are 1 and 3.
            var reach = engine is AbstractBallisticBulletEngine ? NearArc : NearTarget;
            // Shots that miss on purpose, haven't started or steer themselves are left out: their
            // aim may rightly differ from the target. Their height is still checked above.
            if (engine is { Missed: false, IsStarted: true, EngineType: not BulletEngineType.SelfDirected })
                Expect(Util3d.Vector3To2(engine.TargetPosition - engine.RawTargetPosition).Length() < reach,
                    $"{bullet} flies to {engine.TargetPosition}, not {engine.RawTargetPosition}");
        }
    }
}
