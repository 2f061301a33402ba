using System.Collections;

namespace Engine;

/// <summary>A part of a scene object. Override the hooks to take part in its life and in the frame.</summary>
public abstract class SceneComponent : EngineObject
{
    bool enabled = true;
    bool isCreated, isEnded;
    bool isOn;
    bool hadFirstUpdate;
    Hooks hooks;
    List<Routine>? routines;

    public override string Name
    {
        get => SceneObject.Name;
        set => SceneObject.Name = value;
    }

    public SceneObject SceneObject { get; internal set; } = null!;
    public Transform Transform => SceneObject.Transform;

    /// <summary>Governs the per-frame hooks, drawing and hits; routines and messages go on without it.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            if (isCreated && !IsAppearing)
                UpdateActivity();
        }
    }

    public bool IsActiveAndEnabled => enabled && !IsGone && SceneObject.ActiveInHierarchy;

    /// <summary>Handlers that the template named for this component.</summary>
    internal List<TemplateHandler>? TemplateHandlers { get; set; }

    /// <summary>Its tree is running through the creation hooks; the enabling ones follow.</summary>
    internal bool IsAppearing { get; set; }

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
    public Routine StartRoutine(IEnumerator steps, string? key = null)
    {
        var routine = new Routine(this, steps, key);
        if (!CanWait(steps))
            return routine;
        (routines ??= []).Add(routine);
        EngineHost.Current.RoutineSystem.Start(routine);
        return routine;
    }

    public bool IsRoutineRunning(string key)
    {
        if (routines != null)
            foreach (Routine routine in routines)
                if (routine.Key == key)
                    return true;
        return false;
    }

    public void StopRoutine(Routine? routine) => routine?.Stop();

    /// <summary>Stops all routines of this component with that key.</summary>
    public void StopRoutine(string key)
    {
        for (int i = (routines?.Count ?? 0) - 1; i >= 0; i--)
            if (routines![i].Key == key)
                routines[i].Stop();
    }

    public void StopAllRoutines()
    {
        for (int i = (routines?.Count ?? 0) - 1; i >= 0; i--)
            routines![i].Stop();
    }

    /// <summary>Calls a method by name after some game time, in a later frame.</summary>
    public void CallLater(string method, float seconds)
    {
        if (CanWait(method))
            EngineHost.Current.RoutineSystem.CallLater(this, method, seconds);
    }

    /// <summary>Without a method all outstanding calls are dropped.</summary>
    public void CancelCalls(string? method = null) => EngineHost.Current.RoutineSystem.CancelCalls(this, method);

    public T? GetComponent<T>() where T : class => SceneObject.GetComponent<T>();

    public T[] GetComponents<T>() where T : class => SceneObject.GetComponents<T>();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class => SceneObject.GetComponentInChildren<T>(includeInactive);

    public T[] GetComponentsInChildren<T>(bool includeInactive = false) where T : class => SceneObject.GetComponentsInChildren<T>(includeInactive);

    public T? GetComponentInParent<T>(bool includeInactive = false) where T : class => SceneObject.GetComponentInParent<T>(includeInactive);

    /// <summary>
    /// The engine's own hooks run whatever a class of the game does with the public ones: <see cref="WhenCreated"/> and
    /// <see cref="WhenEnabled"/> just before their namesakes, <see cref="WhenDisabled"/> and <see cref="EngineObject.WhenDestroyed"/> just after.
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

    /// <summary>Its object became inactive; also a component that is switched off hears of it.</summary>
    internal virtual void WhenHidden()
    {
    }

    /// <summary>The object, or one above it, got another parent.</summary>
    internal virtual void WhenMoved()
    {
    }

    /// <summary>All settings of the tree are copied, no hook has run yet: for what can't be copied field by field.</summary>
    internal virtual void WhenCloned(SceneComponent source)
    {
    }

    /// <summary>Calls the handlers that the template named, as <c>click=</c>, <c>change=</c>, <c>submit=</c> or <c>finish=</c>.</summary>
    internal void CallHandlers<TValue>(string attribute, TValue value)
    {
        if (TemplateHandlers == null)
            return;
        foreach (TemplateHandler handler in TemplateHandlers)
            if (handler.Attribute == attribute)
                handler.Call(SceneObject, value);
    }

    /// <summary>The hooks of a component that was added to an active object.</summary>
    internal void Appear()
    {
        Create();
        UpdateActivity();
    }

    internal void Create()
    {
        if (isCreated || IsGone)
            return;
        isCreated = true;
        hooks = HookTable.Of(GetType());
        Run(Hooks.Created);
    }

    /// <summary>Switches the component on or off as its flag, its object and its fate say.</summary>
    internal void UpdateActivity()
    {
        bool on = isCreated && IsActiveAndEnabled;
        if (on == isOn)
            return;
        isOn = on;
        if (on)
            EngineHost.Current.ObjectSystem.Include(this, hadFirstUpdate ? hooks & ~Hooks.FirstUpdate : hooks);
        else
            EngineHost.Current.ObjectSystem.Exclude(this, hooks);
        Run(on ? Hooks.Enabled : Hooks.Disabled);
    }

    /// <summary>The end: only a component that was created hears of it.</summary>
    internal void RunLastHook()
    {
        if (isEnded)
            return;
        isEnded = true;
        if (isCreated)
            Run(Hooks.Destroyed);
        Release();
    }

    internal void EndRoutines()
    {
        StopAllRoutines();
        EngineHost.Current.RoutineSystem.CancelCalls(this, null);
    }

    internal void Forget(Routine routine) => routines!.Remove(routine);

    /// <summary>Runs one hook if the class has it; an exception ends that call only.</summary>
    internal void RunIfOverridden(Hooks hook)
    {
        if ((hooks & hook) != 0)
            Run(hook);
    }

    internal void Run(Hooks hook)
    {
        try
        {
            Call(hook);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, this);
        }
    }

    void Call(Hooks hook)
    {
        switch (hook)
        {
            case Hooks.Created:
                WhenCreated();
                OnCreated();
                break;
            case Hooks.Enabled:
                WhenEnabled();
                OnEnabled();
                break;
            case Hooks.FirstUpdate:
                hadFirstUpdate = true;
                OnFirstUpdate();
                break;
            case Hooks.FixedUpdate:
                OnFixedUpdate();
                break;
            case Hooks.Update:
                OnUpdate();
                break;
            case Hooks.LateUpdate:
                OnLateUpdate();
                break;
            case Hooks.CameraRendered:
                OnCameraRendered();
                break;
            case Hooks.DebugGui:
                OnDebugGui();
                break;
            case Hooks.Disabled:
                OnDisabled();
                WhenDisabled();
                break;
            case Hooks.Destroyed:
                OnDestroyed();
                break;
            case Hooks.AppPaused:
                OnAppPaused(GameLoop.IsPaused);
                break;
            case Hooks.AppQuit:
                OnAppQuit();
                break;
        }
    }

    bool CanWait(object what)
    {
        if (!IsGone && SceneObject.ActiveInHierarchy)
            return true;
        EngineLog.Write(LogKind.Warning, $"{what} was not started: its object is inactive or destroyed.", this);
        return false;
    }
}
