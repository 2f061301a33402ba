namespace Engine;

/// <summary>At the beginning of a frame the scene that is ready takes the place of the old one.</summary>
internal sealed class SceneSystem(EngineHost host)
{
    readonly List<SceneRequest> requests = [];

    public string ActiveScene { get; private set; } = "";
    public bool IsLoading => requests.Count > 0;

    /// <summary>A scene is found by the last part of its path, without an extension.</summary>
    public SceneRequest Load(string name, bool isHeld, Action<SceneRequest>? done)
    {
        var request = new SceneRequest(System.IO.Path.GetFileNameWithoutExtension(name), isHeld, done);
        requests.Add(request);
        return request;
    }

    public void Step()
    {
        if (requests.Count == 0)
            return;
        foreach (SceneRequest request in requests.ToArray())
        {
            if (request.Template == null)
                Prepare(request);
            if (!request.IsDone && request.IsHeld)
                continue;
            requests.Remove(request);
            if (!request.IsDone)
                Begin(request);
        }
    }

    void Prepare(SceneRequest request)
    {
        try
        {
            TemplateSource? source = host.TemplateSystem.FindSource(request.SceneName);
            if (source is not { Kind: "scene" or "computed" })
                throw new InvalidOperationException($"There is no scene '{request.SceneName}'{(source == null ? "" : $", only a {source.Kind}")}.");
            request.Template = Templates.Find(request.SceneName);
            request.Report(0.9f);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error);
            request.Finish(error);
        }
    }

    void Begin(SceneRequest request)
    {
        host.AudioSystem.SceneChanging();
        host.ObjectSystem.DestroyScene();
        ActiveScene = request.SceneName;
        SceneObject.ActivateTogether(Place(request));
        request.Finish();
        Callback.Run(request.Progressed, 1f);
        Callback.Run(request.Done, request);
    }

    /// <summary>The nodes of the file become the roots; the scene's own node stays only if it carries components.</summary>
    static List<SceneObject> Place(SceneRequest request)
    {
        SceneObject scene = Cloner.Copy(request.Template!);
        scene.Name = request.SceneName;
        var roots = new List<SceneObject>();
        if (scene.Components.Count > 1)
            roots.Add(scene);
        foreach (Transform child in scene.Transform)
            roots.Add(child.SceneObject);
        foreach (SceneObject root in roots)
            root.Transform.MoveTo(null, false);
        return roots;
    }
}
