/*
 * Decides how the outcome of a web download is logged; the loading itself is left to the base
 * class. Timeouts are logged as warnings and success as information. Both overloads for failures
 * collect their parameters in a list and pass it to Print, which picks the level from the reason
 * and from IgnoreErrors.
 */
namespace com.stonecrow.common.resources;

/// <summary>Logs failures as errors, unless the caller reckons with them.</summary>
public class WWWResourceLoader : AbstractWWWResourceLoader
{
    private const string FailedText = "Downloading of the web resource was failed";
    private const string UnknownError = "Unknown Error";

    public WWWResourceLoader(string url, WWWResourceType expectedResourceType, WWWPostData? postData)
        : this(url, url, expectedResourceType, postData)
    {
    }

    public WWWResourceLoader(string url, string shortUrl, WWWResourceType expectedResourceType, WWWPostData? postData)
        : base(url, shortUrl, expectedResourceType, Utils.GetMilliTicks(), postData)
    {
    }

    /// <summary>
    /// Looked up when a failure is logged, so it can still be set after construction. With the
    /// default, Disable, failures with a reason above zero are errors.
    /// </summary>
    public WWWResourceLoaderIgnoreErrors IgnoreErrors { get; set; }

    protected override void PrintUploadingTimeout(WWWResourceDownloadingResult reason, string url, string shortUrl, float uploadProgress) =>
        SCDebug.WarningFmt("The time allowed for uploading of the web resource has expired (reason={0}, url='{1}', uploadProgress={2:F})",
            reason, url, uploadProgress);

    protected override void PrintDownloadingTimeout(WWWResourceDownloadingResult reason, string url, string shortUrl, float downloadProgress) =>
        SCDebug.WarningFmt("The time allowed for downloading of the web resource has expired (reason={0}, url='{1}', downloadProgress={2:F})",
            reason, url, downloadProgress);

    protected override void PrintDownloadingFailed(
        WWWResourceDownloadingResult reason, string url, string shortUrl, int bytesDownloaded, float lastProgress, string error) =>
        Print(reason, new ClientEventPairList(6)
        {
            { CEParamNameS.Reason, reason },
            { CEParamNameS.Url, url },
            { CEParamNameS.UrlShort, shortUrl },
            { CEParamNameI.DownloadedSize, bytesDownloaded },
            { CEParamNameS.Progress, lastProgress.ToString("F") },
            { CEParamNameS.Error, error },
        });

    protected override void PrintDownloadingFailed(
        WWWResourceDownloadingResult reason, string url, string shortUrl, int size, string error, ClientEventPairList? args)
    {
        var parameters = new ClientEventPairList(6)
        {
            { CEParamNameS.Reason, reason },
            { CEParamNameS.Url, url },
            { CEParamNameS.UrlShort, shortUrl },
            { CEParamNameI.Size, size },
            { CEParamNameS.Error, error },
        };
        // The caller's extra pairs come after the fixed ones and are logged with them.
        if (args != null)
            parameters.AddRange(args);
        Print(reason, parameters);
    }

    protected override void PrintDownloadingSuccess(string url, int resourceSize, long duration) =>
        SCDebug.InfoFmt("The resource downloaded from web (url='{0}', resourceSize={1}, duration={2})", url, resourceSize, duration);

    private void Print(WWWResourceDownloadingResult reason, ClientEventPairList parameters)
    {
        if (!IsUnimportant(reason))
        {
            // An error whose text is exactly this one is still logged as an error, but marked as
            // expected and not to be stored.
            var isUnknown = parameters.GetPairValueSafe(CEParamNameS.Error, "") == UnknownError;
            SCDebug.Error(FailedText, parameters, isUnknown ? DebugOptions.DoNotStore | DebugOptions.IsExpected : DebugOptions.None);
        }
        else if (IgnoreErrors.HasFlag(WWWResourceLoaderIgnoreErrors.Warning))
        {
            // All has every bit but the sign set, Warning among them, so ignoring everything also
            // leads here.
            SCDebug.Info(FailedText, parameters);
        }
        else
        {
            SCDebug.Warning(FailedText, parameters);
        }
    }

    /// <summary>
    /// Reasons below zero may pass on another try and are never errors. All needs its own test,
    /// because a reason without a flag, such as ServerError, converts to 0, and masking with 0
    /// gives 0. With ResourceNotFound | DnsError (3), the reason ResourceNotFound converts to 1,
    /// and 3 &amp; 1 is not zero, so it is unimportant.
    /// </summary>
    private bool IsUnimportant(WWWResourceDownloadingResult reason) =>
        reason < 0 || IgnoreErrors == WWWResourceLoaderIgnoreErrors.All || (IgnoreErrors & WWWResourceLoaderIgnoreErrorsUtils.Convert(reason)) != 0;
}
