using System.Buffers;

namespace Engine;

/// <summary>The size of a sprite, and the borders that keep theirs when it is stretched.</summary>
public sealed record AtlasSprite(string Name, int Width, int Height, int BorderLeft = 0, int BorderRight = 0, int BorderTop = 0, int BorderBottom = 0)
{
    /// <summary>The colour for words that stand on it; null for the usual one.</summary>
    internal Color? Ink { get; init; }

    internal bool HasBorder => BorderLeft + BorderRight + BorderTop + BorderBottom > 0;
}

/// <summary>Sprites by name; an unknown name gives <c>null</c>.</summary>
public sealed class SpriteAtlas : Asset
{
    // Pictures stay for long, so only the first sizes of a sprite are drawn exactly; all later ones share a few.
    const int ExactSizes = 4;

    readonly SpriteSource source;
    readonly Dictionary<AtlasSprite, Dictionary<(int Width, int Height), AtlasPlace>> pictures = [];

    /// <summary>The project's drawn sprites under another name.</summary>
    internal SpriteAtlas(string name) : this(name, Default.source)
    {
    }

    internal SpriteAtlas(string name, SpriteSource source)
    {
        Name = name;
        this.source = source;
    }

    public AtlasSprite? this[string name] => source.Find(name);
    public IReadOnlyList<string> Names => source.Names;

    /// <summary>All drawn sprites; what widgets show that name no atlas.</summary>
    internal static SpriteAtlas Default => EngineHost.Current.WidgetSystem.Sprites;

    /// <summary>The sprite's picture with that many pixels; drawn when it is first asked for.</summary>
    internal AtlasPlace Draw(AtlasSprite sprite, int width, int height)
    {
        if (!pictures.TryGetValue(sprite, out Dictionary<(int Width, int Height), AtlasPlace>? sizes))
            pictures[sprite] = sizes = [];
        if (sizes.TryGetValue((width, height), out AtlasPlace place) && !place.IsLost)
            return place;
        (int Width, int Height) rounded = (RoundUp(width), RoundUp(height));
        if (rounded != (width, height) && sizes.Values.Count(kept => !kept.IsLost) >= ExactSizes)
            return Draw(sprite, rounded.Width, rounded.Height);
        using IMemoryOwner<Color32> lent = MemoryPool<Color32>.Shared.Rent(width * height);
        Span<Color32> pixels = lent.Memory.Span[..(width * height)];
        pixels.Clear();
        source.Draw(sprite, width, height, pixels);
        return sizes[(width, height)] = PictureAtlas.Shared.Add(width, height, pixels);
    }

    /// <summary>To one of eight sizes between a power of two and the next.</summary>
    static int RoundUp(int size)
    {
        int step = 1 << Math.Max(int.Log2(size) - 3, 0);
        return (size + step - 1) / step * step;
    }
}

/// <summary>Where the sprites of an atlas come from.</summary>
internal abstract class SpriteSource
{
    public abstract IReadOnlyList<string> Names { get; }

    /// <summary>Always the same object for a name; <c>null</c> for an unknown one.</summary>
    public abstract AtlasSprite? Find(string name);

    /// <summary>Fills a picture of that size: premultiplied colours, rows from the top down.</summary>
    public abstract void Draw(AtlasSprite sprite, int width, int height, Span<Color32> pixels);
}
