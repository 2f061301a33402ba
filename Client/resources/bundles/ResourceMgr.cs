/*
 * Puts a callback interface over a BundleStore, which Init creates, and a scene loader. Loads of
 * prefabs and instances all go through LoadAssetAsync, which adds the path or the copying to a
 * plain asset load. Asset and bundle requests end in Finish, where request errors and exceptions
 * from callbacks are caught and logged. Residence and unloading are passed on to the store by
 * bundle name, after a path has been mapped to its bundle where needed.
 */
namespace com.stonecrow.common.resources;

/// <summary>
/// Loads assets, templates, bundles and scenes: from the bundles of the manifest, and what none of them lists from the content.
/// Callbacks come in a later frame. A failure is logged, and only loads of bundles tell of it.
/// </summary>
public class ResourceMgr : SoloSingleton<ResourceMgr>
{
    private const string ManifestFile = "bundles/manifest.json";
    private const string prefabPathHead = "Design/Interface/Prefab/";

    /// <summary>
    /// Null until Init has run, and most members use it without a check.
    /// </summary>
    public BundleStore Resources { get; set; } = null!;

    /// <summary>Null for a path that no bundle lists.</summary>
    public (string BundleName, string AssetName)? GetAssetInfo(string path) => Resources.TryMap(path, out var bundle, out var asset) ? (bundle, asset) : null;

    /// <summary>
    /// The path is given without folder and extension: "Shop/Item" becomes
    /// "Design/Interface/Prefab/Shop/Item.prefab".
    /// </summary>
    public string GetPrefabPath(string path) => prefabPathHead + path + ".prefab";

    public void SetAbResidentByName(string abName, bool resident) => Resources.SetResident(abName, resident);

    public void SetAbResidentByPath(string path, bool resident)
    {
        // A path that no bundle lists is passed over without a message.
        if (GetAssetInfo(path) is { } info)
            SetAbResidentByName(info.BundleName, resident);
    }

    public void SetAbResidentList(IEnumerable<string> abNames, bool resident)
    {
        foreach (var name in abNames)
            SetAbResidentByName(name, resident);
    }

    public void UnloadBundle(string abName) => Resources.Unload(abName);

    public void UnloadBundleByPath(string path)
    {
        if (GetAssetInfo(path) is { } info)
            UnloadBundle(info.BundleName);
    }

    /// <summary>The main screen takes no clicks meanwhile, so that nothing is opened twice.</summary>
    public void LoadAssetAsync(string path, Action<EngineObject>? callback)
    {
        var camera = ApplicationUtils.CurScene == VyrScene.Main ? Camera.Interface : null;
        // Remembers the mask to put back later. It is 0 when another load has already silenced the
        // camera.
        var heard = camera == null ? 0 : camera.EventMask;
        if (camera != null)
            camera.EventMask = 0;
        SCDebug.Debug("LoadAssetAsync = " + path);
        Resources.LoadAsset(path, request =>
        {
            Finish(request, () => callback?.Invoke(request.Result!));
            // Comes after Finish, which swallows exceptions, so clicks return even when the load
            // or the callback fails. A load that found the mask at 0 must not write it back: if
            // the first saw 5 and the second 0, the second would silence the screen for good by
            // finishing last.
            if (camera != null && heard != 0)
                camera.EventMask = heard;
        });
    }

    public void LoadPrefabAsync(string path, Action<EngineObject>? callback) => LoadAssetAsync(GetPrefabPath(path), callback);

    /// <summary>The copy is active while it is made, whatever it is to be afterwards.</summary>
    public void LoadAndInstantiateAsset<T>(string path, SceneObject? parent, Action<T>? callback, bool active = true)
        where T : class => LoadAssetAsync(path, asset =>
    {
        // Looked at when the asset has arrived, not when the call is made. The error is logged and
        // the callback is not called.
        if (parent == null)
        {
            SCDebug.ErrorFmt("LoadAndInstantiateAsset error: path = {0}, parent:{1}, obj:{2}", path, "null", asset.Name);
            return;
        }
        var copy = LoomTools.AddChild(parent, asset as SceneObject);
        if (copy == null)
            return;
        // Thrown inside Finish of the asset load, so it ends as a log entry and the caller gets no
        // callback.
        var component = copy.GetComponent<T>() ?? throw new SCException("The template '" + path + "' has no " + typeof(T).Name);
        // Set before the callback, which therefore sees the copy in its final state.
        copy.SetActive(active);
        callback?.Invoke(component);
    });

    public void LoadAndInstantiatePrefab<T>(string path, SceneObject? parent, Action<T>? callback, bool active = true)
        where T : class => LoadAndInstantiateAsset(GetPrefabPath(path), parent, callback, active);

    public void LoadBundleAsync(string name, Action<AssetBundle>? callback, Action<Exception>? callbackFail = null) =>
        LoadBundleAsync([name], bundles => callback?.Invoke(bundles[0]), callbackFail);

    public void LoadBundleAsync(IReadOnlyList<string> names, Action<IReadOnlyList<AssetBundle>>? callback, Action<Exception>? callbackFail = null) =>
        Resources.Load(names, request =>
        {
            Finish(request, () => callback?.Invoke(request.Bundles));
            // Reports failures of the request itself. An exception thrown by callback is logged in
            // Finish but does not lead here.
            if (request.Error != null)
                callbackFail?.Invoke(request.Error);
        });

    /// <summary>Calls back once the new scene is active. The request tells of a failure.</summary>
    public SceneRequest LoadSceneAsync(string sceneName, Action? callback = null, Action<float>? progressCallback = null)
    {
        SCDebug.InfoFmt("LoadSceneAsync: {0}", sceneName);
        var request = SceneLoader.Load(sceneName, done: _ =>
        {
            EngineLog.Write(LogKind.Info, "Loads scene '" + sceneName + "' completed.");
            // Runs outside Finish, so an exception from this callback is not caught here.
            callback?.Invoke();
        });
        request.Progressed = progressCallback;
        return request;
    }

    /// <summary>Calls back when all are there.</summary>
    public void PreloadAb(IReadOnlyList<string> bundleNames, Action? callback) => LoadBundleAsync(bundleNames, bundles =>
    {
        // Registered before the callback runs, so it can count on the bundles being known to the
        // store. If the load fails, the error is logged and callback is not called.
        foreach (var bundle in bundles)
            Resources.Register(bundle);
        callback?.Invoke();
    });

    protected override void Init()
    {
        SCDebug.Info("------CreateResources");
        // The store gets the same Decrypt that AssetBundleLoader uses for cached bundles, so both
        // depend on the same key setting.
        Resources = new BundleStore(Path.Combine(Folders.Content, ManifestFile), Folders.Content, AssetBundleUtils.Decrypt)
        {
            Unlisted = BuiltInAssets.MakeBundle,
        };
    }

    /// <summary>
    /// Runs the success action if the request has no error, and logs either kind of failure in one
    /// place. Nothing is rethrown, so the caller's steps after it still run.
    /// </summary>
    private static void Finish(AsyncRequest request, Action onSuccess)
    {
        var failure = request.Error;
        try
        {
            if (failure == null)
                onSuccess();
        }
        catch (Exception error)
        {
            failure = error;
        }
        if (failure != null)
            EngineLog.Write(LogKind.Error, "Load failure.Error:" + failure);
    }
}
