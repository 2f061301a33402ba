/*
 * Gives each asset a platform copy at the first read of Handle. Later reads let the subclass
 * refresh it through BringUpToDate, and a changed platform leads to a new copy.
 * RenderSystem.Copies keeps track of it, and WhenDestroyed frees it there.
 */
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
            {
                (holder, handle) = (platform, CreateHandle(platform));
                EngineHost.Current.RenderSystem.Copies.Add(handle, this);
            }
            return handle;
        }
    }

    /// <summary>
    /// False once the host is gone or has another platform, where the old number could mean
    /// somebody else's copy.
    /// </summary>
    private protected bool HasHandle => EngineHost.IsRunning && ReferenceEquals(holder, EngineHost.Current.Platform);

    internal override void WhenDestroyed()
    {
        if (HasHandle)
            EngineHost.Current.RenderSystem.Copies.Free(handle);
        holder = null;
    }

    private protected virtual int CreateHandle(IPlatform platform) => 0;

    private protected virtual void BringUpToDate(IPlatform platform, int handle)
    {
    }
}
