namespace com.stonecrow.common.objectpool;

/// <summary>The idle instances of one template, its limits and how much it was used.</summary>
public class GameObjectPool
{
    public GameObjectPool()
    {
    }

    public GameObjectPool(SceneObject prefab) => Prefab = prefab;

    public GameObjectPool(GameObjectPool settings) : this(settings.Prefab) =>
        (MaxInstanceCount, MaxPoolSize, PreloadCount) = (settings.MaxInstanceCount, settings.MaxPoolSize, settings.PreloadCount);

    public SceneObject Prefab { get; set; } = null!;
    public string PooledName => field ??= Prefab.Name + "(Pool)";
    public string UnpooledName => field ??= Prefab.Name + "(Unpooled)";

    /// <summary>Of live instances; below 1 there is no limit.</summary>
    public int MaxInstanceCount { get; set; }

    /// <summary>Of idle instances; 0 is no limit.</summary>
    public int MaxPoolSize { get; set; }

    public int PreloadCount { get; set; }

    /// <summary>Handed out and not yet gone back.</summary>
    public int InstanceCount { get; set; }

    public Stack<GameObjectPoolHandle> Pool => field ??= new();
    public int InstantiateCount { get; set; }
    public int MaxUsedInstanceCount { get; set; }

    /// <summary>Forgets the idle instances without destroying them.</summary>
    public void FastClear()
    {
        InstanceCount = InstantiateCount = MaxUsedInstanceCount = 0;
        Pool.Clear();
    }
}

/// <summary>What the controller knows of one instance. A use in the wrong state is logged and goes on.</summary>
public class GameObjectPoolHandle(SceneObject instance, GameObjectPool pool)
{
    private const string InvalidState = "GameObjectPoolHandle.CheckState::Invalid state";

    public enum PoolHandleState { Created, Destroyed, Erased }

    public PoolHandleState State { get; private set; }
    public SceneObject Instance => UnlessErased(instance);
    public Transform Transform => Instance.Transform;
    public GameObjectPool Pool => UnlessErased(pool);
    public bool IsDestroyed => UnlessErased(State) == PoolHandleState.Destroyed;

    public void Create()
    {
        if (State != PoolHandleState.Destroyed)
            SCDebug.Error($"GameObjectPoolHandle.CheckState::required state={PoolHandleState.Destroyed}, but actual state={State}", InvalidState);
        State = PoolHandleState.Created;
    }

    public void Destroy() => State = UnlessErased(PoolHandleState.Destroyed);

    public void Erase() => State = UnlessErased(PoolHandleState.Erased);

    private T UnlessErased<T>(T value)
    {
        if (State == PoolHandleState.Erased)
            SCDebug.Error($"GameObjectPoolHandle.CheckState::not required state={PoolHandleState.Erased}, but actual state={State}", InvalidState);
        return value;
    }
}

/// <summary>The pools that are filled before they are needed.</summary>
public class GameObjectPoolControllerSettings : SceneComponent
{
    [FromTemplate] private GameObjectPool[] m_pools = [];

    public GameObjectPool[] Pools => m_pools;
}

public class ObjectPoolException(string message) : SCException(message, message);
