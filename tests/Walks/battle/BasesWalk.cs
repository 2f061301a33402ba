/*
 * Watches a battle between computer players and takes pictures of building, training, flag taking
 * and destruction. Follow hurries the battle on until a search finds something, points the camera
 * at it and returns it, and Watch then takes pictures at intervals. The scenes run one after
 * another in a single battle, so each search starts from the state that the one before has left.
 */
namespace Walks;

/// <summary>Two computer players build, train, take flags and raze a base, with the camera on each of these.</summary>
internal sealed class BasesWalk : Walk
{
    protected override void Play()
    {
        StartDirectBattle(new DirectBattle(412, Seed: 1, IsWatched: true));
        ClientContext.Quality.BattleGraphicsLevel = ClientGraphicsQualityLevel.High;
        BattleOptimizator.Initialize();

        var site = Follow("a building is begun", () => OwnBuildings().Find(building => building.Constructing && building.Prototype.W > 2));
        Watch("construction", 3, 3);
        // The building may be finished during the nine seconds of pictures; the wait then ends at
        // once.
        HurryUntil("it is finished", () => !site.Constructing, 60);
        Pass(2);
        Expect(site.Transform.Find("body")!.LocalScale.Y > 0.9f, "the building stands at its full height");

        var factory = Follow("a vehicle is nearly done", () =>
            OwnBuildings("vehicle_factory").Find(building => building.TrainedUnit != null && building.UnitTrainingProgress > 0.9f));
        Watch("training", 4, 0.7f);
        Expect(factory.TrainerEngine != null, "the factory has a trainer");

        Follow("a flag is being taken", () => ClientBattleContext.Flags.Values.FirstOrDefault(flag => flag.ProgressSide == ClientBattleContext.OwnSide));
        Watch("flag", 2, 3);
        FieldCamera.TranslateTo(FieldCamera.Position, FieldCamera.RotationY, FieldCamera.DistanceMax, false);
        Watch("from-above", 1, 1);

        // A spared building leads to another try, but only while the battle goes on. Without this
        // check the loop would keep searching a finished battle.
        while (!SeesABuildingFall())
            Expect(!ClientBattleContext.IsBattleFinished, "a building falls before the battle ends");
        Watch("blast", 3, 0.4f);
        Watch("ruin", 2, 2);
    }

    /// <summary>One that is nearly down may still be saved.</summary>
    private bool SeesABuildingFall()
    {
        // Buildings of either side count, but not those under construction, even with health below
        // 400.
        var victim = Follow("a building is about to fall",
            () => ClientBattleContext.Buildings.Values.FirstOrDefault(building => building is { IsVisible: true, IsDead: false, Constructing: false } && building.Health < 400));
        // Bounds the wait: a building that is repaired or no longer attacked is given up after 100
        // ticks, and the result is then false.
        var lastTick = Tick + 100;
        HurryUntil("it falls or is spared", () => victim.IsDead || Tick > lastTick, UsualPatience);
        return victim.IsDead;
    }

    private T Follow<T>(string what, Func<T?> find) where T : ClientEntity
    {
        HurryUntil(what, () => find() != null, 1200);
        // The search runs once more to get the entity itself, so it must have no side effects and
        // give a result right after the wait.
        var entity = find()!;
        // The camera is placed once and doesn't move along with the entity.
        FieldCamera.TranslateTo(entity.Transform.Position, FieldCamera.RotationY, FieldCamera.DistanceMin, false);
        return entity;
    }

    private void Watch(string title, int pictures, float secondsBetween)
    {
        for (var picture = 0; picture < pictures; picture++)
        {
            // The wait comes first, so even the first picture is taken one interval after the
            // camera has moved.
            Pass(secondsBetween);
            Picture(title);
        }
    }
}
