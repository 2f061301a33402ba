namespace com.stonecrow.vyr.scenes.main;

using static AssetBundlesCachingResult;

/// <summary>Below 1 the bundles are there. Of two failures the greater says more.</summary>
public enum AssetBundlesCachingResult
{
    AlreadyCached = -1, LoadSuccess, Busy, LoadRemoteManifestTroubles, RemoteManifestNotFound, LoadRemoteManifestFailed, LoadRemoteResourceTroubles,
    RemoteResourceNotFound, LoadRemoteResourceFailed, InvalidLoadedRemoteResource, InternetProviderReplaceWebResource, DiskFull, UserAborted, Failed,
}

[Flags]
public enum EnsureCacheStuffingOptions { Default, SilentLoadAttempt }

/// <summary>
/// Sees to it that every bundle of the servers' list is built in or in the cache, before anything that needs them. Every request
/// gets exactly one result, unless the scene ends first. In a build without external bundles that is always "cached", at once.
/// </summary>
public sealed class AssetBundlesCacheManager : SceneComponent
{
    internal const string LoggerName = nameof(AssetBundlesCacheManager);

    private const int DownloadFailedText = 1907, ErrorText = 1919, DiskFullText = 1929, ReplacedPageText = 2264;

    private static bool m_isVerified;

    public bool IsAvailable => !AssetBundleUtils.IsExternalAssetsEnabled || m_isVerified && !GetNeedToRecheckCRC();
    public bool IsBusy { get; private set; }

    /// <summary>A battle has found a damaged bundle.</summary>
    public static bool GetNeedToRecheckCRC() => Preferences.GetInt(ClientConfiguration.Instance.PrefKeys.NeedToRecheckCRC) != 0;

    /// <summary>From here on bundles are loaded as this list has them.</summary>
    public static void SaveRemoteManifest(ResourcesManifest manifest) => AssetBundleUtils.RemoteManifest = manifest;

    public void EnsureCacheStuffing(Action<AssetBundlesCachingResult>? onResult)
    {
        if (IsAvailable)
            onResult?.Invoke(AlreadyCached);
        else if (IsBusy)
            onResult?.Invoke(Busy);
        else
            StartRoutine(RunReliably(onResult));
    }

    /// <summary>A failure is told to the player first; a silent attempt keeps failed downloads to itself.</summary>
    public void EnsureCacheStuffingWithMsgWindow(
        EnsureCacheStuffingOptions options, Action<AssetBundlesCachingResult>? onResult) => EnsureCacheStuffing(result =>
    {
        var line = $"{LoggerName}.EnsureCacheStuffing::result={result}";
        var isPassing = result is LoadRemoteManifestTroubles or LoadRemoteResourceTroubles or InternetProviderReplaceWebResource;
        var textId = TextOf(result);
        if (textId == null)
            SCDebug.Info(line);
        else if (isPassing || result == DiskFull)
            SCDebug.Warning(line);
        else
            SCDebug.Error(line);
        if (textId == null || textId == DownloadFailedText && options.HasFlag(EnsureCacheStuffingOptions.SilentLoadAttempt))
            onResult?.Invoke(result);
        else
            ClientMainContext.Screen.DialogWindow.Show(Texts.Get(textId.Value), GUIDialogWindowButtons.Ok,
                isPassing ? FeedbackNotificatorHelper.VibroWarning : FeedbackNotificatorHelper.VibroError, _ => onResult?.Invoke(result));
    });

    private static int? TextOf(AssetBundlesCachingResult result) => result switch
    {
        AlreadyCached or LoadSuccess or UserAborted => null,
        Busy or Failed => ErrorText,
        InternetProviderReplaceWebResource => ReplacedPageText,
        DiskFull => DiskFullText,
        _ => DownloadFailedText,
    };

    private IEnumerator RunReliably(Action<AssetBundlesCachingResult>? onResult)
    {
        IsBusy = true;
        var waiting = ClientMainContext.Screen.WaitingWindow;
        var handle = waiting.Show(null, GUIWaitingWindowOptions.None, GUIManagedWindowDepth.Normal, 0);
        var filling = new CacheFilling();
        // A routine of its own: an exception ends that one only, and leaves the result at "failed".
        yield return StartRoutine(filling.Run());
        IsBusy = false;
        m_isVerified = filling.Result <= LoadSuccess;
        waiting.Close(handle);
        if (filling.Result == Failed)
            SCDebug.Error(LoggerName + "::Cache stuffing failed");
        filling.Report.Add(CEParamNameS.Result, filling.Result);
        SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.ResourceCacheStuffing, filling.Report);
        onResult?.Invoke(filling.Result);
    }
}

/// <summary>One run: the list, what is missing of it, and the download of that.</summary>
internal sealed class CacheFilling
{
    private const string FolderPrefix = "5_";

    public AssetBundlesCachingResult Result { get; private set; } = Failed;
    public ClientEventPairList Report { get; } = [];

    public IEnumerator Run()
    {
        var folder = FolderPrefix + RuntimePlatformNameUtils.GetPlatformName() + "/";
        var repositories = (ClientContext.AssetBundlesRepositories ?? []).ConvertAll(address => FileUtils.CombinePaths(address, folder));
        var list = new RemoteResourcesManifestLoader(repositories);
        yield return list.Load();
        if (list.RemoteManifest == null)
        {
            SCDebug.Warning(AssetBundlesCacheManager.LoggerName + "::Failed to download remote resource manifest");
            Report.Add(CEParamNameS.Filename, list.LastFile);
            Result = list.WorstResult;
            yield break;
        }
        var check = new AssetBundlesCacheMissDeterminant(list.RemoteManifest);
        yield return check.Check(AssetBundlesCacheManager.GetNeedToRecheckCRC());
        Preferences.Delete(ClientConfiguration.Instance.PrefKeys.NeedToRecheckCRC);
        Preferences.Save();
        var download = new RemoteAssetBundlesCacheLoader(repositories, check.UnavailabilityAssetBundles);
        if (check.UnavailabilityAssetBundles.Count > 0)
            yield return download.Load(Report);
        if (download.Result <= LoadSuccess)
            AssetBundlesCacheManager.SaveRemoteManifest(list.RemoteManifest);
        Result = download.Result;
    }
}
