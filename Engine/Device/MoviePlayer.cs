namespace Engine;

/// <summary>Plays a template in place of a video file, found by the file's last name; an unknown one finishes in the next frame.</summary>
public sealed class MoviePlayer : SceneComponent
{
    public bool IsPlaying => throw new NotImplementedException();
    public bool HasPicture => throw new NotImplementedException();
    public Action? Finished { get; set; }

    public bool Open(string path, bool autoPlay = true) => throw new NotImplementedException();

    public void Play() => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();
}
