/*
 * Carries one load from its start, with path and callback, to the single Finish call that brings
 * the asset or the error.
 */
namespace Engine;

/// <summary>An asset on its way; <see cref="AsyncRequest.Error"/> says why there is none.</summary>
public sealed class AssetRequest : AsyncRequest
{
    readonly Action<AssetRequest>? done;

    internal AssetRequest(string path, Action<AssetRequest>? done)
    {
        Path = path;
        this.done = done;
    }

    public string Path { get; }
    public EngineObject? Result { get; private set; }

    /// <summary>
    /// Without a result or an error it reports a FileNotFoundException; Result is set before done
    /// runs.
    /// </summary>
    internal void Finish(EngineObject? result, Exception? error = null)
    {
        Result = result;
        Finish(result != null ? null : error ?? new System.IO.FileNotFoundException($"There is no asset '{Path}'."));
        Callback.Run(done, this);
    }
}
