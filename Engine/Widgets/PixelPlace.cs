namespace Engine;

/// <summary>How a widget's units lie on the pixels that it is drawn on; it writes its quads in pixels.</summary>
internal readonly struct PixelPlace(Vector2 origin, Vector2 scale, bool isResizing)
{
    /// <summary>Pixels a unit.</summary>
    public Vector2 Scale => scale;

    /// <summary>It grows or shrinks from frame to frame: pictures that it has are stretched, instead of making new ones for each size.</summary>
    public bool IsResizing => isResizing;

    public Vector2 ToPixels(Vector2 units) => origin + units * scale;

    /// <summary>The area with its edges on whole pixels, where they are sharp.</summary>
    public Rect Snap(Rect units)
    {
        Vector2 low = ToPixels(new(units.X, units.Y)), high = ToPixels(new(units.X + units.Width, units.Y + units.Height));
        if (isResizing)
            return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
        float left = MathF.Floor(low.X + 0.5f), bottom = MathF.Floor(low.Y + 0.5f);
        return new(left, bottom, MathF.Floor(high.X + 0.5f) - left, MathF.Floor(high.Y + 0.5f) - bottom);
    }
}
