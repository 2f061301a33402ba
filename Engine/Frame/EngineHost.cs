using System.Diagnostics;
using System.Threading.Tasks;

namespace Engine;

/// <summary>The loop itself: the program runs it, tests step it. One at a time in a process.</summary>
public sealed class EngineHost : IDisposable
{
    const int MostFixedSteps = 10;

    /// <summary>Nobody sees these frames: they only keep connections and timers going.</summary>
    const int MinimizedFrameMilliseconds = 100;

    static EngineHost? current;

    readonly Action[] frame;
    double fixedRest;
    bool isResized;
    bool hasQuit;
    long frameStart = Stopwatch.GetTimestamp(), nextFrame;
    Action? takePicture;

    /// <summary>Without folders the project's own content is read, and data is kept with the player's.</summary>
    public EngineHost(IPlatform platform, string? contentFolder = null, string? dataFolder = null)
    {
        if (current != null)
            throw new InvalidOperationException("Another engine host is running; dispose it first.");
        current = this;
        Platform = platform;
        ContentFolder = contentFolder ?? FindContent();
        GameLoop.Reset();
        Clock.Reset();
        EngineLog.Reset(!(platform is HeadlessPlatform));
        TemplateSystem = new(this);
        Display.Reset();
        StorageSystem = new(this, dataFolder);
        InputSystem = new(this);
        AnimationSystem = new(this);
        LayoutSystem = new(this);
        WidgetSystem = new(this);
        EffectSystem = new(this);
        RenderSystem = new(this);
        AudioSystem = new(this);
        SceneSystem = new(this);
        frame =
        [
            GameLoop.RunPosted, StorageSystem.FinishLoads, SceneSystem.Step,
            InputSystem.Dispatch,
            RunFixedSteps,
            RunUpdates,
            RoutineSystem.RunCalls, ResumeRoutines,
            AnimationSystem.Step,
            RunLateUpdates,
            RunLayout,
            ObjectSystem.EmptyQueue, AudioSystem.Step,
            Draw,
            EndFrame, ObjectSystem.EmptyQueue,
        ];
    }

    /// <summary>Loads fonts and shaders on other threads, so that a program can open its window meanwhile.</summary>
    public static void LoadAhead()
    {
        Task.Run(() => FontFace.Default);
        Task.Run(() => Array.ConvertAll(ShaderSource.Names, ShaderSource.Find));
    }

    internal static bool IsRunning => current != null;
    internal static EngineHost Current => current ?? throw new InvalidOperationException("No engine host is running.");

    internal IPlatform Platform { get; }
    internal string ContentFolder { get; }
    internal ObjectSystem ObjectSystem { get; } = new();
    internal RoutineSystem RoutineSystem { get; } = new();
    internal PhysicsSystem PhysicsSystem { get; } = new();
    internal TemplateSystem TemplateSystem { get; }
    internal StorageSystem StorageSystem { get; }
    internal InputSystem InputSystem { get; }
    internal AnimationSystem AnimationSystem { get; }
    internal LayoutSystem LayoutSystem { get; }
    internal WidgetSystem WidgetSystem { get; }
    internal EffectSystem EffectSystem { get; }
    internal RenderSystem RenderSystem { get; }
    internal AudioSystem AudioSystem { get; }
    internal SceneSystem SceneSystem { get; }

    /// <summary>Off, only the frames of <see cref="TakePicture"/> are drawn, and all else goes on as ever.</summary>
    public bool DrawsEveryFrame { get; set; } = true;

    bool IsWatched => DrawsEveryFrame || RenderSystem.IsStill;

    /// <summary>The first errors and exceptions logged since the start.</summary>
    public IReadOnlyList<string> ErrorLines => EngineLog.ErrorLines;

    /// <summary>A host without window and sound that reads the project's content.</summary>
    public static EngineHost Headless(int width = 1280, int height = 720) => new(new HeadlessPlatform(width, height));

    /// <summary>
    /// Runs one frame: posted actions and finished loads, input, fixed steps, updates, calls and routines whose wait is over, clips and tweens,
    /// late updates, layout, destruction, drawing, routines that waited for its end. What goes wrong in one part is logged and the others go on.
    /// </summary>
    public void Step(float realSeconds = 1f / 60)
    {
        Clock.Advance(realSeconds);
        RoutineSystem.Frame++;
        GameLoop.SetPaused(Platform.IsMinimized);
        if (!Platform.IsMinimized)
            Clock.Frame++;
        foreach (Action part in frame)
            Callback.Run(part);
        Callback.Run(takePicture);
        takePicture = null;
        if (!Platform.IsMinimized && IsWatched)
            Platform.Present();
        if (GameLoop.IsQuitting)
            TellQuitting();
    }

    /// <summary>Runs what is there until <see cref="GameLoop.Quit"/>.</summary>
    public void Run() => RunUntil(() => false);

    /// <summary>As <see cref="Run()"/>, but also ends when the question is answered with yes.</summary>
    public void RunUntil(Func<bool> isDone)
    {
        AppDomain.CurrentDomain.UnhandledException += (_, e) => EngineLog.SaveCrash(e.ExceptionObject.ToString() ?? "");
        while (!GameLoop.IsQuitting && !isDone())
        {
            Platform.Poll(this);
            RunFrame();
            if (Platform.IsMinimized)
                System.Threading.Thread.Sleep(MinimizedFrameMilliseconds);
            else
                WaitForNextFrame();
        }
    }

