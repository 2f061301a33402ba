/*
 * Take cuts an area out of a texture at full or half size and turns its rows over on the way. Its
 * result lies in one static buffer, so it holds only until the next Take and must be used before
 * that. TurnOver does the same to rows in place, without the buffer.
 */
namespace Engine;

/// <summary>Prepares parts of pictures for the GPU: rows from the bottom up, and a copy of half the size.</summary>
internal static class TextureCopies
{
    public const int Levels = 2;

    static Color32[] buffer = [];

    /// <summary>The pixels of one level that the area touches, and their place from the lower left.</summary>
    public static ReadOnlySpan<Color32> Take(Texture2D texture, int level, RectInt area, out RectInt place)
    {
        // A side of 1 pixel would shrink to 0 at level 1.
        int width = Math.Max(texture.Width >> level, 1), height = Math.Max(texture.Height >> level, 1), step = 1 << level;
        int left = area.X / step, top = area.Y / step;
        // The start rounds down and the end up, so pixels touched in part are included: at level
        // 1, x 3 to 7 gives columns 1 to 4. For an odd width the end is capped: 5 pixels make 2
        // columns, not 3.
        int right = Math.Min((area.X + area.Width + step - 1) / step, width), bottom = Math.Min((area.Y + area.Height + step - 1) / step, height);
        place = new(left, height - bottom, right - left, bottom - top);
        int count = place.Width * place.Height;
        if (count > buffer.Length)
            buffer = new Color32[count];
        int at = 0;
        for (int y = bottom - 1; y >= top; y--)
        {
            if (level == 0)
                texture.Pixels.AsSpan(y * width + left, place.Width).CopyTo(buffer.AsSpan(at));
            else
                for (int x = left; x < right; x++)
                    buffer[at + x - left] = Average(texture, x * step, y * step, step);
            at += place.Width;
        }
        return buffer.AsSpan(0, count);
    }

    /// <summary>The first row becomes the last one.</summary>
    public static void TurnOver(Span<Color32> pixels, int width, int height)
    {
        // With an odd height the middle row stays where it is.
        for (int y = 0; y < height / 2; y++)
        {
            Span<Color32> upper = pixels.Slice(y * width, width), lower = pixels.Slice((height - 1 - y) * width, width);
            for (int x = 0; x < width; x++)
                (upper[x], lower[x]) = (lower[x], upper[x]);
        }
    }

    static Color32 Average(Texture2D texture, int left, int top, int size)
    {
        // Counts the pixels really read, as a block is cut at the edge: in a texture 1 pixel wide
        // it holds 2, not 4.
        int r = 0, g = 0, b = 0, a = 0, count = 0;
        for (int y = top; y < Math.Min(top + size, texture.Height); y++)
            for (int x = left; x < Math.Min(left + size, texture.Width); x++, count++)
            {
                Color32 pixel = texture.Pixels[y * texture.Width + x];
                r += pixel.R;
                g += pixel.G;
                b += pixel.B;
                a += pixel.A;
            }
        return new((byte)(r / count), (byte)(g / count), (byte)(b / count), (byte)(a / count));
    }
}
