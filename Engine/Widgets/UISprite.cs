namespace Engine;

public enum SpriteMode { Simple, Sliced, Tiled, Filled }

public enum SpriteFill { Horizontal, Vertical, Radial90, Radial180, Radial360 }

public enum SpriteFlip { None, Horizontal, Vertical, Both }

/// <summary>Shows a picture of an atlas; a name that the atlas lacks draws nothing.</summary>
public partial class UISprite : UIWidget
{
    AtlasSprite? sprite;
    SpriteAtlas? knownAtlas;
    string? knownName;
    AtlasPlace picture;
    (int Width, int Height) pictureSize, wantedSize;
    int wantedSince;

    /// <summary>All drawn sprites, unless set.</summary>
    public SpriteAtlas? Atlas
    {
        get => field == null ? SpriteAtlas.Default : field;
        set;
    }

    public string SpriteName { get; set; } = "";

    public AtlasSprite? Sprite
    {
        get
        {
            SpriteAtlas atlas = Atlas!;
            if (ReferenceEquals(atlas, knownAtlas) && SpriteName == knownName)
                return sprite;
            (knownAtlas, knownName) = (atlas, SpriteName);
            pictureSize = default;
            return sprite = string.IsNullOrEmpty(SpriteName) ? null : atlas[SpriteName];
        }
    }

    public SpriteMode Mode { get; set; }
    public SpriteFill Fill { get; set; }
    public float FillAmount { get; set; } = 1;

    /// <summary>Fills from the right, from the top or against the clock.</summary>
    public bool FillInverted { get; set; }
    public SpriteFlip Flip { get; set; }

    /// <summary>The part of the widget in which the sprite is drawn, from 0 to 1; scroll bars show by it where the view stands.</summary>
    internal Rect DrawnShare { get; set; } = new(0, 0, 1, 1);

    internal override Vector2 NaturalSize => Sprite is { } shown ? new(shown.Width, shown.Height) : base.NaturalSize;
}
