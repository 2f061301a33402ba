using System.Text;

namespace com.stonecrow.extensions;

/// <summary>
/// Posts a JSON text and tells the outcome to one of two callbacks, from <see cref="Update"/>. May be used
/// again for the next post.
/// </summary>
public class EasyHttpPost : IDisposable
{
    private const int TimeoutSeconds = 2;

    private Action<string, EasyHttpPost>? m_onPostCompleted;
    private Action<string, EasyHttpPost>? m_onPostFailed;
    private WebRequest? m_WebRequest;

    public EasyHttpPost()
    {
    }

    public EasyHttpPost(string url, string postData, Action<string, EasyHttpPost>? onPostCompleted, Action<string, EasyHttpPost>? onPostFailed)
    {
        Init(url, postData, onPostCompleted, onPostFailed);
    }

    public void Init(string url, string postData, Action<string, EasyHttpPost>? onPostCompleted, Action<string, EasyHttpPost>? onPostFailed)
    {
        m_onPostCompleted = onPostCompleted;
        m_onPostFailed = onPostFailed;
        m_WebRequest?.Dispose();
        m_WebRequest = WebRequest.Post(url, Encoding.UTF8.GetBytes(postData), "application/json");
        m_WebRequest.TimeoutSeconds = TimeoutSeconds;
        m_WebRequest.Send();
    }

    /// <summary>Calls back once the answer or the failure is there.</summary>
    public void Update()
    {
        if (m_WebRequest is not { IsDone: true } request)
            return;
        if (request.ErrorText is { } error)
            m_onPostFailed.SCSafeInvoke(error, this);
        else
            m_onPostCompleted.SCSafeInvoke(request.Text, this);
        if (m_WebRequest != request)
            return;
        request.Dispose();
        m_WebRequest = null;
    }

    public void Dispose()
    {
        if (m_WebRequest == null)
            return;
        m_WebRequest.Dispose();
        m_WebRequest = null;
        m_onPostCompleted = null;
        m_onPostFailed = null;
    }
}
