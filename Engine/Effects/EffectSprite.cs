namespace Engine;

/// <summary>A sprite as effects draw it; looked up when its name changes.</summary>
internal struct EffectSprite
{
    // Effects come close to the camera.
    const int Sharpness = 2;

    string? name;
    AtlasPlace place;

    /// <summary>Width by height; 0 when there is no such sprite.</summary>
    public float Aspect { get; private set; }
    public readonly Texture2D Page => place.Page;
    public readonly Rect UV => place.UV;

    public void Find(string wanted)
    {
        if (name == wanted && !place.IsLost)
            return;
        (name, place, Aspect) = (wanted, default, 0);
        if (SpriteAtlas.Default[wanted] is not { } sprite)
            return;
        Aspect = sprite.Width / (float)sprite.Height;
        place = SpriteAtlas.Default.Draw(sprite, sprite.Width * Sharpness, sprite.Height * Sharpness);
    }
}
