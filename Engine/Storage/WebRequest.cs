/*
 * Sends one HTTP request in the background and brings its outcome back to the game loop. Send
 * starts Transfer, which composes the message, reads the answer block by block and turns a bad
 * status or an exception into a short text. It then posts End, which sets the error properties and
 * finishes the request. Method and body are fixed at construction; headers and the timeout have to
 * be set before Send. The progress values, status, headers and bytes are written by the transfer
 * while it runs, so they are complete only once the request is finished.
 */
using System.IO;
using System.Net.Http;
using System.Net.Security;
using System.Security.Authentication;
using System.Text;
using System.Threading;

namespace Engine;

/// <summary>A request over http or https that never blocks the frame. <see cref="Dispose"/> may be called on any thread.</summary>
public sealed class WebRequest : AsyncRequest, IDisposable
{
    /// <summary>
    /// 268,435,456 bytes; a longer answer fails.
    /// </summary>
    const int MostBytes = 1 << 28;

    /// <summary>
    /// Shared by all requests, so that connections are used again. The client's own timeout is off
    /// because each request has its own in stop. The certificate callback throws instead of
    /// returning false, so that Describe can find the cause among the inner exceptions.
    /// </summary>
    static readonly HttpClient client = new(new SocketsHttpHandler
    {
        UseCookies = false,
        MaxAutomaticRedirections = 10,
        PooledConnectionLifetime = TimeSpan.FromMinutes(2),
        SslOptions =
        {
            RemoteCertificateValidationCallback = (_, _, _, errors) => errors == SslPolicyErrors.None ? true : throw new BadCertificateException(errors),
        },
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    readonly string method;
    readonly byte[]? body;
    /// <summary>
    /// Names ignore case, so setting "content-type" replaces "Content-Type" instead of sending
    /// both.
    /// </summary>
    readonly Dictionary<string, string> headers = new(StringComparer.OrdinalIgnoreCase);
    readonly CancellationTokenSource stop = new(Timeout.InfiniteTimeSpan, Clock.Source);
    bool isSent, isDisposed;

    public WebRequest(string url, string method = "GET") : this(url, method, null)
    {
    }

    WebRequest(string url, string method, byte[]? body)
    {
        Url = url;
        this.method = method;
        this.body = body;
    }

    public static WebRequest Post(string url, WebForm form) => Post(url, form.Encode(out string contentType), contentType);

    public static WebRequest Post(string url, byte[] body, string contentType)
    {
        var request = new WebRequest(url, "POST", body);
        request.SetHeader("Content-Type", contentType);
        return request;
    }

    public string Url { get; }

    /// <summary>For the whole request; 0 is no limit.</summary>
    public int TimeoutSeconds { get; set; }

    /// <summary>1 as soon as all is sent.</summary>
    public float UploadProgress { get; private set; }
    public long DownloadedBytes { get; private set; }
    public int StatusCode { get; private set; }

    /// <summary>Why the request failed, or <c>null</c>. An answer like 404 counts as a failure, and its text can be read.</summary>
    public string? ErrorText { get; private set; }

    /// <summary>There was no whole answer.</summary>
    public bool IsNetworkError { get; private set; }
    public IReadOnlyDictionary<string, string> ResponseHeaders { get; private set; } = new Dictionary<string, string>();
    public byte[] Bytes { get; private set; } = [];
    public string Text => TextAsset.Decode(Bytes);

    /// <summary>A value can't begin another header: its line breaks become blanks.</summary>
    public void SetHeader(string name, string value) => headers[name] = value.ReplaceLineEndings(" ");

    public void Send()
    {
        // A request is good for one transfer; sending it again does nothing.
        if (isSent)
            return;
        isSent = true;
        if (TimeoutSeconds > 0)
            stop.CancelAfter(TimeSpan.FromSeconds(TimeoutSeconds));
        System.Threading.Tasks.Task.Run(Transfer);
    }

    public Texture2D? DecodeTexture() => Texture2D.Decode(Bytes);

    public void Dispose()
    {
        // Set before the cancelling, which may wake the transfer at once: Describe reads it to
        // tell an abort from a timeout.
        isDisposed = true;
        stop.Cancel();
    }

    async System.Threading.Tasks.Task Transfer()
    {
        string? failure = null;
        bool isAnswered = false;
        try
        {
            using HttpRequestMessage message = Compose();
            using HttpResponseMessage response = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, stop.Token);
            // A request without a body, or with an empty one, reports no progress of its own and
            // gets its 1 here.
            UploadProgress = 1;
            await Read(response);
            // Set only after the whole body is read: a 404 is then a failure but no network error,
            // while a line that breaks halfway is one.
            isAnswered = true;
            failure = Judge(response);
        }
        catch (Exception error)
        {
            failure = Describe(error);
        }
        GameLoop.Post(() => End(failure, !isAnswered));
    }

    void End(string? failure, bool isNetworkError)
    {
        // Both are set before Finish, so that whoever sees the request finished can read them.
        ErrorText = failure;
        IsNetworkError = isNetworkError;
        Finish(failure == null ? null : new HttpRequestException(failure));
    }

    HttpRequestMessage Compose()
    {
        if (!Uri.TryCreate(Url, UriKind.Absolute, out Uri? address))
            throw new UriFormatException();
        var message = new HttpRequestMessage(new(method), address);
        if (body != null)
            message.Content = new Upload(body, sent => UploadProgress = sent);
        // The message refuses headers that belong to the content, such as Content-Type; those go
        // to the body's headers, and are dropped when there is no body.
        foreach ((string name, string value) in headers)
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content?.Headers.TryAddWithoutValidation(name, value);
        return message;
    }

    async System.Threading.Tasks.Task Read(HttpResponseMessage response)
    {
        // Status and headers are set before the body is read and so remain when that fails; Bytes
        // stays empty then.
        StatusCode = (int)response.StatusCode;
        ResponseHeaders = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
        long? length = response.Content.Headers.ContentLength;
        using Stream stream = await response.Content.ReadAsStreamAsync(stop.Token);
        var received = new MemoryStream();
        byte[] block = new byte[1 << 16];
        for (int count; (count = await stream.ReadAsync(block, stop.Token)) > 0;)
        {
            // The announced length counts too, so an answer that declares too much fails at its
            // first block instead of after 256 MiB.
            if (Math.Max(length ?? 0, received.Length + count) > MostBytes)
                throw new InvalidDataException("The answer is too large.");
            received.Write(block, 0, count);
            // With 250 of 1000 bytes Progress is 0.25. With no known length, 1 MiB gives 0.5 and 3
            // MiB 0.75, and it never reaches 1 here.
            DownloadedBytes = received.Length;
            // Of an unknown length it must still grow: standing still looks like a broken line.
            Progress = (float)(received.Length / (double)(length is > 0 ? length : received.Length + (1 << 20)));
        }
        Bytes = received.ToArray();
    }

    static string? Judge(HttpResponseMessage response)
    {
        int status = (int)response.StatusCode;
        if (status < 300)
            return null;
        // A 3xx answer that still names a Location is one the client didn't follow further;
        // without it, as with 304, the status line is the error.
        return status < 400 && response.Headers.Location != null ? "Redirect limit exceeded" : $"HTTP/1.1 {status} {response.ReasonPhrase}";
    }

    string Describe(Exception error)
    {
        // The client wraps what the certificate callback throws, so the whole chain is searched
        // before the outer type decides.
        for (Exception? cause = error; cause != null; cause = cause.InnerException)
            if (cause is BadCertificateException)
                return "SSL CA certificate error";
        // An answer that is too large ends in the last case, as does a connection that breaks
        // while reading.
        return error switch
        {
            OperationCanceledException => isDisposed ? "Request aborted" : "Request timeout",
            UriFormatException => "Malformed URL",
            NotSupportedException => "Unsupported protocol",
            HttpRequestException { HttpRequestError: HttpRequestError.NameResolutionError } => "Cannot resolve destination host",
            HttpRequestException { HttpRequestError: HttpRequestError.ConnectionError } => "Cannot connect to destination host",
            HttpRequestException { HttpRequestError: HttpRequestError.SecureConnectionError } => "Unable to complete SSL connection",
            _ => "Unable to read data",
        };
    }

    sealed class BadCertificateException(SslPolicyErrors errors) : AuthenticationException(errors.ToString());

    /// <summary>Tells how much is sent.</summary>
    sealed class Upload(byte[] data, Action<float> report) : HttpContent
    {
        const int BlockSize = 1 << 16;

        protected override async System.Threading.Tasks.Task SerializeToStreamAsync(Stream stream, System.Net.TransportContext? context)
        {
            // 100,000 bytes go out as 65,536 and 34,464, reported as about 0.66 and then 1. An
            // empty body skips the loop, and with it the division by zero.
            for (int sent = 0; sent < data.Length;)
            {
                int count = Math.Min(BlockSize, data.Length - sent);
                await stream.WriteAsync(data.AsMemory(sent, count));
                sent += count;
                report(sent / (float)data.Length);
            }
        }

        protected override bool TryComputeLength(out long length)
        {
            // With the length known beforehand, the request can announce it as Content-Length.
            length = data.Length;
            return true;
        }
    }
}
