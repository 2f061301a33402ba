/*
 * Turns model templates into outlined icons and animated WebP files. ModelPicture draws a square
 * of raw pixels at three times the wanted size, Render shrinks it, and DrawOutlined lays it over
 * dark copies of its own shape. Find hands out a sprite without drawing; Draw fills in the pixels
 * when it is called. Single icons share lastPicture, whose pixel array the next drawing
 * overwrites, so a result is shrunk before another begins. DrawTurning keeps one picture for each
 * step, since all are measured before any is drawn.
 */
using SkiaSharp;

namespace Engine;

/// <summary>A sprite for every model template, drawn at first use and named like it.</summary>
public static class ModelIcons
{
    public static SpriteAtlas Atlas => EngineHost.Current.WidgetSystem.Icons;

    /// <summary>The model turning around once, as a file for <see cref="UIAnimatedPicture"/>.</summary>
    public static byte[] DrawTurning(string name, int size, int steps, TimeSpan time) =>
        new ModelIconSource(EngineHost.Current).DrawTurning(name, size, steps, time);
}

/// <summary>Models in the colour of their side, with a dark outline and no floor.</summary>
internal sealed class ModelIconSource(EngineHost host) : SpriteSource
{
    const int Size = 192, Samples = 3, OutlineSteps = 12;
    const float Outline = 3, MovieQuality = 80;

    readonly Dictionary<string, AtlasSprite> sprites = [];

    // Most icons have the same size, and a list shows many at once.
    ModelPicture lastPicture = new(0);

    /// <summary>Some templates, such as those of sounds, have nothing to be seen.</summary>
    public override IReadOnlyList<string> Names =>
        host.TemplateSystem.Names.Where(name => IsModel(name) && Templates.Find(name)!.GetComponentInChildren<MeshRenderer>() != null).ToArray();

    public override AtlasSprite? Find(string name)
    {
        // Names that are no model get null and are not stored, so they are checked again at the
        // next call.
        if (!sprites.TryGetValue(name, out AtlasSprite? sprite) && IsModel(name))
            sprites[name] = sprite = new(name, Size, Size);
        return sprite;
    }

    public override void Draw(AtlasSprite sprite, int width, int height, Span<Color32> pixels)
    {
        int samples = Math.Max(width, height) * Samples;
        // A picture's buffers have a fixed size, so another size needs a new one. An icon of 192
        // by 192 takes 576; the 0 at the start makes the first icon allocate.
        if (lastPicture.Size != samples)
            lastPicture = new(samples);
        using SKImage model = Render(lastPicture.Draw(Templates.Find(sprite.Name)!, SideColors.Find(sprite.Name)), samples, width, height);
        PixelCanvas.Draw(width, height, pixels, canvas => DrawOutlined(canvas, model));
    }

    /// <summary>All steps show the model in the same size.</summary>
    public byte[] DrawTurning(string name, int size, int steps, TimeSpan time)
    {
        SceneObject model = Templates.Find(name)!;
        // The angles stop one step short of a full turn, because the first frame closes the loop:
        // 4 steps give 0, 90, 180 and 270 degrees.
        ModelPicture[] pictures = [.. Enumerable.Range(0, steps).Select(step => new ModelPicture(size * Samples, step * 2 * MathF.PI / steps))];
        (Vector3 Min, Vector3 Max) room = pictures.Select(picture => picture.Measure(model))
            .Aggregate((all, one) => (Vector3.Min(all.Min, one.Min), Vector3.Max(all.Max, one.Max)));
        using SKSurface surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        SKWebpEncoderFrame[] frames = [.. pictures.Select(picture =>
        {
            using SKImage step = Render(picture.Draw(model, SideColors.Find(name), room), size * Samples, size, size);
            surface.Canvas.Clear();
            DrawOutlined(surface.Canvas, step);
            return new SKWebpEncoderFrame(surface.Snapshot(), time / steps);
        })];
        using SKData file = SKWebpEncoder.EncodeAnimated(frames, new(SKWebpEncoderCompression.Lossy, MovieQuality))!;
        return file.ToArray();
    }

    void DrawOutlined(SKCanvas canvas, SKImage model)
    {
        Color32 ground = host.TemplateSystem.Palette.Find("ground") ?? Color.Black;
        // SrcIn keeps the model's alpha but replaces its colour, so the shifted copies form a dark
        // silhouette that the model itself, drawn last, covers except for its rim.
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(new(ground.R, ground.G, ground.B), SKBlendMode.SrcIn) };
        // The outline shrinks with the picture but not below one pixel: 3 at a height of 192, 1.5
        // at 96, and 1 instead of 0.5 at 32.
        float radius = MathF.Max(Outline * model.Height / Size, 1);
        for (int i = 0; i < OutlineSteps; i++)
        {
            (float y, float x) = MathF.SinCos(i * 2 * MathF.PI / OutlineSteps);
            canvas.DrawImage(model, x * radius, y * radius, new SKSamplingOptions(SKFilterMode.Linear), dark);
        }
        canvas.DrawImage(model, 0, 0, SKSamplingOptions.Default);
    }

    bool IsModel(string name) => host.TemplateSystem.FindSource(name)?.Kind == "model";

    /// <summary>Drawn larger and made smaller, for smooth edges.</summary>
    static unsafe SKImage Render(Color32[] pixels, int size, int width, int height)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        // The image reads the array in place, so the array has to stay pinned until the drawing is
        // done.
        fixed (Color32* start = pixels)
        {
            using SKImage large = SKImage.FromPixels(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start);
            surface.Canvas.DrawImage(large, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return surface.Snapshot();
    }
}
