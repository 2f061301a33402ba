namespace Engine;

/// <summary>Shows a texture, or loads that of <see cref="TexturePath"/> when it is enabled without one.</summary>
public class UITexture : UIWidget
{
    public Texture? MainTexture { get; set; }
    public string TexturePath { get; set; } = "";
    public Rect UVRect { get; set; } = new(0, 0, 1, 1);
    public SpriteFlip Flip { get; set; }
}
