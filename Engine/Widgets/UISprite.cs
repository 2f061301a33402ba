namespace Engine;

public enum SpriteMode { Simple, Sliced, Tiled, Filled }

public enum SpriteFill { Horizontal, Vertical, Radial90, Radial180, Radial360 }

public enum SpriteFlip { None, Horizontal, Vertical, Both }

/// <summary>Shows a picture of an atlas; a name that the atlas lacks draws nothing.</summary>
public class UISprite : UIWidget
{
    public SpriteAtlas? Atlas { get; set; }
    public string SpriteName { get; set; } = "";
    public AtlasSprite? Sprite => throw new NotImplementedException();
    public SpriteMode Mode { get; set; }
    public SpriteFill Fill { get; set; }
    public float FillAmount { get; set; } = 1;
    public bool FillInverted { get; set; }
    public SpriteFlip Flip { get; set; }
}
