/*
 * Runs one HTTP request as a state machine that Update moves by at most one step per call. A
 * request goes from Start through Uploading, if there is data to post, to Downloading, and ends in
 * Done or Failed. Timeouts, stalls and errors that may pass go through Restart, which waits in
 * WaitStart and begins again until the attempts are used up. The response stays readable after
 * Done until Dispose, which moves to None, where Update does nothing. Derived classes supply the
 * reporting through the Print methods.
 */
namespace com.stonecrow.common.resources;

/// <summary>
/// Fetches one resource over HTTP, again after failures that may pass, and tells in one code how that
/// went. <see cref="Update"/> once a frame; times are milliseconds.
/// </summary>
public abstract class AbstractWWWResourceLoader : IDisposable
{
    private const string HtmlText = "The resource has been successfully loaded, but it is recognized as html document";
    private const string InvalidTypeText = "Resource has an invalid type";
    /// <summary>
    /// Growth below this counts as standing still once the idle limit has passed.
    /// </summary>
    private const float LeastProgress = 0.00001f;

    private readonly WWWPostData? m_postData;
    private State m_state = State.Start;
    private WebRequest? m_www;
    private Texture2D? m_cachedTexture;
    /// <summary>
    /// Start of the phase that the timeouts measure. The first value comes from the caller and must
    /// be on the clock of Utils.GetMilliTicks; time spent before the first Update counts too.
    /// </summary>
    private long m_startWaitingTime;
    /// <summary>
    /// Time of the last progress, and in WaitStart the beginning of the pause.
    /// </summary>
    private long m_lastActivityTime;
    private float m_lastProgress;
    /// <summary>
    /// Requests created so far, the first included; Restart compares it with AttemptCount.
    /// </summary>
    private int m_iterationCount;

    protected AbstractWWWResourceLoader(string url, string shortUrl, WWWResourceType expectedResourceType, long startWaitingTime, WWWPostData? postData)
    {
        Url = url;
        ShortUrl = shortUrl;
        ExpectedResourceType = expectedResourceType;
        m_startWaitingTime = startWaitingTime;
        m_postData = postData;
        // Without data to post the Uploading state is not entered, so the upload limits can stay
        // 0.
        if (postData != null)
        {
            UploadingTimeout = 60000;
            UploadingDurationInactivity = 20000;
        }
        Options = WWWResourceLoaderOptions.PrintHeader;
        if (expectedResourceType != WWWResourceType.HtmlText)
            Options |= WWWResourceLoaderOptions.HtmlForbidden;
    }

    private enum State
    {
        None,
        WaitStart,
        Start,
        Uploading,
        Downloading,
        Done,
        Failed,
    }

    public string Url { get; }

    public string ShortUrl { get; }

    public WWWResourceType ExpectedResourceType { get; }

    public WWWResourceDownloadingResult Result { get; private set; } = WWWResourceDownloadingResult.NotDetermined;

    public string? Error { get; private set; } = "Unknown error";

    /// <summary>
    /// Counts all requests, not repeats: 1 means no retry, and with 3 the third failure is final.
    /// </summary>
    public int AttemptCount { get; set; } = 1;

    public int RedownloadingInterval { get; set; }

    public int UploadingTimeout { get; set; }

    public int UploadingDurationInactivity { get; set; }

    public int DownloadingTimeout { get; set; } = 60000;

    public int DownloadingDurationInactivity { get; set; } = 20000;

    public WWWResourceLoaderOptions Options { get; set; }

    /// <summary>
    /// False after Dispose, so a loop that waits for this alone would not end on a disposed loader.
    /// </summary>
    public bool IsDone => m_state is State.Done or State.Failed;

    public float Progress => m_www?.progressWithTimeCheck() ?? 0;

    public int Size => Loaded?.sizeWithTimeCheck() ?? 0;

    public string? Text => Loaded?.Text;

    public byte[]? Bytes => Loaded?.Bytes;

    public Texture2D? Texture => Loaded == null ? null : DecodeTexture();

    /// <summary>
    /// The way to the content for Size, Text, Bytes and Texture: they give nothing before success,
    /// and nothing from the body of a failed response.
    /// </summary>
    private WebRequest? Loaded => m_state == State.Done ? m_www : null;

