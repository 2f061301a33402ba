namespace Engine;

/// <summary>A scene on its way; with a held activation it waits for <see cref="Activate"/>.</summary>
public sealed class SceneRequest : AsyncRequest
{
    internal SceneRequest(string sceneName, bool isHeld, Action<SceneRequest>? done)
    {
        SceneName = sceneName;
        IsHeld = isHeld;
        Done = done;
    }

    public string SceneName { get; }
    public bool IsReadyToActivate => Template != null && !IsDone;
    public Action<float>? Progressed { get; set; }

    internal SceneObject? Template { get; set; }
    internal bool IsHeld { get; private set; }
    internal Action<SceneRequest>? Done { get; }

    /// <summary>The scene begins in the next frame, or as soon as it is ready.</summary>
    public void Activate() => IsHeld = false;

    internal void Report(float progress)
    {
        Progress = progress;
        Callback.Run(Progressed, progress);
    }
}
