namespace Engine;

public sealed record SoundItem(string Id, string Category, bool IsDestroyedOnSceneLoad, float FadeOut);

/// <summary>Makes its items playable while it is active; patterns may hold <c>*</c>.</summary>
public sealed class SoundController : SceneComponent
{
    public string[] Items { get; set; } = [];
    public string[] Categories { get; set; } = [];
}

public sealed class AudioListener : SceneComponent
{
}
