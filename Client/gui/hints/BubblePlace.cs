namespace com.stonecrow.vyr.client.gui;

/// <summary>Where a bubble stands so that it never covers what was pressed: above it, below it or beside it, wherever it covers least else.</summary>
public static class BubblePlace
{
    private const float Gap = 8, Margin = 16, FingerSize = 24, HighestThing = 160;

    /// <summary>The bubble's upper left corner, in the units of the object that holds it.</summary>
    public static Vector3 Find(Transform holder, Vector3 touched, float width, float height)
    {
        var thing = FindThing(holder, touched);
        var corner = holder.ToLocalPoint(Camera.Interface!.ScreenToWorld(new(Display.Width, Display.Height, 0)));
        var (right, top) = (corner.X - Margin, corner.Y - Margin);
        var middle = new Vector2(thing.Center.X - width / 2, thing.Center.Y + height / 2);
        var (above, below) = (thing.Max.Y + Gap + height, thing.Min.Y - Gap);
        float[] lefts = [middle.X, thing.Center.X - FingerSize, thing.Center.X + FingerSize - width];
        List<Vector3> places = [.. lefts.Select(left => Math.Clamp(left, -right, Math.Max(right - width, -right)))
            .SelectMany(left => new Vector3[] { new(left, above, 0), new(left, below, 0) })];
        places.AddRange([new(thing.Max.X + Gap, middle.Y, 0), new(thing.Min.X - Gap - width, middle.Y, 0)]);
        var others = FindOthers(holder);
        return places.Where(place => place.X >= -right && place.X + width <= right && place.Y <= top && place.Y - height >= -top)
            .DefaultIfEmpty(places[above <= top ? 0 : 1])
            .MinBy(place => others.Sum(other => Shared(other, new(place + new Vector3(width, -height, 0) / 2, new(width, height, 0)))));
    }

    /// <summary>All words and buttons that are seen, but for the bubble's own.</summary>
    private static List<Bounds> FindOthers(Transform holder)
    {
        var buttons = SceneObject.FindAll<UIButton>().Select(button => button.GetComponent<UIWidget>()).OfType<UIWidget>().Where(IsSeen)
            .Select(button => UIWidget.RelativeBounds(holder, button.Transform)).Where(area => area.Size.Y <= HighestThing);
        var labels = SceneObject.FindAll<UILabel>().Where(label => label.Text != "" && IsSeen(label));
        return [.. buttons, .. labels.Select(label => AreaOf(holder, label))];

        bool IsSeen(UIWidget thing) => !thing.Transform.IsChildOf(holder) && !IsCovered(thing);
    }

    /// <summary>By another page or window.</summary>
    private static bool IsCovered(UIWidget thing)
    {
        var corners = thing.WorldCorners;
        var middle = Camera.Interface!.WorldToScreen((corners[0] + corners[2]) / 2);
        return Pointer.FindAt(new(middle.X, middle.Y)).IsAlive(out var top) && top.GetComponentInParent<UIArea>().IsAlive(out var area) && area.View != thing.View;
    }

    private static Bounds AreaOf(Transform holder, UILabel label)
    {
        var words = label.PrintedArea;
        var area = new Bounds(holder.ToLocalPoint(label.Transform.ToWorldPoint(new(words.X, words.Y, 0))), default);
        area.Encapsulate(holder.ToLocalPoint(label.Transform.ToWorldPoint(new(words.X + words.Width, words.Y + words.Height, 0))));
        return area;
    }

    /// <summary>How much of one area lies in the other.</summary>
    private static float Shared(Bounds a, Bounds b) =>
        Math.Max(Math.Min(a.Max.X, b.Max.X) - Math.Max(a.Min.X, b.Min.X), 0) * Math.Max(Math.Min(a.Max.Y, b.Max.Y) - Math.Max(a.Min.Y, b.Min.Y), 0);

    /// <summary>Something as high as a page, or the world, counts as the spot that was touched.</summary>
    private static Bounds FindThing(Transform holder, Vector3 touched)
    {
        var pressed = Pointer.Current?.PressedObject;
        if (pressed != null && pressed != Pointer.Fallback && pressed.GetComponent<UIWidget>() != null)
        {
            var bounds = UIWidget.RelativeBounds(holder, pressed.Transform);
            if (bounds.Size.Y <= HighestThing && bounds.Contains(touched with { Z = bounds.Center.Z }))
                return bounds;
        }
        return new(touched, new(FingerSize * 2));
    }
}
