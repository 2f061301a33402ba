/*
 * Pushes SDL events into the queue of a real but hidden window and checks what arrives in the
 * engine. Poll takes them from the queue to the host, and the following Step delivers them to
 * listeners, Input and the typing session.
 */
using SDL;
using static SDL.SDL3;

namespace Engine.Tests;

public unsafe class WindowEventTests
{
    /// <summary>What a desktop sends reaches the game at the right place: windows count from the top, the game from the bottom.</summary>
    [Fact]
    public void Events_of_the_window_arrive()
    {
        using var host = new EngineHost(new SdlPlatform("Test", 320, 200, isHidden: true));
        var heard = new List<string>();
        var field = new SceneObject("field");
        // There is no interface to hit, so all pointer events end at this object.
        Pointer.Fallback = field;
        PointerListener.Of(field).Press = (_, isDown) => heard.Add($"{Pointer.CurrentId}{(isDown ? '+' : '-')}{Pointer.Position}");
        PointerListener.Of(field).Scroll = (_, steps) => heard.Add($"scroll {steps}");
        Push(new() { motion = new() { type = SDL_EventType.SDL_EVENT_MOUSE_MOTION, x = 30, y = 50 } });
        foreach (SDL_EventType type in new[] { SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP })
            Push(new() { button = new() { type = type, button = 3, x = 30, y = 50 } });
        Push(new() { wheel = new() { type = SDL_EventType.SDL_EVENT_MOUSE_WHEEL, y = -1 } });
        SDL_WindowID window = SDL_GetWindowID(SDL_GetWindows()![0]);
        // A finger's place is a share of the window: 0.5 of 320 is 160, and 0.25 of 200 is 50 from
        // the top, so 150 from the bottom. SDL's finger 77 becomes pointer 0.
        foreach (SDL_EventType type in new[] { SDL_EventType.SDL_EVENT_FINGER_DOWN, SDL_EventType.SDL_EVENT_FINGER_UP })
            Push(new() { tfinger = new() { type = type, windowID = window, fingerID = (SDL_FingerID)77, x = 0.5f, y = 0.25f } });
        Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = SDL_Keycode.SDLK_F5 } });
        host.Platform.Poll(host);
        host.Step();
        Assert.Equal(["-2+<30, 150>", "-2-<30, 150>", "scroll -1", "0+<160, 150>", "0-<160, 150>"], heard);
        Assert.True(Input.KeyDown(KeyCode.F5));
        TypingSession session = TypingSession.Open("");
        // The event carries only a pointer to the text, so Poll has to read it inside this block.
        // A u8 literal has a zero byte behind it, which ends the text for SDL.
        fixed (byte* text = "Ö"u8)
        {
            Push(new() { text = new() { type = SDL_EventType.SDL_EVENT_TEXT_INPUT, text = text } });
            host.Platform.Poll(host);
        }
        host.Step();
        Assert.Equal("Ö", session.Text);
    }

    /// <summary>
    /// SDL copies the event into its queue, so the address of the parameter needs to hold only
    /// during the call.
    /// </summary>
    static void Push(SDL_Event e) => SDL_PushEvent(&e);
}