    /// <summary>Runs one frame without letting time pass and gives its picture, drawn as well as a graphics card does it.</summary>
    public Texture2D TakePicture()
    {
        Texture2D? picture = null;
        takePicture = () => picture = Display.Capture();
        RenderSystem.IsStill = true;
        Step(0);
        RenderSystem.IsStill = false;
        return picture!;
    }

    public void PointerDown(Vector2 at, int id = -1) => InputSystem.PointerDown(at, id);

    public void PointerMove(Vector2 to, int id = -1) => InputSystem.PointerMove(to, id);

    public void PointerUp(int id = -1) => InputSystem.PointerUp(id);

    public void Wheel(float steps) => InputSystem.Wheel(steps);

    public void KeyDown(KeyCode key) => InputSystem.KeyDown(key);

    public void KeyUp(KeyCode key) => InputSystem.KeyUp(key);

    public void TypeText(string text) => InputSystem.TypeText(text);

    /// <summary>The unfinished text of an input method; an empty one ends it.</summary>
    public void ComposeText(string text) => InputSystem.ComposeText(text);

    /// <summary>The window has another size; the interface follows in the next layout step.</summary>
    public void Resize(int width, int height)
    {
        if (Platform is HeadlessPlatform headless)
            headless.Resize(width, height);
        else if (Platform is SdlPlatform { IsHidden: true } hidden)
            hidden.Use(width, height);
        isResized = true;
    }

    public void Dispose()
    {
        if (current != this)
            return;
        TellQuitting();
        ObjectSystem.DestroyAll();
        AudioSystem.Dispose();
        StorageSystem.Dispose();
        Platform.Dispose();
        current = null;
    }

    /// <summary>Runs <c>OnCameraRendered</c> on the camera's own object.</summary>
    internal void CameraRendered(Camera camera)
    {
        List<SceneComponent> components = ComponentLists.Take();
        components.AddRange(camera.SceneObject.Components);
        foreach (SceneComponent component in components)
            if (component.IsActiveAndEnabled)
                component.RunIfOverridden(Hooks.CameraRendered);
        ComponentLists.GiveBack(components);
    }

    /// <summary>A frame as long as the time since the last one.</summary>
    internal void RunFrame()
    {
        long last = frameStart;
        frameStart = Stopwatch.GetTimestamp();
        Step((float)Stopwatch.GetElapsedTime(last, frameStart).TotalSeconds);
    }

    static string FindContent()
    {
        for (string? folder = AppContext.BaseDirectory; folder != null; folder = System.IO.Path.GetDirectoryName(folder))
        {
            string content = System.IO.Path.Combine(folder, "content");
            if (System.IO.Directory.Exists(content))
                return content;
        }
        return "content";
    }

    void RunFixedSteps()
    {
        ObjectSystem.RunFirstUpdates();
        float delta = Clock.Delta;
        fixedRest += delta;
        Clock.Delta = Clock.FixedStep;
        for (int i = 0; i < MostFixedSteps && fixedRest >= Clock.FixedStep; i++)
        {
            fixedRest -= Clock.FixedStep;
            ObjectSystem.RunFixedUpdates();
            RoutineSystem.Resume(RoutinePass.FixedStep);
        }
        fixedRest %= Clock.FixedStep;
        Clock.Delta = delta;
    }

    void RunUpdates()
    {
        ObjectSystem.RunFirstUpdates();
        ObjectSystem.RunUpdates();
    }

    void ResumeRoutines() => RoutineSystem.Resume(RoutinePass.Update);

    void RunLateUpdates()
    {
        ObjectSystem.RunFirstUpdates();
        ObjectSystem.RunLateUpdates();
    }

    void RunLayout()
    {
        ObjectSystem.RunFirstUpdates();
        LayoutSystem.Step();
        if (!isResized)
            return;
        // Whoever follows the new size may change the interface's, which the others hear in the next frame.
        isResized = false;
        PictureAtlas.Shared.Trim();
        Callback.Run(Display.Resized);
    }

    void Draw()
    {
        EffectSystem.Advance();
        if (Platform.IsMinimized)
            return;
        if (!IsWatched)
        {
            RenderSystem.SkipFrame();
            return;
        }
        RenderSystem.DrawFrame();
        DebugGui.Begin();
        ObjectSystem.RunDebugGuis();
        DebugGui.End();
    }

    void EndFrame() => RoutineSystem.Resume(RoutinePass.EndOfFrame);

    void TellQuitting()
    {
        if (hasQuit)
            return;
        hasQuit = true;
        Callback.Run(GameLoop.Quitting);
        ObjectSystem.RunEverywhere(Hooks.AppQuit);
    }

    /// <summary>The frames after one that took too long follow at once until they are in time again. Sleeps are too coarse for the last stretch.</summary>
    void WaitForNextFrame()
    {
        long length = Stopwatch.Frequency / Math.Max(GameLoop.TargetFrameRate, 1);
        nextFrame = Math.Max(nextFrame + length, Stopwatch.GetTimestamp() - length);
        while (true)
        {
            double rest = (nextFrame - Stopwatch.GetTimestamp()) / (double)Stopwatch.Frequency;
            if (rest <= 0)
                return;
            if (rest > 0.002)
                System.Threading.Thread.Sleep(1);
            else
                System.Threading.Thread.SpinWait(50);
        }
    }
}
