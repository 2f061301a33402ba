namespace com.stonecrow.vyr.scenes.main;

using static AssetBundlesCachingResult;

/// <summary>Finds the bundles of a list that are neither built in nor sound in the cache; it reads one a frame.</summary>
internal sealed class AssetBundlesCacheMissDeterminant(ResourcesManifest remoteManifest)
{
    public List<ResourceManifest> UnavailabilityAssetBundles { get; } = [];

    public static ResourceInfo InfoOf(ResourceManifest bundle) => new(bundle.Filename, false, bundle.CRC);

    public static bool Matches(ResourceManifest bundle, byte[] bytes) => bytes.Length == bundle.Filesize && AssetBundleUtils.ComputeHashSha256(bytes) == bundle.CRC;

    public IEnumerator Check(bool checkCRC)
    {
        var builtIn = AssetBundleUtils.LoadBuiltinResourcesManifest();
        var resources = ClientContext.ResourceManager!;
        foreach (var bundle in remoteManifest.Resources)
        {
            if (builtIn.GetResource(bundle.Filename) is { } own && own.Filesize == bundle.Filesize && own.CRC == bundle.CRC)
                continue;
            if (resources.LoadByteResource(InfoOf(bundle), true, out var bytes) != LoadResourceStatus.Success)
                UnavailabilityAssetBundles.Add(bundle);
            else if (checkCRC && !Matches(bundle, bytes!))
            {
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

    private readonly long m_estimateSize = bundles.Sum(bundle => (long)bundle.Filesize);
    private IGUIManagedWindowHandle m_handle = null!;
    private long m_downloadedSize;
    private bool m_isAborted;

    public AssetBundlesCachingResult Result { get; private set; } = AlreadyCached;

    private static GUIResourceLoadingWindow Window => ClientMainContext.Screen.ResourceLoadingWindow;

    public IEnumerator Load(ClientEventPairList report)
    {
        m_handle = Window.Show(Texts.Get(CaptionText), 0, GetTextProgress(0), () => m_isAborted = true)!;
        var count = 0;
        try
        {
            for (Result = LoadSuccess; count < bundles.Count && Result == LoadSuccess; count++)
                yield return LoadOne(bundles[count]);
        }
        finally
        {
            if (m_handle.State != GUIManagedWindowState.Closed && ClientMainContext.Screen != null)
                Window.Close(m_handle);
        }
        report.Add(CEParamNameI.EstimateSize, m_estimateSize);
        report.Add(CEParamNameI.EstimateCount, bundles.Count);
        report.Add(CEParamNameI.DownloadedSize, m_downloadedSize);
        report.Add(CEParamNameI.DownloadedCount, count);
    }

    private static AssetBundlesCachingResult ConvertStatus(LoadResourceStatus status) => status switch
    {
        LoadResourceStatus.CacheResourceSaveDiskFull => DiskFull,
        LoadResourceStatus.WebResourceNotFound => RemoteResourceNotFound,
        LoadResourceStatus.InternetProviderReplaceWebResource => InternetProviderReplaceWebResource,
        >= LoadResourceStatus.WebResourceServerConnectionError and <= LoadResourceStatus.AnswerReceiveTimeout => LoadRemoteResourceTroubles,
        _ => LoadRemoteResourceFailed,
    };

    /// <summary>A wrong one leaves the cache, where it would pass for sound the next time.</summary>
    private static AssetBundlesCachingResult Verify(ResourceManifest bundle, byte[] bytes)
    {
        if (AssetBundlesCacheMissDeterminant.Matches(bundle, bytes))
            return LoadSuccess;
        SCDebug.Error(AssetBundlesCacheManager.LoggerName + "::Invalid loaded remote resource", new ClientEventPairList
        {
            { CEParamNameS.AssetName, bundle.Filename },
            { CEParamNameS.Reason, bytes.Length == bundle.Filesize ? "Wrong crc" : "Wrong size" },
        });
        ClientContext.ResourceManager!.RemoveResource(AssetBundlesCacheMissDeterminant.InfoOf(bundle));
        return InvalidLoadedRemoteResource;
    }

    private IEnumerator LoadOne(ResourceManifest bundle)
    {
        var resources = ClientContext.ResourceManager!;
        var load = resources.LoadByteResourceAsync(AssetBundlesCacheMissDeterminant.InfoOf(bundle), null, WWWResourceType.Binary, ResourceCategory.AssetBundle, repositories,
            (loaded, bytes) => Result = loaded.Status == LoadResourceStatus.Success ? Verify(bundle, bytes!) : ConvertStatus(loaded.Status));
        while (!load.IsCompleted && !m_isAborted)
        {
            var done = m_downloadedSize + bundle.Filesize * load.Progress;
            Window.ChangeProgress(m_handle, PartOf(done), GetTextProgress(done));
            yield return null;
        }
        m_downloadedSize += bundle.Filesize;
        if (!m_isAborted)
            yield break;
        resources.CancelLoadingResourceAsync(load);
        Result = UserAborted;
    }

    private float PartOf(float bytes) => bytes / Math.Max(m_estimateSize, 1);

    private string GetTextProgress(float bytes) =>
        Texts.Format(ProgressText, (int)MathF.Round(PartOf(bytes) * 100), MathF.Max((m_estimateSize - bytes) / Megabyte, 0.1f).ToString("0.0"));
}
