/*
 * Downloads a file by trying the repositories in the order of their list until one settles the
 * matter. For each of them LoadFromRepositories makes a loader, lets Download drive it and gives
 * the outcome to Take, which reports it and either decodes and stores the bytes or translates the
 * failure. The load ends once, with the status of the last repository tried. A cancelled load is
 * noticed between two updates, and the routine then leaves without calling End.
 */
namespace com.stonecrow.common.resources;

// Files from web repositories, which are tried one after the other.
public partial class ResourceManager
{
    /// <summary>
    /// Without a connector downloads never pause; with one, they stand still unless the application
    /// is in its resumed state.
    /// </summary>
    private bool IsPaused => m_networkConnector != null && m_networkConnector.ApplicationStatus != ApplicationEvent.Resume;

    /// <summary>
    /// Used only if the loader has no bytes. Results that are not listed become Failed.
    /// </summary>
    private static LoadResourceStatus ConvertFailure(WWWResourceDownloadingResult result) => result switch
    {
        WWWResourceDownloadingResult.ResourceNotFound => LoadResourceStatus.WebResourceNotFound,
        WWWResourceDownloadingResult.DnsError or WWWResourceDownloadingResult.ConnectionError => LoadResourceStatus.WebResourceServerConnectionError,
        WWWResourceDownloadingResult.InternetProviderReplaceResource => LoadResourceStatus.InternetProviderReplaceWebResource,
        WWWResourceDownloadingResult.DownloadInterrupted => LoadResourceStatus.WebResourceDownloadInterrupted,
        WWWResourceDownloadingResult.DownloadIdle => LoadResourceStatus.WebResourceDownloadIdle,
        WWWResourceDownloadingResult.DownloadingTimeout => LoadResourceStatus.WebResourceDownloadTimeout,
        WWWResourceDownloadingResult.ServerUnavailable => LoadResourceStatus.WebResourceServerUnavailable,
        _ => LoadResourceStatus.Failed,
    };

    private IEnumerator LoadFromRepositories(ResourceLoad load, List<string> repositories)
    {
        // Stays the result if the list of repositories is empty.
        var status = LoadResourceStatus.Failed;
        object? value = null;
        foreach (var repository in repositories)
        {
            // With several repositories each gets one attempt, because the next one serves as the
            // retry; a single one gets the configured number. The loader is disposed before the
            // next is made, and also when the routine leaves early.
            using var loader = new WWWResourceLoaderImpl(load, FileUtils.CombinePaths(repository, load.Resource.Filename))
            {
                AttemptCount = repositories.Count > 1 ? 1 : ClientConfiguration.DownloadingResourceAttemptCount,
            };
            yield return Download(load, loader);
            // Completed during the download means cancelled, so there is nobody to call back.
            if (load.IsCompleted)
                yield break;
            status = Take(load, loader, repository, out value);
            // An object that can't be read ends the search, since the file did arrive. A failed
            // download or unzip goes on: if the first repository lacks the file and the second
            // delivers it, the load is a success.
            if (status is LoadResourceStatus.Success or LoadResourceStatus.DeserializationException)
                break;
        }
        // Earlier failures are not kept: "not found" from the first repository and a timeout from
        // the last give a timeout.
        load.End(status, LoadResourceSource.Web, value);
    }

    /// <summary>Whoever waits for the resource hears of every failure.</summary>
    private LoadResourceStatus Take(ResourceLoad load, WWWResourceLoaderImpl loader, string repository, out object? value)
    {
        value = null;
        // An exception that got out of here would stop the routine before End, and the load would
        // never complete.
        try
        {
            if (m_networkConnector != null)
                ResourceHelper.SendEventResourceDownloading(m_networkConnector.Network,
                    load.Resource, loader.Url, loader.ShortUrl, repository, load.Category, loader);
            // Having no bytes is the sign of a failed download; only then does the loader's result
            // count.
            return loader.Bytes is { } bytes ? LoadWebResourceFromBuffer(load, bytes, out value) : ConvertFailure(loader.Result);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return LoadResourceStatus.Failed;
        }
    }

