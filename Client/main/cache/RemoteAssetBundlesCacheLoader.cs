/*
 * Brings the bundles of a manifest into the local cache in two stages, which share one way to
 * describe a bundle and one test of its bytes. The first compares the manifest with the built-in
 * one and with the cache and collects what is missing. The second takes such a list and runs a
 * single-bundle loader for one entry at a time. The work is done in coroutines, so results count
 * only after the enumerator has finished. Outcomes travel up as AssetBundlesCachingResult, while a
 * cancel travels down from the window to the bundle in progress.
 */
namespace com.stonecrow.vyr.scenes.main;

using static AssetBundlesCachingResult;

/// <summary>Finds the bundles of a list that are neither built in nor sound in the cache; it reads one a frame.</summary>
internal sealed class AssetBundlesCacheMissDeterminant(ResourcesManifest remoteManifest)
{
    /// <summary>
    /// Complete only when Check has run to its end; a second run would append to it.
    /// </summary>
    public List<ResourceManifest> UnavailabilityAssetBundles { get; } = [];

    /// <summary>
    /// Check, download and removal all describe a bundle through this method, so that they address
    /// the same cache entry.
    /// </summary>
    public static ResourceInfo InfoOf(ResourceManifest bundle) => new(bundle.Filename, false, bundle.CRC);

    /// <summary>
    /// The length is tested first, so bytes of a wrong size aren't hashed. CRC is compared with a
    /// SHA-256 text, whatever its name says.
    /// </summary>
    public static bool Matches(ResourceManifest bundle, byte[] bytes) =>
        bytes.Length == bundle.Filesize && AssetBundleUtils.ComputeHashSha256(bytes) == bundle.CRC;

    /// <summary>
    /// With checkCRC false, presence in the cache is enough; with true, the content is compared
    /// too.
    /// </summary>
    public IEnumerator Check(bool checkCRC)
    {
        var builtIn = AssetBundleUtils.LoadBuiltinResourcesManifest();
        var resources = ClientContext.ResourceManager!;
        foreach (var bundle in remoteManifest.Resources)
        {
            // A built-in bundle that shares just the name fails on size or hash and falls through
            // to the cache lookup. A match costs no frame.
            if (builtIn.GetResource(bundle.Filename) is { } own && own.Filesize == bundle.Filesize && own.CRC == bundle.CRC)
                continue;
            if (resources.LoadByteResource(InfoOf(bundle), true, out var bytes) != LoadResourceStatus.Success)
                UnavailabilityAssetBundles.Add(bundle);
            else if (checkCRC && !Matches(bundle, bytes!))
            {
                // If it stayed, a later check without checkCRC would count the bad entry as
                // available.
                resources.RemoveResource(InfoOf(bundle));
                UnavailabilityAssetBundles.Add(bundle);
            }
            yield return null;
        }
    }
}

/// <summary>Downloads bundles one after another under a window that can cancel. The first failure ends it.</summary>
internal sealed class RemoteAssetBundlesCacheLoader(List<string> repositories, List<ResourceManifest> bundles)
{
    private const int CaptionText = 2265, ProgressText = 2266;
    private const float Megabyte = 1 << 20;

    /// <summary>
    /// Summed as long, so that a list of more than 2 GB doesn't overflow.
    /// </summary>
    private readonly long m_estimateSize = bundles.Sum(bundle => (long)bundle.Filesize);
    private IGUIManagedWindowHandle m_handle = null!;
    private long m_downloadedSize;
    private RemoteAssetBundleCacheLoader? m_remoteResourceLoader;

    public AssetBundlesCachingResult Result { get; private set; } = AlreadyCached;

    private static GUIResourceLoadingWindow Window => ClientMainContext.Screen.ResourceLoadingWindow;

    public IEnumerator Load(ClientEventPairList report)
    {
        // The callback reads the field at the moment of the click, so it reaches the bundle then
        // in progress; before the first one it does nothing.
        m_handle = Window.Show(Texts.Get(CaptionText), 0, GetTextProgress(0), () => m_remoteResourceLoader?.Abort())!;
        var count = 0;
        try
        {
            for (Result = LoadSuccess; count < bundles.Count && Result == LoadSuccess; count++)
                yield return LoadOne(bundles[count]);
        }
        finally
        {
            // This also runs when the enumerator is disposed early, and by then the screen may be
            // gone.
            if (m_handle.State != GUIManagedWindowState.Closed && ClientMainContext.Screen != null)
                Window.Close(m_handle);
        }
        report.Add(CEParamNameI.EstimateSize, m_estimateSize);
        report.Add(CEParamNameI.EstimateCount, bundles.Count);
        report.Add(CEParamNameI.DownloadedSize, m_downloadedSize);
        report.Add(CEParamNameI.DownloadedCount, count);
    }

