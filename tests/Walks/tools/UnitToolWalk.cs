/*
 * Drives the model scene by clicks at fixed places, since its controls can't be found by name.
 * Choose picks a unit from the column at the right edge, ClickAt presses a button, and Unit and
 * Played read the outcome from the scene. The later steps go on with the light tank: it aims,
 * dies, is revived and drifts.
 */
using com.stonecrow.vyr.tools.unittest;

namespace Walks;

/// <summary>The scene in which models are tried out.</summary>
internal sealed class UnitToolWalk : Walk
{
    private const int RowHeight = 30, LightTankRow = 4, SiegeGunRow = 6;

    /// <summary>
    /// Searched for again at each read, so no unit from before a Choose is held on to.
    /// </summary>
    private static TestRotableUnit Unit => SceneObject.FindFirst<TestRotableUnit>()!;

    private static string Played => Unit.Animation.GetPlayedAnimations(false);

    protected override void Play()
    {
        StartGame(() => SceneLoader.Load("unit_test"));
        WaitUntil("the first unit is shown", () => Unit != null);
        Choose(SiegeGunRow);
        ClickAt(120, 72);
        WaitUntil("the gun has dug in", () => Played == "specialIdle1");
        Picture("special");

        Choose(LightTankRow);
        ClickAt(120, 297);
        ClickAt(180, 40);
        Pass(2);
        var muzzle = Unit.Weapons[0]!.GetNextMuzzle()!;
        Picture("aiming");
        Expect(MathEx.Angle(muzzle.Orientation, SceneObject.FindFirst<TestTarget>()!.TargetPosition - muzzle.Position) < 10, "the barrel points at the target");

        ClickAt(50, 187);
        // The same click comes twice: here it must leave the dead unit standing, and after the
        // revival it must start "move".
        ClickAt(120, 42);
        Expect(!Unit.IsLive && !Unit.IsMoving, "a dead unit doesn't move");
        Pass(0.5f);
        Picture("dead");
        ClickAt(50, 157);
        ClickAt(120, 42);
        WaitUntil("the unit is born again and moves", () => Played == "move");

        Unit.SceneObject.AddComponent<com.stonecrow.vyr.tools.MovementScript>();
        // Brackets the start of the drift: nothing has moved after 3.9 seconds, yet both axes must
        // pass 0.5 soon after.
        Pass(3.9f);
        ExpectEqual(Vector3.Zero, Unit.Transform.Position, "the place of what is about to drift");
        WaitUntil("it drifts up and forward", () => Unit.Transform.Position is { Y: > 0.5f, Z: > 0.5f }, 2);
    }

    /// <summary>
    /// Row 4 is clicked at 42 + 4 * 30 = 162 from the top, row 6 at 222.
    /// </summary>
    private void Choose(int row) => ClickAt(Display.Width - 100, 42 + row * RowHeight);

    /// <summary>These controls have no names, count from the upper left corner, and work only in frames that are drawn.</summary>
    private void ClickAt(float x, float y)
    {
        Pass(0.5f);
        Host.DrawsEveryFrame = true;
        Click(new Vector2(x, Display.Height - y));
        Host.DrawsEveryFrame = false;
    }
}
