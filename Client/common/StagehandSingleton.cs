namespace com.stonecrow.ember;

/// <summary>
/// A component of which one lives at a time, over all scenes. A second one destroys its own object;
/// none of its hooks runs.
/// </summary>
public abstract class StagehandSingleton<T> : SceneComponent
    where T : StagehandSingleton<T>
{
    private bool m_isPrimary;

    public static T? Instance { get; private set; }

    protected sealed override void OnCreated()
    {
        if (Instance != null)
        {
            SceneObject.Destroy(SceneObject);
            return;
        }
        m_isPrimary = true;
        Instance = (T)this;
        SceneObject.KeepOverScenes(SceneObject);
        OnSingletonAwake();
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
            Instance = null;
        }
    }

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
