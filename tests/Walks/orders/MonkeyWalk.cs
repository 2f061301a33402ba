/*
 * Throws random input at a battle and checks at intervals that it still obeys. DoSomething picks a
 * place with AnyPlace and a gesture for it, while Dismiss closes the windows that could end the
 * battle. Every 500 deeds CalmDown brings the screen back to its normal mode, and ExpectMapFollows
 * then checks that a drag moves the camera. At the end the army is sent to a cell from
 * FindFreeRoad, as proof that orders still reach the units. The choices come from one seeded
 * generator, so an added or removed call to it changes what follows.
 */
namespace Walks;

/// <summary>Thousands of senseless clicks, drags, long presses and Escapes leave no error behind, and a battle that can still be played.</summary>
internal sealed class MonkeyWalk : Walk
{
    private const int Deeds = 3000, DeedsInARow = 500;

    /// <summary>What would end the battle or the game, or change the window.</summary>
    private static readonly string[] Forbidden = ["hud_settings", "window_dialog"];

    /// <summary>
    /// SEED chooses another course; without it, or if it isn't a whole number, the seed is 1. A
    /// failure can so be tried again with the same sequence of random numbers.
    /// </summary>
    private readonly Random random = new(int.TryParse(Environment.GetEnvironmentVariable("SEED"), out var seed) ? seed : 1);

    protected override void Play()
    {
        StartRange("range", Fraction.RESISTANCE_ID);
        for (var i = 1; i <= Deeds; i++)
        {
            DoSomething();
            // No frame, one or two pass, so some deeds follow each other without a pause.
            for (var frames = random.Next(3); frames > 0; frames--)
                Step();
            // Counting from 1 puts the checks after deeds 500, 1000 and so on up to 3000, so the
            // last deeds are checked too.
            if (i % DeedsInARow != 0)
                continue;
            Picture($"after {i}");
            CalmDown();
            ExpectMapFollows();
        }

        // Comrades who stand around it may shut a single unit in.
        var (x, y) = FindFreeRoad();
        ClickText("Army");
        ClickCell(x, y);
        // 8 is the square of the distance to a cell two across and two down. FindFreeRoad takes a
        // cell with all own units farther away than that, so somebody within it must have moved
        // there. It searches columns 10 to 29 of rows 20 to 39, and throws if no cell will do.
        HurryUntil("somebody has obeyed", () => OwnUnits().Exists(unit => Point2i.DistanceSqr(unit.Cell, new Point2i(x, y)) <= 8), 400);
    }

    /// <summary>The monkey may have built anywhere else, and sent its units anywhere.</summary>
    private static (int X, int Y) FindFreeRoad() =>
        Enumerable.Range(20, 20).SelectMany(y => Enumerable.Range(10, 20).Select(x => (x, y)))
            .First(cell => BattleModel.Map.Cells[cell.y][cell.x] is { Build: false, Pass: BattleCell.PASS_GROUND }
                && OwnUnits().TrueForAll(unit => Point2i.DistanceSqr(unit.Cell, new Point2i(cell.x, cell.y)) > 8));

    /// <summary>There and back, as one way may lead over the map's edge.</summary>
    private void ExpectMapFollows()
    {
        var (here, there) = (new Vector2(560, 330), new Vector2(720, 430));
        var start = FieldCamera.Position;
        DragMap(here, there);
        var turn = FieldCamera.Position;
        DragMap(there, here);
        // One drag that moved the camera is enough. If the first was stopped at the edge, the way
        // back still has room.
        Expect(turn != start || FieldCamera.Position != turn, $"a drag moves the map in the mode {Mode}");
    }

    private void DoSomething()
    {
        var at = AnyPlace();
        // The pointer moves first and a frame passes, so that what it hovers over is up to date
        // when it is compared with the forbidden names.
        Host.PointerMove(at);
        Step();
        if (Pointer.Hovered.IsAlive(out var hit) && Forbidden.Any(Sight.PathOf(hit).Contains))
        {
            Dismiss();
            return;
        }
        // Of 20 numbers, 11 give a click, 2 a double click or a click and a drag, 3 a drag, and
        // one each a long press, a drag with the right button, the wheel and Escape. The wheel
        // turns by -3 to 3, so it may also stand still.
        switch (random.Next(20))
        {
            case < 11: Touch(at, at, 0); break;
            case < 13: Touch(at, at, 0); Touch(at, random.Next(2) == 0 ? at : AnyPlace(), 0); break;
            case < 16: Touch(at, AnyPlace(), 0); break;
            case 16: Touch(at, random.Next(2) == 0 ? at : AnyPlace(), 0.5f); break;
            case 17: Touch(at, AnyPlace(), 0, RightButton); break;
            case 18: Wheel(at, random.Next(-3, 4)); break;
            default: Key(KeyCode.Escape); break;
        }
    }

    /// <summary>Mostly on something: a button, a unit, a building.</summary>
    private Vector2 AnyPlace()
    {
        var screen = ScreenUtils.GetScreenRect();
        // Visible buttons, own units and buildings, or nothing, with equal chances.
        var places = random.Next(3) switch
        {
            0 => SceneObject.FindAll<UIButton>().Where(button => Sight.WhyUnseen(button.SceneObject) == null)
                .Select(button => Sight.PlaceOf(button.SceneObject)),
            1 => OwnUnits().Concat<ClientEntity>(OwnBuildings()).Select(entity => OnScreen(entity.TransformCache.Position)),
            _ => [],
        };
        // Places outside the screen are dropped. If none is left, as in the third case above, it
        // becomes a random point of the screen.
        return places.Where(place => screen.Contains(place)).ToArray() is [_, ..] found
            ? found[random.Next(found.Length)]
            : new Vector2(random.Next(screen.Width), random.Next(screen.Height));
    }

    private void Touch(Vector2 from, Vector2 to, float rest, int button = LeftButton)
    {
        Host.PointerDown(from, button);
        Step();
        Pass(rest);
        if (to != from)
            MoveAlong(from, to, button);
        Host.PointerUp(button);
        Step();
    }

    private void Dismiss()
    {
        if (new[] { "window_dialog/buttonCancel", "hud_settings/buttonClose" }.FirstOrDefault(IsShown) is { } button)
            Click(button);
    }

    private void CalmDown()
    {
        // && binds before ||: two rounds run in any case, and up to eight while the mode isn't the
        // default one. The two are needed even in the default mode, as a window may still be open
        // there.
        for (var i = 0; i < 8 && Mode != GUIBattleLayoutType.Default || i < 2; i++)
        {
            Dismiss();
            // The first cancel button that is shown gets the click; without one, a click on the
            // map has to do.
            string[] ways = ["buttonCancelationCancel", "buttonConfirmCancel", "miningCancel", "panelBuildingSet/buttonCancel", "panelDeselection"];
            if (ways.FirstOrDefault(IsShown) is { } button)
                Click(button);
            else
                Click(new Vector2(640, 450));
        }
    }
}
