namespace Engine;

/// <summary>At the beginning of a frame the scene that was asked for takes the place of the old one.</summary>
internal sealed class SceneSystem(EngineHost host)
{
    readonly List<SceneRequest> requests = [];

    public string ActiveScene { get; private set; } = "";

    /// <summary>A scene is found by the last part of its path, without an extension.</summary>
    public SceneRequest Load(string name, Action<SceneRequest>? done)
    {
        var request = new SceneRequest(System.IO.Path.GetFileNameWithoutExtension(name), done);
        requests.Add(request);
        return request;
    }

    public void Step()
    {
        if (requests.Count == 0)
            return;
        foreach (SceneRequest request in requests.ToArray())
        {
            requests.Remove(request);
            SceneObject? template = FindTemplate(request);
            if (template != null)
                Begin(request, template);
        }
    }

    /// <summary>Without one the request ends with the error.</summary>
    SceneObject? FindTemplate(SceneRequest request)
    {
        try
        {
            TemplateSource? source = host.TemplateSystem.FindSource(request.SceneName);
            if (source is not { Kind: "scene" or "computed" })
                throw new InvalidOperationException($"There is no scene '{request.SceneName}'{(source == null ? "" : $", only a {source.Kind}")}.");
            SceneObject template = Templates.Find(request.SceneName)!;
            request.Report(0.9f);
            return template;
        }
        catch (Exception error)
        {
            EngineLog.Exception(error);
            request.Finish(error);
            return null;
        }
    }

    void Begin(SceneRequest request, SceneObject template)
    {
        host.AudioSystem.SceneChanging();
        host.ObjectSystem.DestroyScene();
        ActiveScene = request.SceneName;
        SceneObject.ActivateTogether(Place(template, request.SceneName));
        request.Finish();
        Callback.Run(request.Progressed, 1f);
        Callback.Run(request.Done, request);
    }

    /// <summary>The nodes of the file become the roots; the scene's own node stays only if it carries components.</summary>
    static List<SceneObject> Place(SceneObject template, string name)
    {
        SceneObject scene = Cloner.Copy(template);
        scene.Name = name;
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
