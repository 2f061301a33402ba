using System.Net;
using System.Net.Http;
using System.Threading.Tasks;

namespace com.stonecrow.common.network;

/// <summary>
/// Finds out with one request whether the internet can be reached at all. Main thread only: after
/// <see cref="SendRequest"/>, call <see cref="Update"/> every frame until it is done.
/// </summary>
public sealed class InternetConnectionChecker(CheckerType type, Uri url) : IDisposable
{
    private static readonly HttpClient Client = new(new HttpClientHandler { AllowAutoRedirect = false })
    {
        Timeout = TimeSpan.FromSeconds(10),
    };

    private readonly System.Threading.CancellationTokenSource cancellation = new();
    private Task<bool>? request;

    /// <summary>Told the verdict.</summary>
    public event Action<bool>? Completed;

    public CheckerType Type => type;

    public bool IsDone => request is { IsCompleted: true };

    public bool IsConnected { get; private set; }

    public void SendRequest() => request = RequestAsync();

    public void Update()
    {
        if (request is not { IsCompleted: true })
            return;
        IsConnected = request.IsCompletedSuccessfully && request.Result;
        Completed?.Invoke(IsConnected);
    }

    public void Dispose() => cancellation.Cancel();

    private async Task<bool> RequestAsync()
    {
        using var answer = await Client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, cancellation.Token);
        if (type == CheckerType.Generate204)
            return answer.StatusCode == HttpStatusCode.NoContent;
        if (!answer.IsSuccessStatusCode)
            return false;
        await using var body = await answer.Content.ReadAsStreamAsync(cancellation.Token);
        return await body.ReadAsync(new byte[1], cancellation.Token) == 0;
    }
}
