/*
 * Numbers the keys; InputSystem uses the values as indexes into 256 key states, so they must stay
 * below 256.
 */
namespace Engine;

public enum KeyCode
{
    None, Escape, Enter, Space, Tab, Backspace, Delete, Left, Right, Up, Down, Shift, Control, Alt, Home, End, PageUp, PageDown,
    Digit0 = 48, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    A = 65, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    F1 = 112, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}
