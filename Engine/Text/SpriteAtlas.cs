namespace Engine;

/// <summary>The size of a sprite without its padding, the padding beside it, and the borders that keep their size when it is stretched.</summary>
public sealed record AtlasSprite(string Name, int Width, int Height, int PaddingLeft, int PaddingRight, int PaddingTop, int PaddingBottom, int BorderLeft, int BorderRight, int BorderTop, int BorderBottom);

/// <summary>Sprites by name; an unknown name gives <c>null</c>.</summary>
public sealed class SpriteAtlas : Asset
{
    internal SpriteAtlas(string name) => Name = name;

    public AtlasSprite? this[string name] => throw new NotImplementedException();
    public IReadOnlyList<string> Names => throw new NotImplementedException();
    public Texture? Texture => throw new NotImplementedException();

    /// <summary>Where the sprite lies in <see cref="Texture"/>, from 0 to 1; draws it there at first use.</summary>
    internal Rect Place(AtlasSprite sprite) => throw new NotImplementedException();
}
