/*
 * Obtains the manifest of bundles while downloading as little as it can. Load first fetches the
 * small hash file, then takes the manifest from the build, from the cache or, failing both, from a
 * repository, and stores a downloaded one under its hash. Both downloads go through the same
 * method, which leaves its text in a shared field, so that field must be read before the next
 * download clears it. Failures are gathered along the way, and the gravest is offered to the
 * caller.
 */
using System.Text;

namespace com.stonecrow.vyr.scenes.main;

using static WWWResourceDownloadingResult;

/// <summary>Finds the servers' list of bundles. A short hash tells whether the built-in or the cached list is still theirs.</summary>
internal sealed class RemoteResourcesManifestLoader(List<string> repositories)
{
    private AssetBundlesCachingResult? m_worstResult;
    private string? m_text;

    /// <summary>Null after a failure.</summary>
    public ResourcesManifest? RemoteManifest { get; private set; }

    /// <summary>
    /// Failures of earlier repositories stay recorded even if a later one succeeds, so success must
    /// be judged by RemoteManifest.
    /// </summary>
    public AssetBundlesCachingResult WorstResult => m_worstResult ?? AssetBundlesCachingResult.LoadRemoteManifestFailed;
    public string LastFile { get; private set; } = "";

    public IEnumerator Load()
    {
        yield return Download(AssetBundleUtils.ResourcesManifestHashFilename);
        if (m_text is not { } hash)
            yield break;
        var resources = ClientContext.ResourceManager!;
        // The servers' hash is part of the description, so a list cached under another hash isn't
        // taken for the current one.
        var cached = new ResourceInfo(AssetBundleUtils.ResourcesManifestFilename, false, hash);
        if (hash == AssetBundleUtils.LoadBuiltinManifestHash())
            RemoteManifest = AssetBundleUtils.LoadFullBuiltinResourcesManifest();
        else if (resources.LoadByteResource(cached, true, out var bytes) == LoadResourceStatus.Success)
            RemoteManifest = Parse(Encoding.UTF8.GetString(bytes!));
        else
        {
            yield return Download(AssetBundleUtils.ResourcesManifestFilename);
            RemoteManifest = m_text == null ? null : Parse(m_text);
            // A failed save is only logged: the parsed list is used all the same, and the next run
            // has to download it again.
            if (RemoteManifest != null && resources.AddResource(cached, Encoding.UTF8.GetBytes(m_text!)) != SaveResourceToCacheResult.Success)
                SCDebug.Warning(AssetBundlesCacheManager.LoggerName + "::RemoteManifest was not saved to cache");
        }
    }

    /// <summary>
    /// A malformed list, cached or downloaded, becomes null here and doesn't break the coroutine.
    /// </summary>
    private static ResourcesManifest? Parse(string text)
    {
        try
        {
            return XmlUtils.DeserializeFromString<ResourcesManifest>(text);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return null;
        }
    }

    /// <summary>
    /// The first pattern takes in whatever the enum declares below Success, so its order matters.
    /// </summary>
    private static AssetBundlesCachingResult ConvertStatus(WWWResourceDownloadingResult result) => result switch
    {
        < Success or DnsError or ServerError or Unauthorized => AssetBundlesCachingResult.LoadRemoteManifestTroubles,
        ResourceNotFound => AssetBundlesCachingResult.RemoteManifestNotFound,
        InternetProviderReplaceResource => AssetBundlesCachingResult.InternetProviderReplaceWebResource,
        _ => AssetBundlesCachingResult.LoadRemoteManifestFailed,
    };

    /// <summary>From the first repository that has the file.</summary>
    private IEnumerator Download(string file)
    {
        (LastFile, m_text) = (file, null);
        foreach (var repository in repositories)
        {
            var url = FileUtils.CombinePaths(repository, file);
            using var loader = new WWWResourceLoader(FileUtils.NoCacheUrl(url), file, WWWResourceType.NoHtmlText, null)
            {
                AttemptCount = ClientConfiguration.DownloadingResourceAttemptCount,
                DownloadingTimeout = ClientConfiguration.DownloadingSmallResourceTimeout,
                IgnoreErrors = WWWResourceLoaderIgnoreErrors.DnsError,
            };
            yield return loader.LoadCoroutine();
            if (loader.Result == Success)
            {
                m_text = loader.Text;
                yield break;
            }
            ResourceHelper.SendEventResourceDownloading(ClientMainContext.Network, null, url, file, repository, ResourceCategory.ResourceManifest, loader);
            // A comparison with null is false, so the negation lets the first failure in. After
            // that a result replaces the stored one unless it ranks lower in the enum.
            if (!(m_worstResult > ConvertStatus(loader.Result)))
                m_worstResult = ConvertStatus(loader.Result);
        }
    }
}
