namespace Engine;

/// <summary>Shows a texture, or loads that of <see cref="TexturePath"/> when it is enabled without one.</summary>
public class UITexture : UIWidget
{
    bool isLoading;

    public Texture? MainTexture { get; set; }
    public string TexturePath { get; set; } = "";
    public Rect UVRect { get; set; } = new(0, 0, 1, 1);
    public SpriteFlip Flip { get; set; }

    internal override Vector2 NaturalSize => MainTexture != null ? new(MainTexture.Width, MainTexture.Height) : base.NaturalSize;

    internal override void WriteQuads(QuadBuffer quads, in PixelPlace place)
    {
        if (MainTexture == null)
            return;
        quads.Texture = MainTexture;
        Rect area = place.Snap(LocalArea);
        new PatchWriter(quads, UVRect, area, Flip, Tint).Write(area, new(0, 0, 1, 1), area);
    }

    internal override void WhenEnabled()
    {
        base.WhenEnabled();
        if (MainTexture != null || string.IsNullOrEmpty(TexturePath) || isLoading)
            return;
        isLoading = true;
        Assets.LoadAsync(TexturePath, Loaded);
    }

    /// <summary>Others may show the same texture: it goes with those that nothing uses.</summary>
    internal override void WhenDestroyed()
    {
        base.WhenDestroyed();
        MainTexture = null;
    }

    void Loaded(AssetRequest request)
    {
        isLoading = false;
        if (this != null && MainTexture == null && request.Result is Texture2D texture)
            MainTexture = texture;
    }
}
