namespace Engine;

/// <summary>Replaces one scene by another.</summary>
public static class SceneLoader
{
    public static string ActiveScene => throw new NotImplementedException();
    public static bool IsLoading => throw new NotImplementedException();
    public static IReadOnlyList<SceneObject> Roots => throw new NotImplementedException();

    /// <summary>An unknown or broken scene sets the request's error, leaves the old one running and does not call <paramref name="done"/>.</summary>
    public static SceneRequest Load(string name, bool holdActivation = false, Action<SceneRequest>? done = null) => throw new NotImplementedException();
}

public sealed class SceneRequest : AsyncRequest
{
    internal SceneRequest(string sceneName) => SceneName = sceneName;

    public string SceneName { get; }
    public bool IsReadyToActivate => throw new NotImplementedException();
    public Action<float>? Progressed { get; set; }

    public void Activate() => throw new NotImplementedException();
}
