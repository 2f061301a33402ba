/*
 * Turns SDL's events into calls on the host. Poll empties the queue through Handle, then
 * FollowSize compares the window's size with the last known one. Positions become pixels counted
 * from the bottom left, and pointers get numbers: fingers from 0 up, mouse buttons below 0. Beside
 * this path, Watch is called by SDL itself and runs whole frames during a resize; it finds its
 * platform and host through watched and polledHost, so it does nothing before the first Poll.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

public sealed unsafe partial class SdlPlatform
{
    /// <summary>
    /// Static because the unmanaged callback has no instance to work on.
    /// </summary>
    static SdlPlatform? watched;

    /// <summary>
    /// The index is the pointer's number and default marks a free place. Entries are not removed,
    /// since that would renumber fingers still held down.
    /// </summary>
    readonly List<SDL_FingerID> fingers = [];
    EngineHost? polledHost;

    public void Poll(EngineHost host)
    {
        polledHost = host;
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Handle(host, e);
        FollowSize(host);
    }

    /// <summary>Asked for rather than told: while an edge of the window is dragged, events wait.</summary>
    void FollowSize(EngineHost host)
    {
        Vector2 size = ReadPixelSize();
        // Use can make PixelSize smaller than a hidden window; following the real size would undo
        // that.
        if (IsHidden || size == PixelSize)
            return;
        // Set before the host hears of it, so that whatever reads PixelSize during Resize gets the
        // new size.
        PixelSize = size;
        host.Resize((int)size.X, (int)size.Y);
    }

    void Handle(EngineHost host, in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                GameLoop.Quit();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                host.PointerMove(ToPixels(e.motion.x, e.motion.y));
                break;
            // A button without a number fails the pattern, and its event is dropped.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when ButtonId(e.button) is { } id:
                host.PointerDown(ToPixels(e.button.x, e.button.y), id);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when ButtonId(e.button) is { } id:
                host.PointerUp(id);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                host.Wheel(e.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION
                or SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                HandleFinger(host, e.Type, e.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when ToKey(e.key.key) is var key and not KeyCode.None:
                host.KeyDown(key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when ToKey(e.key.key) is var key and not KeyCode.None:
                host.KeyUp(key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                host.TypeText(Marshal.PtrToStringUTF8((nint)e.text.text) ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                host.ComposeText(Marshal.PtrToStringUTF8((nint)e.edit.text) ?? "");
                break;
        }
    }

    /// <summary>Fingers get the lowest free number; those of track pads belong to no window.</summary>
    void HandleFinger(EngineHost host, SDL_EventType type, in SDL_TouchFingerEvent e)
    {
        if (e.windowID == 0)
            return;
        int id = fingers.IndexOf(e.fingerID);
        // SDL gives fingers as fractions of the window from the top left: in 1280 x 720, (0.25,
        // 0.25) becomes (320, 540).
        var at = new Vector2(e.x * PixelSize.X, (1 - e.y) * PixelSize.Y);
        if (type == SDL_EventType.SDL_EVENT_FINGER_DOWN)
        {
            // With fingers A and B on 0 and 1, lifting A frees 0; the next finger takes 0 while B
            // keeps 1. The list grows only when no place is free.
            id = fingers.IndexOf(default);
            if (id < 0)
            {
                id = fingers.Count;
                fingers.Add(default);
            }
            fingers[id] = e.fingerID;
            host.PointerDown(at, id);
        }
        else if (id >= 0 && type == SDL_EventType.SDL_EVENT_FINGER_MOTION)
            host.PointerMove(at, id);
        else if (id >= 0)
        {
            // Reached by lifted and cancelled touches alike, so a cancelled one doesn't stay
            // pressed. Fingers whose start wasn't seen have id -1 and are ignored.
            fingers[id] = default;
            host.PointerUp(id);
        }
    }

    Vector2 ToPixels(float x, float y)
    {
        // The mouse comes in window units from the top: at density 2 and 1440 pixels of height, y
        // = 100 becomes 1440 - 200 = 1240.
        float density = SDL_GetWindowPixelDensity(window);
        return new(x * density, PixelSize.Y - y * density);
    }

    /// <summary>
    /// Negative, so that a button can't be mistaken for a finger, whose numbers start at 0.
    /// </summary>
    static int? ButtonId(in SDL_MouseButtonEvent e) => e.Button switch
    {
        SDLButton.SDL_BUTTON_LEFT => -1,
        SDLButton.SDL_BUTTON_RIGHT => -2,
        SDLButton.SDL_BUTTON_MIDDLE => -3,
        _ => null,
    };

    /// <summary>
    /// The ranges are mapped by distance from their first key, so letters, digits and F keys must
    /// stay consecutive in KeyCode: SDLK_C gives A + 2. The keypad's 0 has its own case because SDL
    /// places it after 9.
    /// </summary>
    static KeyCode ToKey(SDL_Keycode key) => key switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => KeyCode.A + (int)(key - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => KeyCode.Digit0 + (int)(key - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => KeyCode.F1 + (int)(key - SDL_Keycode.SDLK_F1),
        >= SDL_Keycode.SDLK_KP_1 and <= SDL_Keycode.SDLK_KP_9 => KeyCode.Digit1 + (int)(key - SDL_Keycode.SDLK_KP_1),
        SDL_Keycode.SDLK_KP_0 => KeyCode.Digit0,
        SDL_Keycode.SDLK_ESCAPE => KeyCode.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => KeyCode.Enter,
        SDL_Keycode.SDLK_SPACE => KeyCode.Space,
        SDL_Keycode.SDLK_TAB => KeyCode.Tab,
        SDL_Keycode.SDLK_BACKSPACE => KeyCode.Backspace,
        SDL_Keycode.SDLK_DELETE => KeyCode.Delete,
        SDL_Keycode.SDLK_LEFT => KeyCode.Left,
        SDL_Keycode.SDLK_RIGHT => KeyCode.Right,
        SDL_Keycode.SDLK_UP => KeyCode.Up,
        SDL_Keycode.SDLK_DOWN => KeyCode.Down,
        SDL_Keycode.SDLK_LSHIFT or SDL_Keycode.SDLK_RSHIFT => KeyCode.Shift,
        SDL_Keycode.SDLK_LCTRL or SDL_Keycode.SDLK_RCTRL => KeyCode.Control,
        // The Command key of a Mac.
        SDL_Keycode.SDLK_LGUI or SDL_Keycode.SDLK_RGUI when OperatingSystem.IsMacOS() => KeyCode.Control,
        SDL_Keycode.SDLK_LALT or SDL_Keycode.SDLK_RALT => KeyCode.Alt,
        SDL_Keycode.SDLK_HOME => KeyCode.Home,
        SDL_Keycode.SDLK_END => KeyCode.End,
        SDL_Keycode.SDLK_PAGEUP => KeyCode.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => KeyCode.PageDown,
        _ => KeyCode.None,
    };

    /// <summary>Windows stops the loop while the player drags or resizes the window; frames go on from here.</summary>
    void WatchResizing()
    {
        // Set before the watch is added, as SDL may call it from then on.
        watched = this;
        SDL_AddEventWatch(&Watch, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Watch(nint user, SDL_Event* e)
    {
        // SDL sets data1 to 1 for exposures during a live resize; others are left to the normal
        // loop.
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == 1 && watched is { polledHost: { } host, isDisposed: false })
        {
            // The size comes first, so that the frame is drawn for the window as it is now.
            watched.FollowSize(host);
            host.RunFrame();
        }
        return true;
    }
}