    private IEnumerator Download(ResourceLoad load, WWWResourceLoaderImpl loader)
    {
        while (!load.IsCompleted)
        {
            // A paused loader is not updated, but the loop goes on, so that a cancel is noticed
            // during a pause too.
            if (!IsPaused)
                loader.Update();
            // Leaves without another wait, so the outcome is taken in the same step. The progress
            // is set to 1 later, when the bytes are decoded.
            if (loader.IsDone)
                yield break;
            load.Progress = loader.Progress;
            yield return null;
        }
        // Reached only if the load was completed from outside before the loader was done.
        SCDebug.WarningFmt("ResourceManager::Downloading of the resource was aborted (url='{0}', resource={1}, progress={2:F})",
            loader.Url, load.Resource, loader.Progress);
    }

    /// <summary>Its time counts from the start of the whole load.</summary>
    private sealed class WWWResourceLoaderImpl : AbstractWWWResourceLoader
    {
        private readonly ResourceInfo m_resource;

        public WWWResourceLoaderImpl(ResourceLoad load, string url)
            : base(url, load.Resource.Filename, load.ExpectedType, load.StartWaitingTime, null)
        {
            // Kept for the log messages, as the base class is given only the file name.
            m_resource = load.Resource;
            DownloadingTimeout = ClientConfiguration.DownloadingResourceTimeout;
            DownloadingDurationInactivity = ClientConfiguration.DownloadingResourceDurationInactivity;
            // Clears this one flag and leaves the other options as the base class set them.
            Options &= ~WWWResourceLoaderOptions.PrintHeader;
        }

        protected override void PrintUploadingTimeout(WWWResourceDownloadingResult reason, string url, string shortUrl,
            float uploadProgress) => SCDebug.WarningFmt(
            "ResourceManager::The time allowed for uploading of the resource has expired (reason={0}, url='{1}', resource={2}, uploadProgress={3:F})",
            reason, url, m_resource, uploadProgress);

        protected override void PrintDownloadingTimeout(WWWResourceDownloadingResult reason, string url, string shortUrl,
            float downloadProgress) => SCDebug.WarningFmt(
            "ResourceManager::The time allowed for downloading of the resource has expired (reason={0}, url='{1}', resource={2}, downloadProgress={3:F})",
            reason, url, m_resource, downloadProgress);

        protected override void PrintDownloadingFailed(
            WWWResourceDownloadingResult reason, string url, string shortUrl, int bytesDownloaded, float lastProgress, string error) =>
            PrintMessage(reason, error,
                new ClientEventPairList { { CEParamNameI.DownloadedSize, bytesDownloaded }, { CEParamNameS.Progress, lastProgress.ToString("F") } });

        /// <summary>
        /// The further details may be null, which counts as none.
        /// </summary>
        protected override void PrintDownloadingFailed(
            WWWResourceDownloadingResult reason, string url, string shortUrl, int size, string error, ClientEventPairList? args) =>
            PrintMessage(reason, error, new ClientEventPairList { { CEParamNameI.Size, size } }.Concat(args ?? []));

        protected override void PrintDownloadingSuccess(string url, int resourceSize, long duration) => SCDebug.InfoFmt(
            "ResourceManager::The resource downloaded from web (url='{0}', resource={1}, resourceSize={2}, duration={3})", url, m_resource,
            resourceSize, duration);

        /// <summary>
        /// Both kinds of failure report end here, so they share the leading pairs and differ only
        /// in the details before the error text.
        /// </summary>
        private void PrintMessage(WWWResourceDownloadingResult reason, string error, IEnumerable<ClientEventPair> details)
        {
            const string Message = "ResourceManager::Downloading of the resource was failed";
            var parameters = new ClientEventPairList
            {
                { CEParamNameS.Reason, reason }, { CEParamNameS.Url, Url }, { CEParamNameS.UrlShort, ShortUrl }, { CEParamNameS.Resource, m_resource },
            };
            parameters.AddRange(details);
            parameters.Add(CEParamNameS.Error, error);
            // Results below zero are logged as warnings, zero and above as errors.
            if (reason < 0)
                SCDebug.Warning(Message, parameters);
            else
                SCDebug.Error(Message, parameters);
        }
    }
}
