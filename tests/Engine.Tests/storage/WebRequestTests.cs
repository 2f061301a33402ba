/*
 * Checks web requests against a small server inside the test, which listens on the loopback
 * address and speaks raw text. Serve or Accept says how the server treats a connection; Finish
 * then sends a request and steps the host until it is done. The server runs through async calls
 * beside the test, while the request is completed by the host's steps. Disposing the listener ends
 * the accept loop.
 */
using System.Diagnostics;
using System.IO;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace Engine.Tests;

public sealed class WebRequestTests : IDisposable
{
    /// <summary>Only ends what hangs: without a network, some systems look for a name for minutes.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    readonly EngineHost host = EngineHost.Headless();
    /// <summary>
    /// Port 0 lets the system choose a free one. Root reads it back, which works once the
    /// constructor has started the listener.
    /// </summary>
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public WebRequestTests() => listener.Start();

    public void Dispose()
    {
        listener.Dispose();
        host.Dispose();
    }

    string Root => $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}";

    /// <summary>
    /// An answer with an error status is no network error and keeps its text. The 302 is sent again
    /// for /again, so the redirects run into the limit. Nine bytes promised and four sent count as
    /// a failed read: the status stays 200, but the text is empty. With null the server is silent
    /// and the timeout of one second ends the request.
    /// </summary>
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\nbody", 200, null, false, "body")]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 4\r\n\r\nnone", 404, "HTTP/1.1 404 Not Found", false, "none")]
    [InlineData("HTTP/1.1 502 Server Hangup\r\nContent-Length: 0\r\n\r\n", 502, "HTTP/1.1 502 Server Hangup", false, "")]
    [InlineData("HTTP/1.1 302 Found\r\nLocation: /again\r\nContent-Length: 0\r\n\r\n", 302, "Redirect limit exceeded", false, "")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nbody", 200, "Unable to read data", true, "")]
    [InlineData("nonsense\r\n\r\n", 0, "Unable to read data", true, "")]
    [InlineData(null, 0, "Request timeout", true, "")]
    public void An_answer_becomes_status_text_and_reason(string? answer, int status, string? error, bool isNetworkError, string text)
    {
        Serve(_ => answer);
        using var request = new WebRequest($"{Root}/x") { TimeoutSeconds = answer == null ? 1 : 0 };
        Finish(request);
        Assert.Equal((status, error, isNetworkError, text), (request.StatusCode, request.ErrorText, request.IsNetworkError, request.Text));
        Assert.Equal(error, request.Error?.Message);
    }

    /// <summary>
    /// Names under .invalid are reserved and don't resolve, and a file address is refused for its
    /// scheme.
    /// </summary>
    [Theory]
    [InlineData("http://nowhere.invalid/", "Cannot resolve destination host")]
    [InlineData("http://127.0.0.1:1/", "Cannot connect to destination host")]
    [InlineData("file:///etc/hostname", "Unsupported protocol")]
    [InlineData("no address", "Malformed URL")]
    public void What_can_not_be_reached_is_named(string url, string error)
    {
        using var request = new WebRequest(url);
        Finish(request);
        Assert.Equal((error, true), (request.ErrorText, request.IsNetworkError));
    }

    [Theory]
    [InlineData(true, "SSL CA certificate error")]
    [InlineData(false, "Unable to complete SSL connection")]
    public void A_connection_that_is_not_safe_is_refused(bool speaksTls, string error)
    {
        using RSA key = RSA.Create(2048);
        using X509Certificate2 made = new CertificateRequest("CN=127.0.0.1", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)
            .CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddDays(1));
        // With TLS the handshake fails because no known authority signed the certificate. Without
        // it, plain text arrives where the client expects a handshake.
        Accept(async stream =>
        {
            if (speaksTls)
                await new SslStream(stream).AuthenticateAsServerAsync(made);
            else
                await stream.WriteAsync("HTTP/1.1 400 Bad Request\r\n\r\n"u8.ToArray());
        });
        using var request = new WebRequest(Root.Replace("http:", "https:"));
        Finish(request);
        Assert.Equal(error, request.ErrorText);
    }

    [Fact]
    public void A_post_carries_its_form_and_headers()
    {
        // The server sends the whole request back as the body, so the test can read in Text what
        // was sent.
        Serve(sent => $"HTTP/1.1 200 OK\r\nX-Two: a\r\nX-Two: b\r\nContent-Length: {sent.Length}\r\n\r\n{sent}");
        var form = new WebForm();
        form.Add("a b", "ä&=");
        using (WebRequest fields = WebRequest.Post($"{Root}/post", form))
        {
            // A line break in a value must not begin a header of its own.
            fields.SetHeader("X-Kind", "k\r\nX-Evil: 1");
            Finish(fields);
            Assert.StartsWith("POST /post HTTP/1.1\r\n", fields.Text);
            Assert.Contains("Content-Type: application/x-www-form-urlencoded\r\n", fields.Text);
            Assert.DoesNotContain("\r\nX-Evil", fields.Text);
            // A space becomes a plus, and other signs become their UTF-8 bytes: ä is %C3%A4.
            Assert.EndsWith("\r\n\r\na+b=%C3%A4%26%3D", fields.Text);
            // Headers that come twice are joined with a comma, and their names are found in any
            // case.
            Assert.Equal(("a, b", 1f, 1f), (fields.ResponseHeaders["x-two"], fields.UploadProgress, fields.Progress));
        }
        // A file turns the same form into a multipart one. Quotes in its name are escaped, as they
        // would end the name early; the bytes 65 and 66 are AB.
        form.Add("file", [65, 66], "\"x\".png");
        using WebRequest file = WebRequest.Post($"{Root}/post", form);
        Finish(file);
        Assert.Contains("name=\"file\"; filename=\"%22x%22.png\"\r\nContent-Type: application/octet-stream\r\n\r\nAB\r\n--", file.Text);
    }

    [Fact]
    public void Disposing_ends_a_request_for_those_who_wait()
    {
        Serve(_ => null);
        var request = new WebRequest(Root);
        request.Send();
        request.Dispose();
        // Sends once more after disposal, which must neither throw nor start anew. Were the
        // request left open, this would wait until Patience runs out.
        Finish(request);
        Assert.Equal("Request aborted", request.ErrorText);
    }

    void Finish(WebRequest request)
    {
        request.Send();
        for (long start = Stopwatch.GetTimestamp(); !request.IsDone && Stopwatch.GetElapsedTime(start) < Patience;)
        {
            host.Step();
            System.Threading.Thread.Sleep(5);
        }
        Assert.True(request.IsDone);
    }

    /// <summary>Answers every request with a text made from it; without one it stays silent.</summary>
    void Serve(Func<string, string?> answer) => Accept(async stream =>
    {
        byte[] block = new byte[1 << 16];
        string received = "";
        // A request may come in several pieces, so reading goes on until headers and body are
        // there.
        do
            received += Encoding.UTF8.GetString(block, 0, await stream.ReadAsync(block));
        while (!IsWhole(received));
        // Returning without an answer would close the connection, which is a different failure
        // from silence; hence the endless wait.
        if (answer(received) is { } text)
            await stream.WriteAsync(Encoding.UTF8.GetBytes(text));
        else
            await System.Threading.Tasks.Task.Delay(System.Threading.Timeout.Infinite);
    });

    /// <summary>
    /// Without a Content-Length the blank line ends the request. Otherwise the bytes after it are
    /// counted, not the characters: with a length of 3, "ab" needs another read while "aä" is
    /// whole. 16 is the length of "Content-Length: ".
    /// </summary>
    static bool IsWhole(string request)
    {
        int end = request.IndexOf("\r\n\r\n");
        int length = request.IndexOf("Content-Length: ");
        return end > 0 && (length < 0 || Encoding.UTF8.GetByteCount(request[(end + 4)..]) >= int.Parse(request[(length + 16)..request.IndexOf('\r', length)]));
    }

    /// <summary>
    /// Returns to the test at the first wait and goes on in the background. An exception that left
    /// an async void method would end the test process, so those that come from disposing the
    /// listener are caught.
    /// </summary>
    async void Accept(Func<NetworkStream, System.Threading.Tasks.Task> talk)
    {
        try
        {
            // Talk is not awaited, so a silent connection doesn't hold up the next one, and its
            // errors, such as a broken handshake, don't end the loop.
            while (true)
                _ = Talk(await listener.AcceptTcpClientAsync());
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }

        async System.Threading.Tasks.Task Talk(TcpClient client)
        {
            // Closing the client when the talk ends tells the other side that no more bytes will
            // come, which the answer with too short a body depends on.
            using (client)
                await talk(client.GetStream());
        }
    }
}
