/*
 * Keeps a pool for each template and a handle for each instance it makes, so that a returned
 * instance can be traced to its pool. Instantiate takes an idle instance or clones one, places it
 * and tells its IReusable components. Destroy marks and deactivates the instance and, unless told
 * to act at once, queues its handle; OnLateUpdate empties the queue, and Return parks or erases
 * the instance. OnCreated has to run first, since it records the thread that CheckThread compares
 * with and makes the parking node.
 */
using Thread = System.Threading.Thread;

namespace com.stonecrow.common.objectpool;

public enum GameObjectPoolControllerState { None, Preload, Ready, Disposed }

/// <summary>
/// Hands out instances of templates and takes them back. What is given back is deactivated at once and enters its pool after all
/// updates of the frame, so that nobody finds it moved or in another use within that frame.
/// </summary>
public partial class GameObjectPoolController : SceneComponent, IDisposable
{
    private readonly Dictionary<SceneObject, GameObjectPool> m_pools = new(64);
    /// <summary>
    /// Holds idle and handed-out instances alike; an entry leaves in Erase, or with all the others
    /// in Dispose. GiveBack treats an instance missing here as foreign.
    /// </summary>
    private readonly Dictionary<SceneObject, GameObjectPoolHandle> m_instances = new(4096);
    /// <summary>
    /// These handles are already marked Destroyed but still count in InstanceCount, which falls
    /// only in Return. A template at its limit therefore gains no room until the queue is worked
    /// off.
    /// </summary>
    private readonly Queue<GameObjectPoolHandle> m_delayedDestroyInstances = new();
    private readonly Queue<SceneObject> m_destroyWithoutPoolInstances = new();
    /// <summary>
    /// A list is borrowed for each call, because a component told of its hand-out may ask for
    /// another instance and so enter TellReusables again.
    /// </summary>
    private readonly ListParameterPool<IReusable> m_reusablePool = new(1, 16, 0);
    private GameObjectPoolControllerState m_state;
    private Thread? m_currentThread;
    private Transform m_parent = null!;

    public GameObjectPoolControllerState State
    {
        get
        {
            CheckThread();
            return m_state;
        }
    }

    /// <summary>The inactive node under which idle instances wait.</summary>
    public Transform Parent
    {
        get
        {
            CheckThread();
            return m_parent;
        }
    }

    public void Initiate()
    {
        CheckThread();
        m_state = GameObjectPoolControllerState.Ready;
    }

    /// <summary>Registers the pools of the settings and fills them to a share of their preload counts; with a share of 0, none.</summary>
    public void Initiate(SceneObject settingsPrefab, int sizePercent)
    {
        SCDebug.Info("Initiate PoolController");
        RequireState(GameObjectPoolControllerState.None);
        WhilePreloading(() =>
        {
            // Leaves before any pool is registered; a pool that PoolOf makes later has no limits.
            if (sizePercent < 1)
                return;
            foreach (var entry in settingsPrefab.GetComponent<GameObjectPoolControllerSettings>()!.Pools)
            {
                if (entry.Prefab == null)
                    continue;
                // The copy takes the limits and leaves the counts of the settings alone. A
                // template listed twice keeps its first limits and is filled again for the second
                // entry.
                m_pools.TryAdd(entry.Prefab, new GameObjectPool(entry));
                // Rounded up: 50 percent of 5 is 2.5 and gives 3 instances.
                Fill(m_pools[entry.Prefab], (int)MathF.Ceiling(sizePercent * entry.PreloadCount / 100f));
            }
        });
    }

    public void Preload(SceneObject prefab, int count)
    {
        CheckArgument(prefab, nameof(prefab));
        SCDebug.Assert(count > 0);
        RequireState(GameObjectPoolControllerState.Ready);
        // The count is added to what is already idle.
        WhilePreloading(() => Fill(PoolOf(prefab), count));
    }

