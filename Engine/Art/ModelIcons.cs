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
    const int Size = 192, Samples = 3;
    const float Outline = 3;

    readonly Dictionary<string, AtlasSprite> sprites = [];

    /// <summary>Some templates, such as those of sounds, have nothing to be seen.</summary>
    public override IReadOnlyList<string> Names => host.TemplateSystem.Names.Where(name => IsModel(name) && Templates.Find(name)!.GetComponentInChildren<MeshRenderer>() != null).ToArray();

    public override AtlasSprite? Find(string name)
    {
        if (!sprites.TryGetValue(name, out AtlasSprite? sprite) && IsModel(name))
            sprites[name] = sprite = new(name, Size, Size, 0, 0, 0, 0, 0, 0, 0, 0);
        return sprite;
    }

    public override void Draw(AtlasSprite sprite, int width, int height, Span<Color32> pixels)
    {
        int size = Math.Max(width, height) * Samples;
        using SKImage model = Render(sprite.Name, size);
        PixelCanvas.Draw(width, height, pixels, canvas =>
        {
            canvas.Scale(width / (float)size, height / (float)size);
            float radius = MathF.Max(Outline * size / Size, Samples);
            Color32 ground = host.TemplateSystem.Palette.Find("ground") ?? Color.Black;
            using var dark = SKColorFilter.CreateBlendMode(new(ground.R, ground.G, ground.B), SKBlendMode.SrcIn);
            using var wide = SKImageFilter.CreateDilate(radius, radius);
            using var outline = new SKPaint { ImageFilter = SKImageFilter.CreateColorFilter(dark, wide) };
            var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
            canvas.DrawImage(model, 0, 0, smooth, outline);
            canvas.DrawImage(model, 0, 0, smooth);
        });
    }

    bool IsModel(string name) => host.TemplateSystem.FindSource(name)?.Kind == "model";

    static unsafe SKImage Render(string name, int size)
    {
        Color32[] pixels = new ModelPicture(size).Draw(Templates.Find(name)!, SideColors.Find(name));
        fixed (Color32* start = pixels)
            return SKImage.FromPixelCopy(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start);
    }
}
