/*
 * Checks how the camera answers a mouse, two fingers and one finger, and how it slides when a
 * selection frame reaches the screen's edge. The checks remember the ground under a pointer with
 * GroundAt, move, and ask OnScreen where that ground is now. SteerWithMouse must run before
 * SteerWithFingers, as it leaves the camera at its farthest distance, from which the pinches are
 * reckoned. Both turn the view back at their end, so that later steps find it as it was.
 */
namespace Walks;

// The camera under the mouse and under fingers.
internal sealed partial class OrdersWalk
{
    private static readonly Vector2 Middle = new(640, 400);

    /// <summary>
    /// DeltaAngle takes the shorter way round, so 359 and 1 degrees are 2 apart and not 358.
    /// </summary>
    private static void ExpectTurn(float expected, float slack, string what) =>
        Expect(MathF.Abs(MathEx.DeltaAngle(expected, FieldCamera.RotationY)) <= slack,
            $"{what}: the view is at {FieldCamera.RotationY} degrees, not at {expected}");

    private static Vector3 GroundAt(Vector2 point) => BattleMap3DUtils.PointOnPlaneUpByScreenPoint(point, FieldCamera.CachedCamera);

    private void SteerWithMouse()
    {
        Vector2 from = new(600, 250), to = new(560, 480);
        var grabbed = GroundAt(from);
        DragMap(from, to);
        // The ground was read before the drag, so after it that same spot has to appear where the
        // pointer ended, give or take 25 pixels.
        Expect(Vector2.Distance(OnScreen(grabbed), to) < 25, "the ground stays under the pointer");
        grabbed = GroundAt(to);
        Drag(to, from);
        WaitUntil("the camera rests", () => !FieldCamera.IsCameraMoved, 1);
        // Here the button comes up while the pointer still moves. The ground must pass the point
        // of release by more than 5 pixels.
        Expect(OnScreen(grabbed).Y < from.Y - 5, "ground that is let go in motion glides on");

        ExpectEqual(FieldCamera.DistanceDefault, FieldCamera.Distance, "the distance at the start");
        var turn = FieldCamera.RotationY;
        Drag(from, from + new Vector2(120, 0), RightButton);
        // Four pixels make one degree: 120 / 4 = 30.
        ExpectTurn(turn + 30, 0.1f, "120 pixels turn it by 30 degrees");
        Wheel(from, -10);
        WaitUntil("it is as far out as it goes", () => FieldCamera.Distance == FieldCamera.DistanceMax, 0.2f);
        Picture("far and turned");
        // This undoes the turn but not the distance, which the fingers need at its farthest.
        Drag(from, from - new Vector2(120, 0), RightButton);
    }

