/*
 * Wraps the making, reading and disposing of web requests in a stopwatch, so that a call that
 * blocks its thread leaves an error in the log. The public wrappers hand a delegate to Timed,
 * which runs it and passes the elapsed time to StopAndTimeCheck with the limit for that kind of
 * call. The check only reports: a slow call is neither cut short nor made to fail.
 */
namespace com.stonecrow.extensions;

/// <summary>Makes web requests, and logs every call on one that holds up its thread.</summary>
public static class WWWExtensions
{
    // Milliseconds.
    public const int MaxExecutionTimeShort = 300;
    /// <summary>
    /// For making and disposing a request; reading a property gets the short limit.
    /// </summary>
    public const int MaxExecutionTimeLong = 2000;

    /// <summary>A GET without data, else a POST.</summary>
    public static WebRequest Create(string url, WWWPostData? postData, bool startOnAwake) => Timed("Constructor(url)", MaxExecutionTimeLong, () =>
    {
        var request = Create(url, postData);
        // Without startOnAwake the request comes back unsent, and the caller has to call Send.
        if (startOnAwake)
            request.Send();
        return request;
    });

    public static bool isDoneWithTimeCheck(this WebRequest www) => Timed("isDone", MaxExecutionTimeShort, () => www.IsDone);

    public static int sizeWithTimeCheck(this WebRequest www) => Timed("size", MaxExecutionTimeShort, () => (int)www.DownloadedBytes);

    public static int bytesDownloadedWithTimeCheck(this WebRequest www) => Timed("bytesDownloaded", MaxExecutionTimeShort, () => (int)www.DownloadedBytes);

    public static float progressWithTimeCheck(this WebRequest www) => Timed("progress", MaxExecutionTimeShort, () => www.Progress);

    public static float uploadProgressWithTimeCheck(this WebRequest www) => Timed("uploadProgress", MaxExecutionTimeShort, () => www.UploadProgress);

    public static void DisposeWithTimeCheck(this WebRequest www) => Timed("Dispose", MaxExecutionTimeLong, () =>
    {
        www.Dispose();
        // Timed needs a result, so this value is only there to satisfy it.
        return true;
    });

    /// <summary>Releases the request on a thread of its own; the caller must not touch it any more.</summary>
    public static void DisposeThreaded(this WebRequest www) => new Thread(() =>
    {
        // An exception that left this thread unhandled would end the whole process.
        try
        {
            www.DisposeWithTimeCheck();
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }).Start();

    public static SCStopwatch StopwatchStart()
    {
        var stopwatch = new SCStopwatch();
        stopwatch.Start();
        return stopwatch;
    }

    public static void StopAndTimeCheck(this SCStopwatch sw, string methodName, int maxTime)
    {
        sw.Stop();
        // The limit itself still passes: with 300, a call of 300 ms is silent and one of 301 ms is
        // logged.
        if (sw.ElapsedMillisec <= maxTime)
            return;
        SCDebug.Error("WWW method executed too long", new ClientEventPairList(3)
        {
            { CEParamNameS.Class, "WWW" },
            { CEParamNameS.MethodName, methodName },
            { CEParamNameI.ExecutionTime, sw.ElapsedMillisec },
        });
    }

    private static WebRequest Create(string url, WWWPostData? postData)
    {
        if (postData == null)
            return new WebRequest(url);
        if (postData.Form != null)
            return WebRequest.Post(url, postData.Form);
        // PostData can't be null here, because a WWWPostData without a form was made from bytes.
        var request = WebRequest.Post(url, postData.PostData!, "application/x-www-form-urlencoded");
        foreach (var (name, value) in postData.Headers ?? [])
            request.SetHeader(name, value);
        return request;
    }

    private static T Timed<T>(string methodName, int maxTime, Func<T> call)
    {
        var stopwatch = StopwatchStart();
        try
        {
            return call();
        }
        finally
        {
            // In a finally, so a call that throws is measured too; its exception then goes on to
            // the caller.
            stopwatch.StopAndTimeCheck(methodName, maxTime);
        }
    }
}
