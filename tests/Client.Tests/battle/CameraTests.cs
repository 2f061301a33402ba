/*
 * Checks where the battlefield camera stands for a given point, turn and distance, and how its
 * movements end. xUnit creates the class anew for each row, so every case has its own host and
 * camera and a `finished` count of zero. The "engine" collection keeps classes that share the
 * engine's static state from running at the same time.
 */
using System.Numerics;
using com.stonecrow.vyr.scenes.battle;
using Engine;

namespace Client.Tests.battle;

[Collection("engine")]
public sealed class CameraTests : IDisposable
{
    private static readonly CameraPlace Start = new(new Vector3(10, 0, 10), 0, 20), Target = new(new Vector3(30, 0, 10), 0, 20);

    private readonly EngineHost host = EngineHost.Headless();
    private readonly SimpleBattlefieldCamera camera;
    private int finished;

    public CameraTests()
    {
        // An observer's camera has its own limits, and needs no battle for them.
        ClientBattleContext.IsOB = true;
        var rig = new SceneObject("camera", typeof(Camera));
        (rig.Transform.Position, rig.Transform.EulerAngles) = (new Vector3(10, 10, 0), new Vector3(45, 0, 0));
        camera = rig.AddComponent<SimpleBattlefieldCamera>();
        camera.OnMovementFinished += () => finished++;
    }

    public void Dispose()
    {
        host.Dispose();
        // The flag is static and would otherwise carry over into the next test.
        ClientBattleContext.IsOB = false;
    }

    /// <summary>
    /// Turns wrap into one circle, 370 to 10 and -90 to 270. A distance of 1 is raised to 5, while
    /// 20 stays.
    /// </summary>
    [Theory]
    [InlineData(370, 1, 10, 5)]
    [InlineData(-90, 20, 270, 20)]
    public void It_looks_at_its_point_from_within_its_limits(float turn, float distance, float expectedTurn, float expectedDistance)
    {
        camera.TranslateTo(Target.Position, turn, distance, false);

        Assert.Equal(expectedTurn, camera.RotationY, 0.001f);
        // Going forward from the camera by the distance must end at the target, which checks
        // position and direction at once.
        Assert.True(Vector3.Distance(Target.Position, camera.Transform.Position + camera.Transform.Forward * expectedDistance) < 0.001f);
    }

    [Theory]
    [InlineData("stop at the target", 30)]
    [InlineData("stop in place", 20)]
    [InlineData("lock", 20)]
    [InlineData("nothing", 30)]
    public void A_movement_ends_once_however_it_ends(string interruption, float expectedX)
    {
        // Two steps of 0.1 s are half of the 400 ms, so the camera is halfway from 10 to 30, at
        // 20, when it is interrupted. Four more steps go well past the end.
        camera.StartMovement(new LerpCameraEngineBySystemTime(Start, Target, BattlefieldCameraStopMovementStyle.Whatever, 400));
        host.Step(0.1f);
        host.Step(0.1f);
        // While a movement runs, the distance cannot be set from outside.
        Assert.Throws<InvalidOperationException>(() => camera.Distance = 10);

        if (interruption == "lock")
            camera.TranslateDisableLocker.Lock(this);
        else if (interruption != "nothing")
            camera.StopMovement(interruption == "stop in place"
                ? BattlefieldCameraStopMovementStyle.NotMoving
                : BattlefieldCameraStopMovementStyle.MoveToTarget);
        for (var i = 0; i < 4; i++)
            host.Step(0.1f);

        Assert.Equal(expectedX, camera.Position.X, 0.01f);
        // Stepping on after the end must not raise the event a second time.
        Assert.Equal((1, false), (finished, camera.IsCameraMoved));
    }
}