    public void Update()
    {
        try
        {
            Step(Utils.GetMilliTicks());
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            // An unexpected exception ends the load at once, whatever attempts are left.
            Finish(State.Failed, WWWResourceDownloadingResult.Failed, error.Message);
        }
    }

    public IEnumerator LoadCoroutine()
    {
        // Dispose sets None, which ends a coroutine that is still waiting.
        while (m_state != State.None)
        {
            Update();
            if (IsDone)
                yield break;
            yield return null;
        }
    }

    public void Dispose()
    {
        // Result and Error keep their last values. A texture already handed out is not destroyed,
        // just no longer referenced here.
        m_state = State.None;
        Release();
    }

    /// <summary>Classifies the text of a failure.</summary>
    public static WWWResourceDownloadingResult ConvertDownloadingFailedReason(string textError) => WWWFailureTexts.Classify(textError);

    protected abstract void PrintUploadingTimeout(WWWResourceDownloadingResult reason, string url, string shortUrl, float uploadProgress);

    protected abstract void PrintDownloadingTimeout(WWWResourceDownloadingResult reason, string url, string shortUrl, float downloadProgress);

    protected abstract void PrintDownloadingFailed(
        WWWResourceDownloadingResult reason, string url, string shortUrl, int bytesDownloaded, float lastProgress, string error);

    protected abstract void PrintDownloadingFailed(
        WWWResourceDownloadingResult reason, string url, string shortUrl, int size, string error, ClientEventPairList? args);

    protected abstract void PrintDownloadingSuccess(string url, int resourceSize, long duration);

    private void Step(long now)
    {
        switch (m_state)
        {
            case State.WaitStart when now - m_lastActivityTime >= RedownloadingInterval:
                // The request itself is made in the next Update, since each call takes one step.
                m_state = State.Start;
                break;
            case State.Start:
                m_iterationCount++;
                m_www = WWWExtensions.Create(Url, m_postData, true);
                m_lastActivityTime = now;
                m_lastProgress = 0;
                m_state = m_postData == null ? State.Downloading : State.Uploading;
                break;
            case State.Uploading:
                StepUploading(now);
                break;
            // Stands before the plain Downloading case, so a response that is complete gets
            // evaluated even if its time limit has just run out.
            case State.Downloading when m_www!.isDoneWithTimeCheck():
                Evaluate(now);
                break;
            case State.Downloading:
                StepDownloading(now);
                break;
        }
    }

    private void StepUploading(long now)
    {
        var progress = m_www!.uploadProgressWithTimeCheck();
        // A server may answer, or the connection fail, before all is sent, so a finished request
        // also leaves this state. The clocks start anew for the download, and the next Update
        // evaluates the response.
        if (progress >= 1 || m_www!.isDoneWithTimeCheck())
        {
            SCDebug.Debug("Uploading of the web resource was completed (duration=" + (now - m_startWaitingTime) + ")");
            m_startWaitingTime = now;
            m_lastActivityTime = now;
            m_lastProgress = 0;
            m_state = State.Downloading;
            return;
        }
        var isTimeout = now - m_startWaitingTime > UploadingTimeout;
        if (!isTimeout && !IsIdle(now, progress, UploadingDurationInactivity))
            return;
        // When both limits are exceeded, the timeout is reported, and IsIdle is not even asked.
        var reason = isTimeout ? WWWResourceDownloadingResult.UploadingTimeout : WWWResourceDownloadingResult.UploadIdle;
        PrintUploadingTimeout(reason, Url, ShortUrl, progress);
        Restart(now, reason, string.Format("The time allowed for uploading of the web resource has expired (uploadProgress={0:F})", progress));
    }

    private void StepDownloading(long now)
    {
        var progress = Progress;
        var isTimeout = now - m_startWaitingTime > DownloadingTimeout;
        if (!isTimeout && !IsIdle(now, progress, DownloadingDurationInactivity))
            return;
        var reason = isTimeout ? WWWResourceDownloadingResult.DownloadingTimeout : WWWResourceDownloadingResult.DownloadIdle;
        PrintDownloadingTimeout(reason, Url, ShortUrl, progress);
        Restart(now, reason, string.Format("The time allowed for downloading of the web resource has expired (downloadProgress={0:F})", progress));
    }

