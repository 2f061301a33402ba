namespace Walks;

// What a person does with pointer and keys, and what he reads. Places are pixels from the lower left.
internal abstract partial class Walk
{
    protected const int LeftButton = -1, RightButton = -2;

    /// <summary>Two clicks with less between them would be a double click.</summary>
    private static readonly TimeSpan BetweenClicks = TimeSpan.FromSeconds(0.45);

    private TimeSpan nextClick;

    protected static bool IsShown(string thing) => Sight.Named(thing).Any(found => Sight.WhyUnseen(found) == null);

    /// <summary>Whether these words stand in a label that is seen, in whatever case.</summary>
    protected static bool Shows(string words) => Sight.Texts().Exists(label => label.Text.Contains(words, StringComparison.OrdinalIgnoreCase));

    /// <summary>The words of all labels that are seen in or below the thing.</summary>
    protected string Read(string thing)
    {
        var root = Find(thing).Transform;
        return string.Join(' ', Sight.Texts().Where(text => text.Label.Transform == root || text.Label.Transform.IsChildOf(root)).Select(text => text.Text));
    }

    /// <summary>Waits until a thing of that name is seen. "dialog/ok" is an "ok" anywhere below a "dialog".</summary>
    protected SceneObject Find(string thing, float patience = UsualPatience) => Await($"\"{thing}\"", () => Sight.Named(thing), Sight.WhyUnseen, patience);

    protected void WaitForText(string words, float patience = UsualPatience) =>
        WaitFor(() => Shows(words) ? null : $"\"{words}\" doesn't show. The screen says: {string.Join(" | ", Sight.Texts().Select(label => label.Text))}",
            patience);

    protected void WaitUntilGone(string thing, float patience = UsualPatience) => WaitUntil($"\"{thing}\" is gone", () => !IsShown(thing), patience);

    /// <summary>Waits until the thing is seen, at rest and not covered, and puts the pointer on it.</summary>
    protected Vector2 Point(string thing, float patience = UsualPatience) => Point($"\"{thing}\"", () => Sight.Named(thing), patience);

    /// <summary>The same for one of the things that the walk has found by itself.</summary>
    protected Vector2 Point(string description, Func<IEnumerable<SceneObject>> find, float patience = UsualPatience)
    {
        RestHand();
        return Sight.PlaceOf(Await(description, find, WhyUnreachable, patience));
    }

    protected void Click(string thing, float patience = UsualPatience) => Click(Point(thing, patience));

    /// <summary>Waits until the list has that entry, and clicks it, or what has that name in it.</summary>
    protected void ClickEntry<T>(string list, Func<T, bool> isIt, string? part = null) where T : SceneComponent => Click(Point($"The {typeof(T).Name} in \"{list}\"", () =>
        Sight.Named(list).SelectMany(found => found.GetComponentsInChildren<T>()).Where(isIt)
            .Select(entry => (part == null ? entry.Transform : entry.Transform.Find(part)!).SceneObject)));

    /// <summary>Clicks what has exactly this caption, in whatever case.</summary>
    protected void ClickText(string caption, float patience = UsualPatience) => Click(Point($"The caption \"{caption}\"", () => Sight.Texts()
        .Where(label => label.Text.Trim().Equals(caption, StringComparison.OrdinalIgnoreCase)).Select(label => label.Label.SceneObject), patience));

    protected void Click(Vector2 at) => Hold(at, 0);

    protected void DoubleClick(Vector2 at)
    {
        Click(at);
        nextClick = default;
        Click(at);
    }

    /// <summary>A long press.</summary>
    protected void Hold(Vector2 at, float seconds)
    {
        Press(at);
        Pass(seconds);
        Release();
    }

    protected void Drag(Vector2 from, Vector2 to, int button = LeftButton)
    {
        Press(from, button);
        MoveAlong(from, to, button);
        Release(button);
    }

    protected void Press(Vector2 at, int button = LeftButton)
    {
        RestHand();
        Host.PointerMove(at);
        Host.PointerDown(at, button);
        Step();
    }

    protected void MoveAlong(Vector2 from, Vector2 to, int button = LeftButton)
    {
        const int Steps = 8;
        for (int i = 1; i <= Steps; i++)
        {
            Host.PointerMove(Vector2.Lerp(from, to, (float)i / Steps), Math.Max(button, LeftButton));
            Step();
        }
    }

    protected void Release(int button = LeftButton)
    {
        Host.PointerUp(button);
        Step();
        Step();
        nextClick = GameClock.Elapsed + BetweenClicks;
    }

    protected void Wheel(Vector2 at, float steps)
    {
        Host.PointerMove(at);
        Step();
        Host.Wheel(steps);
        Step();
    }

    protected void Type(string text)
    {
        Host.TypeText(text);
        Step();
    }

    protected void Key(KeyCode key)
    {
        Host.KeyDown(key);
        Step();
        Host.KeyUp(key);
        Step();
    }

    private void RestHand() => WaitUntil("the hand has rested", () => GameClock.Elapsed >= nextClick);

    private SceneObject Await(string description, Func<IEnumerable<SceneObject>> find, Func<SceneObject, string?> findObstacle, float patience)
    {
        SceneObject? found = null;
        WaitFor(() =>
        {
            List<string> obstacles = [];
            foreach (var thing in find().ToList())
            {
                string? obstacle = thing == null ? "is gone" : findObstacle(thing);
                if (obstacle == null)
                {
                    found = thing;
                    return null;
                }
                obstacles.Add(obstacle);
            }
            return $"{description} {(obstacles.Count == 0 ? "isn't there" : string.Join("; another ", obstacles.Distinct().Take(4)))}";
        }, patience);
        return found!;
    }

    private string? WhyUnreachable(SceneObject thing)
    {
        if (Sight.WhyUnseen(thing) is { } reason)
            return reason;
        var at = Sight.PlaceOf(thing);
        Host.PointerMove(at);
        Step();
        if (thing == null || Sight.WhyUnseen(thing) != null || Vector2.Distance(at, Sight.PlaceOf(thing)) > 1)
            return "doesn't come to rest";
        if (!Pointer.Hovered.IsAlive(out var hit))
            return "takes no clicks";
        // A caption or an icon is clicked through the nearest thing around it that takes clicks.
        bool isOwn = hit == thing || hit.Transform.IsChildOf(thing.Transform) ||
            (thing.GetComponentInParent<Collider>().IsAlive(out var around) && around.SceneObject == hit);
        return isOwn ? null : "is covered by " + Sight.PathOf(hit);
    }
}
