/*
 * Holds the state of one load and turns the bytes that came for it into a result. ResourceLoad is
 * both the caller's handle and the object that the fetching routines watch; whichever of End and
 * Cancel comes first settles it, and only End calls back. ResourceDecoder inflates the bytes if
 * the resource is zipped, then lets its ResourceReader, if it has one, make the object. Broken
 * data comes back as a status, so that the caller can choose another source.
 */
using System.IO.Compression;

namespace com.stonecrow.common.resources;

/// <summary>One load of the resource manager. The first of its ends counts. Other threads may wait for it.</summary>
internal sealed class ResourceLoad(ResourceDecoder decoder, object? data, ResourceCategory category, Action<LoadResourceResult, object?> onEnded)
    : ILoadingResourceAsyncResult
{
    private readonly ManualResetEventSlim m_completed = new();

    public ResourceDecoder Decoder => decoder;

    public ResourceInfo Resource => decoder.Resource;

    public ResourceCategory Category => category;

    public WWWResourceType ExpectedType { get; init; } = WWWResourceType.Binary;

    public long StartWaitingTime { get; } = Utils.GetMilliTicks();

    public float Progress { get; set; }

    public bool IsCancelled { get; private set; }

    public bool IsCompleted => m_completed.IsSet;

    public object? AsyncState => data;

    public WaitHandle AsyncWaitHandle => m_completed.WaitHandle;

    public bool CompletedSynchronously => false;

    public void Cancel()
    {
        // Set before the event, so that a woken thread sees why the load is over. A load that has
        // ended is not marked, and a second cancel keeps the mark.
        IsCancelled |= !IsCompleted;
        m_completed.Set();
    }

    public void End(LoadResourceStatus status, LoadResourceSource source = LoadResourceSource.Web, object? value = null)
    {
        if (IsCompleted)
            return;
        // Completed before the callback runs, so a callback that cancels this load changes
        // nothing. Waiting threads may therefore go on before the callback has finished.
        m_completed.Set();
        onEnded.SCSafeInvoke(new LoadResourceResult(status, source, Resource, data), value);
    }
}

/// <summary>Makes an object of a class from its bytes.</summary>
internal sealed record ResourceReader(Type Class, Func<byte[], object> Read);

/// <summary>From a file as it is sent and stored to its bytes or, with a reader, to its object. Failures are logged.</summary>
internal sealed record ResourceDecoder(ResourceInfo Resource, ResourceReader? Reader)
{
    /// <summary>
    /// 67,108,864 bytes, or 64 MiB.
    /// </summary>
    private const int MostInflatedBytes = 1 << 26;
    private const int MostLoggedBytes = 24000;

    public LoadResourceStatus Decode(byte[] bytes, LoadResourceSource source, out object? value)
    {
        value = null;
        if ((Resource.Zipped ? TryUnzip(bytes, source) : bytes) is not { } content)
            return LoadResourceStatus.UnzipException;
        try
        {
            value = Reader == null ? content : Reader.Read(content);
        }
        catch (Exception error)
        {
            // Without a reader the block above can't throw, so there is a reader here.
            var parameters = new ClientEventPairList { { CEParamNameS.Class, Reader!.Class.FullName }, { CEParamNameS.Source, source } };
            SCDebug.Exception("ResourceManager::Error while deserializing a object", parameters, error);
            return LoadResourceStatus.DeserializationException;
        }
        SCDebug.Debug("ResourceManager::The resource loaded (source=" + source + ", resource=" + Resource + ", resourceSize=" + bytes.Length + ")");
        return LoadResourceStatus.Success;
    }

    private static byte[] Inflate(Stream input)
    {
        // The last argument leaves the input open, because TryUnzip still reads its position for
        // the log after a failure.
        using var inflater = new DeflateStream(input, CompressionMode.Decompress, true);
        using var output = new MemoryStream();
        var block = new byte[4096];
        // The size is tested before the write: exactly 67,108,864 bytes pass, one more throws.
        // TryUnzip treats that exception like broken data.
        for (int count; (count = inflater.Read(block)) > 0; output.Write(block, 0, count))
            if (output.Length + count > MostInflatedBytes)
                throw new InvalidDataException("The resource is too large.");
        return output.ToArray();
    }

    private byte[]? TryUnzip(byte[] bytes, LoadResourceSource source)
    {
        using var input = new MemoryStream(bytes);
        try
        {
            return Inflate(input);
        }
        catch (InvalidDataException error)
        {
            // At most 24,000 bytes are logged, which are 32,000 characters of Base64 before
            // formatting.
            var content = ConvertUtils.ToFormatBase64String(ConvertUtils.ToBase64String(bytes, 0, Math.Min(bytes.Length, MostLoggedBytes)));
            SCDebug.Exception(
                $"Unable to unzip resource (resource={Resource}, source={source}, bufferPosition={input.Position}, bufferLength={bytes.Length}, content={content})",
                "Unable to unzip resource", error);
            return null;
        }
    }
}
