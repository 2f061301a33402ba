namespace com.stonecrow.common.objectpool;

/// <summary>Something that lives in a pool.</summary>
public interface IReusable
{
    /// <summary>It has been handed out, new or used.</summary>
    void Create();

    /// <summary>It has gone back into its pool.</summary>
    void Destroy();
}

/// <summary>A component of a pool that parks its objects instead of deactivating them.</summary>
public interface INotDeactivatedReusable
{
    void PoolPrecreate();

    void PoolActivate();

    void PoolDeactivate();
}
