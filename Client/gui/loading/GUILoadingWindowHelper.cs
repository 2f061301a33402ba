namespace com.stonecrow.vyr.gui.loadingwindow;

/// <summary>Makes loading windows: the one with the game's title until a first one has faded out, then the usual one.</summary>
public static class GUILoadingWindowHelper
{
    public const string window_start = "window_start";
    public const string window_loading = "window_loading";

    private static readonly Dictionary<string, SceneObject> loaded = [];
    private static bool m_useUsualWindow;

    private static string TemplateInUse => m_useUsualWindow ? window_loading : window_start;

    public static void SetUseStartWindow() => m_useUsualWindow = false;

    public static void SetUseUsualWindow() => m_useUsualWindow = true;

    /// <summary>Loads the template ahead, so that the next scene has its window in its first frame.</summary>
    public static void PreCreateWindow(Action? callback)
    {
        string path = TemplateInUse;
        if (loaded.GetValueOrDefault(path) != null)
        {
            callback?.Invoke();
            return;
        }
        ResourceMgr.Instance.LoadAssetAsync(path, template =>
        {
            loaded[path] = (SceneObject)template!;
            callback?.Invoke();
        });
    }

    public static void CreateLoadingWindow(SceneObject root, Action<GUILoadingWindow> callback)
    {
        if (loaded.GetValueOrDefault(TemplateInUse).IsAlive(out var template))
            callback(LoomTools.AddChild(root, template)!.GetComponent<GUILoadingWindow>()!);
        else
            ResourceMgr.Instance.LoadAndInstantiateAsset(TemplateInUse, root, callback, true);
    }
}