    /// <summary>An idle instance or a new one; null when the template has reached its limit.</summary>
    public SceneObject? Instantiate(SceneObject prefab, InstantiateLocation location = default)
    {
        CheckArgument(prefab, nameof(prefab));
        using var timing = m_stopwatchForInstantiate.Measure();
        m_instantiateCount++;
        var pool = PoolOf(prefab);
        // The limit only stops new copies. With a maximum of 3, 3 live and none idle, the answer
        // is null; an idle instance would still be handed out.
        if (pool.Pool.Count == 0 && pool.MaxInstanceCount >= 1 && pool.InstanceCount >= pool.MaxInstanceCount)
            return null;
        var instance = pool.Pool.Count > 0 ? Reuse(pool, location) : MakeAt(pool, location);
        pool.InstantiateCount++;
        // Raised once the instance exists, so a failed clone leaves it unchanged. Idle instances,
        // preloaded ones included, are not counted.
        pool.MaxUsedInstanceCount = Math.Max(pool.MaxUsedInstanceCount, ++pool.InstanceCount);
        // Comes after placing, so that components find the instance in position and under its
        // parent.
        using (m_stopwatchReusableForInstantiate1.Measure())
            TellReusables(instance, static reusable => reusable.Create(), "creating", m_stopwatchReusableForInstantiate2);
        return instance;
    }

    public SceneObject InstantiateStrictly(SceneObject prefab, InstantiateLocation location = default)
    {
        var instance = Instantiate(prefab, location);
        return instance != null ? instance : throw new ObjectPoolException($"Reached limit of instances (prefab name='{prefab.Name}')");
    }

    public void Destroy(SceneObject instance, bool destroyImmediate = false) => GiveBack(instance, destroyImmediate, false);

    /// <summary>For objects that may or may not have come from here.</summary>
    public void DestroyUnknown(SceneObject instance) => GiveBack(instance, false, true);

    public void DestroyWithoutPool(SceneObject instance)
    {
        CheckArgument(instance, nameof(instance));
        instance.SetActive(false);
        m_destroyWithoutPoolInstances.Enqueue(instance);
    }

    public void Dispose()
    {
        // Set before the queues are emptied, so that what is given back from here on is destroyed
        // instead of pooled.
        m_state = GameObjectPoolControllerState.Disposed;
        DelayedDestroy(true);
        // Idle instances hang under this node and go with it, which is why FastClear need only
        // forget them. The null test lets Dispose run again from OnDestroyed.
        if (m_parent != null)
            SceneObject.Destroy(m_parent.SceneObject);
        m_parent = null!;
        foreach (var pool in m_pools.Values)
            pool.FastClear();
        m_pools.Clear();
        // Instances still in use stay in the scene and are destroyed when they are given back
        // later.
        m_instances.Clear();
        m_instantiateCount = m_destroyCount = m_emberInstantiateCount = m_emberDestroyCount = 0;
    }

    protected override void OnCreated()
    {
        m_currentThread = Thread.CurrentThread;
        var parent = new SceneObject("Pool");
        parent.SetActive(false);
        m_parent = parent.Transform;
        m_parent.SetParent(Transform, false);
    }

    protected override void OnLateUpdate() => DelayedDestroy(false);

    protected override void OnDestroyed() => Dispose();

    private void WhilePreloading(Action preload)
    {
        m_state = GameObjectPoolControllerState.Preload;
        try
        {
            using (m_stopwatchForInstantiate.Measure())
            using (m_stopwatchPreload.Measure())
                preload();
        }
        finally
        {
            // Reached also when the action throws, so a failed preload does not leave the state at
            // Preload.
            m_state = GameObjectPoolControllerState.Ready;
        }
    }

