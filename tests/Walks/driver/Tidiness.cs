/*
 * Compares boxes in screen pixels: the printed areas of drawn labels with one another, then labels
 * and buttons with the edges of the screen. FindFaults yields lazily, so the caller has to go
 * through the faults while the window still has the size to be judged. What lies in a scroll view
 * may run past the edges.
 */
namespace Walks;

/// <summary>What spoils a window at a glance: words that are cut or lie on one another, and things that run off the screen.</summary>
internal static class Tidiness
{
    public static IEnumerable<string> FindFaults(SceneObject[] windows)
    {
        var texts = windows.SelectMany(window => window.GetComponentsInChildren<UILabel>()).Where(label => label.Text != "" && IsDrawn(label)).ToList();
        foreach (var label in texts)
        {
            if (label.IsCut)
                yield return $"\"{label.Text}\" is cut in {Sight.PathOf(label.SceneObject)}";
            // Only earlier labels are compared, so that a pair isn't reported twice: of A, B and
            // C, B meets A, and C meets both.
            foreach (var other in texts.TakeWhile(other => other != label).Where(other => Overlap(WordsOf(label), WordsOf(other))))
                yield return $"\"{label.Text}\" lies on \"{other.Text}\" in {Sight.PathOf(label.SceneObject)}";
        }
        var buttons = windows.SelectMany(window => window.GetComponentsInChildren<UIButton>())
            .Select(button => button.GetComponent<UIWidget>()!).Where(IsDrawn);
        foreach (var (thing, box) in texts.Select(label => ((UIWidget)label, WordsOf(label)))
            .Concat(buttons.Select(button => (button, OnScreen(button, button.LocalArea)))))
        {
            if (!IsInList(thing) && (box.X < -1 || box.Y < -1 || box.Z > Display.Width + 1 || box.W > Display.Height + 1))
                yield return $"{Sight.PathOf(thing.SceneObject)} runs off the screen";
        }
    }

    /// <summary>
    /// Being off the screen is a fault to be found here, so such a thing still counts as drawn,
    /// unless a list has scrolled it away.
    /// </summary>
    private static bool IsDrawn(UIWidget widget) => Sight.WhyUnseen(widget) is not { } reason || (reason.StartsWith("is off the screen") && !IsInList(widget));

    private static bool IsInList(UIWidget widget) => widget.GetComponentInParent<UIScrollView>() != null;

    private static Vector4 WordsOf(UILabel label) => OnScreen(label, label.PrintedArea);

    /// <summary>Left, bottom, right and top in pixels.</summary>
    private static Vector4 OnScreen(UIWidget widget, Rect area)
    {
        var low = Camera.Interface!.WorldToScreen(widget.Transform.ToWorldPoint(new(area.X, area.Y, 0)));
        var high = Camera.Interface.WorldToScreen(widget.Transform.ToWorldPoint(new(area.X + area.Width, area.Y + area.Height, 0)));
        return new(low.X, low.Y, high.X, high.Y);
    }

    /// <summary>
    /// Boxes must share more than a pixel both ways: beside a right edge at 100, a left edge at 99
    /// passes and one at 98 overlaps.
    /// </summary>
    private static bool Overlap(Vector4 a, Vector4 b) => a.X + 1 < b.Z && b.X + 1 < a.Z && a.Y + 1 < b.W && b.Y + 1 < a.W;
}
