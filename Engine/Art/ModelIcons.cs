namespace Engine;

/// <summary>A sprite for every model template, drawn at first use.</summary>
public static class ModelIcons
{
    public static SpriteAtlas Atlas => throw new NotImplementedException();
}
