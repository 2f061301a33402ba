/*
 * Fetches addresses through a waiting list and a running list, and keeps each success in a cache.
 * Download records the callback and queues the address; CastTask moves the oldest one to the
 * running list and starts Fetch as a task; Fetch stores the result, calls back and starts the
 * next. Picture requests keep their own callbacks and share OnTextureDownloaded as their one entry
 * in the general list. The collections are static and unlocked, so calls must not come from
 * several threads at once.
 */
namespace com.stonecrow.vyr.edition;

/// <summary>
/// Downloads a few addresses at a time, each once for all who ask, and keeps what came for the rest of the run.
/// Nobody is told of a failure.
/// </summary>
public static class DownLoadUtil
{
    private const int MostAtOnce = 4;
    private const int TimeoutSeconds = 5;

    /// <summary>
    /// Holds successes only, so an address that failed is fetched again when next asked for.
    /// </summary>
    private static readonly Dictionary<string, DownCache> m_cacheDownload = [];
    private static readonly Dictionary<string, List<Action<DownCache>>> m_taskCallBack = [];
    private static readonly Dictionary<string, List<Action<Texture2D?, string>>> m_texCallBack = [];
    private static readonly List<string> m_waitDownloadTask = [];
    private static readonly List<string> m_curDownloadTask = [];

    public static void Download(string url, Action<DownCache>? callback)
    {
        if (callback == null)
            return;
        if (m_cacheDownload.TryGetValue(url, out var cached))
        {
            // A cached result calls back before Download returns.
            callback(cached);
            return;
        }
        // Comes before the check for a queued or running address, so that a late caller joins the
        // fetch under way.
        Add(m_taskCallBack, url, callback);
        if (m_waitDownloadTask.Contains(url) || m_curDownloadTask.Contains(url))
            return;
        m_waitDownloadTask.Add(url);
        CastTask();
    }

    /// <summary>Calls back with the picture, which is null for an animated one, and its address.</summary>
    public static void DownloadTexture(string url, Action<Texture2D?, string> callback)
    {
        // Must come before Download, which may call OnTextureDownloaded at once from the cache.
        Add(m_texCallBack, url, callback);
        Download(url, OnTextureDownloaded);
    }

    /// <summary>
    /// A fetch already running goes on and its result is still cached.
    /// </summary>
    public static void RemoveHandle(string url)
    {
        m_taskCallBack.Remove(url);
        m_waitDownloadTask.Remove(url);
    }

    /// <summary>
    /// Takes away just this callback. The address stays queued and is fetched even if nobody is
    /// left.
    /// </summary>
    public static void RemoveHandle(string url, Action<DownCache> callback) => Remove(m_taskCallBack, url, callback);

    public static void RemoveTexTask(string url) => m_texCallBack.Remove(url);

    public static void RemoveTexTask(string url, Action<Texture2D?, string> callback) => Remove(m_texCallBack, url, callback);

    /// <summary>
    /// Starts one address at most. That is enough, because it runs after each new entry and after
    /// each finished fetch.
    /// </summary>
    private static void CastTask()
    {
        if (m_waitDownloadTask.Count == 0 || m_curDownloadTask.Count >= MostAtOnce)
            return;
        var url = m_waitDownloadTask[0];
        m_waitDownloadTask.RemoveAt(0);
        m_curDownloadTask.Add(url);
        TaskManager.Instance.Create(Fetch(url));
    }

    private static IEnumerator Fetch(string url)
    {
        using var request = new WebRequest(url) { TimeoutSeconds = TimeoutSeconds };
        request.Send();
        yield return request;
        // Taken out before the outcome is known, so a failure drops the callbacks too. The list is
        // null if they were removed meanwhile.
        m_taskCallBack.Remove(url, out var callbacks);
        m_curDownloadTask.Remove(url);
        if (request.ErrorText == null)
        {
            // Cached before the callbacks run, so one that asks for the same address again gets
            // this result instead of a new fetch.
            var result = m_cacheDownload[url] = new DownCache(url, request.Bytes, request.Text);
            foreach (var callback in callbacks ?? [])
                callback.SCSafeInvoke(result);
            EngineLog.Write(LogKind.Info, "download end : " + url);
        }
        // Runs after a failure as well, or the waiting addresses would stall.
        CastTask();
    }

    private static void OnTextureDownloaded(DownCache result)
    {
        if (!m_texCallBack.Remove(result.url, out var callbacks))
            return;
        // The text is tested first, so an animated picture isn't decoded here.
        var texture = result.text.StartsWith("GIF", StringComparison.Ordinal) ? null : result.tex;
        foreach (var callback in callbacks)
            callback.SCSafeInvoke(texture, result.url);
    }

    private static void Add<T>(Dictionary<string, List<T>> waiting, string url, T callback)
    {
        if (!waiting.TryGetValue(url, out var callbacks))
            waiting[url] = callbacks = [];
        if (!callbacks.Contains(callback))
            callbacks.Add(callback);
    }

    private static void Remove<T>(Dictionary<string, List<T>> waiting, string url, T callback)
    {
        if (waiting.TryGetValue(url, out var callbacks) && callbacks.Remove(callback) && callbacks.Count == 0)
            waiting.Remove(url);
    }
}

public sealed record DownCache(string url, byte[] data, string text)
{
    /// <summary>Named after the address; null when the data is no picture.</summary>
    public Texture2D? tex
    {
        get
        {
            // Decodes on first reading and keeps the texture, which all holders of this record
            // share. Failed decoding isn't remembered and is tried again at the next reading.
            if (field == null && (field = Texture2D.Decode(data)) != null)
                field.Name = url;
            return field;
        }
    }
}
