/*
 * Downloads a text with a WWWResourceLoader driven from Update. The first Update creates the
 * loader and later ones advance it until it is done; OnDownloaded then converts the result, may
 * send an event about the download, and hands over the text or an error. The state closes before
 * either callback, and OnEnd disposes the loader.
 */
namespace com.stonecrow.ember.network;

/// <summary>Downloads one text.</summary>
/// <param name="shortUrl">The address without what only serves to pass caches.</param>
/// <param name="sendEventAlways">The server hears of successes too.</param>
public class CSWebResourceLoader(
    string url,
    string shortUrl,
    WWWResourceType expectedResourceType,
    ResourceCategory resourceCategory,
    int downloadingResourceTimeout,
    WWWResourceLoaderIgnoreErrors ignoreErrors,
    bool sendEventAlways,
    Action<string> onResourceLoaderCompleted,
    RequestFailedDelegate onResourceLoaderFailed) : CSAbstractDownload
{
    /// <summary>
    /// Null means that the download hasn't begun; Update and StateToString both go by this.
    /// </summary>
    private WWWResourceLoader? m_wwwLoader;

    public override string StateToString() => (m_wwwLoader == null ? "Initiate" : "Wait") + " (url='" + url + "')";

    public override void Update()
    {
        if (m_wwwLoader == null)
        {
            m_wwwLoader = new WWWResourceLoader(url, shortUrl, expectedResourceType, null)
            {
                AttemptCount = ClientConfiguration.DownloadingResourceAttemptCount,
                RedownloadingInterval = ClientConfiguration.RedownloadingResourceInterval,
                DownloadingTimeout = downloadingResourceTimeout,
                DownloadingDurationInactivity = ClientConfiguration.DownloadingResourceDurationInactivity,
                IgnoreErrors = ignoreErrors,
            };
            // The new loader gets its first step on the next Update.
            return;
        }
        m_wwwLoader.Update();
        if (m_wwwLoader.IsDone)
            OnDownloaded(m_wwwLoader);
    }

    public override void OnEnd()
    {
        m_wwwLoader?.Dispose();
        m_wwwLoader = null;
    }

    /// <summary>
    /// Timeouts, idle and interrupted downloads count as trouble with the resource; just connection
    /// and DNS errors are blamed on the internet. A result without a case becomes
    /// LoadingResourceFailed.
    /// </summary>
    internal static ConnectorStateErrors ConvertResult(WWWResourceDownloadingResult result) => result switch
    {
        WWWResourceDownloadingResult.Success => ConnectorStateErrors.Success,
        WWWResourceDownloadingResult.ResourceNotFound or WWWResourceDownloadingResult.ServerUnavailable or WWWResourceDownloadingResult.DownloadingTimeout
            or WWWResourceDownloadingResult.DownloadIdle or WWWResourceDownloadingResult.DownloadInterrupted => ConnectorStateErrors.LoadingResourceTroubles,
        WWWResourceDownloadingResult.ConnectionError or WWWResourceDownloadingResult.DnsError => ConnectorStateErrors.InternetTroubles,
        WWWResourceDownloadingResult.InternetProviderReplaceResource => ConnectorStateErrors.InternetProviderReplaceResource,
        _ => ConnectorStateErrors.LoadingResourceFailed,
    };

    private void OnDownloaded(WWWResourceLoader loader)
    {
        var error = ConvertResult(loader.Result);
        // Failures are sent whatever the flag says. The event is given the loader, so it goes out
        // before Close can lead to OnEnd and its Dispose.
        if (sendEventAlways || error != ConnectorStateErrors.Success)
            ResourceHelper.SendEventResourceDownloading(
                NetworkConnector.Network, null, url, shortUrl, FileUtils.GetRepositoryName(url), resourceCategory, loader);
        if (error != ConnectorStateErrors.Success)
        {
            ToFailed(error);
            return;
        }
        // Taken before Close for the same reason. A successful result is relied on to carry a
        // text.
        var text = loader.Text!;
        Close();
        onResourceLoaderCompleted(text);
    }

    protected override void ToFailed(ConnectorStateErrors error)
    {
        LogFailure(error);
        Close();
        onResourceLoaderFailed(error);
    }
}
