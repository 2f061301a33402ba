using System.IO;
using System.Text.Json;
using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// Loads bundles with what they need, as a manifest lists it:
/// <c>{ "BUNDLE": { "Needs": ["OTHER BUNDLE"], "Assets": ["path/of/one", "all/below/"] } }</c>. A bundle that isn't packed may name
/// the <c>"Folder"</c> of its files, and the <c>"Root"</c> that their paths begin with within the bundle.
/// </summary>
public sealed class BundleStore
{
    readonly string folder;
    readonly Func<byte[], byte[]>? decrypt;
    readonly Dictionary<string, Entry> manifest;
    readonly Dictionary<string, AssetBundle> loaded = [];
    readonly Dictionary<string, Task<AssetBundle>> loading = [];
    readonly HashSet<string> residents = [];

    /// <summary>Throws when there is no manifest or a broken one. <paramref name="decrypt"/> runs on another thread.</summary>
    public BundleStore(string manifestFile, string folder, Func<byte[], byte[]>? decrypt = null)
    {
        this.folder = folder;
        this.decrypt = decrypt;
        manifest = JsonSerializer.Deserialize<Dictionary<string, Entry>>(File.ReadAllBytes(manifestFile))
            ?? throw new JsonException($"{manifestFile} lists no bundles.");
    }

    /// <summary>Asked on the main thread for bundles that the manifest doesn't list.</summary>
    public Func<string, AssetBundle?>? Unlisted { get; set; }

    /// <summary>The longest entry that the path begins with decides.</summary>
    public bool TryMap(string assetPath, out string bundle, out string asset)
    {
        (bundle, asset) = ("", assetPath);
        int longest = 0;
        foreach ((string name, Entry entry) in manifest)
        {
            foreach (string listed in entry.Assets)
            {
                if (listed.Length > longest && (listed.EndsWith('/') ? assetPath.StartsWith(listed, StringComparison.Ordinal) : assetPath == listed))
                    (bundle, longest) = (name, listed.Length);
            }
        }
        return longest > 0;
    }

    /// <summary><paramref name="done"/> runs once in a later frame, also after a failure.</summary>
    public BundleRequest Load(IReadOnlyList<string> bundles, Action<BundleRequest>? done = null)
    {
        var request = new BundleRequest(done);
        _ = LoadAll(request, bundles.ToArray());
        return request;
    }

    /// <summary>An asset that no bundle lists is looked for among those of the program.</summary>
    public AssetRequest LoadAsset(string path, Action<AssetRequest>? done = null)
    {
        if (!TryMap(path, out string bundle, out string asset))
            return Assets.LoadAsync(path, done);
        var request = new AssetRequest(path, done);
        Load([bundle], found => request.Finish(found.Error == null ? found.Bundles[0].Load(asset, typeof(EngineObject)) : null, found.Error));
        return request;
    }

    /// <summary>A resident bundle stays when it is to be unloaded.</summary>
    public void SetResident(string bundle, bool resident)
    {
        if (resident)
            residents.Add(bundle);
        else
            residents.Remove(bundle);
    }

    /// <summary>From here on the bundle is used for its name.</summary>
    public void Register(AssetBundle bundle) => loaded[bundle.Name] = bundle;

    /// <summary>What was loaded from the bundle stays.</summary>
    public void Unload(string bundle)
    {
        if (!residents.Contains(bundle) && loaded.Remove(bundle, out AssetBundle? found))
            found.Unload(false);
    }

    async Task LoadAll(BundleRequest request, string[] names)
    {
        var tasks = new Dictionary<string, Task<AssetBundle>>();
        foreach (string name in names)
            Collect(name, tasks);
        Exception? error = null;
        try
        {
            await Task.WhenAll(tasks.Values).ConfigureAwait(false);
        }
        catch (Exception failure)
        {
            error = failure;
        }
        GameLoop.Post(() => End(request, names, tasks, error));
    }

    void Collect(string name, Dictionary<string, Task<AssetBundle>> tasks)
    {
        if (tasks.ContainsKey(name))
            return;
        tasks[name] = Find(name);
        foreach (string needed in manifest.GetValueOrDefault(name)?.Needs ?? [])
            Collect(needed, tasks);
    }

    Task<AssetBundle> Find(string name)
    {
        if (loaded.TryGetValue(name, out AssetBundle? bundle) && bundle != null)
            return Task.FromResult(bundle);
        if (loading.TryGetValue(name, out Task<AssetBundle>? task))
            return task;
        if (!manifest.ContainsKey(name) && Unlisted?.Invoke(name) is var made && made != null)
            return Task.FromResult(made);
        return loading[name] = Task.Run(() =>
        {
            if (!manifest.TryGetValue(name, out Entry? entry))
                throw new FileNotFoundException($"There is no bundle '{name}'.");
            AssetBundle opened = AssetBundle.Open(Path.Combine(folder, entry.Folder ?? name), decrypt, entry.Root);
            opened.Name = name;
            return opened;
        });
    }

    void End(BundleRequest request, string[] names, Dictionary<string, Task<AssetBundle>> tasks, Exception? error)
    {
        foreach ((string name, Task<AssetBundle> task) in tasks)
        {
            if (loading.Remove(name) && task.IsCompletedSuccessfully)
                loaded[name] = task.Result;
        }
        request.Finish(error == null ? names.Select(name => tasks[name].Result).ToArray() : [], error);
    }

    sealed record Entry
    {
        public string[] Needs { get; init; } = [];
        public string[] Assets { get; init; } = [];
        public string? Folder { get; init; }
        public string Root { get; init; } = "";
    }
}
