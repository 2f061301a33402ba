using SkiaSharp;

namespace Engine;

/// <summary>Drawing on pixels in memory: premultiplied colours, rows from the top down.</summary>
internal static class PixelCanvas
{
    public static unsafe void Draw(int width, int height, Span<Color32> pixels, Action<SKCanvas> draw)
    {
        fixed (Color32* start = pixels)
        {
            using SKSurface surface =
                SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start, width * sizeof(Color32));
            draw(surface.Canvas);
        }
    }
}
