namespace Engine;

/// <summary>Something loaded or built once and shared: picture, mesh, clip, text.</summary>
public abstract class Asset : EngineObject
{
    IPlatform? holder;
    int handle;

    /// <summary>The platform's own copy, made at first use.</summary>
    internal int Handle
    {
        get
        {
            IPlatform platform = EngineHost.Current.Platform;
            if (ReferenceEquals(holder, platform))
                BringUpToDate(platform, handle);
            else
                (holder, handle) = (platform, CreateHandle(platform));
            return handle;
        }
    }

    /// <summary>0 when the platform has no copy.</summary>
    internal int ExistingHandle => HasHandle ? handle : 0;

    private protected bool HasHandle => EngineHost.IsRunning && ReferenceEquals(holder, EngineHost.Current.Platform);

    internal override void WhenDestroyed()
    {
        if (HasHandle)
            holder!.Free(handle);
        holder = null;
    }

    private protected virtual int CreateHandle(IPlatform platform) => 0;

    private protected virtual void BringUpToDate(IPlatform platform, int handle)
    {
    }
}
