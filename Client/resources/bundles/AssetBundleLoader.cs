/*
 * Picks the copy of an asset bundle to use and opens it together with its dependencies. A derived
 * loader calls ToStart, which hands out the OpenAll iterator; that orders the dependencies from
 * the manifest, opens them one by one through LoadAssetBundle and puts the requested bundle last.
 * The immediate loader runs the iterator to its end in one call, the coroutine loader hands it to
 * a scene component. Both share the list of opened bundles and the Result, which stays None until
 * the load ends. The loader owns what it opened, and Dispose unloads it.
 */
namespace com.stonecrow.vyr.ember.assets;

public enum AssetBundleLoadResult
{
    None,
    Success,
    InvalidCRC,
    CacheResourceNotFound,
    ResourceNotFound,
    Failed,
    Disposed,
}

public enum UseAssetSource
{
    Cache,
    Builtin,
    NotFound,
}

/// <summary>
/// Opens one bundle after all that it needs: the program's own copies, or those in the cache where the server's manifest
/// names others. Good for one load; after a failure it holds nothing.
/// </summary>
public abstract class AssetBundleLoader : IDisposable
{
    /// <summary>
    /// Once the load has succeeded, the last element is the requested bundle and those before it
    /// are its dependencies. Both properties below rely on that order.
    /// </summary>
    private readonly List<AssetBundle> m_opened = [];
    private bool m_isStarted;

    /// <summary>
    /// True after failure and after disposal too, so callers must look at Result before they use
    /// the bundle.
    /// </summary>
    public bool IsDone => Result != AssetBundleLoadResult.None;

    public AssetBundleLoadResult Result { get; private set; }

    /// <summary>In the order in which they were opened.</summary>
    public IReadOnlyList<AssetBundle> DependencyAssetBundles => AssetBundle == null ? [] : m_opened[..^1];

    /// <summary>
    /// After Dispose, Result may still be Success while the list is empty; LastOrDefault then gives
    /// null, and DependencyAssetBundles becomes empty with it.
    /// </summary>
    public AssetBundle? AssetBundle => Result == AssetBundleLoadResult.Success ? m_opened.LastOrDefault() : null;

    /// <summary>Each bundle stands once, and after all that it needs itself.</summary>
    public static List<string> GetDependencies(ResourcesManifest manifest, string assetName)
    {
        List<string> dependencies = [];
        GetDependenciesRecursive(manifest, assetName, dependencies, []);
        // The asset itself is added after its dependencies and so stands last; the slice cuts it
        // off. If A needs B and C, and B needs C, the walk collects C, B, A and the result is C,
        // B.
        return dependencies[..^1];
    }

    public static AssetInfo GetAssetInfo(string assetName)
    {
        var builtin = AssetBundleUtils.LoadBuiltinResourcesManifest().GetResource(assetName);
        var remote = AssetBundleUtils.RemoteManifest?.GetResource(assetName);
        // The cache is used when the server's crc differs from the built-in one. A bundle that is
        // not built in compares with null and so comes from the cache too. With equal crcs, or no
        // remote entry, the built-in copy is used. Manifest is null just for NotFound.
        return remote != null && remote.CRC != builtin?.CRC
            ? new(UseAssetSource.Cache, remote)
            : new(builtin == null ? UseAssetSource.NotFound : UseAssetSource.Builtin, builtin);
    }

    public static string GetAssetBundleFilename(string assetName) => FileUtils.CombinePaths(Folders.Content, AssetBundleUtils.AssetBundlePathname, assetName);

    public static void DestroyAssetBundles(IEnumerable<AssetBundle?> bundles)
    {
        foreach (var bundle in bundles)
            if (bundle != null)
                bundle.Unload(true);
    }

