/*
 * Tries the addresses in their order, each with a new WWWResourceLoader, until one yields a
 * texture, and then invokes the success or the failure callback. LoadCoroutine runs each loader as
 * a routine of the given component and waits for it. Take copies the outcome and reports it before
 * the loader is disposed. Disposing from outside during the wait clears the loader field, and the
 * coroutine takes that as the sign to stop without a callback.
 */
namespace com.stonecrow.common.resources;

/// <summary>Downloads one picture from the first of its addresses that has it. Good for one load; after <see cref="Dispose"/> nobody is called.</summary>
public class WWWTexture2DLoader : IDisposable
{
    private readonly ResourceCategory m_category;
    private readonly int m_downloadAttemptCount;
    private readonly SceneComponent m_behaviour;
    private readonly Action<Texture2D>? m_onSuccess;
    private readonly Action? m_onFailed;
    /// <summary>
    /// Set only while an address is being tried.
    /// </summary>
    private WWWResourceLoader? m_wwwLoader;
    private bool m_dirty;

    public WWWTexture2DLoader(
        IEnumerable<string> urls, ResourceCategory category, int downloadAttemptCount, SceneComponent behaviour, Action<Texture2D>? onSuccess = null,
        Action? onFailed = null)
    {
        ArgumentNullException.ThrowIfNull(urls);
        ArgumentNullException.ThrowIfNull(behaviour);
        // Copied at once, so a null address throws here and not in the middle of a load.
        Urls = [.. urls.Select(url => url ?? throw new ArgumentNullException(nameof(urls), "One of the collection elements is null"))];
        m_category = category;
        m_downloadAttemptCount = downloadAttemptCount;
        m_behaviour = behaviour;
        m_onSuccess = onSuccess;
        m_onFailed = onFailed;
    }

    public IReadOnlyList<string> Urls { get; }

    public bool IsBusy { get; private set; }

    /// <summary>
    /// Holds the outcome of the address tried last, and NotDetermined until one has been tried.
    /// </summary>
    public WWWResourceDownloadingResult Result { get; private set; } = WWWResourceDownloadingResult.NotDetermined;

    public Texture2D? Texture { get; private set; }

    /// <summary>
    /// A result without a flag of its own converts to 0 and is therefore never skipped, not even
    /// with All.
    /// </summary>
    public static bool IsSkipSendEvent(WWWResourceLoaderIgnoreErrors ignoreErrors, WWWResourceDownloadingResult result) =>
        (ignoreErrors & WWWResourceLoaderIgnoreErrorsUtils.Convert(result)) != 0;

    public IEnumerator LoadCoroutine()
    {
        // The body of an iterator starts with its first step, so a second use throws when the
        // coroutine is run, not when it is created.
        if (m_dirty)
            throw new SCException("The loader has already been used and can not be reused");
        m_dirty = IsBusy = true;
        for (var i = 0; i < Urls.Count && Texture == null; i++)
        {
            m_wwwLoader = CreateLoader(Urls[i]);
            yield return m_behaviour.StartRoutine(m_wwwLoader.LoadCoroutine());
            // Null here means that Dispose was called during the wait.
            if (m_wwwLoader == null)
                yield break;
            // Take has to come first, as it reads the loader that Dispose lets go.
            Take(m_wwwLoader);
            Dispose();
        }
        IsBusy = false;
        if (Texture != null)
            m_onSuccess.SCSafeInvoke(Texture);
        else
            ToFailed();
    }

    public void Dispose()
    {
        m_wwwLoader?.Dispose();
        m_wwwLoader = null;
    }

    /// <summary>
    /// The attempt count is given to each address in full, not shared out among them.
    /// </summary>
    private WWWResourceLoader CreateLoader(string url) => new(url, FileUtils.GetFileName(url), WWWResourceType.Texture, null)
    {
        AttemptCount = m_downloadAttemptCount,
        DownloadingTimeout = ClientConfiguration.DownloadingResourceTimeout,
        IgnoreErrors = WWWResourceLoaderIgnoreErrors.ResourceNotFound | WWWResourceLoaderIgnoreErrors.DnsError,
    };

    private void Take(WWWResourceLoader loader)
    {
        Texture = loader.Texture;
        // What arrived whole but is no picture is no success.
        Result = loader.Result == WWWResourceDownloadingResult.Success && Texture == null ? WWWResourceDownloadingResult.InvalidResourceType : loader.Result;
        // A missing picture or an unknown host sends no event. Success has no flag, so it is sent.
        if (IsSkipSendEvent(loader.IgnoreErrors, Result))
            return;
        var network = ClientContext.ActiveNetworkConnector == null ? null : ClientContext.ActiveNetworkConnector.Network;
        ResourceHelper.SendEventResourceDownloading(network, null, loader.Url, loader.ShortUrl, FileUtils.GetRepositoryName(loader.Url), m_category, loader);
    }

    private void ToFailed()
    {
        // Without addresses the loop never ran, and the result would still be NotDetermined.
        if (Urls.Count == 0)
            Result = WWWResourceDownloadingResult.ResourceNotFound;
        // Results below zero and DnsError are not logged here, but the callback is invoked for
        // them as well.
        if (Result is > 0 and not WWWResourceDownloadingResult.DnsError)
            SCDebug.Error(
                "WWWTexture2DLoader::Texture was not downloaded",
                new ClientEventPairList { { CEParamNameS.Result, Result }, { CEParamNameS.Urls, "[" + string.Join(", ", Urls) + "]" } });
        m_onFailed.SCSafeInvoke();
    }
}