    private void SteerWithFingers()
    {
        var (turn, place) = (FieldCamera.RotationY, FieldCamera.Position);
        MoveTwoFingers(200, 100);
        // Halving the radius from 200 to 100 asks for a greater distance than allowed. The camera
        // may pass the limit while the fingers are down, and has to spring back once they are
        // lifted.
        Expect(FieldCamera.Distance > FieldCamera.DistanceMax, "a pinch goes beyond the farthest distance");
        LiftFingers();
        WaitUntil("the camera has sprung back", () => FieldCamera.Distance == FieldCamera.DistanceMax, 0.2f);

        MoveTwoFingers(100, 200);
        Expect(MathF.Abs(FieldCamera.Distance - FieldCamera.DistanceMax / 2) < 0.1f, "fingers spread to twice their distance halve the camera's");
        LiftFingers();
        MoveTwoFingers(150, 150, twist: 5);
        // Five degrees are too few to begin a turn, hence no slack at all.
        ExpectTurn(turn, 0, "a slight twist does nothing");
        LiftFingers();

        var grabbed = GroundAt(Middle + new Vector2(150, 0));
        MoveTwoFingers(150, 150, twist: 60);
        var way = OnScreen(grabbed) - Middle;
        // The ground starts under the right finger, at 0 degrees from the middle. The fingers turn
        // by 60, but the part that it takes to begin is lost, so the ground ends between 30 and
        // 60.
        Expect(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) is > 30 and < 60, "the ground turns with the fingers, less the twist that it takes to begin");
        Picture("twisted");
        var twisted = FieldCamera.RotationY;
        // Finger 2 comes down while 0 and 1 still are, and then finger 0 moves alone. With two
        // fingers that would have turned the view.
        Host.PointerDown(Middle, 2);
        MoveAlong(Middle, Middle + new Vector2(100, 0), 0);
        ExpectTurn(twisted, 0, "a third finger ends the gesture");
        Release(2);
        LiftFingers();
        // The pairs of fingers moved evenly about the middle, so zooming and turning must not have
        // shifted the camera's place.
        ExpectEqual(place, FieldCamera.Position, "the place looked at, after all that two fingers did");
        // Turns back to the angle at the start, at four pixels a degree: a difference of -45
        // degrees makes a drag of 180 pixels to the left.
        Drag(Middle, Middle + new Vector2(4 * MathEx.DeltaAngle(twisted, turn), 0), RightButton);
    }

    /// <summary>They go down left and right of the middle, and stay down.</summary>
    private void MoveTwoFingers(float fromRadius, float toRadius, float twist = 0)
    {
        const int Steps = 20;
        Press(Middle - new Vector2(fromRadius, 0), 0);
        Host.PointerDown(Middle + new Vector2(fromRadius, 0), 1);
        for (var i = 1f; i <= Steps; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(twist * i / Steps));
            // Both fingers use this one offset with opposite signs, which keeps their centre in
            // place. From radius 200 to 100, step 10 of 20 puts them 150 from the middle.
            var way = new Vector2(cos, sin) * MathEx.Lerp(fromRadius, toRadius, i / Steps);
            Host.PointerMove(Middle - way, 0);
            Host.PointerMove(Middle + way, 1);
            Step();
        }
    }

    private void LiftFingers()
    {
        Release(0);
        Release(1);
    }

    private void PlayWithOneFinger()
    {
        var tank = OwnUnits("light_tank")[0];
        // Clears the selection, so that the tank can have been selected by nothing but the tap.
        Tap(Point("panelDeselection"));
        Tap(PointAt(tank));
        ExpectSelected([tank], "a tap");
        Tap(PointAtCell(17, 30));
        HurryUntil("the tank has followed the finger", () => IsAt(tank, 17, 30), 20);

        var (grabbed, to) = (GroundAt(Middle), Middle + new Vector2(80, 40));
        Press(Middle, 0);
        MoveAlong(Middle, to, 0);
        Expect(Vector2.Distance(OnScreen(grabbed), to) < 5, "the ground stays under the finger");
        Release(0);

        // The frame begins 30 pixels before the tank on both axes and grows to 60, so the tank
        // ends up in its middle. The finger first has to rest, as moving at once would drag the
        // map.
        var corner = PointAt(tank) - new Vector2(30);
        Press(corner, 0);
        WaitUntil("a resting finger opens the frame", () => Mode == GUIBattleLayoutType.SelectRectangle && Selection.IsEmpty, 1);
        MoveAlong(corner, corner + new Vector2(60), 0);
        Release(0);
        ExpectSelected([tank], "the finger's frame");

        void Tap(Vector2 at)
        {
            Press(at, 0);
            Release(0);
        }
    }

    /// <summary>The frame's first corner stays on its ground, so the frame may be larger than the screen.</summary>
    private void ScrollAtTheEdge()
    {
        var riflemen = OwnUnits("rifleman");
        BringIntoView(riflemen[0].TransformCache.Position, exactly: true);
        var places = riflemen.ConvertAll(unit => OnScreen(unit.TransformCache.Position));
        var from = places.Aggregate(Vector2.Min) - new Vector2(40);
        // Five pixels from the right edge is near enough to make the camera slide. The height lies
        // 40 pixels past the last rifleman, so the frame encloses them all.
        var edge = new Vector2(Display.Width - 5, places.Max(place => place.Y) + 40);
        Press(from);
        WaitUntil("the frame opens", () => Mode == GUIBattleLayoutType.SelectRectangle, 1);
        MoveAlong(from, edge);
        var start = FieldCamera.Position;
        Pass(1);
        // One second has passed with the pointer still. Besides the distance, the old place must
        // now lie left of the middle, which shows that the camera went right.
        Expect(Vector3.Distance(start, FieldCamera.Position) is > 5.8f and < 6.3f && OnScreen(start).X < Middle.X,
            "the camera slides six cells a second towards that edge");
        Picture("edge");
        Release();
        Expect(riflemen.TrueForAll(Selection.SelectedUnits.Contains), "those whom the frame began with are selected");
        start = FieldCamera.Position;
        Pass(0.2f);
        // The slide has to stop with the button and not glide on, as a dragged map does.
        ExpectEqual(start, FieldCamera.Position, "the camera's place after the button is up");
    }
}
