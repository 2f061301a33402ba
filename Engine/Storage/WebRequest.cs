namespace Engine;

public sealed class WebForm
{
    public void Add(string name, string value) => throw new NotImplementedException();

    public void Add(string name, byte[] data, string fileName) => throw new NotImplementedException();
}

/// <summary>A request over http or https that never blocks the frame. <see cref="Dispose"/> may be called on any thread.</summary>
public sealed class WebRequest : AsyncRequest, IDisposable
{
    public WebRequest(string url, string method = "GET") => throw new NotImplementedException();

    public static WebRequest Post(string url, WebForm form) => throw new NotImplementedException();

    public static WebRequest Post(string url, byte[] body, string contentType) => throw new NotImplementedException();

    public string Url => throw new NotImplementedException();
    public int TimeoutSeconds { get; set; }
    public float UploadProgress => throw new NotImplementedException();
    public long DownloadedBytes => throw new NotImplementedException();
    public int StatusCode => throw new NotImplementedException();
    public string? ErrorText => throw new NotImplementedException();
    public bool IsNetworkError => throw new NotImplementedException();
    public IReadOnlyDictionary<string, string> ResponseHeaders => throw new NotImplementedException();
    public byte[] Bytes => throw new NotImplementedException();
    public string Text => throw new NotImplementedException();

    public void SetHeader(string name, string value) => throw new NotImplementedException();

    public void Send() => throw new NotImplementedException();

    public Texture2D? DecodeTexture() => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
