using SkiaSharp;

namespace Engine;

/// <summary>A sprite for every model template, drawn at first use and named like it.</summary>
public static class ModelIcons
{
    public static SpriteAtlas Atlas => EngineHost.Current.WidgetSystem.Icons;
}

/// <summary>Models in the colour of their side, with a dark outline and no floor.</summary>
internal sealed class ModelIconSource(EngineHost host) : SpriteSource
{
    const int Size = 192, Samples = 3, OutlineSteps = 12;
    const float Outline = 3;

    readonly Dictionary<string, AtlasSprite> sprites = [];

    /// <summary>Some templates, such as those of sounds, have nothing to be seen.</summary>
    public override IReadOnlyList<string> Names =>
        host.TemplateSystem.Names.Where(name => IsModel(name) && Templates.Find(name)!.GetComponentInChildren<MeshRenderer>() != null).ToArray();

    public override AtlasSprite? Find(string name)
    {
        if (!sprites.TryGetValue(name, out AtlasSprite? sprite) && IsModel(name))
            sprites[name] = sprite = new(name, Size, Size, 0, 0, 0, 0, 0, 0, 0, 0);
        return sprite;
    }

    public override void Draw(AtlasSprite sprite, int width, int height, Span<Color32> pixels)
    {
        using SKImage model = Render(sprite.Name, width, height);
        PixelCanvas.Draw(width, height, pixels, canvas =>
        {
            Color32 ground = host.TemplateSystem.Palette.Find("ground") ?? Color.Black;
            using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(new(ground.R, ground.G, ground.B), SKBlendMode.SrcIn) };
            float radius = MathF.Max(Outline * height / Size, 1);
            for (int i = 0; i < OutlineSteps; i++)
            {
                (float y, float x) = MathF.SinCos(i * 2 * MathF.PI / OutlineSteps);
                canvas.DrawImage(model, x * radius, y * radius, new SKSamplingOptions(SKFilterMode.Linear), dark);
            }
            canvas.DrawImage(model, 0, 0, SKSamplingOptions.Default);
        });
    }

    bool IsModel(string name) => host.TemplateSystem.FindSource(name)?.Kind == "model";

    /// <summary>Drawn larger and made smaller, for smooth edges.</summary>
    static unsafe SKImage Render(string name, int width, int height)
    {
        int size = Math.Max(width, height) * Samples;
        Color32[] pixels = new ModelPicture(size).Draw(Templates.Find(name)!, SideColors.Find(name));
        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        fixed (Color32* start = pixels)
        {
            using SKImage large = SKImage.FromPixels(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start);
            surface.Canvas.DrawImage(large, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return surface.Snapshot();
    }
}