    public static AssetBundleLoadResult LoadAssetBundle(string assetName, out AssetBundle? bundle)
    {
        // The bundle stays null for results other than Success, and OpenAll tests the bundle
        // rather than the code.
        bundle = null;
        var info = GetAssetInfo(assetName);
        if (info.Source == UseAssetSource.NotFound)
            return Fail(AssetBundleLoadResult.ResourceNotFound, "AssetBundle is not found in the cache or the built-in AssetBundles", assetName);
        if (info.Source == UseAssetSource.Cache)
            return LoadAssetBundleFromCache(info.Manifest!, out bundle);
        var filename = GetAssetBundleFilename(assetName);
        SCDebug.Debug("Load AssetBundle from file (filename='" + filename + "')...");
        bundle = AssetBundle.Open(filename);
        return bundle != null
            ? AssetBundleLoadResult.Success
            : Fail(AssetBundleLoadResult.Failed, "AssetBundle has not been loaded from the file", assetName, new() { { CEParamNameS.Filename, filename } });
    }

    /// <summary>Opens nothing whose size or digest differs from the manifest's.</summary>
    public static AssetBundleLoadResult LoadAssetBundleFromCache(ResourceManifest manifest, out AssetBundle? bundle)
    {
        bundle = null;
        var name = manifest.Filename;
        var status = ClientContext.ResourceManager!.LoadByteResource(new ResourceInfo(name, false), false, out var bytes);
        // Kept apart from Failed so that a caller can tell a bundle that is absent from the cache
        // from one that could not be read or opened.
        if (status == LoadResourceStatus.CacheResourceNotFound)
            return Fail(AssetBundleLoadResult.CacheResourceNotFound, "AssetBundle is not found in the cache, and the built-in AssetBundle is obsolete", name);
        if (bytes == null)
            return Fail(AssetBundleLoadResult.Failed, "AssetBundle has not been loaded from the cache", name, new() { { CEParamNameS.Result, status } });
        SCDebug.Debug("Load AssetBundle from cache (assetName='" + name + "')...");
        // Checks the bytes as they are stored, before Decrypt is applied, so the manifest must
        // hold the size and digest of the file as delivered.
        if (FindMismatch(manifest, bytes) is { } mismatch)
            return Fail(AssetBundleLoadResult.InvalidCRC, "Invalid loaded AssetBundle from the cache buffer", name, mismatch);
        bundle = AssetBundle.Open(bytes, AssetBundleUtils.Decrypt);
        return bundle != null
            ? AssetBundleLoadResult.Success
            : Fail(AssetBundleLoadResult.Failed, "AssetBundle has not been loaded from the cache buffer", name);
    }

    /// <summary>Unloads the bundles with all that was loaded from them.</summary>
    public virtual void Dispose()
    {
        // Also bars a later start, so a loader disposed before its load can't open bundles that
        // nobody would unload.
        m_isStarted = true;
        // A result already reached is kept; Disposed marks just a load that was cut short or not
        // begun.
        if (!IsDone)
            Result = AssetBundleLoadResult.Disposed;
        DestroyAssetBundles(m_opened);
        m_opened.Clear();
    }

    /// <summary>The load, a bundle with each step.</summary>
    protected IEnumerator ToStart(string assetName)
    {
        // Tested here and not in OpenAll, because the body of an iterator does not run before its
        // first MoveNext, and a second start would go unnoticed until then.
        if (m_isStarted)
            throw new AssetBundleLoadException("The process was already started or finished");
        m_isStarted = true;
        return OpenAll(assetName);
    }

    private static void GetDependenciesRecursive(ResourcesManifest manifest, string assetName, List<string> ordered, HashSet<string> seen)
    {
        // Marked before its dependencies are visited, so bundles that need each other end the
        // recursion instead of repeating it.
        if (!seen.Add(assetName))
            return;
        var entry = manifest.GetResource(assetName)
            ?? throw new AssetBundleLoadException("Resource manifest is not found", new() { { CEParamNameS.AssetName, assetName } });
        foreach (var needed in entry.Dependencies)
            GetDependenciesRecursive(manifest, needed, ordered, seen);
        ordered.Add(assetName);
    }