    private void Fill(GameObjectPool pool, int count)
    {
        // With a limit of 10 and 8 idle, a count of 5 becomes 2; at zero or below the loop does
        // nothing. MaxInstanceCount plays no part here.
        if (pool.MaxPoolSize > 0)
            count = Math.Min(count, pool.MaxPoolSize - pool.Pool.Count);
        try
        {
            for (var i = 0; i < count; i++)
            {
                var handle = Register(pool, default);
                using var timing = m_stopwatchForDestroy.Measure();
                // A new handle starts as Created, while Reuse expects Destroyed. Components are
                // not told; their first call is Create at the hand-out.
                handle.Destroy();
                Park(handle);
            }
        }
        catch (Exception exception)
        {
            // Ends the filling of this pool only; instances parked so far remain.
            SCDebug.Exception(exception);
        }
    }

    private GameObjectPool PoolOf(SceneObject prefab)
    {
        using var timing = m_stopwatchCollectionForInstantiate.Measure();
        if (!m_pools.TryGetValue(prefab, out var pool))
            m_pools[prefab] = pool = new GameObjectPool(prefab);
        return pool;
    }

    private SceneObject MakeAt(GameObjectPool pool, in InstantiateLocation location)
    {
        var handle = Register(pool, location);
        using (m_stopwatchReparentForInstantiate.Measure())
            handle.Transform.SetParent(location.Parent, true);
        return handle.Instance;
    }

    /// <summary>
    /// Enters the instance in m_instances, without which GiveBack would take it for foreign.
    /// InstanceCount is left to the caller, because Fill makes idle instances this way too.
    /// </summary>
    private GameObjectPoolHandle Register(GameObjectPool pool, in InstantiateLocation location)
    {
        m_emberInstantiateCount++;
        SceneObject instance;
        using (m_stopwatchEmberInstantiate.Measure())
            instance = location.IsNeedSetLocation ? SceneObject.Clone(pool.Prefab, location.WorldPosition, location.Rotation) : SceneObject.Clone(pool.Prefab);
        if (instance == null)
            throw new ObjectPoolException($"GameObjectPoolController.EmberInstantiate::Object is null (prefab name = '{pool.Prefab.Name}')");
        using (m_stopwatchCollectionForInstantiate.Measure())
            return m_instances[instance] = new GameObjectPoolHandle(instance, pool);
    }

    private SceneObject Reuse(GameObjectPool pool, in InstantiateLocation location)
    {
        var handle = pool.Pool.Pop();
        handle.Create();
        // Without a location the instance keeps the place it was parked with and moves to the
        // root, as Parent is then null.
        if (location.IsNeedSetLocation)
            (handle.Transform.Position, handle.Transform.Rotation) = (location.WorldPosition, location.Rotation);
        using (m_stopwatchReparentForInstantiate.Measure())
            handle.Transform.SetParent(location.Parent, true);
        using (m_stopwatchRenameForInstantiate.Measure())
            handle.Instance.Name = pool.UnpooledName;
        return handle.Instance;
    }

    private void GiveBack(SceneObject instance, bool destroyImmediate, bool allowWithoutPool)
    {
        const string Foreign = "GameObjectPoolController.Destroy::Object was instantiated not through the object pool";
        CheckArgument(instance, nameof(instance));
        using var timing = m_stopwatchForDestroy.Measure();
        // Foreign objects are reported unless they came through DestroyUnknown. After Dispose
        // nothing is reported, since the controller has forgotten its own instances as well.
        if (!m_instances.TryGetValue(instance, out var handle) || m_state == GameObjectPoolControllerState.Disposed)
        {
            if (!allowWithoutPool && m_state != GameObjectPoolControllerState.Disposed)
                SCDebug.ErrorContext($"{Foreign} (instance name='{instance.Name}')", Foreign, instance);
            DestroyWithoutPool(instance);
            return;
        }
        // A second return of an instance that is queued or parked ends here; otherwise it would
        // enter the pool twice and go to two users.
        if (handle.IsDestroyed)
            return;
        m_destroyCount++;

        // Marked first: an effect gives itself back when it is deactivated.
        handle.Destroy();
        instance.SetActive(false);
        // Immediate means back in the pool at once, not destroyed: the next Instantiate of the
        // same frame can hand it out.
        if (destroyImmediate)
            Return(handle);
        else
            m_delayedDestroyInstances.Enqueue(handle);
    }

