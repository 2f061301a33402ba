/*
 * Sends a GET or POST through WebRequest and reports the outcome to the callback given at
 * construction. Request and RequestText both lead to RequestBinary, which sends and starts
 * RequestCompleted as a task on TaskManager; that task waits, logs trouble and calls back.
 */
using System.Text;

namespace com.stonecrow.vyr.platform;

/// <summary>One request that ends in one callback: with the body of an answer with status 200, else with null.</summary>
/// <param name="timeout">Seconds; 0 is no limit.</param>
public class UWebRequest(string url, Action<byte[]?> callback, int timeout = 0)
{
    /// <summary>
    /// The request sent last, kept so that DisposeRequest can reach it.
    /// </summary>
    private WebRequest? _emberWebRequest;

    public bool Request() => RequestBinary(null);

    /// <summary>
    /// A null or empty message means no body, and so a GET.
    /// </summary>
    public bool RequestText(string? message, Dictionary<string, string>? headers = null) =>
        RequestBinary(string.IsNullOrEmpty(message) ? null : Encoding.UTF8.GetBytes(message), headers);

    /// <summary>A POST with a body, else a GET.</summary>
    public bool RequestBinary(byte[]? body, Dictionary<string, string>? headers = null)
    {
        var request = _emberWebRequest = body == null ? new WebRequest(url) : WebRequest.Post(url, body, "application/octet-stream");
        foreach (var (name, value) in headers ?? [])
            request.SetHeader(name, value);
        request.TimeoutSeconds = timeout;
        request.Send();
        TaskManager.Instance.Create(RequestCompleted(request));
        // Says that the request was started; how it ended is for the callback to tell.
        return true;
    }

    public bool DisposeRequest()
    {
        var request = _emberWebRequest;
        // Cleared first, so a second call finds nothing and returns false.
        _emberWebRequest = null;
        request?.Dispose();
        return request != null;
    }

    private IEnumerator RequestCompleted(WebRequest request)
    {
        yield return request;
        DisposeRequest();
        var isGood = request is { ErrorText: null, StatusCode: 200 };
        if (request.ErrorText != null)
            SCDebug.ErrorFmt("Url:{0} SendWebRequest() error:{1}", url, request.ErrorText);
        else if (!isGood)
            SCDebug.ErrorFmt("Url:{0} ResponseCode:{1}", url, request.StatusCode);
        else if (request.Bytes.Length == 0)
            SCDebug.WarningFmt("Url:{0} SendWebRequest() Data Size:0 ", url);
        // An empty array is a success without data, which has only been warned of; null is a
        // failure.
        callback(isGood ? request.Bytes : null);
    }
}