    private bool IsIdle(long now, float progress, int limit)
    {
        // With a limit of 20000 and the last progress at 1000, a stalled transfer is still
        // accepted at 21000 and idle at 21001.
        if (progress - m_lastProgress < LeastProgress && now - m_lastActivityTime > limit)
            return true;
        // Before the limit passes, any growth, however small, restarts the idle clock.
        if (progress > m_lastProgress)
        {
            m_lastProgress = progress;
            m_lastActivityTime = now;
        }
        return false;
    }

    private void Evaluate(long now)
    {
        var www = m_www!;
        var size = www.bytesDownloadedWithTimeCheck();
        if (Options.HasFlag(WWWResourceLoaderOptions.PrintHeader) && www.ResponseHeaders.Count > 0)
            SCDebug.Debug("www.responseHeaders=[" + string.Join(", ", www.ResponseHeaders.Select(pair => pair.Key + "=" + pair.Value)) + "]");

        if (www.ErrorText is { Length: > 0 } error)
        {
            var reason = ConvertDownloadingFailedReason(error);
            // A text that could not be classified is reported as a general failure, so Unknown
            // does not reach the caller from here.
            if (reason == WWWResourceDownloadingResult.Unknown)
                reason = WWWResourceDownloadingResult.Failed;
            PrintDownloadingFailed(reason, Url, ShortUrl, size, Progress, error);
            // Negative codes mark failures worth another attempt; the others are final at once.
            if (reason < 0)
                Restart(now, reason, error);
            else
                Finish(State.Failed, reason, error);
        }
        else if (Options.HasFlag(WWWResourceLoaderOptions.HtmlForbidden) && StringUtils.IsProviderHtml(www.Bytes, out _))
        {
            // Tested before the expected type, so a page put in by a provider gets its own code.
            // It is not retried.
            Reject(WWWResourceDownloadingResult.InternetProviderReplaceResource, size, HtmlText, null);
        }
        else if (IsExpected(www))
        {
            PrintDownloadingSuccess(Url, size, now - m_startWaitingTime);
            Finish(State.Done, WWWResourceDownloadingResult.Success, null);
        }
        else
        {
            var args = new ClientEventPairList { { CEParamNameS.ExpectedType, ExpectedResourceType } };
            Reject(WWWResourceDownloadingResult.InvalidResourceType, size, InvalidTypeText, args);
        }
    }

    /// <summary>
    /// Checks the text for the two HTML types. A texture is accepted here without being decoded, so
    /// Texture can still be null after success.
    /// </summary>
    private bool IsExpected(WebRequest www) => ExpectedResourceType switch
    {
        WWWResourceType.NoHtmlText => !StringUtils.IsHtml(www.Text),
        WWWResourceType.HtmlText => StringUtils.IsHtml(www.Text),
        WWWResourceType.Texture => !www.IsNetworkError,
        _ => true,
    };

    private Texture2D? DecodeTexture()
    {
        // Decoded at the first read and then reused. A decoding that gave null is tried again at
        // the next read.
        if (m_cachedTexture != null)
            return m_cachedTexture;
        m_cachedTexture = m_www!.DecodeTexture();
        if (m_cachedTexture != null)
            m_cachedTexture.Name = Url;
        return m_cachedTexture;
    }

    private void Reject(WWWResourceDownloadingResult reason, int size, string error, ClientEventPairList? args)
    {
        PrintDownloadingFailed(reason, Url, ShortUrl, size, error, args);
        Finish(State.Failed, reason, error);
    }

    private void Restart(long now, WWWResourceDownloadingResult result, string error)
    {
        if (m_iterationCount >= AttemptCount)
        {
            Finish(State.Failed, result, error);
            return;
        }
        m_state = State.WaitStart;
        // The timeout of the next attempt runs from here, so the pause before it is included.
        m_startWaitingTime = now;
        m_lastActivityTime = now;
        m_lastProgress = 0;
        // Frees the failed request before the pause; Start creates a new one.
        Release();
    }

    /// <summary>
    /// Leaves the request alive, because the content is read from it after success. Dispose has to
    /// free it.
    /// </summary>
    private void Finish(State state, WWWResourceDownloadingResult result, string? error)
    {
        m_state = state;
        Result = result;
        Error = error;
    }

    private void Release()
    {
        m_cachedTexture = null;
        m_www?.DisposeThreaded();
        m_www = null;
    }
}
