namespace Engine;

/// <summary>Replaces one scene by another.</summary>
public static class SceneLoader
{
    public static string ActiveScene => EngineHost.Current.SceneSystem.ActiveScene;

    /// <summary>The top objects of the active scene, without those that are kept over scenes.</summary>
    public static IReadOnlyList<SceneObject> Roots => EngineHost.Current.ObjectSystem.SceneRoots;

    /// <summary>An unknown or broken scene sets the request's error, leaves the old one running and does not call <paramref name="done"/>.</summary>
    public static SceneRequest Load(string name, Action<SceneRequest>? done = null) => EngineHost.Current.SceneSystem.Load(name, done);
}
