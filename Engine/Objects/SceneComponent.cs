using System.Collections;

namespace Engine;

/// <summary>A part of a scene object. Override the hooks to take part in its life and in the frame.</summary>
public abstract class SceneComponent : EngineObject
{
    public SceneObject SceneObject => throw new NotImplementedException();
    public Transform Transform => throw new NotImplementedException();
    public bool Enabled { get; set; } = true;
    public bool IsActiveAndEnabled => throw new NotImplementedException();

    protected virtual void OnCreated()
    {
    }

    protected virtual void OnEnabled()
    {
    }

    protected virtual void OnFirstUpdate()
    {
    }

    protected virtual void OnFixedUpdate()
    {
    }

    protected virtual void OnUpdate()
    {
    }

    protected virtual void OnLateUpdate()
    {
    }

    protected virtual void OnCameraRendered()
    {
    }

    protected virtual void OnDebugGui()
    {
    }

    protected virtual void OnDisabled()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    protected virtual void OnAppPaused(bool paused)
    {
    }

    protected virtual void OnAppQuit()
    {
    }

    /// <summary>Runs the first step at once and the others in later frames.</summary>
    public Routine StartRoutine(IEnumerator steps, string? key = null) => throw new NotImplementedException();

    public bool IsRoutineRunning(string key) => throw new NotImplementedException();

    public void StopRoutine(Routine? routine) => throw new NotImplementedException();

    public void StopRoutine(string key) => throw new NotImplementedException();

    public void StopAllRoutines() => throw new NotImplementedException();

    public void CallLater(string method, float seconds) => throw new NotImplementedException();

    public void CancelCalls(string? method = null) => throw new NotImplementedException();

    public T? GetComponent<T>() where T : class => SceneObject.GetComponent<T>();

    public T[] GetComponents<T>() where T : class => SceneObject.GetComponents<T>();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class => SceneObject.GetComponentInChildren<T>(includeInactive);

    public T[] GetComponentsInChildren<T>(bool includeInactive = false) where T : class => SceneObject.GetComponentsInChildren<T>(includeInactive);

    public T? GetComponentInParent<T>(bool includeInactive = false) where T : class => SceneObject.GetComponentInParent<T>(includeInactive);

    /// <summary>
    /// The engine's own hooks. They run whatever a derived class of the game does with the public ones:
    /// <see cref="WhenCreated"/>, <see cref="WhenEnabled"/> just before their namesakes, <see cref="WhenDisabled"/>, <see cref="WhenDestroyed"/> just after.
    /// </summary>
    internal virtual void WhenCreated()
    {
    }

    internal virtual void WhenEnabled()
    {
    }

    internal virtual void WhenDisabled()
    {
    }

    internal virtual void WhenDestroyed()
    {
    }

    /// <summary>The object, or one above it, got another parent.</summary>
    internal virtual void WhenMoved()
    {
    }

    /// <summary>All settings are copied, no hook has run yet: for what can't be copied field by field.</summary>
    internal virtual void WhenCloned(SceneComponent source)
    {
    }

    /// <summary>Handlers that the template named for this component.</summary>
    [Setting] internal List<TemplateHandler>? TemplateHandlers;

    /// <summary>Calls the handlers that the template named, as <c>click=</c>, <c>change=</c>, <c>submit=</c> or <c>finish=</c>.</summary>
    internal void CallHandlers<TValue>(string attribute, TValue value) => throw new NotImplementedException();
}