    /// <summary>
    /// 1572864 bytes give 1.5; anything below 0.1 MB, even zero, is shown as 0.1.
    /// </summary>
    private static string SizeFormatInMb(float bytes) => MathF.Max(bytes / Megabyte, 0.1f).ToString("0.0");

    private IEnumerator LoadOne(ResourceManifest bundle)
    {
        m_remoteResourceLoader = new RemoteAssetBundleCacheLoader(bundle);
        // With 30 MB done and a 10 MB bundle at 0.5, the window is told 35 MB.
        yield return m_remoteResourceLoader.Load(repositories, progress => ChangeWindowProgress(m_downloadedSize + bundle.Filesize * progress));
        Result = m_remoteResourceLoader.Result;
        m_downloadedSize += bundle.Filesize;
        if (Result != LoadSuccess)
            SCDebug.Warning($"{AssetBundlesCacheManager.LoggerName}::Failed to download resource due to error: result={Result}");
    }

    private void ChangeWindowProgress(float bytes) => Window.ChangeProgress(m_handle, PartOf(bytes), GetTextProgress(bytes));

    /// <summary>
    /// The lower bound of 1 avoids a division by zero when the list is empty.
    /// </summary>
    private float PartOf(float bytes) => bytes / Math.Max(m_estimateSize, 1);

    private string GetTextProgress(float bytes) => Texts.Format(ProgressText, (int)MathF.Round(PartOf(bytes) * 100), SizeFormatInMb(m_estimateSize - bytes));
}

/// <summary>Downloads one bundle into the cache. A wrong one leaves the cache again, where it would pass for sound the next time.</summary>
internal sealed class RemoteAssetBundleCacheLoader(ResourceManifest bundle)
{
    private readonly ResourceInfo m_info = AssetBundlesCacheMissDeterminant.InfoOf(bundle);
    private bool m_isAborted;

    /// <summary>
    /// Starts as a failure, so a name rejected at the top of Load is reported as one.
    /// </summary>
    public AssetBundlesCachingResult Result { get; private set; } = LoadRemoteResourceFailed;

    /// <summary>
    /// Only sets a flag; Load notices it when it is next resumed and does the cancelling itself.
    /// </summary>
    public void Abort() => m_isAborted = true;

    public IEnumerator Load(List<string> repositories, Action<float> onProgress)
    {
        // The name becomes part of an address and of a path, and the list that it comes from isn't signed.
        if (Path.IsPathRooted(bundle.Filename) || bundle.Filename.Contains(".."))
            yield break;
        var resources = ClientContext.ResourceManager!;
        var load = resources.LoadByteResourceAsync(m_info, null, WWWResourceType.Binary, ResourceCategory.AssetBundle, repositories,
            (loaded, bytes) => Result = loaded.Status == LoadResourceStatus.Success ? Verify(bytes!) : ConvertStatus(loaded.Status));
        while (!load.IsCompleted && !m_isAborted)
        {
            onProgress(load.Progress);
            yield return null;
        }
        // An abort wins even if the download completed in the same frame: the result becomes
        // UserAborted.
        if (!m_isAborted)
            yield break;
        resources.CancelLoadingResourceAsync(load);
        Result = UserAborted;
    }

    /// <summary>
    /// The range pattern depends on the order of the enum: a status declared between its two ends
    /// counts as troubles too.
    /// </summary>
    private static AssetBundlesCachingResult ConvertStatus(LoadResourceStatus status) => status switch
    {
        LoadResourceStatus.CacheResourceSaveDiskFull => DiskFull,
        LoadResourceStatus.WebResourceNotFound => RemoteResourceNotFound,
        LoadResourceStatus.InternetProviderReplaceWebResource => InternetProviderReplaceWebResource,
        >= LoadResourceStatus.WebResourceServerConnectionError and <= LoadResourceStatus.AnswerReceiveTimeout => LoadRemoteResourceTroubles,
        _ => LoadRemoteResourceFailed,
    };

    private AssetBundlesCachingResult Verify(byte[] bytes)
    {
        if (AssetBundlesCacheMissDeterminant.Matches(bundle, bytes))
            return LoadSuccess;
        SCDebug.Error(AssetBundlesCacheManager.LoggerName + "::Invalid loaded remote resource", new ClientEventPairList
        {
            { CEParamNameS.AssetName, bundle.Filename },
            { CEParamNameS.Reason, bytes.Length == bundle.Filesize ? "Wrong crc" : "Wrong size" },
        });
        ClientContext.ResourceManager!.RemoveResource(m_info);
        return InvalidLoadedRemoteResource;
    }
}
