/*
 * Carries one scene load between its caller and the scene system, which reports 0.9 once the
 * template is found and runs Done only on success.
 */
namespace Engine;

/// <summary>A scene on its way.</summary>
public sealed class SceneRequest : AsyncRequest
{
    internal SceneRequest(string sceneName, Action<SceneRequest>? done)
    {
        SceneName = sceneName;
        Done = done;
    }

    public string SceneName { get; }
    public Action<float>? Progressed { get; set; }

    internal Action<SceneRequest>? Done { get; }

    internal void Report(float progress)
    {
        Progress = progress;
        Callback.Run(Progressed, progress);
    }
}
