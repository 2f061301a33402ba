namespace Engine;

/// <summary>The loop itself: the program runs it, tests step it. One at a time in a process.</summary>
public sealed class EngineHost : IDisposable
{
    static EngineHost? current;

    public EngineHost(IPlatform platform, string contentFolder)
    {
        Platform = platform;
        ContentFolder = contentFolder;
        StorageSystem = new(this);
        InputSystem = new(this);
        AnimationSystem = new(this);
        LayoutSystem = new(this);
        WidgetSystem = new(this);
        EffectSystem = new(this);
        RenderSystem = new(this);
        AudioSystem = new(this);
        current = this;
    }

    internal static EngineHost Current => current ?? throw new InvalidOperationException("No engine host is running.");

    internal IPlatform Platform { get; }
    internal string ContentFolder { get; }
    internal StorageSystem StorageSystem { get; }
    internal InputSystem InputSystem { get; }
    internal AnimationSystem AnimationSystem { get; }
    internal LayoutSystem LayoutSystem { get; }
    internal WidgetSystem WidgetSystem { get; }
    internal PhysicsSystem PhysicsSystem { get; } = new();
    internal EffectSystem EffectSystem { get; }
    internal RenderSystem RenderSystem { get; }
    internal AudioSystem AudioSystem { get; }

    /// <summary>Errors logged since the start.</summary>
    public IReadOnlyList<string> ErrorLines => throw new NotImplementedException();

    public static EngineHost Headless(int width = 1280, int height = 720) => new(new HeadlessPlatform(width, height), "");

    /// <summary>Runs one frame.</summary>
    public void Step(float realSeconds = 1f / 60) => throw new NotImplementedException();

    /// <summary>Loads the scene and runs until <see cref="GameLoop.Quit"/>.</summary>
    public void Run(string firstScene) => throw new NotImplementedException();

    public void PointerDown(Vector2 at, int id = -1) => InputSystem.PointerDown(at, id);

    public void PointerMove(Vector2 to, int id = -1) => InputSystem.PointerMove(to, id);

    public void PointerUp(int id = -1) => InputSystem.PointerUp(id);

    public void Wheel(float steps) => InputSystem.Wheel(steps);

    public void KeyDown(KeyCode key) => InputSystem.KeyDown(key);

    public void KeyUp(KeyCode key) => InputSystem.KeyUp(key);

    public void TypeText(string text) => InputSystem.TypeText(text);

    public void Resize(int width, int height) => throw new NotImplementedException();

    public void Dispose() => current = null;

    /// <summary>Runs <c>OnCameraRendered</c> on the camera's own object.</summary>
    internal void CameraRendered(Camera camera) => throw new NotImplementedException();
}
