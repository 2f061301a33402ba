using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Engine;

/// <summary>A window with OpenGL, its events and the sound device. Belongs to the thread that made it; one at a time.</summary>
public sealed unsafe partial class SdlPlatform : IPlatform
{
    const int TrimThreshold = -1;

    /// <summary>Software draws in the main memory, and is as good as a modest card.</summary>
    internal const int SoftwareMemoryMb = 256;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GlDevice device;
    bool isDisposed;

    /// <summary>Hidden, it also works where no display is. Throws with a text for the player when there is no display or no OpenGL.</summary>
    public SdlPlatform(string title, int width = 1280, int height = 720, bool isHidden = false)
    {
        // The C library would hand back and fetch memory in every frame.
        if (OperatingSystem.IsLinux())
            mallopt(TrimThreshold, 256 << 20);
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition\0"u8);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0\0"u8);
        IsHidden = isHidden;
        Start(isHidden);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        float scale = isHidden ? 1 : MathF.Max(SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()), 1);
        SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (isHidden)
            flags |= SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        window = SDL_CreateWindow(title, (int)(width * scale), (int)(height * scale), flags);
        context = window == null ? null : SDL_GL_CreateContext(window);
        // Without a driver Windows hands out OpenGL 1.1, whatever is asked for.
        if (context == null || SDL_GL_GetProcAddress("glVertexAttribDivisor") == 0)
            throw Fail("The game draws with OpenGL 3.3, which the graphics card's driver doesn't offer");
        SDL_GL_SetSwapInterval(isHidden ? 0 : 1);
        if (!isHidden)
            FitIntoScreen();
        device = new(GL.GetApi(name => SDL_GL_GetProcAddress(name)), () => PixelSize);
        PixelSize = ReadPixelSize();
        if (!isHidden)
            WatchResizing();
    }

    public bool IsHidden { get; }
    public Vector2 PixelSize { get; private set; }
    public float Density => SDL_GetWindowDisplayScale(window);

    /// <summary>A hidden window has no title bar by which it could be minimised; a test says so instead.</summary>
    public bool IsMinimized
    {
        get => field || (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;
        set;
    }

    public bool IsFocused => IsHidden || (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;
    public string GraphicsName => device.Name;
    public int GraphicsMemoryMb => DrawsBySoftware ? SoftwareMemoryMb : device.MemoryMb;
    public bool DrawsBySoftware => device.IsSoftware;

    /// <summary>What was to be opened last. A hidden window starts no browser.</summary>
    internal string? LastUrl { get; private set; }

    public Vector2 ScreenSize
    {
        get
        {
            SDL_DisplayMode* mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null ? PixelSize : new Vector2(mode->w, mode->h) * mode->pixel_density;
        }
    }

    public bool IsFullScreen
    {
        get => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set => SDL_SetWindowFullscreen(window, value);
    }

    public bool IsCursorVisible
    {
        get => SDL_CursorVisible();
        set => _ = value ? SDL_ShowCursor() : SDL_HideCursor();
    }

    public string Clipboard
    {
        get
        {
            SettleClipboard();
            return SDL_GetClipboardText() ?? "";
        }
        set
        {
            SettleClipboard();
            SDL_SetClipboardText(value);
        }
    }

    /// <summary>A hidden window keeps its size, but a part of it can stand for a smaller one.</summary>
    internal void Use(int width, int height) => PixelSize = Vector2.Min(new(width, height), ReadPixelSize());

    public void Present() => SDL_GL_SwapWindow(window);

    public void BeginTyping(Rect field)
    {
        float density = SDL_GetWindowPixelDensity(window);
        var area = new SDL_Rect
        {
            x = (int)(field.X / density), y = (int)((PixelSize.Y - field.Y - field.Height) / density),
            w = (int)(field.Width / density), h = (int)(field.Height / density),
        };
        SDL_SetTextInputArea(window, &area, 0);
        SDL_StartTextInput(window);
    }

    public void EndTyping() => SDL_StopTextInput(window);

    /// <summary>On Windows the window has that of the program, which is drawn for several sizes.</summary>
    public void SetIcon(Texture2D picture)
    {
        if (IsHidden || OperatingSystem.IsWindows())
            return;
        fixed (Color32* pixels = picture.Pixels)
        {
            SDL_Surface* icon = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PIXELFORMAT_RGBA32, (nint)pixels, picture.Width * sizeof(Color32));
            SDL_SetWindowIcon(window, icon);
            SDL_DestroySurface(icon);
        }
    }

    public bool OpenUrl(string url)
    {
        LastUrl = url;
        return IsHidden || SDL_OpenURL(url);
    }

    public BatteryStatus ReadBattery(out float level)
    {
        int percent;
        SDL_PowerState state = SDL_GetPowerInfo(null, &percent);
        level = percent < 0 ? 1 : percent / 100f;
        return state switch
        {
            SDL_PowerState.SDL_POWERSTATE_ON_BATTERY => BatteryStatus.Discharging,
            SDL_PowerState.SDL_POWERSTATE_CHARGING => BatteryStatus.Charging,
            SDL_PowerState.SDL_POWERSTATE_CHARGED => BatteryStatus.Full,
            SDL_PowerState.SDL_POWERSTATE_NO_BATTERY => BatteryStatus.NotCharging,
            _ => BatteryStatus.Unknown,
        };
    }

    public int CreateMesh(Mesh mesh) => device.CreateMesh(mesh);

    public void UpdateMesh(int handle, Mesh mesh) => device.UpdateMesh(handle, mesh);

    public int CreateTexture(Texture2D texture) => device.CreateTexture(texture);

    public void UpdateTexture(int handle, Texture2D texture, RectInt area) => device.UpdateTexture(handle, texture, area);

    public int CreateTarget(int width, int height, int samples) => device.CreateTarget(width, height, samples);

    public int CreateDepthMap(int width, int height) => device.CreateDepthMap(width, height);

    public void Free(int handle) => device.Free(handle);

    public void SetView(DrawView view) => device.SetView(view);

    public void Clear(Color? color) => device.Clear(color);

    public void Draw(in DrawBatch batch) => device.Draw(batch);

    public void Copy(int source, int target) => device.Copy(source, target);

    public void CopyDepth(int map) => device.CopyDepth(map);

    public void ReadPixels(int target, Span<Color32> into) => device.ReadPixels(target, into);

    public void Dispose()
    {
        if (isDisposed)
            return;
        isDisposed = true;
        StopSound();
        SDL_RemoveEventWatch(&Watch, 0);
        device.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>Where the desktop is scaled up, the window may be larger than the screen, with its title bar out of reach.</summary>
    void FitIntoScreen()
    {
        SDL_Rect free;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &free))
            return;
        int top, left, bottom, right, width, height;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        SDL_GetWindowSize(window, &width, &height);
        free = new() { x = free.x + left, y = free.y + top, w = free.w - left - right, h = free.h - top - bottom };
        if (width <= free.w && height <= free.h)
            return;
        (width, height) = (Math.Min(width, free.w), Math.Min(height, free.h));
        SDL_SetWindowSize(window, width, height);
        SDL_SetWindowPosition(window, free.x + (free.w - width) / 2, free.y + (free.h - height) / 2);
    }

    [DllImport("libc")]
    static extern int mallopt(int param, int value);

    static void Start(bool isHidden)
    {
        if (SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            return;
        if (isHidden)
        {
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen\0"u8);
            if (SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
                return;
        }
        throw Fail("The game needs a display to open its window");
    }

    static InvalidOperationException Fail(string what)
    {
        string? reason = SDL_GetError();
        SDL_Quit();
        return new(string.IsNullOrEmpty(reason) ? $"{what}." : $"{what}: {reason}");
    }

    Vector2 ReadPixelSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        return new(width, height);
    }

    /// <summary>On X11 a text copied elsewhere arrives two polls later, and setting one between these polls ends the process when somebody pastes.</summary>
    static void SettleClipboard()
    {
        SDL_PumpEvents();
        SDL_Delay(5);
        SDL_PumpEvents();
    }
}
