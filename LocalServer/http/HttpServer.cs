using System.Globalization;
using System.IO;
using System.Net;
using System.Text;
using System.Threading.Tasks;

namespace LocalServer.Web;

/// <summary>Answers requests from this machine. It knows nothing of files: what a path means is up to the pages.</summary>
internal sealed class HttpServer : IDisposable
{
    private const int PortsToTry = 100;
    private const int GreatestBody = 64 * 1024;

    private static readonly TimeSpan BodyTimeout = TimeSpan.FromSeconds(10);

    private readonly HttpListener listener;

    /// <summary>Takes the first free port. Requests wait until <see cref="Serve"/> is called.</summary>
    public HttpServer(int firstPort)
    {
        for (int port = firstPort; ; port++)
        {
            listener = new HttpListener();
            Address = new Uri(string.Create(CultureInfo.InvariantCulture, $"http://127.0.0.1:{port}/"));
            listener.Prefixes.Add(Address.AbsoluteUri);
            try
            {
                listener.Start();
                return;
            }
            catch (HttpListenerException) when (port < Math.Min(firstPort + PortsToTry, TransportSettings.GreatestPort))
            {
                listener.Close();
            }
        }
    }

    public Uri Address { get; }

    /// <summary>By this, tests play another server: where it gives a task, that is the answer.</summary>
    public Func<HttpRequest, Task<HttpReply>?>? Script { get; set; }

    /// <summary>Starts to answer.</summary>
    public void Serve(Func<HttpRequest, Task<HttpReply>> answer) => _ = ServeAsync(request => Script?.Invoke(request) ?? answer(request));

    public void Dispose() => listener.Close();

    private async Task ServeAsync(Func<HttpRequest, Task<HttpReply>> answer)
    {
        while (listener.IsListening)
        {
            try
            {
                _ = AnswerAsync(await listener.GetContextAsync(), answer);
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException or InvalidOperationException)
            {
                // The client or the server has gone.
            }
        }
    }

    private static async Task AnswerAsync(HttpListenerContext context, Func<HttpRequest, Task<HttpReply>> answer)
    {
        var response = context.Response;
        // The listener's end sends open responses as they stand.
        response.StatusCode = (int)HttpStatusCode.ServiceUnavailable;
        try
        {
            string? body = await ReadBodyAsync(context.Request).WaitAsync(BodyTimeout);
            var reply = body == null ? new HttpReply("", Status: 413) : await answer(new HttpRequest(context.Request.Url!, body));
            byte[] bytes = reply.Bytes ?? Encoding.UTF8.GetBytes(reply.Text);
            response.StatusCode = reply.Status;
            response.ContentType = reply.ContentType;
            response.ContentLength64 = bytes.Length;
            await response.OutputStream.WriteAsync(bytes);
            response.Close();
        }
        catch (Exception e)
        {
            SCDebug.Debug("HttpServer::A request was given up", e);
            response.Abort();
        }
    }

    private static async Task<string?> ReadBodyAsync(HttpListenerRequest request)
    {
        byte[] body = new byte[GreatestBody + 1];
        int length = request.HasEntityBody ? await request.InputStream.ReadAtLeastAsync(body, body.Length, throwOnEndOfStream: false) : 0;
        return length > GreatestBody ? null : Encoding.UTF8.GetString(body, 0, length);
    }
}
