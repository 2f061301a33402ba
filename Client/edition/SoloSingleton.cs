namespace com.stonecrow.vyr.edition;

/// <summary>A component that comes into being when it is first asked for, and lives over all scenes.</summary>
public abstract class SoloSingleton<T> : SceneComponent
    where T : SoloSingleton<T>
{
    private const string ParentName = "Boot";

    private static T? mInstance;
    private static int m_endedInRun = -1;

    /// <summary>Null once the instance has been destroyed, which happens only as the program ends.</summary>
    public static T Instance => m_endedInRun == GameLoop.Run ? null! : mInstance != null ? mInstance : mInstance = FindOrCreate();

    /// <summary>Asking doesn't make one.</summary>
    public static bool Exists => mInstance != null;

    /// <summary>For callers that only want the instance to exist.</summary>
    public void Startup()
    {
    }

    public void DestroySelf()
    {
        Dispose();
        SceneObject.Destroy(SceneObject);
    }

    public virtual void Dispose()
    {
    }

    protected virtual void Init()
    {
    }

    protected override void OnCreated()
    {
        if (mInstance == null)
            mInstance = (T)this;
        SceneObject.KeepOverScenes(SceneObject);
        Init();
    }

    protected override void OnDestroyed()
    {
        if (!ReferenceEquals(mInstance, this))
            return;
        mInstance = null;
        m_endedInRun = GameLoop.Run;
    }

    private static T FindOrCreate()
    {
        var instance = SceneObject.FindFirst<T>();
        if (instance != null)
            return instance;
        instance = new SceneObject(typeof(T).Name).AddComponent<T>();
        var parent = SceneObject.Find(ParentName);
        if (parent == null)
            SceneObject.KeepOverScenes(parent = new SceneObject(ParentName));
        instance.Transform.Parent = parent.Transform;
        return instance;
    }
}

/// <summary>A plain object that comes into being when it is first asked for.</summary>
public abstract class Singleton<T>
    where T : Singleton<T>, new()
{
    private static T? m_instance;

    public static T instance
    {
        get
        {
            if (m_instance == null)
                (m_instance = new T()).Init();
            return m_instance;
        }
    }

    /// <summary>Forgets the instance without disposing it.</summary>
    public static void Release() => m_instance = null;

    public virtual void Init()
    {
    }

    public abstract void Dispose();
}
