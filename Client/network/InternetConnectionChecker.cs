namespace com.stonecrow.common.network;

/// <summary>
/// Finds out with one request whether the internet can be reached at all. Main thread only: after
/// <see cref="SendRequest"/>, call <see cref="Update"/> every frame until it is done.
/// </summary>
public sealed class InternetConnectionChecker(CheckerType type, string url) : IDisposable
{
    private const int NoContent = 204;

    private readonly WebRequest webRequest = new(url) { TimeoutSeconds = 10 };

    /// <summary>Told the verdict.</summary>
    public event Action<bool>? Completed;

    public CheckerType Type => type;

    public bool IsDone => webRequest.IsDone;

    public bool IsConnected { get; private set; }

    public void SendRequest() => webRequest.Send();

    public void Update()
    {
        if (!IsDone)
            return;
        IsConnected = webRequest.ErrorText == null && (type == CheckerType.Generate204 ? webRequest.StatusCode == NoContent : webRequest.Bytes.Length == 0);
        Completed?.Invoke(IsConnected);
    }

    public void Dispose() => webRequest.Dispose();
}
