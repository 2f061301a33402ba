namespace Engine;

/// <summary>Bundles on their way, with all that they need.</summary>
public sealed class BundleRequest : AsyncRequest
{
    readonly Action<BundleRequest>? done;

    internal BundleRequest(Action<BundleRequest>? done) => this.done = done;

    /// <summary>In the order in which they were asked for.</summary>
    public IReadOnlyList<AssetBundle> Bundles { get; private set; } = [];

    internal void Finish(IReadOnlyList<AssetBundle> bundles, Exception? error)
    {
        Bundles = bundles;
        Finish(error);
        Callback.Run(done, this);
    }
}
