using System.Buffers;
using SkiaSharp;

namespace Engine;

/// <summary>A glyph in the atlas. Left and bottom are its picture's way from the pen, in pixels.</summary>
internal sealed record GlyphPicture(AtlasPlace Place, int Left, int Bottom, int Width, int Height);

/// <summary>Glyphs as they are drawn: at their true pixel size, since stretched ones are blurred. Each is made when it is first shown.</summary>
internal static class GlyphPictures
{
    /// <summary>Places between two pixels for which there are pictures of their own; letters would stand unevenly otherwise.</summary>
    public const int Steps = 4;

    const int LargestSize = 400;
    const float Slant = -0.2f;

    static readonly Dictionary<(FontGlyph Glyph, int Size, int Step, bool IsItalic, int Outline), GlyphPicture> pictures = [];

    /// <summary><paramref name="outline"/> is its width around the glyph in half pixels; 0 gives the glyph itself.</summary>
    public static GlyphPicture Find(FontGlyph glyph, int size, int step, bool isItalic, int outline)
    {
        size = Math.Clamp(size, 1, LargestSize);
        if (!pictures.TryGetValue((glyph, size, step, isItalic, outline), out GlyphPicture? picture) || picture.Place.IsLost)
            pictures[(glyph, size, step, isItalic, outline)] = picture = Draw(glyph, size, step / (float)Steps, isItalic, outline);
        return picture;
    }

    static GlyphPicture Draw(FontGlyph glyph, int size, float shift, bool isItalic, int outline)
    {
        if (glyph.IsBlank)
            return new(default, 0, 0, 0, 0);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        if (outline > 0)
            (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, outline, SKStrokeJoin.Round);
        if (glyph.Font == null)
            return DrawBox(glyph.Advance * size, size, paint);
        using var font = new SKFont(glyph.Font, size, 1, isItalic ? Slant : 0)
        {
            Hinting = SKFontHinting.Slight, Edging = SKFontEdging.Antialias, Subpixel = true, Embolden = glyph.IsThickened,
        };
        font.MeasureText(glyph.Text, out SKRect bounds, paint);
        return Draw(bounds, outline, canvas => canvas.DrawText(glyph.Text, shift, 0, SKTextAlign.Left, font, paint));
    }

    /// <summary>Stands for what no font has.</summary>
    static GlyphPicture DrawBox(float width, int size, SKPaint paint)
    {
        float line = MathF.Max(1, MathF.Round(size / 14f)), margin = MathF.Round(width * 0.1f) + line / 2;
        var box = new SKRect(margin, -MathF.Round(size * 0.72f) + line / 2, width - margin, -line / 2);
        (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, line + paint.StrokeWidth);
        return Draw(box, (int)paint.StrokeWidth, canvas => canvas.DrawRect(box, paint));
    }

    /// <summary>Bounds as the drawing library gives them: y down, from the pen.</summary>
    static GlyphPicture Draw(SKRect bounds, int outline, Action<SKCanvas> draw)
    {
        int rim = outline / 2 + 2;
        int left = (int)MathF.Floor(bounds.Left) - rim, top = (int)MathF.Floor(bounds.Top) - rim;
        int width = (int)MathF.Ceiling(bounds.Right) + rim - left, height = (int)MathF.Ceiling(bounds.Bottom) + rim - top;
        using IMemoryOwner<Color32> lent = MemoryPool<Color32>.Shared.Rent(width * height);
        Span<Color32> pixels = lent.Memory.Span[..(width * height)];
        pixels.Clear();
        PixelCanvas.Draw(width, height, pixels, canvas =>
        {
            canvas.Translate(-left, -top);
            draw(canvas);
        });
        return new(PictureAtlas.Shared.Add(width, height, pixels), left, -(top + height), width, height);
    }
}
