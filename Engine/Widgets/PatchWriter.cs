namespace Engine;

/// <summary>Writes a picture in pieces: stretched between its borders, repeated, or as a part of a circle. All places are in pixels.</summary>
internal readonly ref struct PatchWriter(QuadBuffer quads, Rect uv, Rect area, SpriteFlip flip, Color color)
{
    // Corners of so low a bar are a pixel or two: it is cut across only, since there may be hundreds.
    const float LowHeight = 8;

    readonly Color32 color = color;

    /// <summary>A piece of the picture, cut to what is shown.</summary>
    public void Write(Rect piece, Rect source, Rect shown)
    {
        float left = MathF.Max(piece.X, shown.X), bottom = MathF.Max(piece.Y, shown.Y);
        float right = MathF.Min(piece.X + piece.Width, shown.X + shown.Width), top = MathF.Min(piece.Y + piece.Height, shown.Y + shown.Height);
        if (left >= right || bottom >= top)
            return;
        float u = source.X + (left - piece.X) / piece.Width * source.Width, v = source.Y + (bottom - piece.Y) / piece.Height * source.Height;
        quads.Add(new(left, bottom, right - left, top - bottom),
            ToTexture(new(u, v, (right - left) / piece.Width * source.Width, (top - bottom) / piece.Height * source.Height)), color);
    }

    /// <summary>Nine pieces: corners keep their size, edges are stretched one way. Borders shrink when there is no space for them.</summary>
    public void WriteSliced(AtlasSprite sprite, Vector2 scale, Rect shown)
    {
        float left = MathF.Round(sprite.BorderLeft * scale.X), right = MathF.Round(sprite.BorderRight * scale.X);
        float bottom = MathF.Round(sprite.BorderBottom * scale.Y), top = MathF.Round(sprite.BorderTop * scale.Y);
        float fitX = MathF.Min(1, area.Width / MathF.Max(left + right, 1)), fitY = MathF.Min(1, area.Height / MathF.Max(bottom + top, 1));
        ReadOnlySpan<float> x = [area.X, area.X + left * fitX, area.X + area.Width - right * fitX, area.X + area.Width];
        ReadOnlySpan<float> y = [area.Y, area.Y + bottom * fitY, area.Y + area.Height - top * fitY, area.Y + area.Height];
        ReadOnlySpan<float> u = [0, (float)sprite.BorderLeft / sprite.Width, 1 - (float)sprite.BorderRight / sprite.Width, 1];
        ReadOnlySpan<float> v = [0, (float)sprite.BorderBottom / sprite.Height, 1 - (float)sprite.BorderTop / sprite.Height, 1];
        if (area.Height <= LowHeight && fitY < 1)
        {
            for (int column = 0; column < 3; column++)
                Write(new(x[column], area.Y, x[column + 1] - x[column], area.Height), new(u[column], 0, u[column + 1] - u[column], 1), shown);
            return;
        }
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                Write(new(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]),
                    new(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]), shown);
    }

    /// <summary>From the top left on.</summary>
    public void WriteTiles(Vector2 tile)
    {
        tile = Vector2.Max(tile, Vector2.One);
        for (float top = area.Y + area.Height; top > area.Y; top -= tile.Y)
            for (float left = area.X; left < area.X + area.Width; left += tile.X)
                Write(new(left, top - tile.Y, tile.X, tile.Y), new(0, 0, 1, 1), area);
    }

    /// <summary>Clockwise from the top; half circles stand on the lower edge, quarters in the lower left corner, and both begin at their left side.</summary>
    public void WriteSector(SpriteFill fill, float amount, bool isInverted)
    {
        const int steps = 4;
        Vector2 center = fill switch { SpriteFill.Radial360 => new(0.5f), SpriteFill.Radial180 => new(0.5f, 0), _ => Vector2.Zero };
        float start = fill == SpriteFill.Radial180 ? -90 : 0, range = fill switch { SpriteFill.Radial360 => 360, SpriteFill.Radial180 => 180, _ => 90 };
        float end = Math.Clamp(amount, 0, 1) * range;
        // Each stretch ends at a corner or a side's middle, so that it has one straight outer edge.
        float stretch = range / (fill == SpriteFill.Radial360 ? steps * 2 : fill == SpriteFill.Radial180 ? steps : 2);
        for (float from = 0; from < end; from += stretch)
        {
            Vector2 a = EdgeAt(center, Angle(start, range, from, isInverted)),
                b = EdgeAt(center, Angle(start, range, MathF.Min(from + stretch, end), isInverted));
            if (isInverted)
                (a, b) = (b, a);
            quads.Add(Corner(center), Corner(a), Corner(b), Corner(center));
        }
    }

    static float Angle(float start, float range, float way, bool isInverted) => start + (isInverted ? range - way : way);

    /// <summary>Where the ray meets the picture's edge; corners lie at 45 degrees whatever its shape.</summary>
    static Vector2 EdgeAt(Vector2 center, float degrees)
    {
        (float x, float y) = MathF.SinCos(degrees * MathF.PI / 180);
        Vector2 size = new(center.X == 0 ? 1 : 0.5f, center.Y == 0 ? 1 : 0.5f);
        return center + new Vector2(x, y) / MathF.Max(MathF.Abs(x), MathF.Abs(y)) * size;
    }

    QuadVertex Corner(Vector2 share)
    {
        Rect point = ToTexture(new(share.X, share.Y, 0, 0));
        return new(area.X + share.X * area.Width, area.Y + share.Y * area.Height, point.X, point.Y, color);
    }

    Rect ToTexture(Rect share)
    {
        if (flip is SpriteFlip.Horizontal or SpriteFlip.Both)
            (share.X, share.Width) = (1 - share.X, -share.Width);
        if (flip is SpriteFlip.Vertical or SpriteFlip.Both)
            (share.Y, share.Height) = (1 - share.Y, -share.Height);
        return new(uv.X + share.X * uv.Width, uv.Y + share.Y * uv.Height, share.Width * uv.Width, share.Height * uv.Height);
    }
}