    /// <summary>Also takes what components give back while they are told that they have gone.</summary>
    private void DelayedDestroy(bool forceDestroy)
    {
        while (m_delayedDestroyInstances.TryDequeue(out var handle))
        {
            using var timing = m_stopwatchForDestroy.Measure();
            if (forceDestroy)
                Erase(handle);
            else
                Return(handle);
        }
        // Runs second, so that objects which components drop during the first loop go in the same
        // pass.
        while (m_destroyWithoutPoolInstances.TryDequeue(out var instance))
            SceneObject.Destroy(instance);
    }

    private void Return(GameObjectPoolHandle handle)
    {
        var pool = handle.Pool;
        pool.InstanceCount--;

        // An instance may have been destroyed with what it hung under.
        if (handle.Instance == null || (pool.MaxPoolSize != 0 && pool.Pool.Count >= pool.MaxPoolSize))
        {
            // With a MaxPoolSize of 2, an instance is parked while fewer than 2 are idle and
            // erased otherwise. Components of an erased instance get no Destroy call from the
            // pool.
            Erase(handle);
            return;
        }
        using (m_stopwatchReusableForDestroy1.Measure())
            TellReusables(handle.Instance, static reusable => reusable.Destroy(), "destroying", m_stopwatchReusableForDestroy2);
        Park(handle);
    }

    private void Erase(GameObjectPoolHandle handle)
    {
        // Read before handle.Erase, because the Instance property logs an error once the state is
        // Erased.
        var instance = handle.Instance;
        handle.Erase();
        m_instances.Remove(instance);
        m_emberDestroyCount++;
        using (m_stopwatchEmberDestroy.Measure())
            SceneObject.Destroy(instance);
    }

    private void Park(GameObjectPoolHandle handle)
    {
        using (m_stopwatchReparentForDestroy.Measure())
            handle.Transform.SetParent(m_parent, true);
        // Undoes the SetActive(false) of GiveBack, but only under the inactive parent; before the
        // move the instance would wake in the scene. Reuse does not activate anything and relies
        // on this.
        handle.Instance.SetActive(true);
        using (m_stopwatchRenameForDestroy.Measure())
            handle.Instance.Name = handle.Pool.PooledName;
        using (m_stopwatchCollectionForDestroy.Measure())
            handle.Pool.Pool.Push(handle);
    }

    private void TellReusables(SceneObject instance, Action<IReusable> tell, string what, PoolStopwatch search)
    {
        var reusables = m_reusablePool.Pop();
        using (search.Measure())
            instance.GetComponentsInChildren(reusables, true);
        foreach (var reusable in reusables)
        {
            // Caught for each component, so that one failure neither keeps the others from being
            // told nor stops the hand-out or return.
            try
            {
                tell(reusable);
            }
            catch (Exception exception)
            {
                SCDebug.ExceptionContext($"Failed pool-{what} component (instance name = '{instance.Name}', component game object name = " +
                    $"'{((SceneComponent)reusable).Name}', component class = '{reusable.GetType().Name}')", exception, reusable);
            }
        }
        m_reusablePool.Push(reusables);
    }

    private void RequireState(GameObjectPoolControllerState required)
    {
        if (State != required)
            throw new ObjectPoolException($"GameObjectPoolController.Initiate::State is not {required} (state = {m_state})");
    }

    private void CheckArgument(SceneObject argument, string name)
    {
        CheckThread();
        if (argument == null)
            throw new ArgumentNullException(name);
    }

    private void CheckThread()
    {
        // The dictionaries and queues are used without locks. Before OnCreated the field is null,
        // so calls made too early fail here as well.
        if (Thread.CurrentThread != m_currentThread)
            throw new ObjectPoolException("GameObjectPoolController::Method must be called always from the same thread " +
                $"(expectedThread={m_currentThread.ToThreadNameNullable()}, actualThread={Thread.CurrentThread.ToThreadNameNullable()})");
    }
}
