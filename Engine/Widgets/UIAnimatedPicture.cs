namespace Engine;

/// <summary>Plays a GIF on the <see cref="UITexture"/> of its object.</summary>
public sealed class UIAnimatedPicture : SceneComponent
{
    public string LoadOnEnableUrl { get; set; } = "";

    public void Play(string url) => throw new NotImplementedException();

    public void Play(ReadOnlySpan<byte> gif) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();
}
