namespace com.stonecrow.ember;

/// <summary>
/// A component of which one lives at a time. A second one destroys its own object; none of its hooks runs.
/// Nobody creates it on demand: <see cref="Instance"/> is null until a scene that holds it has begun.
/// </summary>
public abstract class StagehandSingletonBase<TComponent, TInstance> : SceneComponent
    where TInstance : class
{
    private bool m_isPrimary;

    public static TInstance? Instance { get; private protected set; }

    protected sealed override void OnCreated()
    {
        m_isPrimary = IsMissing(Instance);
        if (m_isPrimary)
            BecomeInstance();
        else
            SceneObject.Destroy(SceneObject);
    }

    protected sealed override void OnFirstUpdate()
    {
        if (m_isPrimary)
            OnSingletonStart();
    }

    protected sealed override void OnDestroyed()
    {
        if (!m_isPrimary)
            return;
        try
        {
            OnSingletonDestroy();
        }
        finally
        {
            // A successor may have come between the order to destroy this one and its last hook.
            if (Instance is not TComponent || ReferenceEquals(Instance, this))
                Instance = null;
        }
    }

    private protected abstract void BecomeInstance();

    protected virtual void OnSingletonAwake()
    {
    }

    protected virtual void OnSingletonStart()
    {
    }

    protected virtual void OnSingletonDestroy()
    {
    }
}

/// <summary>Is its own instance, and ends with its scene.</summary>
public abstract class StagehandSceneSingleton<T> : StagehandSingletonBase<T, T>
    where T : StagehandSceneSingleton<T>
{
    private protected override void BecomeInstance()
    {
        Instance = (T)this;
        OnSingletonAwake();
    }
}

/// <summary>Is its own instance, and outlives its scene.</summary>
public abstract class StagehandSingleton<T> : StagehandSceneSingleton<T>
    where T : StagehandSingleton<T>
{
    private protected override void BecomeInstance()
    {
        SceneObject.KeepOverScenes(SceneObject);
        base.BecomeInstance();
    }
}

/// <summary>Builds its instance, and ends with its scene.</summary>
public abstract class StagehandSceneSingleton<T, TInstance> : StagehandSingletonBase<T, TInstance>
    where T : StagehandSceneSingleton<T, TInstance>
    where TInstance : class
{
    private protected override void BecomeInstance()
    {
        OnSingletonAwake();
        Instance = CreateInstance();
    }

    protected abstract TInstance? CreateInstance();
}

/// <summary>Builds its instance, and outlives its scene.</summary>
public abstract class StagehandSingleton<T, TInstance> : StagehandSceneSingleton<T, TInstance>
    where T : StagehandSingleton<T, TInstance>
    where TInstance : class
{
    private protected override void BecomeInstance()
    {
        SceneObject.KeepOverScenes(SceneObject);
        base.BecomeInstance();
    }
}
