namespace Engine;

/// <summary>A node of a scene or of a template: a transform and further components.</summary>
public sealed class SceneObject : EngineObject
{
    public SceneObject(string name, params Type[] components) => throw new NotImplementedException();

    public int Layer { get; set; }
    public bool IsStatic { get; set; }
    public bool ActiveSelf => throw new NotImplementedException();
    public bool ActiveInHierarchy => throw new NotImplementedException();

    /// <summary>Whether it stands outside every scene, to be cloned.</summary>
    public bool IsTemplate => throw new NotImplementedException();
    public Transform Transform => throw new NotImplementedException();

    public void SetActive(bool active) => throw new NotImplementedException();

    public T AddComponent<T>() where T : SceneComponent => throw new NotImplementedException();

    public SceneComponent AddComponent(Type type) => throw new NotImplementedException();

    public T? GetComponent<T>() where T : class => throw new NotImplementedException();

    public SceneComponent? GetComponent(string typeName) => throw new NotImplementedException();

    public T[] GetComponents<T>() where T : class => throw new NotImplementedException();

    public void GetComponents<T>(List<T> into) where T : class => throw new NotImplementedException();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class => throw new NotImplementedException();

    public T[] GetComponentsInChildren<T>(bool includeInactive = false) where T : class => throw new NotImplementedException();

    public void GetComponentsInChildren<T>(List<T> into, bool includeInactive = false) where T : class => throw new NotImplementedException();

    public T? GetComponentInParent<T>(bool includeInactive = false) where T : class => throw new NotImplementedException();

    /// <summary>Calls the method of that name on every component.</summary>
    public void Send(string message) => throw new NotImplementedException();

    public void Send<TValue>(string message, TValue value) => throw new NotImplementedException();

    /// <summary>A copy at the root of the active scene; its hooks have run.</summary>
    public static SceneObject Clone(SceneObject template) => throw new NotImplementedException();

    public static SceneObject Clone(SceneObject template, Transform? parent, bool keepWorld) => throw new NotImplementedException();

    public static SceneObject Clone(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null) => throw new NotImplementedException();

    public static T Clone<T>(T component, Transform? parent, bool keepWorld) where T : SceneComponent => throw new NotImplementedException();

    /// <summary>From this call on the target and all below it equal <c>null</c>; their last hooks run later in the frame.</summary>
    public static void Destroy(EngineObject? target) => throw new NotImplementedException();

    /// <summary>Destroys inside the call.</summary>
    public static void DestroyNow(EngineObject? target) => throw new NotImplementedException();

    public static void KeepOverScenes(SceneObject root) => throw new NotImplementedException();

    /// <summary>Finds an active object by name anywhere, or by its path from a root.</summary>
    public static SceneObject? Find(string nameOrPath) => throw new NotImplementedException();

    public static T? FindFirst<T>(bool includeInactive = false) where T : class => throw new NotImplementedException();

    public static T[] FindAll<T>(bool includeInactive = false) where T : class => throw new NotImplementedException();

    /// <summary>Runs a function whose new objects are templates: outside every scene, without hooks.</summary>
    internal static T BuildTemplate<T>(Func<T> build) => throw new NotImplementedException();
}
