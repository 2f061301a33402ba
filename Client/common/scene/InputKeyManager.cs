namespace com.stonecrow.vyr.services;

/// <summary>Gives the back key to the handler that came last; a handler stays until its owner removes it.</summary>
public class InputKeyManager : StagehandSceneSingleton<InputKeyManager>
{
    private readonly List<Action> m_callbacks = [];

    public void AddCallback(Action callback)
    {
        m_callbacks.Remove(callback);
        m_callbacks.Add(callback);
    }

    /// <summary>Below all others.</summary>
    public void Insert(Action callback) => m_callbacks.Insert(0, callback);

    public void RemoveCallback(Action callback) => m_callbacks.Remove(callback);

    public void Invoke()
    {
        if (m_callbacks.Count > 0)
            m_callbacks[^1].SCSafeInvoke();
    }

    protected override void OnUpdate()
    {
        if (Input.KeyDown(KeyCode.Escape))
            Invoke();
    }

    protected override void OnSingletonDestroy() => m_callbacks.Clear();
}
