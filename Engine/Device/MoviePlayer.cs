namespace Engine;

/// <summary>Plays a template in place of a video file, found by the file's last name; an unknown one finishes in the next frame.</summary>
public sealed class MoviePlayer : SceneComponent
{
    readonly List<ClipPlayer> players = [];
    SceneObject? movie;
    int startFrame;

    public bool IsPlaying { get; private set; }
    public bool HasPicture => movie != null && movie.ActiveSelf;
    public Action? Finished { get; set; }

    /// <summary>Gives false for a template with a mistake.</summary>
    public bool Open(string path)
    {
        Stop();
        try
        {
            SceneObject? template = Templates.Find(System.IO.Path.GetFileNameWithoutExtension(path));
            if (template != null)
                movie = SceneObject.Clone(template, Transform, false);
        }
        catch (TemplateException error)
        {
            EngineLog.Exception(error, this);
            return false;
        }
        if (movie != null)
            movie.SetActive(false);
        Play();
        return true;
    }

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        if (movie != null)
        {
            movie.SetActive(false);
            movie.SetActive(true);
        }
        IsPlaying = true;
        startFrame = Clock.Frame;
    }

    /// <summary>The picture goes, and <see cref="Finished"/> isn't called.</summary>
    public void Stop()
    {
        IsPlaying = false;
        SceneObject.Destroy(movie);
        movie = null;
    }

    /// <summary>The last picture stays.</summary>
    protected override void OnUpdate()
    {
        if (!IsPlaying || Clock.Frame == startFrame || IsMoving())
            return;
        IsPlaying = false;
        Callback.Run(Finished, this);
    }

    bool IsMoving()
    {
        if (movie == null)
            return false;
        movie.GetComponentsInChildren(players);
        foreach (ClipPlayer player in players)
            if (player.IsPlaying())
                return true;
        return false;
    }
}
