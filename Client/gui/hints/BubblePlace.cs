namespace com.stonecrow.vyr.client.gui;

/// <summary>Where a bubble stands so that it never covers what was pressed: above it or, without room there, below it.</summary>
public static class BubblePlace
{
    private const float Gap = 8, Margin = 16, FingerSize = 24, HighestThing = 160;

    /// <summary>The bubble's upper left corner, in the units of the object that holds it.</summary>
    public static Vector3 Find(Transform holder, Vector3 touched, float width, float height)
    {
        var thing = FindThing(holder, touched);
        var corner = holder.ToLocalPoint(Camera.Interface!.ScreenToWorld(new(Display.Width, Display.Height, 0)));
        var left = Math.Clamp(thing.Center.X - width / 2, Margin - corner.X, Math.Max(corner.X - Margin - width, Margin - corner.X));
        var top = thing.Max.Y + Gap + height;
        return new(left, top <= corner.Y - Margin ? top : thing.Min.Y - Gap, 0);
    }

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
