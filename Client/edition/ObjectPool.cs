namespace com.stonecrow.vyr.edition;

/// <summary>Spare objects, of which the last stored is taken first. It checks and destroys nothing.</summary>
public class ObjectPool<T>
    where T : class
{
    private Stack<T> m_objStack = [];
    private CreateFunc? m_createFunc;
    private Action<T>? m_resetAction;

    public ObjectPool()
    {
    }

    public ObjectPool(int poolSize, CreateFunc? createFunc = null, Action<T>? resetAction = null) => Init(poolSize, createFunc, resetAction);

    public delegate T CreateFunc();

    public int Count => m_objStack.Count;

    /// <param name="resetAction">Runs on an object when it is stored and when it is taken again.</param>
    public void Init(int poolSize, CreateFunc? createFunc = null, Action<T>? resetAction = null)
    {
        m_objStack = [];
        m_createFunc = createFunc;
        m_resetAction = resetAction;
        for (var i = 0; i < poolSize; i++)
            m_objStack.Push(Create());
    }

    public T GetObject()
    {
        if (!m_objStack.TryPop(out var spare))
            return Create();
        m_resetAction?.Invoke(spare);
        return spare;
    }

    public void Store(T? spare)
    {
        if (spare is null)
            return;
        m_resetAction?.Invoke(spare);
        m_objStack.Push(spare);
    }

    public void Clear() => m_objStack.Clear();

    public Stack<T>.Enumerator GetIter() => m_objStack.GetEnumerator();

    private T Create() => m_createFunc != null ? m_createFunc() : Activator.CreateInstance<T>();
}