    /// <summary>Null, and a line in the log, when the manifest lacks one of them.</summary>
    private static List<string>? LoadDependencies(string assetName)
    {
        try
        {
            // Once a remote manifest is set, the dependencies come from it alone, even for bundles
            // that are then opened from the built-in copy.
            return GetDependencies(AssetBundleUtils.RemoteManifest ?? AssetBundleUtils.LoadBuiltinResourcesManifest(), assetName);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return null;
        }
    }

    private static ClientEventPairList? FindMismatch(ResourceManifest manifest, byte[] bytes)
    {
        // The length is compared first because it costs nothing, while the digest has to read the
        // whole buffer.
        if (bytes.Length != manifest.Filesize)
            return new() { { CEParamNameI.Size, manifest.Filesize }, { CEParamNameI.FileSize, bytes.Length }, { CEParamNameS.Reason, "Wrong size" } };
        var digest = AssetBundleUtils.ComputeHashSha256(bytes);
        // The manifest's crc is compared with a SHA-256 digest in lower-case hex. The comparison
        // is case-sensitive, so upper-case digits would count as a mismatch.
        return digest == manifest.CRC
            ? null
            : new() { { CEParamNameS.Crc, manifest.CRC }, { CEParamNameS.FileCrc, digest }, { CEParamNameS.Reason, "Wrong crc" } };
    }

    /// <summary>
    /// Logs the failure and hands the result back, so that callers can return it in one expression.
    /// The asset name is added to the list passed in.
    /// </summary>
    private static AssetBundleLoadResult Fail(AssetBundleLoadResult result, string message, string assetName, ClientEventPairList? parameters = null)
    {
        parameters ??= [];
        parameters.Add(CEParamNameS.AssetName, assetName);
        SCDebug.Error(message, parameters);
        return result;
    }

    private IEnumerator OpenAll(string assetName)
    {
        if (LoadDependencies(assetName) is not { } dependencies)
        {
            ToFailed(AssetBundleLoadResult.Failed);
            yield break;
        }
        SCDebug.Debug("AssetBundle dependencies=" + ClientArrayUtils.ToString(dependencies) + "\n");
        foreach (var name in dependencies.Append(assetName))
        {
            var result = LoadAssetBundle(name, out var bundle);
            if (bundle == null)
            {
                ToFailed(result);
                yield break;
            }
            m_opened.Add(bundle);
            // One pause follows each bundle, the last included. With two dependencies there are
            // three pauses, and Result turns to Success in the fourth step.
            yield return null;
        }
        Result = AssetBundleLoadResult.Success;
    }

    private void ToFailed(AssetBundleLoadResult result)
    {
        // Set before Dispose, which would otherwise find the load unfinished and record Disposed
        // in place of the real cause.
        Result = result;
        Dispose();
    }

    public readonly record struct AssetInfo(UseAssetSource Source, ResourceManifest? Manifest);
}

/// <summary>Holds up the frame until all is open.</summary>
public class AssetBundleImmediateLoader : AssetBundleLoader
{
    public AssetBundleLoadResult Load(string assetName)
    {
        // The values yielded are ignored, so the pauses between bundles cost no frame here.
        for (var steps = ToStart(assetName); steps.MoveNext();)
        {
        }
        return Result;
    }
}

/// <summary>Opens a bundle a frame; callers watch <see cref="AssetBundleLoader.IsDone"/>.</summary>
public class AssetBundleCoroutineLoader(SceneComponent coroutinable) : AssetBundleLoader
{
    private Routine? m_coroutine;

    public void Load(string assetName) => m_coroutine = coroutinable.StartRoutine(ToStart(assetName));

    public override void Dispose()
    {
        // Stopped before the bundles are unloaded, or the routine could go on to open more and
        // report Success afterwards. ToFailed also comes through here, from inside the running
        // routine. Without a Load the argument is null.
        coroutinable.StopRoutine(m_coroutine);
        base.Dispose();
    }
}
