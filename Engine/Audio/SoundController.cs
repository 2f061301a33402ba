namespace Engine;

public sealed record SoundItem(string Id, string Category, bool IsDestroyedOnSceneLoad, float FadeOut);

/// <summary>Makes its items playable while it is active; patterns may hold <c>*</c>.</summary>
public sealed class SoundController : SceneComponent
{
    public string[] Items { get; set; } = [];

    /// <summary>All sounds of these categories too.</summary>
    public string[] Categories { get; set; } = [];

    internal bool Carries(SoundItem item)
    {
        foreach (string category in Categories)
            if (category == item.Category)
                return true;
        foreach (string pattern in Items)
            if (SoundRecipe.Matches(pattern, item.Id))
                return true;
        return false;
    }

    internal override void WhenEnabled() => EngineHost.Current.AudioSystem.Controllers.Add(this);

    internal override void WhenDisabled() => EngineHost.Current.AudioSystem.Controllers.Remove(this);
}

/// <summary>The place from which the sounds of the world are heard; without one they are all equally near.</summary>
public sealed class AudioListener : SceneComponent
{
    internal override void WhenEnabled() => EngineHost.Current.AudioSystem.Listeners.Add(this);

    internal override void WhenDisabled() => EngineHost.Current.AudioSystem.Listeners.Remove(this);
}
